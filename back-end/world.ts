/** A day as "2024-03-15", a moment as "2024-03-15T09:30:00": texts, so that no time zone moves them. */
export type Day = string;
export type Moment = string;

export interface Address {
  street: string;
  street2: string;
  city: string;
  state: string;
  zip: string;
  country: string;
}

export interface Person {
  firstName: string;
  lastName: string;
  birth: Day;
  /** Ten digits, as `smsNumber`. */
  phone: string;
  smsNumber: string;
  address: Address;
}

export interface Business {
  name: string;
  ein: string;
  fax: string;
  /** "" until the account's owner has said it. */
  numberOfEmployees: string;
}

export type BureauCode = "CREDITSAFE" | "DUNBRADSTREET";

/** What one of the business bureaus holds. */
export interface BureauFile {
  /** "unlinked" until a company was chosen; the states in capitals belong to a profile that the bureau still has to check. */
  state: "linked" | "unlinked" | "NEW" | "SUBMITTED" | "ACTIVE";
  isMonitored: boolean;
  /** The oldest first. */
  reports: { id: string; day: Day; score: number }[];
}

/** Answers of the two security questionnaires, by the numbers of the questions. */
export interface Assessments {
  own: Record<number, "Yes" | "No">;
  outside: Record<number, number>;
}

export interface Device {
  /** The vendor's id, else the installation's. */
  id: string;
  type: string;
  name: string;
  lastSignIn: Moment;
}

/** A card or a bank account. Of its number only the last four digits are kept, of a card's code nothing. */
export interface PaymentMethod {
  kind: "CC" | "EFT";
  /** "Visa", "Checking" */
  type: string;
  holder: string;
  lastFour: string;
  /** "12" and "27", of a card alone. */
  expires: [month: string, year: string] | null;
  bank: { name: string; routingNumber: string } | null;
  address: Address;
  phone: string;
}

export interface Payment {
  method: string;
  at: Moment;
  amount: number;
}

export interface Employee {
  id: string;
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  status: "Enrolled" | "Pending" | "Active" | "Registered" | "Incomplete" | "Cancelled";
  memberId: string;
}

export interface SecurityQuestion {
  question: string;
  answer: string;
}

export interface Banner {
  id: number;
  title: string;
  message: string;
  dismissible: boolean;
  level: number;
}

export interface Step {
  id: number;
  code: string;
  done: boolean;
}

/** Where the account stands with the bureau that has to know who it is talking to. */
export interface IdentityCheck {
  /** "" until it was given. */
  number: string;
  birthDateKnown: boolean;
  state:
    | "AUTHENTICATED"
    | "PENDING"
    | "not authenticated"
    | "in progress"
    | "locked"
    | "locked-not-enough-info"
    | "none";
  by: "questions" | "passcode";
  tries: number;
}

/** What a partner has changed in its contract and the account's owner hasn't seen yet. Services by their codes. */
export interface ContractChange {
  status: "CHANGE_COMPLETE" | "CANCELLATION_PAYMENT_CHANGE_PENDING";
  added: string[];
  removed: string[];
}

export type Bureau = "Veltrum" | "Halvorix" | "Quenbridge";

/** A loan or card that somebody reports to the bureaus. */
export interface Tradeline {
  id: string;
  creditor: string;
  phone: string;
  address: string;
  lastFour: string;
  reportedTo: Bureau[];
  opened: Day;
  closed: Day | null;
  limit: number;
  payment: number;
  balance: number;
  pastDue: number;
  /** Months before today in which a payment was late. */
  lateMonths: number[];
}

export interface CreditFile {
  /** What the first bureau says, the oldest first. */
  scores: { day: Day; value: number }[];
  /** The oldest first. */
  reports: { id: string; day: Day; serviceCode: string }[];
  tradelines: Tradeline[];
  inquiries: { requestor: string; day: Day; kind: string }[];
  formerAddresses: string[];
  lock: "LOCKED" | "UN_LOCKED" | "FREEZE" | "NO_LOCK_OR_FREEZE";
  trouble: "vq-down" | "vq-thin-error" | null;
}

export type AlertState = "new" | "archived" | "case" | "resolved";
type Labelled = Record<string, string>;

/** What an alert tells, by the way the app shows it. */
export type Finding =
  | { kind: "details"; details: Labelled[] }
  | { kind: "change"; details: Labelled }
  | { kind: "breach"; breachId: number }
  | { kind: "credit report" }
  | { kind: "bureau record"; component: object }
  | { kind: "offenders"; offenders: Labelled[] }
  | { kind: "items"; items: Labelled[] }
  | { kind: "lists"; details: Labelled; addresses: Labelled[]; loans: Labelled[]; inquiries: Labelled[] };

