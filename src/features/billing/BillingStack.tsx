import type { NavigatorScreenParams } from "@react-navigation/native";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage, titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { ManagePaymentPage } from "./paymentMethod/ManagePaymentPage";

type BillingRoutes = {
  BillingInfo: undefined;
  ManagePayment: undefined;
  ManageBwdBilling: undefined;
  PaymentHistory: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends BillingRoutes {
      BillingInformation: NavigatorScreenParams<BillingRoutes> | undefined;
    }
  }
}

export function BillingStack() {
  useLanguage();
  const { drawer, manageAccount, PaymentHistory } = MessageConstants;
  const managePayment = titled(manageAccount.billing.managePayment);
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="BillingInfo"
        component={NotAvailableYet}
        options={firstDrawerPage(drawer.billingInformation)}
      />
      <Stack.Screen name="ManagePayment" component={ManagePaymentPage} options={managePayment} />
      <Stack.Screen name="ManageBwdBilling" component={NotAvailableYet} options={managePayment} />
      <Stack.Screen name="PaymentHistory" component={NotAvailableYet} options={titled(PaymentHistory.title)} />
    </Stack.Navigator>
  );
}
