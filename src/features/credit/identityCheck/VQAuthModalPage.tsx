import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import { Button } from "@/ui/base/Button";

/** The bureau's identity check lies over the signed-in frame: it can be left only by its own end. */
export function VQAuthModalPage() {
  const end = () => {
    AccountStore.l3Complete.l3Complete = true;
    AccountStore.disclosureDialog.isFirstCall = true;
    AccountStore.l3Complete.l3Complete = false;
  };
  return (
    <NotAvailableYet>
      <Button buttonPrimary title={MessageConstants.Common.continue} onPress={end} />
    </NotAvailableYet>
  );
}
