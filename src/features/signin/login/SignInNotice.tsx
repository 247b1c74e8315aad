/*
 * Sets the legal notice as one flowing text, with four links inside the wording. Tapping a link
 * opens nothing here: the configured address goes to onLink, and the caller decides what to do
 * with it. Messages and addresses are read during the render.
 */
import type { StyleProp, TextStyle } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";

interface SignInNoticeProps {
  styles: { notice: StyleProp<TextStyle>; noticeLink: StyleProp<TextStyle> };
  onLink: (url: string) => void;
}

/** The terms that whoever signs in agrees to. */
export function SignInNotice({ styles, onLink }: SignInNoticeProps) {
  const { Login } = MessageConstants;
  const { corvaneTerms, privacyPolicy, trustCenter, yourPrivacyChoice } = AppConstants.legalUrls;
  // Nested Text rather than a button, so that a link wraps with the words around it.
  const link = (text: string, url: string) => (
    <Text link accessibilityRole={AppAccessibilityRole.link} style={styles.noticeLink} onPress={() => onLink(url)}>
      {text}
    </Text>
  );
  // An app that is neither of the two asked about gets the business wording.
  const brandNotice = ConfigService.isMyCorvaneApp()
    ? Login.myCorvaneNotice
    : ConfigService.isBrightwardApp()
      ? Login.bwdNotice
      : Login.businessNotice;
  return (
    <Text style={styles.notice}>
      <Text bold style={styles.notice}>
        {Login.notice}
      </Text>
      {brandNotice}
      {link(Login.termsOfUse, corvaneTerms)}
      {Login.andOur}
      {link(Login.privacyNotice, privacyPolicy)}
      {`.${Login.websiteInfo}`}
      {link(Login.trustCenter, trustCenter)}
      {Login.and}
      {link(Login.yourPrivacyChoices, yourPrivacyChoice)}.
    </Text>
  );
}
