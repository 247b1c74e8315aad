import { MessageConstants } from "@/i18n/MessageConstants";
import { lateScreen } from "@/ui/views/lateScreen";
import { stackNotAvailableYet } from "./NotAvailableYet";

/** The features that the signed-in frame mounts, each loaded when it is first opened. */

const tab = (route: string, title: () => string) => stackNotAvailableYet(route, "tab", title);
const drawerPage = (route: string, title: () => string) => stackNotAvailableYet(route, "drawerPage", title);

export const AlertsStackFlow = tab("AlertsLanding", () => MessageConstants.drawer.alerts);
export const VaultStackFlow = tab("VaultLanding", () => MessageConstants.drawer.vault);
export const CreditStackFlow = tab("CreditLanding", () => MessageConstants.drawer.credit);
export const SupportStackFlow = tab("SupportLanding", () => MessageConstants.drawer.support);
export const HandsetThreatBoardStackFlow = tab(
  "HandsetThreatBoardLanding",
  () => MessageConstants.handsetThreatBoard.handsetThreatBoard,
);

export const EmployeeAccountsStackFlow = tab(
  "EmployeeLanding",
  () => MessageConstants.employeeAccounts.employeeAccounts,
);
export const BreachStackFlow = tab("BreachLanding", () => MessageConstants.Breach.title);
export const TransactionsStackFlow = tab("TransactionsLanding", () => MessageConstants.drawer.transactions);
export const MyBusinessNavFlowForHome = drawerPage("AddBusiness", () => MessageConstants.businessCredit.addBusiness);

export const BillingStack = drawerPage("BillingInfo", () => MessageConstants.drawer.billingInformation);
export const ContactInfoStack = drawerPage("ContactInfoLanding", () => MessageConstants.drawer.contactInformation);
export const NotificationPrefStack = drawerPage(
  "NotificationPrefLanding",
  () => MessageConstants.drawer.notificationPreferences,
);
export const AppSettingStack = drawerPage("AppSettingsLanding", () => MessageConstants.drawer.appSettings);
export const HandsetThreatGuardStack = drawerPage(
  "HandsetThreatGuardLanding",
  () => MessageConstants.drawer.handsetThreatGuard,
);
export const VpnStack = drawerPage("VPNLanding", () => MessageConstants.drawer.secureMyNetwork);
export const AccountLanguageStack = drawerPage("AccountLanding", () => MessageConstants.drawer.accountLanguage);
export const LegalDocumentsStack = drawerPage("LegalLanding", () => MessageConstants.drawer.legalDocuments);

export const SecurityQuestionPage = lateScreen(
  async () => (await import("@/features/account/SecurityQuestionPage")).SecurityQuestionPage,
);
export const ChangePasswordPage = lateScreen(
  async () => (await import("@/features/account/ChangePasswordPage")).ChangePasswordPage,
);
