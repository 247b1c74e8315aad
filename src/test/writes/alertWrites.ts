/*
 * Builds one write for each row of a small table of alert changes. For each, `open` puts one alert
 * of nora's account into the state the change starts from, renders both alert lists, leaves them
 * and opens the alert's details, where the change is tapped. `held` reads the outcome from the
 * account and `shown` reads it from the lists, both as the name of a sub-tab, so the two can be
 * compared directly.
 */
import { useAlertDetailLogic } from "@/features/alerts/details/useAlertDetailLogic";
import { useAlertListLogic } from "@/features/alerts/list/useAlertListLogic";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { AlertItem } from "@/stores/AlertStore";
import { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import type { AlertBucket } from "@/utils/alertBuckets";
import type { Write } from "./playWrite";

type Account = ReturnType<typeof localBackEnd.account>;
type State = Account["alerts"][number]["state"];

/**
 * Only "case" is named differently in the lists, where such an alert stands under "open".
 */
const bucketOfState: Record<State, AlertBucket> = {
  new: "new",
  archived: "archived",
  case: "open",
  resolved: "resolved",
};

/** The lists of alerts and of cases, and in which of their sub-tabs an alert stands. */
export async function openAlertLists(alertID: string) {
  const lists = [
    await renderLogic(useAlertListLogic, { isAlert: true }),
    await renderLogic(useAlertListLogic, { isAlert: false }),
  ];
  const rows = (): AlertItem[] => lists.flatMap(({ logic }) => logic.alertListPageState.alerts);
  // Visits all four sub-tabs, not just the expected one, so an alert left behind in its old place
  // shows up too. The first list has "new" and "archived", the second "open" and "resolved". An
  // alert found in both "new" and "open" gives "new,open", one found nowhere gives an empty
  // string, and neither equals a single bucket name.
  const shown = async () => {
    const places: AlertBucket[] = [];
    for (const bucket of ["new", "archived", "open", "resolved"] as const) {
      const list = lists[bucket === "new" || bucket === "archived" ? 0 : 1];
      await list?.navigation.blur();
      await list?.navigation.focus();
      await list?.act((logic) => logic.handleSubTabTap(bucket));
      if (list?.logic.alertListPageState.objectsToShow.some((alert) => alert.alertID === alertID)) places.push(bucket);
    }
    return places.join();
  };
  return { alert: rows().find((alert) => alert.alertID === alertID) as AlertItem, lists, shown };
}

/** One from the service's own systems, which can become a case. */
const isMeant = ({ from, good, canBecomeCase, finding }: Account["alerts"][number]) =>
  from === "own systems" && !good && canBecomeCase && finding.kind === "details";

/**
 * `before` is the state the alert must have for the change to make sense. With `isAsked`, calling
 * the handler only brings up a question, and the tap is the press on its button.
 */
const changes: { by: string; before: State; sent: string; isAsked?: boolean }[] = [
  { by: "archive", before: "new", sent: "MINE" },
  { by: "open a case", before: "new", sent: "NOT_MINE", isAsked: true },
  { by: "resolve the case", before: "case", sent: "NOT_MINE_RESOLVED" },
  { by: "reopen the case", before: "resolved", sent: "NOT_MINE", isAsked: true },
];

export const alertWrites: Write[] = changes.map(({ by, before, sent, isAsked }) => ({
  route: "updateAlertItem",
  by,
  held: ({ alerts }) => bucketOfState[alerts.find(isMeant)?.state ?? "new"],
  async open() {
    const meant = localBackEnd.account("nora").alerts.find(isMeant);
    if (!meant) throw new Error("There is no such alert");
    // Has to come before the lists are rendered, because the alert handed to the details page is
    // picked from the rows they load.
    Object.assign(meant, { state: before, viewed: true });
    const { alert, lists, shown } = await openAlertLists(meant.ids.join());
    for (const { navigation } of lists) await navigation.blur();
    const openDetails = () =>
      renderLogic(useAlertDetailLogic, { route: { params: { selectedAlert: alert, isAlert: true } } });
    let details = await openDetails();
    return {
      shown,
      // A refusal closes the page.
      async prepare() {
        details = await openDetails();
        if (isAsked) await details.act((logic) => logic.handleUpdateAlertAPI(sent));
      },
      // `details` is read when the tap happens, so it is the page that `prepare` opened last.
      tap: () =>
        isAsked ? device.alert.press(MessageConstants.Alerts.openACase) : details.logic.handleUpdateAlertAPI(sent),
    };
  },
}));
