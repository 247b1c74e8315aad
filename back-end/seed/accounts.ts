/*
 * Builds the demonstration accounts, one for each situation that the app has to handle. Each seed
 * names only what is special about its account, and makeAccount fills in the rest, partly through
 * the seeding functions of the neighbouring modules. Dates are counted back from the day passed
 * in, so the data never looks old. An account's place in the list becomes its number, from which
 * its member id, phone numbers and other identifiers are made. Some data hangs on the name alone:
 * only nora gets finances.
 */
import { type Account, type Address, addDays, type Day } from "../world";
import { seedAlerts } from "./alerts";
import { seedExposure } from "./breaches";
import { seedBureaus } from "./businessCredit";
import { seedCredit } from "./credit";
import { seedEmployees } from "./employees";
import { noFinances, seedFinances } from "./finances";
import { seedMonitored } from "./monitored";
import { packageOf } from "./packages";
import { stepsFor } from "./steps";
import { seedVault } from "./vault";

/** Of every account: people who try the app have to remember one. */
export const password = "Household-1";
/** What a real person would get by mail or phone: when signing in or up, and from the bureau. */
export const codes = { signIn: "123456", passcode: "12345" };

/**
 * Shared by each account without an address of its own, and by its payment method. Replace an
 * account's address as a whole: writing to its fields would move the other households too.
 */
const home: Address = {
  street: "12 Lantern Row",
  street2: "",
  city: "Fairport",
  state: "NY",
  zip: "14450",
  country: "US",
};

/**
 * Changes only the first letter, so nora becomes Nora. Names with accents, such as maelle's, are
 * spelled out in the seed.
 */
const capital = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

/**
 * One array for the accounts that don't bring their own, so it must be replaced and not edited in
 * place.
 */
const answeredQuestions = [
  { question: "In what city were you born?", answer: "Fairport" },
  { question: "What is your favorite book?", answer: "The Lantern" },
  { question: "What street did you grow up on?", answer: "Quarry Lane" },
];

/**
 * Only the name is required. The person may be given in part because makeAccount merges it field
 * by field; other nested values must be complete, since they replace the default as a whole.
 */
type Seed = Partial<Omit<Account, "person">> & Pick<Account, "name"> & { person?: Partial<Account["person"]> };

/** An account with everything that most of them share. */
export function makeAccount(number: number, today: Day, seed: Seed): Account {
  const { name } = seed;
  const app = seed.app ?? "Corvane";
  // Null means no package at all and has to survive, as for zoe. The shorter ?? would turn it into
  // CORV-PLUS.
  const packageCode = seed.packageCode === undefined ? "CORV-PLUS" : seed.packageCode;
  // The number supplies the last two digits: account 1 gets a phone ending in 01 and an SMS number
  // ending in 51. Up to number 49 the two ranges stay apart and the length stays right. What the
  // seed says about the person comes last and wins.
  const person = {
    firstName: capital(name),
    lastName: "Household",
    birth: "1984-05-17",
    phone: `58555501${`${number}`.padStart(2, "0")}`,
    smsNumber: `58555501${`${number + 50}`.padStart(2, "0")}`,
    address: home,
    ...seed.person,
  };
  // Settled before the account is built, because the monitored data needs the same address.
  const email = seed.email ?? `${name}@household.example`;
  // The order at the end matters. The seed is spread over the defaults, and the merged person
  // follows it: otherwise the seed's partial person would replace the full one, and otis would
  // lose his first name and address. Credit is seeded from the services of the package, with an
  // empty list when there is none. The three payments lie 4, 34 and 64 days back.
  return {
    memberId: `${70100000 + number}`,
    email,
    userName: null,
    password,
    passwordDue: null,
    locked: false,
    signsInBy: "password",
    app,
    partnerId: 100,
    packageCode,
    yearly: false,
    seats: 0,
    language: 1,
    created: addDays(today, -400),
    business: null,
    bureaus: seedBureaus(today),
    codesBy: ["EMAIL"],
    tokenLife: 3600,
    devices: [],
    securityQuestions: answeredQuestions,
    banners: [],
    steps: stepsFor(app, ["REVIEW-YOUR-CREDIT-SCORE"]),
    optOuts: { alerts: false, news: false, push: false, texts: false },
    identityCheck: {
      number: `6660100${`${number}`.padStart(2, "0")}`,
      birthDateKnown: true,
      state: "AUTHENTICATED",
      by: "questions",
      tries: 0,
    },
    credit: seedCredit(today, packageOf({ packageCode })?.services ?? []),
    alerts: seedAlerts(name, app, today),
    exposure: seedExposure(name),
    monitored: seedMonitored(name, email, person, seed.business ?? null),
    ...seedVault(name, today),
    finances: name === "nora" ? seedFinances(today) : noFinances(),
    hasNewTerms: false,
    partnerTermsAccepted: true,
    contractChange: null,
    cancelledFrom: null,
    vpn: {
      username: `vpn-${name}`,
      password: `tunnel-${number}`,
      token: `vpn-token-${number}`,
      devices: [],
      sessions: [],
    },
    paymentMethod: {
      kind: "CC",
      type: "Visa",
      holder: `${person.firstName} ${person.lastName}`,
      lastFour: "1111",
      expires: ["11", "29"],
      bank: null,
      address: person.address,
      phone: "5855550100",
    },
    payments: [0, 1, 2].map((month) => ({
      method: "Visa ending in 1111",
      at: `${addDays(today, -30 * month - 4)}T06:20:00`,
      amount: 19.39,
    })),
    family: [],
    employees: [],
    assessments: { own: {}, outside: {} },
    pending: { signInCode: null, resetCode: null, reset: null },
    ...seed,
    person,
  };
}

