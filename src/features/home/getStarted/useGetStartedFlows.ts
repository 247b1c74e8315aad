/*
 * Loads the steps when the store's flag asks for it and keeps them as state.
 */
import { useState } from "react";
import { attempt } from "@/screen/attempt";
import { fetchGetStartedFlows } from "@/services/getStartedFlows";
import { AccountStore } from "@/stores/AccountStore";
import type { GetStartedFlow } from "@/stores/accountRecords";
import { CrashContexts } from "@/tables/CrashContexts";
import { isCompleted } from "./useGetStartedLogic";

const noSteps: GetStartedFlow[] = [];
const noList = { allFlowsData: noSteps, completedFlowData: noSteps, showGetStarted: false };

/** The dashboard's side of the get-started list: which steps there are, and whether they show. */
export function useGetStartedFlows() {
  const [allFlowsState, setAllFlowsState] = useState(noList);
  const hideList = () => setAllFlowsState(noList);

  const showSteps = async () => {
    // Lowered before the wait, so a second load meanwhile returns at once.
    AccountStore.isGetStartedApiCall = false;
    const allFlowsData = await fetchGetStartedFlows();
    // No answer: the next visit may ask again.
    if (!allFlowsData) AccountStore.isGetStartedApiCall = true;
    // Checked anew, as the fetch itself can end the list, for example on `flows: null`.
    if (AccountStore.getStartedCompleted) return hideList();
    if (!allFlowsData?.length) return;
    setAllFlowsState({ allFlowsData, completedFlowData: allFlowsData.filter(isCompleted), showGetStarted: true });
  };

  const loadGetStartedData = async () => {
    if (AccountStore.getStartedCompleted || !AccountStore.isGetStartedApiCall) return;
    const isLoaded = await attempt(CrashContexts.dashboard.getStarted, showSteps, hideList);
    // `showSteps` lowered the flag before it failed, so it is raised again here.
    if (!isLoaded) AccountStore.isGetStartedApiCall = true;
  };

  // Changes visibility only; the steps stay in the state.
  const toggleGetStarted = (hidden: boolean) => setAllFlowsState((list) => ({ ...list, showGetStarted: !hidden }));

  return { allFlowsState, loadGetStartedData, toggleGetStarted };
}
