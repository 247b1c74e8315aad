/*
 * Builds what the side drawer shows and answers its taps. Several stores feed one snapshot of the
 * account: a change announced by one of them, or the first mount, starts a rebuild that reads
 * everything again, and the menu is derived from that snapshot at each drawing. Until the first
 * read is done, a provisional menu takes its place. The logout hook's state and handlers are
 * passed on with the result, so the screen needs one hook.
 */
import type { DrawerContentComponentProps } from "@react-navigation/drawer";
import { useEffect, useState } from "react";
import { ConfigService } from "@/config/ConfigService";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { useChange } from "@/screen/useChange";
import { useLanguage } from "@/screen/useLanguage";
import { useLatest } from "@/screen/useLatest";
import { getImageDataFromPartnerDetails } from "@/services/partnerBranding";
import { handleLogicForSSOUser, handleLogicForVPN } from "@/services/signInFollowUps";
import { AccountStore } from "@/stores/AccountStore";
import type { RetailerBrandingData } from "@/stores/accountRecords";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { VpnStore } from "@/stores/VpnStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { RouteNames } from "@/tables/RouteNames";
import { SideDrawerScreen } from "@/tables/ScreenNames";
import { provisionalSections, type SideMenuAccount, sideMenuFor, sideMenuSections } from "./sideMenu";
import { useDrawerLogout } from "./useDrawerLogout";

interface DrawerState {
  /** Undefined until it has been read for the first time. */
  account?: SideMenuAccount;
  isVpnConnected: boolean;
  imageData?: RetailerBrandingData;
}

const logTap = buttonTaps(AnalyticsCategories.SideMenu);

const { drawer } = AnalyticsEvents;
/**
 * Keyed by the value an entry hands to handleMenuItemTap. A value that isn't listed here is logged
 * under its own name.
 */
const eventOf: Record<string, string> = {
  [RouteNames.Drawer.Logout]: drawer.logout,
  [SideDrawerScreen.services]: drawer.services,
  [SideDrawerScreen.accountPassword]: drawer.accountPassword,
  [SideDrawerScreen.contactInformation]: drawer.contactInfo,
  [SideDrawerScreen.billing]: drawer.billingInfo,
  [SideDrawerScreen.securityQuestions]: drawer.securityQuestion,
  [SideDrawerScreen.notificationPreferences]: drawer.notificationPreference,
  [SideDrawerScreen.handsetThreatGuard]: drawer.htg,
  [SideDrawerScreen.secureMyNetwork]: drawer.vpn,
  [SideDrawerScreen.legalDocuments]: drawer.legal,
  [SideDrawerScreen.appSettings]: drawer.appSettings,
  [SideDrawerScreen.securityTools]: drawer.securityAssessment,
  [SideDrawerScreen.accountLanguage]: drawer.accountLanguage,
};

/**
 * The same objects go out at every tap, so a page must not change them. Entries that aren't listed
 * open without params.
 */
const paramsOf: Record<string, object> = {
  [SideDrawerScreen.services]: { purchaseDone: false, activeIndex: 0, message: "" },
  [SideDrawerScreen.accountPassword]: { isLoginFlow: false },
};

export function useDrawerLogic({ navigation }: Pick<DrawerContentComponentProps, "navigation">) {
  const logout = useDrawerLogout();
  const [{ account, ...drawerState }, setDrawerState] = useState<DrawerState>({ isVpnConnected: false });

  /** Most rebuilds find what the drawer shows already: then nothing is drawn. */
  const update = (changes: Partial<DrawerState>) =>
    setDrawerState((state) => {
      // Merges into the newest state, so the second step of a rebuild adds the logo without
      // undoing the first.
      const next = { ...state, ...changes };
      // Returning the old object lets React skip the drawing. The comparison is by text, so it
      // depends on readAccount listing its properties in a fixed order; an undefined imageData
      // counts as absent, because JSON leaves it out.
      return JSON.stringify(next) === JSON.stringify(state) ? state : next;
    });

  const handleDrawerSections = () =>
    inBackground(async () => {
      update({ account: await readAccount(), isVpnConnected: await VpnStore.isVpnConnected.get() });
      // The entries never wait for the logo's host.
      update({ imageData: await readLogo() });
    });

  useChange(VpnStore.vpnConnected, "isVPNConnected", handleDrawerSections);
  useChange(HtgScanStore.scanUpdates, "isServiceUpdated", handleDrawerSections);
  useChange(AccountStore.updateTabHeaderLanguage, "updateTabHeaderLanguage", handleDrawerSections);
  // Only the account of a hosted identity user ever changes this.
  useChange(AccountStore.ssoUser, "isConvertToNormal", handleDrawerSections);

  // The sign-in follow-ups run beside the first read, so neither holds up the entries.
  const initialLoad = useLatest(() => {
    inBackground(handleLogicForSSOUser);
    inBackground(handleLogicForVPN);
    handleDrawerSections();
  });
  useEffect(() => initialLoad(), []);

  // Logout isn't a page, so it opens its question instead of navigating. For "Services" the call
  // becomes navigate("Drawer", { screen: "Services", params }), with the params listed for it in
  // paramsOf. The drawer closes in both cases.
  const handleMenuItemTap = (value: string) => {
    logTap(eventOf[value] ?? value);
    if (value === RouteNames.Drawer.Logout) logout.logOutUserWithAlert();
    else navigation.navigate("Drawer", { screen: value, params: paramsOf[value] });
    navigation.closeDrawer();
  };

  // The texts are read at each drawing, so that they follow the language.
  useLanguage();
  // provisionalSections needs just the edition, which is known without waiting for the stores.
  const section = account
    ? sideMenuSections(sideMenuFor(account))
    : provisionalSections(ConfigService.isCorvaneBusinessApp());
  return { drawerState: { ...drawerState, section }, handleMenuItemTap, ...logout };
}

async function readAccount(): Promise<SideMenuAccount> {
  return {
    isBusinessEdition: ConfigService.isCorvaneBusinessApp(),
    sections: await AccountStore.serviceSections.get(),
    isNoActiveServiceAccount: await AccountStore.isNoActiveServiceAccount.get(),
    isSecondBrandUser: await AccountStore.isBwdUserLoggedIn(),
    isSSOUser: await AccountStore.isSSOUser.get(),
    isHostedIdentityUser: await AccountStore.isAuth0SSOUser.get(),
    isAllowChangePassword: await AccountStore.isAllowChangePassword.get(),
    hideBilling: AccountStore.hideBilling,
    isTranslateAvailable: AccountStore.isTranslateAvailable,
  };
}

/**
 * While the stored record has isFirstCall set, the logo comes from the partner's details;
 * otherwise the stored record is used as it is.
 */
async function readLogo() {
  const stored = await AccountStore.retailerBrandingData.get();
  return stored.isFirstCall ? getImageDataFromPartnerDetails() : stored;
}
