/*
 * Loads the past payments and turns each into three rows of label and value for CardPage. The
 * state keeps the entries as they came, and the rows are made from them at each render, so labels
 * and dates follow a change of language without a new load.
 */
import type { PaymentHistoryEntry } from "@/api/AccountApi";
import { AccountApi } from "@/api/AccountApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { NothingToShow } from "@/screen/Refusal";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { CrashContexts } from "@/tables/CrashContexts";
import { textToDisplay } from "@/utils/dates";
import type { CardRow } from "./CardPage";

/** The day as sent: neither the time nor the phone's zone may move it. */
const paymentDay = (date: string) => textToDisplay(date.replace(/^(\d{4})-(\d{2})-(\d{2}).*/, "$2/$3/$1"));

/**
 * Missing values become "", which CardPage hides. ?? keeps an amount of 0, which shows as "0".
 */
function createBillingInfoArray({ paymentMethod, date, amount }: PaymentHistoryEntry): CardRow[] {
  const texts = MessageConstants.PaymentHistory;
  return [
    { key: texts.paymentMethod, value: paymentMethod ?? "" },
    { key: texts.paymentDate, value: paymentDay(date ?? "") },
    { key: texts.paymentPrice, value: `${amount ?? ""}` },
  ];
}

export function usePaymentHistoryLogic() {
  const { state, load } = useScreenState({ payments: [] as PaymentHistoryEntry[] });

  const initialLoad = () =>
    load(CrashContexts.sideMenu.billingPage.paymentDetails, async (show) => {
      const payments = (await AccountApi.getPaymentHistory())?.paymentHistory;
      // A missing answer, a missing list and an empty one all end here, with a text of their own
      // instead of the general error.
      if (!payments?.length) throw new NothingToShow(MessageConstants.PaymentHistory.noPaymentHistory);
      show({ payments });
    });
  useFocus(initialLoad);

  return { paymentHistoryState: state, paymentArray: state.payments.map(createBillingInfoArray), initialLoad };
}
