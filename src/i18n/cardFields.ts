/*
 * Describes the inputs of a payment card as plain data: title, keyboard, length limit and whether
 * an entry is required or hidden. The texts come from the message and accessibility tables when
 * the function is called, and each call returns a new object.
 */
import { FieldTypes } from "@/tables/FieldTypes";
import { AccessibilityConstants } from "./AccessibilityConstants";
import type { FieldDescriptor } from "./FieldDescriptor";
import { MessageConstants } from "./MessageConstants";

/** The fields of a payment card that the forms of all brands share. */
export function cardFields() {
  // Read inside the function rather than at module level, so that a call made after the localised
  // tables are rebuilt doesn't reuse texts picked up at import.
  const { billing } = MessageConstants.manageAccount;
  const { cardNumber } = MessageConstants.Common;
  // `as const` keeps literal types such as "next" and makes the fields read-only, while
  // `satisfies` still checks each against FieldDescriptor. The limit of 5 on the expiration date
  // is exactly the length of MM/YY: in "09/27", two digits, the slash and two digits. A longer
  // pattern needs a higher limit as well as a new placeholder.
  return {
    cardType: {
      title: billing.cardType,
      type: "default",
      keyboardType: "default",
      returnType: "next",
      required: true,
      maxLength: 100,
      isDropDown: true,
      accessibilityLabel: AccessibilityConstants.Vault.selectCardTypeLabel,
    },
    nameOnCard: {
      title: billing.cardName,
      placeholder: billing.cardHolderName,
      type: FieldTypes.CardholderName,
      keyboardType: "default",
      returnType: "next",
      required: true,
      maxLength: 100,
    },
    cardNumber: {
      title: cardNumber,
      placeholder: cardNumber,
      type: FieldTypes.CardNumber,
      keyboardType: "numeric",
      returnType: "done",
      required: true,
      maxLength: 100,
    },
    expirationDate: {
      title: billing.expirationDate,
      placeholder: "MM/YY",
      type: FieldTypes.ExpirationDate,
      keyboardType: "numeric",
      returnType: "done",
      required: true,
      maxLength: 5,
    },
    securityCode: {
      title: billing.securityCode,
      placeholder: billing.securityCode,
      type: FieldTypes.SecurityCode,
      keyboardType: "numeric",
      returnType: "done",
      required: true,
      maxLength: 100,
      secure: true,
    },
  } as const satisfies Record<string, FieldDescriptor>;
}
