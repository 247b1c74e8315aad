/*
 * Drives the logic of the alert details page: loading and revealing entries, the identity steps
 * that hold back some alerts, and changes of status. openAlert renders the hook with the alert in
 * its route; the tests then act on screen.logic and look at the requests that reached the gateway,
 * the telemetry, the dialogs and the navigation. Stores, gateway and device are shared, so
 * beforeEach resets them, and an answer has to be set before the step that asks for it.
 */
import { ConfigService } from "@/config/ConfigService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import { type AlertItem, AlertStore } from "@/stores/AlertStore";
import { CreditStore } from "@/stores/CreditStore";
import { clearAll } from "@/stores/PersistedValue";
import type { PageProps } from "@/tables/routes";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { CreditUtils } from "@/utils/CreditUtils";
import { useAlertDetailLogic } from "./useAlertDetailLogic";

/**
 * A function, so that the promise is rejected only when the request is made and not while the
 * tests are being set up.
 */
const brokenConnection = () => Promise.reject(new TypeError("Network request failed"));
const detailsOf = (...entries: object[]) => ({ hasError: false, _unifiedAlertDetails: entries });
const events = () => device.telemetry.events.map(({ name }) => name);
const messages = () => device.alert.open.map(({ message }) => message);
/**
 * One status for each request, so the length of the list also tells how many updates were sent.
 */
const sentStatuses = () =>
  (gateway.requests("updateAlertItem") as { alertItemRequest: { status: string }[] }[]).map(
    ({ alertItemRequest }) => alertItemRequest[0]?.status,
  );

/**
 * The default status is VIEWED, with which opening sends no update. The alert is returned as well,
 * because the page changes this very object and the tests look at its status afterwards.
 */
async function openAlert(given: Partial<AlertItem> = {}) {
  const selectedAlert = { alertID: "1", alertStatus: "VIEWED", serviceType: "SVC-INTMON", ...given } as AlertItem;
  const screen = await renderLogic<ReturnType<typeof useAlertDetailLogic>, PageProps<"AlertDetails">>(
    useAlertDetailLogic,
    { route: { params: { selectedAlert, isAlert: true } } },
  );
  // state is a function because a value taken once would stay old after the next step.
  return { screen, selectedAlert, state: () => screen.logic.alertDetailPageState };
}

beforeEach(async () => {
  device.reset();
  // Pauses end at once, so no test has to sit through them.
  device.clock.pause = async () => {};
  await clearAll(AccountStore, AlertStore, CreditStore);
  // A later call replaces only the answers it names: the identity tests set just the status and
  // still load "Found".
  gateway.answers({ getAlertDetails: detailsOf({ title: "Found" }), updateAlertItem: { isIVXSuccess: true } });
});

