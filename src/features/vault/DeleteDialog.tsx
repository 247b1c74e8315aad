import { MessageConstants } from "@/i18n/MessageConstants";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";

interface DeleteDialogProps {
  isVisible: boolean;
  title: string;
  message: string;
  onCancel: () => void;
  onConfirm: () => unknown;
}

/** Asks before something leaves the vault for good. */
export const DeleteDialog = ({ onCancel, onConfirm, ...dialog }: DeleteDialogProps) => (
  <AlertDialog
    {...dialog}
    leftButtonAction={onCancel}
    rightButtonText={MessageConstants.Common.confirmText}
    rightButtonAction={() => onConfirm()}
  />
);
