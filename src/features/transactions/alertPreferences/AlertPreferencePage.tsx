import { FlatList } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RefreshControl } from "@/platform/components/RefreshControl";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { ListRow } from "@/ui/views/ListRow";
import { alertPreferenceStyles } from "./alertPreferenceStyles";
import { type AlertPreferenceItem, yes } from "./alertPreferencesDataSet";
import { withTypeName } from "./limitCards";
import { useAlertPreferenceLogic } from "./useAlertPreferenceLogic";

export function AlertPreferencePage(props: PageProps<"AlertPreference">) {
  const styles = useStyles(alertPreferenceStyles);
  const { alertPreferenceState: state, onItemTap, onRefresh } = useAlertPreferenceLogic(props);

  const drawRow = ({ item }: { item: AlertPreferenceItem }) => {
    const { alertPrefOff, alertPrefOn } = AppConstants.transactions;
    const stateWord = item.off === yes ? alertPrefOff : alertPrefOn;
    return (
      <ListRow
        testID="alert_preference_row"
        title={item["setting-name"]}
        titleStyle={styles.text}
        mark={
          <Text bold style={styles.text}>
            {stateWord}
          </Text>
        }
        accessibilityLabel={stateWord}
        accessibilityHint={withTypeName(
          AccessibilityConstants.Transactions.alertPreferencesListItemHint,
          item["setting-name"],
        )}
        onPress={() => onItemTap(item)}
      />
    );
  };

  return (
    <LoadedPage state={state} onRetry={onRefresh}>
      <FlatList
        data={state.dataSet.getAccountData}
        keyExtractor={(_item, index) => `${index}`}
        renderItem={drawRow}
        contentContainerStyle={styles.list}
        refreshControl={<RefreshControl refreshing={state.isRefreshing} onRefresh={onRefresh} />}
        ListEmptyComponent={<EmptyViewWithTitle title={MessageConstants.transactions.noAccounts} />}
      />
    </LoadedPage>
  );
}
