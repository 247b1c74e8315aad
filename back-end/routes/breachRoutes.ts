/*
 * Answers the calls about data breaches: the account's score, lists of detected, saved and
 * searched breaches, and the actions that help against them. The breach list is shared seed data,
 * while account.exposure holds what differs by account, as ids of detected and saved breaches and
 * of completed actions. A breach's status is not stored with it but read from the alert about it,
 * so a change of status goes through moveAlert and shows up in the alert routes too.
 */
import {
  type GatewayRoutes,
  given,
  list,
  number,
  oneOf,
  optional,
  record,
  routeText,
  text,
  textOrNumber,
  writes,
} from "../route";
import { actionsFor, type Breach, breachDay, breaches, exposedBreaches, harms, safetyScore } from "../seed/breaches";
import type { Account, AlertState } from "../world";
import { moveAlert } from "./alertRoutes";

/** The breach pages name the states in words of their own. */
const statusFor: Record<AlertState, string> = {
  new: "NEW",
  archived: "MINE",
  case: "NOT_MINE",
  resolved: "NOT_MINE_RESOLVED",
};

/**
 * Returns the first alert whose finding names this breach, or undefined; a breach can be detected
 * or saved without having one.
 */
const alertAbout = ({ alerts }: Account, breachId: number) =>
  alerts.find(({ finding }) => finding.kind === "breach" && finding.breachId === breachId);

/**
 * Without an alert the result is an empty object, so spreading it leaves status out of the answer
 * altogether.
 */
const statusIn = (account: Account, { id }: Breach) => {
  const alert = alertAbout(account, id);
  return alert ? { status: statusFor[alert.state] } : {};
};

/**
 * Ids may arrive as numbers or text, so both sides are compared as text: "12" and 12 each match
 * breach 12.
 */
const isOneOf = (ids: (string | number)[]) => {
  const texts = ids.map(String);
  return (id: number) => texts.includes(`${id}`);
};

const breachList = { BreachIDs: list(textOrNumber), Source: oneOf(1) };
/**
 * One object shared by all the writes below that succeed, so no handler may alter it.
 */
const done = { isSuccess: true, errors: [] };