describe("loading", () => {
  const { error } = MessageConstants.Common;
  const { detailsFetchIssueErrorText } = MessageConstants.Alerts;
  const unreadable = {
    providerItemType: "Response.VQAlertResponse.Data.Report.Record",
    alertDetails: { rawContentUrl: "<xml/>" },
  };

  // Each failure tells the user, but only a lost connection and a record that can't be read are
  // recorded in the telemetry. An answer that reports an error itself gets the general text.
  test.each([
    [{ hasError: true }, error, []],
    [{}, detailsFetchIssueErrorText, []],
    [brokenConnection, detailsFetchIssueErrorText, ["Get Alert Details"]],
    [detailsOf(unreadable), detailsFetchIssueErrorText, ["Get Alert Details"]],
  ])("that fails with %j leaves the alert unread, until the next visit", async (answer, errorText, recorded) => {
    gateway.answers({ getAlertDetails: answer });
    const { screen, state } = await openAlert({ alertStatus: "NEW" });
    expect(state()).toMatchObject({ finishedLoading: true, hasError: true, errorText });
    // A new alert may count as read only once its details are there, so no update has gone out
    // yet.
    expect([device.telemetry.errors, sentStatuses()]).toEqual([recorded, []]);

    gateway.answers({ getAlertDetails: detailsOf({ title: "Found" }) });
    await screen.navigation.focus();
    // The second visit finds the details loaded. That makes two requests in all, the failed one
    // and its repeat, and a single update that marks the alert as read.
    await screen.navigation.focus();
    expect(state()).toMatchObject({ finishedLoading: true, hasError: false });
    expect([gateway.requests("getAlertDetails"), sentStatuses()]).toMatchObject([{ length: 2 }, { length: 1 }]);
  });

  // Gives the indexes as a list in one text: ids(3) is "0,1,2".
  const ids = (count: number) => Array.from({ length: count }, (_id, index) => index).join(",");
  const offenders = { alertDetails: { sexOffenderAlertItemDetails: Array(23).fill({ Name: "A" }) } };
  // The offset moves in full tens and may pass the count: 25 ids end at 30. In the last case the
  // 23 offenders count and not the 40 ids, which would lead on to 40.
  test.each([
    ["25 ids", { alertID: ids(25) }, [10, 20, 30]],
    ["10 ids", { alertID: ids(10) }, [10]],
    ["23 offenders", { serviceType: "SEXOFF-FWD" }, [10, 20, 30]],
    ["23 offenders under 40 ids", { serviceType: "SEXOFF-FWD", alertID: ids(40) }, [10, 20, 30]],
  ])("of %s is one request, revealed ten at a time", async (_case, alert, expected) => {
    gateway.answers({ getAlertDetails: detailsOf(offenders) });
    const { screen, state } = await openAlert(alert);
    const offsets = [state().offset];
    // The limit ends the loop if showLoadMore stays true, so that a fault gives a wrong list
    // instead of a test that hangs.
    while (screen.logic.showLoadMore && offsets.length < 9) {
      await screen.act((logic) => logic.loadMoreAlertResults());
      offsets.push(state().offset);
    }
    expect(offsets).toEqual(expected);
    // Further steps only reveal what came with the first answer.
    expect(gateway.requests("getAlertDetails")).toHaveLength(1);
  });

  test("marks a new alert alone as read, and changes nothing on the phone", async () => {
    // Opened first to show that a good alert sends nothing; the one update expected below belongs
    // to the new alert.
    await openAlert({ alertStatus: "GOOD_ALERT" });
    const { screen, selectedAlert } = await openAlert({ alertStatus: "NEW" });
    // Leaving and coming back must not mark the alert a second time.
    await screen.navigation.blur().then(screen.navigation.focus);
    expect([sentStatuses(), events()]).toEqual([["NEW"], ["ReadAlert"]]);
    expect([selectedAlert.alertStatus, AlertStore.isAlertDetailUpdated]).toEqual(["NEW", false]);
  });

  test("leaves an alert unread that was closed before it was there", async () => {
    // The request puts its resolve function in here, which lets the test deliver the answer after
    // the page has closed.
    let arrive = () => {};
    gateway.answers({ getAlertDetails: () => new Promise((resolve) => (arrive = () => resolve(detailsOf({})))) });
    const { screen } = await openAlert({ alertStatus: "NEW" });
    screen.unmount();
    await screen.act(() => arrive());
    expect(sentStatuses()).toEqual([]);
  });

  test("knows an expired credit alert only in a consumer's own brand", async () => {
    gateway.answers({ getAlertDetails: detailsOf({ serviceType: "ssn-trace", alertDetails: { rawContentUrl: "" } }) });
    // Opens the page afresh for each case, so that the brand set just before counts.
    const isExpired = async () => (await openAlert()).state().alertDetail?.isExpiredCreditAlert;
    expect(await isExpired()).toBe(true);
    const isBwdUser = jest.spyOn(AccountStore, "isBwdUserLoggedIn").mockResolvedValue(true);
    expect(await isExpired()).toBe(false);
    // Taken back here so that the last case depends on the business app alone.
    isBwdUser.mockRestore();
    jest.spyOn(ConfigService, "isCorvaneBusinessApp").mockReturnValue(true);
    expect(await isExpired()).toBe(false);
  });
});

