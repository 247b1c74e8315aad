import { useNavigation } from "@react-navigation/native";
import { AccountApi, type MessageBanner } from "@/api/AccountApi";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { BusinessApi } from "@/api/BusinessApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { os } from "@/platform/os";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { loadSilently } from "@/screen/loadSilently";
import { silent } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
import { useBackButton } from "@/screen/useBackButton";
import { useFocus } from "@/screen/useFocus";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { findOwnBusiness } from "@/services/findOwnBusiness";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { BreachStore } from "@/stores/BreachStore";
import { CreditStore } from "@/stores/CreditStore";
import { DashboardStore } from "@/stores/DashboardStore";
import { TransactionStore } from "@/stores/TransactionStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { useBusinessQuestion } from "./businessPopup/useBusinessQuestion";
import { useDashboardCards } from "./cards/useDashboardCards";
import { getBanners } from "./getBanners";
import { useGetStartedFlows } from "./getStarted/useGetStartedFlows";

const labels = CrashContexts.dashboard;
const logBusinessTap = buttonTaps(AnalyticsCategories.BusinessCredit);

async function clearDashboardCardData() {
  AlertStore.isAlertDetailUpdated = true;
  BreachStore.exposureRadarData = null;
  CreditStore.creditScoreData = undefined;
  AccountStore.isGetStartedApiCall = true;
  await TransactionStore.setStatsData(null);
}

export function useHomeLandingLogic() {
  const navigation = useNavigation();
  // `hasServices` is absent until the first load has found out.
  const { state, update, refresh, run } = useScreenState<{ banners: MessageBanner[]; hasServices?: boolean }>({
    banners: [],
  });
  const { showBusinessPopup, creditType, decidePopup, hideConfirmBusinessPopUp } = useBusinessQuestion();
  const { allFlowsState, loadGetStartedData, toggleGetStarted } = useGetStartedFlows();
  const { cards, loadCards } = useDashboardCards(decidePopup);

  const handleBannerMessageApi = async () => {
    if (DashboardStore.dashboardBannerApiCalled) return;
    DashboardStore.dashboardBannerApiCalled = true;
    await attempt(labels.alerts, async () => update({ banners: await getBanners() }), silent);
  };

  const loadDashboardData = () => loadCards(handleBannerMessageApi());

  const handleInitialLoad = useLatest(async () => {
    const hasServices = !(await loadSilently(labels.loadDashboard, () => AccountStore.isNoActiveServiceAccount.get()));
    update({ hasServices });
    if (!hasServices) return;
    inBackground(loadDashboardData());
    inBackground(loadGetStartedData());
  });
  useFocus(() => inBackground(handleInitialLoad()));

  // Back would lead to the sign-in's pages.
  useBackButton({ isTaken: state.hasServices && os === "android" });

  const onRefresh = () =>
    refresh(async () => {
      await attempt(labels.loadDashboard, clearDashboardCardData, silent);
      await handleInitialLoad();
    });

  const dismissAlertMessage = (alertId: MessageBanner["alertid"]) => {
    AnalyticsManager.logActionEvent(AnalyticsCategories.Dashboard, AnalyticsEvents.dashboard.dismissAlertMessage);
    const dismiss = async () => {
      const { isSuccess, isUpdated } = await AccountApi.dismissAlertMessageBanner(alertId);
      if (isSuccess && isUpdated) update({ banners: (await loadSilently(labels.alerts, getBanners)) ?? [] });
    };
    return run(labels.dismissAlert, dismiss, silent);
  };

  const showIsMyBusinessFlow = async () => {
    hideConfirmBusinessPopUp();
    logBusinessTap(AnalyticsEvents.Business.credit.yesMyBusiness);
    const handleAddBusinessLogic = async () => {
      const company = await findOwnBusiness(creditType);
      const isAdded = company && (await BusinessApi.registerBusiness(company, creditType));
      if (!isAdded) throw new Refusal(MessageConstants.Common.error);
      await loadDashboardData();
    };
    if (await run(CrashContexts.businessCredit.yesMyBusinessDashboard, handleAddBusinessLogic)) {
      CreditStore.isAddCreditBusiness.isAddCreditBusiness = true;
    }
  };

  const showNotMyBusinessFlow = () => {
    hideConfirmBusinessPopUp();
    logBusinessTap(AnalyticsEvents.Business.credit.notMyBusiness);
    navigation.navigate("MyBusiness", { screen: "AddBusiness", params: { selectedCreditType: creditType } });
  };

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
