/*
 * Answers the gateway's alert calls: the list of an account's alerts, the details of chosen ones,
 * and changes to their state. The list joins an alert's ids with commas, the details route splits
 * them again, and both it and the update route look alerts up by single id. Details are shaped by
 * the kind of finding, with breach findings getting an extra block of suggested actions. Changes
 * go through moveAlert, which edits the alert object held by the account, so the next list shows
 * them through statusOf.
 */
import { randomBytes } from "node:crypto";
import {
  flag,
  type GatewayCall,
  type GatewayRoutes,
  given,
  languageId,
  list,
  nullable,
  oneOf,
  optional,
  record,
  text,
  writes,
} from "../route";
import { actionsFor, breaches } from "../seed/breaches";
import { type Account, type Alert, type AlertState, slashed } from "../world";

/** What the lists say of an alert. */
function statusOf({ state, viewed, good }: Alert) {
  // A good alert that is still new reads GOOD_ALERT even after it was viewed, because good is
  // tested before viewed.
  if (state === "new") return good ? "GOOD_ALERT" : viewed ? "VIEWED" : "NEW";
  if (state === "archived") return good ? "GOOD_ALERT_MINE" : "ARCHIVED";
  return state === "case" ? "OPENCASE" : "RESOLVEDCASE";
}

/**
 * Maps the status words of a request to stored states. Several words share one state, and a word
 * without an entry, such as VIEWED, leaves the state as it is.
 */
const stateBehind: Record<string, AlertState> = {
  MINE: "archived",
  ARCHIVED: "archived",
  GOOD_ALERT: "archived",
  NOT_MINE: "case",
  NOT_MINE_RESOLVED: "resolved",
};

/** Takes over what a request says of an alert; whatever is no change of state marks it as read. */
export function moveAlert(alert: Alert, status: string) {
  alert.viewed = true;
  alert.state = stateBehind[status] ?? alert.state;
}

/**
 * An alert can carry several ids, and any one of them finds it; an unknown id gives undefined,
 * which callers must handle.
 */
const findAlert = ({ alerts }: Account, id: string) => alerts.find(({ ids }) => ids.includes(id));

/**
 * The index is the position of the requested id among the alert's ids. Only the "details" kind
 * uses it, to pick one of several detail records: with ids a and b, asking for b gives index 1 and
 * so the second record.
 */
function detailsOf({ account, world, origin }: GatewayCall, { finding }: Alert, index: number) {
  const nothing = { alertItemDetails: {} };
  switch (finding.kind) {
    case "details":
      return { alertItemDetails: finding.details[index] ?? {} };
    case "change":
      return { alertItemDetails: finding.details };
    case "bureau record":
      return {
        ...nothing,
        rawContentUrl: JSON.stringify({ BundleComponents: { BundleComponent: finding.component } }),
      };
    case "credit report": {
      // A credit report is not sent inline. Each call makes a new 24-digit hex handle, registers
      // it in world.personalPages with the account and today's day, and returns an address that
      // ends in it. The entry has to be stored under the same handle that the address carries, or
      // the two would not match.
      const handle = randomBytes(12).toString("hex");
      world.personalPages.set(handle, { account, kind: "credit report", day: world.today });
      const address = `${origin}/personal/${handle}`;
      return { rawContentUrl: address, alertItemDetails: { "Alert Url": address } };
    }
    case "offenders":
      return { ...nothing, sexOffenderAlertItemDetails: finding.offenders };
    case "items":
      return { ...nothing, alertItemDetailsList: finding.items };
    case "lists": {
      const { details, addresses, loans, inquiries } = finding;
      return { alertItemDetails: details, alertItemDetailsListList: { addresses, loans, inquiries } };
    }
    case "breach":
      return { alertItemDetails: { Found: "Records that belong to you" } };
  }
}

/**
 * Gives an empty object when the finding is no breach or its id is not in the breach list, so the
 * caller can spread the result without a check.
 */
