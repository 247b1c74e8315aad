import { type ReactNode, useContext, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { TabBar, TabView } from "react-native-tab-view";
import { clipped } from "@/platform/clipped";
import { keyboard } from "@/platform/keyboard";
import { shrinkToFit } from "@/platform/shrinkToFit";
import { windowSize } from "@/platform/windowSize";
import { DeviceStore } from "@/stores/DeviceStore";
import { Colors } from "@/tables/Colors";
import { Text } from "@/ui/base/Text";
import { OrientationContext, type OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { ErrorBoundary } from "./ErrorBoundary";
import { TabPage } from "./TabPage";

export interface SceneRoute {
  key: string;
  /** The tab's title. */
  value: string;
  /** Draws what the tab shows. */
  routeValue: () => ReactNode;
  tabTestID?: string;
}

export interface CustomTabViewProps {
  sceneRoute: SceneRoute[];
  /** Moves the view. The caller follows `onIndexChange` with it, else a later redraw undoes the user's choice. */
  activeIndex?: number;
  onIndexChange?: (index: number) => void;
  isEducationCenterTab?: boolean;
  isCreditTab?: boolean;
  /** 0: without limit. */
  maxFontSizeMultiplier?: number;
}

const tabViewStyles = (
  { sideInset, pageMargin, scaleX, scaleY, scaleFont }: OrientationContextProperties,
  isLight: boolean,
  count: number,
) => {
  const isTablet = DeviceStore.isTablet();
  const isSingle = count === 1;
  // The first title begins where the page's content does.
  const besideTitle = scaleY(15) - scaleX(5);
  const start = pageMargin - besideTitle;
  return {
    tabBar: {
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: isLight ? Colors.gray400 : Colors.gray600,
      backgroundColor: isLight ? Colors.white : Colors.black,
    },
    // Not the bar's own padding: the line under the title has to start there too.
    tabs: isSingle ? {} : { paddingStart: start, paddingEnd: sideInset },
    tab: {
      // The line under a single tab has the bar's whole width, its title the place of a first one.
      paddingHorizontal: isSingle ? start + besideTitle : besideTitle,
      flex: 1,
      alignItems: "center",
      justifyContent: "center",
      width: isSingle ? "100%" : "auto",
    },
    indicator: { height: scaleY(2) },
    // Scaled once more, a tablet's titles would tower over the header's.
    label: { fontSize: isTablet ? 36 : scaleFont(25), width: isSingle ? "100%" : "auto" },
    /** A long title in large letters gets smaller: it stays whole, and its neighbours show at the edges. */
    // For a box around the text: a browser would shrink the text's own limit with it.
    widestLabel: { maxWidth: windowSize.current().width - 80 },
    fixedLabel: { fontSize: isTablet ? 36 : 21 },
  } as const;
};

function useCustomTabViewLogic({ sceneRoute, activeIndex, onIndexChange }: CustomTabViewProps) {
  const [index, setIndex] = useState(activeIndex ?? 0);
  const isUsersChoice = useRef(false);
  const checked = useRef({ isUsersChoice: false, activeIndex });
  useEffect(() => {
    const before = checked.current;
    checked.current = { isUsersChoice: isUsersChoice.current, activeIndex };
    if (before.isUsersChoice === isUsersChoice.current && before.activeIndex === activeIndex) return;
    if (isUsersChoice.current) isUsersChoice.current = false;
    else if (activeIndex !== undefined) setIndex(activeIndex);
  });
  return {
    // The caller may have shortened the list.
    index: sceneRoute[index] ? index : 0,
    handleIndexChange(chosen: number) {
      keyboard.dismiss();
      isUsersChoice.current = true;
      setIndex(chosen);
      onIndexChange?.(chosen);
    },
  };
}

/** Gives a scene a place of its own for its hooks, whether or not the caller makes `draw` anew each time. */
const Scene = ({ draw }: { draw: () => ReactNode }) => draw();

/** Tabs that the user changes by a press on a title or by a swipe. */
export function CustomTabView(props: CustomTabViewProps) {
  const { sceneRoute, maxFontSizeMultiplier } = props;
  const isLight = useContext(ThemeContext).mode === "light";
  const styles = tabViewStyles(useContext(OrientationContext), isLight, sceneRoute.length);
  const { index, handleIndexChange } = useCustomTabViewLogic(props);
  const activeColor = isLight ? Colors.vqDarkBlue : Colors.vqBlue;
  const inactiveColor = isLight ? Colors.gray600 : Colors.gray300;
  const hasFixedSize = props.isEducationCenterTab || props.isCreditTab;
  if (sceneRoute.length === 0) return null;
  return (
    <TabView
      style={clipped}
      navigationState={{
        index,
        routes: sceneRoute.map(({ key, value, tabTestID }) => ({ key, title: value, testID: tabTestID })),
      }}
      onIndexChange={handleIndexChange}
      // Else it also takes the keyboard when it is built or hidden, from the PIN check that lies over it too.
      keyboardDismissMode="on-drag"
      renderScene={({ route }) => {
        const scene = sceneRoute.find(({ key }) => key === route.key);
        return (
          <TabPage isShown={scene === sceneRoute[index]}>
            <ErrorBoundary>{scene && <Scene draw={scene.routeValue} />}</ErrorBoundary>
          </TabPage>
        );
      }}
      commonOptions={{
        label: ({ route, focused }) => (
          <View style={styles.widestLabel}>
            <Text
              ref={shrinkToFit}
              numberOfLines={1}
              maxFontSizeMultiplier={maxFontSizeMultiplier}
              style={[
                hasFixedSize ? styles.fixedLabel : styles.label,
                { color: focused ? activeColor : inactiveColor },
              ]}
            >
              {route.title}
            </Text>
          </View>
        ),
      }}
      renderTabBar={(bar) => (
        <TabBar
          {...bar}
          scrollEnabled
          style={styles.tabBar}
          contentContainerStyle={styles.tabs}
          tabStyle={styles.tab}
          indicatorStyle={[styles.indicator, { backgroundColor: activeColor }]}
          activeColor={activeColor}
          inactiveColor={inactiveColor}
        />
      )}
    />
  );
}
