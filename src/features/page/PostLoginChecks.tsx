import { observer } from "mobx-react-lite";
import { HtgScanAlert } from "@/features/deviceSecurity/scan/HtgScanAlert";
import { MessageConstants } from "@/i18n/MessageConstants";
import { GlobalStore } from "@/stores/GlobalStore";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { SSNModalPage } from "./SSNModalPage";
import { usePostLoginChecks } from "./usePostLoginChecks";

/**
 * The checks after a sign-in or unlock. They stand beside the pages of the signed-in frame, so none of them takes a check
 * along, and show one dialog at a time. The business edition's own popup goes before them all.
 */
export const PostLoginChecks = observer(() => {
  const checks = usePostLoginChecks();
  if (GlobalStore.showBusinessPopup) return null;
  const { baseContainer, Common, htgScan, ssn } = MessageConstants;
  if (checks.updatedTerms) {
    return (
      <AlertDialog
        isVisible
        termsAndConditions
        title={baseContainer.updatedTermsTitle}
        message={checks.updatedTerms}
        isSingleButton
        singleButtonText={baseContainer.acceptContinue}
        singleButtonAction={checks.acceptTermsAndConditions}
      />
    );
  }
  if (checks.showSSNModal) {
    return (
      <SSNModalPage title={ssn.ssnTitle} draft={checks.numberDraft} SSNFlowCompleted={checks.handleSSNContinueButton} />
    );
  }
  if (checks.showDisclosureDialog) {
    return (
      <AlertDialog
        isVisible
        longText
        title={htgScan.disclosureTitle}
        message={htgScan.disclosureMessage}
        isSingleButton
        singleButtonText={Common.ok}
        singleButtonAction={checks.handleDisclosureDialog}
      />
    );
  }
  return checks.isScanVisible ? <HtgScanAlert scanGood={checks.isScanGood} dismissScan={checks.hideHtgScan} /> : null;
});
