import type { BreachApi } from "@/api/useBreachApi";
import type { Change } from "@/screen/carryOut";
import { BreachStore } from "@/stores/BreachStore";

/** Makes the score, the action plan, the exposures and the dashboard's card load again. */
export function signalBreachChange() {
  BreachStore.updateIdSafetyScorePage.isUpdate = true;
  BreachStore.updateBreachUIForExposureAndAction();
}

export async function getStoredBreach(api: BreachApi, breachId: number | string) {
  const { hasError, body, alertItemRequest } = await api.getBreachDetailsById(breachId);
  if (!body || hasError) throw new Error("The answer holds no breach");
  return { body, alertItemRequest };
}

/** What adding a breach to the saved ones, and taking it away, have in common. */
export const savingOf = (api: BreachApi, breachId: number | string, isSaved: boolean): Change => ({
  record: `breach ${breachId}`,
  reload: signalBreachChange,
  isDone: async () => (await getStoredBreach(api, breachId)).body.inSavedBreachList === isSaved,
});
