import { useState } from "react";
import { AccountApi } from "@/api/AccountApi";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { useServicesApi } from "@/api/useServicesApi";
import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import {
  fetchAmountDetails,
  postNumberOfEmployees,
  upgradeDowngradeRequest,
} from "@/features/billing/packages/packageChange";
import { MessageConstants } from "@/i18n/MessageConstants";
import { notRefused } from "@/screen/accepted";
import { useBackButton } from "@/screen/useBackButton";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";
import { runPurchaseFollowUps } from "./purchaseFollowUps";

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
  const { upgradeDowngradePackages } = useServicesApi();
  const { getUserSsnL3FlowStatus } = useCreditMonitoringApi();
  const { state, update, load, run } = useScreenState({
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
    notRefused(await upgradeDowngradePackages(change));
  };

  const onCancelSubscriptionPress = async () => {
    update({ isCancelSubscription: false });
    logAction(events.cancelPackage);
    if (await run(CrashContexts.sideMenu.servicePage.packages, cancelCPTPackage)) navigation.goBack();
  };

  const handleNoOfEmployeesChange = (choice: string) => {
    postNumberOfEmployees(choice);
    update({ isNoOfEmployeesAnswered: true });
  };

  return {
    partnerId,
    packageInfoObj: packageInfo,
    detailState: {
      ...state,
      billingText: (purchaseDone ? billingText : packageInfo.BillingText) ?? "",
      showNoOfEmployeesPopUp: state.showNoOfEmployeesPopUp && !state.isNoOfEmployeesAnswered,
    },
    onManagePress: () => update({ isCancelSubscription: true }),
    closeCancelDialog: () => update({ isCancelSubscription: false }),
    selectPackagePressed,
    onCancelSubscriptionPress,
    handleNoOfEmployeesChange,
    handleContinueTap,
  };
}
