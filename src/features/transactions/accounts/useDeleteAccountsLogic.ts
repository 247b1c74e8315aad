import { useTransactionsApi } from "@/api/useTransactionsApi";
import { logAction, logTap } from "@/features/transactions/transactionEvents";
import { MessageConstants } from "@/i18n/MessageConstants";
import { silent } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
import { useScreenState } from "@/screen/useScreenState";
import { TransactionStore } from "@/stores/TransactionStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";
import { type InstitutionGroup, institutionGroups } from "./institutionGroups";

type Institution = InstitutionGroup["title"];

function announceRemoval() {
  TransactionStore.reloadAccountList = true;
  TransactionStore.reloadActivityList.isReload = true;
  TransactionStore.updateDashboardStats = true;
}

export function useDeleteAccountsLogic({ route }: PageProps<"DeleteAccounts">) {
  const { deleteFinancialInstitution, getAccountSummary } = useTransactionsApi();
  const { state, update, run } = useScreenState({
    financialInstitutionListArray: route.params.financialInstitutionList,
    selectedFinancialInstituteData: undefined as Institution | undefined,
    showRemoveFinancialInstitutionAlert: false,
  });
  useHeader({ title: MessageConstants.transactions.deleteAccountsTitle });

  const hideRemoveFIAlert = () => update({ showRemoveFinancialInstitutionAlert: false });

  const getAccountSummaryData = async () => {
    const accounts = (await getAccountSummary()).data ?? [];
    const withoutLogos = accounts.map((account) => ({ ...account, smallLogoUrl: "" }));
    update({ financialInstitutionListArray: institutionGroups(withoutLogos) });
    announceRemoval();
  };

  const deleteFinancialInstitutionFunc = async () => {
    logTap(AnalyticsEvents.transactions.deleteAccountButtonTapped);
    hideRemoveFIAlert();
    const institution = state.selectedFinancialInstituteData;
    if (!institution) return;
    const remove = async () => {
      const { isSuccess } = await deleteFinancialInstitution(institution.memberId);
      if (!isSuccess) throw new Refusal(MessageConstants.Common.error);
    };
    if (!(await run(CrashContexts.transactions.deleteFinancialInstitution, remove))) return;
    announceRemoval();
    logAction(AnalyticsEvents.transactions.accountDeleted);
    await run(CrashContexts.transactions.getAccountSummary, getAccountSummaryData, silent);
  };

  return {
    deleteAccountsState: state,
    hideRemoveFIAlert,
    deleteFinancialInstitutionFunc,
    deleteFinancialInstitutionTapped: (institution: Institution) =>
      update({ selectedFinancialInstituteData: institution, showRemoveFinancialInstitutionAlert: true }),
  };
}
