import { appState } from "@/platform/appState";
import { os } from "@/platform/os";
import { GlobalStore } from "@/stores/GlobalStore";
import { pauseInFront } from "./pauseInFront";

const inFront = new Set<object>();
let raisedHere = false;

/**
 * Android tells what the user did in another window before the app is in front again. On iOS the system's windows leave
 * it "inactive": who is further away has left the app, and comes back to the PIN check.
 */
function afterReturn(step: () => void) {
  const isCovered = os === "ios" ? /inactive/ : /inactive|background/;
  if (!isCovered.test(appState.current())) return step();
  const stopListening = appState.onChange((state) => {
    if (state === "inactive") return; // on iOS: who leaves the app after the answer leaves it for good
    stopListening();
    queueMicrotask(step); // Whoever asks for the PIN hears of the return too, and looks at the flag.
  });
}

/**
 * Runs a step that covers the app with a permission question, picker or browser: coming back doesn't ask for the PIN.
 * A question of the app's own doesn't belong into it. Leaves the flag alone when a whole flow holds it up already. The
 * dialog may take some more milliseconds to go: who leaves the app meanwhile comes back to the PIN check.
 */
export async function duringSystemDialog<Result>(step: () => Promise<Result>, timeToClose = 0): Promise<Result> {
  // Android may end a dialog without an answer. It must not keep the flag up for the rest of the run.
  if (!GlobalStore.isIAPFlow) inFront.clear();
  if (inFront.size === 0) raisedHere = !GlobalStore.isIAPFlow;
  const dialog = {};
  inFront.add(dialog);
  if (raisedHere) GlobalStore.setIAPFlow(true);
  try {
    return await step();
  } finally {
    afterReturn(async () => {
      if (timeToClose > 0) await pauseInFront(timeToClose);
      const wasLast = inFront.delete(dialog) && inFront.size === 0;
      if (wasLast && raisedHere) GlobalStore.setIAPFlow(false);
    });
  }
}
