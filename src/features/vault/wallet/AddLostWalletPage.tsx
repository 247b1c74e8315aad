import { AppConstants } from "@/config/AppConstants";
import { BaseContainer } from "@/features/page/BaseContainer";
import { ServiceOffer } from "@/features/vault/ServiceOffer";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import type { PageProps } from "@/tables/routes";
import { Button } from "@/ui/base/Button";
import { Loader } from "@/ui/dialogs/Loader";
import { backArrow } from "@/ui/headers/BackArrow";
import { useHeader } from "@/ui/headers/useHeader";
import { useStyles } from "@/ui/theme/useStyles";
import { addLostWalletStyle } from "./addLostWalletStyle";
import { useAddLostWalletLogic } from "./useAddLostWalletLogic";
import { WalletForm } from "./WalletForm";

export function AddLostWalletPage(props: PageProps<"AddLostWallet">) {
  const styles = useStyles(addLostWalletStyle);
  const { addLostWalletState: state, ...logic } = useAddLostWalletLogic(props);
  const { Common, Vault, manageAccount } = MessageConstants;
  useHeader({
    title: logic.titleToDisplay,
    maxFontSizeMultiplier: AppConstants.maxFontSizeMultiplier.medium,
    left: backArrow(() => props.navigation.goBack()),
    right: {
      text: Common.save,
      accessibilityLabel: AccessibilityConstants.Common.saveHeaderButtonLabel,
      accessibilityHint: AccessibilityConstants.Vault.saveHeaderButtonHint,
      onPress: logic.handleContinueButton,
    },
  });
  return (
    <BaseContainer finishedLoading>
      {state.showIDR ? (
        <ServiceOffer
          message={Vault.lostWallet.showFidrMessage}
          buttonTitle={Common.upgradeToPro}
          buttonHint={AccessibilityConstants.Vault.lostWalletUpgradeButtonHint}
          onPress={logic.navigateToService}
        />
      ) : (
        <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.container}>
          {logic.canScanCard && (
            <Button
              outline
              noMargin
              title={manageAccount.billing.scanYourCard}
              titleStyle={styles.scanText}
              containerStyle={styles.scanBar}
              onPress={logic.scanCard}
            />
          )}
          <WalletForm key={state.scanCount} fields={logic.arrayToLoad} slotProps={logic.slotProps} />
        </KeyboardAwareScrollView>
      )}
      <Loader loaderVisible={state.processing} />
    </BaseContainer>
  );
}
