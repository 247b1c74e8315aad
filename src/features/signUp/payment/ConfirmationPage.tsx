/*
 * Shows the cost of the plan with its explanatory texts before the sign-up goes on. The cost is
 * read from RegistrationStore, while the terms and both tap handlers come from
 * useConfirmationLogic. The terms object is used twice: its processing flag makes the page busy,
 * and the dialog at the end draws the rest from it.
 */
import { hasOwnBrand } from "@/features/signUp/planRules";
import { PartnerTermsDialog } from "@/features/signUp/step/PartnerTermsDialog";
import { StepButton } from "@/features/signUp/step/StepButton";
import { StepPage } from "@/features/signUp/step/StepPage";
import { signUpStyles } from "@/features/signUp/step/signUpStyles";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { SentenceLink } from "@/ui/base/SentenceLink";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { useConfirmationLogic } from "./useConfirmationLogic";

/**
 * The total is printed just as the store holds it, behind a fixed dollar sign: 25 reads as "$25",
 * with no decimals added.
 */
export function ConfirmationPage(props: PageProps<"ConfirmationScreen">) {
  const styles = useStyles(signUpStyles);
  // clickOnTermsOfUse is reachable only where hasOwnBrand holds, as the agreement sentence with
  // its link is left out otherwise. The continue button is there in both cases.
  const { terms, onContinuePress, clickOnTermsOfUse } = useConfirmationLogic(props);
  const { Enrollment } = MessageConstants;
  return (
    <StepPage processing={terms.processing}>
      <Text bold sectionTitle accessibilityRole={AppAccessibilityRole.header} style={styles.heading}>
        {Enrollment.confirmationSubTitle}
      </Text>
      <Text bold style={styles.body}>{`${Enrollment.yourCost}:  $${RegistrationStore.totalCost}`}</Text>
      <Text style={styles.note}>{Enrollment.confirmationText}</Text>
      <Text style={styles.note}>{Enrollment.thankYouText}</Text>
      {hasOwnBrand() && (
        <Text style={styles.note}>
          {Enrollment.register.agreeMessage}
          <SentenceLink title={Enrollment.register.termsOfUse} onPress={clickOnTermsOfUse} />
        </Text>
      )}
      <StepButton
        accessibilityHint={AccessibilityConstants.signUp.confirmation.confirmationButtonHint}
        onPress={onContinuePress}
      />
      <PartnerTermsDialog terms={terms} />
    </StepPage>
  );
}
