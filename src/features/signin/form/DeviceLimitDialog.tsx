/*
 * Tells the user that the device limit is exceeded, in an alert with a single button.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";

interface DeviceLimitDialogProps {
  isVisible: boolean;
  /**
   * The owner has to set isVisible to false in here, as the dialog keeps no state of its own.
   */
  onClose: () => void;
}

export function DeviceLimitDialog({ isVisible, onClose }: DeviceLimitDialogProps) {
  const { exceededHeader, exceededSteps } = MessageConstants.Login;
  return (
    <AlertDialog
      isVisible={isVisible}
      longText
      isSingleButton
      title={exceededHeader}
      message={exceededSteps}
      singleButtonText={MessageConstants.Common.close}
      singleButtonAction={onClose}
    />
  );
}
