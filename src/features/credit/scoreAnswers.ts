import type { CreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { AppConstants } from "@/config/AppConstants";
import { CreditStore } from "@/stores/CreditStore";
import type { CreditScoreResponse } from "@/stores/creditRecords";

type ScoreClient = Pick<CreditMonitoringApi, "getCreditScore">;

const { ApiEndpoint, Status } = AppConstants.Credit;

async function fetchMissingAnswers({ getCreditScore }: ScoreClient, withDaily: boolean) {
  const answer = CreditStore.creditScoreData ?? (await getCreditScore(ApiEndpoint.getCreditScoreData)) ?? undefined;
  CreditStore.creditScoreData = answer;
  if (!answer || !withDaily) return { answer, dailyAnswer: undefined };
  const dailyAnswer =
    CreditStore.multipleBureauData?.singleBureauScoreData ??
    (await getCreditScore(ApiEndpoint.getCreditScoreData, await CreditStore.getActiveDailyServiceCodeForCredit())) ??
    undefined;
  if (dailyAnswer) {
    CreditStore.multipleBureauData = { singleBureauScoreData: dailyAnswer, multipleBureauScoreData: answer };
  }
  return { answer, dailyAnswer };
}

let lastLoad: Promise<unknown> = Promise.resolve();

/**
 * The subscriber's score answer and, `withDaily`, the daily one beside it: from the store, else from the bureau. The
 * score and the report tab open together, so loads take turns: the second finds what the first has fetched.
 */
export function loadScoreAnswers(client: ScoreClient, withDaily: boolean) {
  const load = lastLoad.then(() => fetchMissingAnswers(client, withDaily));
  lastLoad = load.catch(() => {});
  return load;
}

/** Makes the next load ask the bureau. */
export function forgetScoreAnswers() {
  CreditStore.creditScoreData = undefined;
  CreditStore.multipleBureauData = undefined;
}

/** The status of an answer that says why it has no data: the bureau is down, or the file too thin. */
export function bureauTroubleOf({ "vq-status": status }: CreditScoreResponse) {
  return status === Status.vqDown || status === Status.vqThinError ? status : undefined;
}
