/*
 * Describes the writes that refresh a credit score, lock or unlock the credit file, and pass the
 * identity check. Each `open` function renders the pages involved and returns the tap along with a
 * `shown` that focuses a page again before reading it. The two ways through the identity check
 * share `openCheck`, which owns the dialog: a try begins there, goes on to a page for questions or
 * for a passcode, and its result is read from the dialog's card.
 */
import { signalEndOfCheck } from "@/features/credit/identityCheck/identityOutcomes";
import { useL3DialogLogic } from "@/features/credit/identityCheck/useL3DialogLogic";
import { useL3QuestionsLogic } from "@/features/credit/identityCheck/useL3QuestionsLogic";
import { useOTPPageLogic } from "@/features/credit/identityCheck/useOTPPageLogic";
import { useCreditLockLogic } from "@/features/credit/lock/useCreditLockLogic";
import { useRefreshScoreLogic } from "@/features/credit/refresh/useRefreshScoreLogic";
import { useCreditScoreLogic } from "@/features/credit/score/useCreditScoreLogic";
import { useCreditLandingLogic } from "@/features/credit/useCreditLandingLogic";
import { useHomeLandingLogic } from "@/features/home/useHomeLandingLogic";
import { useBaseContainerLogic } from "@/features/page/useBaseContainerLogic";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import { displayDate } from "@/utils/dates";
import type { Write } from "./playWrite";
import { agreed } from "./shown";

/** The score of the parent bureau, on the dashboard and on the score tab, and the tab's line with the button. */
async function openScore(subTab: number) {
  const home = await renderLogic(useHomeLandingLogic);
  await home.navigation.blur();
  const tab = await renderLogic(useCreditScoreLogic);
  // The sub-tab is chosen before the state is read below, because the line with the button gets
  // its dates as fixed props and isn't updated later.
  await tab.act((logic) => logic.onSubTabClick(subTab));
  const { dates, showMultipleBureauScore } = tab.logic.creditScoreState;
  const line = await renderLogic(useRefreshScoreLogic, {
    isFromScorePage: true,
    lastUpdateDate: displayDate(dates?.["update-date"]),
    nextUpdateAvailable: displayDate(dates?.["next-update-date"]),
    isCombinationBureauDailySelected: showMultipleBureauScore && subTab === 0,
  });
  const shown = async () => {
    await home.navigation.focus();
    const card = home.logic.dashboardState.dashboardData.find(
      ({ title }) => title === MessageConstants.Dashboard.creditScores,
    );
    await tab.navigation.focus();
    // The dashboard card and the first score on the tab should give the same number, so both are
    // handed to `agreed`.
    return agreed(card?.data[0]?.value, tab.logic.creditScoreState.creditScores[0]?.score);
  };
  return { tap: () => line.logic.handleRefreshButtonTap(), shown };
}
/**
 * The last score counts as the latest, so a refresh has to append its score.
 */
const latestScore = ({ credit }: ReturnType<typeof localBackEnd.account>) => credit.scores.at(-1)?.value;

const openLock = async () => {
  const lock = await renderLogic(useCreditLockLogic);
  return {
    // One switch serves both directions, and the status at the time of the tap decides between
    // locking and unlocking.
    tap: () => lock.logic.onSwitchPress(),
    shown: async () => {
      await lock.navigation.focus();
      return lock.logic.creditLockState.status;
    },
  };
};

/**
 * In the order in which the questions are asked: each answer is looked up only among the options
 * of the question then active.
 */
const rightAnswers = ["Lantern Savings Card", "7 Quarry Lane", "$389", "Fairport"];

