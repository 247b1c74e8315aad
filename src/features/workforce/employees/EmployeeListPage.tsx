import { FlatList, View } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { ChoiceButton } from "@/features/workforce/ChoiceButton";
import { SectionTitle } from "@/features/workforce/SectionTitle";
import { workforceStyles } from "@/features/workforce/workforceStyles";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { ActionSheet } from "@/ui/dialogs/ActionSheet";
import { useHeader } from "@/ui/headers/useHeader";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { EmployeeRow } from "./EmployeeRow";
import { countLine, statusText } from "./employeeRules";
import { useEmployeeListLogic } from "./useEmployeeListLogic";

export function EmployeeListPage(props: PageProps<"EmployeeLanding">) {
  const styles = useStyles(workforceStyles);
  const { employeeListState: state, ...logic } = useEmployeeListLogic(props);
  const { employeeAccounts: texts, Common } = MessageConstants;
  const spoken = AccessibilityConstants.Employee;
  useHeader({
    right: {
      icon: Icons.materialIcon.add,
      accessibilityLabel: texts.addEmployee,
      accessibilityHint: spoken.addButtonHint,
      disabled: !state.finishedLoading || state.hasError, // the free seats aren't known
      onPress: logic.handleAddTap,
    },
  });
  return (
    <LoadedPage state={state} onRetry={logic.reload}>
      <FlatList
        data={logic.sortedEmployees}
        keyExtractor={({ EmployeeId }) => EmployeeId}
        renderItem={({ item }) => <EmployeeRow employee={item} onPress={logic.handleEmployeeTap} />}
        ItemSeparatorComponent={ListViewItemSeparator}
        contentContainerStyle={[styles.page, styles.wholePage]}
        ListHeaderComponent={
          <>
            <SectionTitle>{countLine(state)}</SectionTitle>
            <View style={styles.ends}>
              <ChoiceButton
                caption={Common.filterBy}
                text={statusText(state.filter)}
                accessibilityHint={spoken.filterButtonHint}
                testID="employee_filter"
                onPress={logic.handleFilterTap}
              />
              <ChoiceButton
                sorts
                text={texts[state.order]}
                accessibilityHint={spoken.sortButtonHint}
                testID="employee_sort"
                onPress={logic.handleSortTap}
              />
            </View>
            <ListViewItemSeparator />
          </>
        }
        // With a filter the count line says it.
        ListEmptyComponent={state.filter ? null : <EmptyViewWithTitle title={texts.noRecordFound} />}
      />
      <ActionSheet {...logic.sheet} />
    </LoadedPage>
  );
}