/**
 * The sign-ins lie 1, 4, 7, 10 and 13 days back. The ids depend only on the position, so separate
 * calls give the same ones; dina's VPN devices match her device list for that reason.
 */
const otherDevices = (today: Day) =>
  ["Kitchen tablet", "Old phone", "Work phone", "Travel phone", "Spare tablet"].map((name, index) => ({
    id: `other-device-${index + 1}`,
    type: "ANDROID: Lantern 4",
    name,
    lastSignIn: `${addDays(today, -3 * index - 1)}T08:15:00`,
  }));

/** What an account is for, told to whoever starts the server. */
export const purposes: Record<string, string> = {
  nora: "everything of the consumer edition; three ways to get a code",
  otis: "the second brand, with its own token and alerts",
  maelle: "Canada, in French, with a family and a yearly package",
  bruno: "the business edition: both business bureaus, 25 seats",
  ivy: "new: no security questions, identity number and birth date still asked for",
  lars: "locked",
  petra: "signs in through the partner bank's page only",
  hugo: "signs in through the hosted identity service",
  zoe: "no active service",
  theo: "access tokens live for one second",
  dina: "five other devices: the device limit is reached",
  remy: "expired password: a new one is asked for after the code",
  wren: "credit from another bureau, whose reports are web pages",
  milo: "must change his password, though it hasn't expired",
};

export function seedAccounts(today: Day): Account[] {
  // Add new accounts at the end. One in the middle would renumber those after it, and with them
  // their member ids and phone numbers. The seed of dina also spells out her number, 11, in the
  // VPN data, which replaces the default as a whole.
  const seeds: Seed[] = [
    {
      name: "nora",
      userName: "nora.household",
      packageCode: "CORV-PREMIER",
      codesBy: ["EMAIL", "SMS", "Call"],
      created: addDays(today, -700),
      banners: [
        {
          id: 901,
          title: "Scheduled maintenance",
          message: "<p>Credit reports may take <b>a little longer</b> on Sunday morning.</p>",
          dismissible: true,
          level: 2,
        },
        {
          id: 902,
          title: "",
          message: "<p>New: lock your credit file from your phone.</p>",
          dismissible: true,
          level: 3,
        },
      ],
    },
    {
      name: "otis",
      app: "Bwd",
      partnerId: 536,
      packageCode: "BRIGHT-COMPLETE",
      person: { lastName: "Brightly", birth: "1979-11-02" },
    },
    {
      name: "maelle",
      partnerId: 712,
      packageCode: "CORV-CA-FAMILY",
      yearly: true,
      language: 2,
      person: {
        firstName: "Maëlle",
        lastName: "Desrosiers",
        birth: "1990-12-31",
        phone: "5145550103",
        smsNumber: "5145550153",
        address: {
          street: "48 rue des Lanternes",
          street2: "App. 3",
          city: "Montréal",
          state: "QC",
          zip: "H2X 1Y4",
          country: "CA",
        },
      },
      family: [
        { firstName: "Étienne", lastName: "Desrosiers" },
        { firstName: "Clara", lastName: "Desrosiers" },
      ],
      identityCheck: { number: "046454286", birthDateKnown: true, state: "AUTHENTICATED", by: "questions", tries: 0 },
    },
    {
      name: "bruno",
      app: "CorvaneBusiness",
      partnerId: 830,
      packageCode: "FIRM-SUITE",
      seats: 25,
      person: { lastName: "Quarry", birth: "1972-03-08" },
      business: { name: "Quarry Lane Bakery", ein: "000000104", fax: "5855550194", numberOfEmployees: "1-99" },
      employees: seedEmployees(),
    },
    {
      name: "ivy",
      created: addDays(today, -1),
      payments: [],
      securityQuestions: [],
      steps: stepsFor("Corvane"),
      identityCheck: { number: "", birthDateKnown: false, state: "not authenticated", by: "passcode", tries: 0 },
    },
    { name: "lars", locked: true },
    {
      name: "petra",
      signsInBy: "partner bank",
      partnerId: 428,
      packageCode: "PELLMONT-MONITOR",
      partnerTermsAccepted: false,
    },
    { name: "hugo", signsInBy: "hosted identity", partnerId: 905 },
    { name: "zoe", packageCode: null },
    { name: "theo", tokenLife: 1 },
    {
      name: "dina",
      packageCode: "CORV-PREMIER",
      devices: otherDevices(today),
      vpn: {
        username: "vpn-dina",
        password: "tunnel-11",
        token: "vpn-token-11",
        devices: otherDevices(today).map(({ id }) => id),
        sessions: [],
      },
    },
    { name: "remy", passwordDue: "expired" },
    { name: "wren", packageCode: "CORV-CLASSIC", created: addDays(today, -1500) },
    { name: "milo", passwordDue: "demanded" },
  ];
  // Numbers start at 1, so nora is 1 and milo is 14.
  return seeds.map((seed, index) => makeAccount(index + 1, today, seed));
}
