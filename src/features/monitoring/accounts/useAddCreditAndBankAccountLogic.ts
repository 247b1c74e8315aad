/*
 * Drives the form that adds a card, a domestic account or an IBAN. It first loads whether IBANs
 * are allowed, then derives the kind and the fields from that, the user's choice and the number of
 * accounts already held. The typed number lives in a ref, and submitting sends it as a one-entry
 * asset through useSaveAssets. Success returns to the first page of the stack.
 */
import { useEffect, useRef } from "react";
import { ConfigService } from "@/config/ConfigService";
import { areIbanAccountsAllowed } from "@/features/monitoring/ibanRules";
import { logMonitoringTap } from "@/features/monitoring/logMonitoringTap";
import { MonitoringItemMaxCount, MonitoringType } from "@/features/monitoring/MonitoringType";
import { passesCheck } from "@/features/monitoring/passesCheck";
import { saveAssets } from "@/features/monitoring/saveAssets";
import { useSaveAssets } from "@/features/monitoring/useSaveAssets";
import { useFocusOnOpening } from "@/features/signin/form/useFocusOnOpening";
import type { FieldDescriptor } from "@/i18n/FieldDescriptor";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useFormFields } from "@/screen/useFormFields";
import { useScreenState } from "@/screen/useScreenState";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import type { CustomTextFieldProps } from "@/ui/form/CustomTextFieldProps";
import { accountAsset, getHeldAccounts } from "./accountAsset";
import { BankAccountTextFieldsData, CreditCardTextFieldsData, IBankAccountTextFieldsData } from "./accountFields";

type AccountKind = "bank" | "iban";

export function useAddCreditAndBankAccountLogic({ navigation, route }: PageProps<"AddCreditCardBankAccount">) {
  const { monitoringType, bankAccountCount, iBankAccountCount } = route.params;
  const isCard = monitoringType === MonitoringType.CreditDebitCard;
  const { creditDebit, bankAccount } = MessageConstants.Vault.monitored;
  const { state, update, load } = useScreenState({ allowsIban: false, chosen: undefined as AccountKind | undefined });
  const { save, ...saving } = useSaveAssets(CrashContexts.vault.addMonitoringInfo);
  // A ref, so typing doesn't redraw the form, and the number outlasts a switch between the kinds.
  const typedNumber = useRef("");

  useEffect(() => {
    void load(CrashContexts.screen.load, async (show) => show({ allowsIban: await areIbanAccountsAllowed() }));
  }, [load]);

  const names = { bank: bankAccount.bankAccount, iban: bankAccount.iBan };
  const counts = { bank: bankAccountCount, iban: iBankAccountCount };
  // A kind at its limit of 10 isn't offered: with 10 domestic accounts and 3 IBANs, just "iban" is
  // left.
  const offered = (["bank", "iban"] as const).filter((kind) => counts[kind] < MonitoringItemMaxCount.BankAccount);
  // With both kinds open and nothing chosen yet, this is false and the number follows the domestic
  // rule. With the domestic accounts full it is true without a choice, provided IBANs are allowed.
  const isIban = state.allowsIban && (state.chosen === "iban" || !offered.includes("bank"));
  // A business isn't asked: its accounts are filed as IBAN once the domestic ones are at their limit.
  const hasChoice =
    monitoringType === MonitoringType.BankAccount && state.allowsIban && !ConfigService.isCorvaneBusinessApp();
  const accountFields = hasChoice ? IBankAccountTextFieldsData : BankAccountTextFieldsData;
  const fields = isCard ? CreditCardTextFieldsData() : accountFields(isIban);

  const addNumber = async () => {
    if (form.drawnFields().length === 0) return; // the header's button is there before the fields
    const kind = isCard ? "card" : isIban ? "iban" : "bank";
    const send = () => {
      logMonitoringTap(isCard ? "saveMonitorCreditCard" : "saveMonitorBankAccount");
      const asset = accountAsset(kind, typedNumber.current, { "is-monitored": true, action: "ADD" });
      return saveAssets(asset, bankAccount.duplicateBankAccountNumber);
    };
    // Of a card the back end may give no more than the last four digits.
    const end = (number = "") => (isCard ? number.slice(-4) : number);
    // Looks for the number among those held. A card typed as 4000123412345678 matches a held
    // "5678", since both are cut to their last four digits; bank accounts and IBANs are compared
    // in full. A missing value counts as an empty string.
    const isDone = async () =>
      (await getHeldAccounts(kind)).some(({ value }) => end(value) === end(typedNumber.current));
    // If the save doesn't succeed, the page stays open with the number still typed.
    if (await save(send, isDone)) navigation.popToTop();
  };
  // addNumber mentions `form` above this line, which works because it runs on submission, when
  // `form` has long been set.
  const form = useFormFields<TextFieldHandle>(addNumber, passesCheck);

  useFocusOnOpening(navigation, () => {
    // With a choice, the first field is the drop-down, so no field is focused on opening.
    if (!hasChoice) form.drawnFields()[0]?.focus();
  });

  const choiceProps = (): CustomTextFieldProps => {
    // A single offered kind is shown as chosen and the drop-down is disabled. `state.chosen` may
    // stay undefined then, as isIban works the kind out from `offered`.
    const shown = offered.length === 1 ? offered[0] : state.chosen;
    return {
      dropDownArray: offered.map((kind) => names[kind]),
      valueToShow: shown && names[shown],
      disabled: offered.length === 1,
      onValueChange: (name) => {
        // The drop-down reports the shown text, which is turned back into a kind here; whatever
        // isn't the IBAN text counts as a bank account.
        update({ chosen: name === names.iban ? "iban" : "bank" });
        form.drawnFields()[1]?.removeErrorMessage(); // it spoke of the other kind's rule
      },
    };
  };

  const numberProps = (): CustomTextFieldProps => ({
    valueToShow: typedNumber.current,
    autoCorrectType: false,
    onValueChange: (text) => {
      typedNumber.current = text;
    },
    onSubmitEditing: form.submit,
  });

  return {
    ...saving,
    title: !monitoringType ? "" : isCard ? creditDebit.addCard : bankAccount.addAccount,
    /** None until it is known which apply. */
    fields: state.finishedLoading ? fields : [],
    // `row` must be the field's place in `fields`, because the refs and the error removal above go
    // by that index.
    fieldProps: ({ isDropDown }: FieldDescriptor, row: number): CustomTextFieldProps => ({
      ref: form.fieldRef(row),
      ...(isDropDown ? choiceProps() : numberProps()),
    }),
    handleAddButton: form.submit,
  };
}
