import type { NavigatorScreenParams } from "@react-navigation/native";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { CheckPinPage } from "@/features/signin/pin/CheckPinPage";
import { CreatePinPage } from "@/features/signin/pin/CreatePinPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import type { Routes } from "@/tables/routes";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";

type AppSettingsRoutes = {
  AppSettingsLanding: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends AppSettingsRoutes {
      AppSettings: NavigatorScreenParams<AppSettingsRoutes & Pick<Routes, "CheckPin" | "CreatePin">> | undefined;
    }
  }
}

const changeOfPin = { isChangePin: true };

export function AppSettingStack() {
  useLanguage();
  const { drawer } = MessageConstants;
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="AppSettingsLanding"
        component={NotAvailableYet}
        options={firstDrawerPage(drawer.appSettings)}
      />
      <Stack.Screen name="CheckPin" component={CheckPinPage} initialParams={changeOfPin} />
      <Stack.Screen name="CreatePin" component={CreatePinPage} initialParams={changeOfPin} />
    </Stack.Navigator>
  );
}
