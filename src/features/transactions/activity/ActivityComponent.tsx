import { memo } from "react";
import { View } from "react-native";
import type { TransactionRecord } from "@/api/useTransactionsApi";
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { displayDate } from "@/utils/dates";
import { activityStyles } from "./activityStyles";

const dateToShow = (sent: string) => displayDate(sent) || sent;

/** One transaction, with the line below it. */
export const ActivityComponent = memo(({ activity }: { activity: TransactionRecord }) => {
  const styles = useStyles(activityStyles);
  const { minusTextLabel, plusTextLabel } = AccessibilityConstants.Common;
  const isDebit = activity["transaction-type"]?.toLowerCase() === AppConstants.transactions.debitType;
  const amount = `$${activity.amount}`;
  return (
    <>
      <View accessible testID="transaction_row" style={styles.row}>
        <View style={styles.details}>
          <Text semiBold style={styles.description}>
            {activity.description}
          </Text>
          <Text style={styles.category}>{activity["category-name"]}</Text>
          <Text sectionTitle style={styles.smallPrint}>
            {activity["account-nickname"] ?? activity["account-name"]}
          </Text>
          <Text sectionTitle style={styles.smallPrint}>
            {dateToShow(activity["transaction-date"])}
          </Text>
        </View>
        <Text accessibilityLabel={`${isDebit ? minusTextLabel : plusTextLabel} ${amount}`} style={styles.amount}>
          {`${isDebit ? "-" : "+"} ${amount}`}
        </Text>
      </View>
      <ListViewItemSeparator />
    </>
  );
});
