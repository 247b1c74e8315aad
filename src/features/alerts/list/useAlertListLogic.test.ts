import { ConfigService } from "@/config/ConfigService";
import { type AlertItem, AlertStore } from "@/stores/AlertStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { CANCEL_INDEX, useAlertListLogic } from "./useAlertListLogic";

const route = "getAlertsForConsolidatedUser";
const errorText = "Something Went Wrong. Not able to get Alerts.";

const alertOf = (displayName: string, alertStatus = "NEW", more: Partial<AlertItem> = {}) =>
  ({ displayName, alertStatus, alertCategory: "Credit", serviceType: "EWS", ...more }) as AlertItem;
const answerWith = (answer: unknown) => gateway.answers({ [route]: answer });
const breakConnection = () => answerWith(() => Promise.reject(new TypeError("Network request failed")));
const events = () => device.telemetry.events.map(({ name }) => name);

async function openList(isAlert = true) {
  const screen = await renderLogic(useAlertListLogic, { isAlert });
  return {
    screen,
    state: () => screen.logic.alertListPageState,
    rows: () => screen.logic.alertListPageState.objectsToShow.map(({ displayName }) => displayName),
    tap: (...[bucket]: Parameters<typeof screen.logic.handleSubTabTap>) =>
      screen.act((logic) => logic.handleSubTabTap(bucket)),
    choose: (option: string) =>
      screen.act((logic) => logic.handleActionSheetAction(logic.sheetOptions.indexOf(option))),
    comeBack: () => screen.navigation.blur().then(screen.navigation.focus),
  };
}

beforeEach(async () => {
  device.reset();
  await AlertStore.clear();
});

test("each status has its sub-tab or none, and one request serves all four", async () => {
  const news = ["NEW", "VIEWED", "GOOD_ALERT"];
  const archived = ["ARCHIVED", "GOOD_ALERT_MINE"];
  const open = ["OPENCASE", "OPENED", "NOT_MINE"];
  const resolved = ["RESOLVEDCASE", "RESOLVED", "NOT_MINE_RESOLVED"];
  answerWith([...news, ...archived, ...open, ...resolved, "MINE", "READ"].map((status) => alertOf(status, status)));
  const alerts = await openList();
  const cases = await openList(false);
  const shown = [alerts.rows(), cases.rows()];
  await alerts.tap("archived");
  await cases.tap("resolved");
  expect([...shown, alerts.rows(), cases.rows()]).toEqual([news, open, archived, resolved]);
  expect(gateway.requests(route)).toHaveLength(1);
  expect(events()).toEqual(["NewAlertList", "OpenCaseList"]);
});

test("the business edition lists no credit reports, and leaves them in the store", async () => {
  jest.spyOn(ConfigService, "isCorvaneBusinessApp").mockReturnValue(true);
  answerWith([
    alertOf("kept"),
    alertOf("report", "NEW", { serviceType: "BIZCRDRPRT" }),
    alertOf("old report", "ARCHIVED", { serviceType: "BIZCRDRPT_DB" }),
  ]);
  const list = await openList();
  expect(list.rows()).toEqual(["kept"]);
  await list.tap("archived");
  expect(list.state()).toMatchObject({ objectsToShow: [], emptyMessage: "You have no archived alerts." });
  expect(AlertStore.allAlerts).toHaveLength(3);
});

test("each sub-tab keeps its own category, and its options only grow but for All", async () => {
  const breach = alertOf("breach", "NEW", { alertCategory: "Breach" });
  answerWith([alertOf("credit"), breach, alertOf("old", "ARCHIVED")]);
  const list = await openList();
  const { screen } = list;
  expect([list.state().isFilterToBeShown, screen.logic.filterCategory]).toEqual([true, "All"]);

  await list.choose("Breach");
  expect(screen.logic.sheetOptions).toEqual(["Cancel", "Credit", "Breach", "All"]);
  await list.tap("archived");
  expect([list.rows(), list.state().isFilterToBeShown]).toEqual([["old"], false]);
  await list.tap("new");
  await screen.act((logic) => logic.handleActionSheetDisplay());
  await screen.act((logic) => logic.handleActionSheetAction(CANCEL_INDEX));
  expect([list.rows(), list.state().showCategoryActionSheet]).toEqual([["breach"], false]);
  expect(gateway.requests(route)).toHaveLength(1);

  answerWith([alertOf("credit")]);
  await screen.act((logic) => logic.onRefresh());
  expect([list.rows(), screen.logic.filterCategory]).toEqual([[], "Breach"]);
  await list.choose("All");
  expect([list.rows(), screen.logic.sheetOptions]).toEqual([["credit"], ["Cancel", "Credit", "Breach"]]);
  expect(events().filter((name) => name.startsWith("Filter"))).toEqual(["FilterNewAlert"]);
});

