import { useEffect } from "react";
import { useChange } from "@/screen/useChange";
import { useIsOpen } from "@/screen/useIsOpen";
import { useLatest } from "@/screen/useLatest";

// The three tabs of a bureau load one after another: each raises a flag of `CreditStore` for the next.

/** Lowers the flag and calls back whenever it goes up, and if it is up when the tab appears. */
export function useHandOver<Flag extends string>(box: Record<Flag, boolean>, flag: Flag, callback: () => unknown) {
  const takeOver = useLatest(() => {
    if (!box[flag]) return;
    box[flag] = false;
    callback();
  });
  useChange(box, flag, takeOver);
  useEffect(() => takeOver(), []);
}

/** Gives a way to raise a flag. Once the tab has gone it does nothing: the other bureau's tabs may be listening. */
export function useRaiseFlag() {
  const isOpen = useIsOpen();
  return <Flag extends string>(box: Record<Flag, boolean>, flag: Flag) => {
    if (isOpen()) box[flag] = true;
  };
}
