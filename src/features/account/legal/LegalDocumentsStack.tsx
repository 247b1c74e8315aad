import type { NavigatorScreenParams } from "@react-navigation/native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { LegalDocumentContentPage } from "./LegalDocumentContentPage";
import { LegalDocumentLandingPage } from "./LegalDocumentLandingPage";

type LegalRoutes = {
  LegalLanding: undefined;
  DocumentContent: { title: string; html: string };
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
      <Stack.Screen
        name="LegalLanding"
        component={LegalDocumentLandingPage}
        options={firstDrawerPage(drawer.legalDocuments)}
      />
      <Stack.Screen name="DocumentContent" component={LegalDocumentContentPage} />
    </Stack.Navigator>
  );
}