describe("the identity gate", () => {
  const status = "validateAuthentication";
  const creditAlert = { serviceType: "CRDALRT" };

  test("asks for the status, then for the number, then the questions, and only then loads", async () => {
    gateway.answers({ [status]: { "auth-status": "PENDING" } });
    await openAlert(creditAlert);
    // Makes the step for the number due, ahead of the questions.
    AccountStore.isSSNCheckCompleted = false;
    // The second opening learns nothing from its own answer, yet the questions still follow the
    // number: what the first answer said keeps counting.
    gateway.answers({ [status]: {} }); // no news
    const { screen, state } = await openAlert(creditAlert);
    expect(gateway.requests(status)).toHaveLength(2);
    expect(screen.logic.identitySteps).toMatchObject({ showSSNFlow: true, showL3Flow: false });
    await screen.act((logic) => logic.identitySteps.SSNFlowCompleted?.());
    expect(screen.logic.identitySteps).toMatchObject({ showSSNFlow: false, showL3Flow: true });
    // The number alone doesn't open the gate; no details are requested before the questions are
    // passed too.
    expect(gateway.requests("getAlertDetails")).toEqual([]);

    await screen.act((logic) => logic.identitySteps.l3FlowCompleted());
    expect(screen.logic.identitySteps).toMatchObject({ showSSNFlow: false, showL3Flow: false });
    // Passing the steps also marks the credit tab for a reload.
    expect([state().alertDetail?.entry.title, CreditStore.isCreditTabNeedsToReload]).toEqual(["Found", true]);
  });

  describe("with the questions due", () => {
    beforeEach(() => {
      // Sets the stores directly instead of playing the earlier steps: the number is done and the
      // questions are due.
      Object.assign(AccountStore, { isValidAuthApiCalled: true, isSSNCheckCompleted: true });
      AlertStore.isL3FlowRequiredForAlerts = true;
    });

    test("lets other alerts pass, starts the second brand at the number, and goes back when a step isn't passed", async () => {
      expect((await openAlert({ serviceType: "ssn-trace" })).state().finishedLoading).toBe(true);
      const second = await openAlert({ serviceType: "EWS", isBWDAlert: true });
      // The store has the number as checked, and the second brand begins with it all the same.
      expect(second.screen.logic.identitySteps.showSSNFlow).toBe(true);
      await second.screen.act((logic) => logic.identitySteps.SSNFlowFailed?.());
      expect(second.screen.navigation.goBack).toHaveBeenCalledTimes(1);
      const { screen } = await openAlert(creditAlert);
      await screen.act((logic) => logic.identitySteps.dismissL3Flow());
      expect(screen.navigation.goBack).toHaveBeenCalledTimes(1);
    });

    test("doesn't wait in the business edition for a number that nobody asks for", async () => {
      jest.spyOn(ConfigService, "isCorvaneBusinessApp").mockReturnValue(true);
      AccountStore.isSSNCheckCompleted = false;
      const errorText = MessageConstants.Alerts.detailsFetchIssueErrorText;
      // The error shows that the page came to a result instead of waiting for the unchecked
      // number.
      expect((await openAlert(creditAlert)).state()).toMatchObject({ hasError: true, errorText });
    });
  });

  describe("whose state isn't known", () => {
    const error = { finishedLoading: true, hasError: true, errorText: MessageConstants.Common.error };

    // Not knowing counts as not passed: the page shows an error and requests no details, whether
    // the connection failed or the answer lacks the status.
    test.each([
      ["can't be had", brokenConnection],
      ["is missing in the answer", {}],
    ])("stays shut when it %s, and opens once any page has learnt it", async (_how, answer) => {
      gateway.answers({ [status]: answer });
      const { screen, state } = await openAlert(creditAlert);
      expect([state(), gateway.requests("getAlertDetails")]).toMatchObject([error, []]);
      // Hands in the status the way another page would. The open page has to react by itself,
      // without a new visit.
      await screen.act(() => CreditUtils.handleAuthenticateResponse({ "auth-status": "AUTHENTICATED" }));
      expect(state().alertDetail?.entry.title).toBe("Found");
    });

    test("says so when it is late, and opens with the answer", async () => {
      // Timers stand still until the test moves them, so the ten seconds pass at once;
      // setImmediate stays real.
      jest.useFakeTimers({ doNotFake: ["setImmediate"] });
      let arrive = (_answer: object) => {};
      gateway.answers({ [status]: () => new Promise((resolve) => (arrive = resolve)) });
      const { screen, state } = await openAlert(creditAlert);
      expect(state().finishedLoading).toBe(false);
      // By now the page has given up waiting and shows the error, but it must still take the late
      // answer that follows.
      await screen.act(() => jest.advanceTimersByTime(10_000));
      expect([state(), gateway.requests("getAlertDetails")]).toMatchObject([error, []]);
      await screen.act(() => arrive({ "auth-status": "AUTHENTICATED" }));
      expect(state().alertDetail?.entry.title).toBe("Found");
      jest.useRealTimers();
    });

    test("doesn't wait for its own answer once another page has one", async () => {
      // This promise never settles, so the page can open only through what the other page learnt.
      gateway.answers({ [status]: () => new Promise(() => {}) });
      const { screen, state } = await openAlert(creditAlert);
      expect(state().finishedLoading).toBe(false);
      await screen.act(() => CreditUtils.handleAuthenticateResponse({ "auth-status": "AUTHENTICATED" }));
      expect(state().alertDetail?.entry.title).toBe("Found");
    });
  });
});

