import type { BusinessSearchResult } from "@/api/BusinessApi";
import { logTap } from "@/features/businessCredit/logTap";
import { useIsOpen } from "@/screen/useIsOpen";
import { useScreenState } from "@/screen/useScreenState";
import { registerBusiness } from "@/services/businessLinks";
import { CreditStore } from "@/stores/CreditStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import type { PageProps } from "@/tables/routes";
import { closeFlow } from "./closeFlow";

export function useSearchMyBusinessLogic({ navigation, route }: PageProps<"SearchBusiness">) {
  const { selectedCreditType } = route.params;
  const { state, update, runLast } = useScreenState<{ businessSelectedOnTap?: BusinessSearchResult }>({});

  const isOpen = useIsOpen();

  /** Asks whether to add the company; without one, closes the question. */
  const handleAddBusiness = (company?: BusinessSearchResult) => update({ businessSelectedOnTap: company });

  const addBusiness = async () => {
    const company = state.businessSelectedOnTap;
    if (!company) return;
    handleAddBusiness();
    logTap(AnalyticsEvents.Business.credit.yesMyBusiness);
    if (!(await runLast(undefined, () => registerBusiness(company, selectedCreditType)))) return;
    // First: the dashboard loads as soon as it has the focus.
    CreditStore.isAddCreditBusiness.hasAddFromSearch = true;
    if (isOpen()) closeFlow(navigation);
  };

  const handleContinueButton = () => navigation.navigate("NameAddress", { selectedCreditType });

  return { searchMyBusinessState: state, handleAddBusiness, addBusiness, handleContinueButton };
}
