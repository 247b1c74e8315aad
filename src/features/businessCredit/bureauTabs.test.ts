import { telemetry } from "@/platform/telemetry";
import { checkBureau } from "@/services/businessLinks";
import { AccountStore } from "@/stores/AccountStore";
import { defaultUserServices, type UserServices } from "@/stores/accountRecords";
import { CreditStore } from "@/stores/CreditStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { setSections, signInAfresh } from "@/test/signedInAccount";
import { getProfileStatus } from "@/utils/businessBureaus";
import type { BureauProps } from "./BureauProps";
import { useBusinessPastReportsLogic } from "./pastReports/useBusinessPastReportsLogic";
import { useBusinessCreditReportLogic } from "./report/useBusinessCreditReportLogic";
import { useViewCreditReportLogic } from "./report/useViewCreditReportLogic";
import { useBusinessCreditScoreLogic } from "./score/useBusinessCreditScoreLogic";
import { useBusinessCreditTabLogic } from "./useBusinessCreditTabLogic";

const generalError = "Something went wrong. Please try again!";
const reportOf = (CreatedDate: string, more = {}) => [
  { IsSuccess: true, CreatedDate, businessCompanyReport: { credit_score_and_limit: { current_score: "2" } }, ...more },
];
const refused = (error: string) => [{ IsSuccess: false, HasError: true, Errors: [error] }];
const broken = () => Promise.reject(new Error("broken"));

beforeEach(async () => {
  await signInAfresh("corvaneBusiness");
  device.clock.pause = async () => {};
  gateway.answers({
    GetBusinessCreditReport: reportOf("03/01/2024"),
    OrderNewBusinessCreditReport: reportOf("04/01/2024"),
    GetBusinessCreditScoreTracker: { IsSuccess: true, Score: [] },
    GetSMBCreditHistory: [
      { alertID: "1", serviceType: "BIZCRDRPRT" },
      { alertID: "2", serviceType: "BIZCRDRPT_DB" },
    ],
  });
});

const useThreeTabs = (props: BureauProps) => ({
  score: useBusinessCreditScoreLogic(props),
  report: useBusinessCreditReportLogic(props),
  past: useBusinessPastReportsLogic(props),
});

async function openTabs(creditType = "CREDITSAFE") {
  const screen = await renderLogic(useThreeTabs, { creditType });
  const states = () => [screen.logic.score.businessCreditScoreState, screen.logic.report.businessCreditReportState];
  return {
    screen,
    states,
    /** Of the score tab and the report tab: the date shown, or the error. */
    shown: () =>
      states().map((state) => {
        if (!state.finishedLoading) return "spinner";
        return state.hasError ? state.errorText || generalError : state.lastRefresh;
      }),
    pastIds: () => screen.logic.past.businessPastReportsState.pastReports.map(({ alertID }) => alertID),
  };
}

test.each([
  ["NEW", [{ provider: "CREDITSAFE", value: true }], true, ""],
  ["NEW", [], true, "NEW"],
  ["SUBMITTED", [], true, "SUBMITTED"],
  ["ACTIVE", [], false, "ACTIVE"],
  ["CLOSED", [], false, ""],
  ["SUBMITTED", undefined, false, ""],
])("the profile status %s with the monitoring list %j", (status, isBCMMonitored, isSubmitted, withheldStatus) => {
  const services = { businessProfileStatus: [{ provider: "CREDITSAFE", status }], isBCMMonitored } as UserServices;
  expect(getProfileStatus(services, "CREDITSAFE")).toMatchObject({ isSubmitted, withheldStatus });
});

