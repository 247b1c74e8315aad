import { Fragment } from "react";
import { AppConstants } from "@/config/AppConstants";
import { formatDollars } from "@/features/transactions/formatDollars";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { Text } from "@/ui/base/Text";
import { RadioButton } from "@/ui/form/RadioButton";
import { useStyles } from "@/ui/theme/useStyles";
import { Card } from "@/ui/views/Card";
import { ListRow } from "@/ui/views/ListRow";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { alertPreferenceStyles } from "./alertPreferenceStyles";
import { no } from "./alertPreferencesDataSet";
import { type LimitCard, type LimitRow, limitLabel } from "./limitCards";

interface AccountLimitsProps {
  data: LimitCard;
  onSelect: (card: LimitCard) => unknown;
  onRowPress: (row: LimitRow) => void;
}

/** One of the two choices. The selected one shows its limits. */
export function AccountLimits({ data, onSelect, onRowPress }: AccountLimitsProps) {
  const styles = useStyles(alertPreferenceStyles);
  return (
    <Card containerStyle={styles.card}>
      <RadioButton
        multipleRadio
        data={[{ label: data.title, selected: data.isSelected }]}
        styling={styles.radio}
        onSelect={() => onSelect(data)}
      />
      <Text style={styles.description}>{data.description}</Text>
      {data.isSelected &&
        data.accountsList.map((row) => (
          <Fragment key={row.index}>
            <ListViewItemSeparator />
            <ListRow
              last
              testID="limit_row"
              title={limitLabel(row)}
              titleStyle={styles.text}
              mark={
                <Text bold style={styles.text}>
                  {row.active === no ? AppConstants.transactions.alertPrefOff : formatDollars(row["setting-value"])}
                </Text>
              }
              accessibilityHint={AccessibilityConstants.Transactions.accountLimitItemHint}
              onPress={() => onRowPress(row)}
            />
          </Fragment>
        ))}
    </Card>
  );
}