export interface Alert {
  /** Several where findings of one kind came together. */
  ids: string[];
  serviceType: string;
  category: string;
  name: string;
  day: Day;
  state: AlertState;
  viewed: boolean;
  /** Good news: there is nothing to open a case for. */
  good: boolean;
  canBecomeCase: boolean;
  from: "own systems" | "second brand" | "vendor";
  /** The family member whom it is about. */
  childEmail: string | null;
  help: string;
  finding: Finding;
}

/** Breaches and actions by their numbers in the catalogue. */
export interface Exposure {
  detected: number[];
  saved: number[];
  completedActions: number[];
}

export interface MonitoredItem {
  id: string;
  value: string;
}

/** What is watched for on the dark web: at first the contact data, then changed apart from them. */
export interface MonitoredData {
  firstName: string;
  lastName: string;
  birth: Day;
  /** The first of these two lists is the main one. */
  emails: MonitoredItem[];
  phones: MonitoredItem[];
  address: Address & { street3: string };
  /** Insurance number of Canada, identity number of other countries. */
  sin: string;
  nationalId: string;
  driverLicence: MonitoredItem | null;
  maidenName: MonitoredItem | null;
  passports: MonitoredItem[];
  medicalIds: MonitoredItem[];
  cards: MonitoredItem[];
  bankAccounts: MonitoredItem[];
  ibans: MonitoredItem[];
  socialMedia: { id: number; network: "facebook" | "twitter" | "instagram" | "youtube"; account: string }[];
  companyDomain: string;
  registryNumber: string;
}

export interface WalletItem {
  /** As the request names it: "lost-wallet-passport". Or "email", which no request can. */
  group: string;
  record: Record<string, unknown> & { recordExtId: string };
}

export interface VaultFile {
  id: string;
  name: string;
  kind: "Image" | "Document";
  at: Moment;
  /** Base 64. */
  content: string;
}

export interface SavedPassword {
  recordExtId: string;
  websiteName: string;
  websiteUsername: string;
  websitePassword: string;
  websiteUrl: string;
  notes: string;
  updated: Moment;
  passwordChanged: Moment;
  websiteCategory: string;
  favorite: boolean;
}

export interface BankAccount {
  id: string;
  institutionId: string;
  name: string;
  nickname: string;
  lastFour: string;
  type: "CHECKING" | "SAVINGS" | "CREDIT_CARD";
  balance: number;
  isDisconnected: boolean;
}

export interface Transaction {
  accountId: string;
  day: Day;
  description: string;
  category: string;
  amount: number;
  isCredit: boolean;
}

/** An amount above which the owner wants to hear of something: for one account, or for all of them. */
export interface Limit {
  id: string;
  type: string;
  accountId: string | null;
  value: number;
  isActive: boolean;
}

export interface Finances {
  institutions: { id: string; name: string }[];
  bankAccounts: BankAccount[];
  /** The latest first. */
  transactions: Transaction[];
  limits: Limit[];
}

/** What a phone found out about itself. */
export interface ScanRecord {
  scanElement: string;
  scanName: string;
  scanHeader: string;
  scanDescription: string;
  additionalData: string;
  /** Above 0: a risk. */
  scanValue: number;
  scanValueTag: number;
  lastCalculatedTimestamp: string;
  deviceType: string;
}

export interface PhoneScan {
  memberId: string;
  device: { id: string; name: string; type: "ANDROID" | "IOS" };
  ipAddress: string;
  /** By the clocks of New York. */
  at: Moment;
  records: ScanRecord[];
}

export interface VpnAccount {
  username: string;
  password: string;
  token: string;
  devices: string[];
  /** What the app reported about its connections. */
  sessions: unknown[];
}

