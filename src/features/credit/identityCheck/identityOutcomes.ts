import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { CreditStore } from "@/stores/CreditStore";

export function markCheckPassed() {
  AccountStore.isL3FlowRequired = false;
  AlertStore.isL3FlowRequiredForAlerts = false;
}

export function markCheckLocked() {
  AccountStore.isL3FlowLocked = true;
  AccountStore.isL3FlowRequired = false;
}

/** For an outcome that is known only after the check has closed. */
export function rebuildCreditTab() {
  CreditStore.updateCreditTabs.updateCreditTabs = true;
}

/**
 * Whatever came of the check, the screens that watch do the rest: they return to the signed-in frame, go on with the
 * checks of the account and rebuild the Credit tab. They hear only of a change, so the flag is lowered again.
 */
export function signalEndOfCheck() {
  AccountStore.l3Complete.l3Complete = true;
  AccountStore.disclosureDialog.isFirstCall = true;
  AccountStore.l3Complete.l3Complete = false;
}
