/*
 * Stacks the dashboard's landing page and the features reached from it, with headers switched off
 * by default.
 */
import type { ParamListBase } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { renderScreenHeader } from "@/ui/headers/ScreenHeader";
import { EducationCenterStackFlow } from "./EducationCenterStackFlow";
import { NotAvailableYet } from "./NotAvailableYet";
import {
  BreachStackFlow,
  EmployeeAccountsStackFlow,
  HandsetThreatBoardStackFlow,
  MyBusinessNavFlowForHome,
  SecurityQuestionPage,
  TransactionsStackFlow,
} from "./signedInScreens";

const Stack = createStackNavigator<ParamListBase>();

/** The dashboard and the features that its cards open. */
export function HomeStackFlow() {
  useLanguage();
  // Nested stacks such as EducationCenter bring their own header, and a second one here would
  // stand above it. The two single pages have none, so they switch theirs on; for SecurityQuestion
  // headerShown comes after the spread to have the last word. HandsetThreatBoard is also a tab: a
  // navigation by that name from within this stack is handled here first, and each of the two
  // places keeps its own state.
  return (
    <Stack.Navigator initialRouteName="HomeLanding" screenOptions={{ headerShown: false, gestureEnabled: false }}>
      <Stack.Screen
        name="HomeLanding"
        component={NotAvailableYet}
        options={{ headerShown: true, header: (props) => renderScreenHeader(props, MessageConstants.drawer.dashboard) }}
      />
      <Stack.Screen
        name="SecurityQuestion"
        component={SecurityQuestionPage}
        options={() => ({ ...navigationHeader(), headerShown: true })}
      />
      <Stack.Screen name="EducationCenter" component={EducationCenterStackFlow} />
      <Stack.Screen name="Employees" component={EmployeeAccountsStackFlow} />
      <Stack.Screen name="ExposureRadar" component={BreachStackFlow} />
      <Stack.Screen name="MyBusiness" component={MyBusinessNavFlowForHome} />
      <Stack.Screen name="Transaction" component={TransactionsStackFlow} />
      <Stack.Screen name="HandsetThreatBoard" component={HandsetThreatBoardStackFlow} />
    </Stack.Navigator>
  );
}
