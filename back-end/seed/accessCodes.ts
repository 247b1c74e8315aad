/*
 * Lists the codes with which a sign-up can begin, one for each kind of offer. A code fixes the
 * brand, app, partner and package together, and says what sign-up has to ask for.
 */
import type { Account } from "../world";

/** What a sign-up begins with. */
export interface AccessCode {
  code: string;
  brand: "IVX" | "BWD";
  /** The app that it is meant for. */
  app: Account["app"];
  /**
   * The partners 712, 830 and 536 are also those of the seeded accounts maelle, bruno and otis.
   */
  partnerId: number;
  packageCode: string;
  /** Whether sign-up shows the price and asks for a bank account. */
  isPaid: boolean;
  /**
   * Independent of isPaid: BRIGHT isn't paid, yet asks for lastFour just as HOMEPAY does.
   */
  asksFor: "fullNumber" | "lastFour" | "nothing";
  meaning: string;
}

/**
 * Each code appears once. A new entry needs an app that Account knows, or it won't compile.
 */
export const accessCodes: AccessCode[] = [
  {
    code: "HOME",
    brand: "IVX",
    app: "Corvane",
    partnerId: 100,
    packageCode: "CORV-PLUS",
    isPaid: false,
    asksFor: "fullNumber",
    meaning: "free",
  },
  {
    code: "HOMEPAY",
    brand: "IVX",
    app: "Corvane",
    partnerId: 100,
    packageCode: "CORV-PREMIER",
    isPaid: true,
    asksFor: "lastFour",
    meaning: "paid from a bank account",
  },
  {
    code: "HOMECA",
    brand: "IVX",
    app: "Corvane",
    partnerId: 712,
    packageCode: "CORV-CA-SINGLE",
    isPaid: false,
    asksFor: "fullNumber",
    meaning: "with a choice of country",
  },
  {
    code: "FIRM",
    brand: "IVX",
    app: "CorvaneBusiness",
    partnerId: 830,
    packageCode: "FIRM-SHIELD",
    isPaid: false,
    asksFor: "nothing",
    meaning: "the business edition",
  },
  {
    code: "BRIGHT",
    brand: "BWD",
    app: "Bwd",
    partnerId: 536,
    packageCode: "BRIGHT-COMPLETE",
    isPaid: false,
    asksFor: "lastFour",
    meaning: "the second brand",
  },
];
