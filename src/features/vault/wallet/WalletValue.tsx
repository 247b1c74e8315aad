/*
 * Shows the value of one row of a wallet item, starred out where it is sensitive, with an eye
 * button to reveal it. `maskOf` picks the substitute text and the flag that governs it; the flag's
 * state lives with the caller, which flips it through `onToggle`. Notes take a separate path and
 * are rendered as HTML.
 */
import { TouchableOpacity, View } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { HtmlTheme } from "@/ui/views/HtmlTheme";
import type { Visibility } from "./useViewLostWalletLogic";
import type { WalletViewRow } from "./ViewVault";
import { viewLostWalletStyle } from "./viewLostWalletStyle";

interface WalletValueProps {
  row: WalletViewRow;
  /**
   * Flags belong to a sort of value, not to a row, so rows with the same flag are hidden and
   * revealed together.
   */
  hidden: Record<Visibility, boolean>;
  onToggle: (flag: Visibility) => void;
}

/**
 * Widens the area that reacts to a touch beyond the small icon, without moving the layout.
 */
const roomForFinger = { top: 15, bottom: 15, left: 10, right: 10 };

/** What stands in the place of a hidden value, and the flag that hides it. Four characters leave nothing to star. */
function maskOf({ key, value, encryptValue = "" }: WalletViewRow): { flag: Visibility; text: string } | undefined {
  // The stars are made from the value itself, so a PIN needs no `encryptValue`: "4821" becomes
  // "****".
  if (key === MessageConstants.Common.pin) return { flag: "hidePin", text: "*".repeat(value.length) };
  // Chosen by title, so it comes before the length test below. A date under another title falls
  // through to that test and gets the `hideValue` flag.
  if (key === MessageConstants.Common.dob) return { flag: "hideDOB", text: encryptValue };
  // A row without a mask arrives here with the default "", gets no flag and is shown plainly with
  // no eye.
  return encryptValue.length > 4 ? { flag: "hideValue", text: encryptValue } : undefined;
}

/**
 * The label names what a press will do, not the present state: a hidden PIN gets the "show" text.
 */
function eyeLabel(flag: Visibility, isHidden: boolean) {
  const spoken = AccessibilityConstants.Common;
  if (flag === "hidePin") return isHidden ? spoken.showPinImageButtonLabel : spoken.hidePinImageButtonLabel;
  return isHidden ? spoken.showValueImageButtonLabel : spoken.hideValueImageButtonLabel;
}

export function WalletValue({ row, hidden, onToggle }: WalletValueProps) {
  const styles = useStyles(viewLostWalletStyle);
  // This early return must stay below `useStyles`, since hooks have to run in the same order on
  // each render.
  if (row.key === MessageConstants.Common.notes) {
    return (
      <View accessible>
        <HtmlTheme source={row.value} style={styles.notes} />
      </View>
    );
  }
  const mask = maskOf(row);
  // Testing `mask` here also lets TypeScript accept `mask.text` below wherever `isHidden` is true.
  const isHidden = mask !== undefined && hidden[mask.flag];
  return (
    <View style={styles.line}>
      <Text accessible style={styles.value}>
        {isHidden ? mask.text : row.value}
      </Text>
      {mask && (
        <TouchableOpacity
          style={styles.eye}
          hitSlop={roomForFinger}
          activeOpacity={0.8}
          accessibilityRole={AppAccessibilityRole.imageButton}
          accessibilityLabel={eyeLabel(mask.flag, isHidden)}
          onPress={() => onToggle(mask.flag)}
        >
          <AppThemeIcon
            entypoIcon
            name={isHidden ? Icons.entypoIcon.eye : Icons.entypoIcon.eyeWithLine}
            size={styles.eyeSize}
          />
        </TouchableOpacity>
      )}
    </View>
  );
}
