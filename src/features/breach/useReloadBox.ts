import { useEffect } from "react";
import { useChange } from "@/screen/useChange";
import { useLatest } from "@/screen/useLatest";

/**
 * Loads a tab when it is mounted and at every change of its box, and lowers the box after each load, good or bad. That
 * is a change too: its load brings whatever was changed while the box was up already. Gives the load, for other causes.
 */
export function useReloadBox(box: { isUpdate: boolean }, load: (isRaised: boolean) => Promise<unknown>) {
  const reload = async (isRaised = false) => {
    await load(isRaised);
    box.isUpdate = false;
  };
  useChange(box, "isUpdate", reload);
  const handleMount = useLatest(reload);
  useEffect(() => void handleMount(), []);
  return () => reload();
}