export interface Account {
  /** What comes before the "@": the name for `change`. */
  name: string;
  memberId: string;
  email: string;
  userName: string | null;
  password: string;
  /** Why the next sign-in asks for a new password. */
  passwordDue: "expired" | "demanded" | null;
  locked: boolean;
  signsInBy: "password" | "partner bank" | "hosted identity";
  app: "Corvane" | "Bwd" | "CorvaneBusiness";
  partnerId: number;
  packageCode: string | null;
  yearly: boolean;
  /** How many people the package of a business covers. */
  seats: number;
  language: 1 | 2;
  created: Day;
  person: Person;
  business: Business | null;
  bureaus: Record<BureauCode, BureauFile>;
  /** How a sign-in code can reach the owner. */
  codesBy: ("EMAIL" | "SMS" | "Call")[];
  /** Seconds. */
  tokenLife: number;
  devices: Device[];
  securityQuestions: SecurityQuestion[];
  banners: Banner[];
  /** Null once the owner has dismissed them. */
  steps: Step[] | null;
  optOuts: { alerts: boolean; news: boolean; push: boolean; texts: boolean };
  identityCheck: IdentityCheck;
  credit: CreditFile;
  alerts: Alert[];
  exposure: Exposure;
  monitored: MonitoredData;
  wallet: WalletItem[];
  files: VaultFile[];
  savedPasswords: SavedPassword[];
  hasNewTerms: boolean;
  /** Asked only of those who sign in through the partner bank. */
  partnerTermsAccepted: boolean;
  contractChange: ContractChange | null;
  /** The day on which a cancelled account of the second brand ends. */
  cancelledFrom: Day | null;
  finances: Finances;
  vpn: VpnAccount;
  paymentMethod: PaymentMethod | null;
  /** The latest first. */
  payments: Payment[];
  family: { firstName: string; lastName: string }[];
  employees: Employee[];
  assessments: Assessments;
  /** Of the codes that are under way: what a valid answer must carry. */
  pending: { signInCode: string | null; resetCode: string | null; reset: string | null };
}

export interface Session {
  account: Account;
  /** By the real clock, in milliseconds. */
  endsAt: number;
}

/** A sign-up that stopped half-way. */
export interface PartialSignUp {
  email: string;
  packageCode: string;
  memberId: string;
  handle: string;
}

export interface World {
  today: Day;
  accounts: Account[];
  partialSignUps: PartialSignUp[];
  /** The latest first. */
  scans: PhoneScan[];
  /** Finished sign-ups by e-mail address: a digest of the request, which may come more than once. */
  signUps: Map<string, string>;
  /** Whom the second brand knows, by e-mail address, with the access codes that they came by. */
  brandUsers: Map<string, string>;
  /** What a sign-up's code must be entered with. */
  signUpCodes: Set<string>;
  /** Sessions by access token. */
  sessions: Map<string, Session>;
  /** Accounts by refresh token; each token serves once. */
  refreshTokens: Map<string, Account>;
  /** What the addresses of personal pages stand for: whoever has one needs no token. */
  personalPages: Map<string, PersonalPage>;
  /** What the partner bank's codes stand for; each serves once. */
  bankCodes: Map<string, BankSignOn>;
  /** Where the partner bank may send its customers back to. */
  bankRedirects: Set<string>;
}

export type PersonalPage =
  | { account: Account; kind: "credit report"; day: Day }
  /** Links an institution, or reconnects an account, and tells the app by addresses of this scheme. */
  | { account: Account; kind: "bank link"; reconnects: string | null; scheme: string };

export interface BankSignOn {
  account: Account;
  redirectTo: string;
  challenge: string | null;
  nonce: string | null;
}

/** Finds the account by its e-mail address or user name, in any letter case. */
export function findAccount({ accounts }: World, identifier: string) {
  const wanted = identifier.trim().toLowerCase();
  return accounts.find(({ email, userName }) => email.toLowerCase() === wanted || userName?.toLowerCase() === wanted);
}

const day = 24 * 60 * 60 * 1000;

export const dayOf = (milliseconds: number): Day => new Date(milliseconds).toISOString().slice(0, 10);
export const addDays = (from: Day, days: number): Day => dayOf(Date.parse(from) + days * day);

/** "03/15/2024" */
export const slashed = (from: Day) => `${from.slice(5, 7)}/${from.slice(8, 10)}/${from.slice(0, 4)}`;

/** "3/15/2024" */
export const slashedShort = (from: Day) => slashed(from).replace(/\b0/g, "");

/** "03/15/2024 09:30:00 AM" */
export function slashedMoment(from: Moment) {
  const hour = Number(from.slice(11, 13));
  const clock = `${`${hour % 12 || 12}`.padStart(2, "0")}${from.slice(13, 19)}`;
  return `${slashed(from)} ${clock} ${hour < 12 ? "AM" : "PM"}`;
}

/** "n***@household.example", "******0101" */
export const masked = (address: string) =>
  address.includes("@") ? address.replace(/(?<=^.).*(?=@)/, "***") : address.replace(/.(?=.{4})/g, "*");

/** A payment card by its last four digits alone, in the form of a whole number: forms that show it can save it again. */
export const cardByLastFour = (number: string) => number.slice(-4).padStart(number.length, "0");
