import { useEffect } from "react";
import { announce } from "@/platform/announce";

/** For an error that shows up: screen readers say it at once. */
export function useAnnouncement(text: string | false) {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
