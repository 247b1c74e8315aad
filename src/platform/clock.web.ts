import type { Clock } from "./clock";
import { scripted } from "./scripting/scripted";

/** Real, yet a test may skip a wait or live in another year. */
export const clock = scripted<Clock>("clock", {
  now: () => Date.now(),
  pause: (milliseconds) => new Promise((resolve) => setTimeout(resolve, milliseconds)),
});
