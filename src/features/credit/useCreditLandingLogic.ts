import { useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { attempt } from "@/screen/attempt";
import { inBackground } from "@/screen/inBackground";
import { silent } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
import { useChange } from "@/screen/useChange";
import { useFocus } from "@/screen/useFocus";
import { type Show, useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { CreditStore } from "@/stores/CreditStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { type CreditTabList, dataTabs, identityTabs } from "./creditTabs";

/** A position, or the name of one that is known only once the list is built. */
type Choice = number | Exclude<keyof CreditTabList, "tabs">;

const labels = CrashContexts.creditFlow;
const beforeBuilding: { list?: CreditTabList; choice: Choice } = { choice: 0 };

async function buildTabList() {
  const needsCheck = await CreditStore.showVerifyIdentityTab();
  await CreditStore.handleWhatYouNeedToKnow();
  const { credit = {} } = await AccountStore.serviceSections.get();
  const { isL3FlowLocked, isL3FlowRequired, isSSNCheckCompleted } = AccountStore;
  if (needsCheck && (isL3FlowLocked || isL3FlowRequired || !isSSNCheckCompleted)) return identityTabs(credit);
  return dataTabs(credit, await AccountStore.isBwdUserLoggedIn());
}

/** The tab that the dashboard or an alert has asked for, if any. It is asked for once. */
function takeRequestedTab(): Choice | undefined {
  const { isCreditFromDashboard, isCreditLockFromAlert } = AlertStore;
  AlertStore.isCreditFromDashboard = false;
  AlertStore.isCreditLockFromAlert = false;
  if (!isCreditFromDashboard) return isCreditLockFromAlert ? "creditLockIndex" : undefined;
  if (!AccountStore.isFromGetStarted) return "redirectOnIndex";
  AccountStore.isFromGetStarted = false;
  return CreditStore.creditIndexScreenForGetStarted === 1 ? "creditReportIndex" : 0;
}

export function useCreditLandingLogic() {
  const { checkAuthFlow } = useCreditMonitoringApi();
  const { state, update, load } = useScreenState(beforeBuilding);

  /** A list that can't be built leaves the one that stands. */
  const confirmFlow = async (show: Show<typeof beforeBuilding>) => {
    const isBuilt = await attempt(labels.setCreditLanding, async () => show({ list: await buildTabList() }), silent);
    if (!isBuilt && !state.list) throw new Refusal(MessageConstants.Common.error);
  };

  const checkCreditFlow = (keepContent: boolean) =>
    load(labels.vqCreditLanding, (show) => checkAuthFlow().then(() => confirmFlow(show)), { keepContent });

  const updateCreditTabUI = ({ keepContent = true } = {}) => {
    update({ choice: 0 });
    void checkCreditFlow(keepContent);
  };

  const handleCreditDataLoad = (isFirst: boolean) => {
    if (CreditStore.isCreditTabNeedsToReload) {
      CreditStore.isCreditTabNeedsToReload = false;
      updateCreditTabUI({ keepContent: false });
    } else if (isFirst || state.hasError || !CreditStore.isL3Instance) {
      // Not on the way back from the questions: the identity tab still has their outcome to show.
      void checkCreditFlow(true);
      if (AccountStore.isValidAuthApiCalled) inBackground(checkAuthFlow(true)); // rebuilds the list when it has news
    }
    // Raised before this screen was there, it would never be seen to change.
    if (isFirst) CreditStore.updateCreditTabs.updateCreditTabs = false;
    const choice = takeRequestedTab();
    if (choice !== undefined) update({ choice });
  };
  useFocus(handleCreditDataLoad);

  useChange(AccountStore.l3Complete, "l3Complete", (isComplete) => {
    if (!isComplete) return;
    CreditStore.isCreditFirstApiCallAfterAuthentication = true;
    updateCreditTabUI();
  });
  useChange(CreditStore.updateCreditTabs, "updateCreditTabs", (isDue) => {
    if (!isDue) return;
    CreditStore.updateCreditTabs.updateCreditTabs = false;
    updateCreditTabUI();
  });

  const { list, choice } = state;
  const tabs = list?.tabs ?? [];
  const index = typeof choice === "number" ? choice : (list?.[choice] ?? 0);
  return {
    creditLandingState: state,
    tabs,
    activeIndex: index < tabs.length ? index : 0,
    retry: () => checkCreditFlow(false),
    handleIndexChange: (chosen: number) => update({ choice: chosen }),
  };
}
