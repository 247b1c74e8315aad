import type { NavigatorScreenParams } from "@react-navigation/native";
import type { EmployeeRecord } from "@/api/EmployeeAccountsApi";
import { backToDashboard } from "@/features/workforce/backToDashboard";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { Stack } from "@/ui/headers/Stack";
import { AddEmployeePage } from "./AddEmployeePage";
import { EmployeeListPage } from "./EmployeeListPage";

type EmployeeRoutes = {
  EmployeeLanding: undefined;
  AddEmployee: { employee: EmployeeRecord } | undefined;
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
  const { employeeAccounts } = MessageConstants.employeeAccounts;
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen name="EmployeeLanding" component={EmployeeListPage} options={backToDashboard(employeeAccounts)} />
      <Stack.Screen name="AddEmployee" component={AddEmployeePage} />
    </Stack.Navigator>
  );
}
