import { AnalyticsManager } from "@/api/AnalyticsManager";
import { SignedOutError } from "@/api/SignedOutError";
import { MessageConstants } from "@/i18n/MessageConstants";
import { alertUser } from "./notify";
import { Refusal } from "./Refusal";

/** Runs one step of a flow and answers whether it went through. A failure ends here: recorded, then told to the user. */
export async function attempt(
  label: string | undefined,
  step: () => Promise<unknown>,
  notify = alertUser,
): Promise<boolean> {
  try {
    await step();
    return true;
  } catch (error) {
    if (error instanceof SignedOutError) return false; // Whoever asked is gone, and nothing is broken.
    const refused = error instanceof Refusal;
    if (!refused) AnalyticsManager.recordErrorOnCrashReport(error, label);
    notify(refused ? error.message : MessageConstants.Common.error, refused);
    return false;
  }
}
