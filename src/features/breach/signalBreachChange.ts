import { BreachStore } from "@/stores/BreachStore";

/** Makes the score, the action plan, the exposures and the dashboard's card load again, in this order. */
export function signalBreachChange() {
  BreachStore.updateIdSafetyScorePage.isUpdate = true;
  BreachStore.updateBreachUIForExposureAndAction();
}
