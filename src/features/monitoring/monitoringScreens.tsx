import { NotAvailableYet } from "@/features/NotAvailableYet";
import { Stack } from "@/ui/headers/Stack";

export type MonitoringRoutes = {
  MonitoringDetail: undefined;
  AddCreditCardBankAccount: undefined;
  ViewCreditCardBankAccount: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends MonitoringRoutes {}
  }
}

/** Monitoring is a part of the Vault tab, so its pages lie in that stack. */
export const monitoringScreens = (
  <Stack.Group>
    <Stack.Screen name="MonitoringDetail" component={NotAvailableYet} />
    <Stack.Screen name="AddCreditCardBankAccount" component={NotAvailableYet} />
    <Stack.Screen name="ViewCreditCardBankAccount" component={NotAvailableYet} />
  </Stack.Group>
);
