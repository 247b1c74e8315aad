import { AnalyticsManager } from "@/api/AnalyticsManager";
import { MessageConstants } from "@/i18n/MessageConstants";
import { cardScanner } from "@/platform/modules/cardScanner";
import { MissingModuleError } from "@/platform/modules/MissingModuleError";
import { showAlertWithoutTitle } from "@/utils/dialogs";

/**
 * Nothing when the scanner fails or is closed; with a `label` that is recorded. A build without a scanner says so: its
 * button would seem dead.
 */
export async function scanPaymentCard(label?: string) {
  try {
    return await cardScanner.scan();
  } catch (error) {
    if (label) AnalyticsManager.recordErrorOnCrashReport(error, label);
    if (error instanceof MissingModuleError) showAlertWithoutTitle(MessageConstants.Common.error);
    return undefined;
  }
}