test("the tab page asks for its bureau while no dashboard has done so, and follows every later link", async () => {
  await setSections({ credit: { showCreditSelect: true } });
  CreditStore.isCreditSelectPresent = true;
  gateway.answers({
    GetBusinessCreditReport: refused(
      "Failed to retrieve business credit report : No company is being monitored for subscriber.",
    ),
    "Get-User-Active-Service-Details": { userServiceDTO: [] },
  });
  const open = (creditType: string) => renderLogic(useBusinessCreditTabLogic, { route: { params: { creditType } } });
  const first = await open("CREDITSAFE");
  expect(first.logic.businessCreditTabState).toMatchObject({ finishedLoading: true, hasReportTabs: false });
  await first.act(() => {
    CreditStore.isCreditBusinessApiCalledFromDashboard.isCreditBusinessApiCalledFromDashboard = true;
  });
  expect(gateway.requests("GetBusinessCreditReport")).toHaveLength(1);
  first.unmount();

  CreditStore.isAddCreditBusiness.isAddCreditBusiness = true;
  const second = await open("DUNBRADSTREET");
  await second.act((logic) => logic.handleScreenEventForCreditTab(2, "Past Reports"));
  expect(second.logic.businessCreditTabState).toMatchObject({ hasReportTabs: true, activeIndex: 2 });
  await second.act(() => {
    CreditStore.submittedDNBBusiness = true;
    CreditStore.isAddCreditBusiness.isAddCreditBusiness = true;
  });
  expect(second.logic.businessCreditTabState).toMatchObject({ hasReportTabs: false, activeIndex: 0 });
});

test.each([
  [{ showCreditSafe: true, showDNB: true }, false, { creditType: "CREDITSAFE" }],
  [{ showDNB: true }, false, { creditType: "DUNBRADSTREET" }],
  [{}, false, { errorText: "No Record Exists" }],
  [{}, true, { errorText: generalError }],
])("the bureau of a tab page without parameters: %j, choice %p", async (credit, isCreditSelectPresent, state) => {
  await setSections({ credit });
  Object.assign(CreditStore, { isCreditSelectPresent, areBureauFlagsLoaded: true });
  expect((await renderLogic(useBusinessCreditTabLogic)).logic.businessCreditTabState).toMatchObject(state);
});

test.each(["score", "report"] as const)("a refresh on the %s tab orders once, and all tabs follow", async (tab) => {
  const { screen, shown, pastIds } = await openTabs();
  expect([shown(), pastIds()]).toEqual([["03/01/2024", "03/01/2024"], ["1"]]);
  await screen.act((logic) => logic[tab].callOrderNewBusinessCreditReport());
  expect(shown()).toEqual(["04/01/2024", "04/01/2024"]);
  const routes = ["GetBusinessCreditReport", "OrderNewBusinessCreditReport", "GetSMBCreditHistory"];
  expect(routes.map((route) => gateway.requests(route).length)).toEqual([1, 1, 2]);
});

test("pressed on both tabs, the button orders one report, which stays when the answer comes after a visit elsewhere", async () => {
  let release = () => {};
  gateway.answers({
    OrderNewBusinessCreditReport: () =>
      new Promise((resolve) => {
        release = () => resolve(reportOf("04/01/2024"));
      }),
  });
  const { screen } = await openTabs();
  await screen.act(({ score, report }) => {
    void score.callOrderNewBusinessCreditReport();
    void report.callOrderNewBusinessCreditReport();
  });
  screen.unmount();
  const { screen: next, shown } = await openTabs();
  expect(shown()).toEqual(["03/01/2024", "03/01/2024"]);
  await next.act(release);
  expect(shown()).toEqual(["04/01/2024", "04/01/2024"]);
  expect(gateway.requests("OrderNewBusinessCreditReport")).toHaveLength(1);
});

test.each([
  ["score", broken],
  ["report", {}],
  ["score", refused("Too soon")],
  ["report", []],
  ["report", { HasError: false }],
] as const)("a refresh on the %s tab that brings %p says so and leaves the report for good", async (tab, answer) => {
  gateway.answers({ OrderNewBusinessCreditReport: answer });
  const { screen, shown } = await openTabs();
  await screen.act((logic) => logic[tab].callOrderNewBusinessCreditReport());
  expect(shown()).toEqual(["03/01/2024", "03/01/2024"]);
  expect(device.alert.open).toMatchObject([{ message: generalError }]);
  screen.unmount();
  expect((await openTabs()).shown()).toEqual(["03/01/2024", "03/01/2024"]);
});

