/*
 * Shows how strong the typed password is: a verdict, a bar and a description that a link unfolds.
 * The password comes from the form's texts, `getPasswordStrength` judges it on each render, and
 * the sole state kept here is whether the description is open.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View as PlatformView, TouchableOpacity } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { useStyles } from "@/ui/theme/useStyles";
import type { PasswordTexts } from "./passwordDetailFields";
import { passwordDetailStyles } from "./passwordDetailStyles";
import { getPasswordStrength } from "./passwordTools";

/**
 * The level at which the bar is full. Levels have no upper end, so the width is capped: 16 fills
 * 25%, 64 and anything above fill 100%.
 */
const fullLevel = 64;

/**
 * The password is read from `texts` inside the observed function, so with observable texts a
 * keystroke renders the meter again without help from the parent.
 */
export const StrengthMeter = observer(({ texts: { websitePassword } }: { texts: PasswordTexts }) => {
  const styles = useStyles(passwordDetailStyles);
  const [showDescription, setShowDescription] = useState(false);
  // Has to stay below the hooks, which React needs in the same order on every render.
  if (websitePassword === "") return null;
  const { level, message, description, isRedColor } = getPasswordStrength(websitePassword);
  // Spread into both the verdict and the bar, so that their colours can't differ.
  const palette = isRedColor ? { redPalette: true } : { greenPalette: true };
  const { passwordStrength, showLess } = MessageConstants.Vault.vaultPassword;
  const { showLessLabel, showMoreLabel } = AccessibilityConstants.Vault;
  return (
    <PlatformView style={styles.meter}>
      <PlatformView style={styles.spreadLine}>
        <Text semiBold style={styles.label}>
          {passwordStrength.toUpperCase()}
        </Text>
        <TouchableOpacity
          style={styles.meterLink}
          accessibilityRole={AppAccessibilityRole.button}
          accessibilityLabel={showDescription ? showLessLabel : showMoreLabel}
          onPress={() => setShowDescription(!showDescription)}
        >
          <Text link style={styles.label}>
            {`${showDescription ? showLess : MessageConstants.Common.showMore} >`}
          </Text>
        </TouchableOpacity>
      </PlatformView>
      <Text {...palette} semiBold style={styles.text}>
        {message}
      </Text>
      <View placeholders enforceChildProperties viewStyle={styles.track}>
        <View {...palette} override viewStyle={{ flex: 1, width: `${Math.min(level / fullLevel, 1) * 100}%` }} />
      </View>
      {showDescription && <Text style={styles.label}>{description}</Text>}
    </PlatformView>
  );
});
