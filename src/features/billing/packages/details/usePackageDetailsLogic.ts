import { useEffect, useState } from "react";
import { AccountApi } from "@/api/AccountApi";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { useServicesApi } from "@/api/useServicesApi";
import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import {
  changePlan,
  fetchAmountDetails,
  getHeldPackage,
  postNumberOfEmployees,
  upgradeDowngradeRequest,
} from "@/features/billing/packages/packageChange";
import { MessageConstants } from "@/i18n/MessageConstants";
import { notRefused } from "@/screen/accepted";
import { useBackButton } from "@/screen/useBackButton";
import { useFocus } from "@/screen/useFocus";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { NavigationService } from "@/services/NavigationService";
import { AccountStore } from "@/stores/AccountStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";
import { runPurchaseFollowUps } from "./purchaseFollowUps";

const labels = CrashContexts.sideMenu.servicePage;
const events = AnalyticsEvents.manageAccount.services;
const logAction = (event: string) =>
  AnalyticsManager.logActionEvent(AnalyticsCategories.PackageUpgradeDowngrade, event);

/** A plan that covers other people isn't changed or cancelled in the app. */
async function hasFamilyMembers() {
  if (ConfigService.isCorvaneBusinessApp() || (await AccountStore.isBwdUserLoggedIn())) return false;
  if (!(await AccountStore.checkIfFamilyUsersNeedToBeValidated())) return false;
  const { hasFamilyService, familyMembers } = await AccountApi.getFamilyUsers();
  return !!hasFamilyService && familyMembers?.length > 0;
}

export function usePackageDetailsLogic({ navigation, route }: PageProps<"PackageDetails">) {
  const { purchaseDone, isPurchaseFlow, isContractChangeFlow = false, billingText } = route.params;
  // The charge page comes back with other parameters.
  const [{ packageInfo, partnerId = 0, isCreditComplianceView = false }] = useState(route.params);
  const api = useServicesApi();
  const { getUserSsnL3FlowStatus } = useCreditMonitoringApi();
  const { state, update, load, runLast } = useScreenState({
    isCancelSubscription: false,
    showSSNPopUp: false,
    showAuthPopup: false,
    showNoOfEmployeesPopUp: false,
    isNoOfEmployeesAnswered: false,
    blockUpgradeDowngradeCancel: false,
  });

  const initialLoad = (isBought: boolean) =>
    load(
      CrashContexts.services.packageDetails,
      async (show) => {
        if (!isBought) return show({ blockUpgradeDowngradeCancel: await hasFamilyMembers() });
        show({ blockUpgradeDowngradeCancel: false }); // the thanks wait for no check
        return show(await runPurchaseFollowUps(getUserSsnL3FlowStatus));
      },
      { keepContent: true },
    );
  useFocus(() => initialLoad(purchaseDone), purchaseDone);

  const { serviceDetails } = MessageConstants.manageAccount.service;
  useHeader(purchaseDone ? { left: null, right: null, title: isContractChangeFlow ? serviceDetails : undefined } : {});

  // Left by the tab bar, the thanks would still stand where the services are looked for.
  const handleLeft = useLatest(() => {
    const isBelow = navigation.getState().routes.at(-1)?.key === route.key;
    if (purchaseDone && !isContractChangeFlow && isBelow && NavigationService.isFrameOnTop())
      navigation.popTo("ServicesLanding");
  });
  useEffect(() => navigation.addListener("blur", handleLeft), [navigation]);

  const handleContinueTap = () => {
    if (isContractChangeFlow) return GlobalStore.rootNavigation?.navigate("DrawerMenu", undefined, { pop: true });
    navigation.popTo("ServicesLanding"); // by name: a second tap must close nothing else
    navigation.navigate("Home");
  };
  // Android's button would lead back to the offer that was just paid for.
  useBackButton({ isTaken: !!isContractChangeFlow, onPress: handleContinueTap });

  const selectPackagePressed = () => {
    logAction(events.selectPackageForUpgradeDowngrade);
    navigation.navigate("ServicePayment", {
      packageDetails: packageInfo,
      isPackageUpgradeDowngrade: true,
      isPurchaseFlow,
      isCreditComplianceView,
    });
  };

  const cancelCPTPackage = async () => {
    const amounts = await fetchAmountDetails(await AccountApi.getPaymentDetails(), packageInfo);
    const change = await upgradeDowngradeRequest(
      packageInfo,
      AppConstants.UpgradeDowngradeType.cancelChangeType,
      amounts,
    );
    logAction(events.cancelPackage);
    const send = async () => notRefused(await api.upgradeDowngradePackages(change));
    const isCancelled = async () => (await getHeldPackage(api))?.PackageCode !== packageInfo.PackageCode;
    await changePlan(api, labels.packages, send, isCancelled);
  };

  const onCancelSubscriptionPress = async () => {
    update({ isCancelSubscription: false });
    logAction(events.cancelPackage);
    if (await runLast(labels.packages, cancelCPTPackage)) navigation.goBack();
  };

  /** The dialog closes at once. If the answer doesn't arrive, the next visit asks again. */
  const handleNoOfEmployeesChange = async (choice: string) => {
    update({ isNoOfEmployeesAnswered: true });
    if (!(await postNumberOfEmployees(choice)))
      update({ isNoOfEmployeesAnswered: false, showNoOfEmployeesPopUp: false });
  };

  return {
    partnerId,
    packageInfoObj: packageInfo,
    detailState: {
      ...state,
      billingText: (purchaseDone ? billingText : packageInfo.BillingText) ?? "",
      showNoOfEmployeesPopUp: state.showNoOfEmployeesPopUp && !state.isNoOfEmployeesAnswered,
    },
    retry: () => initialLoad(purchaseDone),
    onManagePress: () => update({ isCancelSubscription: true }),
    closeCancelDialog: () => update({ isCancelSubscription: false }),
    selectPackagePressed,
    onCancelSubscriptionPress,
    handleNoOfEmployeesChange,
    handleContinueTap,
  };
}
