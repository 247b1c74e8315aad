import { AppConstants } from "@/config/AppConstants";

export interface SelectionField {
  options: string[];
  selection: string;
  readOnly: boolean;
}

export interface BillingAddress {
  address1: string;
  address2: string;
  city: string;
  state: SelectionField;
  zipCode: string;
  phone?: string | null;
}

/** The payment method on file. */
export interface PaymentInfo {
  /** `selection`: "CC", "EFT", or empty when there is none. */
  paymentMethod: { selection: string | null; name: string; options: string[] };
  creditCard: {
    cardType: SelectionField;
    nameOnCard: string;
    cardNumber: string;
    expDateMo: string;
    expDateYr: string;
    securityCode: string;
  } | null;
  eft: {
    accountType: SelectionField;
    nameOnAccount: string;
    accountNumber: string;
    routingNumber: SelectionField | null;
    bankName: SelectionField | null;
    /** Typed where the answer offers no `routingNumber` and no `bankName` to choose from. */
    routingNumberString?: string;
    bankNameString?: string;
  } | null;
  billingAddress: BillingAddress | null;
}

function cardDetails({ creditCard }: PaymentInfo) {
  const cardType = creditCard?.cardType.selection;
  const { americanExpress, amex } = AppConstants.cardType;
  return {
    CardType: { Selection: cardType === americanExpress ? amex : cardType },
    NameOnCard: creditCard?.nameOnCard,
    CardNumber: creditCard?.cardNumber,
    ExpDateMo: creditCard?.expDateMo,
    ExpDateYr: creditCard?.expDateYr,
    SecurityCode: creditCard?.securityCode,
  };
}

const accountDetails = ({ eft }: PaymentInfo) => ({
  nameOnAccount: eft?.nameOnAccount,
  routingNumber: { selection: eft?.routingNumberString ?? eft?.routingNumber?.selection },
  accountNumber: eft?.accountNumber,
  bankName: { selection: eft?.bankNameString ?? eft?.bankName?.selection },
  accountType: { selection: eft?.accountType.selection },
});

/** The body that changes the payment method. Spelling and order of the keys are the server's. */
export function getSaveBillingParameters(payment: PaymentInfo, isCreditCard: boolean, address: BillingAddress) {
  const common = {
    BillingAddress: {
      Address1: address.address1,
      Address2: address.address2,
      City: address.city,
      State: { Selection: address.state.selection },
      ZipCode: address.zipCode,
      Phone: address.phone ?? "",
    },
    PaymentMode: { Selection: payment.paymentMethod.selection },
  };
  return isCreditCard
    ? { CreditCardDetails: cardDetails(payment), ...common, eftDetails: null }
    : { eftDetails: accountDetails(payment), ...common, CreditCardDetails: null };
}
