import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { onBackButton } from "@/platform/backButton";
import { useLatest } from "@/screen/useLatest";
import { backArrow } from "@/ui/headers/useHeader";

/** The header's arrow, for a page whose way back has a step of its own. Android's back button takes that way too. */
export function useBackArrow(goBack: () => void) {
  const handleBackButton = useLatest(() => {
    goBack();
    return true;
  });
  useFocusEffect(useCallback(() => onBackButton(() => handleBackButton()), []));
  return backArrow(goBack);
}
