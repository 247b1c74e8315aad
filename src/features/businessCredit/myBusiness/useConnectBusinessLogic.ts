import { useEffect } from "react";
import { useServicesApi } from "@/api/useServicesApi";
import { checkLink, englishSpellings } from "@/features/businessCredit/reportRules";
import { useBackButton } from "@/screen/useBackButton";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { CreditStore } from "@/stores/CreditStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { closeFlow } from "./closeFlow";

export function useConnectBusinessLogic({ navigation, route }: PageProps<"ConnectBusiness">) {
  const api = useServicesApi();
  const { state, load } = useScreenState({});

  // The profile is filed whatever comes of this, so the page has no error view.
  const checkBureau = useLatest(async () => {
    const check = { getServices: api.getServiceInfo, spellings: englishSpellings, unlinkedByOtherError: [] };
    await load(CrashContexts.businessCredit.connectBusiness, () => checkLink(route.params.selectedCreditType, check));
    CreditStore.isAddCreditBusiness.isAddCreditBusiness = true;
  });
  useEffect(() => void checkBureau(), []);

  // Back would lead to the form that has just been sent.
  useBackButton();

  return { connectBusinessState: state, handleBackButton: () => closeFlow(navigation) };
}
