import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { Container } from "@/ui/base/Container";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { SpinnerView } from "@/ui/views/SpinnerView";
import { useSSODetailsLogic } from "./useSSODetailsLogic";

/** Stands while the user signs on at the partner's, in a browser over the app. The header's arrow always leads back. */
export function SSODetailsPage(props: PageProps<"SSOPage">) {
  const { ssoState, onAgreeAndContinue } = useSSODetailsLogic(props);
  const { termsAndConditions, agreeAndContinue } = MessageConstants.Common;
  return (
    <Container screenBackground>
      <SpinnerView centred />
      <AlertDialog
        isVisible={ssoState.showTermsAndCondition}
        termsAndConditions
        isSingleButton
        title={termsAndConditions}
        message={ssoState.htmlContent}
        singleButtonText={agreeAndContinue}
        singleButtonAction={onAgreeAndContinue}
      />
    </Container>
  );
}
