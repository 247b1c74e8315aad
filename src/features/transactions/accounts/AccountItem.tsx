import { View } from "react-native";
import type { FinancialAccount } from "@/api/useTransactionsApi";
import { accountLabel } from "@/features/transactions/accountLabel";
import { formatDollars } from "@/features/transactions/formatDollars";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { ListRow } from "@/ui/views/ListRow";
import { accountStyles } from "./accountStyles";

interface AccountItemProps {
  accountItem: FinancialAccount;
  /** Makes the row a button, with an arrow. */
  showAccountDetails?: (account: FinancialAccount) => void;
  /** Leaves out the balance. */
  isDeleteAccountsPage?: boolean;
}

export function AccountItem({ accountItem, showAccountDetails, isDeleteAccountsPage }: AccountItemProps) {
  const styles = useStyles(accountStyles);
  const { isDisconnected } = accountItem;
  return (
    <View style={styles.row}>
      <ListRow
        last
        testID="account_row"
        title={accountLabel(accountItem)}
        titleStyle={styles.name}
        mark={
          !isDeleteAccountsPage && (
            <Text bold redPalette={isDisconnected} sectionTitle={!isDisconnected} style={styles.balance}>
              {isDisconnected
                ? MessageConstants.transactions.disconnected
                : formatDollars(accountItem["account-balance"])}
            </Text>
          )
        }
        accessibilityHint={showAccountDetails && AccessibilityConstants.Transactions.accountItemHint}
        onPress={showAccountDetails && (() => showAccountDetails(accountItem))}
      />
    </View>
  );
}
