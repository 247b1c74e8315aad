import type { ComponentType } from "react";
import { View as PlatformView } from "react-native";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { onboardingStyles } from "./onboardingStyles";

interface ValuePropProps {
  /** Plays at once and again and again. */
  imageString: ComponentType;
  title: string;
  text: string;
}

export function ValueProp({ imageString: Animation, title, text }: ValuePropProps) {
  const styles = useStyles(onboardingStyles);
  return (
    <View sectionBackground enforceChildProperties viewStyle={styles.card}>
      <PlatformView style={styles.animation}>
        <Animation />
      </PlatformView>
      <FontCap size="smaller">
        <Text bold sectionHeaderTitle accessibilityRole={AppAccessibilityRole.header} style={styles.cardTitle}>
          {title}
        </Text>
        <Text sectionTitle style={styles.cardText}>
          {text}
        </Text>
      </FontCap>
    </View>
  );
}
