import type { NavigatorScreenParams } from "@react-navigation/native";
import { type MonitoringRoutes, monitoringScreens } from "@/features/monitoring/monitoringScreens";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstTabPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { VaultLandingPage } from "./VaultLandingPage";
import { AddLostWalletPage } from "./wallet/AddLostWalletPage";
import { SelectLostWalletPage } from "./wallet/SelectLostWalletPage";
import type { SelectedWalletItem, WalletKind } from "./wallet/VaultType";
import { ViewLostWalletPage } from "./wallet/ViewLostWalletPage";
import type { WalletViewRow } from "./wallet/ViewVault";

type VaultRoutes = {
  VaultLanding: undefined;
  SelectLostWallet: undefined;
  AddLostWallet: {
    isEditFlow: boolean;
    selectedAssetType: WalletKind;
    selectedWalletItem?: SelectedWalletItem;
    selectedVaultValueToDisplay?: WalletViewRow[];
  };
  ViewLostWallet: { selectedWalletItem: SelectedWalletItem };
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
      <Stack.Screen name="SelectLostWallet" component={SelectLostWalletPage} />
      <Stack.Screen name="AddLostWallet" component={AddLostWalletPage} />
      <Stack.Screen name="ViewLostWallet" component={ViewLostWalletPage} />
      <Stack.Screen name="FilterDocumentPage" component={NotAvailableYet} />
      <Stack.Screen name="DocumentsImagesDetailPage" component={NotAvailableYet} />
      <Stack.Screen name="ViewImagePage" component={NotAvailableYet} />
      <Stack.Screen name="PasswordDetail" component={NotAvailableYet} />
    </Stack.Navigator>
  );
}
