import type { NavigatorScreenParams } from "@react-navigation/native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { EducationDetailPage } from "./EducationDetailPage";
import { EducationLandingPage } from "./EducationLandingPage";

type EducationRoutes = {
  EducationLanding: undefined;
  Detail: { feedLink: string };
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
      <Stack.Screen name="EducationLanding" component={EducationLandingPage} options={title} />
      <Stack.Screen name="Detail" component={EducationDetailPage} options={title} />
    </Stack.Navigator>
  );
}
