/*
 * Draws the row of tabs at the bottom from the state that the tab navigator hands over. Each route
 * is joined with its options, `showTab` drops those that aren't on offer, and the labels that
 * remain decide how far the text may grow. A tap goes to the navigator as a `tabPress` event first
 * and navigates only if nothing prevented it. Being an `observer`, the bar also redraws when an
 * observable that it reads while rendering changes, not only when the navigator's state does.
 */
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { observer } from "mobx-react-lite";
import { useContext } from "react";
import { TouchableOpacity } from "react-native";
import { type EdgeInsets, useSafeAreaInsets } from "react-native-safe-area-context";
import { AppConstants } from "@/config/AppConstants";
import { os } from "@/platform/os";
import { windowSize } from "@/platform/windowSize";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { TabIcon } from "@/ui/icons/TabIcon";
import { OrientationContext, type OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { showTab } from "@/utils/showTab";
import type { TabOptions } from "./tabOptions";

const { medium, large } = AppConstants.maxFontSizeMultiplier;

interface TabBarProps {
  tabBarProps: BottomTabBarProps;
}

export const TabBar = observer(({ tabBarProps: { state, descriptors, navigation } }: TabBarProps) => {
  const styles = tabBarStyles(useContext(OrientationContext), useSafeAreaInsets());
  const focusedKey = state.routes[state.index]?.key ?? "";
  const allTabs = state.routes.map(({ key, name }) => {
    const options = descriptors[key]?.options as TabOptions | undefined;
    return { key, name, options, label: options?.title ?? name, focused: key === focusedKey };
  });
  // `state.index` counts every route, so this looks into `allTabs` and not into the filtered list.
  // Only an explicit `false` hides the bar; a missing option leaves it. The hooks above have
  // already run, so their order stays the same either way.
  if (allTabs[state.index]?.options?.tabBarVisible === false) return null;

  // `index` is the position among all routes, not among the tabs that are shown.
  const tabs = allTabs.filter(({ label }, index) => showTab(index, label.toLowerCase()));
  // Hidden tabs are left out, as they take no share of the width.
  const growth = labelGrowth(
    tabs.map(({ label }) => label),
    styles.label.fontSize,
  );
  return (
    <View navigationHeader enforceChildProperties viewStyle={styles.bar}>
      {tabs.map(({ key, name, options, label, focused }) => {
        const colour = focused ? { navigationHeader: true } : { bottomTabText: true };
        const handlePress = () => {
          const event = navigation.emit({ type: "tabPress", target: key, canPreventDefault: true });
          // Left alone, a tap on the selected tab takes its stack back to the first page.
          if (focused) event.preventDefault();
          // A focused tab never gets here. React Navigation's stacks look at `defaultPrevented`
          // one frame after the event, so preventing it after `emit` is still in time.
          if (!event.defaultPrevented) navigation.navigate(name);
        };
        return (
          <TouchableOpacity
            key={key}
            style={styles.tab}
            onPress={handlePress}
            accessibilityRole={AppAccessibilityRole.button}
            aria-selected={focused}
            accessibilityLabel={options?.tabBarAccessibilityLabel}
            accessibilityHint={options?.tabBarAccessibilityHint}
            testID={options?.tabBarTestID}
          >
            <TabIcon iconName={label} focused={focused} {...colour} />
            <Text medium={focused} {...colour} style={styles.label} maxFontSizeMultiplier={growth}>
              {label}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
});

/** Labels grow with the system's texts for as long as each of their words fits into its share of the bar. */
function labelGrowth(labels: string[], fontSize: number) {
  // Labels can wrap between words, so the longest single word counts and not the longest label.
  const longestWord = Math.max(...labels.flatMap((label) => label.split(" ")).map(({ length }) => length));
  const share = windowSize.current().width / labels.length - 8; // apart from the next one
  const fitting = share / (longestWord * fontSize * 0.55); // a letter's width is about half its height
  // With five tabs on a width of 375, a longest word of 7 letters and a font size of 12, `share`
  // is 67 and `fitting` 67 / 46.2, about 1.45. The platform's limit may lower that. The outer
  // `max` keeps the result at 1 or more, even where a word doesn't fit.
  return Math.max(1, Math.min(os === "android" ? medium : large, fitting));
}

/** The system's own bar may lie over the lower end. */
const tabBarStyles = ({ scaleY, scaleFont }: OrientationContextProperties, { bottom }: EdgeInsets) => ({
  bar: {
    flexDirection: "row",
    justifyContent: "space-evenly",
  } as const,
  tab: {
    flex: 1,
    alignItems: "center",
    paddingTop: scaleY(10),
    paddingBottom: Math.max(scaleY(20), bottom),
  } as const,
  label: { fontSize: scaleFont(12), marginTop: scaleY(3), textAlign: "center" } as const,
});
