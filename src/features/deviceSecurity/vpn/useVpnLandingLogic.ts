/*
 * Ties the VPN page to the steps of its platform. Taps and focus go into the steps, which write
 * back through update; the hook turns that state into what the page shows. The switch isn't kept
 * as a value of its own: it is on as long as there is a session. The steps hear the client's
 * events from mount to unmount, whether or not the page has the focus.
 */
import { useEffect, useState } from "react";
import { MessageConstants } from "@/i18n/MessageConstants";
import { VPNModule } from "@/platform/modules/VPNModule";
import { os } from "@/platform/os";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { useChange } from "@/screen/useChange";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { NavigationService } from "@/services/NavigationService";
import { VpnStore } from "@/stores/VpnStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { useAccordion } from "@/ui/views/useAccordion";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { androidSteps } from "./androidSteps";
import { iosSteps } from "./iosSteps";
import { useVpnClock } from "./useVpnClock";
import { VpnConnection } from "./VpnConnection";
import { VpnData } from "./VpnData";
import { VpnScreen, type VpnScreenState, type VpnSteps } from "./VpnScreen";

const logTap = buttonTaps(AnalyticsCategories.VPN);
const events = AnalyticsEvents.DeviceSecurity.vpn;

/**
 * Takes the place of the platform's steps when the native module isn't linked. A switch-on then
 * gives an alert, and the rest does nothing.
 */
const withoutClient: VpnSteps = {
  listen: () => [],
  load: async () => {},
  connect: async () => showAlertWithoutTitle(MessageConstants.Common.error),
  disconnect: async () => {},
};

/**
 * The connection gets the same screen object as the steps, so both write to one state.
 */
function stepsFor(screen: VpnScreen) {
  if (!VPNModule.isLinked()) return withoutClient;
  return (os === "ios" ? iosSteps : androidSteps)(screen, new VpnConnection(screen));
}

/** The screen stays open behind the others until the logout, and keeps the record of connections all that time. */
export function useVpnLandingLogic() {
  const { state, update } = useScreenState<VpnScreenState & { showDisclosureDialog: boolean }>({
    showLoading: false,
    showConnectOnDemand: false,
    showDisclosureDialog: false,
    errorMessage: "",
  });
  // Built once per mount and kept across renders, because the steps hold state of their own, such
  // as whether the client has accepted a login. New ones would forget it.
  const [steps] = useState(() => stepsFor(new VpnScreen(update)));
  const { vpnClock, hasTicked } = useVpnClock(state.session);

  useEffect(() => {
    VpnStore.isVPNScreenLoaded = true;
    const subscriptions = steps.listen();
    return () => {
      VpnStore.isVPNScreenLoaded = false;
      for (const end of subscriptions) end();
    };
  }, [steps]);

  // The two jobs run apart, so a slow or failed load doesn't hold up the disclosure question.
  useFocus((isFirst) => {
    inBackground(async () => update({ showDisclosureDialog: !(await VpnStore.vpnDisclosureAccepted.get()) }));
    inBackground(steps.load(isFirst));
  });

  // A logout ends the connection first, and may then be refused.
  useChange(VpnStore.vpnConnected, "isVPNConnected", (isConnected) => {
    // Dropping the session turns the switch off and stops the clock. A connection that comes up is
    // left to the steps, which know its details.
    if (!isConnected) update({ session: undefined });
  });

  // A switch-on passes no choice, so iOS uses the stored one or asks for it.
  const handleVPNSwitchChange = (isOn: boolean) => {
    logTap(isOn ? events.vpnOn : events.vpnOff);
    inBackground(isOn ? steps.connect() : steps.disconnect());
  };

  const faq = useAccordion(VpnData.vpnFaqAccordionArray);
  const updateLayout = (index: number) => {
    logTap(events.vpnDetailsSelect);
    faq.toggle(index);
  };

  // Consent is stored and the page stays. A refusal stores nothing, so the question comes again at
  // the next focus.
  const handleDisclosureDialogButton = (isAllowed: boolean) => {
    logTap(isAllowed ? events.disclosureAllow : events.disclosureCancel);
    update({ showDisclosureDialog: false });
    if (isAllowed) return inBackground(VpnStore.vpnDisclosureAccepted.set(true));
    update({ errorMessage: "" }); // one that has waited for the disclosure
    NavigationService.goBack();
  };

  // A no is passed on as false, not left out: undefined would make iOS ask again.
  const handleConnectOnDemandDialog = (connectOnDemand: boolean) => {
    logTap(connectOnDemand ? events.connectOnDemandYes : events.connectOnDemandNo);
    update({ showConnectOnDemand: false });
    inBackground(steps.connect(connectOnDemand));
  };

  const { session, showLoading, showDisclosureDialog, showConnectOnDemand, errorMessage } = state;
  return {
    accordionData: faq.accordionData,
    vpnSelected: session !== undefined,
    /** From the clock's first tick on. */
    shownSession: hasTicked ? session : undefined,
    vpnClock,
    showLoading,
    showDisclosureDialog,
    showConnectOnDemand,
    // One dialog at a time.
    vpnErrorDialogState: { showErrorDialog: errorMessage !== "" && !showDisclosureDialog, errorMessage },
    handleVPNSwitchChange,
    updateLayout,
    handleDisclosureDialogButton,
    handleConnectOnDemandDialog,
    // An empty message is what closes the dialog; no separate flag is kept.
    handleErrorDialog: () => update({ errorMessage: "" }),
  };
}

export type VpnLandingLogic = ReturnType<typeof useVpnLandingLogic>;
