import type { AlertDetailEntry } from "@/api/useAlertsApi";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { plainText } from "@/ui/views/safeHtml";

export type HelpLink = "creditLock" | "transactions" | "vault";

/** HTML, or one paragraph in runs, of which every second one is the link. */
export type AlertHelp = { html: string } | { runs: string[]; link: HelpLink };

const { ServiceType, Type } = AppConstants.Alerts;

/** The back end's texts name the vault so in every language. */
const getLinkText = (text: string) => text.replace("Rerodure Duzod", "**$&**").split("**");

/** What the user should do about an alert. `content` is the back end's own advice. */
export function getAlertHelp(
  { serviceType, type }: Pick<AlertDetailEntry, "serviceType" | "type">,
  content: string,
  showCreditLock: boolean,
): AlertHelp {
  const { Alerts } = MessageConstants;
  if (showCreditLock && (serviceType === ServiceType.creditLocked || serviceType === ServiceType.creditFrozen)) {
    const runs = [Alerts.creditLockAlertPreText, Alerts.creditLockAlertLinkText, Alerts.creditLockAlertPostText];
    return { runs, link: "creditLock" };
  }
  if (type === Type.negativeData) return { html: Alerts.negativeDataWhatShouldIdo };
  if (serviceType === ServiceType.creditActivityAlert) return { html: Alerts.creditActivityAlertWhatShouldIdo };
  if (serviceType === ServiceType.mxAlertServiceType) {
    const link = Alerts.mxAlertTransactionsPageLink;
    const text = plainText(content.replaceAll("<p></p>", "\n\n")).replace(link, "");
    // The link ends the sentence.
    return { runs: [`${text.trimEnd()} `, link], link: "transactions" };
  }
  if (serviceType === ServiceType.coaServiceType || serviceType === ServiceType.pubServiceType) {
    return { runs: getLinkText(plainText(content)), link: "vault" };
  }
  return { html: content };
}
