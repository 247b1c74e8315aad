/*
 * Makes the vault with which an account starts: wallet records, files and saved passwords.
 * seedVault fills it for one name and dates the files and passwords relative to `today`, while the
 * dates in the wallet are fixed. File contents are base64 texts, either written by pdf or taken
 * from a picture that is kept for the life of the module.
 */
import { drawingOf } from "../pictures";
import { type Account, addDays, cardByLastFour, type Day } from "../world";

let passport: string | undefined;
/** Read once: a test file makes many worlds. */
function passportPicture() {
  // A picture that isn't found gives the fallback text, and that is kept too: ??= assigns over
  // null or undefined alone.
  passport ??= drawingOf("passport")?.toString("base64") ?? "";
  return passport;
}

/** A page with one line of text. */
function pdf(line: string) {
  // The line goes into a PDF string as it stands, so it must be plain ASCII without parentheses or
  // backslashes.
  const drawing = `BT /F1 18 Tf 60 760 Td (${line}) Tj ET`;
  // An object's number is its place in this list plus one, and references such as "4 0 R" rely on
  // it. A new object belongs at the end, or the references must change with it.
  const objects = [
    "<< /Type /Catalog /Pages 2 0 R >>",
    "<< /Type /Pages /Kids [3 0 R] /Count 1 >>",
    "<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>",
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
    "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>",
  ];
  let file = "%PDF-1.4\n";
  // Each place is the offset at which its object begins, so it is taken before the object is
  // appended. The header has 9 characters, so the first entry reads "0000000009 00000 n" and, with
  // its space and line end, fills the 20 bytes that the format demands.
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${`${place}`.padStart(10, "0")} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join("")}`;
  // `file` doesn't hold the table yet, so its length is the offset at which the table starts, as
  // startxref needs.
  const end = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + table + end).toString("base64");
}

type Vault = Pick<Account, "wallet" | "files" | "savedPasswords">;

const nobody = { middleName: "", suffix: "", notes: "" };

/** Nora's is full, the others' are empty. */
export function seedVault(name: string, today: Day): Vault {
  // New lists on each call, so that no two accounts share one.
  if (name !== "nora") return { wallet: [], files: [], savedPasswords: [] };
  const at = (days: number) => `${addDays(today, days)}T10:30:00`;
  const wallet = [
    {
      group: "lost-wallet-creditcard",
      record: {
        cardCategory: "CREDIT",
        cardHolderName: "Nora Household",
        cardType: "VISA",
        cardNumber: cardByLastFour("4111111111111111"),
        cardName: "Lantern Savings Card",
        expirationDate: "11/29",
        pin: "",
        cardLevel: "Gold",
        webSite: "lantern.example",
        customerServicePhoneNumber: "8005550117",
        issuingCountry: "United States",
        notes: "",
        bwDcardID: "",
      },
    },
    {
      group: "lost-wallet-driver",
      record: {
        ...nobody,
        firstName: "Nora",
        lastName: "Household",
        dateOfBirth: "05/17/1984",
        driverLicenseNumber: "L0000144",
        address1: "12 Lantern Row",
        address2: "",
        driverLicenseState: "NY",
        country: "United States",
        sex: "Female",
        height: "5'7\"",
        issueDate: "06/01/2021",
        expirationDate: "05/17/2029",
        conditions: "",
        class: "D",
      },
    },
    {
      group: "lost-wallet-passport",
      record: {
        ...nobody,
        firstName: "Nora",
        lastName: "Household",
        passportNumber: "X0000017",
        passportType: "P",
        passportCode: "",
        issueDate: "02/11/2020",
        issuingCountry: "US",
        nationality: "American",
        placeOfBirth: "Fairport",
        dateOfBirth: "05/17/1984",
        expiryDate: "02/10/2030",
        sex: "Female",
      },
    },
    {
      group: "lost-wallet-combination",
      record: { itemName: "Bicycle lock", itemCombination: "0417", itemLocation: "Shed", keyLocation: "", notes: "" },
    },
    { group: "email", record: { Asset: { Email: { FieldValue: "nora@household.example" } } } },
  ];
  // `changed` is in days from today, and serves for both `updated` and `passwordChanged`.
  const passwords: [site: string, changed: number, favorite: boolean][] = [
    ["Lantern Savings", -20, true],
    ["Millpond Stores", -200, false],
    ["Quarry Fitness", -120, false],
    ["Harbor Library", -5, false],
  ];
  // Ids follow the position: the wallet gets 6001 to 6005, the passwords 6201 to 6204. An entry
  // put in the middle shifts the ids after it.
  return {
    wallet: wallet.map((item, index) => ({ ...item, record: { ...item.record, recordExtId: `${6001 + index}` } })),
    files: [
      {
        id: "6101",
        name: "insurance.pdf",
        kind: "Document",
        at: at(-40),
        content: pdf("An invented insurance policy"),
      },
      { id: "6102", name: "lease.pdf", kind: "Document", at: at(-12), content: pdf("An invented lease") },
      {
        id: "6103",
        name: "passport.png",
        kind: "Image",
        at: at(-9),
        content: passportPicture(),
      },
    ],
    savedPasswords: passwords.map(([websiteName, changed, favorite], index) => ({
      recordExtId: `${6201 + index}`,
      websiteName,
      websiteUsername: "nora@household.example",
      websitePassword: `Invented-${index + 1}!`,
      websiteUrl: `https://${websiteName.toLowerCase().replace(" ", "")}.example`,
      notes: "",
      updated: at(changed),
      passwordChanged: at(changed),
      websiteCategory: "",
      favorite,
    })),
  };
}
