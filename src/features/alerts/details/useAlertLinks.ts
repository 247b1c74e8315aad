import { useNavigation } from "@react-navigation/native";
import type { AlertDetailEntry } from "@/api/useAlertsApi";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { redirectToMonitoringTabForVault } from "@/services/redirectToMonitoringTabForVault";
import { AlertStore } from "@/stores/AlertStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";

const logTap = buttonTaps(AnalyticsCategories.Alert);

/** The ways from an alert into the feature that it concerns. */
export function useAlertLinks({ showCreditLock, showMX }: { showCreditLock: boolean; showMX: boolean }) {
  const navigation = useNavigation();

  const handleCreditLockLinkPress = () => {
    if (!showCreditLock) return;
    AlertStore.isCreditLockFromAlert = true;
    logTap(AnalyticsEvents.alerts.creditLockAlert);
    navigation.navigate("Credit", { screen: "CreditLanding", pop: true });
    navigation.goBack();
  };

  const handleMXTransactionsLinkPress = () => {
    if (!showMX) return;
    AlertStore.isMXTransactionsFromAlert = true;
    logTap(AnalyticsEvents.alerts.mxTransactionsAlert);
    const params = { screen: "TransactionsLanding", pop: true } as const;
    navigation.navigate("Home", { screen: "Transaction", params, pop: true, initial: false });
    navigation.goBack();
  };

  const handleBreachSelection = (breach: AlertDetailEntry["alertBreachDetails"]) => {
    if (!breach) return;
    logTap(AnalyticsEvents.alerts.exposureRadarAlert);
    navigation.navigate("BreachDetails", {
      selectedBreachId: breach.breachId,
      selectedBreachName: breach.organizationName,
      isFromAlertDetail: true,
    });
  };

  return {
    handleCreditLockLinkPress,
    handleMXTransactionsLinkPress,
    handleIdentityVaultLinkPress: () => inBackground(redirectToMonitoringTabForVault),
    handleBreachSelection,
  };
}
