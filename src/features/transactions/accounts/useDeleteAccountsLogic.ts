import { type FinancialAccount, useTransactionsApi } from "@/api/useTransactionsApi";
import { logAction, logTap } from "@/features/transactions/transactionEvents";
import { MessageConstants } from "@/i18n/MessageConstants";
import { accepted } from "@/screen/accepted";
import { silent } from "@/screen/notify";
import { useScreenState } from "@/screen/useScreenState";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";
import { listOrNone } from "@/utils/requiredList";
import { reloadLinkedAccounts } from "./accountChanges";
import { type InstitutionGroup, institutionGroups } from "./institutionGroups";

type Institution = InstitutionGroup["title"];

const withoutLogos = (accounts: FinancialAccount[]) =>
  institutionGroups(accounts.map((account) => ({ ...account, smallLogoUrl: "" })));

export function useDeleteAccountsLogic({ route }: PageProps<"DeleteAccounts">) {
  const { deleteFinancialInstitution, getAccountSummary } = useTransactionsApi();
  const { state, update, run, write } = useScreenState({
    financialInstitutionListArray: route.params.financialInstitutionList,
    selectedFinancialInstituteData: undefined as Institution | undefined,
    showRemoveFinancialInstitutionAlert: false,
  });
  useHeader({ title: MessageConstants.transactions.deleteAccountsTitle });

  const hideRemoveFIAlert = () => update({ showRemoveFinancialInstitutionAlert: false });

  const getAccountSummaryData = async () =>
    update({ financialInstitutionListArray: withoutLogos((await getAccountSummary()).data ?? []) });

  const deleteFinancialInstitutionFunc = async () => {
    logTap(AnalyticsEvents.transactions.deleteAccountButtonTapped);
    hideRemoveFIAlert();
    const memberId = state.selectedFinancialInstituteData?.memberId;
    if (memberId === undefined) return;
    const remove = async () => accepted(await deleteFinancialInstitution(memberId));
    const others = (accounts: FinancialAccount[]) => accounts.filter((account) => account.memberId !== memberId);
    const isDone = async () => {
      const held = listOrNone((await getAccountSummary()).data);
      return others(held).length === held.length;
    };
    const change = { record: `institution ${memberId}`, isDone, reload: reloadLinkedAccounts };
    if (!(await write(CrashContexts.transactions.deleteFinancialInstitution, remove, change))) return;
    logAction(AnalyticsEvents.transactions.accountDeleted);
    // At once: the summary may fail.
    const shown = state.financialInstitutionListArray.flatMap(({ data }) => data);
    update({ financialInstitutionListArray: withoutLogos(others(shown)) });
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