test("a newer report that the dashboard has found shows at the tabs' next visit", async () => {
  const { screen, shown } = await openTabs();
  gateway.answers({
    GetBusinessCreditReport: reportOf("05/01/2024"),
    "Get-User-Active-Service-Details": { userServiceDTO: [] },
  });
  await checkBureau("CREDITSAFE");
  await screen.navigation.blur();
  await screen.navigation.focus();
  expect(shown()).toEqual(["05/01/2024", "05/01/2024"]);
});

test("a history that fails keeps neither the report nor the past ones back", async () => {
  gateway.answers({ GetBusinessCreditScoreTracker: broken });
  const { screen, shown, pastIds } = await openTabs("DUNBRADSTREET");
  expect([shown(), pastIds()]).toEqual([["03/01/2024", "03/01/2024"], ["2"]]);
  expect(telemetry.errors).toContain("Refresh Report on Score");
  await screen.act((logic) => logic.score.callOrderNewBusinessCreditReport());
  expect([shown(), device.alert.open]).toEqual([["04/01/2024", "04/01/2024"], []]);
});

test.each([[broken], [{}]])("past reports that bring %p are an error, not an empty list", async (answer) => {
  gateway.answers({ GetSMBCreditHistory: answer });
  const { screen } = await openTabs();
  expect(screen.logic.past.businessPastReportsState).toMatchObject({ finishedLoading: true, hasError: true });
  expect(telemetry.errors).toContain("Halvorix Past Report List");
});

test.each([[{}], [[]], [refused("Closed today")]])(
  "a first load of %j fails both tabs until the next focus",
  async (answer) => {
    gateway.answers({ GetBusinessCreditReport: answer });
    const { screen, shown, pastIds } = await openTabs();
    expect([shown(), pastIds()]).toEqual([[generalError, generalError], ["1"]]);
    gateway.answers({ GetBusinessCreditReport: reportOf("03/01/2024") });
    await screen.navigation.blur();
    await screen.navigation.focus();
    expect(shown()).toEqual(["03/01/2024", "03/01/2024"]);
  },
);

test("a load that fails after its tabs were left doesn't reach the other bureau's", async () => {
  let fail = () => {};
  gateway.answers({
    GetBusinessCreditReport: () =>
      new Promise((_resolve, reject) => {
        fail = reject;
      }),
  });
  (await openTabs()).screen.unmount();
  const failLate = fail;
  const { screen, shown } = await openTabs("DUNBRADSTREET");
  await screen.act(() => failLate());
  expect(shown()).toEqual(["spinner", "spinner"]);
});

test("the sentence of an unlinked bureau is recognised as the back end spells it", async () => {
  const text = "Failed to retrieve business credit report: No company is being monitored for subscriber.";
  gateway.answers({ GetBusinessCreditReport: refused(text.replace(":", " :")) });
  expect((await openTabs()).shown()).toEqual([text, text]);
});

test("a withheld report doesn't show, and a pending registration takes no order", async () => {
  const businessProfileStatus = [{ provider: "CREDITSAFE", status: "ACTIVE" }];
  await AccountStore.myServices.set({ ...defaultUserServices, businessProfileStatus });
  gateway.answers({ GetBusinessCreditReport: reportOf("03/01/2024", { RegistrationStatus: "Pending" }) });
  const withheld = await openTabs();
  expect(withheld.shown()).toEqual(["", ""]);
  withheld.screen.unmount();
  expect((await openTabs("DUNBRADSTREET")).states()).toMatchObject([
    { lastRefresh: "03/01/2024", isLastRefreshToBeShown: false },
    { lastRefresh: "03/01/2024", isLastDNBRefreshToBeShown: false },
  ]);
});

test.each([
  [refused("Archived"), "Archived"],
  [reportOf("", { businessCompanyReport: {} }), generalError],
  [[{ IsSuccess: true }], generalError],
  [{}, generalError],
])("a past report answered with %j", async (answer, errorText) => {
  gateway.answers({ GetBusinessCreditReport: answer });
  const screen = await renderLogic(useViewCreditReportLogic, { route: { params: { reportId: "7" } } });
  expect(screen.logic.businessViewCreditReportState).toMatchObject({ hasError: true, errorText });
  expect(gateway.requests("GetBusinessCreditReport")).toEqual([{ CreditProvider: "CREDITSAFE", ReportPK: "7" }]);
});
