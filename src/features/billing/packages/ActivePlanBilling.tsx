/*
 * Tells who pays for the plan held. A plan with a partner's name gets just the "provided by" line;
 * otherwise the billing text and the Pellmont message appear, each only if it applies.
 */
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import type { ChosenPackage } from "./packagePrices";
import { packageStyles } from "./packageStyles";

interface BillingProps {
  item: ChosenPackage;
  billingText?: string;
  partnerId: number;
}

export function ProvidedBy({ partnerName }: { partnerName: string }) {
  const styles = useStyles(packageStyles);
  return (
    <Text subTabTitle style={styles.billing}>
      {MessageConstants.manageAccount.service.providedBy}
      <Text bold subTabTitle>
        {partnerName}
      </Text>
    </Text>
  );
}

/** Who pays for the plan that the subscriber holds, and when. */
export function ActivePlanBilling({ item, billingText, partnerId }: BillingProps) {
  const styles = useStyles(packageStyles);
  // The partner's name comes first: with one, `billingText` and `partnerId` have no effect.
  if (item.PartnerName) return <ProvidedBy partnerName={item.PartnerName} />;
  const isPellmontUser = partnerId === AppConstants.partnerID.pellmontBankPartnerId;
  // A line that doesn't apply is undefined, false or empty. `!!` makes each of these false, which
  // React skips, whereas a bare string may not stand outside a `Text`.
  return [billingText, isPellmontUser && MessageConstants.Services.pellmontBankProtectionPlanMessage].map(
    (line) =>
      !!line && (
        <Text key={line} subTabTitle style={styles.billing}>
          {line}
        </Text>
      ),
  );
}
