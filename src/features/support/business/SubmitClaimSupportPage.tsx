import { TouchableOpacity } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { contactViaPhone } from "@/utils/links";
import { BusinessSupportPage } from "./BusinessSupportPage";
import { businessSupportStyles } from "./businessSupportStyles";
import { useClaimsContact } from "./useClaimsContact";

export function SubmitClaimSupportPage() {
  const styles = useStyles(businessSupportStyles);
  const contact = useClaimsContact();
  const { partnerName, phoneNumber } = contact;
  const { title, subtitle, subtitle1 } = MessageConstants.support.claimSupport;
  return (
    <BusinessSupportPage state={contact} title={title} subtitle={`${subtitle} ${partnerName} ${subtitle1} `}>
      {!!phoneNumber && (
        <TouchableOpacity
          style={styles.callLine}
          accessibilityRole={AppAccessibilityRole.link}
          accessibilityHint={AccessibilityConstants.login.contactSupportHint}
          onPress={() => contactViaPhone(phoneNumber)}
        >
          <Text style={styles.text}>
            {`${MessageConstants.Common.call}  `}
            <Text link style={styles.phoneNumber}>
              {phoneNumber}
            </Text>
          </Text>
        </TouchableOpacity>
      )}
    </BusinessSupportPage>
  );
}
