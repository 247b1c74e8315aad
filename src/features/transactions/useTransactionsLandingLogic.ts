import { useState } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useFocus } from "@/screen/useFocus";
import { useLanguage } from "@/screen/useLanguage";
import { AlertStore } from "@/stores/AlertStore";
import { TransactionStore } from "@/stores/TransactionStore";
import type { SceneRoute } from "@/ui/views/CustomTabView";

type Scenes = Record<"activityRoute" | "accountsRoute", SceneRoute["routeValue"]>;

const accountsTab = 1;

export function useTransactionsLandingLogic({ activityRoute, accountsRoute }: Scenes) {
  useLanguage();
  const [activeIndex, setActiveIndex] = useState(AlertStore.isMXTransactionsFromAlert ? accountsTab : 0);

  useFocus(() => {
    TransactionStore.updateTransactionTabForLanguage = false; // the titles have followed the language already
    if (AlertStore.isMXTransactionsFromAlert) setActiveIndex(accountsTab);
    AlertStore.isMXTransactionsFromAlert = false;
  });

  const { activity, accounts } = MessageConstants.transactions;
  const sceneRoute: SceneRoute[] = [
    { key: activity, value: activity, routeValue: activityRoute },
    { key: accounts, value: accounts, routeValue: accountsRoute },
  ];

  const handleScreenEventForTransactions = (index: number) => {
    setActiveIndex(index);
    AnalyticsManager.logScreen(index === accountsTab ? accounts : activity);
  };

  return { sceneRoute, activeIndex, handleScreenEventForTransactions };
}
