/*
 * Works out the footer of an alert's details from its status, its brand and the flags in the
 * props. Nothing is saved here: each button only carries the status to save. The parts don't
 * consult each other, so hideFooterView has to be asked before the buttons are shown.
 */
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { AlertItem } from "@/stores/AlertStore";
import { bucketOf } from "@/utils/alertBuckets";

export interface AlertDetailFooterProps {
  selectedAlert: Pick<AlertItem, "alertStatus" | "isBWDAlert">;
  isBreachAlert: boolean;
  isSexOffenderAlert: boolean;
  /** The alert can't become a case. */
  hideOpenCase: boolean;
}

const { StatusToSave } = AppConstants.Alerts;

export function useAlertDetailFooterLogic(props: AlertDetailFooterProps) {
  const { selectedAlert, isBreachAlert, isSexOffenderAlert, hideOpenCase } = props;
  const { alertStatus, isBWDAlert } = selectedAlert;
  const isGoodAlert = alertStatus === StatusToSave.goodAlert;

  // Breach alerts aside, an archived or resolved alert has only a button that opens or reopens a
  // case, which is pointless where no case is possible.
  const hideFooterView = () =>
    (alertStatus === StatusToSave.archived && (isSexOffenderAlert || hideOpenCase)) ||
    (bucketOf(alertStatus) === "resolved" && hideOpenCase) ||
    alertStatus === StatusToSave.resolved;

  /** What "Archive" saves. */
  const getStatusToSave = () => {
    // Goes before the brand, so that a good alert keeps its status in either brand.
    if (isGoodAlert) return StatusToSave.goodAlert;
    return isBWDAlert ? StatusToSave.archived : StatusToSave.mine;
  };

  /** The first is the primary one. */
  const getButtons = () => {
    const { Alerts, Common } = MessageConstants;
    const hints = AccessibilityConstants.Alerts;
    const { notMine, notMineResolved } = StatusToSave;
    const archive = { title: Alerts.archive, hint: hints.archiveAlertButtonHint, status: getStatusToSave() };
    const openCase = { title: Alerts.openACase, hint: hints.openCaseButtonHint, status: notMine };
    // Must precede the checks of the status, as a breach alert has this one button in every
    // status.
    if (isBreachAlert)
      return [{ title: Alerts.viewBreachAlert, hint: hints.viewBreachAlertButtonHint, status: notMine }];
    if (bucketOf(alertStatus) === "new") {
      return isGoodAlert || isSexOffenderAlert || hideOpenCase ? [archive] : [archive, openCase];
    }
    if (alertStatus === StatusToSave.archived) return [openCase];
    if (bucketOf(alertStatus) === "open") {
      return [{ title: Alerts.resolveCase, hint: hints.resolveCaseButtonHint, status: notMineResolved }];
    }
    if (bucketOf(alertStatus) === "resolved") {
      return [{ title: Common.reOpenCase, hint: hints.reopenCaseButtonHint, status: notMine }];
    }
    // Reached by MINE, for example: the footer isn't hidden but has no buttons.
    return [];
  };

  const showContactMessage = !isBreachAlert && alertStatus === StatusToSave.goodAlertMine;
  return { hideFooterView, getButtons, showContactMessage };
}
