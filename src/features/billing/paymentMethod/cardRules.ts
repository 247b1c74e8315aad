/*
 * Checks a card before it is sent and turns a scan into values for a form. findCardFault picks the
 * lengths by card type, then goes through name, number, expiry and security code in that order and
 * returns the first failure, so one message shows at a time. Number and code are judged by length
 * alone. The expiry is measured against the platform clock, so the same card can pass today and
 * fail next month.
 */
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import type { ScannedCard } from "@/platform/modules/cardScanner";

/** A card as a form holds it. */
export interface CardEntry {
  cardType: string;
  nameOnCard: string;
  cardNumber: string;
  /** "MM/YY" */
  expiry: string;
  securityCode: string;
}

export function cardTypes(): string[] {
  const { visa, masterCard, discover, americanExpress } = AppConstants.cardType;
  return [visa, masterCard, discover, americanExpress];
}

/** A number pad has no key for the slash. */
export const addBackSlash = (text: string) =>
  text.length > 3 && !text.includes("/") ? `${text.slice(0, 2)}/${text.slice(2)}` : text;

export function splitExpiry(expiry: string) {
  // The defaults keep both parts strings: "12" gives "12" and "", and an empty expiry gives two
  // empty strings.
  const [expDateMo = "", expDateYr = ""] = expiry.split("/");
  return { expDateMo, expDateYr };
}

/** From this month to the end of the ninth year ahead. */
function validateCardExpiry(month: string, year: string) {
  const today = new Date(clock.now());
  // In 2026 this gives "26" to "35". Cutting to two digits also carries the list over a century's
  // end.
  const years = Array.from({ length: 10 }, (_year, ahead) => `${today.getFullYear() + ahead}`.slice(-2));
  // getMonth counts from 0, so in March it is 2: "03" passes and "02" fails. Later years need no
  // look at the month.
  return years.includes(year) && (year !== years[0] || Number(month) > today.getMonth());
}

/** The texts of the fields' own rules begin with a mark that isn't shown. */
const withoutMark = (message: string) => message.replace(/^\^/, "");

/** Empty for a date that passes. */
function getExpDateValidationMsg(expiry: string) {
  const { monthValid, yearValid, invalidExpiryDate } = MessageConstants.manageAccount.billing;
  const { expDateMo: month, expDateYr: year } = splitExpiry(expiry);
  if (!expiry) return MessageConstants.Common.required;
  if (!expiry.includes("/")) return withoutMark(MessageConstants.Validation.expirationDateValid);
  // Negating the range also turns down letters, since NaN fails both comparisons.
  if (month.length < 2 || !(Number(month) >= 1 && Number(month) <= 12)) return monthValid;
  if (year.length < 2) return yearValid;
  return validateCardExpiry(month, year) ? "" : invalidExpiryDate;
}

/** The first of a card's values that fails, and why. */
export function findCardFault(card: CardEntry): { field: keyof CardEntry; message: string } | undefined {
  const { Common, Validation } = MessageConstants;
  // The comparison is with the full name of the type, so a record's short form has to go through
  // storedCard first.
  const { digits, numberText, codeDigits, codeText } =
    card.cardType === AppConstants.cardType.americanExpress
      ? {
          digits: 15,
          numberText: Validation.amexCardNumberValid,
          codeDigits: 4,
          codeText: Validation.amexSecurityCodeValid,
        }
      : { digits: 16, numberText: Validation.CardNumberValid, codeDigits: 3, codeText: Validation.securityCodeValid };
  const expiryMessage = getExpDateValidationMsg(card.expiry);
  if (!card.nameOnCard) return { field: "nameOnCard", message: Common.required };
  if (card.cardNumber.length !== digits) return { field: "cardNumber", message: withoutMark(numberText) };
  if (expiryMessage) return { field: "expiry", message: expiryMessage };
  if (card.securityCode.length !== codeDigits) return { field: "securityCode", message: withoutMark(codeText) };
  return undefined;
}

/** Holds only what the scanner could read. */
export function readScannedCard(card: ScannedCard): Partial<CardEntry> {
  const { cardholderName, cardNumber, expiryMonth, expiryYear, cvv } = card;
  // Gives the list's own spelling, whatever case the scanner uses. A type outside the list, such
  // as "JCB", is dropped.
  const cardType = cardTypes().find((type) => type.toLowerCase() === card.cardType?.toLowerCase());
  // Spreading undefined or an empty string adds no key, so a merge keeps the earlier value. Month
  // 3 with year 2030 becomes "03/30"; the slice counts on a four-digit year.
  return {
    ...(cardholderName && { nameOnCard: cardholderName }),
    ...(cardType && { cardType }),
    ...(cardNumber && { cardNumber }),
    ...(expiryMonth && expiryYear && { expiry: `${`${expiryMonth}`.padStart(2, "0")}/${`${expiryYear}`.slice(2, 4)}` }),
    ...(cvv && { securityCode: cvv }),
  };
}
