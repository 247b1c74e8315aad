/*
 * Describes the writes that save or delete a breach, complete an action, or move the case of a
 * detected breach along. Most of them start from `openTabs`, which renders the dashboard and three
 * breach tabs, and some go on to a details page through `openBreach`. `held` and `shown` cover
 * saved breaches, completed actions and score together, because a change to one can move the
 * score. The case writes compare a single status instead, read from the list and from the details.
 */
import { breaches, exposedBreaches, safetyScore } from "@/../back-end/seed/breaches";
import { useActionBreachesLogic } from "@/features/breach/actions/useActionBreachesLogic";
import { useActionDetailsLogic } from "@/features/breach/actions/useActionDetailsLogic";
import { type CaseAction, caseSteps } from "@/features/breach/details/footerActions";
import { useBreachDetailsLogic } from "@/features/breach/details/useBreachDetailsLogic";
import { useExposuresLogic } from "@/features/breach/exposures/useExposuresLogic";
import { useIdSafetyScoreLogic } from "@/features/breach/score/useIdSafetyScoreLogic";
import { useHomeLandingLogic } from "@/features/home/useHomeLandingLogic";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { BreachRow } from "@/stores/BreachStore";
import type { Routes } from "@/tables/routes";
import { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import type { Write } from "./playWrite";
import { agreed } from "./shown";

type Account = ReturnType<typeof localBackEnd.account>;

/** The dashboard and the tabs: the saved breaches, how many actions are done, and the score that follows from both. */
async function openTabs() {
  const home = await renderLogic(useHomeLandingLogic);
  // The dashboard is left once the tabs open, so the focus in `shown` counts as coming back to it.
  await home.navigation.blur();
  const tabs = {
    score: await renderLogic(useIdSafetyScoreLogic),
    exposures: await renderLogic(useExposuresLogic),
    actions: await renderLogic(useActionBreachesLogic),
  };
  const shown = async () => {
    // Every page is focused before the first value is read, so that all of them belong to the same
    // moment.
    await home.navigation.focus();
    for (const { navigation } of Object.values(tabs)) await navigation.focus();
    const card = home.logic.dashboardState.dashboardData.find(({ isExposureRadar }) => isExposureRadar);
    return {
      saved: tabs.exposures.logic.breachExposureState.savedBreachList?.map(({ breach_ID }) => breach_ID),
      done: tabs.actions.logic.breachActionState.actionCompletedArray.map(({ action }) => action.id).sort(),
      score: agreed(card?.data[0]?.value, tabs.score.logic.idSafetyScoreState.exposureRadarData.normalizedScore),
    };
  };
  return { ...tabs, shown };
}

/**
 * `completedActions` is copied before sorting, which would otherwise reorder the account itself.
 * The saved ids are sorted on neither side, so their order counts in a comparison.
 */
const held = (account: Account) => ({
  saved: account.exposure.saved,
  done: [...account.exposure.completedActions].sort(),
  score: safetyScore(account),
});

/** The tabs, left for the details of a breach. */
async function openBreach(selectedBreachId: number) {
  // `shown` has to be taken out first: the loop below expects every remaining value to have a
  // `navigation`, and a function has none.
  const { shown, ...tabs } = await openTabs();
  for (const { navigation } of Object.values(tabs)) await navigation.blur();
  const params = { selectedBreachId, selectedBreachName: "", isFromAlertDetail: false };
  return { shown, ...tabs, details: await renderLogic(useBreachDetailsLogic, { route: { params } }) };
}

/**
 * Evaluated at each call, so after a deletion it names the next saved breach, or 0 when none is
 * left.
 */
const savedBreach = () => localBackEnd.account("nora").exposure.saved[0] ?? 0;
const detectedBreach = () => localBackEnd.account("nora").exposure.detected[0] ?? 0;

const alertAbout = ({ alerts }: Account, breach: number) =>
  alerts.find(({ finding }) => finding.kind === "breach" && finding.breachId === breach);
/**
 * The state an alert must be in for each step to be possible: a case can be resolved only once it
 * is open, and reopened only once it is resolved.
 */
const stateBefore = { archive: "new", openCase: "new", resolveCase: "case", reOpenCase: "resolved" } as const;
/**
 * Translates the account's states into the statuses that the pages carry, so `resolveCase` starts
 * from "case", which is read as "NOT_MINE".
 */
const statusOf = { new: "NEW", archived: "MINE", case: "NOT_MINE", resolved: "NOT_MINE_RESOLVED" };

/** Before a step of its case. */
export async function openDetectedBreach(action: CaseAction) {
  const breach = detectedBreach();
  const alert = alertAbout(localBackEnd.account("nora"), breach);
  if (!alert) throw new Error("There is no alert about the breach");
  // Set before the pages are rendered, so that they open with the step still to be taken.
  alert.state = stateBefore[action];
  return { breach, alert, ...(await openBreach(breach)) };
}

export const breachWrites: Write[] = [
  {
    route: "savePremiumBreachesByBreachId",
    held,
    async open() {
      const exposed = exposedBreaches(localBackEnd.account("nora"));
      // Takes the first seeded breach the account isn't exposed to. `includes` compares by
      // identity, so this relies on `exposedBreaches` returning the very objects of `breaches`.
      const { shown, details } = await openBreach(breaches.find((breach) => !exposed.includes(breach))?.id ?? 0);
      return { shown, tap: () => details.logic.handleFooterAction("save") };
    },
  },
  {
    route: "deletePremiumBreachesByBreachId",
    by: "its details",
    held,
    async open() {
      const { shown, details } = await openBreach(savedBreach());
      // The same handler saves or removes, depending on the breach. It removes here because the
      // page was opened on a saved one.
      return { shown, tap: () => details.logic.saveOrRemoveBreach() };
    },
  },
  {
    route: "deletePremiumBreachesByBreachId",
    by: "the list",
    held,
    async open() {
      const { exposures, shown } = await openTabs();
      const [first] = exposures.logic.breachExposureState.savedBreachList ?? [];
      return {
        shown,
        // Deleting from the list takes two steps: this one picks the row, and `deleteSavedBreach`
        // takes no argument, so it depends on that pick. The row is the first one at the time of
        // opening.
        prepare: () => exposures.act((logic) => logic.handleDeleteSaveBreach(first as BreachRow)),
        tap: () => exposures.logic.deleteSavedBreach(),
      };
    },
  },
  {
    route: "createCompletedAction",
    held,
    async open() {
      const { actions, shown } = await openTabs();
      const [first] = actions.logic.breachActionState.actionToDoArray;
      await actions.act((logic) => first && logic.showInfoView(first));
      // The details get exactly the params the tab itself passed on: the second argument of its
      // last `navigate` call. It must be read after `showInfoView`, which makes that call.
      const params = actions.navigation.navigate.mock.lastCall?.[1] as Routes["ActionDetails"];
      await actions.navigation.blur();
      const details = await renderLogic(useActionDetailsLogic, { route: { params } });
      return {
        shown,
        tap: () => details.logic.completeAction(),
        // Only the message of completion counts as good news, so any other alert, or none, gives
        // true.
        told: (alerts) => !alerts.includes(MessageConstants.Breach.actionCompleteText),
      };
    },
  },
  ...(Object.keys(caseSteps) as CaseAction[]).map(
    (action): Write => ({
      route: "updateDetectedBreachStatus",
      by: action,
      // Looks the alert up again in the account it is given, so it reads the state after the step
      // and not the one set before it.
      held: (account) => statusOf[alertAbout(account, detectedBreach())?.state ?? "new"],
      async open() {
        const { breach, details, exposures } = await openDetectedBreach(action);
        return {
          tap: () => details.logic.handleFooterAction(action),
          async shown() {
            // Focuses only the two pages that show this status.
            for (const { navigation } of [details, exposures]) await navigation.focus();
            const rows = exposures.logic.breachExposureState.detectedBreachList ?? [];
            const inList = rows.find(({ breach_ID }) => breach_ID === breach)?.status;
            return agreed(inList, details.logic.breachDetailsState.breachDetails?.alertItemRequest?.[0]?.status);
          },
        };
      },
    }),
  ),
];
