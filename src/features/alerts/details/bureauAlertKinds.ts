/*
 * Turns the element of a bureau alert into rows of label and value, with one table entry for each
 * kind of alert. Small builders such as text, date and address return a Field, a function that
 * waits for the element and the bureau's code, and inOrder and forBureau join Fields into bigger
 * ones. No record is read while the module loads: the parser walks bureauAlertKinds from the top,
 * stops at the first entry whose element is there and calls its rows. Fields keep no state, so
 * entries can share them. A value that is missing usually still gives its row, with "N/A".
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import type { AlertDetailRow } from "./alertDetailRows";
import {
  childOf,
  getAddressData,
  getData,
  getDate,
  getPhoneData,
  hasChild,
  isNil,
  maskAcctNum,
  notAvailable,
} from "./bureauValues";

type Texts = typeof MessageConstants.Alerts;
/**
 * Entries that aren't strings map to never, and the lookup by keyof drops them, so a misspelt
 * label fails to compile instead of showing an empty key.
 */
type Label = { [Name in keyof Texts]: Texts[Name] extends string ? Name : never }[keyof Texts];

/** Reads one or more rows from the element of a kind. `code` is the bureau's. */
type Field = (element: unknown, code: string) => AlertDetailRow[];

/**
 * A list of one, so that flatMap in inOrder can join it with Fields that give several rows or
 * none.
 */
const row = (label: Label, value: string) => [{ key: MessageConstants.Alerts[label], value }];

/** Most elements are called like their label. */
const elementOf = (label: Label) => label.charAt(0).toUpperCase() + label.slice(1);

/**
 * The default suits elements named like their label: text("caseNumber") reads CaseNumber. Where
 * the two differ the name must be given, as in text("suffix", "NameSuffix"), or the row shows
 * "N/A" without any error.
 */
const text =
  (label: Label, name = elementOf(label)): Field =>
  (element) =>
    row(label, getData(element, name));
/**
 * getDate takes the value itself, not an element and a name, so the child is fetched here. A
 * missing child arrives as undefined and reads "N/A".
 */
const date =
  (label: Label, name = elementOf(label)): Field =>
  (element) =>
    row(label, getDate(childOf(element, name)));
/**
 * One row if the address is missing or nil, otherwise four, or five with a second address line.
 * The list must be new on each call, because getAddressData pushes into the one it gets; a shared
 * list would carry rows over to the next alert.
 */
const address =
  (name: string): Field =>
  (element) =>
    getAddressData(childOf(element, name), []);
/**
 * Gives one row in every case, under the same phone label whichever element it reads.
 */
const phone =
  (name: string): Field =>
  (element) =>
    getPhoneData(childOf(element, name), []);
/**
 * The order of the arguments is the order of the rows. Without arguments it gives none, which
 * forBureau uses as its default.
 */
const inOrder =
  (...fields: Field[]): Field =>
  (element, code) =>
    fields.flatMap((field) => field(element, code));
/**
 * The choice falls when the rows are read, by the code that the parser hands down. Without a third
 * argument the other bureaus get nothing: in NewAccount only QNB has the row for dateOpened.
 */
const forBureau =
  (bureau: string, own: Field, otherwise = inOrder()): Field =>
  (element, code) =>
    (code === bureau ? own : otherwise)(element, code);

/** The first of these addresses that the element has, if any. */
const optionalAddress =
  (...names: string[]): Field =>
  (element, code) => {
    // A nil address counts as present and then gives a single "N/A" row; only a missing one gives
    // no row. The order of the names decides when a record has several.
    const name = names.find((candidate) => hasChild(element, candidate));
    return name ? address(name)(element, code) : [];
  };

const accountNumber: Field = (element) => {
  const number = getData(element, "AccountNumber");
  // "N/A" must bypass the mask, which would treat it as a number of three characters and return
  // "**A".
  return row("accountNumber", number === notAvailable ? number : maskAcctNum(number));
};

const alertDate = date("alertDate");
/**
 * AlertType is one element with several labels: other kinds read it as delinquencyType,
 * settlementType or fraudAlertType.
 */
