import { useEffect, useRef } from "react";
import { useTransactionHistory } from "@/features/transactions/activity/useTransactionHistory";
import { logAction } from "@/features/transactions/transactionEvents";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useFocus } from "@/screen/useFocus";
import { useIsOpen } from "@/screen/useIsOpen";
import { TransactionStore } from "@/stores/TransactionStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";

export function useAccountDetailsLogic({ navigation, route }: PageProps<"AccountDetails">) {
  const account = route.params.selectedAccountDetails;
  const history = useTransactionHistory(account);
  const isOpen = useIsOpen();
  const events = AnalyticsEvents.transactions;

  /** Each transaction names its account. */
  const areNamesOld = useRef(false);

  useFocus((isFirst) => {
    if (!isFirst && !TransactionStore.accountFilterUpdated && !areNamesOld.current) return;
    areNamesOld.current = false;
    void history.reloadList();
  });

  // Also when a new nickname or a reconnect closes the page: the filter is this account's, not the next one's.
  useEffect(
    () => navigation.addListener("beforeRemove", () => void TransactionStore.clearAccountFilter()),
    [navigation],
  );

  /** The editor may have been left before its answer came. */
  const showNickname = (nickname: string) => {
    if (!isOpen()) return;
    navigation.setParams({ selectedAccountDetails: { ...account, "account-nickname": nickname } });
    areNamesOld.current = !navigation.isFocused();
    if (!areNamesOld.current) void history.loadFromStart();
  };

  const onEditButtonPress = () => {
    logAction(events.editAccountTapped);
    navigation.navigate("EditAccounts", { selectedAccountItem: account, onSaved: showNickname });
  };

  useHeader({
    title: MessageConstants.transactions.accounts,
    right: {
      text: MessageConstants.Common.edit,
      bold: true,
      accessibilityHint: AccessibilityConstants.Transactions.editAccountHeaderButtonHint,
      onPress: onEditButtonPress,
    },
  });

  return {
    onEditButtonPress,
    accountDetailsState: history.state,
    loadMoreActivity: history.loadMoreActivity,
    retry: history.retry,

    onRefresh() {
      history.showFilter();
      return history.onRefresh();
    },

    onFilterPress() {
      logAction(events.accountFilterTapped);
      navigation.navigate("TransactionFilter", { isFromAccount: true, selectedAccount: account });
    },

    openAddAccount() {
      logAction(events.reconnectAccountTapped);
      navigation.navigate("AddAccount", { isFromReconnect: true, accountId: account["account-id"] });
    },
  };
}
