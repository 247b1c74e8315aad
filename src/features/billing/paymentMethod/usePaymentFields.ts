/*
 * Runs a payment form whose six fields belong either to a card or to a bank account. Both methods
 * share one field group, which is refilled from a record held in a ref when the method changes or
 * a card is scanned. Scans and saves replace the record in that ref, so values taken in earlier
 * come back after a switch. The form draws the returned rows, asks for validation, and then calls
 * takePayment for the record to send.
 */
import { useRef, useState } from "react";
import type { PaymentInfo } from "@/api/billingRequests";
import { AppConstants } from "@/config/AppConstants";
import { BillingPageData } from "@/i18n/BillingPageData";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { CustomTextFieldProps } from "@/ui/form/CustomTextFieldProps";
import { cardIn, cardRowExtras, scanCardEntry } from "./cardForm";
import { findCardFault } from "./cardRules";
import { storedBankAccount, storedCard, withBankAccount, withCard } from "./paymentRecord";
import { namedRows, useFieldGroup } from "./useFieldGroup";

/**
 * The place in the list is the row number: namedRows pairs these names with the text tables, and
 * lockedRows and showError count by them too. Reordering one list means reordering the tables as
 * well.
 */
const cardNames = ["method", "cardType", "nameOnCard", "cardNumber", "expiry", "securityCode"] as const;
const bankNames = ["method", "accountType", "nameOnAccount", "accountNumber", "routingNumber", "bankName"] as const;
type Name = (typeof cardNames)[number] | (typeof bankNames)[number];

/** What one partner's subscribers can't change, where the record has a value for it. */
const lockedRows = [0, 1, 5];

/** A drop-down where there is something to choose, else a field to type in. */
const offering = (options?: string[] | null) => ({
  isDropDown: (options?.length ?? 0) > 1,
  dropDownArray: options ?? [],
});

/** Number and expiry of the card on file are typed anew. */
function valuesToShow(payment: PaymentInfo, isCard: boolean, isScanned: boolean) {
  const { creditCard, eft } = MessageConstants.manageAccount.billing;
  if (!isCard) return { method: eft, ...storedBankAccount(payment) };
  // The two blanks are spread last so that they win over the stored values. After a scan they are
  // left out, and the scanned number and expiry show.
  return { method: creditCard, ...storedCard(payment), ...(!isScanned && { cardNumber: "", expiry: "" }) };
}

/** The six fields of the card or of the bank account, whichever method is chosen. */
export function usePaymentFields(paymentInfo: PaymentInfo, partnerId: number | undefined, onLastReturnKey: () => void) {
  // An empty selection counts as a card, just as a missing one does, hence || and not ??.
  const [isCCSelected, setCCSelected] = useState((paymentInfo.paymentMethod?.selection || "CC") === "CC");
  /** Takes in scans and saves. The caller's record stays as it is. */
  const payment = useRef(paymentInfo);
  // Stays true once a scan has succeeded, so going to the bank account and back still shows the
  // scanned number.
  const isScanned = useRef(false);
  const group = useFieldGroup<Name>(onLastReturnKey, valuesToShow(paymentInfo, isCCSelected, false));
  const { creditCard, eft } = MessageConstants.manageAccount.billing;

  // The method is passed in because the new isCCSelected can't be read before the next render.
  const showStored = (isCard: boolean) => {
    setCCSelected(isCard);
    group.fill(valuesToShow(payment.current, isCard, isScanned.current));
  };

  // A scan without a result changes nothing. Otherwise the card type in the field goes before the
  // stored one, and whatever the scan holds goes over both. The flag and the record must be set
  // before showStored, which reads them.
  const scanCard = async () => {
    const scanned = await scanCardEntry();
    if (!scanned) return;
    const stored = storedCard(payment.current);
    const cardType = group.valueOf("cardType") || stored.cardType;
    isScanned.current = true;
    payment.current = withCard(payment.current, { ...stored, cardType, ...scanned });
    showStored(true);
  };

  // The card is checked as a whole, once, at the card type's row. The fault may lie in another
  // field, so its message goes to that field's row: one in expiry is shown at row 4 while row 1 is
  // reported as not valid.
  const isPaymentFormDataValid = () =>
    group.isValid((row) => {
      const fault = isCCSelected && cardNames[row] === "cardType" ? findCardFault(cardIn(group)) : undefined;
      if (fault) group.showError(cardNames.indexOf(fault.field), fault.message);
      return !fault;
    });

  /** The record with what the fields hold. */
  const takePayment = (): PaymentInfo => {
    const { valueOf: held } = group;
    payment.current = isCCSelected
      ? withCard(payment.current, cardIn(group))
      : withBankAccount(payment.current, {
          accountType: held("accountType"),
          nameOnAccount: held("nameOnAccount"),
          accountNumber: held("accountNumber"),
          routingNumber: held("routingNumber"),
          bankName: held("bankName"),
        });
    // The selection is added only to the returned copy. The other parts of paymentMethod come from
    // the caller's record.
    return {
      ...payment.current,
      paymentMethod: { ...paymentInfo.paymentMethod, selection: isCCSelected ? "CC" : "EFT" },
    };
  };

  // Missing options compare as false, so the method is then shown but can't be changed.
  const offersBoth = paymentInfo.paymentMethod?.options?.length > 1;
  const extras: Partial<Record<string, CustomTextFieldProps>> = {
    method: {
      ...offering(offersBoth ? [creditCard, eft] : []),
      disabled: !offersBoth,
      onValueChange: (label) => showStored(label === creditCard),
    },
    ...cardRowExtras(),
    accountType: offering(paymentInfo.eft?.accountType?.options),
    routingNumber: offering(paymentInfo.eft?.routingNumber?.options),
    bankName: offering(paymentInfo.eft?.bankName?.options),
  };
  const data = BillingPageData;
  const table = isCCSelected
    ? namedRows<Name>(cardNames, [
        ...data.PaymentFieldDataPartOne,
        ...data.PaymentFieldDataPartTwo,
        ...data.PaymentFieldDataPartThree,
      ])
    : namedRows<Name>(bankNames, [...data.EFTDataPartOne, ...data.EFTDataPartTwo, ...data.EFTDataPartThree]);
  const isLocked = partnerId === AppConstants.partnerID.rvkPartnerId;
  // Read from the caller's record and not from the fields, so a locked row that began empty stays
  // open while it is being typed in.
  const onFile: Partial<Record<Name, string>> = valuesToShow(paymentInfo, isCCSelected, false);
  const rows = table.map((field, row) => ({
    ...field,
    ...extras[field.name],
    ...(isLocked && lockedRows.includes(row) && onFile[field.name] && { disabled: true }),
  }));

  return { group, rows, isCCSelected, scanCard, isPaymentFormDataValid, takePayment };
}
