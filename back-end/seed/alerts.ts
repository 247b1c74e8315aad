/*
 * Provides the alerts with which each account starts. The lists hold only what sets an alert
 * apart, with its age in days instead of a date. seedsFor picks a list by the account's name or
 * else by its app, and seedAlerts turns the entries into full alerts with ids, days and default
 * values. Between them, the lists show the various shapes that a finding can take.
 */
import { type Account, type Alert, addDays, type Day, type Finding } from "../world";

/**
 * The help text of alerts that don't bring their own.
 */
const advice = "<p>If you don't recognise this, open a case: a specialist will call you.</p>";

/**
 * What every alert must say for itself, plus any default that it wants to replace. The age isn't
 * part of an Alert and is taken off in seedAlerts.
 */
type Seed = Pick<Alert, "serviceType" | "category" | "name" | "finding"> & Partial<Alert> & { ago: number };

/**
 * Imitates a bureau's answer, an XML document turned into nested objects whose names keep their
 * prefix. NewInquiry with InquirerName becomes d3p1:NewInquiry with d3p1:InquirerName. Only the
 * outermost names of the elements get the prefix here, so nested ones, such as the area code of a
 * phone number, have to be written with it. The available date is fixed at 19 days before today
 * and doesn't follow the age of the alert.
 */
const bureauRecord = (today: Day, kind: string, elements: Record<string, unknown>): Finding => ({
  kind: "bureau record",
  component: {
    Type: "VQCAlertDetails",
    GetAlertsResponseSuccess: {
      Alerts: {
        AlertType: {
          "d3p1:VQCAlert": {
            "d3p1:AvailableDate": addDays(today, -19),
            "d3p1:VQCAlertsDetail": {
              [`d3p1:${kind}`]: Object.fromEntries(
                Object.entries(elements).map(([name, value]) => [`d3p1:${name}`, value]),
              ),
            },
          },
        },
      },
    },
  },
});

/**
 * Twelve entries make a list long enough to scroll. The house numbers run from 100 to 111. Several
 * alerts refer to these same objects, so they must not be changed in place.
 */
const offenders = Array.from({ length: 12 }, (_, index) => ({
  Name: `Invented Person ${index + 1}`,
  Address: `${100 + index} Orchard Way, Fairport, NY`,
  Offense: "Listed for demonstration",
}));

/**
 * A function and not a constant, because the bureau record contains a date counted from today. The
 * entries go from the newest, 2 days old, to the oldest at 90, and they cover the states new,
 * case, archived and resolved. The alert with twelve findings brings twelve ids of its own, 5200
 * to 5211, which keeps them clear of the numbers that seedAlerts gives out by position. Where no
 * state is given, the alert is new.
 */
