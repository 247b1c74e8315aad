/*
 * Registers the four billing screens in one stack and tells the type checker which parameters each
 * of them takes. The parameter types are merged into React Navigation's global list, so `navigate`
 * is checked against them throughout the app.
 */
import type { NavigatorScreenParams } from "@react-navigation/native";
import type { PaymentInfo } from "@/api/billingRequests";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage, titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { BWDBillingPage } from "./paymentMethod/BWDBillingPage";
import { ManagePaymentPage } from "./paymentMethod/ManagePaymentPage";
import { BillingInformationPage } from "./summary/BillingInformationPage";
import { PaymentHistoryPage } from "./summary/PaymentHistoryPage";

/**
 * `undefined` marks a screen that takes no parameters. Both payment pages must be given the
 * `paymentInfo` they work on.
 */
type BillingRoutes = {
  BillingInfo: undefined;
  ManagePayment: { paymentInfo: PaymentInfo };
  ManageBwdBilling: { paymentInfo: PaymentInfo };
  PaymentHistory: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends BillingRoutes {
      /**
       * The stack as seen from outside: a caller may name a screen within it, or pass nothing and
       * arrive at `BillingInfo`, the first one registered.
       */
      BillingInformation: NavigatorScreenParams<BillingRoutes> | undefined;
    }
  }
}

export function BillingStack() {
  // The titles below are read while rendering, so a new language reaches the headers only when
  // this component renders again.
  useLanguage();
  const { drawer, manageAccount, PaymentHistory } = MessageConstants;
  const managePayment = titled(manageAccount.billing.managePayment);
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="BillingInfo"
        component={BillingInformationPage}
        options={firstDrawerPage(drawer.billingInformation)}
      />
      <Stack.Screen name="ManagePayment" component={ManagePaymentPage} options={managePayment} />
      <Stack.Screen name="ManageBwdBilling" component={BWDBillingPage} options={managePayment} />
      <Stack.Screen name="PaymentHistory" component={PaymentHistoryPage} options={titled(PaymentHistory.title)} />
    </Stack.Navigator>
  );
}
