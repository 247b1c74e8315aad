import { View as PlatformView, ScrollView } from "react-native";
import { PackageBox } from "@/features/billing/packages/PackageBox";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { Button } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { CreditComplianceView } from "@/ui/views/CreditComplianceView";
import { dollars } from "@/utils/dollars";
import { getIconSize } from "@/utils/icons";
import { isPackageMonthly } from "@/utils/packages";
import { BillingInformation } from "./BillingInformation";
import { ChargeConsent } from "./ChargeConsent";
import { servicePaymentStyles } from "./servicePaymentStyles";
import { useServicePaymentLogic } from "./useServicePaymentLogic";

export function ServicePaymentPage(props: PageProps<"ServicePayment">) {
  const styles = useStyles(servicePaymentStyles);
  const logic = useServicePaymentLogic(props);
  const { paymentState: state, costDetails } = logic;
  const { packageDetails } = props.route.params;
  const { service } = MessageConstants.manageAccount;
  const { chargeAccountEnableButtonHint, chargeAccountDisableButtonHint } =
    AccessibilityConstants.ManageAccount.services;

  const amountRow = (label: string, amount: number, bold = false) => (
    <PlatformView accessible style={styles.row}>
      <Text bold={bold} style={styles.label}>
        {label}
      </Text>
      <Text bold={bold} style={styles.text}>
        {dollars(amount)}
      </Text>
    </PlatformView>
  );
  const isMonthly = isPackageMonthly(packageDetails);
  const chargeLabel = isMonthly ? service.newMonthlyCharge : service.newYearlyCharge;

  return (
    <LoadedPage state={state} onRetry={logic.handleInitialLoad}>
      <ScrollView contentContainerStyle={styles.container}>
        {logic.isCreditComplianceView && <CreditComplianceView />}
        <PackageBox look="plain" heading={packageDetails.PackageName} spaceBelow={10}>
          {costDetails.tax > 0 && amountRow(service.planCost, costDetails.cost)}
          {costDetails.tax > 0 && amountRow(service.salesTax, costDetails.tax)}
          {amountRow(chargeLabel, costDetails.newCharge, true)}
        </PackageBox>
        {state.isPellmontUser && <Text style={styles.partnerNote}>{service.pellmontPurchaseMessage}</Text>}
        {!state.isPellmontUser && state.paymentInfo && (
          <>
            <BillingInformation
              billingAddress={logic.billingAddress}
              creditCardNumber={logic.creditCardNumber}
              paymentInfo={state.paymentInfo}
              navigation={props.navigation}
            />
            <ChargeConsent logic={logic} isMonthly={isMonthly} />
          </>
        )}
        <Button
          bold
          buttonPrimary
          noMargin
          disabled={!state.canCharge}
          title={service.chargeAccount}
          titleStyle={styles.buttonText}
          containerStyle={[styles.button, !state.canCharge && styles.dimmed]}
          accessibilityHint={state.canCharge ? chargeAccountEnableButtonHint : chargeAccountDisableButtonHint}
          onPress={logic.chargeAccountForPackages}
        />
        <PlatformView style={styles.footer}>
          <AppThemeIcon
            materialCommunityIcon
            overrideIconColor
            greenPalette
            name={Icons.materialCommunityIcon.lock}
            size={getIconSize(16)}
          />
          <Text greenPalette style={styles.footerText}>
            {service.securePayment}
          </Text>
        </PlatformView>
      </ScrollView>
    </LoadedPage>
  );
}
