import { View as PlatformView } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { SentenceLink } from "@/ui/base/SentenceLink";
import { Text } from "@/ui/base/Text";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { CheckBox } from "@/ui/form/CheckBox";
import { useStyles } from "@/ui/theme/useStyles";
import { dollars } from "@/utils/dollars";
import { openUrl } from "@/utils/links";
import { servicePaymentStyles } from "./servicePaymentStyles";
import type { ServicePaymentLogic } from "./useServicePaymentLogic";

interface ChargeConsentProps {
  logic: ServicePaymentLogic;
  isMonthly: boolean;
}

export function ChargeConsent({ logic, isMonthly }: ChargeConsentProps) {
  const styles = useStyles(servicePaymentStyles);
  const { paymentState: state, termsTitle } = logic;
  const { Common, LegalDocs, manageAccount } = MessageConstants;
  const { byCheckingThis, and, iUnderstand, untilThisMembership, yearlyUntilThisMembership } = manageAccount.service;
  const spoken = AccessibilityConstants.ManageAccount.services;
  return (
    <PlatformView style={styles.consent}>
      <CheckBox
        isChecked={state.isSelected}
        disabled={state.isPricing} // the new price would take the tick away again
        size={styles.checkBoxSize}
        accessibilityLabel={spoken.checkBoxLabelText}
        accessibilityHint={state.isSelected ? spoken.doNotAgreeTermsHint : spoken.agreeTermsButtonHint}
        onValueChange={logic.setSelection}
      />
      <Text style={styles.sentence}>
        {byCheckingThis}
        {!!termsTitle && <SentenceLink title={termsTitle} onPress={logic.showTermsCondition} />}
        {and}
        <SentenceLink title={LegalDocs.privacyNotice} onPress={() => openUrl(AppConstants.legalUrls.privacyPolicy)} />
        {and + iUnderstand + dollars(logic.costDetails.newCharge)}
        {isMonthly ? untilThisMembership : yearlyUntilThisMembership}
      </Text>
      <AlertDialog
        termsAndConditions
        isVisible={state.showTermsAndCondition}
        title={termsTitle}
        message={state.htmlContent}
        leftButtonAction={logic.closeTerms}
        rightButtonText={Common.agreeAndContinue}
        rightButtonAction={logic.agreeToTerms}
      />
    </PlatformView>
  );
}
