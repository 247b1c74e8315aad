import { ConfigService } from "@/config/ConfigService";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { AlertItem } from "@/stores/AlertStore";
import { Colors } from "@/tables/Colors";
import { bucketOf } from "@/utils/alertBuckets";
import { displayDate } from "@/utils/dates";
import { ValidCheck } from "@/utils/ValidCheck";

export interface AlertStatusProps {
  selectedAlert: AlertItem;
  /** False in the list of cases. It chooses the spoken word. */
  isAlert: boolean;
  /** A help icon, where the alert has one, in the place of the arrow. */
  helpIcon?: boolean;
  isDetailPage?: boolean;
  /** In the place of the alert's own name. */
  title?: string;
  helpText?: string;
}

/** Empty when the date can't be read. */
function writtenDate({ createdDate, isMelissaAlert }: AlertItem) {
  const { Common } = MessageConstants;
  return displayDate(`${createdDate}`, isMelissaAlert ? Common.dateFormatISO : Common.dateFormat);
}

export function useAlertStatusLogic({ selectedAlert, title, helpText }: AlertStatusProps) {
  const { alertStatus, business } = MessageConstants.Alerts;

  /** `borderColor` is that of the badge's text too; `isNew` makes the title bold. */
  const getUIDetails = (isLight: boolean) => {
    const bucket = bucketOf(selectedAlert.alertStatus);
    const blue = isLight ? Colors.vqDarkBlue : Colors.vqBlue;
    const filled = { backgroundColor: blue, borderColor: isLight ? Colors.white : Colors.black, isNew: true };
    const outlined = { backgroundColor: Colors.transparent, borderColor: blue, isNew: false };
    const blank = {
      backgroundColor: isLight ? Colors.white : Colors.transparent,
      borderColor: Colors.vqDarkBlue,
      isNew: true,
    };
    return {
      ...(bucket ? { new: filled, open: filled, archived: outlined, resolved: outlined }[bucket] : blank),
      statusText: bucket ? alertStatus[bucket] : "",
      isHelpIconToBeShowed: bucket === "new" && !selectedAlert.isBWDAlert && ValidCheck.hasValue(helpText),
    };
  };

  const prefix = ConfigService.isCorvaneBusinessApp() ? business : "";
  return {
    getUIDetails,
    titleText: prefix + (title || selectedAlert.displayName || ""),
    dateText: writtenDate(selectedAlert),
  };
}
