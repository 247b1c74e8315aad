import { useEffect } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { MessageConstants } from "@/i18n/MessageConstants";
import { loadSilently } from "@/screen/loadSilently";
import { NothingToShow } from "@/screen/Refusal";
import { useChange } from "@/screen/useChange";
import { useLatest } from "@/screen/useLatest";
import { type Show, useScreenState } from "@/screen/useScreenState";
import { checkBureau } from "@/services/businessLinks";
import { CreditStore } from "@/stores/CreditStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { isBusinessAdded, isProfileSubmitted } from "@/utils/businessBureaus";
import { offeredBureaus } from "./useBusinessCreditLandingLogic";

const label = CrashContexts.creditFlow.vqCreditLanding;
const beforeDeciding = { creditType: "", hasReportTabs: false, isSubmitted: false, activeIndex: 0 };

export function useBusinessCreditTabLogic({ route }: PageProps<"BusinessCreditTabPage">) {
  const { state, update, load } = useScreenState(beforeDeciding);
  const { isAddCreditBusiness: linked, isCreditBusinessApiCalledFromDashboard: dashboard } = CreditStore;

  const findBureau = async () => {
    if (!CreditStore.isCreditSelectPresent) return (await offeredBureaus(false))[0];
    if (!route.params) throw new Error("No bureau was chosen");
    return route.params.creditType;
  };

  const setCreditData = async (show: Show<typeof beforeDeciding>) => {
    const creditType = await findBureau();
    if (!creditType) throw new NothingToShow(MessageConstants.Common.noDataFound);
    // Who came by a notification hasn't seen the dashboard, whose card asks for the bureaus.
    if (!CreditStore.areBureauFlagsLoaded) await loadSilently(label, () => checkBureau(creditType));
    const isSubmitted = isProfileSubmitted(creditType);
    const hasReportTabs = !isSubmitted && isBusinessAdded(creditType);
    show((before) => {
      const keepsTabs = before.creditType === creditType && before.hasReportTabs === hasReportTabs;
      return { creditType, hasReportTabs, isSubmitted, activeIndex: keepsTabs ? before.activeIndex : 0 };
    });
  };

  const checkCreditFlow = useLatest(() => {
    if (dashboard.isCreditBusinessApiCalledFromDashboard) CreditStore.areBureauFlagsLoaded = true;
    // A flag that is still up can't announce anything.
    dashboard.isCreditBusinessApiCalledFromDashboard = false;
    linked.isAddCreditBusiness = false;
    void load(label, setCreditData, { keepContent: true });
  });
  useChange(linked, "isAddCreditBusiness", (isUp) => isUp && checkCreditFlow());
  useChange(dashboard, "isCreditBusinessApiCalledFromDashboard", (isUp) => isUp && checkCreditFlow());
  useEffect(() => checkCreditFlow(), []);

  const handleScreenEventForCreditTab = (activeIndex: number, title: string) => {
    update({ activeIndex });
    AnalyticsManager.logScreen(title);
  };

  return { businessCreditTabState: state, checkCreditFlow, handleScreenEventForCreditTab };
}
