import dayjs from "dayjs";
import { MessageConstants } from "@/i18n/MessageConstants";

let newYorkClock: Intl.DateTimeFormat | undefined;

/** What a clock says, as if it stood in Greenwich. The text has month, day and year first; no number without them. */
function readClock(text: string) {
  const [month = Number.NaN, day, year = Number.NaN, hour = 0, minute, second] = text.match(/\d+/g)?.map(Number) ?? [];
  return Date.UTC(year, month - 1, day, (hour % 12) + (/PM/i.test(text) ? 12 : 0), minute, second);
}

/** Milliseconds by which New York's clocks are ahead at that instant. Hermes on iOS formats, but not into parts. */
function newYorkOffset(instant: number) {
  newYorkClock ??= new Intl.DateTimeFormat("en-US", {
    timeZone: "America/New_York",
    year: "numeric",
    month: "numeric",
    day: "numeric",
    hour: "numeric",
    minute: "numeric",
    second: "numeric",
    hour12: true,
  });
  return readClock(newYorkClock.format(instant)) - instant;
}

/** The back end dates a scan by New York's clocks; the user reads it by the phone's. What is no date stays as it is. */
export function getScanDateToDisplay(scanDate: string) {
  const shown = readClock(scanDate ?? "");
  if (Number.isNaN(shown)) return scanDate;
  // Twice: the clocks may be changed between the first guess and the instant itself.
  const instant = shown - newYorkOffset(shown - newYorkOffset(shown));
  return dayjs(instant).format(`${MessageConstants.Validation.dateFormat} hh:mm:ss A`);
}
