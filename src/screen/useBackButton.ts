import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { onBackButton } from "@/platform/backButton";
import { useLatest } from "./useLatest";

/** Takes Android's back button from the navigator while the screen has focus. Without a handler it does nothing. */
export function useBackButton({ isTaken = true, onPress }: { isTaken?: boolean; onPress?: () => void } = {}) {
  const handlePress = useLatest(() => {
    onPress?.();
    return true;
  });
  useFocusEffect(useCallback(() => (isTaken ? onBackButton(() => handlePress()) : undefined), [isTaken]));
}
