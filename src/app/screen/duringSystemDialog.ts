import { GlobalStore } from "@/app/storage/GlobalStore";

let dialogsInFront = 0;
let raisedHere = false;

/**
 * Runs a step that covers the app with a permission question, picker or browser: coming back doesn't ask for the PIN.
 * Leaves the flag alone when a whole flow holds it up already.
 */
export async function duringSystemDialog<Result>(step: () => Promise<Result>): Promise<Result> {
  if (dialogsInFront === 0) raisedHere = !GlobalStore.isIAPFlow;
  dialogsInFront += 1;
  GlobalStore.setIAPFlow(true);
  try {
    return await step();
  } finally {
    dialogsInFront -= 1;
    if (dialogsInFront === 0 && raisedHere) GlobalStore.setIAPFlow(false);
  }
}