const everyKind = (today: Day): Seed[] => [
  {
    serviceType: "SVC-EXLNP",
    category: "Breach",
    name: "Your data was found in a breach",
    ago: 2,
    finding: { kind: "breach", breachId: 202 },
  },
  {
    serviceType: "CreditActivityAlert",
    category: "Credit",
    name: "New inquiry on your credit file",
    ago: 3,
    finding: bureauRecord(today, "NewInquiry", {
      InquirerName: "Lantern Mobile",
      PhoneNumber: { "d3p1:AreaCode": "585", "d3p1:Number": "5550163" },
      IndustryType: "Utilities",
    }),
  },
  {
    serviceType: "SVC-FTM-MX",
    category: "Financial",
    name: "A purchase over your limit",
    ago: 4,
    help: "Was this you? Then all is well.<p></p>If not, call your bank. The purchase stands on the Transactions page.",
    finding: {
      kind: "details",
      details: [{ Merchant: "Harbor Electronics", Amount: "$649.00", Account: "Everyday Checking" }],
    },
  },
  {
    serviceType: "PullAttemptWhileLocked",
    category: "Credit",
    name: "Somebody asked for your locked credit file",
    ago: 6,
    finding: { kind: "details", details: [{ Requestor: "Northgate Bank", Bureau: "Veltrum" }] },
  },
  {
    serviceType: "CreditActivityAlert",
    category: "Credit",
    name: "Negative data on your credit file",
    ago: 8,
    finding: { kind: "change", details: { "Previous Value": "DFA|0", "New Value": "DFA|1234.5" } },
  },
  {
    serviceType: "CRDALRT",
    category: "Credit",
    name: "Your credit report has changed",
    ago: 10,
    viewed: true,
    finding: { kind: "credit report" },
  },
  {
    serviceType: "SVC-INTMON",
    category: "Dark Web",
    name: "Your e-mail address was found on the dark web",
    ago: 12,
    ids: Array.from({ length: 12 }, (_, index) => `${5200 + index}`),
    finding: {
      kind: "details",
      details: Array.from({ length: 12 }, (_, index) => ({
        "Email Address": "nora@household.example",
        Source: `Invented forum ${index + 1}`,
      })),
    },
  },
  {
    serviceType: "SVC-COAMON",
    category: "Identity",
    name: "Change of address",
    ago: 15,
    help: "<p>Is this your new address? Then bring your Rerodure Duzod up to date.</p>",
    finding: { kind: "details", details: [{ "Old Address": "7 Quarry Lane", "New Address": "12 Lantern Row" }] },
  },
  {
    serviceType: "SVC-PUBMON",
    category: "Identity",
    name: "Public record found",
    ago: 20,
    from: "vendor",
    finding: { kind: "details", details: [{ Record: "Property deed", County: "Monroe" }] },
  },
  {
    serviceType: "EWS",
    category: "Financial",
    name: "No new accounts this month",
    ago: 22,
    good: true,
    canBecomeCase: false,
    finding: { kind: "details", details: [{ Result: "Nobody opened a bank account in your name." }] },
  },
  {
    serviceType: "SEXOFF-FWD",
    category: "Neighborhood",
    name: "Registered offenders near you",
    ago: 30,
    canBecomeCase: false,
    finding: { kind: "offenders", offenders },
  },
  {
    serviceType: "SVC-EXLNP",
    category: "Breach",
    name: "Your password was found in a breach",
    ago: 40,
    state: "case",
    finding: { kind: "breach", breachId: 201 },
  },
  {
    serviceType: "AdvancedFraudMonitoring",
    category: "Identity",
    name: "Your name was used in an application",
    ago: 60,
    state: "case",
    finding: { kind: "details", details: [{ Company: "Northgate Bank", Application: "Credit card" }] },
  },
  {
    serviceType: "SEXOFF",
    category: "Neighborhood",
    name: "A registered offender has moved",
    ago: 75,
    state: "archived",
    canBecomeCase: false,
    finding: { kind: "details", details: [offenders[0] ?? {}] },
  },
  {
    serviceType: "SVC-INTMON",
    category: "Dark Web",
    name: "Your phone number was found on the dark web",
    ago: 90,
    state: "resolved",
    finding: { kind: "details", details: [{ "Phone Number": "******0101", Source: "Invented market" }] },
  },
];

/**
 * Its service types are named differently from those of the other lists. The source isn't stated
 * here, since seedAlerts derives it from the app. The loan shows a finding made of several lists,
 * and one of the linked names has no address, so a reader of items can't count on equal fields.
 */
