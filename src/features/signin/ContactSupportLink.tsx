/*
 * Draws one localised text link and, when pressed, hands the partner phone number from the app's
 * constants to `contactViaPhone`. It keeps no state: whoever renders it decides when it appears
 * and supplies the text style.
 */
import type { StyleProp, TextStyle } from "react-native";
import { AppConstants } from "@/app/config/AppConstants";
import { contactViaPhone } from "@/app/utils/links";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import { AppAccessibilityRole } from "@/ui/tables/AppAccessibilityRole";

/** Stands below the form while an error shows. */
export function ContactSupportLink({ style }: { style: StyleProp<TextStyle> }) {
  // Read while rendering, not once at module load, so a re-render picks up the current spoken
  // texts.
  const { contactSupport, contactSupportHint } = AccessibilityConstants.login;
  return (
    <Text
      link
      accessibilityRole={AppAccessibilityRole.link}
      accessibilityLabel={contactSupport}
      accessibilityHint={contactSupportHint}
      maxFontSizeMultiplier={AppConstants.maxFontSizeMultiplier.large}
      style={style}
      onPress={() => contactViaPhone(AppConstants.Contact.partnerPhone)}
    >
      {MessageConstants.Login.contactSupport}
    </Text>
  );
}
