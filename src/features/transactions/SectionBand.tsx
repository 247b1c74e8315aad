import type { ReactNode } from "react";
import { TouchableOpacity } from "react-native";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { leastTouchSize } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";

interface SectionBandProps {
  title: string;
  /** At the right end; in a line of its own where both don't fit. */
  button?: false | { text: string; icon: ReactNode; hint: string; onPress: () => void };
}

/** The heading over a list, across the whole page. */
export function SectionBand({ title, button }: SectionBandProps) {
  const styles = useStyles(sectionBandStyles);
  return (
    <View sectionBackground enforceChildProperties viewStyle={styles.band}>
      <Text bold sectionTitle accessibilityRole={AppAccessibilityRole.header} style={styles.title}>
        {title}
      </Text>
      {button && (
        <TouchableOpacity
          accessibilityRole={AppAccessibilityRole.button}
          accessibilityLabel={button.text}
          accessibilityHint={button.hint}
          style={styles.button}
          onPress={() => button.onPress()}
        >
          <Text style={styles.text}>{button.text}</Text>
          {button.icon}
        </TouchableOpacity>
      )}
    </View>
  );
}

function sectionBandStyles({ isLandscape, pageMargin, scaleX, scaleFont }: OrientationContextProperties) {
  const line = { flexDirection: "row", alignItems: "center", minHeight: leastTouchSize } as const;
  const text = { fontSize: scaleFont(isLandscape ? 16 : 14) };
  return {
    band: { ...line, flexWrap: "wrap", alignContent: "center", columnGap: scaleX(10), paddingHorizontal: pageMargin },
    title: { ...text, flexGrow: 1, paddingVertical: 5 },
    button: { ...line, columnGap: scaleX(5) },
    text,
  } as const;
}
