import type { NavigatorScreenParams } from "@react-navigation/native";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { backToDashboard } from "@/features/workforce/backToDashboard";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";

type EmployeeRoutes = {
  EmployeeLanding: undefined;
  AddEmployee: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends EmployeeRoutes {
      Employees: NavigatorScreenParams<EmployeeRoutes> | undefined;
    }
  }
}

export function EmployeeAccountsStackFlow() {
  useLanguage();
  const { employeeAccounts, addEmployee } = MessageConstants.employeeAccounts;
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen name="EmployeeLanding" component={NotAvailableYet} options={backToDashboard(employeeAccounts)} />
      <Stack.Screen name="AddEmployee" component={NotAvailableYet} options={titled(addEmployee)} />
    </Stack.Navigator>
  );
}
