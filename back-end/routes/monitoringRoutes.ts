/*
 * Lists the data watched for an account and applies edits to it. The list answer splits held
 * arrays into a first item and the rest, and a save takes the same shape back with an action on
 * what changed. A save first handles the three kinds in the accounts table, where a duplicate ends
 * the request, then the personal, address and additional sections. Incoming values pass through
 * small readers that turn absent or mistyped ones into empty ones, so the save functions needn't
 * check types. Social media monitors have a list and a deletion of their own.
 */
import { type GatewayRoutes, given, list, oneOf, optional, record, text, textOrNumber, writes } from "../route";
import { type Account, cardByLastFour, type MonitoredItem, slashed } from "../world";

type Fields = Record<string, unknown>;
/**
 * Arrays pass as well; reading a named field from one just gives undefined.
 */
const isRecord = (value: unknown): value is Fields => typeof value === "object" && value !== null;
/**
 * An absent section becomes an empty object, so nested reads such as the one for "monitoring-sin"
 * don't throw.
 */
const fieldsOf = (value: unknown): Fields => (isRecord(value) ? value : {});
const textOf = (value: unknown) => (typeof value === "string" ? value : "");
/**
 * Entries that aren't objects are dropped, so callers can read fields from what is left.
 */
const listOf = (value: unknown) => (Array.isArray(value) ? value.filter(isRecord) : []);

/** The key that holds the value, by the kind of item. */
const send = (key: string) => (item: MonitoredItem) => ({
  [key]: item.value,
  "monitor-id": item.id,
  "record-id": item.id,
  "is-monitored": true,
});
/**
 * The first item of a list is the primary one. An empty list gives an empty object here, whereas
 * sendOne gives null for a missing item.
 */
const sendFirst = (key: string, [first]: MonitoredItem[]) => (first ? send(key)(first) : {});
const sendOthers = (key: string, items: MonitoredItem[]) => items.slice(1).map(send(key));
const sendOne = (key: string, item: MonitoredItem | null) => (item ? send(key)(item) : null);

/**
 * Shared by all accounts and kept while the module is loaded, so new items don't repeat each
 * other's numbers. The first one gets 4001.
 */
let lastId = 4000;
/**
 * An item that brings its "record-id" keeps it; a missing or empty one takes the next number. A
 * value that isn't text becomes "".
 */
const read = (key: string, item: Fields): MonitoredItem => ({
  id: `${item["record-id"] || ++lastId}`,
  value: textOf(item[key]),
});

/** A whole list: what is missing is no longer watched. */
const readWhole = (key: string, main: unknown, others: unknown) =>
  [fieldsOf(main), ...listOf(others)]
    .filter((item) => item.action !== "DELETE")
    .map((item) => read(key, item))
    .filter(({ value }) => value !== "");

/** Changes of a list: what isn't mentioned stays. */
function readChanges(key: string, held: MonitoredItem[], changes: Fields[]) {
  // Collects the values that carry one action, for comparison with the held ones.
  const values = (action: string) => changes.filter((item) => item.action === action).map((item) => textOf(item[key]));
  // An addition without a value is skipped, so no empty item enters the list.
  const added = changes.filter((item) => item.action === "ADD" && item[key]).map((item) => read(key, item));
  // Removal goes by value, not by id, and is applied before the additions: held A and B with
  // DELETE A and ADD C become B and C. Other actions change nothing here.
  return [...held.filter(({ value }) => !values("DELETE").includes(value)), ...added];
}

/**
 * For data held once. Without an action or a value the held item stays, so a deletion must also
 * name a value; an action other than DELETE replaces the item.
 */
function readOne(key: string, held: MonitoredItem | null, change: unknown) {
  const item = fieldsOf(change);
  if (!item.action || !item[key]) return held;
  return item.action === "DELETE" ? null : read(key, item);
}

/**
 * Takes the section as a whole: once it is accepted, a name or company field left out is stored as
 * "". Callers therefore send back the full section they have read.
 */
