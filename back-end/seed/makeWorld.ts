/*
 * Assembles the starting state of the program for a given day. Accounts come first because the
 * phone scans need their member ids by name; the maps and sets start empty and are new on each
 * call.
 */
import type { Day, World } from "../world";
import { seedAccounts } from "./accounts";
import { seedScans } from "./scans";

export function makeWorld(today: Day): World {
  const accounts = seedAccounts(today);
  return {
    today,
    accounts,
    scans: seedScans(today, Object.fromEntries(accounts.map(({ name, memberId }) => [name, memberId]))),
    partialSignUps: [
      { email: "half@household.example", packageCode: "CORV-PLUS", memberId: "70100099", handle: "half-way" },
    ],
    signUps: new Map(),
    brandUsers: new Map(),
    signUpCodes: new Set(),
    sessions: new Map(),
    refreshTokens: new Map(),
    personalPages: new Map(),
    bankCodes: new Map(),
    bankRedirects: new Set(),
  };
}
