import { MessageConstants } from "@/i18n/MessageConstants";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { FontCap } from "@/ui/theme/FontCap";

interface RemoveBreachDialogProps {
  isVisible: boolean;
  organization: string;
  onCancel: () => void;
  onRemove: () => void;
}

export function RemoveBreachDialog({ isVisible, organization, onCancel, onRemove }: RemoveBreachDialogProps) {
  const { removeBreach, remove, fromSavedSearches } = MessageConstants.Breach;
  return (
    <FontCap size="medium">
      <AlertDialog
        isVisible={isVisible}
        title={removeBreach}
        message={`${remove} "${organization}" ${fromSavedSearches}?`}
        leftButtonAction={onCancel}
        rightButtonText={remove}
        rightButtonAction={onRemove}
      />
    </FontCap>
  );
}