test("focus fetches only after an update, and then for both lists at once", async () => {
  answerWith([alertOf("one")]);
  const alerts = await openList();
  const cases = await openList(false);
  AlertStore.isVaultAddressUpdated = true;
  await alerts.comeBack();
  expect(gateway.requests(route)).toHaveLength(1);

  const { promise, resolve } = heldAnswer();
  answerWith(() => promise);
  AlertStore.isAlertDetailUpdated = true;
  await alerts.comeBack();
  await cases.comeBack();
  await alerts.screen.act(() => resolve([alertOf("one", "OPENCASE")]));
  expect([alerts.rows(), cases.rows()]).toEqual([[], ["one"]]);
  expect(gateway.requests(route)).toHaveLength(2);
  expect(AlertStore).toMatchObject({ isAlertDetailUpdated: false, isVaultAddressUpdated: false });
});

test("a slow answer from before an update doesn't undo it", async () => {
  AlertStore.allAlerts = [alertOf("one")];
  const list = await openList();
  const { promise, resolve } = heldAnswer();
  answerWith(() => promise);
  await list.screen.act((logic) => void logic.onRefresh());

  answerWith([alertOf("one", "ARCHIVED")]);
  AlertStore.isAlertDetailUpdated = true;
  await list.comeBack();
  await list.screen.act(() => resolve([alertOf("one")]));
  expect(list.rows()).toEqual([]);
  expect(AlertStore.allAlerts).toMatchObject([{ alertStatus: "ARCHIVED" }]);
});

test("the list follows the dashboard's newer one, and a saved status even when no new list can be had", async () => {
  answerWith([alertOf("one")]);
  const list = await openList();
  const newer = alertOf("newer");
  await list.screen.act(() => {
    AlertStore.allAlerts = [newer, alertOf("one")];
  });
  expect([list.rows(), gateway.requests(route).length]).toEqual([["newer", "one"], 1]);

  breakConnection();
  newer.alertStatus = "ARCHIVED";
  AlertStore.isAlertDetailUpdated = true;
  await list.comeBack();
  expect(list.rows()).toEqual(["one"]);
});

function heldAnswer() {
  let resolve = (_alerts: AlertItem[]) => {};
  const promise = new Promise<AlertItem[]>((give) => {
    resolve = give;
  });
  return { promise, resolve };
}

test("a list that the server marks as failed isn't kept, and is asked for again at the next focus", async () => {
  answerWith([{ hasError: true }, alertOf("sound", "NEW", { createdDate: "12/31/2025" })]);
  const list = await openList();
  expect(list.state()).toMatchObject({ finishedLoading: true, hasError: true, errorText });
  expect(AlertStore.allAlerts).toEqual([]);
  answerWith([alertOf("sound")]);
  await list.comeBack();
  expect([list.state().hasError, list.rows()]).toEqual([false, ["sound"]]);
});

test.each([
  ["a broken connection", breakConnection],
  ["an answer that is no list", () => answerWith({})],
])("after %s no sub-tab claims to be empty, until a pull brings the rows", async (_case, fail) => {
  fail();
  const list = await openList();
  expect(list.state()).toMatchObject({ finishedLoading: true, hasError: false, hasFetchFailed: true });
  await list.tap("archived");
  expect(device.telemetry.errors).toEqual(["Alert List"]);

  answerWith([alertOf("old", "ARCHIVED")]);
  await list.screen.act((logic) => logic.onRefresh());
  expect(list.rows()).toEqual(["old"]);
  await list.tap("new");
  expect(list.state()).toMatchObject({
    emptyMessage: "You have no new alerts.",
    hasFetchFailed: false,
    isRefreshing: false,
  });
});

test("the rows outlive a failed fetch, which is told and tried again", async () => {
  answerWith([alertOf("one")]);
  const list = await openList();
  breakConnection();
  AlertStore.isAlertDetailUpdated = true;
  await list.comeBack();
  expect([list.rows(), list.state().hasFetchFailed]).toEqual([["one"], true]);
  answerWith([alertOf("two")]);
  await list.comeBack();
  expect([list.rows(), list.state().hasFetchFailed]).toEqual([["two"], false]);
});

test("a list on show follows a push message, and a pull of the other list", async () => {
  answerWith([alertOf("one")]);
  const alerts = await openList();
  const cases = await openList(false);
  answerWith([alertOf("two"), alertOf("one")]);
  await alerts.screen.act(() => {
    AlertStore.isAlertDetailUpdated = true;
  });
  expect([alerts.rows(), gateway.requests(route).length]).toEqual([["two", "one"], 2]);

  answerWith([alertOf("two"), alertOf("one", "OPENCASE")]); // on the website
  await alerts.screen.act((logic) => logic.onRefresh());
  expect([alerts.rows(), cases.rows()]).toEqual([["two"], ["one"]]);
});

test("the next user doesn't share a request that was under way at the logout", async () => {
  answerWith(() => new Promise(() => {}));
  await openList();
  await AuthenticationStore.clear();
  answerWith([alertOf("Of the next user")]);
  expect((await openList()).rows()).toEqual(["Of the next user"]);
});
