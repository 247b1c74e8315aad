/*
 * Puts the signed-in features behind dynamic imports, so that loading this module doesn't evaluate
 * theirs. Each constant hands `lateScreen` a function that imports one module and picks its named
 * export; a repeated import gets the module that is already loaded. The constants are created
 * once, at module level, so a navigator sees the same component at each render.
 */
import { lateScreen } from "@/ui/views/lateScreen";

/** The features that the signed-in frame mounts, each loaded when it is first opened. */

export const AlertsStackFlow = lateScreen(
  async () => (await import("@/features/alerts/AlertsStackFlow")).AlertsStackFlow,
);
/**
 * The path is written out, here as in the others, because the bundler has to see it to find the
 * module. A shared helper that took the path as a variable would break that.
 */
export const VaultStackFlow = lateScreen(async () => (await import("@/features/vault/VaultStackFlow")).VaultStackFlow);
export const CreditStackFlow = lateScreen(
  async () => (await import("@/features/credit/CreditStackFlow")).CreditStackFlow,
);
export const SupportStackFlow = lateScreen(
  async () => (await import("@/features/support/SupportStackFlow")).SupportStackFlow,
);
/**
 * Easily confused with `HandsetThreatGuardStack` below: this one comes from the workforce feature,
 * that one from device security.
 */
export const HandsetThreatBoardStackFlow = lateScreen(
  async () =>
    (await import("@/features/workforce/threatBoard/HandsetThreatBoardStackFlow")).HandsetThreatBoardStackFlow,
);

/**
 * From here down, the names match the side menu's entries. Logout has no counterpart, being an
 * action and not a page.
 */
export const ServicesStack = lateScreen(async () => (await import("@/features/billing/ServicesStack")).ServicesStack);
export const BillingStack = lateScreen(async () => (await import("@/features/billing/BillingStack")).BillingStack);
export const ContactInfoStack = lateScreen(
  async () => (await import("@/features/account/contactInfo/ContactInfoStack")).ContactInfoStack,
);
export const NotificationPrefStack = lateScreen(
  async () => (await import("@/features/account/notifications/NotificationPrefStack")).NotificationPrefStack,
);
export const AccountPasswordStack = lateScreen(
  async () => (await import("@/features/account/AccountPasswordStack")).AccountPasswordStack,
);
export const SecurityQuestionStack = lateScreen(
  async () => (await import("@/features/account/SecurityQuestionStack")).SecurityQuestionStack,
);
export const AppSettingStack = lateScreen(
  async () => (await import("@/features/account/appSettings/AppSettingStack")).AppSettingStack,
);
export const HandsetThreatGuardStack = lateScreen(
  async () => (await import("@/features/deviceSecurity/scan/HandsetThreatGuardStack")).HandsetThreatGuardStack,
);
export const VpnStack = lateScreen(async () => (await import("@/features/deviceSecurity/vpn/VpnStack")).VpnStack);
export const AccountLanguageStack = lateScreen(
  async () => (await import("@/features/account/language/AccountLanguageStack")).AccountLanguageStack,
);
export const LegalDocumentsStack = lateScreen(
  async () => (await import("@/features/account/legal/LegalDocumentsStack")).LegalDocumentsStack,
);
export const SecurityToolsStack = lateScreen(
  async () => (await import("@/features/workforce/securityTools/SecurityToolsStack")).SecurityToolsStack,
);
