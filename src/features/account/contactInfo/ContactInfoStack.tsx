import type { NavigatorScreenParams } from "@react-navigation/native";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";

type ContactInfoRoutes = {
  ContactInfoLanding: undefined;
  ManageContact: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends ContactInfoRoutes {
      ContactInformation: NavigatorScreenParams<ContactInfoRoutes> | undefined;
    }
  }
}

export function ContactInfoStack() {
  useLanguage();
  const { drawer } = MessageConstants;
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="ContactInfoLanding"
        component={NotAvailableYet}
        options={firstDrawerPage(drawer.contactInformation)}
      />
      <Stack.Screen name="ManageContact" component={NotAvailableYet} />
    </Stack.Navigator>
  );
}
