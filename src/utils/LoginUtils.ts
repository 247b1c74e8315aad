import { CommonActions, type NavigationState } from "@react-navigation/native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { CreditStore } from "@/stores/CreditStore";
import { DeviceStore } from "@/stores/DeviceStore";
import { GlobalStore } from "@/stores/GlobalStore";
import type { Routes } from "@/tables/routes";
import { showAlertWithoutTitle } from "./dialogs";
import { getIconSize } from "./icons";
import { takeTappedPage } from "./takeTappedPage";

/** Which page of the signed-in frame is due. Uses up the flag that asks for it. */
function takeNextPage(toDashboard: boolean): Routes["DrawerMenu"] {
  const dashboard = (params: Routes["Dashboard"]) => ({ screen: "Dashboard", params }) as const;
  const tappedPage = takeTappedPage();
  if (tappedPage) return dashboard(tappedPage);
  if (AccountStore.IsServiceChanged && !(CreditStore.showCreditTab && AlertStore.showAlertsTab)) {
    AccountStore.IsServiceChanged = false;
    return dashboard({ screen: "Home" });
  }
  return toDashboard ? { screen: "Dashboard" } : undefined;
}

/** Leads into the signed-in app once the PIN was created or entered. `toDashboard` false leaves the frame as it was. */
function pushToNextScreen(toDashboard: boolean) {
  GlobalStore.setIAPFlow(false);
  const navigation = GlobalStore.rootNavigation;
  // Back to the frame that lies under the PIN check, not to a second one.
  navigation?.navigate("DrawerMenu", takeNextPage(toDashboard), { pop: true });
  // Nothing stays under it: not what was typed to sign in, and no page for Android's back button to lead to.
  navigation?.dispatch(({ routes, ...state }: NavigationState) => {
    const frame = routes.filter(({ name }) => name === "DrawerMenu");
    return CommonActions.reset({ ...state, routes: frame, index: 0 });
  });
}

/** Tells the user when there is no network; the caller only stops. */
function isInternetConnected() {
  const { isConnected } = DeviceStore.internetConnection;
  if (!isConnected) showAlertWithoutTitle(MessageConstants.Common.noInternet);
  return isConnected;
}

export const LoginUtils = { pushToNextScreen, isInternetConnected, getIconSize };
