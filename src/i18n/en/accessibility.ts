/*
 * Gathers the English texts for screen readers from eight modules into one object with a section
 * per area of the app. Reading a section for the first time runs its function, and the result is
 * kept for later reads.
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
 * The arrow functions matter: writing `signIn.onboarding` directly would read that module as soon
 * as this object is created.
 */
export const accessibility = atFirstUse({
  onboarding: () => signIn.onboarding,
  login: () => signIn.login,
  forgotPassword: () => signIn.forgotPassword,
  pin: () => signIn.pin,
  signUp: () => account.signUp,
  manageAccount: () => account.manageAccount,
  // A section's name doesn't always tell its module: `dashboard`, `breach` and `educationCenter`
  // are all kept with the alerts.
  dashboard: () => alerts.dashboard,
  breach: () => alerts.breach,
  credit: () => credit.credit,
  businessCredit: () => credit.businessCredit,
  vault: () => vault.vault,
  alerts: () => alerts.alerts,
  educationCenter: () => alerts.educationCenter,
  // The transactions share a module with the credit texts, so they aren't found under a module of
  // their own.
  transactions: () => credit.transactions,
  support: () => account.support,
  deviceSecurity: () => deviceSecurity.deviceSecurity,
  employee: () => business.employee,
  htb: () => business.htb,
  others: () => account.others,
  biometricAuthentication: () => signIn.biometricAuthentication,
  common: () => common.common,
});
