import type { NavigatorScreenParams } from "@react-navigation/native";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";

type LegalRoutes = {
  LegalLanding: undefined;
  DocumentContent: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends LegalRoutes {
      LegalDocuments: NavigatorScreenParams<LegalRoutes> | undefined;
    }
  }
}

export function LegalDocumentsStack() {
  useLanguage();
  const { drawer } = MessageConstants;
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen name="LegalLanding" component={NotAvailableYet} options={firstDrawerPage(drawer.legalDocuments)} />
      <Stack.Screen name="DocumentContent" component={NotAvailableYet} />
    </Stack.Navigator>
  );
}
