import dayjs from "dayjs";
import type { LostWalletItem } from "@/api/VaultApi";
import { ConfigService } from "@/config/ConfigService";
import { I18nService } from "@/i18n/I18nService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import { AccountUtils } from "@/utils/AccountUtils";
import { AddUpdateVault } from "./AddUpdateVault";
import { CountryNames } from "./CountryNames";
import { IsoCountryTable, stateCode } from "./conversions";
import { fillSlots, inMembersCountry, rowsToWrite, type Slots } from "./formSlots";
import { offeredKinds } from "./offeredKinds";
import type { WalletKind } from "./VaultType";
import { ViewVault } from "./ViewVault";
import { holds } from "./walletChanges";
import { walletKinds } from "./walletKinds";

function speak(language: "English" | "French") {
  if (language === "French") I18nService.setRegionBasedOnLanguage("French");
  else I18nService.setRegionBasedOnCountry("US");
  AccountUtils.reInitializeData();
}

const itemOf = (request: ReturnType<typeof AddUpdateVault.getVaultItem>) =>
  Object.values(request?.["lost-wallet"] ?? {})[0] ?? {};

const add = (kind: WalletKind, slots: Slots) =>
  itemOf(AddUpdateVault.getVaultItem(kind, rowsToWrite(walletKinds[kind].fields, slots)));

const view = (walletType: WalletKind, walletResponse: LostWalletItem) =>
  ViewVault.handleVaultData({ walletType, walletResponse });

/** Opens the form from the item's view, changes some slots and saves. */
function edit(kind: WalletKind, stored: LostWalletItem, changes: Record<number, string> = {}) {
  const { fields } = walletKinds[kind];
  const opened = fillSlots(fields, view(kind, stored));
  const rows = rowsToWrite(fields, Object.assign([...opened], changes), opened);
  return itemOf(AddUpdateVault.getVaultItem(kind, rows, { ...stored, AssetType: kind }));
}

