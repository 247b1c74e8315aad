import { ScrollView, TouchableOpacity } from "react-native";
import { AccountStore } from "@/stores/AccountStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { leastTouchSize } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { FontCap } from "@/ui/theme/FontCap";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";

export interface SubTab {
  title: string;
  accessibilityLabel: string;
}

interface CustomSubTabsProps {
  data: SubTab[];
  activeIndex: number;
  onCallback: (index: number) => unknown;
}

/** Switches a credit tab between the daily data of one bureau and those of all three. */
export function CustomSubTabs({ data, activeIndex, onCallback }: CustomSubTabsProps) {
  const styles = useStyles(creditSubTabsStyles);
  if (data.length === 0) return null;
  const scrolls = data.length > 2;
  return (
    <View sectionBackground enforceChildProperties viewStyle={styles.strip}>
      <ScrollView
        horizontal
        scrollEnabled={scrolls}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={!scrolls && styles.fixedRow}
      >
        <FontCap size={AccountStore.isEnglishLanguageSelected ? "medium" : "smaller"}>
          {data.map(({ title, accessibilityLabel }, index) => (
            <TouchableOpacity
              key={accessibilityLabel}
              activeOpacity={0.8}
              accessibilityRole={AppAccessibilityRole.button}
              accessibilityLabel={accessibilityLabel}
              accessibilityState={{ selected: index === activeIndex }}
              style={styles.entry}
              onPress={() => onCallback(index)}
            >
              <Text semiBold style={[styles.title, index !== activeIndex && styles.inactive]}>
                {title}
              </Text>
            </TouchableOpacity>
          ))}
        </FontCap>
      </ScrollView>
    </View>
  );
}

const creditSubTabsStyles = ({ isLandscape, pageMargin, scaleX, scaleY, scaleFont }: OrientationContextProperties) =>
  ({
    strip: { flexDirection: "row", paddingLeft: pageMargin },
    // What can't be scrolled into view has to wrap.
    fixedRow: { width: "100%" },
    entry: {
      flexShrink: 1,
      minHeight: leastTouchSize,
      justifyContent: "center",
      marginRight: scaleX(isLandscape ? 30 : 20),
    },
    title: { textAlign: "left", fontSize: scaleFont(isLandscape ? 18 : 16), marginVertical: scaleY(10) },
    inactive: { opacity: 0.3 },
  }) as const;
