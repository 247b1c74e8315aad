/*
 * Plays the analytics service with lists on one object, which the app calls and tests read as
 * `device.telemetry`. Past 500 entries a list drops its oldest.
 */
import { expose } from "./scripting/scripted";
import type { Telemetry } from "./telemetry";

const mostKept = 500;

function keep<T>(list: T[], entry: T) {
  list.push(entry);
  if (list.length > mostKept) list.shift();
}

/** Sends nothing: what the phones would send stays here for tests to read. */
export const telemetry: Telemetry & { userId: string; recorded: { error: unknown; label?: string }[] } = {
  userId: "",
  errors: [],
  recorded: [],
  events: [],
  screens: [],
  setUserId(id) {
    telemetry.userId = id;
  },
  forgetUser() {
    telemetry.userId = "";
  },
  logScreenView(view) {
    keep(telemetry.screens, view);
  },
  logEvent(name, parameters) {
    keep(telemetry.events, { name, parameters });
  },
  recordError(error, label) {
    // Without a label, `new Error("x")` is kept here as "Error: x"; `recorded` holds the error
    // itself.
    keep(telemetry.errors, label ?? `${error}`);
    keep(telemetry.recorded, { error, label });
  },
};

expose("telemetry", telemetry, () => {
  telemetry.userId = "";
  // Emptied in place, so a list that a test already holds is emptied too.
  for (const list of [telemetry.errors, telemetry.recorded, telemetry.events, telemetry.screens]) list.length = 0;
});
