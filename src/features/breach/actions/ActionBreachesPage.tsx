import { SectionList, View } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RefreshControl } from "@/platform/components/RefreshControl";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { ActionComponent } from "./ActionComponent";
import { breachActionStyles } from "./breachActionStyles";
import { useActionBreachesLogic } from "./useActionBreachesLogic";

export function ActionBreachesPage() {
  const styles = useStyles(breachActionStyles);
  const { breachActionState: state, showInfoView, onRefresh } = useActionBreachesLogic();
  const { Breach } = MessageConstants;
  const sections = [
    {
      key: "open",
      title: `${Breach.openActions} (${state.openCount})`,
      titleStyle: styles.heading,
      subText: Breach.openActionSubText,
      data: state.actionToDoArray,
      onPress: showInfoView,
    },
    {
      key: "completed",
      title: Breach.actionsCompleteTitle,
      titleStyle: styles.actionHeaderTitle,
      data: state.actionCompletedArray,
    },
  ];
  return (
    <LoadedPage state={state} onRetry={onRefresh}>
      <SectionList
        sections={sections.some(({ data }) => data.length > 0) ? sections : []}
        keyExtractor={({ action }) => `${action.id}`}
        stickySectionHeadersEnabled={false}
        contentContainerStyle={styles.container}
        refreshControl={<RefreshControl refreshing={state.isRefreshing} onRefresh={onRefresh} />}
        ListEmptyComponent={<EmptyViewWithTitle title={Breach.emptyBreachTitle} subtitle={Breach.emptyBreachAction} />}
        renderSectionHeader={({ section }) => (
          <View>
            <Text bold accessibilityRole={AppAccessibilityRole.header} style={section.titleStyle}>
              {section.title}
            </Text>
            {!!section.subText && <Text style={styles.subText}>{section.subText}</Text>}
            <ListViewItemSeparator />
          </View>
        )}
        renderItem={({ item, section }) => <ActionComponent entry={item} onPress={section.onPress} />}
      />
    </LoadedPage>
  );
}
