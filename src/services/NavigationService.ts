import { CommonActions, type NavigationContainerRef } from "@react-navigation/native";
import { telemetry } from "@/platform/telemetry";
import { GlobalStore } from "@/stores/GlobalStore";
import { RouteNames } from "@/tables/RouteNames";
import type { Destination, Routes } from "@/tables/routes";
import { isPageTapped, takeTappedPage } from "@/utils/takeTappedPage";
import { whenUncovered } from "@/utils/whenUncovered";

/** Pages of the root stack whose answers a subscriber would have to give again. */
const forms: readonly (string | undefined)[] = ["SecurityQuestion", "L3QuestionsPage", "OTPPage"];

/** Pages that only end by themselves. */
const locks: readonly string[] = [RouteNames.CheckPin, "ForceUpgrade"];
export const isLock = ({ name }: { name: string }) => locks.includes(name);

interface Route {
  name: string;
  state?: { routes: readonly Route[] };
}

const hasRoute = (route: Route, name: string): boolean =>
  route.name === name || (route.state?.routes.some((inner) => hasRoute(inner, name)) ?? false);

/** Moves the user from code that is no screen. Does nothing until the navigation container stands. */
class Service {
  navigation: NavigationContainerRef<Routes> | undefined;

  setTopLevelNavigator(navigation: NavigationContainerRef<Routes>) {
    this.navigation = navigation;
  }

  /** Returns to the route when it is open already. Reaches a tab by its name from anywhere. */
  navigate<Name extends keyof Routes>(...[name, params = {}]: Destination<Name>) {
    if (!this.navigation) return;
    try {
      telemetry.logScreenView({ screen_name: name, screen_class: name });
    } catch {
      // Nobody stays where they are for want of analytics.
    }
    this.navigation.dispatch(CommonActions.navigate(name, params, { pop: true }));
  }

  /** Leaves nothing open but the one root route. */
  resetRoute<Name extends keyof Routes>(...[name, params = {}]: Destination<Name>) {
    this.navigation?.resetRoot({ index: 0, routes: [{ name, params }] });
  }

  goBack() {
    this.navigation?.dispatch(CommonActions.goBack());
  }

  /** Takes the current page away, also one that Back can't leave. */
  closePage() {
    this.navigation?.dispatch({ ...CommonActions.goBack(), source: this.navigation.getCurrentRoute()?.key });
  }

  /** A parameter of the current route; an empty record when the route has none at all. */
  getParam(key: string): unknown {
    const params = this.navigation?.getCurrentRoute()?.params as Record<string, unknown> | undefined;
    return params ? params[key] : {};
  }

  /** Whether the PIN check or the forced upgrade lies over the app. A notification or link must not lead past them. */
  isLocked() {
    return this.rootRoutes().slice(-1).some(isLock);
  }

  /** Also when a notice lies over it. */
  isPinCheckOpen() {
    return this.rootRoutes().some(({ name }) => name === RouteNames.CheckPin);
  }

  /** Whether the signed-in frame stands, covered or not. */
  isFrameOpen() {
    return this.rootRoutes().some((route) => hasRoute(route, "DrawerMenu"));
  }

  /** Whether nothing covers the signed-in frame: who leaves one of its pages has opened another one. */
  isFrameOnTop() {
    return this.rootRoutes()
      .slice(-1)
      .some((route) => hasRoute(route, "DrawerMenu"));
  }

  /** Whether the lock came over a form: questions about the subscriber, or a partner's offer to pay for. */
  isFormUnderLock() {
    const below = this.rootRoutes().at(-2);
    return forms.includes(below?.name) || (below?.name === "ContractChange" && (below.state?.routes.length ?? 0) > 1);
  }

  /**
   * Goes where a tapped notification or a link leads, to the alerts as a rule. While a page or a dialog lies over the
   * signed-in frame, or the PIN check is about to, the tap waits: it may be a payment that is left. `useAppLifecycle`
   * tries again whenever one of them ends.
   */
  openAlerts() {
    if (!isPageTapped()) return;
    whenUncovered(() => {
      if (GlobalStore.checkPin.isLocked || !this.isFrameInFront()) return;
      const page = takeTappedPage();
      if (page)
        GlobalStore.rootNavigation?.navigate("DrawerMenu", { screen: "Dashboard", params: page }, { pop: true });
    });
  }

  private isFrameInFront() {
    const [flow, ...pagesAbove] = this.rootRoutes();
    return pagesAbove.length === 0 && flow?.state?.routes.at(-1)?.name === "DrawerMenu";
  }

  private rootRoutes() {
    return this.navigation?.getRootState()?.routes ?? [];
  }
}

export const NavigationService = new Service();
