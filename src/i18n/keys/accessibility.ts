/*
 * Joins the groups of keys for spoken texts, which are spread over several modules, into one table
 * with a flat list of names. Each entry is a function that fetches its group, so naming a group
 * here does not yet read it.
 */
import { atFirstUse } from "@/i18n/atFirstUse";
import { account } from "./spoken/account";
import { alerts } from "./spoken/alerts";
import { business } from "./spoken/business";
import { common } from "./spoken/common";
import { credit } from "./spoken/credit";
import { deviceSecurity } from "./spoken/deviceSecurity";
import { signIn } from "./spoken/signIn";
import { vault } from "./spoken/vault";

/**
 * The name of an entry does not tell its module: `dashboard` comes from `alerts`, and `HTB` from
 * `business`. Capitals count, since the names are used as they stand:
 * `AccessibilityConstants.Common`, but `AccessibilityConstants.onboarding`.
 */
export const accessibility = atFirstUse({
  onboarding: () => signIn.onboarding,
  login: () => signIn.login,
  forgotPassword: () => signIn.forgotPassword,
  pin: () => signIn.pin,
  // Taken from `account`, although the groups for logging in come from `signIn`.
  signUp: () => account.signUp,
  dashboard: () => alerts.dashboard,
  exposureRadar: () => alerts.exposureRadar,
  Alerts: () => alerts.Alerts,
  ManageAccount: () => account.ManageAccount,
  Credit: () => credit.Credit,
  BusinessCredit: () => credit.BusinessCredit,
  Vault: () => vault.Vault,
  // Shares a module with the two credit groups.
  Transactions: () => credit.Transactions,
  Common: () => common.Common,
  Support: () => account.Support,
  DeviceSecurity: () => deviceSecurity.DeviceSecurity,
  Employee: () => business.Employee,
  HTB: () => business.HTB,
  Others: () => account.Others,
  biometricAuthentication: () => signIn.biometricAuthentication,
});