const alertSubType = text("alertSubType", "AlertType");
const amount = text("amount");
const comments = text("comments");
const courtName = text("courtName");
const creditorName = text("creditorName");
const creditorType = text("creditorType");
const dateFiled = date("dateFiled");
const dateReported = date("dateReported");
const industryType = text("industryType");
const lastUpdateDate = date("lastUpdateDate");
const creditor = inOrder(creditorName, address("CreditorAddress"), phone("CreditorPhone"));
const courtContact = inOrder(address("CourtAddress"), phone("CourtPhone"));
/**
 * Reads Phone, while accountRows reads PhoneNumber. Swapping the names fails silently, with "N/A"
 * in the row.
 */
const contact = inOrder(address("Address"), phone("Phone"));

/**
 * Shared by three kinds. An empty element still gives ten rows, all "N/A", since none of these
 * Fields leaves its row out.
 */
const accountRows = inOrder(
  accountNumber,
  creditorName,
  industryType,
  address("Address"),
  phone("PhoneNumber"),
  text("amountDelinquent"),
  text("accountBalance"),
  text("paymentStatus"),
  text("creditorPreferredContact"),
  text("consumerStatement"),
);
/**
 * The two kinds built with this differ only in the label above AlertType.
 */
const derogatoryRows = (type: Label) =>
  inOrder(alertDate, text(type, "AlertType"), amount, creditor, creditorType, lastUpdateDate);
/**
 * The last row takes its date from LastUpdateDate, whatever label is passed. For LiensAndJudgments
 * the label is dateFiled, and a DateFiled child of the same element isn't read.
 */
const cardOrLienRows = (last: Label) =>
  inOrder(alertDate, alertSubType, amount, creditorType, creditor, date(last, "LastUpdateDate"));
const suitRows = inOrder(
  courtName,
  courtContact,
  text("caseNumber"),
  dateFiled,
  date("dateSatisfied"),
  text("plaintiff"),
  text("defendant"),
  amount,
  comments,
  text("status"),
);
/**
 * A change here shows in new and in changed collections alike. The balance comes from
 * BalanceAmount, whereas NewTrade reads Balance under the same label.
 */
const collectionRows = inOrder(
  industryType,
  creditorName,
  accountNumber,
  text("status"),
  text("originalAmount"),
  text("balance", "BalanceAmount"),
  date("dateOfLastPayment"),
  contact,
  dateReported,
  comments,
);
const taxLienRows = inOrder(
  dateFiled,
  courtName,
  text("creditorClass"),
  courtContact,
  text("caseNumber"),
  date("releaseDate"),
  date("verificationDate"),
  comments,
);

/** Brings its own labels. An element that occurs once comes as an object, not as a list. */
const genericRows: Field = (element) => {
  // Unlike the Fields above, a missing bureau gives no row here instead of "N/A".
  const bureau = hasChild(element, "Bureau") ? [{ key: "Credit Bureau", value: getData(element, "Bureau") }] : [];
  // flat brings a single object and a list into the same shape. A missing child becomes
  // [undefined], which the filter drops together with nil entries, so no entries means no rows.
  const entries = [childOf(element, "GAElement")].flat().filter((entry) => entry && !isNil(entry));
  // An entry that lacks its Key or Value stays, with "N/A" in that place.
  return [...bureau, ...entries.map((entry) => ({ key: getData(entry, "Key"), value: getData(entry, "Value") }))];
};

/**
 * An entry counts as soon as its element is there, even an empty one, so a kind that stands
 * further up can hide a later one in the same record.
 */
interface BureauAlertKind {
  /** The name of the kind's element. */
  name: string;
  /** The rows come from a child of this name behind the bureau's code. Without that child the kind doesn't count. */
  nested?: "Derogatory" | "PublicRecord";
  /**
   * Gets the nested child where nested is set, otherwise the kind's own element. The names in its
   * Fields are relative to that.
   */
  rows: Field;
}

