import { localisedTable } from "./localisedTable";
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
} from "./messages/account";
import { Alerts, Dashboard } from "./messages/alerts";
import { Breach } from "./messages/breach";
import { employeeAccounts, handsetThreatBoard, myBusiness, securityTools } from "./messages/business";
import { baseContainer, Common, drawer, LegalDocs, Validation } from "./messages/common";
import { businessCredit, Credit, L3, ssn } from "./messages/credit";
import { htgScan, VPN } from "./messages/deviceSecurity";
import { Biometric, ForgotPassword, Landing, Login, Pin, SSO } from "./messages/signIn";
import { Enrollment, notificationPref, Register, subscriberDetails } from "./messages/signUp";
import { educationCenter, support } from "./messages/support";
import { transactions } from "./messages/transactions";
import { Vault } from "./messages/vault";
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
};

export const MessageConstants = localisedTable(() => textsOf(groups));
