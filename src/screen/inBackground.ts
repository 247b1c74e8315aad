import { AnalyticsManager } from "@/api/AnalyticsManager";
import { SignedOutError } from "@/api/SignedOutError";
import { Refusal } from "./Refusal";

/** For a call that nobody waits for. Its failure shows nowhere, and is recorded unless a client has done so. */
export function inBackground(call: Promise<unknown> | (() => unknown)) {
  const ended = typeof call === "function" ? Promise.resolve().then(call) : call;
  ended.catch((error) => {
    const isExpected = error instanceof Refusal || error instanceof SignedOutError;
    if (!isExpected && !AnalyticsManager.isRecorded(error)) AnalyticsManager.recordErrorOnCrashReport(error);
  });
}
