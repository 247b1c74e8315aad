import type { PaymentInfo } from "@/api/billingRequests";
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

export const withCard = (payment: PaymentInfo, { cardType, expiry, ...card }: CardEntry): PaymentInfo => ({
  ...payment,
  creditCard: { cardType: { options: [], selection: cardType, readOnly: true }, ...card, ...splitExpiry(expiry) },
});

export function withBankAccount(payment: PaymentInfo, entry: BankEntry): PaymentInfo {
  const { eft } = payment;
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
