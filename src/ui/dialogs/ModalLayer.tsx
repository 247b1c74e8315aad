import { type PropsWithChildren, useEffect, useState } from "react";
import { onBackButton } from "@/platform/backButton";
import { QueuedModal } from "@/platform/components/QueuedModal";
import { inBackground } from "@/screen/inBackground";
import { useChange } from "@/screen/useChange";
import { useHasFocus } from "@/screen/useHasFocus";
import { useLatest } from "@/screen/useLatest";
import { GlobalStore } from "@/stores/GlobalStore";
import { coverApp } from "@/utils/whenUncovered";

interface ModalLayerProps {
  visible: boolean;
  /** What a screen reader calls the layer in a browser. Phones read what lies in it. */
  name?: string;
  animationType?: "none" | "slide";
  portraitOnly?: boolean;
  /** For a page that may itself lie over the PIN check. */
  overPinCheck?: boolean;
  /** Android's back button, Escape in a browser. Nothing happens without it. */
  onBack?: () => void;
}

/** A transparent layer over the whole screen. It makes way for the PIN check and for other pages, and comes back after. */
export function ModalLayer({
  visible,
  name,
  animationType = "none",
  portraitOnly,
  overPinCheck = false,
  onBack,
  children,
}: PropsWithChildren<ModalLayerProps>) {
  const [pinShown, setPinShown] = useState(GlobalStore.checkPin.checkPinShown);
  useChange(GlobalStore.checkPin, "checkPinShown", setPinShown);
  const hasFocus = useHasFocus();
  const makesWay = !hasFocus || (pinShown && !overPinCheck);
  const shown = visible && !makesWay;

  // A phone's window of the layer takes the button for itself; a browser asks whoever listened last.
  const handleBack = useLatest(() => {
    onBack?.();
    return true;
  });
  useEffect(() => (shown ? onBackButton(() => handleBack()) : undefined), [shown]);
  useEffect(() => {
    if (!shown) return;
    const uncoverApp = coverApp(animationType === "slide" ? 500 : 100);
    return () => inBackground(uncoverApp);
  }, [shown, animationType]);

  // Gone at once, so that it can't take the keyboard from the field of the page below, the PIN's among them.
  if (makesWay || (!visible && animationType === "none")) return null;
  return (
    <QueuedModal
      transparent
      aria-label={name}
      visible={shown}
      animationType={animationType}
      supportedOrientations={portraitOnly ? ["portrait"] : ["portrait", "landscape"]}
      onRequestClose={onBack}
    >
      {children}
    </QueuedModal>
  );
}
