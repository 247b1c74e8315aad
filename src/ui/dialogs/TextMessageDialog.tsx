import { MessageConstants } from "@/i18n/MessageConstants";
import { AlertDialog } from "./AlertDialog";

interface TextMessageDialogProps {
  isVisible: boolean;
  buttonText: string;
  onPress: () => void;
}

/** What a subscriber reads before writing to a specialist by text message. */
export const TextMessageDialog = ({ isVisible, buttonText, onPress }: TextMessageDialogProps) => (
  <AlertDialog
    isVisible={isVisible}
    termsAndConditions
    title={MessageConstants.support.topTitle}
    message={MessageConstants.support.smsPopupText}
    isSingleButton
    singleButtonText={buttonText}
    singleButtonAction={onPress}
  />
);
