import { View as PlatformView } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import { getTermsTitle } from "@/services/partnerBranding";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { useStyles } from "@/ui/theme/useStyles";
import { Switch } from "@/ui/views/Switch";
import { BillingFields } from "./BillingFields";
import { commonBillStyles } from "./commonBillStyles";
import { ScanCardBar } from "./ScanCardBar";
import { useManagePaymentLogic } from "./useManagePaymentLogic";

/** Replaces the card or bank account on file, together with the billing address. */
export function ManagePaymentPage(props: PageProps<"ManagePayment">) {
  const styles = useStyles(commonBillStyles);
  const { paymentState: state, payment, address, ...logic } = useManagePaymentLogic(props);
  const { manageBillingAddress, sameAsContact } = MessageConstants.manageAccount.billing;
  const { offSwitchButtonHint, onSwitchButtonHint } = AccessibilityConstants.Common;
  const divider = <View placeholders viewStyle={styles.divider} />;
  return (
    <LoadedPage state={state} onRetry={logic.initialLoad}>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.container}>
        {state.partnerInfoObj && (
          <>
            {payment.isCCSelected && <ScanCardBar onPress={payment.scanCard} />}
            <BillingFields group={payment.group} rows={payment.rows} />
          </>
        )}
        {divider}
        <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.sectionTitle}>
          {manageBillingAddress}
        </Text>
        {divider}
        <PlatformView style={styles.switchRow}>
          <Text style={styles.switchTitle}>{sameAsContact}</Text>
          <Switch
            value={state.isSameAsContact}
            accessibilityLabel={sameAsContact}
            accessibilityHint={state.isSameAsContact ? offSwitchButtonHint : onSwitchButtonHint}
            onValueChange={logic.handleSwitchChange}
          />
        </PlatformView>
        {divider}
        <BillingFields group={address.group} rows={address.rows} />
      </KeyboardAwareScrollView>
      <AlertDialog
        termsAndConditions
        isVisible={state.showTermsAndCondition}
        title={getTermsTitle(false)}
        message={state.htmlContent}
        leftButtonAction={logic.closeTerms}
        rightButtonText={MessageConstants.Common.agreeAndContinue}
        rightButtonAction={logic.handleEFTSave}
      />
    </LoadedPage>
  );
}
