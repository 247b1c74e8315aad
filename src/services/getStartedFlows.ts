import dayjs from "dayjs";
import { AccountApi } from "@/api/AccountApi";
import { AppConstants } from "@/config/AppConstants";
import { notRefused } from "@/screen/accepted";
import { attempt } from "@/screen/attempt";
import { carryOut } from "@/screen/carryOut";
import { inBackground } from "@/screen/inBackground";
import { silent } from "@/screen/notify";
import { AccountStore } from "@/stores/AccountStore";
import type { GetStartedFlow } from "@/stores/accountRecords";
import { CrashContexts } from "@/tables/CrashContexts";
import { latest, markChange, watchPresent } from "@/utils/changes";
import { readDate } from "@/utils/dates";

const steps = AppConstants.GetStartedFlows;
const neverShown = [
  steps.addFamilyMember,
  steps.addSocialMediaAccounts,
  steps.additionalResources,
  steps.downloadApp,
  steps.navigateToDashboard,
];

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

let underWay: { answer: ReturnType<typeof AccountApi.getUserLetsGetStartedFlows>; isOfNow: () => boolean } | undefined;

/** Whoever asks at the same time shares the request. */
function askForFlows() {
  if (underWay?.isOfNow()) return underWay.answer;
  const answer = AccountApi.getUserLetsGetStartedFlows().finally(() => {
    if (underWay === request) underWay = undefined;
  });
  const request = { answer, isOfNow: watchPresent() };
  underWay = request;
  return answer;
}

/** Asks for the steps that show, and keeps them for the features. Nothing for an account without a list. */
export async function fetchGetStartedFlows() {
  if (!(await shouldShowGetStarted())) return undefined;
  const { flows } = notRefused(await latest(askForFlows));
  if (flows === null) AccountStore.getStartedCompleted = true;
  const shown = flows === null ? [] : await filterFlowsArray(flows);
  // Not when it was skipped while the answer was on its way.
  if (!AccountStore.getStartedCompleted) AccountStore.getStartedFlows = shown;
  return shown;
}

const stepsOf = (flowName: string) => (AccountStore.getStartedFlows ?? []).filter((step) => step.flowName === flowName);

/** Whether the step is on the subscriber's list and not done yet. */
export const checkFlowExistForGetStarted = (flowName: string) =>
  stepsOf(flowName).some(({ flowStepStatus }) => flowStepStatus !== steps.completedStatus);

export const fetchGetStartedFlowId = (flowName: string) => stepsOf(flowName)[0]?.flowStepId ?? -1;

/** The home dashboard loads its list anew. */
const reload = () => {
  AccountStore.isGetStartedApiCall = true;
};

/** Marks the step as done, without waiting for the back end. Answers whether there is such a step. */
export function updateGetStartedFlow(flowName: string) {
  const id = fetchGetStartedFlowId(flowName);
  if (id === -1) return false;
  inBackground(
    carryOut(undefined, () => AccountApi.updateUserGetStartedItem(id, flowName, steps.completedStatus), { reload }),
  );
  AccountStore.isGetStartedFirstInstance = false;
  return true;
}

/** For a feature whose step has just been done. The dashboard, which shows the list, may not have been there yet. */
export function completeGetStartedStep(flowName: string) {
  const complete = async () => {
    const isListKnown = AccountStore.getStartedCompleted || AccountStore.getStartedFlows.length > 0;
    if (!isListKnown) await fetchGetStartedFlows();
    if (checkFlowExistForGetStarted(flowName)) updateGetStartedFlow(flowName);
  };
  inBackground(attempt(CrashContexts.dashboard.getStarted, complete, silent));
}

/** Gives the list up for good. Only where that fails is it asked for again: a back end may go on to send its steps. */
export function dismissGetStartedFlows() {
  const dismiss = async () => notRefused(await AccountApi.dismissAllGetStartedItems());
  const bringBack = () =>
    markChange(() => {
      AccountStore.getStartedCompleted = false;
      reload();
    });
  inBackground(attempt(CrashContexts.dashboard.getStarted, dismiss, bringBack));
}
