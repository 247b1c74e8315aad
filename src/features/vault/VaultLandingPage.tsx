import { BusinessMonitoringVaultPage } from "@/features/monitoring/tab/BusinessMonitoringVaultPage";
import { MonitoringVaultPage } from "@/features/monitoring/tab/MonitoringVaultPage";
import { BaseContainer } from "@/features/page/BaseContainer";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { CustomTabView } from "@/ui/views/CustomTabView";
import { DocumentsLandingPage } from "./files/DocumentsLandingPage";
import { ImageLandingPage } from "./files/ImageLandingPage";
import { PasswordLanding } from "./passwords/PasswordLanding";
import { ServiceOffer } from "./ServiceOffer";
import { useVaultLandingLogic, type VaultPages } from "./useVaultLandingLogic";
import { LostWalletPage } from "./wallet/LostWalletPage";

const pages: VaultPages = {
  monitorLanding: () => <MonitoringVaultPage />,
  businessMonitorLanding: () => <BusinessMonitoringVaultPage />,
  myInfoLanding: () => <LostWalletPage />,
  passwordLanding: () => <PasswordLanding />,
  documentsLanding: () => <DocumentsLandingPage />,
  imagesLanding: () => <ImageLandingPage />,
};

export function VaultLandingPage() {
  const { vaultLandingState: state, indexSelected, ...logic } = useVaultLandingLogic(pages);
  return (
    <BaseContainer finishedLoading={state.finishedLoading}>
      {state.sceneRoute.length > 0 ? (
        <CustomTabView
          key={state.loadCount}
          sceneRoute={state.sceneRoute}
          activeIndex={indexSelected}
          onIndexChange={logic.handleScreenEventForVaultTab}
        />
      ) : (
        <ServiceOffer
          message={MessageConstants.Vault.idrMessage}
          buttonTitle={MessageConstants.Vault.purchaseConciergePremier}
          buttonHint={AccessibilityConstants.Vault.noIDRServiceButtonHint}
          onPress={logic.onButtonPress}
        />
      )}
    </BaseContainer>
  );
}