export const breachRoutes: GatewayRoutes = {
  "corvane:api/exposurelens/getBreachSummaryDetails": routeText(({ account }) => ({
    customerBreachScore: safetyScore(account),
    isDetectedBreachAvailable: account.exposure.detected.length > 0,
  })),

  "corvane:api/exposurelens/getScoreAndFactors": routeText(({ account }) => {
    // Risks are listed in the order of harms, each once, if at least one exposed breach can lead
    // to it. Completed actions are counted among the actions for this account, so the count can't
    // exceed totalActions even if older ids remain stored.
    const exposed = exposedBreaches(account);
    const actions = actionsFor(account);
    return {
      body: {
        normalizedScore: safetyScore(account),
        totalNumberOfBreaches: exposed.length,
        topIdentityRisks: harms
          .filter(({ id }) => exposed.some((breach) => breach.harms.includes(id)))
          .map(({ id, name }) => ({ id, name })),
        numberOfActionsCompleted: actions.filter(({ id }) => account.exposure.completedActions.includes(id)).length,
        totalActions: actions.length,
      },
    };
  }),

  "corvane:api/exposurelens/getDetectedBreaches": routeText(({ account, world }) => ({
    detectedBreachDetailsList: breaches
      .filter(({ id }) => account.exposure.detected.includes(id))
      .map((breach) => ({
        breachId: breach.id,
        organization: breach.organisation,
        breachDate: breachDay(breach, world.today),
        score: breach.rating,
        ...statusIn(account, breach),
      })),
  })),

  "corvane:api/exposurelens/getSavedBreaches": routeText(({ account, world }) => ({
    savedBreachesList: breaches
      .filter(({ id }) => account.exposure.saved.includes(id))
      .map((breach) => ({
        breachId: breach.id,
        organization: breach.organisation,
        breachDate: breachDay(breach, world.today),
        score: breach.rating,
      })),
  })),

  "corvane:api/exposurelens/getPremiumSearchBreachesByName": given({ name: text }, ({ account, world }, { name }) => ({
    body: breaches
      .filter(({ organisation }) => organisation.toLowerCase().includes(name.trim().toLowerCase()))
      .map((breach) => ({
        breach_ID: breach.id,
        organization: breach.organisation,
        date_Of_Breach: breachDay(breach, world.today),
        score: breach.rating,
        status: statusIn(account, breach).status ?? "",
      })),
  })),

  "corvane:api/exposurelens/getPremiumBreachesById": given({ id: optional(text) }, ({ account, world }, { id }) => {
    // The id is optional, and a missing one matches no breach, so it ends in hasError just as an
    // unknown id does.
    const breach = breaches.find((one) => `${one.id}` === id);
    if (!breach) return { hasError: true };
    const alert = alertAbout(account, breach.id);
    return {
      hasError: false,
      body: {
        breachID: breach.id,
        organizationName: breach.organisation,
        dateOfBreach: breachDay(breach, world.today),
        score: breach.rating,
        harmList: harms
          .filter((harm) => breach.harms.includes(harm.id))
          .map((harm) => ({ id: harm.id, name: harm.name, popup: harm.explanation })),
        credentialList: breach.exposed,
        inSavedBreachList: account.exposure.saved.includes(breach.id),
        inDetectedBreachList: account.exposure.detected.includes(breach.id),
      },
      ...(alert && {
        alertItemRequest: [
          { alertId: alert.ids.join(","), serviceType: alert.serviceType, status: statusFor[alert.state] },
        ],
      }),
    };
  }),

  "corvane:api/exposurelens/savePremiumBreachesByBreachId": writes(
    given(breachList, ({ account: { exposure } }, { BreachIDs }) => {
      const isMeant = isOneOf(BreachIDs);
      // Rebuilding from the breach list keeps its order and drops duplicates and unknown ids. With
      // breaches 1, 2 and 3, saved 3 and a request for "1" and 99, the result is 1 and 3.
      exposure.saved = breaches.map(({ id }) => id).filter((id) => exposure.saved.includes(id) || isMeant(id));
      return done;
    }),
  ),

  "corvane:api/exposurelens/deletePremiumBreachesByBreachId": writes(
    given(breachList, ({ account: { exposure } }, { BreachIDs }) => {
      const isMeant = isOneOf(BreachIDs);
      // Ids that aren't saved are ignored, so deleting twice gives the same result and still
      // answers with success.
      exposure.saved = exposure.saved.filter((id) => !isMeant(id));
      return done;
    }),
  ),

  "corvane:api/exposurelens/updateDetectedBreachStatus": writes(
    given(
      {
        alertItemRequest: list(
          record({ alertId: text, serviceType: text, status: oneOf("MINE", "NOT_MINE", "NOT_MINE_RESOLVED") }),
        ),
        breachId: textOrNumber,
        breachStatus: oneOf("ARCHIVE", "OPEN-CASE", "OPEN-CASE-RESOLVED", "RE-OPEN-CASE"),
      },
      ({ account }, { alertItemRequest, breachId }) => {
        // The alert is found by the breach, not by the alertId sent with the request. The new
        // state comes from the first item's status; breachStatus must be one of the accepted words
        // but is not used here.
        const alert = alertAbout(account, Number(breachId));
        const status = alertItemRequest[0]?.status;
        if (!alert || !status) return { isSuccess: false, errors: ["There is no alert about this breach."] };
        // Also marks the alert as read. NOT_MINE, for example, turns the state into case, and the
        // breach lists then show NOT_MINE again.
        moveAlert(alert, status);
        return done;
      },
    ),
  ),

  "corvane:api/exposurelens/getfiActionToDoList": routeText(({ account }) => {
    // Completion is kept as a list of action ids, from which both the open count and each action's
    // localcompleted are worked out; the latter is the text "true" or null, not a boolean.
    const isCompleted = (id: number) => account.exposure.completedActions.includes(id);
    const actions = actionsFor(account);
    return {
      totalOpenActionsCount: actions.filter(({ id }) => !isCompleted(id)).length,
      body: {
        fiActionTodos: actions.map(({ id, name, description, whatToDo, resources }) => ({
          action: {
            id,
            name,
            localcompleted: isCompleted(id) ? "true" : null,
            content: { description, takeAction: whatToDo, additionalResource: resources },
          },
          options: [{ fiActionQueueId: 9000 + id }],
        })),
      },
    };
  }),

  "corvane:api/exposurelens/createCompletedAction": writes(
    given({ fiActionQueueId: list(number), id: number, name: text }, ({ account: { exposure } }, { id }) => {
      // The Set makes repeated calls harmless, as an action already completed isn't added again.
      // The id recorded is that of the action, not the queue id, which the to-do list forms as
      // 9000 plus the action's id.
      exposure.completedActions = [...new Set([...exposure.completedActions, id])];
      return done;
    }),
  ),
};
