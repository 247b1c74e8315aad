import { observer } from "mobx-react-lite";
import { AppConstants } from "@/app/config/AppConstants";
import { GlobalStore } from "@/app/storage/GlobalStore";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { IdentityNumberModal } from "../IdentityNumberModal";
import { type PostLoginChecksProps, usePostLoginChecks } from "./usePostLoginChecks";

const { large } = AppConstants.maxFontSizeMultiplier;

/** Lies over a signed-in screen and shows one dialog at a time. The business edition's own popup goes before them all. */
export const PostLoginChecks = observer((props: PostLoginChecksProps) => {
  const checks = usePostLoginChecks(props);
  const { baseContainer, Common, htgScan, ssn } = MessageConstants;

  if (GlobalStore.showBusinessPopup) return null;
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
        maxFontSizeMultiplier={large}
      />
    );
  }
  if (checks.showSSNModal) {
    return (
      <IdentityNumberModal
        title={ssn.ssnTitle}
        showConfirmSSN={props.showConfirmSSN}
        showSINFlow={props.showSINFlow}
        SSNFlowCompleted={checks.handleSSNContinueButton}
      />
    );
  }
  if (!checks.showDisclosureDialog) return null;
  return (
    <AlertDialog
      isVisible
      longText
      title={htgScan.disclosureTitle}
      message={htgScan.disclosureMessage}
      isSingleButton
      singleButtonText={Common.ok}
      singleButtonAction={checks.handleDisclosureDialog}
      maxFontSizeMultiplier={large}
    />
  );
});
