import { View as PlatformView } from "react-native";
import type { PaymentInfo } from "@/api/billingRequests";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { Navigation } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { useStyles } from "@/ui/theme/useStyles";
import { servicePaymentStyles } from "./servicePaymentStyles";

interface BillingInformationProps {
  billingAddress: string;
  creditCardNumber: string;
  paymentInfo: PaymentInfo;
  navigation: Pick<Navigation, "navigate">;
}

/** What will be charged, with the way to change it. */
export function BillingInformation({
  billingAddress,
  creditCardNumber,
  paymentInfo,
  navigation,
}: BillingInformationProps) {
  const styles = useStyles(servicePaymentStyles);
  const { billingInfo, add, changeBillingInfo } = MessageConstants.manageAccount.service;
  const { addBillingButtonHint, changeBillingButtonHint } = AccessibilityConstants.ManageAccount.services;
  return (
    <PlatformView style={styles.billing}>
      <PlatformView style={styles.row}>
        <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.heading}>
          {billingInfo}
        </Text>
        <TextLink
          title={paymentInfo.billingAddress ? changeBillingInfo : add}
          accessibilityHint={paymentInfo.billingAddress ? changeBillingButtonHint : addBillingButtonHint}
          containerStyle={styles.link}
          onPress={() => navigation.navigate("ManagePayment", { paymentInfo })}
        />
      </PlatformView>
      <Text style={styles.text}>{creditCardNumber}</Text>
      <Text style={styles.text}>{billingAddress}</Text>
    </PlatformView>
  );
}