/** The first that a record holds decides. */
export const bureauAlertKinds: BureauAlertKind[] = [
  { name: "NewEmployment", rows: inOrder(text("employerName"), address("Address"), text("hourlyWage")) },
  { name: "NewBankruptcy", rows: inOrder(dateReported, creditorName, industryType) },
  {
    name: "Delinquent",
    nested: "Derogatory",
    rows: inOrder(alertDate, text("delinquencyType", "AlertType"), amount, creditorType, creditor, lastUpdateDate),
  },
  {
    name: "NewInquiry",
    rows: forBureau(
      "HVX",
      inOrder(alertSubType, alertDate, creditorType, creditor),
      inOrder(
        optionalAddress("InquireeAddress"),
        text("inquirerName"),
        phone("PhoneNumber"),
        industryType,
        optionalAddress("SubscriberAddres", "SubscriberAddress"), // the bureaus send both spellings
      ),
    ),
  },
  {
    name: "Inquiry",
    rows: inOrder(
      text("inquirerName"),
      phone("InquirerPhone"),
      address("InquirerAddress"),
      industryType,
      text("inquiryAbbreviation"),
      text("inquiryIntent"),
      date("inquiryDate"),
      text("endUserText"),
    ),
  },
  {
    name: "NewTrade",
    rows: inOrder(alertDate, creditorType, creditor, date("openDate"), text("creditLimit"), text("balance")),
  },
  {
    name: "NewPublicRecord",
    rows: inOrder(
      text("publicRecordType"),
      dateReported,
      text("referenceNumber"),
      date("closingDate"),
      courtName,
      text("plaintiff"),
      text("liabilityAmount"),
      text("assetAmount"),
      text("status"),
    ),
  },
  { name: "ImprovedAccount", rows: accountRows },
  { name: "DelinquentAccount", rows: accountRows },
  { name: "NewAccount", rows: inOrder(forBureau("QNB", date("dateOpened")), accountRows) },
  { name: "Settlement", nested: "Derogatory", rows: derogatoryRows("settlementType") },
  { name: "MajorDerogatory", nested: "Derogatory", rows: derogatoryRows("majorDerogatoryType") },
  {
    name: "NameChange",
    rows: inOrder(text("firstName"), text("middleName"), text("lastName"), text("suffix", "NameSuffix")),
  },
  { name: "NewSuitOrJudgment", rows: suitRows },
  { name: "SuitOrJudgmentChange", rows: suitRows },
  {
    name: "AccountInformation",
    rows: inOrder(date("dateOpened"), accountNumber, creditorName, industryType, contact),
  },
  { name: "CollectionChange", rows: collectionRows },
  { name: "NewCollection", rows: collectionRows },
  { name: "CardOverLimit", nested: "Derogatory", rows: cardOrLienRows("lastUpdateDate") },
  { name: "LostOrStolenCard", rows: inOrder(alertDate, alertSubType, creditorType, creditor, lastUpdateDate) },
  { name: "NewUnconfirmedAddress", rows: inOrder(alertDate, address("NewAddress"), creditorType, creditor) },
  { name: "NewTaxLien", rows: taxLienRows },
  { name: "TaxLienChange", rows: taxLienRows },
  { name: "LiensAndJudgments", nested: "PublicRecord", rows: cardOrLienRows("dateFiled") },
  {
    name: "TradelineBankruptcy",
    rows: inOrder(alertSubType, dateFiled, courtName, industryType, text("bankruptcyAmount"), contact),
  },
  {
    name: "PublicRecordBankruptcy",
    nested: "PublicRecord",
    rows: inOrder(date("alertDate", "DateOfAlert"), alertSubType, dateFiled, amount, courtName, courtContact),
  },
  { name: "SkipCannotLocate", rows: inOrder(alertDate, creditor) },
  {
    name: "BankruptcyChange",
    rows: inOrder(
      dateFiled,
      text("bankruptcyType", "Type"),
      courtName,
      courtContact,
      text("caseNumber"),
      date("dispositionDate"),
      text("liabilityAmount"),
      text("assetAmount"),
      text("exemptAmount"),
      comments,
    ),
  },
  { name: "FraudAlert", rows: inOrder(dateReported, comments) },
  { name: "FraudOrVictimStatement", rows: inOrder(text("fraudAlertType", "AlertType"), alertDate, lastUpdateDate) },
  { name: "Deceased", rows: inOrder(alertDate, date("dateOfDeath")) },
  { name: "ChangeOfAddress", rows: inOrder(address("Address"), creditorName, dateReported) },
  { name: "NewAddress", rows: address("Address") },
  { name: "GenericAlert", rows: genericRows },
];
