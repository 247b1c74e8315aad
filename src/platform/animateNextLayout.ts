import { LayoutAnimation } from "react-native";

/** What the next drawing moves, adds or takes away eases into its place. */
export const animateNextLayout = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
