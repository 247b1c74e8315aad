import type { NavigatorScreenParams } from "@react-navigation/native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { usePackageKey } from "@/screen/usePackageKey";
import type { Routes } from "@/tables/routes";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstTabPage, noHeader } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { lateScreen } from "@/ui/views/lateScreen";
import { HomeLandingPage } from "./HomeLandingPage";

type HomeRoutes = {
  HomeLanding: undefined;
};
type OpenedByCards =
  | "SecurityQuestion"
  | "EducationCenter"
  | "Employees"
  | "ExposureRadar"
  | "MyBusiness"
  | "Transaction"
  | "HandsetThreatBoard";
declare global {
  namespace ReactNavigation {
    interface RootParamList extends HomeRoutes {
      Home: NavigatorScreenParams<HomeRoutes & Pick<Routes, OpenedByCards>> | undefined;
    }
  }
}

const SecurityQuestionPage = lateScreen(
  async () => (await import("@/features/account/SecurityQuestionPage")).SecurityQuestionPage,
);
const EducationCenterStackFlow = lateScreen(
  async () => (await import("@/features/education/EducationCenterStackFlow")).EducationCenterStackFlow,
);
const EmployeeAccountsStackFlow = lateScreen(
  async () => (await import("@/features/workforce/employees/EmployeeAccountsStackFlow")).EmployeeAccountsStackFlow,
);
const BreachStackFlow = lateScreen(async () => (await import("@/features/breach/BreachStackFlow")).BreachStackFlow);
const MyBusinessNavFlow = lateScreen(
  async () => (await import("@/features/businessCredit/myBusiness/MyBusinessNavFlow")).MyBusinessNavFlow,
);
const TransactionsStackFlow = lateScreen(
  async () => (await import("@/features/transactions/TransactionsStackFlow")).TransactionsStackFlow,
);
const HandsetThreatBoardStackFlow = lateScreen(
  async () =>
    (await import("@/features/workforce/threatBoard/HandsetThreatBoardStackFlow")).HandsetThreatBoardStackFlow,
);

/** The dashboard and the features that its cards open. */
export function HomeStackFlow() {
  useLanguage();
  const packageKey = usePackageKey();
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="HomeLanding"
        component={HomeLandingPage}
        options={firstTabPage(MessageConstants.drawer.dashboard)}
      />
      <Stack.Screen name="SecurityQuestion" component={SecurityQuestionPage} />
      <Stack.Group navigationKey={packageKey} screenOptions={noHeader}>
        <Stack.Screen name="EducationCenter" component={EducationCenterStackFlow} />
        <Stack.Screen name="Employees" component={EmployeeAccountsStackFlow} />
        <Stack.Screen name="ExposureRadar" component={BreachStackFlow} />
        <Stack.Screen name="MyBusiness" component={MyBusinessNavFlow} />
        <Stack.Screen name="Transaction" component={TransactionsStackFlow} />
        <Stack.Screen name="HandsetThreatBoard" component={HandsetThreatBoardStackFlow} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
