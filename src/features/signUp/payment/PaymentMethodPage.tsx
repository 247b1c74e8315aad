/*
 * Draws the bank account step of the sign-up: a heading, a dimmed HTML message if there is one,
 * the form, a sentence with a link to the terms, and the continue button. Values and actions come
 * from usePaymentMethodLogic, and the page holds no state of its own. The link calls
 * showTerms(true) and the dialog's button showTerms(false); both change the flag that the dialog
 * reads as isVisible.
 */
import { View as PlatformView } from "react-native";
import { RegisterBaseContainer } from "@/features/signUp/step/RegisterBaseContainer";
import { StepButton } from "@/features/signUp/step/StepButton";
import { StepPage } from "@/features/signUp/step/StepPage";
import { signUpStyles } from "@/features/signUp/step/signUpStyles";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { getTermsTitle } from "@/services/partnerBranding";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { SentenceLink } from "@/ui/base/SentenceLink";
import { Text } from "@/ui/base/Text";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { FormFields } from "@/ui/form/FormFields";
import { useStyles } from "@/ui/theme/useStyles";
import { HtmlTheme } from "@/ui/views/HtmlTheme";
import { usePaymentMethodLogic } from "./usePaymentMethodLogic";

/**
 * Goes on a wrapper around the message, so text and any other content of the HTML fade together.
 */
const dimmed = { opacity: 0.5 };
/**
 * A message wrapped in paragraphs would otherwise bring its own space above and below.
 */
const withoutMargins = { p: { marginTop: 0, marginBottom: 0 } };

export function PaymentMethodPage(props: PageProps<"PaymentMethod">) {
  const styles = useStyles(signUpStyles);
  // state.visible stays false after a failed load, so RegisterBaseContainer isn't told that
  // loading has finished and the form doesn't count as ready with empty defaults.
  const { paymentState: state, form, showTerms } = usePaymentMethodLogic(props);
  const { eftPayment, byContinuing, authorizeUse, bankInformation } = MessageConstants.Enrollment.register;
  return (
    <RegisterBaseContainer finishedLoading={state.visible}>
      <StepPage>
        <Text bold sectionTitle accessibilityRole={AppAccessibilityRole.header} style={styles.heading}>
          {eftPayment}
        </Text>
        {!!state.customMessage && (
          <PlatformView style={dimmed}>
            <HtmlTheme source={state.customMessage} style={styles.body} tagsStyles={withoutMargins} />
          </PlatformView>
        )}
        <FormFields form={form} />
        <Text style={styles.note}>
          {byContinuing}
          <SentenceLink title={authorizeUse} onPress={() => showTerms(true)} />
          {bankInformation}
        </Text>
        <StepButton
          accessibilityHint={AccessibilityConstants.signUp.paymentMethod.paymentMethodContinueButtonHint}
          onPress={form.submit}
        />
      </StepPage>
      <AlertDialog
        termsAndConditions
        isSingleButton
        isVisible={state.showTermsAndCondition}
        title={getTermsTitle(true)}
        message={state.htmlContent}
        singleButtonText={MessageConstants.Common.close}
        singleButtonAction={() => showTerms(false)}
      />
    </RegisterBaseContainer>
  );
}
