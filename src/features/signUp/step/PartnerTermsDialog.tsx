import { MessageConstants } from "@/i18n/MessageConstants";
import { getTermsTitle } from "@/services/partnerBranding";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import type { PartnerTerms } from "./usePartnerTerms";

export const PartnerTermsDialog = ({ terms }: { terms: PartnerTerms }) => (
  <AlertDialog
    termsAndConditions
    isVisible={terms.showTermsAndCondition}
    title={getTermsTitle(true)}
    message={terms.htmlContent}
    leftButtonAction={terms.close}
    rightButtonText={MessageConstants.Common.agreeAndContinue}
    rightButtonAction={terms.onAgreeAndContinue}
  />
);
