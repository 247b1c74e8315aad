import type { NavigatorScreenParams } from "@react-navigation/native";
import { type MonitoringRoutes, monitoringScreens } from "@/features/monitoring/monitoringScreens";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import type { VaultFile } from "@/stores/VaultStore";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstTabPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { lateScreen } from "@/ui/views/lateScreen";
import { DocumentsImagesDetailPage } from "./files/DocumentsImagesDetailPage";
import { FilterDocumentsPage } from "./files/FilterDocumentsPage";
import { ViewDocumentPage } from "./files/ViewDocumentPage";
import { ViewImagePage } from "./files/ViewImagePage";
import type { PasswordRecord } from "./passwords/SecurePasswordApi";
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
  FilterDocumentPage: { isFilter: boolean; showFileType: boolean };
  DocumentsImagesDetailPage: { selectedVaultItem: VaultFile; isImage: boolean };
  ViewImagePage: { selectedVaultItem: VaultFile };
  ViewDocumentPage: { title: string; address: string };
  /** `isEditFlow`: a new password, in the place of `passwordObj`. */
  PasswordDetail: { isEditFlow: boolean; passwordObj?: PasswordRecord; rePushed: boolean };
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends VaultRoutes {
      Vault: NavigatorScreenParams<VaultRoutes & MonitoringRoutes> | undefined;
    }
  }
}

/** Its meter brings a long list of passwords along. */
const PasswordDetailsPage = lateScreen(
  async () => (await import("./passwords/PasswordDetailsPage")).PasswordDetailsPage,
);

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
      <Stack.Screen name="FilterDocumentPage" component={FilterDocumentsPage} />
      <Stack.Screen name="DocumentsImagesDetailPage" component={DocumentsImagesDetailPage} />
      <Stack.Screen name="ViewImagePage" component={ViewImagePage} />
      <Stack.Screen name="ViewDocumentPage" component={ViewDocumentPage} />
      <Stack.Screen name="PasswordDetail" component={PasswordDetailsPage} />
    </Stack.Navigator>
  );
}
