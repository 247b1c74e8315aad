import { MessageConstants } from "@/i18n/MessageConstants";
import { getDateToDisplay, getMaskDate } from "@/utils/dates";
import { getMaskEmail, getMaskedValue } from "@/utils/masks";
import type { MonitoredItem, ValueKey } from "./MonitoringAsset";
import type { MonitoringRow } from "./MonitoringRow";
import { MonitoringItemMaxCount } from "./MonitoringType";

/** "Email (3 of 10 )" */
export const withCount = (title: string, count: number, limit: number) =>
  `${title} (${count} ${MessageConstants.Common.of} ${limit} )`;

/** The texts of a row's extras, and how many it may have. */
export function getAdditionalArray(row: MonitoringRow) {
  const of = (items: MonitoredItem[] | undefined, key: ValueKey, limit: number) => ({
    extras: (items ?? []).map((item) => item[key] ?? ""),
    limit,
  });
  const { Email, PhoneNumber, Passport, MedicalId } = MonitoringItemMaxCount;
  if (row.isEmail) return of(row.additionEmails, "email", Email);
  if (row.isPhone) return of(row.additionPhone, "phone", PhoneNumber);
  if (row.isPassport) return of(row.additionalPassports, "passport", Passport);
  if (row.isMedicalInsurance) return of(row.additionalInsurance, "medical-id", MedicalId);
  return { extras: [], limit: 0 };
}

/** A row with extras tells how many values it has; an empty main value is none. */
export const countedTitle = ({ title, value }: MonitoringRow, extraCount: number, limit: number) =>
  extraCount > 0 ? withCount(title, extraCount + (value ? 1 : 0), limit + 1) : title;

/** The row's value, or one of its extras, as the tabs show it. */
export function getValueToShow(row: MonitoringRow, value = row.value ?? "") {
  if (row.isDOB) return getMaskDate(getDateToDisplay(value));
  if (row.showMaskedValue && row.isEmail) return getMaskEmail(value);
  return row.showMaskedValue || row.showMaskedValueOnLanding ? getMaskedValue(value, row.title) : value;
}
