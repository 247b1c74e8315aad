/*
 * Checks how raw bureau records become rows, first through the whole parser and at the end
 * directly through the helpers that read dates, addresses, phones and account numbers. The tests
 * write plain element names; component wraps them in the envelope that the parser expects, and xml
 * adds the prefix to each name below it. Most results are compared as "label: value" lines, so a
 * wrong label, value or order shows at once.
 */
import dayjs from "dayjs";
import { bureauAlertKinds } from "./bureauAlertKinds";
import { getVQAlertDataArray } from "./bureauAlertRecordParser";
import { getAddressData, getDate, getPhoneData, maskAcctNum } from "./bureauValues";

/**
 * xml recognises this very object by identity and leaves it alone. A copy would get the prefix on
 * its key, and isNil would no longer find the mark.
 */
const nil = { "xsi:nil": "true" };
/**
 * Written out in full instead of put together from code and suffix, so that a wrong suffix in the
 * parser makes the tests fail.
 */
const detailKeys = { VQC: "VQCAlertsDetail", QNB: "QNBAlertDetail", HVX: "HVXAlertDetail", VQCAN: "VQCANAlertDetails" };

/** Puts the prefix before every name. */
function xml(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(xml);
  // typeof null is "object", so null has to be caught here; Object.entries would throw on it.
  if (typeof value !== "object" || value === null || value === nil) return value;
  return Object.fromEntries(Object.entries(value).map(([name, child]) => [`d3p1:${name}`, xml(child)]));
}

/**
 * The names down to AlertType stay bare, because the parser reads them with memberOf and only what
 * lies below with childOf. Without an AvailableDate the parser adds no date row.
 */
const component = (code: keyof typeof detailKeys, detail: unknown, AvailableDate?: unknown) => ({
  Type: `${code}AlertDetails`,
  GetAlertsResponseSuccess: {
    Alerts: { AlertType: xml({ [`${code}Alert`]: { AvailableDate, [detailKeys[code]]: detail } }) },
  },
});
const lines = (rows: { key: string; value: string }[]) => rows.map(({ key, value }) => `${key}: ${value}`);
const linesOf = (bundle: unknown) => lines(getVQAlertDataArray(bundle));
const labelsOf = (bundle: unknown) => getVQAlertDataArray(bundle).map(({ key }) => key);

test("rows go by bureau, then by the order of the list", () => {
  const from = (code: keyof typeof detailKeys, Bureau: string) => component(code, { GenericAlert: { Bureau } });
  // A VQC alert under QNB's type: the pass for VQC turns it away by its type, and the pass for QNB
  // finds no QNBAlert in it.
  const wrongType = { ...from("VQC", "none"), Type: "QNBAlertDetails" };
  const bundle = [
    from("VQCAN", "5"),
    from("HVX", "3"),
    from("HVX", "4"),
    wrongType,
    from("QNB", "2"),
    from("VQC", "1"),
  ];
  // VQCAN stands first in the bundle but comes last, while the two HVX components keep their order
  // among themselves.
  expect(getVQAlertDataArray(bundle).map(({ value }) => value)).toEqual(["1", "2", "3", "4", "5"]);
});

test("an account's rows: the date first, the number masked, zip before state, N/A for what is missing", () => {
  // Zip, account number and balance are numbers, which getData turns into text; a balance of 0 has
  // to show as "0" and not as missing. Of the twelve digits the mask leaves the last four.
  const NewAccount = {
    DateOpened: "2024-01-31",
    AccountNumber: 123456789012,
    CreditorName: "Northgate Bank",
    IndustryType: nil,
    Address: {
      StreetAddressLineOne: "1 Main St",
      StreetAddressLineTwo: nil,
      City: "Fairport",
      State: "NY",
      Zip: 14450,
    },
    PhoneNumber: { AreaCode: "585", Number: "5550100" },
    AccountBalance: 0,
  };
  expect(linesOf(component("QNB", { NewAccount }, "2024-03-05"))).toEqual([
    "Alert Date: 03/05/2024",
    "Date Opened: 01/31/2024",
    "Account Number: ********9012",
    "Creditor Name: Northgate Bank",
    "Industry Type: N/A",
    "Address: 1 Main St",
    "City: Fairport",
    "Zip Code: 14450",
    "State: NY",
    "Phone Number: 585-5550100",
    "Delinquent Amount: N/A",
    "Account Balance: 0",
    "Payment Status: N/A",
    "Creditor Preferred Contact: N/A",
    "Consumer Statement: N/A",
  ]);
  // An empty AvailableDate adds no row, and VQC gets no row for the opening date, so the account
  // number moves to the top.
  expect(linesOf(component("VQC", { NewAccount: {} }, ""))[0]).toBe("Account Number: N/A");
});

test("the first kind decides, and a nested one counts only with its own bureau's element", () => {
  // NewTrade comes before NewCollection in the table and wins, although the record names it
  // second.
  expect(labelsOf(component("QNB", { NewCollection: {}, NewTrade: {} }))).toContain("Credit Limit");
  const Delinquent = { HVXDerogatory: { AlertType: "30 days" } };
  expect(linesOf(component("HVX", { Delinquent, Deceased: {} }))).toContain("Delinquency Type: 30 days");
  // For QNB the parser looks for QNBDerogatory. It finds only HVX's element, passes over
  // Delinquent and goes on to Deceased.
  expect(labelsOf(component("QNB", { Delinquent, Deceased: {} }))).toEqual(["Alert Date", "Date of Death"]);
  const LiensAndJudgments = { VQCPublicRecord: { DateFiled: "2020-01-01", LastUpdateDate: "2024-03-05" } };
  expect(linesOf(component("VQC", { LiensAndJudgments })).at(-1)).toBe("Date Filed: 03/05/2024");
});

