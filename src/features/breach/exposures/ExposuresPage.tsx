import { SectionList, View } from "react-native";
import { BreachListRow } from "@/features/breach/BreachListRow";
import { RemoveBreachDialog } from "@/features/breach/RemoveBreachDialog";
import { BaseContainer } from "@/features/page/BaseContainer";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RefreshControl } from "@/platform/components/RefreshControl";
import type { BreachRow } from "@/stores/BreachStore";
import { Text } from "@/ui/base/Text";
import { Loader } from "@/ui/dialogs/Loader";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitleSubTitle } from "@/ui/views/EmptyViewWithTitleSubTitle";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { breachExposuresStyles } from "./breachExposuresStyles";
import { useExposuresLogic } from "./useExposuresLogic";

/** A list that never arrived must not read as the good news that there is nothing in it. */
const rowsOr = (rows: BreachRow[] | undefined, title: string, subtitle = "") => ({
  data: rows ?? [],
  empty: rows ? { title, subtitle } : { title: MessageConstants.Common.error, subtitle: "" },
});

export function ExposuresPage() {
  const styles = useStyles(breachExposuresStyles);
  const { breachExposureState: state, ...logic } = useExposuresLogic();
  const { Breach } = MessageConstants;
  const sections = [
    {
      key: "detected",
      header: Breach.detectedExposures,
      description: Breach.detectedBreachDescription,
      ...rowsOr(state.detectedBreachList, Breach.detectedEmptyTitle, Breach.detectedEmptySubTitle),
      onDeletePress: undefined,
    },
    {
      key: "saved",
      header: Breach.savedSearches,
      description: Breach.saveSearchesDescription,
      ...rowsOr(state.savedBreachList, Breach.saveEmptyTitle),
      onDeletePress: logic.handleDeleteSaveBreach,
    },
  ];
  return (
    <BaseContainer finishedLoading={state.finishedLoading}>
      <SectionList
        sections={sections}
        keyExtractor={({ breach_ID }) => `${breach_ID}`}
        stickySectionHeadersEnabled={false}
        contentContainerStyle={styles.list}
        refreshControl={<RefreshControl refreshing={state.isRefreshing} onRefresh={logic.onRefresh} />}
        ItemSeparatorComponent={ListViewItemSeparator}
        renderSectionHeader={({ section }) => (
          <View accessible style={styles.sectionHead}>
            <Text bold sectionHeaderTitle accessibilityLabel={`${section.header}, `} style={styles.header}>
              {section.header}
            </Text>
            {section.data.length > 0 && <Text style={styles.description}>{section.description}</Text>}
          </View>
        )}
        renderItem={({ item, section }) => (
          <BreachListRow breach={item} onPress={logic.handleBreachDetails} onDeletePress={section.onDeletePress} />
        )}
        renderSectionFooter={({ section }) => (
          <View style={styles.sectionEnd}>
            {section.data.length === 0 && <EmptyViewWithTitleSubTitle {...section.empty} />}
          </View>
        )}
      />
      <RemoveBreachDialog
        isVisible={state.deleteDialogVisible}
        organization={state.breachToRemove?.organization ?? ""}
        onCancel={logic.hideDeleteDialog}
        onRemove={logic.deleteSavedBreach}
      />
      <Loader loaderVisible={state.processing} />
    </BaseContainer>
  );
}
