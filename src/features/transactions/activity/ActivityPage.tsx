import { useIsFocused } from "@react-navigation/native";
import { useContext } from "react";
import { BaseContainer } from "@/features/page/BaseContainer";
import { countingChoices } from "@/features/transactions/filter/storedFilter";
import { MessageConstants } from "@/i18n/MessageConstants";
import { TransactionStore } from "@/stores/TransactionStore";
import { Loader } from "@/ui/dialogs/Loader";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { HistoryHeader } from "./HistoryHeader";
import { TransactionList } from "./TransactionList";
import { useActivityLogic } from "./useActivityLogic";

export function ActivityPage() {
  const { isLandscape } = useContext(OrientationContext);
  const { activityState: state, loadMoreActivity, onRefresh, retry, onFilterPress } = useActivityLogic();
  // It also reloads behind other pages, which its loader must not cover.
  const isFocused = useIsFocused();
  const { filters, emptyFilterResult, noActivity } = MessageConstants.transactions;
  const { filter, filterUpdated } = TransactionStore;
  const count = countingChoices(filter).length;
  // Sideways there is little height for the rows: it scrolls away with them.
  const band = (
    <HistoryHeader
      history={state}
      filterText={count > 0 ? `${filters}(${count})` : filters}
      onFilterPress={onFilterPress}
    />
  );
  return (
    <BaseContainer finishedLoading={state.finishedLoading}>
      {!isLandscape && band}
      <TransactionList
        header={isLandscape ? band : undefined}
        history={state}
        emptyText={filterUpdated ? emptyFilterResult : noActivity}
        onEndReached={loadMoreActivity}
        onRefresh={onRefresh}
        onRetry={retry}
      />
      <Loader loaderVisible={state.processing && isFocused} />
    </BaseContainer>
  );
}
