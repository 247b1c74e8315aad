import { useEffect } from "react";
import { useServicesApi } from "@/api/useServicesApi";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import type { AccountInformation } from "@/stores/accountRecords";
import { BusinessStore } from "@/stores/BusinessStore";
import type { PageProps } from "@/tables/routes";
import { nameAddressBusinessFields } from "./businessFields";
import { useBusinessForm } from "./useBusinessForm";

export function useNameAddressBusinessLogic({ navigation, route }: PageProps<"NameAddress">) {
  const api = useServicesApi();
  const { state, update, load } = useScreenState<{ stateArray: string[]; personalInfo?: AccountInformation }>({
    stateArray: [],
  });

  // The page has no error view: without the account its fields start empty.
  const loadAccount = useLatest(() =>
    load(undefined, async (show) => {
      update({ stateArray: await BusinessStore.stateArray.get() });
      // Only read: applying the account's region would change the language shown.
      show({ personalInfo: await api.getPersonalInfoFromConsolidation(false, false) });
    }),
  );
  useEffect(() => void loadAccount(), []);

  const { stateArray, personalInfo } = state;
  const rows = nameAddressBusinessFields(stateArray, personalInfo?._unifiedAccountInfo);
  const form = useBusinessForm(rows, (_values, nameAndAddress) =>
    navigation.navigate("ContactInfoBusiness", { ...route.params, nameAndAddress, personalInfo }),
  );

  return { nameAddressBusinessState: state, form };
}
