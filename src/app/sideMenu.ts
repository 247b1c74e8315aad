/*
 * Builds the side drawer's entries from an account's switches. One full list per edition is the
 * base and fixes the order; the filter only takes entries away. An account without an active
 * service is held against a short list of what it keeps, any other against a list of what it
 * loses. What is left becomes titled sections, and a shorter set stands in while the account is
 * still being read.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import type { ServiceSections } from "@/stores/accountRecords";
import { RouteNames } from "@/tables/RouteNames";
import { SideDrawerScreen } from "@/tables/ScreenNames";

export interface SideMenuItem {
  /** The entry's text. */
  key: string;
  /** The page to open, or "Logout". */
  value: string;
  /** Shows a mark while the VPN is connected. */
  showLeftIcon?: boolean;
}

export interface SideMenuSection {
  title: string;
  data: SideMenuItem[];
}

export interface SideMenuList {
  myAccount: SideMenuItem[];
  deviceSecurity: SideMenuItem[];
  other: SideMenuItem[];
}

/** Whose menu it is. */
export interface SideMenuAccount {
  isBusinessEdition: boolean;
  /**
   * Outranks the other switches except `isSecondBrandUser`: the menu then shrinks to a fixed short
   * list.
   */
  isNoActiveServiceAccount: boolean;
  isSecondBrandUser: boolean;
  isSSOUser: boolean;
  /**
   * Counts only together with `isSSOUser`, as does the next one.
   */
  isHostedIdentityUser: boolean;
  isAllowChangePassword: boolean;
  hideBilling: boolean;
  isTranslateAvailable: boolean;
  sections: Pick<ServiceSections, "showHTG" | "showVPN" | "showSecurityAssessment">;
}

const pages = SideDrawerScreen;

/**
 * The order here is the order on the screen, and `provisionalSections` relies on it by position.
 */
function getDefaultValueForSideMenu(isBusinessEdition: boolean): SideMenuList {
  const { drawer } = MessageConstants;
  return {
    myAccount: [
      { key: drawer.services, value: pages.services },
      { key: drawer.billingInformation, value: pages.billing },
      { key: drawer.contactInformation, value: pages.contactInformation },
      { key: drawer.notificationPreferences, value: pages.notificationPreferences },
      { key: drawer.accountPassword, value: pages.accountPassword },
      { key: drawer.securityQuestions, value: pages.securityQuestions },
      { key: drawer.logout, value: RouteNames.Drawer.Logout },
    ],
    deviceSecurity: [
      { key: drawer.appSettings, value: pages.appSettings },
      { key: drawer.handsetThreatGuard, value: pages.handsetThreatGuard },
      { key: drawer.secureMyNetwork, value: pages.secureMyNetwork, showLeftIcon: true },
    ],
    other: [
      ...(isBusinessEdition ? [{ key: drawer.securityTools, value: pages.securityTools }] : []),
      { key: drawer.accountLanguage, value: pages.accountLanguage },
      { key: drawer.legalDocuments, value: pages.legalDocuments },
    ],
  };
}

/** The entries that the account leaves in each list. */
export function sideMenuFor(account: SideMenuAccount): SideMenuList {
  // `undefined` means that no such list applies, and then every entry passes this half of the
  // test.
  const kept = account.isNoActiveServiceAccount ? keptWithoutService(account) : undefined;
  const dropped = kept ? [] : droppedWithService(account);
  if (!account.isTranslateAvailable) dropped.push(pages.accountLanguage);
  // An entry has to pass both lists. A value may have been pushed twice, such as billing for an
  // SSO user with `hideBilling`; `includes` doesn't mind.
  const stays = ({ value }: SideMenuItem) => (kept?.includes(value) ?? true) && !dropped.includes(value);

  const { myAccount, deviceSecurity, other } = getDefaultValueForSideMenu(account.isBusinessEdition);
  return {
    myAccount: myAccount.filter(stays),
    deviceSecurity: deviceSecurity.filter(stays),
    other: other.filter(stays),
  };
}

/**
 * A business's security tools aren't in here, so without a service they go whatever `sections`
 * says.
 */
const keptWithoutService = ({ isSecondBrandUser }: SideMenuAccount): string[] => [
  ...(isSecondBrandUser ? [] : [pages.services]),
  RouteNames.Drawer.Logout,
  pages.appSettings,
  pages.legalDocuments,
];

function droppedWithService({ sections, ...account }: SideMenuAccount) {
  const dropped: string[] = [];
  if (account.hideBilling) dropped.push(pages.billing);
  // Example: an SSO user with a hosted identity who may not change the password loses the password
  // page and the security questions, but keeps billing unless `hideBilling` took it.
  if (account.isSSOUser) {
    if (!account.isAllowChangePassword) dropped.push(pages.accountPassword);
    if (!account.isHostedIdentityUser) dropped.push(pages.billing);
    dropped.push(pages.securityQuestions);
  }
  if (!sections.showHTG) dropped.push(pages.handsetThreatGuard);
  if (!sections.showVPN) dropped.push(pages.secureMyNetwork);
  // A consumer's list has no such entry to begin with.
  if (account.isBusinessEdition && !sections.showSecurityAssessment) dropped.push(pages.securityTools);
  return dropped;
}

export function sideMenuSections({ myAccount, deviceSecurity, other }: SideMenuList): SideMenuSection[] {
  const { drawer } = MessageConstants;
  return [
    { title: drawer.myAccount, data: myAccount },
    { title: drawer.deviceSecurity, data: deviceSecurity },
    { title: drawer.other, data: other },
  ].filter(({ data }) => data.length > 0);
}

/** What the drawer shows until the account's switches have been read. */
export function provisionalSections(isBusinessEdition: boolean): SideMenuSection[] {
  const { myAccount, other } = getDefaultValueForSideMenu(isBusinessEdition);
  // The first four are services, billing, contact information and notification preferences;
  // password, security questions and logout wait for the reading. The empty device list makes its
  // section disappear. A new entry placed among the first four would push the last of them out.
  return sideMenuSections({ myAccount: myAccount.slice(0, 4), deviceSecurity: [], other });
}
