import type { NavigatorScreenParams } from "@react-navigation/native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { ContactInfoPage } from "./ContactInfoPage";
import type { ContactSectionName } from "./contactSections";
import { ManageInfoPage } from "./ManageInfoPage";

type ContactInfoRoutes = {
  ContactInfoLanding: undefined;
  ManageContact: { section: ContactSectionName };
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
        component={ContactInfoPage}
        options={firstDrawerPage(drawer.contactInformation)}
      />
      <Stack.Screen name="ManageContact" component={ManageInfoPage} />
    </Stack.Navigator>
  );
}
