import { useContext } from "react";
import { View } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { Icons } from "@/ui/icons/Icons";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { HeaderButton, type HeaderButtonProps } from "./HeaderButton";

/** For the `left` of `useHeader`, where going back is more than closing the page. */
export const backArrow = (onPress: () => unknown): HeaderButtonProps => ({
  icon: Icons.materialIcon.keyboardArrowLeft,
  accessibilityLabel: AccessibilityConstants.Common.backButton,
  onPress,
});

/** What the header has before a title that no button precedes. */
const beforeTitle = 14;

/** In a back arrow's place: the title begins at the page's margin. */
export function NoBackArrow() {
  const { pageMargin, sideInset } = useContext(OrientationContext);
  return <View style={{ width: Math.max(0, pageMargin - sideInset - beforeTitle) }} />;
}

/** A stack's own: the first page has nowhere to go back to. */
export const renderBackArrow = ({ onPress }: { onPress?: () => void }) =>
  onPress ? <HeaderButton {...backArrow(onPress)} /> : <NoBackArrow />;
