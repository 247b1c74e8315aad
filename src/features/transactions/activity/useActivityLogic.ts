import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { logTap } from "@/features/transactions/transactionEvents";
import { useChange } from "@/screen/useChange";
import { useFocus } from "@/screen/useFocus";
import { TransactionStore } from "@/stores/TransactionStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { useTransactionHistory } from "./useTransactionHistory";

export function useActivityLogic() {
  const navigation = useNavigation();
  const history = useTransactionHistory();

  const reloadList = () => {
    history.emptyList();
    history.showFilter();
    void history.reloadList();
  };

  useFocus((isFirst) => {
    if (isFirst) void history.loadFromStart();
    else if (TransactionStore.filterUpdated) reloadList();
  });

  // Only a change is seen: a request from before the page was there would hide all later ones.
  useEffect(() => {
    TransactionStore.reloadActivityList.isReload = false;
  }, []);
  useChange(TransactionStore.reloadActivityList, "isReload", (isReload) => {
    if (!isReload) return;
    TransactionStore.reloadActivityList.isReload = false;
    reloadList();
  });

  const onFilterPress = () => {
    logTap(AnalyticsEvents.transactions.activityFilterTapped);
    navigation.navigate("TransactionFilter", { isFromAccount: false });
  };

  const { state, loadMoreActivity, onRefresh, retry } = history;
  return { activityState: state, loadMoreActivity, onRefresh, retry, onFilterPress };
}
