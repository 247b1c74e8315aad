/*
 * Defines the packages on sale or withdrawn and works out what an account gets from the one it
 * holds. An account carries a package code, the package lists service codes, and each service
 * lists the switches it turns on. sectionsOf follows that chain, adds the package's extras and
 * lets sectionsWith build the flags. The packages share lists of services, so a change to a shared
 * list reaches several of them.
 */
import type { Account } from "../world";
import { type Service, type Switch, sectionsWith, services } from "./services";

export interface Package {
  id: number;
  code: string;
  name: string;
  /** Packages of one shelf can be exchanged for one another. */
  shelf: "consumer" | "canada" | "second brand" | "partner bank" | "withdrawn" | "business";
  monthly: number;
  /**
   * Ten times the monthly price in every package below.
   */
  yearly: number;
  /** What a month costs by the number of people covered; businesses alone pay by it. */
  bySeats?: Record<number, number>;
  /**
   * Codes from the services list. servicesIn skips a code without a match, so a misspelled one
   * goes missing without an error.
   */
  services: string[];
  /** What comes with the package without being a service of its own. */
  extras: Switch[];
}

const vpn: Switch[] = ["showVPN"];
const passwords: Switch[] = ["vault.showVault", "vault.showPassword"];
/**
 * CORV-ESSENTIAL holds this very array, while plus and CORV-CLASSIC spread it into their own, so
 * the array must not be changed at run time.
 */
const essential = ["SVC-IDR", "SVC-INTMON", "SVC-SOMON", "SVC-COAMON", "SVC-VAULT"];
/**
 * Contains the daily credit report. CORV-PREMIER spreads this list before adding the monthly
 * three-bureau report, whose combination switches assume that the daily one is there.
 */
const plus = [...essential, "SVC-EXLNP", "SVC-MOB-DEF", "SVCLVL-VQ-DCRDRPT-SCORE", "SVC-VQ-CST", "SVC-FTM-MX"];
const firm = ["SVC-IDR4BIZ", "SVC-BUSINTMON", "SVC-MOB-HTGBIZ", "SVC-SMB-HTB", "SVC-PSPET"];

export const packages: Package[] = [
  {
    id: 11,
    code: "CORV-ESSENTIAL",
    name: "Corvane Essential",
    shelf: "consumer",
    monthly: 9.95,
    yearly: 99.5,
    services: essential,
    extras: [],
  },
  {
    id: 12,
    code: "CORV-PLUS",
    name: "Corvane Plus",
    shelf: "consumer",
    monthly: 17.95,
    yearly: 179.5,
    services: plus,
    extras: passwords,
  },
  {
    id: 13,
    code: "CORV-PREMIER",
    name: "Corvane Premier",
    shelf: "consumer",
    monthly: 24.95,
    yearly: 249.5,
    services: [
      ...plus,
      "SVC-EWS",
      "SVC-ZEROFOX",
      "SVCLVL-VQ-MCRDRPT-3B-SCORE",
      "SVCLVL-VQ-CRDMON-3B",
      "SVC-VQ-CREDIT-LOCK",
      "SVC-PC-TOOLS",
    ],
    extras: [...vpn, ...passwords],
  },
  {
    id: 14,
    code: "CORV-CLASSIC",
    name: "Corvane Classic",
    shelf: "withdrawn",
    monthly: 14.95,
    yearly: 149.5,
    services: [...essential, "SVCLVL-HVX-ACRDRPT-3B-SCORE"],
    extras: [],
  },
  {
    id: 21,
    code: "CORV-CA-FAMILY",
    name: "Corvane Canada Family",
    shelf: "canada",
    monthly: 19.95,
    yearly: 199.5,
    services: [
      "SVC-IDR",
      "SVC-FAMILY-SERVICE",
      "SVC-INTMON",
      "SVC-VAULT",
      "SVC-MOB-DEF",
      "SVCLVL-VQ-CA-QCRDRPT-SCORE",
      "SVC-VQ-CA-CST",
    ],
    extras: [...passwords, "vault.monitoring.showNationalId", "vault.monitoring.showIBankAccount"],
  },
  {
    id: 22,
    code: "CORV-CA-SINGLE",
    name: "Corvane Canada",
    shelf: "canada",
    monthly: 12.95,
    yearly: 129.5,
    services: ["SVC-IDR", "SVC-INTMON", "SVC-VAULT", "SVCLVL-VQ-CA-QCRDRPT-SCORE"],
    extras: ["vault.monitoring.showNationalId"],
  },
  {
    id: 31,
    code: "BRIGHT-COMPLETE",
    name: "Brightward Complete",
    shelf: "second brand",
    monthly: 15.95,
    yearly: 159.5,
    services: [
      "three-bureau-credit-score",
      "three-bureau-credit-report",
      "credit-score-monitoring",
      "three-bureau-credit-monitoring",
      "dark-web-monitoring",
      "social-media-monitoring",
      "sex-offender-monitoring",
      "lost-wallet",
      "handset-threat-guard",
      "virtual-private-network",
      "password-manager",
    ],
    extras: [],
  },
  {
    id: 41,
    code: "PELLMONT-MONITOR",
    name: "WardenPoint Monitor",
    shelf: "partner bank",
    monthly: 7.95,
    yearly: 79.5,
    services: ["SVC-IDR-LITE-PARENT", "SVC-INTMON", "SVC-VAULT", "SVCLVL-VQ-QCRDRPT-SCORE", "SVC-MOB-DEF"],
    extras: [],
  },
  {
    id: 51,
    code: "FIRM-SHIELD",
    name: "Business Shield",
    shelf: "business",
    monthly: 29.95,
    yearly: 299.5,
    bySeats: { 10: 29.95, 25: 59.95, 50: 99.95 },
    services: firm,
    extras: [],
  },
  {
    id: 52,
    code: "FIRM-SUITE",
    name: "Business Suite",
    shelf: "business",
    monthly: 49.95,
    yearly: 499.5,
    bySeats: { 10: 49.95, 25: 89.95, 50: 149.95 },
    services: [...firm, "SVC-BIZ-CREDIT-SELECT", "SVC-BIZ-CCS", "SVC-BIZ-IRF", "SVC-BIZ-BFS"],
    extras: [...vpn, ...passwords, "vault.showLostWallet"],
  },
];

/**
 * Looks on every shelf, so accounts on a withdrawn package still find it. An unknown code gives
 * undefined, which servicesOf turns into no services and sectionsOf into the bare minimum.
 * Anything with a packageCode will do as the argument.
 */
export function packageOf({ packageCode }: Pick<Account, "packageCode">) {
  return packages.find(({ code }) => code === packageCode);
}

/**
 * The result has the order of the services list, not of the codes, and holds a service once even
 * if its code is given twice.
 */
export function servicesIn(codes: string[]): Service[] {
  return services.filter(({ code }) => codes.includes(code));
}

export const servicesOf = (account: Account) => servicesIn(packageOf(account)?.services ?? []);

/** Support is there for everybody, the articles for whoever holds a package. */
export function sectionsOf(account: Account) {
  // Without a package just support and the mobile app are switched on.
  const held = packageOf(account);
  if (!held) return sectionsWith(["support.showSupport", "useMobileApp"]);
  // Switches may repeat, as SVC-INTMON and SVC-VAULT both bring vault.showVault; sectionsWith only
  // ever sets true, so that does no harm.
  const switches = servicesIn(held.services).flatMap(({ turnsOn }) => turnsOn);
  return sectionsWith([...switches, ...held.extras, "support.showSupport", "useMobileApp", "showEducationCenter"]);
}
