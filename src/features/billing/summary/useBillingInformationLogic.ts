/*
 * Loads the payment record and prepares what the billing page shows: label and value rows, the
 * address as text, and whether there is a method on file. The load runs on focus, so the page is
 * up to date after a return from editing. Taps lead on to the history or to an editing page, which
 * is handed the loaded record.
 */
import { AccountApi } from "@/api/AccountApi";
import type { BillingAddress, PaymentInfo, SelectionField } from "@/api/billingRequests";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import type { CardRow } from "./CardPage";

/** A value that is there but empty still makes a row. */
function createBillingInfoArray({ paymentMethod, creditCard, eft }: PaymentInfo): CardRow[] {
  const { billing } = MessageConstants.manageAccount;
  // A missing field gives undefined and so no row. A field without a selection gives "", which
  // makes a row that CardPage hides but that hasMethod counts.
  const choice = (field?: SelectionField | null) => (field ? (field.selection ?? "") : undefined);
  const isCard = paymentMethod.selection === "CC";
  const details: [string, string | undefined][] = isCard
    ? [
        [billing.cardType, choice(creditCard?.cardType)],
        [MessageConstants.Common.cardNumber, creditCard?.cardNumber],
      ]
    : [
        [billing.accountType, choice(eft?.accountType)],
        [billing.accountNumber, eft?.accountNumber],
      ];
  return [
    { key: billing.paymentMethod, value: isCard ? billing.creditCard : (paymentMethod.name ?? "") },
    ...details.flatMap(([key, value]) => (typeof value === "string" ? [{ key, value }] : [])),
  ];
}

function computeBillingAddressText(address: BillingAddress | null) {
  // Without a first line there is no address at all, even if a city is known.
  if (!address?.address1) return "";
  const { address1, address2, city, state, zipCode, phone } = address;
  // Austin, TX and 78701 become "Austin, TX, 78701". State and zip code drop out with their commas
  // if missing, but a missing city leaves an empty first part.
  const place = [city ?? "", ...(state ? [state.selection] : []), ...(zipCode ? [zipCode] : [])];
  // The text has three parts whatever is missing: without a phone it ends in a line break, and
  // without address2 the first line ends in a comma and a space.
  return [`${address1}, ${address2 ?? ""}`, place.join(", "), phone ?? ""].join("\n");
}

export function useBillingInformationLogic({ navigation }: PageProps<"BillingInfo">) {
  const { state, load } = useScreenState({
    paymentInfoObj: null as PaymentInfo | null,
    billingInfoArray: [] as CardRow[],
    billingAddress: "",
    isBWDUser: false,
  });

  const initialLoad = () =>
    load(CrashContexts.sideMenu.billingPage.paymentDetails, async (show) => {
      const paymentInfoObj = await AccountApi.getPaymentDetails();
      const isBWDUser = await AccountStore.isBwdUserLoggedIn();
      const billingInfoArray = createBillingInfoArray(paymentInfoObj);
      const billingAddress = computeBillingAddressText(paymentInfoObj.billingAddress);
      return show({ paymentInfoObj, isBWDUser, billingInfoArray, billingAddress });
    });
  useFocus(initialLoad);

  // Editing needs the loaded record and does nothing before it is there. The history opens without
  // it.
  const handleEditBillingTap = (isHistory: boolean) => {
    const paymentInfo = state.paymentInfoObj;
    if (isHistory) navigation.navigate("PaymentHistory");
    else if (paymentInfo) navigation.navigate(state.isBWDUser ? "ManageBwdBilling" : "ManagePayment", { paymentInfo });
  };

  // The row for the payment method is there for any record, so more than one row means that a
  // detail was sent too.
  const hasMethod = !!state.paymentInfoObj?.paymentMethod.selection && state.billingInfoArray.length > 1;
  return { billingState: { ...state, hasMethod }, initialLoad, handleEditBillingTap };
}
