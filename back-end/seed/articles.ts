/**
 * Holds the articles of the resource pages as short rows of category, title and text, which are
 * turned into objects at the end.
 */
export interface Article {
  id: string;
  /** The feed's `category_name`. */
  category: string;
  title: string;
  text: string;
}

/**
 * The category names are kept in constants, so that the rows of one category can't drift apart
 * through a typing error.
 */
const personal = "personal-resources";
const scams = "breach-scam-resources";
const business = "business-resources";

/**
 * The position decides the id, so new rows belong at the end. The outside assessment links to
 * article 10, which is the last row, about the first hour after a breach.
 */
const rows: [category: string, title: string, text: string][] = [
  [
    personal,
    "Five minutes that protect your credit",
    "Lock your credit file, and open it only when you apply for something.",
  ],
  [
    personal,
    "A password you needn't remember",
    "A manager invents a new password for every site and types it for you.",
  ],
  [
    personal,
    "What a lost wallet really costs",
    "Write down now whom to call: the evening it happens you won't find the numbers.",
  ],
  [
    personal,
    "Reading your first credit report",
    "Start with the accounts that you don't recognise, then look at the addresses.",
  ],
  [scams, "The parcel that nobody sent", "A message asks for a small customs fee. The fee is not what they are after."],
  [
    scams,
    "Thieves take the customer list of a grocery chain",
    "Names and phone numbers of customers were taken. Here is what to do.",
  ],
  [scams, "A call from your bank, or not", "Hang up and dial the number on your card."],
  [business, "Who may change a supplier's account number?", "Two people, and one of them calls the supplier."],
  [business, "Phones are part of your network", "What your employees carry in their pockets opens your books."],
  [business, "The first hour after a breach", "Unplug, write down, call. In this order."],
];

/**
 * Ids are texts counted from 1: the first row becomes "1", not 0.
 */
export const articles: Article[] = rows.map(([category, title, text], index) => ({
  id: `${index + 1}`,
  category,
  title,
  text,
}));
