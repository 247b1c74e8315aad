/*
 * Lays out the monitoring detail form: a header with back and save, one block per row, and the
 * loader and dialogs above them. All state and actions come from a single logic object, which is
 * also handed to each block, so a tap in a block and the dialog it opens work on the same state.
 */
import { RefusalDialog, StopMonitoringDialog } from "@/features/monitoring/monitoringDialogs";
import { BaseContainer } from "@/features/page/BaseContainer";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import type { PageProps } from "@/tables/routes";
import { Loader } from "@/ui/dialogs/Loader";
import { backArrow } from "@/ui/headers/BackArrow";
import { useHeader } from "@/ui/headers/useHeader";
import { useStyles } from "@/ui/theme/useStyles";
import { DetailBlock } from "./DetailBlock";
import { monitoringDetailStyle } from "./monitoringDetailStyle";
import { useMonitoringDetailLogic } from "./useMonitoringDetailLogic";

export function MonitoringDetailPage(props: PageProps<"MonitoringDetail">) {
  const styles = useStyles(monitoringDetailStyle);
  const logic = useMonitoringDetailLogic(props);
  // Can be undefined while no delete is being asked about, which is why the dialog's question and
  // name fall back to empty texts.
  const { toDelete } = logic.monitoringDetailState;
  useHeader({
    title: logic.title,
    left: backArrow(logic.handleBackButton),
    right: {
      text: MessageConstants.Common.save,
      accessibilityLabel: AccessibilityConstants.Common.saveHeaderButtonLabel,
      accessibilityHint: AccessibilityConstants.Vault.saveHeaderButtonHint,
      onPress: logic.handleSaveButton,
    },
  });
  // With "handled", a tap on an eye or trash icon works while the keyboard is open; by default the
  // first tap would only close the keyboard.
  return (
    <BaseContainer finishedLoading>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.container}>
        {logic.rows.map((detail) => (
          <DetailBlock key={detail.id} detail={detail} logic={logic} />
        ))}
      </KeyboardAwareScrollView>
      <Loader loaderVisible={logic.processing} />
      <StopMonitoringDialog
        isVisible={logic.isDeleteDialogVisible}
        question={toDelete?.detail.kind?.deleteQuestion ?? ""}
        name={toDelete?.name ?? ""}
        onCancel={logic.hideDeleteDialog}
        onConfirm={logic.deleteMonitoringData}
      />
      <RefusalDialog message={logic.refusalText} onClose={logic.hideErrorDialog} />
    </BaseContainer>
  );
}
