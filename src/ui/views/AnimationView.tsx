import { useContext, useEffect, useRef, useState } from "react";
import { Animated, Easing, type StyleProp, type ViewStyle } from "react-native";
import type { PaletteFlags } from "@/tables/palettes";
import { getColor, getPalette } from "@/ui/theme/getPalette";
import { ThemeContext } from "@/ui/theme/ThemeContext";

interface AnimationViewProps extends PaletteFlags {
  /** The share of its row that it fills, 0 to 1. */
  flex?: number;
  style?: StyleProp<ViewStyle>;
}

/** The filled part of a progress bar. It starts at its first share and glides to each later one. */
export function AnimationView({ flex = 0, style, ...flags }: AnimationViewProps) {
  const backgroundColor = getColor(getPalette(useContext(ThemeContext)), flags);
  const [share] = useState(() => new Animated.Value(flex));
  const target = useRef(flex);
  useEffect(() => {
    if (target.current === flex) return;
    target.current = flex;
    const easing = Easing.inOut(Easing.ease);
    // A size can't be animated off the script's thread.
    Animated.timing(share, { toValue: flex, duration: 1000, easing, useNativeDriver: false }).start();
  }, [flex, share]);
  return <Animated.View style={[style, { backgroundColor, flex: share }]} />;
}
