/*
 * Feeds awkward texts through the app's forms and pages: stray angle brackets, HTML entities,
 * other alphabets, emoji, blanks and very long notes. The wallet test starts from stored records
 * and the others from typed input, but all of them go through the screens, and then compare what
 * is shown or what the local back end holds with the original text.
 */
import { screen } from "@testing-library/react-native";
import { localBackEnd } from "@/test/localBackEnd";
import { phone } from "@/test/phone/phone";
import { decodeHtml } from "@/utils/decodeHtml";

/**
 * 1000 times five characters, less the trimmed last blank: 4999 characters.
 */
const long = "long ".repeat(1000).trim();
/**
 * The family at the end is one visible sign made of five code points, or eight UTF-16 units, so
 * cutting or counting by length would split it.
 */
const otherAlphabets = "Привет 漢字 مرحبا 👩‍👩‍👧";
/** As other clients may have stored them. */
const items = [
  {
    title: "Bank Account",
    group: "lost-wallet-bankacc",
    record: {
      accountType: "Savings Account",
      institutionName: "Mill &amp; Pond, Érable",
      accountNumber: "12345678",
      street: "x<y z",
      city: "Coeur d’Alene",
      state: "ID",
      zip: "83814",
      phoneNumber: "",
      hours: otherAlphabets,
      website: "a.example?b=1&region=2",
      notes: "Wi-Fi key x<Kd83, ask <Bob>",
      recordExtId: "1",
      country: "",
      description: "",
    },
  },
  {
    title: "Combination",
    group: "lost-wallet-combination",
    record: {
      itemName: "a <b c",
      itemCombination: "<Bob>",
      itemLocation: long,
      keyLocation: "   ",
      notes: "See <a href='x",
      recordExtId: "2",
    },
  },
  {
    title: "Passport",
    group: "lost-wallet-passport",
    record: {
      firstName: "Zoë",
      middleName: "",
      lastName: "O’Neil",
      passportNumber: "X55502",
      passportType: "P",
      passportCode: "&lt;",
      issueDate: "2020-02-11",
      issuingCountry: "Great Britain",
      nationality: "<i>",
      placeOfBirth: otherAlphabets,
      dateOfBirth: "11 Feb 1990",
      expiryDate: "02/30/2030",
      suffix: "",
      sex: "",
      notes: `${long} <b`,
      recordExtId: "3",
    },
  },
];
/**
 * The page check skips these members and the codes below, as the page needn't show them literally.
 * The comparison of the whole wallet at the end still covers them.
 */
const masked = ["accountNumber", "itemCombination", "passportNumber", "dateOfBirth"];
const codes = ["state", "passportType", "issuingCountry", "recordExtId"];

/** All that is on show, with single blanks. */
const words = () =>
  screen
    .queryAllByText(/./)
    .flatMap(({ children }) => children.filter((child) => typeof child === "string"))
    .join(" ")
    .replace(/\s+/g, " ");

test("no text in the wallet keeps its item from being read, and saved back as it was", async () => {
  const wallet = items.map(({ group, record }) => ({ group, record }));
  // The back end gets a copy, so nothing it does while saving can alter `wallet`, which is the
  // expected value at the end.
  localBackEnd.change("nora", { wallet: structuredClone(wallet) });
  await phone.startSignedIn("nora");
  await phone.tap("Vault");
  await phone.tap("Lost Wallet");
  for (const { title, record } of items) {
    await phone.tap(title);
    // Entities are expected decoded for the bank account alone: "Mill &amp; Pond, Érable" must
    // read "Mill & Pond, Érable", whereas the passport's "&lt;" must appear as those four
    // characters.
    const isEncoded = title === "Bank Account";
    for (const [member, text] of Object.entries(record)) {
      if ([...masked, ...codes].includes(member)) continue;
      // `words` squeezes blanks, so the expected text is trimmed too. A `keyLocation` of three
      // blanks becomes empty, and an empty text is contained in whatever is shown, so such members
      // pass.
      expect(words()).toContain((isEncoded ? decodeHtml(text) : text).trim());
    }
    // Saves without changing anything: whatever the edit form alters on loading or saving shows up
    // in the final comparison.
    await phone.tap("menu");
    await phone.tap("Edit Item");
    await phone.tap("save");
    expect(phone.page()).toBe("VaultLanding");
  }
  expect(localBackEnd.account("nora").wallet).toEqual(wallet);
});

test("a password is kept as it was typed", async () => {
  const typed = {
    websiteName: "Ask <Bob> &amp;",
    websiteUsername: otherAlphabets,
    websitePassword: " x<y z ",
    websiteUrl: "arbor.example/?a=<b",
    notes: "a <b c\nSee <a href='x 😀",
  };
  const fields = [/^WEBSITE/, /^USERNAME/, /^PASSWORD/, /^URL/, /^NOTES/];
  await phone.startSignedIn("nora");
  await phone.tap("Vault");
  await phone.tap("Passwords");
  await phone.tap("Add +");
  // Pairs texts and fields by position, so the members of `typed` must stay in the order of
  // `fields`.
  for (const [row, text] of Object.values(typed).entries()) await phone.type(fields[row] ?? "", text);
  await phone.tap("add");
  await phone.tap(typed.websiteName);
  // Waits for the stored address to stand in an input before going on to edit. The query gives
  // null when nothing matches, which is turned into undefined.
  await phone.until("the address", () => screen.queryByDisplayValue(typed.websiteUrl) ?? undefined);
  await phone.tap("menu");
  await phone.tap("Edit");
  await phone.tap("save");
  // The new entry is expected last in the list, and may hold further members besides the typed
  // ones. The blanks around the password must survive.
  expect(localBackEnd.account("nora").savedPasswords.at(-1)).toMatchObject(typed);
});

test("an account, a document and an address take the names that people give them", async () => {
  await phone.startSignedIn("nora");
  await phone.tap("Review Transactions >");
  await phone.tap("Accounts");
  await phone.tap("Everyday Checking");
  await phone.tap("Edit");
  // A nickname of blanks alone must not be offered for saving.
  await phone.type("nickname_field", "   ");
  expect(phone.shows("save")).toBe(false);
  await phone.type("nickname_field", "Ask <Bob> &amp;");
  await phone.tap("save");
  await phone.see("Ask <Bob> &amp;");
  await phone.tap("back");

  await phone.tap("Vault");
  await phone.tap("Documents");
  await phone.tap("lease.pdf");
  await phone.tap("menu");
  await phone.tap("Rename Document");
  // Typed without an extension; the list must then show the name with the ".pdf" of the document.
  await phone.type("Rename Document", "x<y & 漢字 😀");
  await phone.tap("Save");
  await phone.tap("back");
  await phone.see("x<y & 漢字 😀.pdf");

  await phone.openFromMenu("Contact Information");
  await phone.tap("contact_address_card");
  await phone.type(/^STREET/, "12 Rue de l’Église");
  await phone.type(/^CITY/, "Saint-Jérôme");
  await phone.tap("Save");
  await phone.see(/^12 Rue de l’Église/);
  // Searches the whole person, wherever the city is kept; `JSON.stringify` leaves accented letters
  // unescaped.
  expect(JSON.stringify(localBackEnd.account("nora").person)).toContain("Saint-Jérôme");
});
