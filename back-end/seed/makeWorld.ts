import type { Day, World } from "../world";
import { seedAccounts } from "./accounts";

export function makeWorld(today: Day): World {
  return {
    today,
    accounts: seedAccounts(today),
    partialSignUps: [
      { email: "half@household.example", packageCode: "CORV-PLUS", memberId: "70100099", handle: "half-way" },
    ],
    signUps: new Map(),
    signUpCodes: new Set(),
    sessions: new Map(),
    refreshTokens: new Map(),
    personalPages: new Map(),
    bankCodes: new Map(),
    bankRedirects: new Set(),
  };
}
