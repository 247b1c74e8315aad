import { useEffect } from "react";
import { useBackButton } from "@/screen/useBackButton";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { checkBureau } from "@/services/businessLinks";
import { CreditStore } from "@/stores/CreditStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { closeFlow } from "./closeFlow";

export function useConnectBusinessLogic({ navigation, route }: PageProps<"ConnectBusiness">) {
  const { state, load } = useScreenState({});

  // The profile is filed whatever comes of this, so the page has no error view.
  const checkLink = useLatest(async () => {
    await load(CrashContexts.businessCredit.connectBusiness, () => checkBureau(route.params.selectedCreditType));
    CreditStore.isAddCreditBusiness.isAddCreditBusiness = true;
  });
  useEffect(() => void checkLink(), []);

  // Back would lead to the form that has just been sent.
  useBackButton();

  return { connectBusinessState: state, handleBackButton: () => closeFlow(navigation) };
}
