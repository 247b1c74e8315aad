import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { onBackButton } from "@/platform/backButton";
import { CreditStore } from "@/stores/CreditStore";
import { GlobalStore } from "@/stores/GlobalStore";

/** The page of the next try can open while the last one is still sliding away. */
let openPages = 0;

/**
 * For the questions and the passcode page. The subscriber may look something up elsewhere without being asked for the
 * PIN, and can't leave without an outcome. The answer reports one and closes the page; only its first call counts.
 */
export function useIdentityCheckPage() {
  const navigation = useNavigation();
  const hasEnded = useRef(false);

  useEffect(() => {
    hasEnded.current = false;
    openPages += 1;
    GlobalStore.setIAPFlow(true);
    CreditStore.isL3Instance = true;
    const releaseBackButton = onBackButton(() => true);
    return () => {
      hasEnded.current = true;
      openPages -= 1;
      if (openPages === 0) GlobalStore.setIAPFlow(false);
      releaseBackButton();
    };
  }, []);

  return (report: () => void) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    report();
    navigation.goBack();
  };
}
