import type { NavigatorScreenParams } from "@react-navigation/native";
import { CheckPinPage } from "@/features/signin/pin/CheckPinPage";
import { CreatePinPage } from "@/features/signin/pin/CreatePinPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import type { Routes } from "@/tables/routes";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage, titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { AppSettingsPage } from "./AppSettingsPage";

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
  const { drawer, manageAccount } = MessageConstants;
  const { confirmPin, createPin } = manageAccount.others;
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="AppSettingsLanding"
        component={AppSettingsPage}
        options={firstDrawerPage(drawer.appSettings)}
      />
      <Stack.Screen name="CheckPin" component={CheckPinPage} initialParams={changeOfPin} options={titled(confirmPin)} />
      <Stack.Screen
        name="CreatePin"
        component={CreatePinPage}
        initialParams={changeOfPin}
        options={titled(createPin)}
      />
    </Stack.Navigator>
  );
}
