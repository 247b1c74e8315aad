/*
 * Builds the monitored data of one account from its e-mail address, person and business, with
 * extra items where the name is nora. Values that can be several become items with an id, while
 * single ones are plain strings or null.
 */
import { type Business, cardByLastFour, type MonitoredData, type MonitoredItem, type Person } from "../world";

/** Nora has something of everything, the others what their contact data give. */
export function seedMonitored(name: string, email: string, person: Person, business: Business | null): MonitoredData {
  // Starts over on each call, so ids are unique within one account only. They follow the order of
  // the properties below: nora's e-mails get 3001 and 3002, her phones 3003 and 3004.
  let next = 3001;
  const watched = (...values: string[]): MonitoredItem[] => values.map((value) => ({ id: `${next++}`, value }));
  const hasAll = name === "nora";
  // Gives an empty list for the others, whose first element is undefined; that is why the single
  // values below end in ?? null.
  const some = (...values: string[]) => (hasAll ? watched(...values) : []);
  return {
    firstName: person.firstName,
    lastName: person.lastName,
    birth: person.birth,
    emails: watched(email, ...(hasAll ? ["nora.old@household.example"] : [])),
    phones: watched(`+1${person.phone}`, ...(hasAll ? ["+15855550177"] : [])),
    address: { ...person.address, street3: "" },
    sin: person.address.country === "CA" ? "046454286" : "",
    nationalId: "",
    driverLicence: some("L0000144")[0] ?? null,
    maidenName: some("Quarry")[0] ?? null,
    passports: some("X0000017", "X0000018"),
    medicalIds: some("M000017"),
    cards: some(cardByLastFour("4111111111111111"), cardByLastFour("5555555555554444")),
    bankAccounts: some("000012345678"),
    ibans: [],
    socialMedia: hasAll ? [{ id: 71, network: "facebook", account: "nora.household" }] : [],
    companyDomain: business ? "quarrylane.test" : "", // the form takes endings of up to six letters
    registryNumber: business ? "NY0000104" : "",
  };
}
