/*
 * Draws an underlined link that starts a phone contact with the number from AppConstants. It has
 * no condition of its own: the two sign-in pages mount it only while their errorMessage isn't
 * empty.
 */
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { TextLink } from "@/ui/base/TextLink";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { contactViaPhone } from "@/utils/links";

/**
 * Without "as const", "underline" would widen to string, which React Native's type for
 * textDecorationLine doesn't accept.
 */
const supportLinkStyles = ({ scaleY, scaleFont }: OrientationContextProperties) =>
  ({ area: { marginTop: scaleY(10) }, title: { fontSize: scaleFont(12), textDecorationLine: "underline" } }) as const;

/** Stands below the form while an error shows. */
export function ContactSupportLink() {
  const styles = useStyles(supportLinkStyles);
  const { contactSupport, contactSupportHint } = AccessibilityConstants.login;
  return (
    <TextLink
      title={MessageConstants.Login.contactSupport}
      accessibilityLabel={contactSupport}
      accessibilityHint={contactSupportHint}
      align="left"
      titleStyle={styles.title}
      containerStyle={styles.area}
      onPress={() => contactViaPhone(AppConstants.Contact.partnerPhone)}
    />
  );
}
