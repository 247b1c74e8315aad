/*
 * Holds invented breaches, the harms they lead to and the actions against those harms, and works
 * out from them how exposed an account is. The three lists are linked by number: a breach names
 * harm ids and an action names one harm id. An account adds its exposure, which holds breach ids
 * and completed action ids. exposedBreaches resolves the breach ids, actionsFor goes from there
 * over the harms to the actions, and safetyScore uses both.
 */
import { type Account, addDays, type Day, type Exposure } from "../world";

export interface Breach {
  id: number;
  organisation: string;
  /** Days before today. */
  ago: number;
  /** 1 to 10. */
  rating: number;
  exposed: string[];
  /**
   * Ids from the harms list. Their order makes no difference to actionsFor, which only tests
   * membership.
   */
  harms: number[];
}

interface Harm {
  id: number;
  name: string;
  explanation: string;
}

interface Action {
  id: number;
  /**
   * One harm id for each action, so an action that helps against two harms needs two entries.
   */
  harm: number;
  name: string;
  description: string;
  /**
   * HTML, while the resources below are sentences with Markdown links.
   */
  whatToDo: string;
  resources: string[];
}

export const harms: Harm[] = [
  {
    id: 1,
    name: "Account takeover",
    explanation: "<p>Somebody signs in with your password, wherever else you use it.</p>",
  },
  { id: 2, name: "New credit in your name", explanation: "<p>Your number and birth date are enough for a loan.</p>" },
  { id: 3, name: "Phishing", explanation: "<p>Messages that know your name and what you bought seem genuine.</p>" },
  { id: 4, name: "Medical identity theft", explanation: "<p>Somebody is treated, and you get the bill.</p>" },
];

const actions: Action[] = [
  {
    id: 11,
    harm: 1,
    name: "Change the passwords that you use twice",
    description: "Stolen passwords are tried on hundreds of other sites within hours.",
    whatToDo: "<ul><li>Start with your e-mail account.</li><li>Let a manager invent the new ones.</li></ul>",
    resources: ["Read [how to choose a password](https://corvane.example/passwords)."],
  },
  {
    id: 12,
    harm: 1,
    name: "Turn on two-step sign-in",
    description: "A stolen password alone then opens nothing.",
    whatToDo: "<p>Look for it in the security settings of your accounts.</p>",
    resources: [],
  },
  {
    id: 13,
    harm: 2,
    name: "Lock your credit file",
    description: "Nobody can take out a loan on a locked file, you included.",
    whatToDo: "<p>Lock it in the Credit tab, and unlock it when you apply for something.</p>",
    resources: ["See [what a lock does](https://corvane.example/lock)."],
  },
  {
    id: 14,
    harm: 3,
    name: "Treat messages of this company with care",
    description: "Whoever has the records writes in the company's name.",
    whatToDo: "<p>Type the address of the company yourself instead of following a link.</p>",
    resources: [],
  },
  {
    id: 15,
    harm: 4,
    name: "Read the statements of your health insurer",
    description: "Treatments that you never had show there first.",
    whatToDo: "<p>Ask for a list of the last twelve months.</p>",
    resources: [],
  },
];

export const breaches: Breach[] = [
  {
    id: 201,
    organisation: "Millpond Stores",
    ago: 210,
    rating: 7,
    exposed: ["E-mail address", "Password", "Phone number"],
    harms: [1, 3],
  },
  {
    id: 202,
    organisation: "Tidewater Clinics",
    ago: 95,
    rating: 9,
    exposed: ["Name", "Birth date", "Medical ID"],
    harms: [4, 2],
  },
  {
    id: 203,
    organisation: "Lantern Travel",
    ago: 800,
    rating: 4,
    exposed: ["E-mail address", "Travel history"],
    harms: [3],
  },
  {
    id: 204,
    organisation: "Northgate Payroll",
    ago: 400,
    rating: 8,
    exposed: ["Name", "Social Security number"],
    harms: [2],
  },
  { id: 205, organisation: "Quarry Fitness", ago: 60, rating: 3, exposed: ["E-mail address"], harms: [3] },
  { id: 206, organisation: "Millrace Games", ago: 30, rating: 5, exposed: ["User name", "Password"], harms: [1] },
  { id: 207, organisation: "Harbor Library", ago: 1200, rating: 2, exposed: ["Name", "Address"], harms: [3] },
];

export const breachDay = ({ ago }: Breach, today: Day) => addDays(today, -ago);

/** The detected ones are those that the account's alerts tell of. */
export const seedExposure = (name: string): Exposure =>
  name === "nora"
    ? { detected: [201, 202], saved: [203], completedActions: [12] }
    : { detected: [], saved: [], completedActions: [] };

export function exposedBreaches({ exposure }: Account) {
  // Filtering the catalogue instead of mapping the account's ids keeps catalogue order, counts a
  // breach once if it is both detected and saved, and drops unknown ids silently.
  return breaches.filter(({ id }) => exposure.detected.includes(id) || exposure.saved.includes(id));
}

/** What can be done against the harms of the account's breaches. */
export function actionsFor(account: Account) {
  // Harms may repeat: breaches 201, 202 and 203 give [1, 3, 4, 2, 3]. The filter below walks the
  // actions, so none is returned twice.
  const threats = exposedBreaches(account).flatMap((breach) => breach.harms);
  return actions.filter(({ harm }) => threats.includes(harm));
}

export function safetyScore(account: Account) {
  const risk = exposedBreaches(account).reduce((sum, { rating }) => sum + rating, 0);
  // A completed action counts only while one of the account's breaches still has its harm.
  const done = actionsFor(account).filter(({ id }) => account.exposure.completedActions.includes(id)).length;
  // For nora the ratings 7 + 9 + 4 make a risk of 20, and completed action 12 gives back 3, so the
  // score is 83. An account without breaches gets 100. The bounds keep the result from 1 to 100,
  // however many ratings add up.
  return Math.min(100, Math.max(1, 100 - risk + 3 * done));
}
