/*
 * Gives the education center its own stack, in which the landing and detail routes share one
 * header title and, for now, one placeholder.
 */
import type { ParamListBase } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { renderHeaderTitle } from "@/ui/headers/HeaderTitle";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { NotAvailableYet } from "./NotAvailableYet";

const Stack = createStackNavigator<ParamListBase>();

export function EducationCenterStackFlow() {
  useLanguage();
  return (
    <Stack.Navigator
      initialRouteName="EducationLanding"
      screenOptions={() => ({
        ...navigationHeader(),
        // Stands after the spread, so it wins over a title from navigationHeader(). The text is
        // looked up when the header is drawn.
        headerTitle: () => renderHeaderTitle(MessageConstants.educationCenter.educationCenter),
      })}
    >
      <Stack.Screen name="EducationLanding" component={NotAvailableYet} />
      <Stack.Screen name="Detail" component={NotAvailableYet} />
    </Stack.Navigator>
  );
}