const secondBrand: Seed[] = [
  {
    serviceType: "three-bureau-credit-monitoring",
    category: "Credit",
    name: "Your credit report has changed",
    ago: 2,
    finding: { kind: "credit report" },
  },
  {
    serviceType: "SmartSSNTracker",
    category: "Identity",
    name: "New names linked with your number",
    ago: 5,
    finding: { kind: "items", items: [{ Name: "Otis Brightly" }, { Name: "O. Brightley", Address: "4 Mill Street" }] },
  },
  {
    serviceType: "PayDayLoanMonitoring",
    category: "Financial",
    name: "Short-term loan in your name",
    ago: 9,
    finding: {
      kind: "lists",
      details: { Lender: "Quick Quarry Loans" },
      addresses: [{ Address: "4 Mill Street, Fairport" }],
      loans: [{ Amount: "$300", Date: "First of the month" }],
      inquiries: [{ Company: "Quick Quarry Loans" }],
    },
  },
  {
    serviceType: "SexOffenderMonitoring",
    category: "Neighborhood",
    name: "Registered offenders near you",
    ago: 25,
    state: "archived",
    finding: { kind: "offenders", offenders },
  },
];

/**
 * Two new alerts and one that is already a case. Two of them share a service type, so the type
 * alone doesn't identify an alert.
 */
const businessAlerts: Seed[] = [
  {
    serviceType: "SVC-BUSINTMON",
    category: "Dark Web",
    name: "Company password found on the dark web",
    ago: 3,
    finding: { kind: "details", details: [{ Domain: "quarrylane.example", Source: "Invented forum" }] },
  },
  {
    serviceType: "BIZCRDRPRT",
    category: "Business Credit",
    name: "New business credit report",
    ago: 5,
    finding: { kind: "details", details: [{ Bureau: "Creditsafe" }] },
  },
  {
    serviceType: "SVC-BUSINTMON",
    category: "Dark Web",
    name: "Tax number offered for sale",
    ago: 35,
    state: "case",
    finding: { kind: "details", details: [{ EIN: "*****0104" }] },
  },
];

/**
 * What an account of the consumer app gets unless seedsFor knows its name. The list also opens the
 * family's, so a change here shows in both.
 */
const fewAlerts: Seed[] = [
  {
    serviceType: "SVC-INTMON",
    category: "Dark Web",
    name: "Your e-mail address was found on the dark web",
    ago: 6,
    finding: { kind: "details", details: [{ Source: "Invented forum" }] },
  },
];

/**
 * The common alert comes first and gets id 5100, the child's gets 5101. Only the second one
 * replaces the default null of childEmail, which tells a child's alert from the member's own.
 */
const family: Seed[] = [
  ...fewAlerts,
  {
    serviceType: "SVC-INTMON",
    category: "Dark Web",
    name: "Your child's e-mail address was found on the dark web",
    ago: 11,
    childEmail: "clara@household.example",
    finding: { kind: "details", details: [{ Source: "Invented forum" }] },
  },
];

function seedsFor(name: string, app: Account["app"], today: Day): Seed[] {
  // The names are tested before the app, because these four accounts all use the consumer app and
  // would otherwise end up with fewAlerts.
  if (name === "nora") return everyKind(today);
  if (name === "maelle") return family;
  // An empty list, so that the app can also be seen without alerts.
  if (name === "ivy" || name === "zoe") return [];
  // Needs an entry for each app that an account can have: a missing one would leave seedAlerts
  // without a list to map.
  return { Corvane: fewAlerts, Bwd: secondBrand, CorvaneBusiness: businessAlerts }[app];
}

/**
 * Defaults come first and the seed is spread over them, so any value in a list wins, such as the
 * vendor as source or the state case. Ids follow the position: the first alert is 5100, the third
 * 5102. They start again for each account and are therefore unique only within one; a new entry in
 * the middle of a list shifts the ids after it. An age of 2 gives the day two days before today.
 */
export const seedAlerts = (name: string, app: Account["app"], today: Day): Alert[] =>
  seedsFor(name, app, today).map(({ ago, ...seed }, index) => ({
    ids: [`${5100 + index}`],
    day: addDays(today, -ago),
    state: "new",
    viewed: false,
    good: false,
    canBecomeCase: true,
    from: app === "Bwd" ? "second brand" : "own systems",
    childEmail: null,
    help: advice,
    ...seed,
  }));
