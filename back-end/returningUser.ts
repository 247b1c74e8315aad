import { partnerDetailsOf } from "./routes/signInRoutes";
import type { BackEnd } from "./server";

const brands = { Corvane: "myCorvane", Bwd: "bwd", CorvaneBusiness: "corvaneBusiness" } as const;

/**
 * For tests: the app that an account belongs to, and what it has stored after an earlier sign-in, as far as it is read
 * before the PIN check has fetched the account anew. The PIN is 1234.
 */
export function returningUser(backEnd: BackEnd, name: string) {
  const account = backEnd.account(name);
  const tokens = backEnd.tokensOf(name);
  const partner = partnerDetailsOf(account, backEnd.url);
  const stored = {
    accessToken: tokens.access_token,
    idToken: tokens.id_token,
    refreshToken: tokens.refresh_token,
    expiry: new Date(Date.now() + tokens.expires_in * 1000),
    authenticationPin: "1234",
    isUserLoggedIn: true,
    isBiometricActionTaken: true,
    firstName: account.person.firstName,
    partnerDetail: partner,
    isAllowChangePassword: partner.isAllowChangePassword,
    permissionDisclosureAccepted: [{ memberId: account.memberId, permissionDisclosureAccepted: true }],
    isSSOUser: account.signsInBy !== "password",
    isAuth0SSOUser: account.signsInBy === "hosted identity",
    ...(account.app === "Bwd" && { isBWDUser: true, bwdAuthToken: `brand-${account.memberId}` }),
  };
  return { brand: brands[account.app], stored };
}
