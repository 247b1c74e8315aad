import { memo } from "react";
import { FlatList, TouchableOpacity, View } from "react-native";
import { AlertStatusComponent } from "@/features/alerts/AlertStatusComponent";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RefreshControl } from "@/platform/components/RefreshControl";
import { shrinkToFit } from "@/platform/shrinkToFit";
import { AccountStore } from "@/stores/AccountStore";
import type { AlertItem } from "@/stores/AlertStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { ActionSheet } from "@/ui/dialogs/ActionSheet";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { PageNotice } from "@/ui/views/PageNotice";
import { getIconSize } from "@/utils/icons";
import { alertListStyles } from "./alertListStyles";
import { bucketsOf, subTabs } from "./subTabs";
import { CANCEL_INDEX, useAlertListLogic } from "./useAlertListLogic";

/** The new and the archived alerts, or the open and the resolved cases. */
export function AlertListPage({ isAlert }: { isAlert: boolean }) {
  const styles = useStyles(alertListStyles);
  const { alertListPageState: state, filterCategory, ...logic } = useAlertListLogic({ isAlert });
  const { Alerts, Common } = MessageConstants;
  const spoken = AccessibilityConstants.Alerts;
  return (
    <LoadedPage state={state} onRetry={logic.onRefresh}>
      <View style={styles.bars}>
        <FontCap size={AccountStore.isEnglishLanguageSelected ? "large" : "smaller"}>
          <View role="tablist" style={styles.subNavViewStyle}>
            {bucketsOf(isAlert).map((bucket) => {
              const isSelected = bucket === state.bucket;
              return (
                <TouchableOpacity
                  key={bucket}
                  accessibilityRole={AppAccessibilityRole.tab}
                  accessibilityHint={spoken[subTabs[bucket].hint]}
                  aria-selected={isSelected}
                  style={styles.subTab}
                  onPress={() => logic.handleSubTabTap(bucket)}
                >
                  <Text
                    ref={shrinkToFit}
                    numberOfLines={1}
                    bold={isSelected}
                    sectionTitle={isSelected}
                    subTabTitle={!isSelected}
                    style={styles.title}
                  >
                    {Alerts[subTabs[bucket].title]}
                  </Text>
                </TouchableOpacity>
              );
            })}
          </View>
        </FontCap>
        {state.isFilterToBeShown && (
          <TouchableOpacity
            accessibilityRole={AppAccessibilityRole.button}
            accessibilityLabel={
              filterCategory === Common.all
                ? spoken.filterAllTextLabel
                : spoken.filterCategoryTextLabel + filterCategory
            }
            accessibilityHint={spoken.filterTextHint}
            style={styles.filterViewStyle}
            onPress={logic.handleActionSheetDisplay}
          >
            <Text subTabTitle style={styles.filterHeader}>
              {Common.filterBy}
              <Text semiBold link style={styles.filterCategory}>
                {filterCategory}
              </Text>
            </Text>
            <AppThemeIcon
              materialIcon
              overrideIconColor
              link
              name={Icons.materialIcon.keyboardArrowDown}
              size={getIconSize(22, 30)}
            />
          </TouchableOpacity>
        )}
      </View>
      <ListViewItemSeparator />
      <FlatList
        // Other rows begin at the top.
        key={`${state.bucket} ${filterCategory}`}
        data={state.objectsToShow}
        keyExtractor={(_alert, index) => `${index}`}
        renderItem={({ item }) => <AlertRow alert={item} isAlert={isAlert} onPress={logic.handleAlertSelection} />}
        contentContainerStyle={styles.rows}
        refreshControl={<RefreshControl refreshing={state.isRefreshing} onRefresh={logic.onRefresh} />}
        ListHeaderComponent={
          state.hasFetchFailed && state.objectsToShow.length > 0 ? (
            <View style={styles.failure}>
              <Text subTabTitle accessibilityLiveRegion="polite" style={styles.failureText}>
                {Alerts.errorText}
              </Text>
              <TextLink title={Common.tryAgain} onPress={logic.onRefresh} />
            </View>
          ) : null
        }
        ListEmptyComponent={
          state.hasFetchFailed ? (
            <PageNotice
              isInScroller
              text={Alerts.errorText}
              button={{ title: Common.tryAgain, onPress: logic.onRefresh }}
            />
          ) : (
            <EmptyViewWithTitle title={state.emptyMessage} />
          )
        }
      />
      <ActionSheet
        showActionSheet={state.showCategoryActionSheet}
        title={Alerts.selectCategory}
        options={logic.sheetOptions}
        optionHint={spoken.filterActionSheetHint}
        cancelButtonIndex={CANCEL_INDEX}
        onPress={logic.handleActionSheetAction}
      />
    </LoadedPage>
  );
}

interface AlertRowProps {
  alert: AlertItem;
  isAlert: boolean;
  onPress: (alert: AlertItem) => void;
}

const AlertRow = memo(({ alert, isAlert, onPress }: AlertRowProps) => {
  const { Alerts, Common } = AccessibilityConstants;
  return (
    <>
      <TouchableOpacity
        accessibilityRole={AppAccessibilityRole.button}
        accessibilityHint={Alerts.statusRowTextHint + (isAlert ? Common.alertTextLabel : Common.caseTextLabel)}
        testID="alert_row"
        onPress={() => onPress(alert)}
      >
        <AlertStatusComponent selectedAlert={alert} isAlert={isAlert} />
      </TouchableOpacity>
      <ListViewItemSeparator />
    </>
  );
});
