/*
 * Tells the user that registration failed and offers to call the support number or to cancel. It
 * keeps no state: the caller shows and hides it through `isVisible`, and each button runs one of
 * the caller's callbacks.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";

interface RegistrationFailedProps {
  isVisible: boolean;
  /** The support number. */
  phone: string;
  onCancel: () => void;
  onCall: () => void;
}

export function RenderRegistrationFailedAlertDialog({ isVisible, phone, onCancel, onCall }: RegistrationFailedProps) {
  const { Common, Register } = MessageConstants;
  return (
    <AlertDialog
      isVisible={isVisible}
      title={Register.customerSupport}
      message={`${Register.RegistrationFailed} \n ${phone}`}
      leftButtonText={Common.cancel}
      leftButtonAction={onCancel}
      rightButtonText={Common.call}
      rightButtonAction={onCall}
    />
  );
}