function savePersonal({ monitored, business, identityCheck }: Account, section: Fields) {
  const main = fieldsOf(section["primary-email-address"]);
  // The action on the primary e-mail speaks for the whole section. Without it nothing is stored,
  // not even a changed first name.
  if (!main.action) return;
  monitored.firstName = textOf(section["first-name"]);
  monitored.lastName = textOf(section["last-name"]);
  // The primary goes in front because the list answer takes the first item as primary. If it is
  // deleted or empty, the first additional e-mail moves up.
  monitored.emails = readWhole("email", main, section["additional-emails-address"]);
  monitored.phones = readWhole("phone", section["primary-phone"], section["additional-phone"]);
  // "12/31/1990" is kept as "1990-12-31". An empty text splits into one part, so year is undefined
  // and the held date stays.
  const [month, day, year] = textOf(section["date-of-birth"]).split("/");
  if (year) monitored.birth = `${year}-${month}-${day}`;
  // Null stands for the number that is held already.
  if (section.ssn) identityCheck.number = textOf(section.ssn);
  // An empty or absent number leaves the held one, unlike the names above, which are overwritten.
  monitored.sin = textOf(fieldsOf(section["monitoring-sin"]).sin) || monitored.sin;
  monitored.nationalId = textOf(fieldsOf(section["monitoring-nid"]).nid) || monitored.nationalId;
  monitored.companyDomain = textOf(section["company-domain"]);
  monitored.registryNumber = textOf(section["business-state-registry-number"]);
  // Business details are stored just for an account that has a business already; none is created
  // here.
  if (business) {
    business.name = textOf(section["business-name"]);
    business.ein = textOf(section["business-ein-number"]);
  }
}

/**
 * With an action the address is replaced as a whole, so a part left out becomes "". Without one
 * the held address stays.
 */
function saveAddress({ monitored }: Account, section: Fields) {
  if (!section.action) return;
  const part = (name: string) => textOf(section[`address-${name}`]);
  monitored.address = {
    street: part("street"),
    street2: part("street2"),
    street3: part("street3"),
    city: part("city"),
    state: part("state"),
    zip: part("code"),
    country: part("country"),
  };
}

/**
 * Single items go through readOne and lists through readChanges. A change to the primary passport
 * or medical id must also come in the additional list, since "passport-primary" and
 * "medical-insurance" aren't read.
 */
function saveAdditional({ monitored }: Account, section: Fields) {
  monitored.driverLicence = readOne("driver-licence", monitored.driverLicence, section["drivers-licence"]);
  monitored.maidenName = readOne("mother-maiden", monitored.maidenName, section["mother-maiden-name"]);
  monitored.passports = readChanges("passport", monitored.passports, listOf(section["additional-passports"]));
  monitored.medicalIds = readChanges("medical-id", monitored.medicalIds, listOf(section["additional-medicalids"]));
}

/**
 * Ties each kind of account number to its place in the request (section, key), the field that
 * holds the number (value), the array on monitored (list) and the word for the error message
 * (name). The literal types let monitored be indexed by list without a cast.
 */
const accounts = [
  { section: "creditCardInformation", key: "monitor-creditcard", value: "credit-card", list: "cards", name: "Card" },
  {
    section: "bankAccountInformation",
    key: "monitor-bankaccount",
    value: "bank-account",
    list: "bankAccounts",
    name: "Bank account",
  },
  { section: "ibanAccountInformation", key: "monitor-ibanaccount", value: "bank-account", list: "ibans", name: "IBAN" },
] as const;

/**
 * One check shared by the six sections. It lists no fields, so the save functions read each field
 * defensively.
 */
const openSection = optional(record({}, true));