/** The form's slots in American English, and the members of the request in their order. */
const examples: [WalletKind, string, string][] = [
  [
    "CREDIT_CARD",
    "Nora|VISA|Debit Card|4111111111111111|Lantern|7|1234|Gold|Canada|a.example?b=1&region=2|(800)5550117|Old|2027",
    "cardCategory=DEBIT|cardHolderName=Nora|cardType=VISA|cardNumber=4111111111111111|cardName=Lantern|expirationDate=07/2027|pin=1234|cardLevel=Gold|webSite=a.example?b=1&region=2|customerServicePhoneNumber=8005550117|issuingCountry=Canada|notes=Old|recordExtId=|bwDcardID=",
  ],
  [
    "BANK_ACCOUNT",
    "Money Market|Mill & Pond|12345678|1 Row|Austin|TX - Texas|73301|(800)5550117|9 to 5|a.example|Old",
    "accountType=Money Market|institutionName=Mill & Pond|accountNumber=12345678|street=1 Row|city=Austin|state=TX|zip=73301|phoneNumber=8005550117|hours=9 to 5|website=a.example|notes=Old|recordExtId=|country=|description=",
  ],
  [
    "CUSTOMER_REWARD_CARD",
    "Quarry|123456|Nora|12|(800) 555-0117|a.example|Old",
    "cardHolderName=Nora|cardName=Quarry|cardNumber=123456|customerServicePhoneNumber=(800) 555-0117|webSite=a.example|pin=12|notes=Old|recordExtId=",
  ],
  [
    "COMBINATION",
    "Safe|12-34-56|Attic|Desk|Old",
    "itemName=Safe|itemCombination=12-34-56|itemLocation=Attic|keyLocation=Desk|recordExtId=|notes=Old",
  ],
  [
    "SSN",
    "Nora|B|Household|Jr|123456789|Old",
    "firstName=Nora|middleName=B|lastName=Household|ssn=123456789|suffix=Jr|issueDate=|group=|bin=|notes=Old|recordExtId=",
  ],
  [
    "FAMILY",
    "Domestic Partner|Otis|B|Household|II|07/04/1990|123456789|L12345|o@a.example|Old",
    "firstName=Otis|middleName=B|lastName=Household|relationship=DOMESTIC_PARTNER|generationSuffix=II|dob=07/04/1990|ssn=123456789|driverLicenseNumber=L12345|email=o@a.example|notes=Old|recordExtId=|createdDate=",
  ],
  [
    "DRIVERLICENSE",
    "Nora|B|Household|Sr|Female|170|07/04/1990|1 Row|Top|Texas|United States|L12345|01/02/2020|03/04/2030|Glasses|D|Old",
    "firstName=Nora|middleName=B|lastName=Household|dateOfBirth=07/04/1990|driverLicenseNumber=L12345|address1=1 Row|address2=Top|driverLicenseState=Texas|country=United States|sex=Female|height=170|issueDate=01/02/2020|expirationDate=03/04/2030|conditions=Glasses|class=D|suffix=Sr|notes=Old|recordExtId=",
  ],
  [
    "MEDICALID",
    "Dental|Nora|M12345|Harbor|(800)5550117|1 Row|01/02/2020|B1|G1",
    "cardType=Dental|memberName=Nora|memberId=M12345|providerName=Harbor|providerPhoneNumber=8005550117|providerAddress=1 Row|issueDate=01/02/2020|group=G1|bin=B1|recordExtId=",
  ],
  [
    "GENERICID",
    "Nora|B|Household|IV|Work|Badge|G12345|01/02/2020|03/04/2030|Old",
    "firstName=Nora|middleName=B|lastName=Household|cardType=Badge|cardNumber=G12345|issueDate=01/02/2020|expirationDate=03/04/2030|description=Work|suffix=IV|notes=Old|recordExtId=",
  ],
  [
    "PASSPORT",
    "Nora|B|Household|III|Female|Green Card Holder|X12345|P1|Canada|Canadian|07/04/1990|Laval|01/02/2020|03/04/2030|Old",
    "firstName=Nora|middleName=B|lastName=Household|passportNumber=X12345|passportType=G|passportCode=P1|issueDate=01/02/2020|issuingCountry=CA|nationality=Canadian|placeOfBirth=Laval|dateOfBirth=07/04/1990|expiryDate=03/04/2030|suffix=III|sex=Female|notes=Old|recordExtId=",
  ],
];

beforeEach(() => {
  jest.restoreAllMocks();
  AccountStore.country = "US";
  AccountStore.isSupportInternational = false;
  AccountStore.isTranslateAvailable = false;
  speak("English");
});

describe.each(examples)("%s", (kind, typed, sent) => {
  test("is added with every member in its place", () => {
    const members = Object.entries(add(kind, typed.split("|")));
    expect(members.map((member) => member.join("=")).join("|")).toBe(sent);
  });

  test.each(["English", "French"] as const)("opens whole in %s, and saved unchanged keeps every value", (language) => {
    const stored = { ...add(kind, typed.split("|")), recordExtId: "7" };
    speak(language);
    const opened = fillSlots(walletKinds[kind].fields, view(kind, stored));
    expect(opened.filter(Boolean)).toHaveLength(typed.split("|").length);
    expect(edit(kind, stored)).toStrictEqual(stored);
  });

  test.each(["English", "French"] as const)("is known again when the form is saved in %s", (language) => {
    const [rows = [], others = []] = [typed, typed.replace(/[^|]+/, "Other")].map((texts) =>
      rowsToWrite(walletKinds[kind].fields, texts.split("|")),
    );
    speak(language);
    const item = { walletType: kind, walletResponse: itemOf(AddUpdateVault.getVaultItem(kind, rows)) };
    expect([holds(item, rows), holds(item, others)]).toEqual([true, false]);
  });
});

