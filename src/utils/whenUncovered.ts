import { clock } from "@/platform/clock";

let layers = 0;
let waiting: (() => void)[] = [];

/** A field can't keep the focus under a loader or dialog: the step waits until the last of them is gone. */
export function whenUncovered(step: () => void) {
  if (layers === 0) step();
  else waiting.push(step);
}

/** For what lies over the whole app. Answers how to tell that it goes, which takes `closingTime` milliseconds. */
export function coverApp(closingTime: number) {
  layers += 1;
  return async () => {
    await clock.pause(closingTime); // until then it holds the focus, or gives it back to where it was
    layers -= 1;
    if (layers > 0) return;
    const steps = waiting;
    waiting = [];
    for (const step of steps) step();
  };
}
