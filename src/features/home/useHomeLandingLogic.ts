/*
 * Runs the home page: it loads the cards, message banners and get-started steps, and handles the
 * question whether a found business is the user's own. Each focus, and each reported change while
 * the page is focused, starts handleInitialLoad, which first finds out whether the account has
 * active services and loads the rest only if it does. Pull-to-refresh clears the stored card data
 * and then takes the same path. DashboardStore.dashboardBannerApiCalled is shared between loading
 * and dismissing, and decides whether the banners are fetched again.
 */
import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { AccountApi, type MessageBanner } from "@/api/AccountApi";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import type { BusinessSearchResult } from "@/api/BusinessApi";
import { os } from "@/platform/os";
import { accepted } from "@/screen/accepted";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { loadSilently } from "@/screen/loadSilently";
import { silent } from "@/screen/notify";
import { useBackButton } from "@/screen/useBackButton";
import { useChange } from "@/screen/useChange";
import { useFocus } from "@/screen/useFocus";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { registerBusiness } from "@/services/businessLinks";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { BreachStore } from "@/stores/BreachStore";
import { CreditStore } from "@/stores/CreditStore";
import { DashboardStore } from "@/stores/DashboardStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { TransactionStore } from "@/stores/TransactionStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { latest, onChange } from "@/utils/changes";
import { inTime } from "@/utils/inTime";
import { useBusinessQuestion } from "./businessPopup/useBusinessQuestion";
import { longestWait, useDashboardCards } from "./cards/useDashboardCards";
import { getBanners } from "./getBanners";
import { useGetStartedFlows } from "./getStarted/useGetStartedFlows";

const labels = CrashContexts.dashboard;
const logBusinessTap = buttonTaps(AnalyticsCategories.BusinessCredit);

/**
 * Resets what the stores keep for the cards, so that the load after it doesn't build on the
 * earlier answers. It has to finish before that load starts, or it could wipe fresh data.
 */
async function clearDashboardCardData() {
  AlertStore.isAlertDetailUpdated = true;
  BreachStore.exposureRadarData = null;
  CreditStore.forgetScoreAnswers();
  AccountStore.isGetStartedApiCall = true;
  await TransactionStore.setStatsData(null);
}

export function useHomeLandingLogic() {
  const { navigate, isFocused } = useNavigation();
  // `hasServices` is absent until the first load has found out.
  const { state, update, refresh, run, write } = useScreenState<{ banners: MessageBanner[]; hasServices?: boolean }>({
    banners: [],
  });
  const { showBusinessPopup, creditType, decidePopup, hideConfirmBusinessPopUp } = useBusinessQuestion();
  const { allFlowsState, loadGetStartedData, toggleGetStarted } = useGetStartedFlows();
  const { cards, loadCards, loadThreatBoard } = useDashboardCards(decidePopup);

  const handleBannerMessageApi = async () => {
    if (DashboardStore.dashboardBannerApiCalled) return;
    // Raised before the request, so that a second load during the first doesn't ask again. A
    // failed attempt lowers it below, and the next load retries.
    DashboardStore.dashboardBannerApiCalled = true;
    const showBanners = async () => update({ banners: await latest(getBanners) });
    if (!(await attempt(labels.alerts, showBanners, silent))) DashboardStore.dashboardBannerApiCalled = false;
  };

  // The cards are handed the banners' promise, limited by longestWait. The catch turns a rejection
  // into a normal end, so banners that fail or take too long can't fail the cards.
  const loadDashboardData = () => loadCards(inTime(handleBannerMessageApi(), longestWait).catch(() => {}));

  const handleInitialLoad = useLatest(async () => {
    // The negation makes every falsy answer, undefined included, count as having services, so the
    // page goes on loading unless the account is positively known to have none.
    const hasServices = !(await loadSilently(labels.loadDashboard, () => AccountStore.isNoActiveServiceAccount.get()));
    update({ hasServices });
    if (!hasServices) return;
    // Cards and get-started steps load side by side, and neither holds up the other.
    inBackground(loadDashboardData());
    inBackground(loadGetStartedData());
  });
  useFocus(() => inBackground(handleInitialLoad()));
  // Also after a change that the user didn't wait for before she came back.
  useEffect(() => onChange(() => isFocused() && inBackground(handleInitialLoad())), [isFocused]);
  // A saved scan reloads just the threat board. If the page isn't focused, nothing is done here,
  // because the next focus runs the whole load.
  useChange(HtgScanStore.scanUpdates, "isSaved", () => isFocused() && inBackground(loadThreatBoard()));

  // Back would lead to the sign-in's pages.
  useBackButton({ isTaken: state.hasServices && os === "android" });

  const onRefresh = () =>
    refresh(async () => {
      // A failure to clear is kept silent, and the load still follows.
      await attempt(labels.loadDashboard, clearDashboardCardData, silent);
      await handleInitialLoad();
    });

  const dismissAlertMessage = (alertId: MessageBanner["alertid"]) => {
    AnalyticsManager.logActionEvent(AnalyticsCategories.Dashboard, AnalyticsEvents.dashboard.dismissAlertMessage);
    const change = {
      // The dismissal counts as done when a newly fetched list no longer holds this alert,
      // whatever became of the request's own answer.
      isDone: async () => !(await getBanners()).some(({ alertid }) => alertid === alertId),
      reload: () => {
        // Without lowering the flag, handleBannerMessageApi would return early and the dismissed
        // banner would stay in the state.
        DashboardStore.dashboardBannerApiCalled = false;
      },
    };
    const dismiss = async () => accepted(await AccountApi.dismissAlertMessageBanner(alertId));
    return write(labels.dismissAlert, dismiss, change, silent);
  };

  /** `company`: the one that the popup has shown. */
  const showIsMyBusinessFlow = async (company: BusinessSearchResult) => {
    // The popup closes before the request starts, so its button can't be tapped a second time
    // while the business is being registered.
    hideConfirmBusinessPopUp();
    logBusinessTap(AnalyticsEvents.Business.credit.yesMyBusiness);
    const register = () => registerBusiness(company, creditType);
    await run(CrashContexts.businessCredit.yesMyBusinessDashboard, register);
  };

  const showNotMyBusinessFlow = () => {
    hideConfirmBusinessPopUp();
    logBusinessTap(AnalyticsEvents.Business.credit.notMyBusiness);
    // The credit type goes along, so that the business added by hand is meant for the same type
    // that the popup asked about.
    navigate("MyBusiness", { screen: "AddBusiness", params: { selectedCreditType: creditType } });
  };

  // Compared with false because undefined means not known yet. Before the first answer this is
  // false and, with no cards, topViewLoading is true; once hasServices is false, the loading state
  // ends although no cards will come.
  const isNoActiveServiceAccount = state.hasServices === false;
  return {
    isNoActiveServiceAccount,
    dashboardState: { dashboardData: cards ?? [], topViewLoading: !cards && !isNoActiveServiceAccount },
    dashboardMessageBanners: state.banners,
    isLoading: state.processing,
    isRefreshing: state.isRefreshing,
    allFlowsState,
    showBusinessPopup,
    creditType,
    toggleGetStarted,
    onRefresh,
    dismissAlertMessage,
    showIsMyBusinessFlow,
    showNotMyBusinessFlow,
    hideConfirmBusinessPopUp,
  };
}
