import type { ReactElement } from "react";
import { FlatList, type FlatListProps } from "react-native";
import type { TransactionRecord } from "@/api/useTransactionsApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RefreshControl } from "@/platform/components/RefreshControl";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { PageNotice } from "@/ui/views/PageNotice";
import { ActivityComponent } from "./ActivityComponent";
import { activityStyles } from "./activityStyles";
import type { HistoryState } from "./useTransactionHistory";

interface TransactionListProps extends Pick<FlatListProps<TransactionRecord>, "showsVerticalScrollIndicator"> {
  history: HistoryState;
  /** Scrolls away with the rows. */
  header?: ReactElement;
  emptyText: string;
  onEndReached: () => unknown;
  onRefresh: () => unknown;
  /** After a failure. */
  onRetry: () => unknown;
}

const fillsPage = { flexGrow: 1 };
const keyOf = (_transaction: TransactionRecord, index: number) => `${index}`;
const drawRow = ({ item }: { item: TransactionRecord }) => <ActivityComponent activity={item} />;

export function TransactionList({
  history,
  header,
  emptyText,
  onEndReached,
  onRefresh,
  onRetry,
  ...list
}: TransactionListProps) {
  const styles = useStyles(activityStyles);
  const { noMoreResults, loading, tryAgain } = MessageConstants.Common;
  // A list that is shorter than the screen never reports its end.
  const isWhole = history.rows.length >= history.totalRecords;
  const footer = history.hasError ? history.errorText : history.limitReached ? noMoreResults : !isWhole && loading;
  const retryLink = history.hasError && <TextLink align="center" title={tryAgain} onPress={onRetry} />;
  return (
    <FlatList
      {...list}
      data={history.rows}
      contentContainerStyle={fillsPage}
      keyExtractor={keyOf}
      renderItem={drawRow}
      onEndReachedThreshold={0.7}
      onEndReached={({ distanceFromEnd }) => distanceFromEnd > 0 && onEndReached()}
      refreshControl={<RefreshControl refreshing={history.isRefreshing} onRefresh={onRefresh} />}
      ListHeaderComponent={header}
      ListEmptyComponent={
        history.processing ? null : history.hasError ? (
          <PageNotice isInScroller text={history.errorText} button={{ title: tryAgain, onPress: onRetry }} />
        ) : (
          <EmptyViewWithTitle title={emptyText} />
        )
      }
      ListFooterComponent={
        history.rows.length === 0 || !footer ? null : (
          <>
            <Text sectionTitle accessibilityLiveRegion="polite" style={styles.footer}>
              {footer}
            </Text>
            {retryLink}
          </>
        )
      }
    />
  );
}
