/*
 * Turns the pending checks of a signed-in user into dialogs, with a fixed order of precedence.
 * `PostLoginChecks` gets state and handlers from its hook during its own render, then lets
 * `dialogOf` choose inside an `Observer`. The first check that applies wins: updated terms, then
 * the identity number, then the disclosure. A later one shows once those before it no longer
 * apply.
 */
import { Observer } from "mobx-react-lite";
import { AppConstants } from "@/app/config/AppConstants";
import { GlobalStore } from "@/app/storage/GlobalStore";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { IdentityNumberModal } from "../IdentityNumberModal";
import { type PostLoginChecksProps, usePostLoginChecks } from "./usePostLoginChecks";

const { large } = AppConstants.maxFontSizeMultiplier;

/** Lies over a signed-in screen and shows one dialog at a time. The business edition's own popup goes before them all. */
export function PostLoginChecks(props: PostLoginChecksProps) {
  // Not in an `observer`: React 19.2 never renews the effect events of such a component.
  const checks = usePostLoginChecks(props);
  // `dialogOf` is called as a plain function so that the observables it reads are tracked by this
  // `Observer`. Rendered as a component of its own, its reads would fall outside the tracking.
  return <Observer>{() => (GlobalStore.showBusinessPopup ? null : dialogOf(checks, props))}</Observer>;
}

function dialogOf(checks: ReturnType<typeof usePostLoginChecks>, props: PostLoginChecksProps) {
  const { baseContainer, Common, htgScan, ssn } = MessageConstants;
  // The text is flag and message in one: an empty or missing text falls through to the next check.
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
}
