/*
 * Draws one pressable segment with its caption and an optional badge. What depends on the whole
 * row, such as the selection and the styles of the ends, arrives ready from SegmentedControlTab.
 * Styles are laid in a fixed order, the shared ones first, then the caller's, then those of the
 * active state, and a later one wins.
 */
import { type StyleProp, type TextStyle, TouchableOpacity, View, type ViewStyle } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { DeviceStore } from "@/stores/DeviceStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import type { tabsStyles } from "./tabsStyles";

/** How one segment looks, as far as the caller says. */
export interface SegmentLook {
  textNumberOfLines?: number;
  allowFontScaling?: boolean;
  /**
   * When absent it is 1, so the segment doesn't fade under the finger.
   */
  activeTabOpacity?: number;
  tabBadgeContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Laid over `tabBadgeContainerStyle` while the segment is active, so it needs to name only what
   * differs.
   */
  activeTabBadgeContainerStyle?: StyleProp<ViewStyle>;
  tabBadgeStyle?: StyleProp<TextStyle>;
  activeTabBadgeStyle?: StyleProp<TextStyle>;
}

interface TabOptionProps {
  text: string;
  isTabActive: boolean;
  /**
   * The number 0 shows no badge, just like an absent one.
   */
  badge?: string | number;
  enabled: boolean;
  accessible?: boolean;
  accessibilityLabel: string;
  look: SegmentLook;
  styles: ReturnType<typeof tabsStyles>;
  /**
   * The active style lies over this one and can replace its background; `edgeStyle` comes after
   * both.
   */
  tabStyle: StyleProp<ViewStyle>;
  /** Of the row's two ends. */
  edgeStyle: StyleProp<ViewStyle>;
  /**
   * The active text style comes later, so what that sets can't be changed from here for a selected
   * segment.
   */
  tabTextStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

/** One segment of a `SegmentedControlTab`. */
export function TabOption({ text, isTabActive, badge, look, styles, ...rest }: TabOptionProps) {
  // Caption and badge share one limit of growth and so keep their proportion in large letters.
  const { large, medium } = AppConstants.maxFontSizeMultiplier;
  const growth = {
    allowFontScaling: look.allowFontScaling,
    maxFontSizeMultiplier: DeviceStore.isTablet() ? large : medium,
  };
  return (
    <TouchableOpacity
      style={[styles.tabStyle, rest.tabStyle, isTabActive && styles.activeTabStyle, rest.edgeStyle]}
      disabled={!rest.enabled}
      accessible={rest.accessible}
      accessibilityRole={AppAccessibilityRole.tab}
      accessibilityLabel={rest.accessibilityLabel}
      aria-selected={isTabActive}
      activeOpacity={look.activeTabOpacity ?? 1}
      onPress={rest.onPress}
    >
      <View style={{ flexDirection: "row", alignItems: "center" }}>
        <Text
          {...growth}
          numberOfLines={look.textNumberOfLines ?? 1}
          ellipsizeMode="tail"
          style={[styles.tabTextStyle, rest.tabTextStyle, isTabActive && styles.activeTabTextStyle]}
        >
          {text}
        </Text>
        {!!badge && (
          <View
            style={[
              styles.tabBadgeContainerStyle,
              look.tabBadgeContainerStyle,
              isTabActive && [styles.activeTabBadgeContainerStyle, look.activeTabBadgeContainerStyle],
            ]}
          >
            <Text
              {...growth}
              style={[
                styles.tabBadgeStyle,
                look.tabBadgeStyle,
                isTabActive && [styles.activeTabBadgeStyle, look.activeTabBadgeStyle],
              ]}
            >
              {badge}
            </Text>
          </View>
        )}
      </View>
    </TouchableOpacity>
  );
}
