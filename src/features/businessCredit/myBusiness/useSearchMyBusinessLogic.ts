import { BusinessApi, type BusinessSearchResult } from "@/api/BusinessApi";
import { logTap } from "@/features/businessCredit/logTap";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal } from "@/screen/Refusal";
import { useScreenState } from "@/screen/useScreenState";
import { BusinessStore } from "@/stores/BusinessStore";
import { CreditStore } from "@/stores/CreditStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import type { PageProps } from "@/tables/routes";
import { isCreditSafe } from "@/utils/businessBureaus";
import { closeFlow } from "./closeFlow";

export function useSearchMyBusinessLogic({ navigation, route }: PageProps<"SearchBusiness">) {
  const { selectedCreditType } = route.params;
  const { state, update, run } = useScreenState<{ businessSelectedOnTap?: BusinessSearchResult }>({});

  /** Asks whether to add the company; without one, closes the question. */
  const handleAddBusiness = (company?: BusinessSearchResult) => update({ businessSelectedOnTap: company });

  const addBusiness = async () => {
    const company = state.businessSelectedOnTap;
    if (!company) return;
    handleAddBusiness();
    logTap(AnalyticsEvents.Business.credit.yesMyBusiness);
    const register = async () => {
      if (!(await BusinessApi.registerBusiness(company, selectedCreditType)))
        throw new Refusal(MessageConstants.Common.error);
    };
    if (!(await run(undefined, register))) return;
    // First: the dashboard loads as soon as it has the focus.
    CreditStore.isAddCreditBusiness.hasAddFromSearch = true;
    closeFlow(navigation);
  };

  const handleContinueButton = () => {
    BusinessStore.isCreditSafeFlow = isCreditSafe(selectedCreditType);
    navigation.navigate("NameAddress");
  };

  return { searchMyBusinessState: state, handleAddBusiness, addBusiness, handleContinueButton };
}
