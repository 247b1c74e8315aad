/*
 * Draws the dialogs of the VPN page: the disclosure, the question about connecting on demand, and
 * the error message. They keep no state here: the page's logic says which one is visible, and the
 * buttons of the two questions pass it true for consent and false for refusal.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import type { VpnLandingLogic } from "./useVpnLandingLogic";

export function VpnDialogs({ logic }: { logic: VpnLandingLogic }) {
  const { VPN, Common } = MessageConstants;
  const { showErrorDialog, errorMessage } = logic.vpnErrorDialogState;
  // The two questions stay mounted and are switched by `isVisible`. The error dialog is mounted
  // only while there is an error to show, so its `isVisible` is constant.
  return (
    <>
      <AlertDialog
        isVisible={logic.showDisclosureDialog}
        longText
        title={VPN.disclosureTitle}
        message={VPN.disclosureMessage}
        leftButtonText={VPN.notAllow}
        leftButtonAction={() => logic.handleDisclosureDialogButton(false)}
        rightButtonText={VPN.allow}
        rightButtonAction={() => logic.handleDisclosureDialogButton(true)}
      />
      <AlertDialog
        isVisible={logic.showConnectOnDemand}
        centerDialog
        title={VPN.connectOnDemand}
        message={VPN.connectOnDemandMessage}
        leftButtonText={Common.no}
        leftButtonAction={() => logic.handleConnectOnDemandDialog(false)}
        rightButtonText={Common.yes}
        rightButtonAction={() => logic.handleConnectOnDemandDialog(true)}
      />
      {showErrorDialog && (
        <AlertDialog
          isVisible
          message={errorMessage}
          isSingleButton
          singleButtonText={Common.ok}
          singleButtonAction={logic.handleErrorDialog}
        />
      )}
    </>
  );
}
