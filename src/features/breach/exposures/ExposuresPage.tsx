/*
 * Shows detected and saved breaches as two sections of one scrolling list, with a dialog that
 * confirms the removal of a saved one. Rows, flags and handlers come from the logic hook, and the
 * page holds no state itself. Each section carries its own failure flag, empty text and delete
 * handler, so the shared render functions need not ask which list they are drawing. Pulling down,
 * the notice's button and the retry of `LoadedPage` all end in the same `onRefresh`.
 */
import { SectionList, View } from "react-native";
import { BreachListRow } from "@/features/breach/BreachListRow";
import { RemoveBreachDialog } from "@/features/breach/RemoveBreachDialog";
import { LoadedPage } from "@/features/page/LoadedPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RefreshControl } from "@/platform/components/RefreshControl";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { PageNotice } from "@/ui/views/PageNotice";
import { breachExposuresStyles } from "./breachExposuresStyles";
import { useExposuresLogic } from "./useExposuresLogic";

export function ExposuresPage() {
  const styles = useStyles(breachExposuresStyles);
  const { breachExposureState: state, ...logic } = useExposuresLogic();
  const { Breach } = MessageConstants;
  const { error, tryAgain } = MessageConstants.Common;
  // An undefined list has not arrived, while `[]` has arrived empty. `data` turns both into `[]`,
  // so `hasFailed` must be taken from the state itself. With detected undefined and saved `[]`,
  // the first section shows the error notice and the second its empty view.
  const sections = [
    {
      key: "detected",
      header: Breach.detectedExposures,
      description: Breach.detectedBreachDescription,
      hasFailed: !state.detectedBreachList,
      data: state.detectedBreachList ?? [],
      empty: { title: Breach.detectedEmptyTitle, subtitle: Breach.detectedEmptySubTitle },
      onDeletePress: undefined,
    },
    {
      key: "saved",
      header: Breach.savedSearches,
      description: Breach.saveSearchesDescription,
      hasFailed: !state.savedBreachList,
      data: state.savedBreachList ?? [],
      empty: { title: Breach.saveEmptyTitle },
      onDeletePress: logic.handleDeleteSaveBreach,
    },
  ];
  // What stands in for missing rows belongs in the section footer, because `renderItem` is not
  // called for a section without rows. The description is drawn only above rows, so an empty or
  // failed section goes straight from its title to the footer. `breach_ID` is made a string
  // because list keys must be strings.
  return (
    <LoadedPage state={state} onRetry={logic.onRefresh}>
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
            {/* A list that never arrived must not read as the good news that there is nothing in it. */}
            {section.hasFailed && (
              <PageNotice isInScroller text={error} button={{ title: tryAgain, onPress: logic.onRefresh }} />
            )}
            {!section.hasFailed && section.data.length === 0 && <EmptyViewWithTitle noFlex {...section.empty} />}
          </View>
        )}
      />
      <RemoveBreachDialog
        isVisible={state.deleteDialogVisible}
        organization={state.breachToRemove?.organization ?? ""}
        onCancel={logic.hideDeleteDialog}
        onRemove={logic.deleteSavedBreach}
      />
    </LoadedPage>
  );
}
