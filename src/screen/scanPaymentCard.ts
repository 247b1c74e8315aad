import { MessageConstants } from "@/i18n/MessageConstants";
import { cardScanner } from "@/platform/modules/cardScanner";
import { MissingModuleError } from "@/platform/modules/MissingModuleError";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { duringSystemDialog } from "./duringSystemDialog";

/** Nothing when the user closes the scanner. A build without a scanner says so: its button would seem dead. */
export async function scanPaymentCard() {
  try {
    return await duringSystemDialog(() => cardScanner.scan());
  } catch (error) {
    if (error instanceof MissingModuleError) showAlertWithoutTitle(MessageConstants.Common.error);
    return undefined;
  }
}
