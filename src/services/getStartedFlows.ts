import { AccountApi } from "@/api/AccountApi";
import { AppConstants } from "@/config/AppConstants";
import { carryOut } from "@/screen/carryOut";
import { inBackground } from "@/screen/inBackground";
import { AccountStore } from "@/stores/AccountStore";

const stepsOf = (flowName: string) => (AccountStore.getStartedFlows ?? []).filter((step) => step.flowName === flowName);

/** Whether the step is on the subscriber's list and not done yet. */
export const checkFlowExistForGetStarted = (flowName: string) =>
  stepsOf(flowName).some(({ flowStepStatus }) => flowStepStatus !== AppConstants.GetStartedFlows.completedStatus);

export const fetchGetStartedFlowId = (flowName: string) => stepsOf(flowName)[0]?.flowStepId ?? -1;

/** The home dashboard loads its list anew. */
const reload = () => {
  AccountStore.isGetStartedApiCall = true;
};

/** Marks the step as done, without waiting for the back end. Answers whether there is such a step. */
export function updateGetStartedFlow(flowName: string) {
  const id = fetchGetStartedFlowId(flowName);
  if (id === -1) return false;
  const { completedStatus } = AppConstants.GetStartedFlows;
  inBackground(
    carryOut(undefined, () => AccountApi.updateUserGetStartedItem(id, flowName, completedStatus), { reload }),
  );
  AccountStore.isGetStartedFirstInstance = false;
  return true;
}

/** Gives the list up for good. Where that fails, it comes back. */
export function dismissGetStartedFlows() {
  const reloadHidden = () => {
    AccountStore.getStartedCompleted = false;
    reload();
  };
  inBackground(carryOut(undefined, AccountApi.dismissAllGetStartedItems, { reload: reloadHidden }));
}
