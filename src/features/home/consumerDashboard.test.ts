/*
 * Runs the whole home landing logic against a fake gateway and checks which cards show, in what
 * order, and how often each route is asked. Every test starts from a fresh sign-in with the same
 * sections and answers, then overrides just the routes it is about. Time is driven by Jest's fake
 * timers, and leaving and returning by blur and focus events. Store flags and `markChange` stand
 * for things that happen elsewhere in the app and make a card stale.
 */
import { act } from "@testing-library/react-native";
import { backButton } from "@/platform/backButton.web";
import { os } from "@/platform/os";
import { telemetry } from "@/platform/telemetry";
import { NotificationManager } from "@/services/NotificationManager";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { BreachStore } from "@/stores/BreachStore";
import { CreditStore } from "@/stores/CreditStore";
import { TransactionStore } from "@/stores/TransactionStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { setAccount, setSections, signInAfresh } from "@/test/signedInAccount";
import { markChange } from "@/utils/changes";
import { longestWait, useCardPreload } from "./cards/useDashboardCards";
import { useHomeLandingLogic } from "./useHomeLandingLogic";

/**
 * The index is taken before anything is left out, so a bureau keeps its own abbreviation: "734",
 * "", "728" become B0, B1 and B2, and the card reads "734 B0, 728 B2".
 */
const scores = (...values: string[]) => ({
  scores: values.map((value, index) => ({ "risk-score": value, abbreviation: `B${index}` })),
});
/**
 * The keys are route names, and `requestCounts` reports in their order, so moving one changes the
 * meaning of every list of counts below. Of the five alerts the card counts three. The two counts
 * for May 2026, a number and a string, give 8 and not 12: they aren't added up.
 */
const answers = {
  getAlertsForConsolidatedUser: ["NEW", "VIEWED", "GOOD_ALERT", "GOOD_ALERT_MINE", "ARCHIVED"].map((alertStatus) => ({
    alertStatus,
  })),
  getCreditScoreData: scores("734", "", "728"),
  getBreachSummaryDetails: { customerBreachScore: 72, isDetectedBreachAvailable: true },
  stats: { data: [4, "8"].map((count) => ({ "regular-transactions": count, month: "May", year: 2026 })) },
  GetRSSFeedDetails: [{ title: "News" }],
};
const sections = {
  showEducationCenter: true,
  credit: { showCreditScore: true, showCreditReport: true, isVQ: true },
  breach: { showExposureRadar: true, isExposureLensServiceActive: true },
  financial: { showMX: true },
};
/**
 * What the default answers lead to, in screen order. Only comparisons of entries or keys check
 * that order; `toEqual` on the object itself ignores it.
 */
const allCards = {
  ALERTS: "3",
  "CREDIT SCORES": "734 B0, 728 B2",
  "ID SAFETY SCORE": "72 Slightly Protected (72 out of 100)",
  TRANSACTIONS: "8 in May 2026",
  "EDUCATION CENTER": "0 Learn about breach news and identity protection strategies.",
};

beforeEach(async () => {
  await signInAfresh();
  await setSections(sections);
  gateway.answers({ ...answers, validateAuthentication: { "auth-status": "AUTHENTICATED" } });
});

async function open() {
  const screen = await renderLogic(useHomeLandingLogic);
  // A function and not a value, since `screen.logic` changes with each render. The trim takes off
  // the blank that an empty label leaves, as in "3".
  const cards = (): Record<string, string> =>
    Object.fromEntries(
      screen.logic.dashboardState.dashboardData.map(({ title, data }) => [
        title,
        data.map(({ value, labelText }) => `${value} ${labelText}`.trim()).join(", "),
      ]),
    );
  const comeBack = async () => {
    await screen.navigation.blur();
    await screen.navigation.focus();
  };
  return { screen, cards, comeBack };
}
/**
 * One count per key of `answers`: alerts, scores, breach summary, transactions, news.
 */
const requestCounts = () => Object.keys(answers).map((route) => gateway.requests(route).length);
/**
 * A function, so that the rejected promise comes into being only when the route is asked; one made
 * up front would count as an unhandled rejection.
 */
const broken = () => Promise.reject(new TypeError("Network request failed"));

