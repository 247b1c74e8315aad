/*
 * Loads the consumer edition's cards for credit scores, the safety score and transactions. Each
 * first checks that the service is switched on, then reduces an answer or stored data to rows of a
 * value and a label. Credit scores without a usable row make no card, while the other two have a
 * card with noFigure as their fallback. Flags in the stores decide whether breach and transaction
 * data are requested again.
 */
import type { BreachApi } from "@/api/useBreachApi";
import type { CreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import type { TransactionsApi } from "@/api/useTransactionsApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { loadSilently } from "@/screen/loadSilently";
import { loadScoreAnswer, loadScoreAnswers } from "@/services/scoreAnswers";
import { AccountStore } from "@/stores/AccountStore";
import { BreachStore } from "@/stores/BreachStore";
import { CreditStore } from "@/stores/CreditStore";
import type { BureauScore, CreditScoreResponse } from "@/stores/creditRecords";
import { type DashboardCard, TransactionStore } from "@/stores/TransactionStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { bureauFigure } from "@/utils/bureauFigure";
import { latest } from "@/utils/changes";
import { figureOf } from "@/utils/figureOf";
import { getScoreDataOutOfHundred } from "@/utils/scoreBands";
import { noFigure } from "./cardLoader";

const labels = CrashContexts.dashboard;

/** An entry without a score makes no row. */
const scoreRows = (scores: BureauScore[]) =>
  scores.flatMap((score) => {
    // Only undefined drops the entry; a figure of 0 would still make a row.
    const value = bureauFigure(score["risk-score"]);
    return value === undefined ? [] : { value, labelText: score.abbreviation };
  });

/** The Credit tab opens on the daily score, where there is one: it stands here for its bureau too. */
async function everyScore(api: CreditMonitoringApi) {
  if (AccountStore.isL3FlowLocked) return [];
  const hasDaily = await CreditStore.showMultipleScoresTab();
  const both = hasDaily ? await loadSilently(labels.creditVQ, () => loadScoreAnswers(api, true)) : undefined;
  const daily = scoreRows(both?.dailyAnswer?.scores ?? []);
  const rows = scoreRows((await loadScoreAnswer(api))?.scores ?? []);
  // The ordinary answer decides which bureaus appear and in what order; a daily score only
  // replaces the row with the same abbreviation. With rows A 700 and B 710 and a daily B 715, the
  // card shows 700 and 715.
  return rows.map((row) => daily.find(({ labelText }) => labelText === row.labelText) ?? row);
}

/**
 * Looks at the first entry alone: if that one has no score, a later entry doesn't take its place.
 * The same test is handed to loadScoreAnswer as its condition for an answer.
 */
async function firstScore(api: CreditMonitoringApi) {
  const rowsOf = (answer?: CreditScoreResponse) => scoreRows(answer?.scores?.slice(0, 1) ?? []);
  return rowsOf(await loadScoreAnswer(api, (answer) => rowsOf(answer).length > 0));
}

export const handleCreditScoreApi = (api: CreditMonitoringApi) =>
  loadSilently(labels.credit, async (): Promise<DashboardCard | undefined> => {
    const { credit } = await AccountStore.serviceSections.get();
    if (!credit?.showCreditScore) return undefined;
    // Awaited before isL3FlowRequired is read, so that the flag is looked at after the check and
    // not before.
    await api.checkAuthFlow(true);
    if (AccountStore.isL3FlowRequired) return undefined;
    const seesEveryScore = (await CreditStore.isVQCreditFromService()) || (await AccountStore.isBwdUserLoggedIn());
    const data = await (seesEveryScore ? loadSilently(labels.creditVQ, () => everyScore(api)) : firstScore(api));
    if (!data?.length) return undefined;
    const { creditScores, viewCreditReport, viewCreditFreeze, viewCreditScore } = MessageConstants.Dashboard;
    // The link names the report if there is one, otherwise the freeze, and the plain score last.
    const withoutReport = credit.showCreditFreeze ? viewCreditFreeze : viewCreditScore;
    return { title: creditScores, data, actionTitle: credit.showCreditReport ? viewCreditReport : withoutReport };
  });

const getExposureRadarCardData = (value: number, labelText: string): DashboardCard => ({
  title: MessageConstants.Breach.safetyScore,
  data: [{ value, labelText }],
  actionTitle: MessageConstants.Dashboard.viewExposureRadar,
  isExposureRadar: true,
});

/**
 * With the default of 0 the row shows its text without a figure; with noFigure it shows "---".
 */
const searchOnlyCard = (value = 0) => getExposureRadarCardData(value, MessageConstants.Dashboard.searchOnlyLabelText);

/**
 * Reuses the held summary unless dashboardBreachApiCall asks for a new one. The flag is cleared
 * only after the answer has come, so a failed request leaves it set and the next load asks again.
 * An empty answer is held as null, which also leads to a new request.
 */
async function getBreachSummary(api: BreachApi) {
  if (BreachStore.exposureRadarData && !BreachStore.dashboardBreachApiCall) return BreachStore.exposureRadarData;
  const summary = await latest(api.getBreachSummaryDetails);
  BreachStore.dashboardBreachApiCall = false;
  BreachStore.exposureRadarData = summary || null;
  return BreachStore.exposureRadarData;
}

async function safetyScoreCard(api: BreachApi) {
  if (!(await BreachStore.isExposureRadarToBeShown())) return undefined;
  const summary = BreachStore.isBreachServiceActive && (await getBreachSummary(api));
  if (!summary) return searchOnlyCard();
  const { Dashboard, Breach } = MessageConstants;
  const score = summary.customerBreachScore;
  // A full score without detected breaches is passed as 0 on purpose: the row then hides the
  // figure and shows only the message.
  if (score === 100 && !summary.isDetectedBreachAvailable) {
    return getExposureRadarCardData(0, Dashboard.noDetectedBreaches);
  }
  const { riskCategory } = getScoreDataOutOfHundred(score);
  // A score of 72 gives the figure 72 and a label with the risk category and the score in
  // brackets. A score of 0 or less makes no card.
  return score > 0 ? getExposureRadarCardData(score, `${riskCategory} (${score}${Breach.outOfHundred})`) : undefined;
}

export const handleExposureRadarApi = (api: BreachApi) =>
  loadSilently(labels.exposureRadar, () => safetyScoreCard(api), searchOnlyCard(noFigure));

function transactionsCard(value = noFigure, month?: string): DashboardCard {
  const { transactions, reviewTransactions, in: inWord } = MessageConstants.Dashboard;
  const labelText = month === undefined ? "" : `${inWord} ${month}`;
  return { title: transactions, data: [{ value, labelText }], actionTitle: reviewTransactions };
}

async function latestMonthCard(api: TransactionsApi) {
  const stored = await TransactionStore.dashboardStats.get();
  // Stored data serves only if it has a title and no update is due. From a label such as "in March
  // 2024" the second and third words are kept, so the stored first word has to be a single one.
  const [row] = stored?.title && !TransactionStore.updateDashboardStats ? stored.data : [];
  // The label's first word is in the language of the day when it was stored.
  if (row) return transactionsCard(row.value, row.labelText.split(" ").slice(1, 3).join(" "));
  // The last entry is taken as the latest month. An empty list yields the card with dashes, and
  // nothing is stored for it.
  const latest = (await api.getStats()).data.at(-1);
  if (!latest) return transactionsCard();
  const card = transactionsCard(figureOf(latest["regular-transactions"]), `${latest.month} ${latest.year}`);
  // Saving has its own loadSilently, apart from the loading of the card. The update flag is
  // cleared only once the save has succeeded; otherwise it keeps its value.
  await loadSilently(labels.transaction, async () => {
    await TransactionStore.setStatsData(card);
    TransactionStore.updateDashboardStats = false;
  });
  return card;
}

/**
 * The service check stands outside loadSilently, so if it fails the error goes to the caller, and
 * no card with dashes appears for somebody who may not have the service.
 */
export async function handleTransactionApi(api: TransactionsApi) {
  const { financial } = await AccountStore.serviceSections.get();
  if (!financial?.showMX) return undefined;
  return loadSilently(labels.transaction, () => latestMonthCard(api), transactionsCard());
}
