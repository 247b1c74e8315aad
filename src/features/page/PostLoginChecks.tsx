import { observer } from "mobx-react-lite";
import { L3DialogPage } from "@/features/credit/identityCheck/L3DialogPage";
import { HtgScanAlert } from "@/features/deviceSecurity/scan/HtgScanAlert";
import { MessageConstants } from "@/i18n/MessageConstants";
import { GlobalStore } from "@/stores/GlobalStore";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { SSNModalPage } from "./SSNModalPage";
import { type PostLoginChecksProps, useBaseContainerLogic } from "./useBaseContainerLogic";

/** Lies over a signed-in screen and shows one dialog at a time. The business edition's own popup goes before them all. */
export const PostLoginChecks = observer((props: PostLoginChecksProps) => {
  const checks = useBaseContainerLogic(props);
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
      <SSNModalPage
        title={ssn.ssnTitle}
        showConfirmSSN={props.showConfirmSSN}
        showSINFlow={props.showSINFlow}
        SSNFlowCompleted={checks.handleSSNContinueButton}
      />
    );
  }
  if (checks.showL3Modal) {
    return (
      <L3DialogPage
        isAlertDetailFlow={props.isFromAlertDetail}
        isFromCreditFlow={props.isFromCreditFlow}
        isVQCreditUser={props.isVQCreditUser}
        ssnValue={props.ssnValue || "0"}
        dobValue={props.dobValue ?? ""}
        l3FlowCompleted={() => {
          checks.hideL3Modal();
          props.l3FlowCompleted?.();
        }}
        dismissL3Flow={(retry) => {
          checks.hideL3Modal();
          props.dismissL3Flow?.(retry);
        }}
      />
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
