import { type ComponentType, useContext } from "react";
import { View as PlatformView } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { onboardingStyles } from "./onboardingStyles";

interface ValuePropProps {
  /** Plays at once and again and again. */
  imageString?: ComponentType;
  title: string;
  text: string;
}

export function ValueProp({ imageString: Animation, title, text }: ValuePropProps) {
  const styles = onboardingStyles(useContext(OrientationContext));
  const { smaller } = AppConstants.maxFontSizeMultiplier;
  return (
    <View sectionBackground enforceChildProperties viewStyle={styles.card}>
      <PlatformView style={styles.animation}>{Animation && <Animation />}</PlatformView>
      <Text
        bold
        sectionHeaderTitle
        accessibilityRole={AppAccessibilityRole.header}
        maxFontSizeMultiplier={smaller}
        style={styles.cardTitle}
      >
        {title}
      </Text>
      <Text sectionTitle maxFontSizeMultiplier={smaller} style={styles.cardText}>
        {text}
      </Text>
    </View>
  );
}
