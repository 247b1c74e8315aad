/*
 * Backs a screen that lists monitored cards or bank accounts. The rows first shown come from the
 * route, and a refetch replaces them in the screen state. A delete takes two steps: a tap stores
 * the row and opens the dialog, and confirming it sends the request and leaves the screen if the
 * save succeeds. Whether another account can be added depends on the loading state, the number
 * held and a limit that may change once the IBAN check has answered.
 */
import { useEffect } from "react";
import { VaultApi } from "@/api/VaultApi";
import { accountLimit, areIbanAccountsAllowed } from "@/features/monitoring/ibanRules";
import { logMonitoringTap } from "@/features/monitoring/logMonitoringTap";
import type { MonitoringRow } from "@/features/monitoring/MonitoringRow";
import { MonitoringItemMaxCount, MonitoringType } from "@/features/monitoring/MonitoringType";
import { useSaveAssets } from "@/features/monitoring/useSaveAssets";
import { useSectionTitle } from "@/features/monitoring/useSectionTitle";
import { MessageConstants } from "@/i18n/MessageConstants";
import { notRefused } from "@/screen/accepted";
import { alertUser } from "@/screen/notify";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { VaultStore } from "@/stores/VaultStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { accountAsset, getHeldAccounts } from "./accountAsset";
import { openAddAccount } from "./openAddAccount";

export function useViewCreditBankAccountLogic({ navigation, route }: PageProps<"ViewCreditCardBankAccount">) {
  const { monitoringType = MonitoringType.None, arrayToDisplay = [] } = route.params;
  const { bankAccountCount = 0, iBankAccountCount = 0 } = route.params;
  // Every other type, the None default included, is treated as a bank account.
  const isCard = monitoringType === MonitoringType.CreditDebitCard;
  const { state, update, load } = useScreenState({
    rows: arrayToDisplay,
    allowsIban: false,
    isDeleteDialogVisible: false,
    rowToDelete: undefined as MonitoringRow | undefined,
  });
  const { rows } = state;
  // Without a row, as when the list is empty, the answer is "bank" unless the screen shows cards.
  const kindOf = (row?: MonitoringRow) => (isCard ? "card" : row?.isInternationalBankAccount ? "iban" : "bank");
  const { save, processing } = useSaveAssets(CrashContexts.vault.deleteMonitoringInfo);

  useEffect(() => {
    // Until this answers, allowsIban is false, so the count and the limit below are those for an
    // account without IBANs.
    void load(CrashContexts.screen.load, async (show) => show({ allowsIban: await areIbanAccountsAllowed() }));
  }, [load]);

  // The first row stands for the whole list: if it is an IBAN account, the IBAN accounts are
  // fetched.
  const getRows = () =>
    load(CrashContexts.vault.monitoringList, async (show) => show({ rows: await getHeldAccounts(kindOf(rows[0])) }));
  // A number whose adding nobody can tell the end of leads back here.
  useFocus((isFirst) => {
    // The first focus needs no fetch, as the route has just supplied the rows.
    if (!isFirst && VaultStore.isVaultUpdated) void getRows();
  });

  // Where IBANs are allowed, one limit covers both kinds, so the two counts from the route are
  // added: 2 bank and 1 IBAN account make 3, however many rows are listed.
  const held = !isCard && state.allowsIban ? bankAccountCount + iBankAccountCount : rows.length;
  const limit = isCard ? MonitoringItemMaxCount.CreditDebitCard : accountLimit(state.allowsIban);

  const handleDeleteButton = (rowToDelete: MonitoringRow) => {
    logMonitoringTap(isCard ? "deleteMonitorCreditCard" : "deleteMonitorBankAccount");
    update({ rowToDelete, isDeleteDialogVisible: true });
  };

  const hideDeleteDialog = () => update({ isDeleteDialogVisible: false });

  const deleteMonitoringData = async () => {
    // Hiding the dialog leaves rowToDelete in the state, so the row alone doesn't prove that a
    // delete is being confirmed; the dialog must be open too.
    if (!state.rowToDelete || !state.isDeleteDialogVisible) return;
    hideDeleteDialog();
    const { value = "", recordId, monitorId } = state.rowToDelete;
    const kind = kindOf(state.rowToDelete);
    const asset = accountAsset(kind, value, {
      "record-id": recordId,
      "monitor-id": monitorId,
      "is-monitored": false,
      action: "DELETE",
    });
    // Unlike the other changes it names no member.
    const send = async () => notRefused(await VaultApi.updateMonitoringInfo({ asset }));
    // Reads the held accounts afresh: the delete is done when none of this kind has the record id
    // any more.
    const isDone = async () => !(await getHeldAccounts(kind)).some((held) => held.recordId === recordId);
    if (await save(send, isDone, alertUser)) navigation.goBack();
  };

  const { creditDebit, bankAccount } = MessageConstants.Vault.monitored;
  return {
    viewAccountsState: state,
    title: useSectionTitle(monitoringType),
    rows,
    getRows,
    processing,
    canAdd: state.finishedLoading && held < limit,
    deleteQuestion: isCard ? creditDebit.deleteCard : bankAccount.deleteAccount,
    handleAddButton: () => openAddAccount(navigation, { monitoringType, bankAccountCount, iBankAccountCount }),
    handleDeleteButton,
    hideDeleteDialog,
    deleteMonitoringData,
  };
}
