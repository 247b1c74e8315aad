/*
 * Lists the watched cards or bank accounts, each with a trash icon, and offers to add another. A
 * tap on the icon hands the row to the logic hook, which keeps it in its state; the deletion
 * itself is started from the confirmation dialog. The same state carries the load error, from
 * which the container can call getRows again.
 */
import { ScrollView, View } from "react-native";
import { StopMonitoringDialog } from "@/features/monitoring/monitoringDialogs";
import { getValueToShow } from "@/features/monitoring/rowTexts";
import { TrashButton } from "@/features/monitoring/TrashButton";
import { BaseContainer } from "@/features/page/BaseContainer";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { View as ThemedView } from "@/ui/base/View";
import { Loader } from "@/ui/dialogs/Loader";
import { backArrow } from "@/ui/headers/BackArrow";
import { useHeader } from "@/ui/headers/useHeader";
import { useStyles } from "@/ui/theme/useStyles";
import { getIconSize } from "@/utils/icons";
import { useViewCreditBankAccountLogic } from "./useViewCreditBankAccountLogic";
import { viewCardBankAccountStyles } from "./viewCardBankAccountStyles";

export function ViewCreditBankAccountPage(props: PageProps<"ViewCreditCardBankAccount">) {
  const styles = useStyles(viewCardBankAccountStyles);
  // The state is taken out under a shorter name, and what remains are the handlers, texts and
  // flags.
  const { viewAccountsState: state, ...logic } = useViewCreditBankAccountLogic(props);
  // When canAdd is false, so is `right`, and the header gets no Add button.
  useHeader({
    title: logic.title,
    left: backArrow(() => props.navigation.goBack()),
    right: logic.canAdd && { text: MessageConstants.Common.add, onPress: logic.handleAddButton },
  });
  // Rows are keyed by record ID and value together, because the ID may be absent: two rows without
  // one still differ by their numbers. The list and the dialog both take their text from
  // getValueToShow, so the user confirms the number in the form in which she saw it. Until a row
  // is chosen, the dialog's name is empty.
  return (
    <BaseContainer
      finishedLoading
      hasError={state.hasError}
      errorMessage={state.errorText}
      showErrorButton
      onRefreshCall={logic.getRows}
    >
      <ScrollView contentContainerStyle={styles.container}>
        <View style={styles.list}>
          {logic.rows.map((row) => (
            <View key={`${row.recordId} ${row.value}`}>
              <View style={styles.line}>
                <Text style={styles.value}>{getValueToShow(row)}</Text>
                <TrashButton size={getIconSize(16, 20)} onPress={() => logic.handleDeleteButton(row)} />
              </View>
              <ThemedView placeholders viewStyle={styles.separator} />
            </View>
          ))}
        </View>
      </ScrollView>
      <Loader loaderVisible={logic.processing} />
      <StopMonitoringDialog
        isVisible={state.isDeleteDialogVisible}
        question={logic.deleteQuestion}
        name={state.rowToDelete ? getValueToShow(state.rowToDelete) : ""}
        onCancel={logic.hideDeleteDialog}
        onConfirm={logic.deleteMonitoringData}
      />
    </BaseContainer>
  );
}