test("the cards are fetched once; pull to refresh renews all but the news and the banner", async () => {
  const { screen, cards, comeBack } = await open();
  // Entries are compared here to pin the order of the cards as well.
  expect(Object.entries(cards())).toEqual(Object.entries(allCards));
  await comeBack();
  expect(cards()).toEqual(allCards);
  expect(requestCounts()).toEqual([1, 1, 1, 1, 1]);

  // Each of these flags makes one card stale, so the next visit repeats those two requests alone:
  // 1, 1, 2, 2, 1.
  BreachStore.dashboardBreachApiCall = true;
  TransactionStore.updateDashboardStats = true;
  await comeBack();
  expect(requestCounts()).toEqual([1, 1, 2, 2, 1]);

  // A refresh adds one request to each of the first four routes, whatever the flags say, and none
  // to the news: 2, 2, 3, 3, 1.
  await screen.act((logic) => logic.onRefresh());
  expect(requestCounts()).toEqual([2, 2, 3, 3, 1]);
  expect(screen.logic.isRefreshing).toBe(false);
  for (const once of ["getAlertMessageBanner", "validateAuthentication"])
    expect(gateway.requests(once)).toHaveLength(1);
  expect(telemetry.errors).toEqual([]);
});

// Each row holds a route, its answer, the cards that differ from `allCards` and the label expected
// in telemetry. `undefined` for a card means that it is missing, as `toEqual` treats both alike. A
// card can read "-1" without a report: an empty `data` list does that, while a missing one is
// reported too.
test.each([
  ["getAlertsForConsolidatedUser", broken, { ALERTS: "-1" }, "Dashboard Alerts"],
  ["getAlertsForConsolidatedUser", {}, { ALERTS: "-1" }, "Dashboard Alerts"],
  ["validateAuthentication", broken, { "CREDIT SCORES": undefined }, "Dashboard Credit"],
  ["getCreditScoreData", broken, { "CREDIT SCORES": undefined }, "Dashboard Credit VQ"],
  ["getCreditScoreData", {}, { "CREDIT SCORES": undefined }, undefined],
  ["getBreachSummaryDetails", broken, { "ID SAFETY SCORE": "-1 Look up public breaches" }, "Dashboard ExposureRadar"],
  ["getBreachSummaryDetails", null, { "ID SAFETY SCORE": "0 Look up public breaches" }, undefined],
  ["getBreachSummaryDetails", {}, { "ID SAFETY SCORE": undefined }, undefined],
  ["getBreachSummaryDetails", { customerBreachScore: 0 }, { "ID SAFETY SCORE": undefined }, undefined],
  ["getBreachSummaryDetails", { customerBreachScore: 100 }, { "ID SAFETY SCORE": "0 No detected breaches" }, undefined],
  ["stats", broken, { TRANSACTIONS: "-1" }, "Dashboard MX Transaction"],
  ["stats", {}, { TRANSACTIONS: "-1" }, "Dashboard MX Transaction"],
  ["stats", { data: [] }, { TRANSACTIONS: "-1" }, undefined],
  ["GetRSSFeedDetails", {}, { "EDUCATION CENTER": undefined }, "Dashboard Education"],
  ["GetRSSFeedDetails", [], { "EDUCATION CENTER": undefined }, undefined],
  ["getAlertMessageBanner", broken, {}, "Dashboard Alerts"],
])("%s answering %j changes its own card alone", async (route, answer, changed, label) => {
  gateway.answers({ [route]: answer });
  const { cards } = await open();
  // The spread replaces the changed cards only, so a failure that spilled over to another card
  // would show up here.
  expect(cards()).toEqual({ ...allCards, ...changed });
  expect(telemetry.errors).toEqual(label ? [label] : []);
});

test("a route that hangs holds the other cards back for a moment only, and its card takes its place later", async () => {
  // Does nothing until the route is asked; then the promise's own `resolve` takes its place, and
  // the test decides when the answer comes.
  let answer = (_alerts: object[]) => {};
  gateway.answers({ getAlertsForConsolidatedUser: () => new Promise((resolve) => (answer = resolve)) });
  const { screen, cards } = await open();
  expect(screen.logic.dashboardState.topViewLoading).toBe(true);
  // Nothing has answered in the meantime, so it is the end of the wait alone that lets the other
  // cards through.
  act(() => jest.advanceTimersByTime(longestWait));
  expect(cards()).toEqual({ ...allCards, ALERTS: undefined });
  await screen.act(() => answer(answers.getAlertsForConsolidatedUser));
  // The late card must come first again, not be appended at the end.
  expect(Object.keys(cards())).toEqual(Object.keys(allCards));
});

// With no sections and no alerts tab there is no card to wait for. The banner's promise never
// settles, so only the timer can end the loading.
test("a slow banner keeps the spinner of a dashboard without cards for a moment only", async () => {
  await setSections({});
  AlertStore.showAlertsTab = false;
  gateway.answers({ getAlertMessageBanner: () => new Promise(() => {}) });
  const { screen } = await open();
  expect(screen.logic.dashboardState.topViewLoading).toBe(true);
  await screen.act(() => jest.advanceTimersByTimeAsync(longestWait));
  expect(screen.logic.dashboardState.topViewLoading).toBe(false);
});