test("French choices and dates are stored like English ones", () => {
  AccountStore.country = "CA";
  speak("French");
  expect(edit("CREDIT_CARD", { cardCategory: "CREDIT" }, { 2: "Carte de débit" }).cardCategory).toBe("DEBIT");
  const { regularPassport } = MessageConstants.Vault.lostWallet.add.passport;
  expect(edit("PASSPORT", {}, { 5: regularPassport, 10: "04/07/1990" })).toMatchObject({
    passportType: "P",
    dateOfBirth: "07/04/1990",
  });
  expect(view("PASSPORT", { dateOfBirth: "07/04/1990" })).toMatchObject([
    { value: "04/07/1990", encryptValue: "04/07/****" },
  ]);
});

test.each(["neutral English", "American English", "French"])(
  "a date picked in %s is stored as it was picked",
  (language) => {
    if (language === "neutral English")
      I18nService.init(); // as at each start, until the account is known
    else I18nService.setRegionBasedOnLanguage(language);
    AccountUtils.reInitializeData();
    const { fields } = walletKinds.PASSPORT;
    const texts = fields.map(({ dateFormat }) => (dateFormat ? dayjs("2031-03-04").format(dateFormat) : ""));
    speak("English"); // the account's answer arrives while the form is open
    const item = itemOf(AddUpdateVault.getVaultItem("PASSPORT", rowsToWrite(fields, texts)));
    const date = "03/04/2031";
    expect(item).toMatchObject({ dateOfBirth: date, issueDate: date, expiryDate: date });
  },
);

test.each(["English", "French"] as const)(
  "a family member's date of birth picked in %s can't be misread in another language",
  (language) => {
    AccountStore.isTranslateAvailable = true;
    speak(language);
    const { fields } = walletKinds.FAMILY;
    const texts = fields.map(({ dateFormat }) => (dateFormat ? dayjs("1990-03-04").format(dateFormat) : ""));
    const stored = add("FAMILY", texts);
    speak(language === "French" ? "English" : "French");
    expect(view("FAMILY", stored)).toMatchObject([{ value: "1990/03/04", encryptValue: "****/03/04" }]);
  },
);

test("an edit keeps what its view can't show, and drops what isn't the kind's", () => {
  const stored = {
    issuingCountry: "Great Britain",
    passportType: "D",
    suffix: "Esq",
    issueDate: "2020-02-11",
    sex: null,
  };
  const sent = edit("PASSPORT", { ...stored, notes: "Old", unknown: 1 }, { 14: "New" });
  expect(JSON.parse(JSON.stringify(sent))).toStrictEqual({ ...stored, notes: "New" });
});

test("an emptied row is stored empty, a changed one as typed, and an untouched one as it was", () => {
  const stored = { institutionName: "Mill &amp; Pond", city: "Austin", notes: "a &amp; b" };
  const sent = edit("BANK_ACCOUNT", stored, { 4: "", 10: "a & <b c" });
  expect(sent).toMatchObject({ institutionName: "Mill &amp; Pond", city: "", notes: "a & <b c" });
});

test.each([
  ["03/27", {}, "03/27"],
  ["03/2035", {}, "03/2035"],
  ["03/27", { 5: "04" }, "04/2027"],
  ["03/2035", { 5: "04" }, "04/2035"],
  ["", { 12: "2027" }, ""],
])("a card that expires %j, changed by %j, is sent with %j", (expirationDate, changes, sent) => {
  expect(edit("CREDIT_CARD", { expirationDate }, changes).expirationDate).toBe(sent);
});

test("what wasn't chosen is added as the empty text", () => {
  for (const [kind] of examples) expect(new Set(Object.values(add(kind, [])))).toEqual(new Set([""]));
  expect(add("CREDIT_CARD", Object.assign([], { 5: "03" })).expirationDate).toBe("");
});

