import { useEffect } from "react";
import { BusinessApi, type BusinessSearchResult } from "@/api/BusinessApi";
import { useEnrollmentApi } from "@/api/useEnrollmentApi";
import { logTap } from "@/features/businessCredit/logTap";
import { MessageConstants } from "@/i18n/MessageConstants";
import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { BusinessStore } from "@/stores/BusinessStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import type { PageProps } from "@/tables/routes";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { requiredList } from "@/utils/requiredList";
import { addBusinessFields } from "./businessFields";
import { useBusinessForm } from "./useBusinessForm";

export function useAddBusinessLogic({ navigation, route }: PageProps<"AddBusiness">) {
  const { selectedCreditType } = route.params;
  const { getStateList } = useEnrollmentApi();
  const { state, load, run } = useScreenState({ stateArray: [] as string[] });

  // The page has no error view: it shows without states too.
  const loadStates = useLatest(async () => {
    const isLoaded = await load(undefined, async (show) => {
      const stateArray = requiredList((await getStateList()).States.Options ?? []);
      await BusinessStore.stateArray.set(stateArray);
      show({ stateArray });
    });
    if (!isLoaded) showAlertWithoutTitle(MessageConstants.Common.error);
  });
  useEffect(() => void loadStates(), []);

  /** The results open after a search that fails too: they lead to the profile's form. */
  const search = async ([searchedName = "", searchedCity = "", searchedState = ""]: string[]) => {
    let searchedCompanyArray: BusinessSearchResult[] | undefined;
    const findCompanies = async () => {
      searchedCompanyArray = await BusinessApi.searchCompany(
        searchedName,
        searchedCity,
        searchedState,
        selectedCreditType,
      );
    };
    if (!(await run(undefined, () => attempt(undefined, findCompanies, silent)))) return;
    logTap(AnalyticsEvents.Business.credit.searchBusiness);
    navigation.navigate("SearchBusiness", {
      searchedCompanyArray,
      selectedCreditType,
      searchedName,
      searchedCity,
      searchedState,
    });
  };

  return { addBusinessState: state, form: useBusinessForm(addBusinessFields(state.stateArray), search) };
}
