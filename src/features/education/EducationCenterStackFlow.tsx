import type { NavigatorScreenParams } from "@react-navigation/native";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";

type EducationRoutes = {
  EducationLanding: undefined;
  Detail: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends EducationRoutes {
      EducationCenter: NavigatorScreenParams<EducationRoutes> | undefined;
    }
  }
}

export function EducationCenterStackFlow() {
  useLanguage();
  const title = titled(MessageConstants.educationCenter.educationCenter);
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen name="EducationLanding" component={NotAvailableYet} options={title} />
      <Stack.Screen name="Detail" component={NotAvailableYet} options={title} />
    </Stack.Navigator>
  );
}
