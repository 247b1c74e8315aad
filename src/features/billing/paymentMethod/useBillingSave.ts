import { useNavigation } from "@react-navigation/native";
import { AccountApi } from "@/api/AccountApi";
import type { PaymentInfo } from "@/api/billingRequests";
import type { Outcome } from "@/api/useBreachApi";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { notRefused } from "@/screen/accepted";
import { carryOut } from "@/screen/carryOut";
import { CrashContexts } from "@/tables/CrashContexts";
import { useHeader } from "@/ui/headers/useHeader";
import { showAlertWithoutTitle } from "@/utils/dialogs";

type RunLast = (label: string, step: () => Promise<unknown>) => Promise<boolean>;

const label = CrashContexts.sideMenu.managePaymentPage.saveBillingInfo;

/** Gives an editor of the record `before` its Save button, and the way to send what the form holds and leave. */
export function useBillingSave(before: PaymentInfo, runLast: RunLast, onSaveTap: () => void) {
  const navigation = useNavigation();
  const accessibilityHint = AccessibilityConstants.ManageAccount.billingInformation.billingSaveHeaderButtonHint;
  useHeader({ right: { text: MessageConstants.Common.save, accessibilityHint, onPress: onSaveTap } });

  return async (send: () => Promise<Outcome>, isOnFile: (record: PaymentInfo) => boolean) => {
    const { errorMessage, saveBillingMessage } = MessageConstants.manageAccount.billing;
    const save = () =>
      carryOut(label, async () => notRefused(await send(), errorMessage), {
        record: "payment method",
        // What the record doesn't show, such as the security code, may be all that is new: then nobody can tell.
        isDone: async () => !isOnFile(before) && isOnFile(await AccountApi.getPaymentDetails()),
      });
    if (!(await runLast(label, save))) return;
    showAlertWithoutTitle(saveBillingMessage);
    navigation.goBack(); // the page's own: the app's would close a PIN check that has come over it
  };
}
