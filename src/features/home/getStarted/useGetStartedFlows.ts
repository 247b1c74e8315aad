import dayjs from "dayjs";
import { useState } from "react";
import { AccountApi } from "@/api/AccountApi";
import { AppConstants } from "@/config/AppConstants";
import { notRefused } from "@/screen/accepted";
import { attempt } from "@/screen/attempt";
import { AccountStore } from "@/stores/AccountStore";
import type { GetStartedFlow } from "@/stores/accountRecords";
import { CrashContexts } from "@/tables/CrashContexts";
import { latest } from "@/utils/changes";
import { readDate } from "@/utils/dates";
import { isCompleted } from "./useGetStartedLogic";

const steps = AppConstants.GetStartedFlows;
const neverShown = [
  steps.addFamilyMember,
  steps.addSocialMediaAccounts,
  steps.additionalResources,
  steps.downloadApp,
  steps.navigateToDashboard,
];
const noSteps: GetStartedFlow[] = [];
const noList = { allFlowsData: noSteps, completedFlowData: noSteps, showGetStarted: false };

/** Accounts from before the list existed don't get one. */
async function shouldShowGetStarted() {
  const created = (await AccountStore.accountInfo.get())?._unifiedAccountInfo?.accountCreationDate;
  return readDate(created ?? "", "MM/DD/YYYY").isAfter(dayjs("2021-03-15"), "day");
}

async function filterFlowsArray(flows: GetStartedFlow[]) {
  const { vault } = await AccountStore.serviceSections.get();
  const dropped = [
    ...neverShown,
    !vault?.showPassword && steps.checkPasswordManager,
    !vault?.showLostWallet && steps.lostWalletAssistance,
  ];
  const left = flows.filter(
    ({ flowName, flowDescription }) => !dropped.includes(flowName) && typeof (flowDescription ?? "") === "string",
  );
  return left.length > 5 ? left.slice(0, 4) : left;
}

/** The dashboard's side of the get-started list: which steps there are, and whether they show. */
export function useGetStartedFlows() {
  const [allFlowsState, setAllFlowsState] = useState(noList);
  const hideList = () => setAllFlowsState(noList);

  const fetchSteps = async () => {
    if (!(await shouldShowGetStarted())) return;
    AccountStore.isGetStartedApiCall = false;
    const { flows } = notRefused(await latest(AccountApi.getUserLetsGetStartedFlows));
    const allFlowsData = flows === null ? noSteps : await filterFlowsArray(flows);
    if (flows === null) AccountStore.getStartedCompleted = true;
    // Also when it was skipped while the answer was on its way.
    if (AccountStore.getStartedCompleted) return hideList();
    AccountStore.getStartedFlows = allFlowsData;
    if (allFlowsData.length === 0) return;
    setAllFlowsState({ allFlowsData, completedFlowData: allFlowsData.filter(isCompleted), showGetStarted: true });
  };

  const loadGetStartedData = async () => {
    if (AccountStore.getStartedCompleted || !AccountStore.isGetStartedApiCall) return;
    const isLoaded = await attempt(CrashContexts.dashboard.getStarted, fetchSteps, hideList);
    if (!isLoaded) AccountStore.isGetStartedApiCall = true;
  };

  const toggleGetStarted = (hidden: boolean) => setAllFlowsState((list) => ({ ...list, showGetStarted: !hidden }));

  return { allFlowsState, loadGetStartedData, toggleGetStarted };
}
