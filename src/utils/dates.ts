import dayjs from "dayjs";
import customParseFormat from "dayjs/plugin/customParseFormat";
import { I18nService } from "@/i18n/I18nService";
import { Region } from "@/i18n/LocaleTable";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";

dayjs.extend(customParseFormat);

const numbersIn = (text: string) => (text.match(/\d+/g) ?? []).slice(0, 3).map(Number);

/**
 * Reads a text by a pattern that begins with the date; leading zeros may lack. A day that the calendar doesn't have
 * gives an invalid date, not a day of the next month.
 */
export function readDate(text: string, pattern: string) {
  const date = dayjs(text, pattern.replace("MM", "M").replace("DD", "D"));
  const given = numbersIn(text);
  return numbersIn(date.format(pattern)).every((number, index) => number === given[index]) ? date : dayjs(Number.NaN);
}

/** A back end's date, written by `pattern`, in the form of the language shown. Empty if it lacks or can't be read. */
export function displayDate(date: string | null | undefined, pattern = MessageConstants.Common.dateFormat) {
  const day = readDate(date ?? "", pattern);
  return day.isValid() ? day.format(MessageConstants.Validation.dateFormat) : "";
}

/** Texts of up to five characters are no whole dates: they pass unchanged. */
const isPartial = (text: string) => text.length <= 5;

/** From the stored form, month first, into that of the language shown. A date of another form stays as it is. */
export function getDateToDisplay(date?: string | null) {
  if (!date || isPartial(date)) return date ?? "";
  const { dateFormat, displayDateFormat } = MessageConstants.Common;
  const day = readDate(date, dateFormat);
  return day.isValid() ? day.format(displayDateFormat) : date;
}

/** Americans, and whoever hasn't chosen a language yet, read dates as the back end writes them. */
export const isReadMonthFirst = () => I18nService.getSelectedRegion() === Region.us;

/** As the back end writes it, month first, by itself or before a time of day. */
const wholeDate = /^\d{1,2}\/\d{1,2}\/\d{4}(?=$|,? \d{1,2}:[\d:]+( ?[AP]M)?$)/i;

/** A text of the back end that may be a date: then in the form of the language shown. Others, sentences too, stay. */
export function textToDisplay(text?: string | null) {
  const sent = `${text ?? ""}`;
  return isReadMonthFirst() ? sent : sent.replace(wholeDate, getDateToDisplay);
}

/** Into the stored form, month first, by the pattern by which the text was written. A date of another form stays. */
export function getDateToSave(date: string | null | undefined, pattern: string) {
  if (!date || isPartial(date)) return date ?? "";
  const day = readDate(date, pattern);
  return day.isValid() ? day.format(MessageConstants.Common.dateFormat) : date;
}

/** Hides the year, which stands in front or at the end. */
export function getMaskDate(date?: string | null) {
  if (!date) return "";
  return /^\d{4}/.test(date) ? `****${date.slice(4, 10)}` : `${date.slice(0, 6)}****`;
}

/** Whole years since a stored date; no number when it can't be read. */
export function getAge(date?: string | null) {
  const birth = readDate(date ?? "", MessageConstants.Common.dateFormat);
  const today = dayjs(clock.now());
  const isBeforeBirthday =
    today.month() < birth.month() || (today.month() === birth.month() && today.date() < birth.date());
  return today.year() - birth.year() - (isBeforeBirthday ? 1 : 0);
}

export const isAgeLessThan18 = (date?: string | null) => getAge(date) < 18;

/** Between two times in milliseconds, with fractions of a day. */
export const getDifferenceInDays = (first: number, second: number) => Math.abs(first - second) / 86_400_000;
