import { BaseContainer } from "@/features/page/BaseContainer";
import { HistoryHeader } from "@/features/transactions/activity/HistoryHeader";
import { TransactionList } from "@/features/transactions/activity/TransactionList";
import { countingChoices } from "@/features/transactions/filter/storedFilter";
import { SectionBand } from "@/features/transactions/SectionBand";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { TransactionStore } from "@/stores/TransactionStore";
import type { PageProps } from "@/tables/routes";
import { Loader } from "@/ui/dialogs/Loader";
import { AccountItem } from "./AccountItem";
import { AddAccountLink } from "./AddAccountLink";
import { useAccountDetailsLogic } from "./useAccountDetailsLogic";

export function AccountDetails(props: PageProps<"AccountDetails">) {
  const { selectedAccountDetails: account, isMxUserActivated } = props.route.params;
  const { accountDetailsState: state, ...logic } = useAccountDetailsLogic(props);
  const { filters, noTransactions, reconnectAccountWebLink } = MessageConstants.transactions;
  const spoken = AccessibilityConstants.Transactions;
  const count = countingChoices(TransactionStore.accountFilter).length;
  return (
    <BaseContainer finishedLoading={state.finishedLoading}>
      <TransactionList
        history={state}
        header={
          <>
            {account.isDisconnected && (
              <AddAccountLink
                title={reconnectAccountWebLink}
                isMxUserActivated={isMxUserActivated}
                buttonAccessibilityLabel={spoken.reconnectAccountButtonLabel}
                buttonAccessibilityHint={spoken.reconnectAccountButtonHint}
                onAddAccountLinkPress={logic.openAddAccount}
              />
            )}
            <SectionBand title={account["display-account-type"]} />
            <AccountItem accountItem={account} />
            <HistoryHeader
              history={state}
              filterText={count > 0 ? `${filters} (${count})` : filters}
              onFilterPress={logic.onFilterPress}
            />
          </>
        }
        emptyText={noTransactions}
        showsVerticalScrollIndicator={false}
        onEndReached={logic.loadMoreActivity}
        onRefresh={logic.onRefresh}
        onRetry={logic.retry}
      />
      <Loader loaderVisible={state.processing} />
    </BaseContainer>
  );
}
