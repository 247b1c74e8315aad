import { appState } from "@/platform/appState";
import { clock } from "@/platform/clock";

/** Ends early when the user leaves the app: no timer runs until the return. */
export async function pauseInFront(milliseconds: number) {
  const isAway = (state: string) => state === "background";
  if (isAway(appState.current())) return;
  let stopListening = () => {};
  const leaving = new Promise<void>((resolve) => {
    stopListening = appState.onChange((state) => isAway(state) && resolve());
  });
  await Promise.race([clock.pause(milliseconds), leaving]);
  stopListening();
}