function breachIn(account: Account, { finding }: Alert) {
  const breach = finding.kind === "breach" && breaches.find(({ id }) => id === finding.breachId);
  if (!breach) return {};
  // Keeps just the account's actions whose harm is among those of this breach.
  const actionList = actionsFor(account)
    .filter(({ harm }) => breach.harms.includes(harm))
    .map(({ name }) => ({ name }));
  return {
    alertBreachDetails: {
      breachId: breach.id,
      organizationName: breach.organisation,
      score: breach.rating,
      actionList: { actionList },
    },
  };
}

export const alertRoutes: GatewayRoutes = {
  "{edition}:api/alerts/getAlertsForConsolidatedUser": given(
    { statusList: oneOf(null), categoryList: list(text), forActiveServicesOnly: oneOf(false) },
    ({ account }) =>
      account.alerts.map((alert) => ({
        alertID: alert.ids.join(","),
        alertStatus: statusOf(alert),
        serviceType: alert.serviceType,
        alertCategory: alert.category,
        displayName: alert.name,
        createdDate: alert.from === "vendor" ? alert.day : slashed(alert.day),
        isBWDAlert: alert.from === "second brand",
        isMelissaAlert: alert.from === "vendor",
        isChildUser: alert.childEmail !== null,
        ...(alert.from === "second brand" && { bwdAlertType: alert.serviceType }),
        ...(alert.childEmail && { childEmailAddress: alert.childEmail }),
      })),
  ),

  "corvane:api/alerts/getAlertDetails": given(
    {
      AlertData: list(record({ AlertID: text, ServiceType: nullable(text), BWDAlertType: nullable(text) })),
      isChildUser: flag,
      childEmailAddress: text,
      languageIdForMobile: languageId,
    },
    (call, { AlertData }) => {
      // One requested item may hold several ids, so "a,b" and "c" become three lookups and up to
      // three detail entries.
      const wanted = AlertData.flatMap(({ AlertID }) => AlertID.split(","));
      return {
        hasError: false,
        _unifiedAlertDetails: wanted.flatMap((id) => {
          // An id that matches no alert adds nothing to the answer, and hasError stays false.
          const alert = findAlert(call.account, id);
          if (!alert) return [];
          return {
            alertId: id,
            title: alert.name,
            type: alert.finding.kind === "change" ? "Negative data" : "",
            status: statusOf(alert),
            serviceType: alert.serviceType,
            providerItemType:
              alert.finding.kind === "bureau record" ? "Response.VQAlertResponse.Data.Report.Record" : "",
            isOpenCase: alert.canBecomeCase,
            messageContent: {
              tooltip: `We tell you of this because you hold ${alert.category.toLowerCase()} monitoring.`,
              introMessageAlert: `<p>${alert.name}. Please look at the details below.</p>`,
              introMessageOpenCase: "<p>A specialist is working on your case and will call you.</p>",
              introMessageResolvedCase: "<p>This case is resolved. You can open it again.</p>",
              alertHelpContent: { content: alert.help },
            },
            alertDetails: detailsOf(call, alert, alert.ids.indexOf(id)),
            ...breachIn(call.account, alert),
          };
        }),
      };
    },
  ),

  "corvane:api/alerts/updateAlertItem": writes(
    given(
      {
        alertItemRequest: list(
          record({
            isBWDAlert: flag,
            alertId: text,
            status: text,
            serviceType: nullable(text),
            bwdAlertType: optional(text),
            isMelissaAlert: optional(flag),
          }),
        ),
        alertUpdateRequest: optional(
          record({
            isRead: flag,
            isArchived: nullable(flag),
            isOpenCased: nullable(flag),
            isResolved: nullable(flag),
          }),
        ),
        isChildUser: optional(oneOf(false)),
        childEmailAddress: optional(oneOf("")),
      },
      ({ account }, { alertItemRequest }) => {
        // Each alert is looked up once, and the result serves both the moves and the success flag
        // below.
        const found = alertItemRequest.map(({ alertId, status }) => ({ alert: findAlert(account, alertId), status }));
        for (const { alert, status } of found) if (alert) moveAlert(alert, status);
        // Alerts that were found are moved even if another id was unknown; one unknown id is
        // enough to make both flags false. An empty request counts as done.
        const isDone = found.every(({ alert }) => alert);
        return { isIVXSuccess: isDone, isBWDSuccess: isDone };
      },
    ),
  ),
};