test("whatever takes 50 seconds still comes and counts as no failure", async () => {
  // Accounts created before this day get no list of first steps, and the slow list is part of this
  // test.
  await setAccount({ accountCreationDate: "03/16/2021" });
  const all = {
    ...answers,
    validateAuthentication: { "auth-status": "AUTHENTICATED" },
    getAlertMessageBanner: { messageBanner: { alertMessageBanners: [{ alertid: 1 }] } },
    GetUserLetsgetStartedFlows: { flows: [{ flowName: "REVIEW-YOUR-CREDIT-SCORE" }] },
  };
  // `setTimeout` hands its third argument to `resolve`, so every route gives its usual answer, 50
  // seconds after it was asked.
  const slow = (answer: unknown) => () => new Promise((resolve) => setTimeout(resolve, 50_000, answer));
  gateway.answers(Object.fromEntries(Object.entries(all).map(([route, answer]) => [route, slow(answer)])));
  const { screen, cards, comeBack } = await open();
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  await pass(20_000);
  // This visit falls in the middle of the wait. The first requests must go on and not be sent
  // again, so their answers are there at 20 + 30 = 50 seconds.
  await comeBack();
  await pass(30_000);
  expect(screen.logic).toMatchObject({
    dashboardMessageBanners: [{ alertid: 1 }],
    allFlowsState: { showGetStarted: true },
  });
  // The scores are asked for only after the identity check, so two waits of 50 seconds follow each
  // other.
  await pass(100_000);
  expect(cards()).toEqual(allCards);
  expect(
    ["getAlertMessageBanner", "GetUserLetsgetStartedFlows"].map((route) => gateway.requests(route).length),
  ).toEqual([1, 1]);
  expect(telemetry.errors).toEqual([]);
});

// The same card is asked for three times: by the preload, by the first visit and by the change on
// the open dashboard.
test("a card that was asked for before a change, at the PIN check or at a visit, doesn't show after it", async () => {
  const answers: ((transactions: object) => void)[] = [];
  gateway.answers({ stats: () => new Promise((resolve) => answers.push(resolve)) });
  const lock = await renderLogic(useCardPreload);
  await lock.act((preload) => preload());
  markChange();
  const { screen, cards } = await open();
  await screen.act(() => markChange());
  expect(answers).toHaveLength(3);
  // The newest request is answered first and the oldest last. Each answer carries its index as the
  // count, so "2" proves that the late ones, 1 and 0, didn't overwrite it.
  for (const index of [2, 1, 0])
    await screen.act(() => answers[index]?.({ data: [{ "regular-transactions": index, month: "May", year: 2026 }] }));
  expect(cards().TRANSACTIONS).toBe("2 in May 2026");
});

test("a slow list of alerts doesn't bring back what was archived meanwhile", async () => {
  let answer = (_alerts: object[]) => {};
  gateway.answers({ getAlertsForConsolidatedUser: () => new Promise((resolve) => (answer = resolve)) });
  const { screen, cards } = await open();
  gateway.answers({ getAlertsForConsolidatedUser: [{ alertStatus: "ARCHIVED" }] });
  // Raised while the first request is still under way, with a newer answer ready at the gateway.
  // The old answer would have given 1 and put the archived alert back as new.
  AlertStore.isAlertDetailUpdated = true;
  await screen.act(() => answer([{ alertStatus: "NEW" }]));
  expect([cards().ALERTS, AlertStore.allAlerts]).toEqual(["0", [{ alertStatus: "ARCHIVED" }]]);
});

test("a push message that arrives over the dashboard counts there too", async () => {
  const { screen, cards } = await open();
  await screen.act(() => NotificationManager.initialOperation());
  // The card goes from 3 to 1 without a new visit or a refresh; the push alone makes the list be
  // asked for again.
  gateway.answers({ getAlertsForConsolidatedUser: [{ alertStatus: "NEW" }] });
  await screen.act(() => device.push.receive({}));
  expect(cards().ALERTS).toBe("1");
});

test("a failed list of alerts isn't kept", async () => {
  // One entry with an error spoils the whole list: the card reads "-1" and the store stays empty,
  // so the next visit asks again.
  gateway.answers({ getAlertsForConsolidatedUser: [{ hasError: true }, { createdDate: "12/31/2025" }] });
  const { cards, comeBack } = await open();
  expect([cards().ALERTS, AlertStore.allAlerts]).toEqual(["-1", []]);
  gateway.answers(answers);
  await comeBack();
  expect(cards().ALERTS).toBe("3");
});

