import { AccountApi } from "@/api/AccountApi";
import { AppConstants } from "@/config/AppConstants";
import { inBackground } from "@/screen/inBackground";
import { AccountStore } from "@/stores/AccountStore";

const stepsOf = (flowName: string) => (AccountStore.getStartedFlows ?? []).filter((step) => step.flowName === flowName);

/** Whether the step is on the subscriber's list and not done yet. */
export const checkFlowExistForGetStarted = (flowName: string) =>
  stepsOf(flowName).some(({ flowStepStatus }) => flowStepStatus !== AppConstants.GetStartedFlows.completedStatus);

export const fetchGetStartedFlowId = (flowName: string) => stepsOf(flowName)[0]?.flowStepId ?? -1;

/** Marks the step as done, without waiting for the back end. Answers whether there is such a step. */
export function updateGetStartedFlow(flowName: string) {
  const id = fetchGetStartedFlowId(flowName);
  if (id === -1) return false;
  inBackground(() => AccountApi.updateUserGetStartedItem(id, flowName, AppConstants.GetStartedFlows.completedStatus));
  // The home dashboard loads its list anew.
  AccountStore.isGetStartedFirstInstance = false;
  AccountStore.isGetStartedApiCall = true;
  return true;
}
