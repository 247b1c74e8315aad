import { GlobalStore } from "@/app/storage/GlobalStore";

let dialogsInFront = 0;

/** Runs a step that covers the app with a permission question, picker or browser: coming back doesn't ask for the PIN. */
export async function duringSystemDialog<Result>(step: () => Promise<Result>): Promise<Result> {
  dialogsInFront += 1;
  GlobalStore.setIAPFlow(true);
  try {
    return await step();
  } finally {
    dialogsInFront -= 1;
    if (dialogsInFront === 0) GlobalStore.setIAPFlow(false);
  }
}
