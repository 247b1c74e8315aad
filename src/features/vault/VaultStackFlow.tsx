import type { NavigatorScreenParams } from "@react-navigation/native";
import { type MonitoringRoutes, monitoringScreens } from "@/features/monitoring/monitoringScreens";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstTabPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { VaultLandingPage } from "./VaultLandingPage";

type VaultRoutes = {
  VaultLanding: undefined;
  SelectLostWallet: undefined;
  AddLostWallet: undefined;
  ViewLostWallet: undefined;
  FilterDocumentPage: undefined;
  DocumentsImagesDetailPage: undefined;
  ViewImagePage: undefined;
  PasswordDetail: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends VaultRoutes {
      Vault: NavigatorScreenParams<VaultRoutes & MonitoringRoutes> | undefined;
    }
  }
}

export function VaultStackFlow() {
  useLanguage();
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="VaultLanding"
        component={VaultLandingPage}
        options={firstTabPage(MessageConstants.drawer.vault)}
      />
      {monitoringScreens}
      <Stack.Screen name="SelectLostWallet" component={NotAvailableYet} />
      <Stack.Screen name="AddLostWallet" component={NotAvailableYet} />
      <Stack.Screen name="ViewLostWallet" component={NotAvailableYet} />
      <Stack.Screen name="FilterDocumentPage" component={NotAvailableYet} />
      <Stack.Screen name="DocumentsImagesDetailPage" component={NotAvailableYet} />
      <Stack.Screen name="ViewImagePage" component={NotAvailableYet} />
      <Stack.Screen name="PasswordDetail" component={NotAvailableYet} />
    </Stack.Navigator>
  );
}
