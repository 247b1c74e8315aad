import type { StyleProp, TextStyle } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { contactViaPhone } from "@/utils/links";

/** Stands below the form while an error shows. */
export function ContactSupportLink({ style }: { style: StyleProp<TextStyle> }) {
  const { contactSupport, contactSupportHint } = AccessibilityConstants.login;
  return (
    <Text
      link
      accessibilityRole={AppAccessibilityRole.link}
      accessibilityLabel={contactSupport}
      accessibilityHint={contactSupportHint}
      style={style}
      onPress={() => contactViaPhone(AppConstants.Contact.partnerPhone)}
    >
      {MessageConstants.Login.contactSupport}
    </Text>
  );
}
