/*
 * Draws the bottom tab bar from the navigator's state and options. Every route passes through
 * `showTab`, which may drop its tab, and a press is first announced as an event before the bar
 * navigates. As an observer, the bar also renders anew when an observable read during rendering
 * changes, including those that `showTab` may read.
 */
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { observer } from "mobx-react-lite";
import { useContext } from "react";
import { TouchableOpacity } from "react-native";
import { type EdgeInsets, useSafeAreaInsets } from "react-native-safe-area-context";
import { AppConstants } from "@/app/config/AppConstants";
import { showTab } from "@/app/utils/showTab";
import { os } from "@/platform/os";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { AppAccessibilityRole } from "@/ui/tables/AppAccessibilityRole";
import { OrientationContext, type OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { TabIcon } from "./TabIcon";
import type { TabOptions } from "./tabOptions";

const { medium, large } = AppConstants.maxFontSizeMultiplier;
const labelGrowth = os === "android" ? medium : large;

interface TabBarProps {
  tabBarProps: BottomTabBarProps;
}

export const TabBar = observer(({ tabBarProps: { state, descriptors, navigation } }: TabBarProps) => {
  // Both hooks must run before the early return below, since React needs the same hooks in each
  // render. The bar's lower padding is the larger of the scaled 20 and the system's inset, not
  // their sum: 20 and 34 give 34.
  const styles = tabBarStyles(useContext(OrientationContext), useSafeAreaInsets());
  const optionsOf = (key: string) => descriptors[key]?.options as TabOptions | undefined;
  const focusedKey = state.routes[state.index]?.key ?? "";
  // The page in front decides for the whole bar; the same option on another route has no effect
  // until that route is focused.
  if (optionsOf(focusedKey)?.tabBarVisible === false) return null;

  return (
    <View navigationHeader enforceChildProperties viewStyle={styles.bar}>
      {state.routes.map(({ key, name }, index) => {
        const options = optionsOf(key);
        // The title does more than label the tab: it also picks the icon and, in lower case, goes
        // to `showTab`. Changing a title therefore touches all three.
        const label = options?.title ?? name;
        const focused = key === focusedKey;
        const colour = focused ? { navigationHeader: true } : { bottomTabText: true };
        // `index` counts all routes, hidden ones included, so hiding one tab doesn't shift the
        // numbers of those after it.
        if (!showTab(index, label.toLowerCase())) return null;

        const handlePress = () => {
          // The event goes out for the focused tab too, where it is all that happens: a nested
          // stack can take it as the sign to return to its first page. For another tab, a listener
          // can stop the move with `preventDefault`.
          const event = navigation.emit({ type: "tabPress", target: key, canPreventDefault: true });
          if (!focused && !event.defaultPrevented) navigation.navigate(name);
        };
        return (
          <TouchableOpacity
            key={key}
            style={styles.tab}
            onPress={handlePress}
            accessibilityRole={AppAccessibilityRole.button}
            accessibilityState={{ selected: focused }}
            accessibilityLabel={options?.tabBarAccessibilityLabel}
            accessibilityHint={options?.tabBarAccessibilityHint}
            testID={options?.tabBarTestID}
          >
            <TabIcon iconName={label} focused={focused} {...colour} />
            <Text center medium={focused} {...colour} style={styles.label} maxFontSizeMultiplier={labelGrowth}>
              {label}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
});

/** The system's own bar may lie over the lower end. */
const tabBarStyles = ({ scaleY, scaleFont }: OrientationContextProperties, { bottom }: EdgeInsets) => ({
  bar: {
    flexDirection: "row",
    justifyContent: "space-evenly",
    paddingTop: scaleY(10),
    paddingBottom: Math.max(scaleY(20), bottom),
  } as const,
  tab: { flex: 1, alignItems: "center" } as const,
  label: { fontSize: scaleFont(12), marginTop: scaleY(3) },
});
