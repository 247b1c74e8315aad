import type { CommunicationOption } from "@/api/MfaApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { getMaskEmail, getMaskedValue } from "@/utils/masks";

const events = AnalyticsEvents.login;

/** How a verification code can come. `preference` is the back end's number for it; there is no 2. */
const methods = {
  EMAIL: { preference: 0, label: "emailLabel", event: events.mfaSelectDeliveryEmail },
  SMS: { preference: 1, label: "textMessageLabel", event: events.mfaSelectDeliverySMS },
  Call: { preference: 3, label: "voiceCallLabel", event: events.mfaSelectDeliveryPhone },
} as const;

export const byTextMessage = methods.SMS.preference;

/** An option as the user may see it. A method that isn't known counts as e-mail. */
export function readDeliveryOption({ methodType, recepientAddress }: CommunicationOption) {
  const known = Object.hasOwn(methods, methodType) ? methods[methodType as keyof typeof methods] : undefined;
  const { preference, label } = known ?? methods.EMAIL;
  const mask = preference === methods.EMAIL.preference ? getMaskEmail : getMaskedValue;
  return { preference, label: MessageConstants.Login[label], address: mask(recepientAddress), event: known?.event };
}
