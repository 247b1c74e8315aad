import { useEffect, useRef, useState } from "react";
import { useHasFocus } from "@/screen/useHasFocus";
import { GlobalStore } from "@/stores/GlobalStore";

/** Whether the business popup shows, and for which bureau. Once closed, it isn't offered again. */
export function useBusinessQuestion() {
  const [{ isOpen: showBusinessPopup, creditType }, setQuestion] = useState({ isOpen: false, creditType: "" });
  const isDismissed = useRef(false);

  // The identity check and the checks after a sign-in hold back their dialogs while it is on show.
  const isOnShow = useHasFocus() && showBusinessPopup;
  useEffect(() => {
    GlobalStore.showBusinessPopup = isOnShow;
    return () => {
      GlobalStore.showBusinessPopup = false;
    };
  }, [isOnShow]);

  /** An open question stays as it is, whatever another bureau has to say: the user may be about to answer it. */
  const decidePopup = (isAsked: boolean, bureau: string) =>
    setQuestion((question) => {
      if (question.isOpen && question.creditType !== bureau) return question;
      return isAsked && !isDismissed.current ? { isOpen: true, creditType: bureau } : { ...question, isOpen: false };
    });

  const hideConfirmBusinessPopUp = () => {
    isDismissed.current = true;
    setQuestion((question) => ({ ...question, isOpen: false }));
  };

  return { showBusinessPopup, creditType, decidePopup, hideConfirmBusinessPopUp };
}