export const monitoringRoutes: GatewayRoutes = {
  "{edition}:api/secureMonitoring/getMonitoringAssetList": given({}, ({ account }) => {
    // The ssn goes out empty once a sin is held. Business fields are empty texts when the account
    // has no business, so the keys are present in either case.
    const { monitored, business, identityCheck } = account;
    const { address } = monitored;
    return {
      asset: {
        personalInformation: {
          "first-name": monitored.firstName,
          "last-name": monitored.lastName,
          "primary-email-address": sendFirst("email", monitored.emails),
          "additional-emails-address": sendOthers("email", monitored.emails),
          "primary-phone": sendFirst("phone", monitored.phones),
          "additional-phone": sendOthers("phone", monitored.phones),
          "date-of-birth": monitored.birth && slashed(monitored.birth),
          ssn: monitored.sin ? "" : identityCheck.number,
          "monitoring-sin": { sin: monitored.sin },
          "monitoring-nid": { nid: monitored.nationalId },
          "business-name": business?.name ?? "",
          "business-ein-number": business?.ein ?? "",
          "company-domain": monitored.companyDomain,
          "business-state-registry-number": monitored.registryNumber,
          "business-credit-safe-number": business ? "US-0000104" : "",
          "business-duns-number": business ? "00-000-0104" : "",
        },
        addressInformation: {
          "address-street": address.street,
          "address-street2": address.street2,
          "address-street3": address.street3,
          "address-city": address.city,
          "address-state": address.state,
          "address-code": address.zip,
          "address-country": address.country,
        },
        additionalInformation: {
          "drivers-licence": sendOne("driver-licence", monitored.driverLicence),
          driverLicences: [],
          "passport-primary": sendFirst("passport", monitored.passports),
          "additional-passports": sendOthers("passport", monitored.passports),
          "medical-insurance": sendFirst("medical-id", monitored.medicalIds),
          "additional-medicalids": sendOthers("medical-id", monitored.medicalIds),
          "mother-maiden-name": sendOne("mother-maiden", monitored.maidenName),
        },
        creditCardInformation: {
          "monitor-creditcard": sendFirst("credit-card", monitored.cards),
          "additional-creditcards": sendOthers("credit-card", monitored.cards),
        },
        bankAccountInformation: {
          "monitor-bankaccount": sendFirst("bank-account", monitored.bankAccounts),
          "additional-backaccounts": sendOthers("bank-account", monitored.bankAccounts),
        },
        ibanAccountInformation: {
          "monitor-ibanaccount": sendFirst("bank-account", monitored.ibans),
          "additional-ibanaccounts": sendOthers("bank-account", monitored.ibans),
        },
      },
    };
  }),

  "{edition}:api/secureMonitoring/manageMonitoredAssets": writes(
    given(
      {
        "ironvale-id": optional(text),
        asset: record({
          personalInformation: openSection,
          addressInformation: openSection,
          additionalInformation: openSection,
          creditCardInformation: openSection,
          bankAccountInformation: openSection,
          ibanAccountInformation: openSection,
        }),
      },
      ({ account }, { asset }) => {
        const { monitored } = account;
        for (const { section, key, value, list: name, name: label } of accounts) {
          // A section or key that is absent gives an empty object, whose missing action makes
          // readChanges leave the list as it is.
          const given = fieldsOf(fieldsOf(asset[section])[key]);
          // A card number is passed through cardByLastFour before it is compared or stored, so the
          // duplicate check and the removal by value work on that form and not on the number sent.
          const change = name === "cards" ? { ...given, [value]: cardByLastFour(textOf(given[value])) } : given;
          const isHeld = monitored[name].some((item) => item.value === change[value]);
          // A duplicate matters for ADD alone; a DELETE has to name a held value to have an
          // effect.
          if (change.action === "ADD" && isHeld) return { hasError: true, errors: [`${label} is already monitored.`] };
          // The request holds one change per kind, so it is wrapped in a list for readChanges.
          monitored[name] = readChanges(value, monitored[name], [change]);
        }
        // These come after the loop, so a refused duplicate leaves the personal, address and
        // additional data untouched.
        savePersonal(account, fieldsOf(asset.personalInformation));
        saveAddress(account, fieldsOf(asset.addressInformation));
        saveAdditional(account, fieldsOf(asset.additionalInformation));
        return { hasError: false, errors: [] };
      },
    ),
  ),

  "{edition}:api/monitor/monitor": given({ type: list(oneOf(0)) }, ({ account: { monitored } }) => ({
    data: monitored.socialMedia.map(({ id, network, account }) => ({
      "resource-name": "SocialMediaMonitoring",
      category: "Social",
      detail: network,
      "account-information": account,
      id,
      active: true,
    })),
  })),

  "{edition}:api/zeroFOX/deleteMonitor": writes(
    given({ "monitor-id": textOrNumber }, ({ account: { monitored } }, body) => {
      // Compared as text, since the id may arrive as a number or a text. An unknown id removes
      // nothing and is answered with the same status code.
      monitored.socialMedia = monitored.socialMedia.filter(({ id }) => `${id}` !== `${body["monitor-id"]}`);
      return { "status-code": 200 };
    }),
  ),
};
