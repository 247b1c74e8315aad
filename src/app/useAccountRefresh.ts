import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useServicesApi } from "@/api/useServicesApi";
import { appState } from "@/platform/appState";
import { inBackground } from "@/screen/inBackground";
import { useFocus } from "@/screen/useFocus";
import { useLatest } from "@/screen/useLatest";
import { loadAccount } from "@/services/accountParts";
import { DashboardStore } from "@/stores/DashboardStore";

/**
 * What the app couldn't find out about the account, be it at the start or after a change of package, is asked for again
 * when the user opens another page or comes back to the app.
 */
export function useAccountRefresh() {
  const { isFocused } = useNavigation();
  const { handleOperationsPostUpgradeDowngrade } = useServicesApi();
  const askAgain = useLatest(() => {
    if (!isFocused()) return;
    if (DashboardStore.areServicesOutdated) inBackground(handleOperationsPostUpgradeDowngrade());
    inBackground(loadAccount());
  });
  useFocus(askAgain);
  useEffect(() => appState.onChange((state) => state === "active" && askAgain()), []);
}
