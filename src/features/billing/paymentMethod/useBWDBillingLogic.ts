/*
 * Runs a form that takes a card and a billing zip, filled by typing or by a scan. The Save button
 * and the last return key both lead to handleSaveButton, which checks the fields, sends them and
 * lets useBillingSave decide whether to leave the page.
 */
import { useRef } from "react";
import { AccountApi } from "@/api/AccountApi";
import { AppConstants } from "@/config/AppConstants";
import { BWDBillingPageData } from "@/i18n/BWDBillingPageData";
import { useScreenState } from "@/screen/useScreenState";
import type { PageProps } from "@/tables/routes";
import { cardIn, cardRowExtras, scanCardEntry } from "./cardForm";
import { findCardFault, splitExpiry } from "./cardRules";
import { isSameCard, storedCard } from "./paymentRecord";
import { useBillingSave } from "./useBillingSave";
import { namedRows, useFieldGroup } from "./useFieldGroup";

/**
 * Row numbers index into this list when fields are checked and errors shown, so it must keep the
 * order of the page's table.
 */
const names = ["nameOnCard", "cardType", "cardNumber", "expiry", "securityCode", "billingZip"] as const;
type Name = (typeof names)[number];

export function useBWDBillingLogic({ route }: PageProps<"ManageBwdBilling">) {
  const { paymentInfo } = route.params;
  const { state, runLast } = useScreenState({});
  /** The values that a save has passed or a scan has read. A scan puts them in the place of what was only typed. */
  const known = useRef<Partial<Record<Name, string>>>({ nameOnCard: storedCard(paymentInfo).nameOnCard });
  // The group writes typed text into the object it gets. Without the copy, unchecked text would
  // end up in known.
  const card = useFieldGroup<Name>(handleSaveButton, { ...known.current });
  const save = useBillingSave(paymentInfo, runLast, handleSaveButton);

  const scanCard = async () => {
    const scanned = await scanCardEntry();
    if (!scanned) return;
    // The chosen type is kept in case the scan has none; a scanned one comes later and wins.
    known.current = { ...known.current, cardType: card.valueOf("cardType"), ...scanned };
    card.fill(known.current);
  };

  const isPaymentFormDataValid = () =>
    card.isValid((row) => {
      const name = names[row];
      // The card is checked as a whole at the row of its type, once the name has passed. A fault
      // may belong to a row further down, so its message goes to that field and the pass ends
      // here.
      const fault = name === "cardType" ? findCardFault(cardIn(card)) : undefined;
      if (fault) card.showError(names.indexOf(fault.field), fault.message, fault.field !== "expiry");
      else if (name) known.current[name] = card.valueOf(name);
      return !fault;
    });

  function handleSaveButton() {
    if (!isPaymentFormDataValid()) return;
    // Taken once, so the record is later compared with the card that was sent, even if a field
    // changes meanwhile.
    const entry = cardIn(card);
    const { cardType, cardNumber, nameOnCard, expiry, securityCode } = entry;
    const { americanExpress, amex } = AppConstants.cardType;
    const send = () =>
      AccountApi.saveBWDBillingInfo({
        cardType: { options: [], selection: cardType === americanExpress ? amex : cardType, readOnly: true },
        cardNumber,
        nameOnCard,
        ...splitExpiry(expiry),
        securityCode,
        billingZip: card.valueOf("billingZip"),
      });
    void save(send, (record) => isSameCard(storedCard(record), entry));
  }

  const extras = cardRowExtras();
  const rows = namedRows(names, BWDBillingPageData.BWDPaymentField).map((row) => ({ ...row, ...extras[row.name] }));
  return { billingState: state, card, rows, scanCard };
}
