/*
 * Feeds the side drawer: it holds the entries to show, the VPN state and the partner's logo, and
 * turns a tap into an analytics event plus a navigation or a logout. The first render gets
 * provisional entries, built before the account has been read. After the mount, and again at each
 * signal from the VPN, scan and account stores, one reading replaces the entries and the VPN state
 * together; the logo follows in a second update.
 */
import type { DrawerContentComponentProps } from "@react-navigation/drawer";
import { useEffect, useEffectEvent, useState } from "react";
import { AnalyticsCategories } from "@/api/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/api/tables/AnalyticsEvents";
import { ConfigService } from "@/app/config/ConfigService";
import { buttonTaps } from "@/app/screen/buttonTaps";
import { inBackground } from "@/app/screen/inBackground";
import { useChange } from "@/app/screen/useChange";
import { CommonUtils } from "@/app/services/CommonUtils";
import { RouteNames } from "@/app/services/tables/RouteNames";
import { AccountStore } from "@/stores/AccountStore";
import type { RetailerBrandingData } from "@/stores/accountRecords";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { VpnStore } from "@/stores/VpnStore";
import { SideDrawerScreen } from "@/ui/tables/ScreenNames";
import {
  getDefaultValueForSideMenu,
  provisionalSections,
  type SideMenuList,
  type SideMenuSection,
  sideMenuFor,
  sideMenuSections,
} from "./sideMenu";
import { useDrawerLogout } from "./useDrawerLogout";

interface DrawerState {
  sideMenuList: SideMenuList;
  /**
   * Built from `sideMenuList` in the same update, so the two agree after each reading.
   */
  section: SideMenuSection[];
  isVpnConnected: boolean;
  /**
   * Missing until a logo has been read. A later reading of the entries keeps the old one in view.
   */
  imageData?: RetailerBrandingData;
}

const logTap = buttonTaps(AnalyticsCategories.SideMenu);

const { drawer } = AnalyticsEvents;
/**
 * Keyed by the value that an entry carries. A value without a row here is logged as it is.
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
 * Pages that aren't listed open with `params` undefined.
 */
const paramsOf: Record<string, object> = {
  [SideDrawerScreen.services]: { purchaseDone: false, activeIndex: 0, message: "" },
  [SideDrawerScreen.accountPassword]: { isLoginFlow: false },
};

export function useDrawerLogic({ navigation }: Pick<DrawerContentComponentProps, "navigation">) {
  const logout = useDrawerLogout();
  const [drawerState, setDrawerState] = useState(() => initialState());

  // Two runs may overlap when a signal comes while an earlier reading still waits. Both updates
  // build on the state they find, so a late logo doesn't bring back older entries, and new entries
  // don't remove the logo.
  const handleDrawerSections = () =>
    inBackground(async () => {
      const sideMenuList = sideMenuFor(await readAccount());
      const isVpnConnected = await VpnStore.isVpnConnected.get();
      // The entries never wait for the logo's host.
      setDrawerState((state) => ({
        ...state,
        sideMenuList,
        section: sideMenuSections(sideMenuList),
        isVpnConnected,
      }));
      // If this fails, the entries set above stay, and so does the previous logo.
      const imageData = await readLogo();
      setDrawerState((state) => ({ ...state, imageData }));
    });

  useChange(VpnStore.vpnConnected, "isVPNConnected", handleDrawerSections);
  useChange(HtgScanStore.scanUpdates, "isServiceUpdated", handleDrawerSections);
  useChange(AccountStore.updateTabHeaderLanguage, "updateTabHeaderLanguage", handleDrawerSections);
  // Only the account of a hosted identity user ever changes this.
  useChange(AccountStore.ssoUser, "isConvertToNormal", handleDrawerSections);

  // An effect event sees the latest closure without being a dependency, so the effect below can
  // keep its empty list and no later render repeats the load.
  const initialLoad = useEffectEvent(() => {
    // Neither of these two is awaited: the first reading may still see the values from before they
    // finish.
    inBackground(() => CommonUtils.handleLogicForSSOUser());
    inBackground(() => CommonUtils.handleLogicForVPN());
    handleDrawerSections();
  });
  useEffect(() => initialLoad(), []);

  const handleMenuItemTap = (value: string) => {
    logTap(eventOf[value] ?? value);
    // Logout is no page, so it has to be caught before `navigate`.
    if (value === RouteNames.Drawer.Logout) logout.logOutUserWithAlert();
    else navigation.navigate("Drawer", { screen: value, params: paramsOf[value] });
    // Runs in both cases, without waiting for an answer to the logout's alert.
    navigation.closeDrawer();
  };

  return { drawerState, handleMenuItemTap, ...logout };
}

function initialState(): DrawerState {
  const isBusinessEdition = ConfigService.isCorvaneBusinessApp();
  return {
    sideMenuList: getDefaultValueForSideMenu(isBusinessEdition),
    section: provisionalSections(isBusinessEdition),
    isVpnConnected: false,
  };
}

/**
 * The reads run one after another. The two plain properties at the end are taken after all the
 * awaits.
 */
async function readAccount() {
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

async function readLogo() {
  const stored = await AccountStore.retailerBrandingData.get();
  return stored.isFirstCall ? CommonUtils.getImageDataFromPartnerDetails() : stored;
}
