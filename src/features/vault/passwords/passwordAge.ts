import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { readDate } from "@/utils/dates";

const ninetyDays = 7_776_000_000;
const timeOfDay = " hh:mm:ss A";

/** A password whose date lacks or can't be read isn't. */
export function isPasswordExpired(lastPasswordChangedDate?: string | null) {
  const changed = readDate(lastPasswordChangedDate ?? "", MessageConstants.Password.dateFormatForValidation);
  return changed.valueOf() < clock.now() - ninetyDays;
}

/** In the form of the language shown; empty for a date that lacks or can't be read. */
export function lastChangeToDisplay(lastPasswordChangedDate?: string | null) {
  const { Common, Validation } = MessageConstants;
  const changed = readDate(lastPasswordChangedDate ?? "", Common.dateFormat + timeOfDay);
  return changed.isValid() ? changed.format(Validation.dateFormat + timeOfDay) : "";
}
