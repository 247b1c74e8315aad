import { DeleteDialog } from "@/features/vault/DeleteDialog";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";

interface StopMonitoringDialogProps {
  isVisible: boolean;
  question: string;
  /** What would no longer be watched. A number comes masked. */
  name: string;
  onCancel: () => void;
  onConfirm: () => unknown;
}

export const StopMonitoringDialog = ({ question, name, ...dialog }: StopMonitoringDialogProps) => (
  <DeleteDialog {...dialog} title={MessageConstants.Vault.monitored.deleteMonitor} message={`${question} ${name}?`} />
);

/** Tells why nothing was saved. It is open while there is a message. */
export const RefusalDialog = ({ message, onClose }: { message: string; onClose: () => void }) => (
  <AlertDialog isSingleButton isVisible={message !== ""} message={message} singleButtonAction={onClose} />
);