test("a new inquiry has its own rows for one bureau, and addresses only where they were sent", () => {
  expect(labelsOf(component("HVX", { NewInquiry: {} })).slice(0, 2)).toEqual(["Alert Type", "Alert Date"]);
  // The other missing fields keep their rows with "N/A"; only the optional addresses vanish.
  expect(labelsOf(component("QNB", { NewInquiry: {} }))).toEqual(["Inquirer Name", "Phone Number", "Industry Type"]);
  // The record has the two spellings in the opposite order to the table, so the result shows that
  // the table's order decides.
  const NewInquiry = { SubscriberAddress: { City: "Second" }, SubscriberAddres: { City: "First" } };
  expect(linesOf(component("QNB", { NewInquiry })).filter((line) => line.startsWith("City"))).toEqual(["City: First"]);
});

test("a generic alert has no date of its own, and keeps a single entry", () => {
  const entry = { Key: "Score", Value: "700" };
  // Passes an available date each time, so the lines below also prove that the parser leaves it
  // out for a generic alert.
  const generic = (GAElement: unknown) =>
    linesOf(component("VQC", { GenericAlert: { Bureau: "B", GAElement } }, "2024-03-05"));
  expect(generic(entry)).toEqual(["Credit Bureau: B", "Score: 700"]);
  expect(generic([entry, { Key: "Note", Value: nil }])).toEqual(["Credit Bureau: B", "Score: 700", "Note: N/A"]);
  expect(generic(nil)).toEqual(["Credit Bureau: B"]);
});

test("no record makes the parser fail, and every row has two texts", () => {
  const nonsense = [null, undefined, 7, true, "text", [], [null], {}, nil];
  const fields = "AlertDate DateFiled AccountNumber Address CreditorAddress CreditorPhone GAElement Bureau".split(" ");
  // Each kind gets every nonsense value twice: as its element, and in each field of an otherwise
  // sound element. flatMap unwraps just one level, so the values [] and [null] survive as lists.
  // Nested kinds need the VQC wrapper, or the parser would skip them.
  const details = bureauAlertKinds.flatMap(({ name, nested }) =>
    nonsense
      .flatMap((value) => [value, Object.fromEntries(fields.map((field) => [field, value]))])
      .map((element) => ({ [name]: nested ? { [`VQC${nested}`]: element } : element })),
  );
  // The nonsense is tried as the bundle, as the detail and inside each kind. The {} is an
  // available date that can't be read and has to give "N/A".
  const bundles = [...nonsense, ...[...nonsense, ...details].map((detail) => component("VQC", detail, {}))];
  const rows = bundles.flatMap(getVQAlertDataArray);
  // Without this the next check would also pass on an empty list.
  expect(rows.length).toBeGreaterThan(1000);
  expect(
    rows.filter(({ key, value }) => typeof key !== "string" || /undefined|null|object|Invalid/.test(value)),
  ).toEqual([]);
});

// Texts with a time and an offset are expected in the zone of the machine that runs the test, so
// these cases hold anywhere. 16:30:15-05:00 is 21:30:15 in UTC, and its western offset brings in
// the time. "2024-03-05-05:00" has such an offset but no time, and stays a plain day.
test.each([
  ["2024-03-05", "03/05/2024"],
  ["2024-03-05-05:00", "03/05/2024"],
  ["2024-03-05T23:30:00", "03/05/2024"],
  ["2024-03-05T12:00:00.1234567Z", dayjs(Date.UTC(2024, 2, 5, 12)).format("MM/DD/YYYY")],
  ["2024-03-05T22:00:00+0100", dayjs(Date.UTC(2024, 2, 5, 21)).format("MM/DD/YYYY")],
  ["2024-03-05T16:30:15-05:00", dayjs(Date.UTC(2024, 2, 5, 21, 30, 15)).format("MM/DD/YYYY hh:mm:ss")],
  ["2024-02-30", "N/A"],
  ["yesterday", "N/A"],
  [nil, "N/A"],
])("the date %j reads %s", (value, shown) => expect(getDate(value)).toBe(shown));

test("an address has its second line only when there is one, a phone number its hyphen only between two parts", () => {
  const addresses = [undefined, nil, { StreetAddressLineTwo: "" }, { StreetAddressLineTwo: "Unit 2" }];
  expect(addresses.map((address) => getAddressData(xml(address), []).length)).toEqual([1, 1, 4, 5]);
  // Parts that read "N/A" are dropped before the join, so a single part stands without a hyphen.
  const phones = [nil, { AreaCode: nil, Number: "5550100" }, { AreaCode: 585 }];
  expect(phones.map((phone) => getPhoneData(xml(phone), [])[0]?.value)).toEqual(["N/A", "5550100", "585"]);
});

test("the longer an account number, the more of it shows", () => {
  // The lengths sit on both sides of each step in the mask: from 5 characters two show, from 8
  // four, and from 13 the first four as well.
  const masked = [0, 1, 4, 5, 7, 8, 12, 13].map((length) => maskAcctNum("1234567890abc".slice(0, length)));
  expect(masked).toEqual(["", "1", "***4", "***45", "*****67", "****5678", "********90ab", "1234*****0abc"]);
});
