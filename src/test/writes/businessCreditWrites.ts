/*
 * Describes the writes that link a business to a credit bureau, ask for a new report, or open a
 * case about the business profile. They are played as bruno, whose bureau is first set to linked
 * or unlinked. `openBureau` renders the dashboard and the bureau's page, and its `shown` boils
 * both down to one word for the link. `openReport` builds on it for a linked bureau and compares
 * the latest score and its day instead.
 */
import { useBusinessGetStartedLogic } from "@/features/businessCredit/getStarted/useBusinessGetStartedLogic";
import { useReviewBusinessLogic } from "@/features/businessCredit/myBusiness/useReviewBusinessLogic";
import { useSearchMyBusinessLogic } from "@/features/businessCredit/myBusiness/useSearchMyBusinessLogic";
import { useBusinessCreditReportLogic } from "@/features/businessCredit/report/useBusinessCreditReportLogic";
import { useBusinessCreditScoreLogic } from "@/features/businessCredit/score/useBusinessCreditScoreLogic";
import { useBusinessCreditTabLogic } from "@/features/businessCredit/useBusinessCreditTabLogic";
import { useHomeLandingLogic } from "@/features/home/useHomeLandingLogic";
import { findOwnBusiness } from "@/services/findOwnBusiness";
import { BusinessStore } from "@/stores/BusinessStore";
import { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import type { Write } from "./playWrite";
import { agreed } from "./shown";

const creditType = "CREDITSAFE";

/** The bureau's score on the dashboard, and its pages in the Credit tab: what each says of the business. */
async function openBureau(state: "linked" | "unlinked") {
  // Comes before the pages are rendered, so that they start out from this state.
  localBackEnd.change("bruno", { bureaus: { [creditType]: { state } } });
  const home = await renderLogic(useHomeLandingLogic);
  const tab = await renderLogic(useBusinessCreditTabLogic, { route: { params: { creditType } } });
  const shown = async () => {
    await home.navigation.focus();
    const rows = home.logic.dashboardState.dashboardData.flatMap(({ data }) => data);
    await tab.navigation.focus();
    const { hasReportTabs, isSubmitted } = tab.logic.businessCreditTabState;
    // Report tabs outweigh a submitted request, and "unlinked" is what remains when there is
    // neither. The words have to equal the account's own states, since `bureauState` returns those
    // unchanged.
    const onTab = hasReportTabs ? "linked" : isSubmitted ? "SUBMITTED" : "unlinked";
    // The dashboard has a row only for a linked bureau. Without one it can't tell "SUBMITTED" from
    // "unlinked", so the tab's answer is used for both. A row beside an unlinked tab gives
    // "linked" against "unlinked".
    const onCard = rows.some(({ labelText }) => labelText === "Creditsafe") ? "linked" : onTab;
    return agreed(onCard, onTab);
  };
  return { home, tab, shown };
}
const bureauState = ({ bureaus }: ReturnType<typeof localBackEnd.account>) => bureaus[creditType].state;

async function foundCompany() {
  // Fails here, with a clear message, rather than later in a tap that was handed no company.
  const company = await findOwnBusiness(creditType);
  if (!company) throw new Error("The back end finds no company");
  return company;
}

/** The three tabs of the bureau: dates of the report, and the dashboard's score. */
async function openReport(orderedOn: "score" | "report") {
  const { home } = await openBureau("linked");
  await home.navigation.blur();
  // Score and report are rendered in one hook and so share one `navigation`: a single focus
  // reaches both, and either can order the report.
  const tabs = await renderLogic(
    (props: { creditType: string }) => ({
      score: useBusinessCreditScoreLogic(props),
      report: useBusinessCreditReportLogic(props),
    }),
    { creditType },
  );
  const shown = async () => {
    await home.navigation.focus();
    const rows = home.logic.dashboardState.dashboardData.flatMap(({ data }) => data);
    const onCard = rows.find(({ labelText }) => labelText === "Creditsafe")?.value;
    await tabs.navigation.focus();
    const { score, report } = tabs.logic;
    const { creditScore, lastRefresh } = score.businessCreditScoreState;
    // The score is compared between dashboard and score tab, the day between score tab and report
    // tab. `current_score` goes through `Number` so that it can equal the dashboard's value, and
    // it is NaN while no score has loaded.
    return {
      score: agreed(onCard, Number(creditScore?.current_score)),
      day: agreed(lastRefresh, report.businessCreditReportState.lastRefresh),
    };
  };
  // Picks the tab's logic at the tap, after any rendering in between.
  return { shown, tap: () => tabs.logic[orderedOn].callOrderNewBusinessCreditReport() };
}
/**
 * Counts the last report as the latest, so new ones must be added at the end. The day is turned
 * from year-month-date into month/date/year, the form in which the tabs give it, with leading
 * zeros kept.
 */
const latestReport = ({ bureaus }: ReturnType<typeof localBackEnd.account>) => {
  const { score, day = "" } = bureaus[creditType].reports.at(-1) ?? {};
  const [year, month, date] = day.split("-");
  return { score, day: `${month}/${date}/${year}` };
};

/**
 * What the three ways of registering have in common; each adds its own `by` and `open`.
 */
const register = { route: "RegisterBusinessForCreditMonitoring", as: "bruno", held: bureauState };
const order = { isCostly: true, route: "OrderNewBusinessCreditReport", as: "bruno", held: latestReport };

export const businessCreditWrites: Write[] = [
  {
    ...register,
    by: "the dashboard's question",
    async open() {
      const { home, shown } = await openBureau("unlinked");
      const company = await foundCompany();
      // The question is asked on the dashboard, so unlike in the next two writes `home` isn't left
      // before the tap.
      return { shown, tap: () => home.logic.showIsMyBusinessFlow(company) };
    },
  },
  {
    ...register,
    by: "the offer in the Credit tab",
    async open() {
      const { home, shown } = await openBureau("unlinked");
      await home.navigation.blur();
      // Takes the credit type directly as a prop, not as a route param like the search and review
      // pages.
      const offer = await renderLogic(useBusinessGetStartedLogic, { creditType });
      const company = await foundCompany();
      return { shown, tap: () => offer.logic.handleIsAddMyBusinessFlow(company) };
    },
  },
  {
    ...register,
    by: "the results of a search",
    async open() {
      const { home, shown } = await openBureau("unlinked");
      await home.navigation.blur();
      const params = { selectedCreditType: creditType, searchedName: "", searchedCity: "", searchedState: "" };
      const results = await renderLogic(useSearchMyBusinessLogic, { route: { params } });
      const company = await foundCompany();
      return {
        shown,
        // Choosing a company and adding it are separate steps. `addBusiness` takes no argument, so
        // the choice has to be in the page's state before the tap, which is why it is made inside
        // `act`.
        prepare: () => results.act((logic) => logic.handleAddBusiness(company)),
        tap: () => results.logic.addBusiness(),
      };
    },
  },
  { ...order, by: "the score tab", open: () => openReport("score") },
  { ...order, by: "the report tab", open: () => openReport("report") },
  {
    route: "CreateSalesForceBusinessProfileCase",
    as: "bruno",
    held: bureauState,
    async open() {
      const { home, shown } = await openBureau("unlinked");
      await home.navigation.blur();
      // The profile is read from the store only now, after the dashboard and the tab have been
      // rendered.
      const params = { selectedCreditType: creditType, profile: BusinessStore.profile() };
      const review = await renderLogic(useReviewBusinessLogic, { route: { params } });
      return { shown, tap: () => review.logic.handleContinueButton() };
    },
  },
];
