import { useEffect, useRef, useState } from "react";
import { GlobalStore } from "@/stores/GlobalStore";

/** Whether the business popup shows, and for which bureau. Once closed, it isn't offered again. */
export function useBusinessQuestion() {
  const [showBusinessPopup, setShowBusinessPopup] = useState(false);
  const [creditType, setCreditType] = useState("");
  const isDismissed = useRef(false);

  // The checks after a sign-in hold back their dialogs meanwhile.
  useEffect(() => {
    GlobalStore.showBusinessPopup = showBusinessPopup;
    return () => {
      GlobalStore.showBusinessPopup = false;
    };
  }, [showBusinessPopup]);

  const decidePopup = (isAsked: boolean, bureau?: string) => {
    if (bureau) setCreditType(bureau);
    setShowBusinessPopup(isAsked && !isDismissed.current);
  };

  const hideConfirmBusinessPopUp = () => {
    isDismissed.current = true;
    setShowBusinessPopup(false);
  };

  return { showBusinessPopup, creditType, decidePopup, hideConfirmBusinessPopUp };
}
