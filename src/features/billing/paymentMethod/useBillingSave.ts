import { useNavigation } from "@react-navigation/native";
import type { Outcome } from "@/api/useBreachApi";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { notRefused } from "@/screen/accepted";
import { CrashContexts } from "@/tables/CrashContexts";
import { useHeader } from "@/ui/headers/useHeader";
import { showAlertWithoutTitle } from "@/utils/dialogs";

type Run = (label: string, step: () => Promise<unknown>) => Promise<boolean>;

/** Gives an editor its Save button, and the way to send what the form holds and leave. */
export function useBillingSave(run: Run, onSaveTap: () => void) {
  const navigation = useNavigation();
  const accessibilityHint = AccessibilityConstants.ManageAccount.billingInformation.billingSaveHeaderButtonHint;
  useHeader({ right: { text: MessageConstants.Common.save, accessibilityHint, onPress: onSaveTap } });

  return async (send: () => Promise<Outcome>) => {
    const { errorMessage, saveBillingMessage } = MessageConstants.manageAccount.billing;
    const save = async () => notRefused(await send(), errorMessage);
    if (!(await run(CrashContexts.sideMenu.managePaymentPage.saveBillingInfo, save))) return;
    showAlertWithoutTitle(saveBillingMessage);
    navigation.goBack(); // the page's own: the app's would close a PIN check that has come over it
  };
}
