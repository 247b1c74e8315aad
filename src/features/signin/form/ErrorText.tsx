import type { StyleProp, TextStyle } from "react-native";
import { Text } from "@/ui/base/Text";
import { useAnnouncement } from "@/ui/base/useAnnouncement";

interface ErrorTextProps {
  /** Nothing shows without one. */
  text: string | false;
  bold?: boolean;
  style: StyleProp<TextStyle>;
}

/** Why a sign-in doesn't go on. Screen readers say it at once. */
export function ErrorText({ text, ...look }: ErrorTextProps) {
  useAnnouncement(text);
  if (!text) return null;
  return (
    <Text redPalette accessibilityRole="alert" accessibilityLiveRegion="polite" {...look}>
      {text}
    </Text>
  );
}