describe("a change of status", () => {
  // What is sent and what the alert then holds can differ: MINE is sent and ARCHIVED is kept,
  // NOT_MINE_RESOLVED becomes RESOLVEDCASE. The good alert logs no event.
  test.each([
    ["MINE", "ARCHIVED", ["ArchivedAlert"]],
    ["NOT_MINE_RESOLVED", "RESOLVEDCASE", ["ResolveCase"]],
    ["GOOD_ALERT", "GOOD_ALERT_MINE", []],
  ])("to %s is sent once and leaves the alert %s", async (status, kept, logged) => {
    const { screen, selectedAlert } = await openAlert();
    // Both calls start before an answer is in, like a double tap, and only one request may go out.
    await screen.act((logic) => Promise.all([logic.handleUpdateAlertAPI(status), logic.handleUpdateAlertAPI(status)]));
    expect([sentStatuses(), selectedAlert.alertStatus, events()]).toEqual([[status], kept, logged]);
    expect(AlertStore.isAlertDetailUpdated).toBe(true);
    expect(screen.navigation.goBack).toHaveBeenCalledTimes(1);
  });

  // After a refusal the page goes back and records nothing; after a lost connection it stays open
  // and the error is recorded. Either way the alert is VIEWED again and the user gets one message.
  test.each([
    ["refused", {}, 1, []],
    ["lost", brokenConnection, 0, ["Alert List"]],
  ])("that is %s is taken back and told", async (_case, answer, stepsBack, recorded) => {
    const { screen, selectedAlert } = await openAlert();
    gateway.answers({ updateAlertItem: answer, getAlertsForConsolidatedUser: [selectedAlert] });
    await screen.act((logic) => logic.handleUpdateAlertAPI("MINE"));
    expect([selectedAlert.alertStatus, screen.logic.loaderVisible, events()]).toEqual(["VIEWED", false, []]);
    expect([messages(), device.telemetry.errors]).toEqual([[MessageConstants.Common.error], recorded]);
    expect(screen.navigation.goBack).toHaveBeenCalledTimes(stepsBack);
  });

  test("is kept in the record of the newest list", async () => {
    const { screen, selectedAlert } = await openAlert({ alertID: "2" });
    // A copy with the same id and service, as in a list that arrives while the page is open. The
    // other record shares only the id and must stay VIEWED, so the id alone isn't enough to find
    // the right one.
    const newer = { ...selectedAlert };
    const ofAnotherService = { ...selectedAlert, serviceType: "SEXOFF" };
    await screen.act(() => {
      AlertStore.allAlerts = [ofAnotherService, newer];
    });
    await screen.act((logic) => logic.handleUpdateAlertAPI("MINE"));
    expect([ofAnotherService.alertStatus, newer.alertStatus]).toEqual(["VIEWED", "ARCHIVED"]);
  });

  test("into a case is only a call for the second brand", async () => {
    AccountStore.partnerPhone = "8005550100";
    const open = jest.spyOn(device.links, "open");
    const { screen } = await openAlert({ isBWDAlert: true });
    await screen.act((logic) => logic.handleUpdateAlertAPI("NOT_MINE"));
    // The call starts only from the dialog, and no status is sent, neither before nor after it.
    await screen.act(() => device.alert.press("Call"));
    expect([open.mock.calls, sentStatuses()]).toEqual([[["tel:8005550100"]], []]);
  });
});

test("the links lead nowhere for who hasn't the feature", async () => {
  const { screen } = await openAlert();
  await screen.act((logic) => [logic.handleCreditLockLinkPress(), logic.handleMXTransactionsLinkPress()]);
  expect(screen.navigation.navigate).not.toHaveBeenCalled();
  // The flags in the store must stay unset as well, not just the navigation unused.
  expect(AlertStore).toMatchObject({ isCreditLockFromAlert: false, isMXTransactionsFromAlert: false });
});