test("only a state's code is cut out of its text", () => {
  const texts = ["TX - Texas", "TX", "Texas", "TEXAS", "QUÉBEC", "tx"];
  expect(texts.map(stateCode.toStored)).toEqual(["TX", "TX", "Texas", "TEXAS", "QUÉBEC", "tx"]);
});

test("most of the countries on offer have a code", () => {
  const coded = CountryNames.filter((name) => IsoCountryTable.some(({ value }) => value === name));
  expect([CountryNames.length, coded.length]).toEqual([244, 199]);
});

describe("the view", () => {
  test("of a card has an order of its own, decodes, and masks the number", () => {
    const card = { cardHolderName: "Nora", cardNumber: "4111111111111111", cardName: "Mill &amp; Pond", pin: "" };
    expect(view("CREDIT_CARD", { ...card, cardCategory: "CREDIT" })).toStrictEqual([
      { key: "Card Category", value: "Credit Card" },
      { key: "Card Name / Bank Name", value: "Mill & Pond" },
      { key: "Cardholder Name", value: "Nora" },
      { key: "Card Number", value: "4111111111111111", encryptValue: "************1111" },
    ]);
  });

  test.each<[WalletKind, LostWalletItem, string[]]>([
    ["CREDIT_CARD", { cardCategory: "credit" }, []],
    ["COMBINATION", { itemName: "Mill &amp; Pond", itemCombination: 120417 }, ["Mill &amp; Pond", "**0417"]],
    ["PASSPORT", { suffix: "Esq", passportType: "D", issuingCountry: "Canada" }, ["", "Green Card Holder"]],
    [
      "FAMILY",
      { dob: "1990/07/04", ssn: "123456789", driverLicenseNumber: "L12345" },
      ["****/07/04", "*****6789", "**2345"],
    ],
    ["EMAILADDRESS", { Asset: { Email: { FieldValue: "n@a.example" } } }, ["n@a.example"]],
    ["EMAILADDRESS", { Asset: null }, []],
  ])("of %s %j shows %j", (kind, stored, shown) => {
    expect(view(kind, stored).map(({ value, encryptValue }) => encryptValue ?? value)).toEqual(shown);
  });
});

test.each([
  {
    international: false,
    country: "CA",
    state: "AL - Alabama",
    zip: "postalCode",
    card: "internationalCardNumber",
    kinds: 9,
  },
  { international: true, country: "US", state: "AL - Alabama", zip: "zipCode", card: "CardNumber", kinds: 9 },
  { international: true, country: "", state: "typed", zip: "zipCode", card: "CardNumber", kinds: 9 },
  { international: true, country: "CA", state: "QC", zip: "postalCode", card: "internationalCardNumber", kinds: 8 },
  { international: true, country: "FR", state: "typed", zip: "postalCode", card: "internationalCardNumber", kinds: 8 },
])("the forms of a member in '$country', international: $international", ({ international, country, ...expected }) => {
  AccountStore.isSupportInternational = international;
  AccountStore.country = country;
  const rows = (kind: WalletKind) => walletKinds[kind].fields.map((field) => inMembersCountry(field, ["QC"]));
  const [state, zip] = rows("BANK_ACCOUNT").slice(5);
  expect({
    state: state?.isDropDown ? state.dropDownArray?.[0] : "typed",
    zip: zip?.type,
    card: rows("CREDIT_CARD")[3]?.type,
    kinds: offeredKinds().length,
  }).toEqual(expected);
  expect(rows("DRIVERLICENSE")[9]?.isDropDown).toBeFalsy();
});

test("a business is offered five kinds", () => {
  jest.spyOn(ConfigService, "isCorvaneBusinessApp").mockReturnValue(true);
  expect(offeredKinds()).toEqual(["BANK_ACCOUNT", "CREDIT_CARD", "PASSPORT", "COMBINATION", "CUSTOMER_REWARD_CARD"]);
});
