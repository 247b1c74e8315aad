/**
 * Holds the questions of the two security assessments, written as compact rows and numbered from 1
 * by their position. Stored answers refer to these numbers, so reordering the rows would attach
 * old answers to other questions.
 */
export interface Check {
  id: number;
  text: string;
  /** What to do when the answer is no. */
  advice: string;
}

/**
 * The length of this list is the divisor of the score: with eight questions each Yes is worth 12.5
 * points, and a ninth would lower existing scores. The empty defaults are there for the type
 * checker, as each row here has both texts.
 */
export const ownQuestions: Check[] = [
  ["Do all employees use a password manager?", "Give everybody a password manager and an hour to set it up."],
  ["Is two-step sign-in turned on for e-mail?", "Turn on two-step sign-in for every mailbox, the owner's first."],
  ["Are backups kept where the network can't reach them?", "Keep one copy of your data offline."],
  ["Do you install updates within two weeks?", "Let computers and phones update themselves at night."],
  ["Do new employees learn to recognise phishing?", "Show three real examples in the first week."],
  ["Do two people check a changed account number?", "Call the supplier, on a number that you know."],
  ["Is there a list of who has access to what?", "Write the list, and look at it twice a year."],
  ["Do you know whom to call after a breach?", "Print the numbers of your insurer, lawyer and bank."],
].map(([text = "", advice = ""], index) => ({ id: index + 1, text, advice }));

/**
 * The first text is the question, the rest are its options. Food is option 2 of question 1. The
 * first four questions must keep their places, because the profile reads industry, location,
 * employees and interactions from them by number.
 */
const topics: [question: string, ...options: string[]][] = [
  ["What does your company do?", "Trade", "Food", "Health", "Services"],
  ["Where are most of your customers?", "In town", "In the state", "Everywhere"],
  ["How many people work with computers?", "Fewer than 10", "10 to 50", "More than 50"],
  ["How do customers reach you?", "In person", "By phone", "Online"],
  ["Do you keep health data?", "Yes", "No"],
  ["Do you take payment cards?", "Yes", "No"],
  ["Who looks after your computers?", "An employee", "A company", "Nobody in particular"],
  ["Do employees work from home?", "Often", "Sometimes", "Never"],
  ["Do you sell through your own website?", "Yes", "No"],
  ["Were you attacked in the last year?", "Yes", "No", "Not that we know"],
];

/** The questions of the outside party. */
export const outsideQuestions = topics.map(([text, ...options], index) => ({
  id: index + 1,
  text,
  options: options.map((option, at) => ({ id: at + 1, text: option })),
}));
