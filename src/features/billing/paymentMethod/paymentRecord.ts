/*
 * Translates between the payment record and the flat strings that a form holds, and tells whether
 * two records mean the same method or address. Reading fills gaps with empty strings or a first
 * choice; writing returns a new record and leaves the given one unchanged. The comparisons let a
 * save that got no answer find out whether the record now holds what was sent, so they skip values
 * that can't settle it.
 */
import type { BillingAddress, PaymentInfo } from "@/api/billingRequests";
import { AppConstants } from "@/config/AppConstants";
import { firstChoice } from "@/i18n/eftFields";
import type { CardEntry } from "./cardRules";
import { splitExpiry } from "./cardRules";

export interface BankEntry {
  accountType: string;
  nameOnAccount: string;
  accountNumber: string;
  routingNumber: string;
  bankName: string;
}

export function storedCard({ creditCard: card }: PaymentInfo): CardEntry {
  const { visa, americanExpress, amex } = AppConstants.cardType;
  const type = card?.cardType?.selection;
  // An empty type falls back to Visa just as a missing one does. "AMEX" becomes "American
  // Express", the name that findCardFault compares with. Without a month the whole expiry is
  // empty, so no lone slash appears.
  return {
    cardType: type === amex ? americanExpress : type || visa,
    nameOnCard: card?.nameOnCard ?? "",
    cardNumber: card?.cardNumber ?? "",
    expiry: card?.expDateMo ? `${card.expDateMo}/${card.expDateYr}` : "",
    securityCode: card?.securityCode ?? "",
  };
}

/** The number is always typed anew. */
export const storedBankAccount = ({ eft }: PaymentInfo): BankEntry => ({
  accountType: eft?.accountType?.selection || (eft?.accountType?.options?.[0] ?? ""),
  nameOnAccount: eft?.nameOnAccount ?? "",
  accountNumber: "",
  routingNumber: firstChoice(eft?.routingNumber?.selection, eft?.routingNumber?.options ?? []),
  bankName: firstChoice(eft?.bankName?.selection, eft?.bankName?.options ?? []),
});

/**
 * Splitting the expiry undoes the join in storedCard, so the result can be read back and compared.
 */
export const withCard = (payment: PaymentInfo, { cardType, expiry, ...card }: CardEntry): PaymentInfo => ({
  ...payment,
  creditCard: { cardType: { options: [], selection: cardType, readOnly: true }, ...card, ...splitExpiry(expiry) },
});

export function withBankAccount(payment: PaymentInfo, entry: BankEntry): PaymentInfo {
  const { eft } = payment;
  // A bank value that the record offers as a choice keeps its options and gets the new selection.
  // One that it lacks becomes null, and the text goes into the plain string key; with no account
  // on file, that holds for both.
  return {
    ...payment,
    eft: {
      accountType: { options: [], readOnly: false, ...eft?.accountType, selection: entry.accountType },
      nameOnAccount: entry.nameOnAccount,
      accountNumber: entry.accountNumber,
      routingNumber: eft?.routingNumber ? { ...eft.routingNumber, selection: entry.routingNumber } : null,
      bankName: eft?.bankName ? { ...eft.bankName, selection: entry.bankName } : null,
      ...(!eft?.routingNumber && { routingNumberString: entry.routingNumber }),
      ...(!eft?.bankName && { bankNameString: entry.bankName }),
    },
  };
}

// What is on file shows only the last digits of its number, and no security code.
const shownEnd = (number?: string | null) => number?.slice(-4);

/**
 * "****0005" and "378282246310005" count as the same number.
 */
export const isSameCard = (one: CardEntry, other: CardEntry) =>
  shownEnd(one.cardNumber) === shownEnd(other.cardNumber) &&
  one.nameOnCard === other.nameOnCard &&
  one.expiry === other.expiry;

/** Compares what the two records pay with, whatever else they hold. */
export function isSameMethod(one: PaymentInfo, other: PaymentInfo) {
  // A record can hold a card and a bank account at once, so the chosen method is compared first
  // and the other one is ignored.
  if (one.paymentMethod.selection !== other.paymentMethod.selection) return false;
  if (one.paymentMethod.selection === "CC") return isSameCard(storedCard(one), storedCard(other));
  return (
    shownEnd(one.eft?.accountNumber) === shownEnd(other.eft?.accountNumber) &&
    one.eft?.nameOnAccount === other.eft?.nameOnAccount
  );
}

/**
 * State, phone and second address line aren't compared. An address from a form has a string in
 * address1, so a null one on file already fails there.
 */
export const isSameAddress = (one: BillingAddress | null, other: BillingAddress) =>
  one?.address1 === other.address1 && one.city === other.city && one.zipCode === other.zipCode;
