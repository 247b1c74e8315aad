import { useEffect } from "react";
import { appState } from "@/platform/appState";
import { useLatest } from "./useLatest";

/** Calls back when the user turns to another app, or looks at the open ones. */
export function useLeavingApp(callback: () => unknown) {
  const handleLeave = useLatest(() => void callback());
  useEffect(() => appState.onLeave(handleLeave), []);
}
