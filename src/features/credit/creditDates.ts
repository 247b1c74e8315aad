import { MessageConstants } from "@/i18n/MessageConstants";
import { readDate } from "@/utils/dates";

/** A bureau's date, written by `pattern`, in the form of the language shown. Empty if it lacks or can't be read. */
export function displayDate(date: string | null | undefined, pattern = MessageConstants.Credit.dateFormatFromAPI) {
  const day = readDate(date ?? "", pattern);
  return day.isValid() ? day.format(MessageConstants.Validation.dateFormat) : "";
}
