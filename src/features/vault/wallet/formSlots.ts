import { MessageConstants } from "@/i18n/MessageConstants";
import type { ScannedCard } from "@/platform/modules/cardScanner";
import { AccountStore } from "@/stores/AccountStore";
import { FieldTypes } from "@/tables/FieldTypes";
import { valueIn } from "@/ui/form/validate";
import { isCountryCA, isCountryUS } from "@/utils/countries";
import { decodeHtml } from "@/utils/decodeHtml";
import type { FilledField } from "./AddUpdateVault";
import { cardExpiry } from "./conversions";
import type { WalletViewRow } from "./ViewVault";
import type { WalletField } from "./walletFields";

/**
 * The texts of a form's inputs. Each row has the slot of its position. A card's expiry has two inputs: the month in
 * the row's slot, the year in the one after the last row.
 */
export type Slots = string[];

export const isCardExpiry = (field: WalletField) => field.conversion === cardExpiry;

/** The year may come with two digits or four. */
function splitExpiry(expiry: string) {
  const [month = "", year] = expiry.split("/");
  if (year === undefined) return { month, year: month };
  return { month, year: year.length === 2 ? `20${year}` : year };
}

/** Fills the rows that `entries` name by their titles. The others keep their text. */
export function fillSlots(fields: WalletField[], entries: WalletViewRow[], slots: Slots = []): Slots {
  const filled = [...slots];
  for (const [slot, field] of fields.entries()) {
    const entry = entries.find(({ key }) => key.toLowerCase() === field.title.toLowerCase());
    if (!entry) continue;
    if (isCardExpiry(field)) {
      const { month, year } = splitExpiry(entry.value);
      filled[slot] = month;
      filled[fields.length] = year;
    } else filled[slot] = decodeHtml(entry.value);
  }
  return filled;
}

export function scannedEntries(card: ScannedCard): WalletViewRow[] {
  const texts = MessageConstants.Vault.lostWallet.add.creditCard;
  const expiry = card.expiryMonth && card.expiryYear ? `${card.expiryMonth}/${`${card.expiryYear}`.slice(-2)}` : "";
  return [
    { key: texts.cardHolderName, value: card.cardholderName },
    { key: texts.cardType, value: card.cardType?.toUpperCase() },
    { key: MessageConstants.Common.cardNumber, value: card.cardNumber },
    { key: texts.expirationDate, value: expiry },
    { key: texts.pin, value: card.cvv },
  ].flatMap(({ key, value }) => (value ? [{ key, value }] : []));
}

/** Nothing for an expiry of which only one half is chosen. */
function textOfRow(fields: WalletField[], row: number, slots: Slots) {
  const text = slots[row] ?? "";
  if (!fields[row] || !isCardExpiry(fields[row])) return text;
  const year = slots[fields.length] ?? "";
  return !text === !year ? `${text}/${year}` : undefined;
}

/**
 * The rows that a save writes. An edit, which began with `opened`, leaves out the untouched ones: not every stored value
 * can be shown, and what is shown doesn't always lead back to it.
 */
export function rowsToWrite(fields: WalletField[], slots: Slots, opened?: Slots): FilledField[] {
  return fields.flatMap((field, row) => {
    const text = textOfRow(fields, row, slots);
    const isUntouched = opened !== undefined && text === valueIn(textOfRow(fields, row, opened) ?? "", field.type);
    return text === undefined || isUntouched ? [] : [{ field, text }];
  });
}

/** Some rows have other rules and choices outside the United States. `provinces`: those of the member's country. */
export function inMembersCountry(field: WalletField, provinces: string[]): WalletField {
  const { country, isSupportInternational } = AccountStore;
  if (field.type === FieldTypes.state && field.isDropDown && isSupportInternational) {
    if (country === MessageConstants.Common.countryUS) return field;
    return isCountryCA(country) ? { ...field, dropDownArray: provinces } : { ...field, isDropDown: false };
  }
  if (isCountryUS(country)) return field;
  if (field.type === FieldTypes.zipCode) return { ...field, type: FieldTypes.postalCode };
  return field.type === FieldTypes.CardNumber ? { ...field, type: FieldTypes.internationalCardNumber } : field;
}
