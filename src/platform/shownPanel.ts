import type { ViewStyle } from "react-native";

/** A phone hides a panel that has slid out from its screen reader by itself. */
export const shownPanel = (_isShown: boolean): ViewStyle => ({});
