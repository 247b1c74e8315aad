/*
 * Puts together one flat list of card fields for the second brand. The shared descriptors come
 * from cardFields, and only the ZIP row is spelled out here.
 */
import { FieldTypes } from "@/tables/FieldTypes";
import { cardFields } from "./cardFields";
import type { FieldDescriptor } from "./FieldDescriptor";
import { localisedTable } from "./localisedTable";
import { MessageConstants } from "./MessageConstants";

/** The second brand's card form: it asks for the billing ZIP in place of an address. */
export const BWDBillingPageData = localisedTable(() => {
  const { cardType, nameOnCard, cardNumber, expirationDate, securityCode } = cardFields();
  const { zip } = MessageConstants.manageAccount.billing;
  // The name comes before the card type here, and all fields sit in one list instead of three
  // parts. The ZIP row stands last, so its return key is "done".
  const BWDPaymentField: FieldDescriptor[] = [
    nameOnCard,
    cardType,
    cardNumber,
    expirationDate,
    securityCode,
    {
      title: zip,
      placeholder: zip,
      type: FieldTypes.zipCode,
      keyboardType: "numeric",
      returnType: "done",
      required: true,
      maxLength: 10,
    },
  ];
  return { BWDPaymentField };
});