/** A try at the identity check begins with its questions and ends with the dialog's card, whose button shows the tabs. */
async function openCheck(name: string, by: "questions" | "passcode") {
  // Resets the check before the tab and the dialog are rendered, so both start from a person who
  // isn't authenticated yet.
  localBackEnd.change(name, { identityCheck: { state: "not authenticated", number: "666010005", by } });
  const tab = await renderLogic(useCreditLandingLogic);
  const openDialog = () =>
    renderLogic(useL3DialogLogic, {
      isFromCreditFlow: true,
      isVQCreditUser: true,
      ssnValue: "666010005",
      dobValue: "",
      l3FlowCompleted: signalEndOfCheck,
    });
  // Reassigned by `begin`, so `told` and `shown` always judge the dialog of the latest try.
  let dialog = await openDialog();
  const hasPassed = () => dialog.logic.l3DialogState.card === "verified";
  return {
    async begin() {
      dialog = await openDialog();
      // Shaped like a route, with the params the dialog passed as the second argument of its last
      // `navigate` call. The next page is then opened just as the dialog would open it.
      return { params: dialog.navigation.navigate.mock.lastCall?.[1] };
    },
    told: () => !hasPassed(),
    async shown() {
      // After a pass, the button on the final card has to be pressed before the tabs are read.
      // Without a pass there is no such card, and the identity tab is expected to remain.
      if (hasPassed()) await dialog.act((logic) => logic.finalModalButtonPress());
      await tab.navigation.focus();
      return tab.logic.tabs.includes("identity") ? "not authenticated" : "AUTHENTICATED";
    },
  };
}

async function openQuestions() {
  // `begin` is kept out of what is returned, as only the page opened here needs it.
  const { begin, ...check } = await openCheck("nora", "questions");
  const openPage = async () => renderLogic(useL3QuestionsLogic, { route: await begin() });
  let page = await openPage();
  return {
    ...check,
    async prepare() {
      // Each try gets a new dialog and a new page, so answers from an earlier try can't linger.
      page = await openPage();
      for (const right of rightAnswers) {
        // Read anew in every round, since each act can render a new state. `isLastQuestion` is
        // taken before the answer is chosen and so belongs to the question being answered.
        const { questionsData, activeIndex, isLastQuestion } = page.logic;
        const options = questionsData[activeIndex]?.options ?? [];
        await page.act((logic) => logic.handleRadioButton(options.findIndex(({ label }) => label === right)));
        // Skipped on the last question, because that press sends the answers and is left to the
        // tap. With four questions this runs three times, and the tap makes the fourth press.
        if (!isLastQuestion) await page.act((logic) => logic.onNextPress());
      }
    },
    tap: () => page.logic.onNextPress(),
  };
}

async function openPasscode() {
  const { begin, ...check } = await openCheck("ivy", "passcode");
  const openPage = async () => renderLogic(useOTPPageLogic, { route: await begin() });
  let page = await openPage();
  return {
    ...check,
    async prepare() {
      page = await openPage();
      // The code is asked for before it is typed, and both happen before the tap, which only
      // submits it.
      await page.act((logic) => logic.handleOTPRequest("text"));
      await page.act((logic) => logic.handleInputCode("12345"));
    },
    tap: () => page.logic.handleSubmitOTP(),
  };
}

export const creditWrites: Write[] = [
  { route: "refreshVQCreditReport", by: "of the daily score", held: latestScore, open: () => openScore(0) },
  { route: "refreshVQCreditReport", by: "of one bureau", as: "maelle", held: latestScore, open: () => openScore(0) },
  { route: "refreshCreditData", as: "otis", held: latestScore, open: () => openScore(0) },
  { route: "lock", held: ({ credit }) => credit.lock, open: openLock },
  {
    route: "unlock",
    held: ({ credit }) => credit.lock,
    open() {
      // Without this the switch could lock the file instead of unlocking it.
      localBackEnd.change("nora", { credit: { lock: "LOCKED" } });
      return openLock();
    },
  },
  { route: "submitAuthQuestionAnswer", held: ({ identityCheck }) => identityCheck.state, open: openQuestions },
  { route: "verifyOTPAuthentication", as: "ivy", held: ({ identityCheck }) => identityCheck.state, open: openPasscode },
  {
    route: "EnrollUserInCSID",
    as: "ivy",
    // Both sides are booleans: whether the account has a number, and whether the app counts the
    // check as completed.
    held: ({ identityCheck }) => identityCheck.number !== "",
    async open() {
      const page = await renderLogic(useBaseContainerLogic);
      return {
        tap: () => page.logic.handleSSNContinueButton({ SSN: "666010005", DOB: "12/31/1990", IsVQUser: false }),
        async shown() {
          // The store is read only after the page has been focused again, so the answer reflects
          // what the app knows on return.
          await page.navigation.focus();
          return AccountStore.isSSNCheckCompleted;
        },
      };
    },
  },
];
