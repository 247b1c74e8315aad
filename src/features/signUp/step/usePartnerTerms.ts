import { legalDocument } from "@/api/legalDocument";
import { useEnrollmentApi } from "@/api/useEnrollmentApi";
import { hasOwnBrand } from "@/features/signUp/planRules";
import { MessageConstants } from "@/i18n/MessageConstants";
import { notRefused } from "@/screen/accepted";
import { useScreenState } from "@/screen/useScreenState";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { showAlertWithoutTitle } from "@/utils/dialogs";

/** The agreement to the partner's terms, which comes before the password. They are fetched anew each time. */
export function usePartnerTerms(label: string, onAccepted: () => void) {
  const { getTermsAndConditions } = useEnrollmentApi();
  const { state, update, run } = useScreenState({ showTermsAndCondition: false, htmlContent: "" });

  const close = () => update({ showTermsAndCondition: false });

  const onAgreeAndContinue = () => {
    close();
    onAccepted();
  };

  const showTermsCondition = async () => {
    if (hasOwnBrand()) return onAgreeAndContinue();
    const fetchTerms = async () => {
      const answer = notRefused(await getTermsAndConditions(RegistrationStore.accessCode));
      update({ htmlContent: legalDocument(answer, "TermsAndConditions") });
    };
    if (await run(label, fetchTerms, () => showAlertWithoutTitle(MessageConstants.Common.termsError)))
      update({ showTermsAndCondition: true });
  };

  return { ...state, showTermsCondition, onAgreeAndContinue, close };
}

export type PartnerTerms = ReturnType<typeof usePartnerTerms>;
