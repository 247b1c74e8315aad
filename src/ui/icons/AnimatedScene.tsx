import { NavigationContext } from "@react-navigation/native";
import { createContext, type PropsWithChildren, useCallback, useContext, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";
import { Svg } from "react-native-svg";
import { AnimatedView, type Motion, useReducedMotion } from "@/platform/components/AnimatedView";

const MotionContext = createContext(true);

/** A picture of moving layers, 240 by 160. It stands still for whoever asked the system for less motion. */
export function AnimatedScene({ children }: PropsWithChildren) {
  const isOnScreen = useIsOnScreen();
  const isMoving = !useReducedMotion() && isOnScreen;
  return (
    <View aria-hidden style={styles.scene}>
      <MotionContext value={isMoving}>{children}</MotionContext>
    </View>
  );
}

interface LayerProps {
  motion?: Motion;
  /** The point that it turns and grows around, the middle of the scene if none is given. */
  around?: `${number}% ${number}%`;
}

/** Without its motion a layer shows the picture's resting state. */
export function Layer({ motion, around, children }: PropsWithChildren<LayerProps>) {
  const isMoving = useContext(MotionContext);
  return (
    <AnimatedView style={[StyleSheet.absoluteFill, { transformOrigin: around }, isMoving && motion]}>
      <Svg viewBox="0 0 240 160" width="100%" height="100%">
        {children}
      </Svg>
    </AnimatedView>
  );
}

/** A loop that goes on below another screen only drains the battery. */
function useIsOnScreen() {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (notify: () => void) => {
      const stops = [navigation?.addListener("focus", notify), navigation?.addListener("blur", notify)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

const styles = StyleSheet.create({ scene: { height: "100%", aspectRatio: 1.5, alignSelf: "center" } });
