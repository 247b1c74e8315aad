import { AnalyticsManager } from "@/api/AnalyticsManager";
import { Refusal } from "./Refusal";

/** For a call that nobody waits for. Its failure shows nowhere, and is recorded unless a client has done so. */
export function inBackground(call: Promise<unknown> | (() => unknown)) {
  const ended = typeof call === "function" ? Promise.resolve().then(call) : call;
  ended.catch((error) => {
    if (error instanceof Refusal || AnalyticsManager.isRecorded(error)) return;
    AnalyticsManager.recordErrorOnCrashReport(error);
  });
}
