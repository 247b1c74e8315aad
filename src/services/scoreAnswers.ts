import { SignedOutError } from "@/api/SignedOutError";
import type { CreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { AppConstants } from "@/config/AppConstants";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { CreditStore } from "@/stores/CreditStore";
import type { CreditScoreResponse } from "@/stores/creditRecords";
import { latest } from "@/utils/changes";

type ScoreClient = Pick<CreditMonitoringApi, "getCreditScore">;

const { ApiEndpoint, Status } = AppConstants.Credit;

/** An answer that holds nothing isn't worth keeping: the next load asks again. */
export const holdsAnything = (answer: CreditScoreResponse | null | undefined): answer is CreditScoreResponse =>
  Boolean(answer?.scores || answer?.creditReport || answer?.["vq-status"]);

let lastLoad: { ended: Promise<unknown>; isSignedOut: () => boolean } | undefined;

/** The dashboard's card, the score and the report tab load together, so they take turns: one finds what another got. */
function inTurn<Result>(step: () => Promise<Result>) {
  const isSignedOut = AuthenticationStore.watchSignOut();
  // Nobody waits for a load of the user before.
  const turn = lastLoad && !lastLoad.isSignedOut() ? lastLoad.ended : Promise.resolve();
  const load = turn.then(() => {
    if (isSignedOut()) throw new SignedOutError();
    return step();
  });
  lastLoad = { ended: load.catch(() => {}), isSignedOut };
  return load;
}

async function getMainAnswer({ getCreditScore }: ScoreClient, isKept: (answer?: CreditScoreResponse) => boolean) {
  const answer =
    (await latest(async () => CreditStore.creditScoreData ?? getCreditScore(ApiEndpoint.getCreditScoreData))) ??
    undefined;
  if (isKept(answer)) CreditStore.creditScoreData = answer;
  return answer;
}

async function getDailyAnswer({ getCreditScore }: ScoreClient) {
  const serviceCode = await CreditStore.getActiveDailyServiceCodeForCredit();
  const held = () => CreditStore.multipleBureauData?.singleBureauScoreData;
  return (await latest(async () => held() ?? getCreditScore(ApiEndpoint.getCreditScoreData, serviceCode))) ?? undefined;
}

/** The subscriber's score answer: from the store, else from the bureau. */
export const loadScoreAnswer = (
  client: ScoreClient,
  isKept: (answer?: CreditScoreResponse) => boolean = holdsAnything,
) => inTurn(() => getMainAnswer(client, isKept));

/** The same and, `withDaily`, the daily answer beside it. */
export const loadScoreAnswers = (client: ScoreClient, withDaily: boolean) =>
  inTurn(async () => {
    const { scoreRound } = CreditStore;
    const daily = withDaily ? getDailyAnswer(client) : undefined;
    daily?.catch(() => {}); // it may fail while the other is still awaited
    const answer = await getMainAnswer(client, holdsAnything);
    const dailyAnswer = await daily;
    // The services name the daily answer's code: one that was asked for before they came isn't kept.
    if (answer && holdsAnything(dailyAnswer) && scoreRound === CreditStore.scoreRound) {
      CreditStore.multipleBureauData = { singleBureauScoreData: dailyAnswer, multipleBureauScoreData: answer };
    }
    return { answer, dailyAnswer };
  });

/** The status of an answer that says why it has no data: the bureau is down, or the file too thin. */
export function bureauTroubleOf({ "vq-status": status }: CreditScoreResponse) {
  return status === Status.vqDown || status === Status.vqThinError ? status : undefined;
}
