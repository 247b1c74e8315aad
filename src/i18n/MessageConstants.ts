/*
 * Gathers the groups of text keys from the modules under keys into one table and turns them into
 * the texts of the current language. The table of keys is made once, while the texts are built
 * through localisedTable. The other tables here read their titles and placeholders from
 * MessageConstants, so a member renamed here has to be renamed there too.
 */
import { atFirstUse } from "./atFirstUse";
import {
  accountLanguage,
  ChangeNotificationPreference,
  ContactInfo,
  changePassword,
  contractChange,
  manageAccount,
  Password,
  PaymentHistory,
  SecurityQuestion,
  Services,
} from "./keys/account";
import { Alerts, Dashboard } from "./keys/alerts";
import { Breach } from "./keys/breach";
import { employeeAccounts, handsetThreatBoard, myBusiness, securityTools } from "./keys/business";
import { baseContainer, Common, drawer, LegalDocs, Validation } from "./keys/common";
import { businessCredit, Credit, L3, ssn } from "./keys/credit";
import { htgScan, VPN } from "./keys/deviceSecurity";
import { Biometric, ForgotPassword, Landing, Login, Pin, SSO } from "./keys/signIn";
import { Enrollment, notificationPref, Register, subscriberDetails } from "./keys/signUp";
import { educationCenter, support } from "./keys/support";
import { transactions } from "./keys/transactions";
import { Vault } from "./keys/vault";
import { localisedTable } from "./localisedTable";
import type { TextKeys } from "./TextKey";
import { textsOf } from "./textsOf";

/**
 * Each member is a function that returns its group, so an imported group is read when the function
 * runs, not when this object is written. "satisfies" checks the leaves against TextKey but keeps
 * the exact member types, so a key that one of the languages lacks fails to compile.
 */
const groups = atFirstUse({
  Common: () => Common,
  Login: () => Login,
  Landing: () => Landing,
  Biometric: () => Biometric,
  // Also read outside sign-up: the billing address and addressFields take their placeholders from
  // this group.
  Enrollment: () => Enrollment,
  ForgotPassword: () => ForgotPassword,
  Pin: () => Pin,
  Vault: () => Vault,
  LegalDocs: () => LegalDocs,
  Alerts: () => Alerts,
  Dashboard: () => Dashboard,
  Breach: () => Breach,
  SSO: () => SSO,
  Validation: () => Validation,
  ContactInfo: () => ContactInfo,
  ChangeNotificationPreference: () => ChangeNotificationPreference,
  Credit: () => Credit,
  businessCredit: () => businessCredit,
  htgScan: () => htgScan,
  Services: () => Services,
  // Its billing part names the payment method and the ZIP of the card forms.
  manageAccount: () => manageAccount,
  notificationPref: () => notificationPref,
  ssn: () => ssn,
  support: () => support,
  Password: () => Password,
  SecurityQuestion: () => SecurityQuestion,
  Register: () => Register,
  L3: () => L3,
  employeeAccounts: () => employeeAccounts,
  handsetThreatBoard: () => handsetThreatBoard,
  educationCenter: () => educationCenter,
  securityTools: () => securityTools,
  changePassword: () => changePassword,
  PaymentHistory: () => PaymentHistory,
  VPN: () => VPN,
  myBusiness: () => myBusiness,
  subscriberDetails: () => subscriberDetails,
  contractChange: () => contractChange,
  baseContainer: () => baseContainer,
  accountLanguage: () => accountLanguage,
  transactions: () => transactions,
  drawer: () => drawer,
}) satisfies TextKeys;

/** What the screens show, by group. */
export const MessageConstants = localisedTable(() => atFirstUse(textsOf(groups)));
