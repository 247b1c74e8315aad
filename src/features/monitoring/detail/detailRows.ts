import type { MonitoringRow } from "@/features/monitoring/MonitoringRow";
import { stateAndCodeRows } from "@/features/monitoring/monitoringListBuilders";
import { getAdditionalArray, getValueToShow } from "@/features/monitoring/rowTexts";
import { MessageConstants } from "@/i18n/MessageConstants";
import { getPhoneNumberWithoutCountryCallingToDisplay } from "@/utils/nationalPhoneNumber";
import { getPlainPhoneNumber, isPhoneNumberValid } from "@/utils/phoneNumbers";
import { defaultCountry, type FieldRule, fieldRuleOf } from "./fieldRules";
import { type ListKind, listKindOf } from "./listKinds";

export interface StoredExtra {
  id: string;
  text: string;
  isUnmasked: boolean;
}

/** A row of the form. Its rules are found once, at opening: its title stays in the language of that moment. */
export interface DetailRow {
  /** Names the row, and its main field. */
  id: string;
  /** As opened. */
  row: MonitoringRow;
  rule: FieldRule;
  isUntitled: boolean;
  /** The stored value as it reads while it can't be edited. */
  lockedText: string;
  isUnmasked: boolean;
  isRemoved: boolean;
  kind?: ListKind;
  /** How many extras, stored and new, it may have. */
  limit: number;
  extras: StoredExtra[];
  /** The ids of the fields for extras that aren't saved yet. */
  newFields: string[];
}

/** The tab names state and code by the address's country, the form by the account's. */
function inAccountsCountry(row: MonitoringRow) {
  const { state, province, region, zipCode, postalCode } = MessageConstants.Vault.monitored.address;
  const named = stateAndCodeRows(defaultCountry(), row.value, row.value);
  if ([state, province, region].includes(row.title)) return named.state;
  return [zipCode, postalCode].includes(row.title) ? named.code : row;
}

/** A phone item without a number is no extra: it is neither shown nor counted as the one that stays. */
export const isListedExtra = (row: MonitoringRow, text?: string | null) => !!text || !row.isPhone;

export const detailRows = (rows: MonitoringRow[]): DetailRow[] =>
  rows
    .filter(({ isShow }) => isShow)
    .map(inAccountsCountry)
    .map((row, slot) => {
      const { extras, limit } = getAdditionalArray(row);
      return {
        id: `${slot}`,
        row,
        rule: fieldRuleOf(row),
        isUntitled: row.title === MessageConstants.Vault.monitored.address.secondaryStreet,
        lockedText: getValueToShow(row),
        isUnmasked: false,
        isRemoved: false,
        kind: listKindOf(row),
        limit,
        extras: extras
          .filter((text) => isListedExtra(row, text))
          .map((text, position) => ({ id: `${slot} ${position}`, text, isUnmasked: false })),
        newFields: [],
      };
    });

export const withoutExtraPhones = (rows: DetailRow[]) =>
  rows.map((detail) => (detail.row.isPhone ? { ...detail, extras: [], limit: 0 } : detail));

export function checkIfFieldDisabled({ rule: { lock }, row, isUnmasked }: DetailRow) {
  return lock === "always" || (!!row.value && (lock === "stored" || (lock === "masked" && !isUnmasked)));
}

/** `typed`: what the user has made of the main value. */
export function mainText(detail: DetailRow, typed: string | undefined) {
  const { row } = detail;
  if (checkIfFieldDisabled(detail)) return typed === undefined ? detail.lockedText : getValueToShow(row, typed);
  return typed ?? (row.isPhone ? getPhoneNumberWithoutCountryCallingToDisplay(row.value) : (row.value ?? ""));
}

/** The stored number may be another country's, or break today's rule: unchanged, it stays as it is. */
export const isPhoneAsOpened = (detail: DetailRow, text: string) =>
  !!detail.row.isPhone && text === mainText(detail, undefined);

/** The field of a stored number has no rule, yet only its digits are saved: letters would leave the calling code. */
export function editedPhoneError(detail: DetailRow, text: string) {
  if (!detail.row.isPhone || isPhoneAsOpened(detail, text)) return "";
  return isPhoneNumberValid(getPlainPhoneNumber(text)).message;
}

export function extraText({ row }: DetailRow, { text, isUnmasked }: StoredExtra) {
  if (row.isPhone) return getPhoneNumberWithoutCountryCallingToDisplay(text);
  return isUnmasked ? text : getValueToShow(row, text);
}

/** Which of a row's values have a trash icon. One e-mail address and one phone number always stay. */
export function removableValues({ kind, row, isRemoved, extras, newFields }: DetailRow) {
  const keepsOne = !!kind?.isContact;
  return {
    main: !!kind && !!row.value && (!keepsOne || extras.length + newFields.length > 0),
    extra: !keepsOne || extras.length > 1 || (!!row.value && !isRemoved),
    newField: !keepsOne || extras.length > 1 || !isRemoved,
  };
}