test("the scores wait for the identity check, and stay away while it is locked", async () => {
  gateway.answers({ validateAuthentication: { "auth-status": "not authenticated" } });
  const { cards, comeBack } = await open();
  // Neither answer lets the scores through. The check is repeated at each visit until it succeeds,
  // and only then is the score route asked.
  gateway.answers({ validateAuthentication: { "auth-status": "locked" } });
  await comeBack();
  expect(gateway.requests("getCreditScoreData")).toEqual([]);
  gateway.answers({ validateAuthentication: { "auth-status": "AUTHENTICATED" } }); // the support has opened it
  await comeBack();
  expect(cards()).toEqual(allCards);
});

test("without the parent bureau's service only the first score shows, and only one that has a value is kept", async () => {
  await setSections({ credit: { showCreditScore: true, showCreditFreeze: true } });
  // The second score has a value, but only the first counts here, and it is empty. So there is no
  // card, nothing is stored, and the next visit asks again.
  gateway.answers({ getCreditScoreData: scores("", "700") });
  const { screen, cards, comeBack } = await open();
  expect([cards(), CreditStore.creditScoreData]).toEqual([{ ALERTS: "3" }, undefined]);
  gateway.answers(answers);
  await comeBack();
  expect(cards()["CREDIT SCORES"]).toBe("734 B0");
  // The scores stand second, after the alerts; with the freeze on and the report off, the link
  // leads to the freeze.
  expect(screen.logic.dashboardState.dashboardData[1]?.actionTitle).toBe("View Credit Freeze >");
});

test("a stored transactions card takes the present language; who chose French gets no English articles", async () => {
  // The stored label says "dans" and the card "in": the word and the title are renewed, while the
  // month stays as it was stored.
  await TransactionStore.setStatsData({
    title: "T",
    data: [{ value: 5, labelText: "dans mai 2026" }],
    actionTitle: "",
  });
  // With the flag down the stored card is used, otherwise the gateway's 8 would replace the 5.
  TransactionStore.updateDashboardStats = false;
  AccountStore.isTranslateAvailable = true;
  await setAccount({ _languagePreference: { displayName: "French" } });
  const { cards } = await open();
  expect(cards()).toEqual({ ...allCards, TRANSACTIONS: "5 in mai 2026", "EDUCATION CENTER": undefined });
});

test("banners come by level, and one stays until its dismissal has taken effect", async () => {
  const banners = (...alertMessageBanners: object[]) => ({ messageBanner: { alertMessageBanners } });
  const [third, second] = [3, 2].map((level) => ({ alertid: level, messageLevel: level }));
  // Only an explicit null or "None" keeps a banner out; the other two have no `displayScope` at
  // all and show.
  const notForTheApp = [null, "None"].map((displayScope) => ({ alertid: 1, messageLevel: 1, displayScope }));
  // Copies are sent, in the wrong order, so the expected objects stay as written whatever is done
  // to those received.
  gateway.answers({ getAlertMessageBanner: banners({ ...third }, ...notForTheApp, { ...second }) });
  const { screen } = await open();
  // A lost request, an answer without success and a success that changed nothing all leave both
  // banners in place. Just one of the three is reported.
  for (const DismissAlertMessage of [broken, {}, { isSuccess: true, isUpdated: false }]) {
    gateway.answers({ DismissAlertMessage });
    await screen.act((logic) => logic.dismissAlertMessage(2));
    expect(screen.logic).toMatchObject({ dashboardMessageBanners: [second, third], isLoading: false });
  }
  expect(telemetry.errors).toEqual(["Dismiss Alert"]);
  gateway.answers({
    DismissAlertMessage: { isSuccess: true, isUpdated: true },
    getAlertMessageBanner: banners({ ...third }),
  });
  await screen.act((logic) => logic.dismissAlertMessage(2));
  expect(screen.logic.dashboardMessageBanners).toEqual([third]);
});

test("Android's back button does nothing while the dashboard is in front, and only then", async () => {
  const { screen } = await open();
  // `press` tells whether the app took the press. On Android the dashboard does so to keep the
  // user there; once it is blurred the press goes through.
  expect(backButton.press()).toBe(os === "android");
  await screen.navigation.blur();
  expect(backButton.press()).toBe(false);
});

test("without an active service nothing is asked for and the back button is left alone", async () => {
  await AccountStore.isNoActiveServiceAccount.set(true);
  const { screen } = await open();
  expect(screen.logic).toMatchObject({ isNoActiveServiceAccount: true, dashboardState: { topViewLoading: false } });
  expect([gateway.requests(""), backButton.press()]).toEqual([[], false]);
});
