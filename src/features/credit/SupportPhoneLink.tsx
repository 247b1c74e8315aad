/*
 * Draws the partner's number from `AccountStore` as pressable text with the link role, to be set
 * inside other text. Only the shown text goes through `unbroken`; the label and the call get the
 * number as stored.
 */
import type { StyleProp, TextStyle } from "react-native";
import { AccountStore } from "@/stores/AccountStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { contactViaPhone } from "@/utils/links";
import { unbroken } from "@/utils/phoneNumbers";

/** The partner's support number within a sentence. A tap dials it. */
export function SupportPhoneLink({ style }: { style: StyleProp<TextStyle> }) {
  const phone = AccountStore.partnerPhone;
  // A missing or empty number draws nothing, so the sentence around it closes up.
  if (!phone) return null;
  return (
    <Text
      sectionHeaderTitle
      accessibilityRole={AppAccessibilityRole.link}
      accessibilityLabel={phone}
      style={style}
      onPress={() => contactViaPhone(phone)}
    >
      {unbroken(phone)}
    </Text>
  );
}
