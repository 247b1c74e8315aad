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

const groups = {
  Common,
  Login,
  Landing,
  Biometric,
  Enrollment,
  ForgotPassword,
  Pin,
  Vault,
  LegalDocs,
  Alerts,
  Dashboard,
  Breach,
  SSO,
  Validation,
  ContactInfo,
  ChangeNotificationPreference,
  Credit,
  businessCredit,
  htgScan,
  Services,
  manageAccount,
  notificationPref,
  ssn,
  support,
  Password,
  SecurityQuestion,
  Register,
  L3,
  employeeAccounts,
  handsetThreatBoard,
  educationCenter,
  securityTools,
  changePassword,
  PaymentHistory,
  VPN,
  myBusiness,
  subscriberDetails,
  contractChange,
  baseContainer,
  accountLanguage,
  transactions,
  drawer,
} satisfies TextKeys;

/** What the screens show, by group. */
export const MessageConstants = localisedTable(() => textsOf(groups));
