import { GlobalStore } from "@/stores/GlobalStore";

const inFront = new Set<object>();
let raisedHere = false;

/**
 * Runs a step that covers the app with a permission question, picker or browser: coming back doesn't ask for the PIN.
 * Leaves the flag alone when a whole flow holds it up already.
 */
export async function duringSystemDialog<Result>(step: () => Promise<Result>): Promise<Result> {
  // Android may end a dialog without an answer. It must not keep the flag up for the rest of the run.
  if (!GlobalStore.isIAPFlow) inFront.clear();
  if (inFront.size === 0) raisedHere = !GlobalStore.isIAPFlow;
  const dialog = {};
  inFront.add(dialog);
  if (raisedHere) GlobalStore.setIAPFlow(true);
  try {
    return await step();
  } finally {
    const wasLast = inFront.delete(dialog) && inFront.size === 0;
    if (wasLast && raisedHere) GlobalStore.setIAPFlow(false);
  }
}
