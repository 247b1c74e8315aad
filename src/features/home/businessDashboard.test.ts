import type { BusinessSearchResult } from "@/api/BusinessApi";
import { clock } from "@/platform/clock";
import { telemetry } from "@/platform/telemetry";
import { CreditStore } from "@/stores/CreditStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { setAccount, setSections, signInAfresh } from "@/test/signedInAccount";
import { useHomeLandingLogic } from "./useHomeLandingLogic";

const notMonitored = "Failed to retrieve business credit report : No company is being monitored for subscriber.";
const noDuns = "Failed to retrieve business credit report : No Duns Number Found for Following Subscriber";
const report = [{ IsSuccess: true, businessCompanyReport: { credit_score_and_limit: { current_score: "74" } } }];
const refused = (error: string) => [{ IsSuccess: false, HasError: true, Errors: [error] }];
const services = (status?: string, value = false) => ({
  "Get-User-Active-Service-Details": {
    userServiceDTO: [{ active: true, serviceId: 1 }],
    businessProfileStatus: status ? [{ provider: "CREDITSAFE", status }] : [],
    isBCMMonitored: [{ provider: "CREDITSAFE", value }],
  },
});
const company = { Id: "C1" } as BusinessSearchResult;
const suite = { showHTG: true, credit: { showCreditSelect: true }, support: { showCyberClaimSupport: true } };
const creditSafeOnly = { credit: { showCreditSafe: true } };

beforeEach(async () => {
  await signInAfresh("corvaneBusiness");
  await setSections(creditSafeOnly);
  await setAccount({ city: "Fairport", state: "NY", _businessInformation: { businessName: "Bakery" } });
  gateway.answers({
    ...services(),
    GetBusinessCreditReport: report,
    GetEmployeeDetails: { LicenseCount: 25, LicenseAvailable: 21 },
    ChildHandsetThreatBoardSummary: { devices: { value: 3 }, scans: { value: 9 }, risks: { value: 0 } },
  });
});

async function open() {
  const screen = await renderLogic(useHomeLandingLogic);
  const cards = () => screen.logic.dashboardState.dashboardData;
  return { screen, cards, titles: () => cards().map(({ title }) => title) };
}

test("with the whole suite, two bureaus' scores take the alerts' place and are asked for once", async () => {
  await setSections(suite);
  jest.spyOn(clock, "now").mockReturnValue(new Date(2028, 1, 10).getTime());
  const { screen, cards, titles } = await open();
  await screen.act((logic) => logic.onRefresh());
  expect(titles()).toEqual(["EMPLOYEES", "CREDIT SCORES", "HANDSET THREAT BOARD", "CYBER INCIDENT"]);
  expect(cards().map(({ data }) => data.map(({ value }) => value))).toEqual([[4], [74, 74], [3, 9, 0], [0]]);
  expect(cards()[3]?.actionValue).toBe("");
  expect(gateway.requests("GetBusinessCreditReport")).toEqual([
    { CreditProvider: "CREDITSAFE" },
    { CreditProvider: "DUNBRADSTREET" },
  ]);
  expect(gateway.requests("ThreatBoardSummary")[0]).toEqual({ StartDate: "2028-02-01", EndDate: "2028-02-29" });
  expect(telemetry.errors).toEqual([]);
});

test("the threat board's card counts two scans that were saved one right after the other", async () => {
  await setSections(suite);
  const { screen, cards } = await open();
  const summary = (scans: number) => ({ devices: { value: 3 }, scans: { value: scans }, risks: { value: 0 } });
  let release = () => {};
  const late = new Promise((resolve) => (release = () => resolve(summary(10))));
  const answers = [late, summary(11)];
  gateway.answers({ ChildHandsetThreatBoardSummary: () => answers.shift() });
  for (const _scan of [1, 2]) await screen.act(() => HtgScanStore.noteSaved([]));
  await screen.act(() => release());
  expect(cards()[2]?.data[1]?.value).toBe(11);
});

test("answers that say nothing leave their cards out, and the alerts come back without the credit reports", async () => {
  await setSections(suite);
  const alerts = ["BIZCRDRPRT", "BIZCRDRPT_DB", "DWM"].map((serviceType) => ({ serviceType, alertStatus: "NEW" }));
  gateway.answers({
    getAlertsForConsolidatedUser: alerts,
    GetBusinessCreditReport: {},
    GetEmployeeDetails: {},
    ChildHandsetThreatBoardSummary: {},
  });
  const { cards, titles } = await open();
  expect(titles()).toEqual(["ALERTS", "CYBER INCIDENT"]);
  expect(cards()[0]?.data[0]?.value).toBe(1);
  expect(telemetry.errors.toSorted()).toEqual([
    "Dashboard Credit",
    "Dashboard Credit",
    "Dashboard Employees",
    "Dashboard Handset Threat Board",
  ]);
});

test("with both single switches only Dun & Bradstreet is asked, and the credit screens hear of it", async () => {
  await setSections({ credit: { showCreditSafe: true, showDNB: true } });
  CreditStore.isAddCreditBusiness.hasAddFromSearch = true;
  const { cards } = await open();
  expect(cards()[1]).toMatchObject({ title: "CREDIT SCORE", data: [{ value: 74, labelText: "DNB" }] });
  expect(CreditStore).toMatchObject({
    businessDnbReportData: report[0],
    businessCreditSafeReportData: undefined,
    isAddCreditBusiness: { isAddCreditBusiness: true, hasAddFromSearch: false },
    isCreditBusinessApiCalledFromDashboard: { isCreditBusinessApiCalledFromDashboard: true },
  });
});

test.each([
  ["NEW", true, { hasRow: true, submitted: [true, true] }],
  ["NEW", false, { hasRow: false, submitted: [true, true] }],
  ["SUBMITTED", true, { hasRow: false, submitted: [true, true] }],
  ["ACTIVE", true, { hasRow: false, submitted: [false, true] }],
  ["CLOSED", true, { hasRow: true, submitted: [false, true] }],
  [undefined, true, { hasRow: true, submitted: [false, true] }],
])("a profile in the status %s, monitored: %s", async (status, isMonitored, expected) => {
  CreditStore.submittedDNBBusiness = true;
  gateway.answers(services(status, isMonitored));
  const { titles } = await open();
  const submitted = [CreditStore.submittedCreditSafeBusiness, CreditStore.submittedDNBBusiness];
  expect({ hasRow: titles().includes("CREDIT SCORE"), submitted }).toEqual(expected);
});

test.each([
  [notMonitored, undefined, "Bakery", { isAsked: true, added: [false, true] }],
  [noDuns, undefined, "Bakery", { isAsked: true, added: [true, false] }],
  [`${noDuns}.`, undefined, "Bakery", { isAsked: false, added: [true, true] }],
  [notMonitored, "SUBMITTED", "Bakery", { isAsked: false, added: [false, true] }],
  [notMonitored, undefined, undefined, { isAsked: false, added: [false, true] }],
])("Creditsafe says '%s', status %s, name %s", async (error, status, businessName, expected) => {
  await setAccount({ _businessInformation: { businessName } });
  gateway.answers({ ...services(status), GetBusinessCreditReport: refused(error) });
  const { screen } = await open();
  const added = [CreditStore.isCreditSafeBusinessAdded, CreditStore.isDNBBusinessAdded];
  expect({ isAsked: screen.logic.showBusinessPopup, added }).toEqual(expected);
  expect(GlobalStore.showBusinessPopup).toBe(expected.isAsked);
});

test.each([
  ["GetBusinessCreditReport", refused(notMonitored)],
  ["GetEmployeeDetails", { LicenseCount: 25, LicenseAvailable: 21 }],
])("a business that is added while an earlier load still waits for %s gets its card", async (route, answer) => {
  await setSections({ ...creditSafeOnly, showHTG: true });
  let release = () => {};
  const late = new Promise((resolve) => (release = () => resolve(answer)));
  const answers = {
    GetEmployeeDetails: {},
    RegisterBusinessForCreditMonitoring: { IsSuccess: true },
  };
  gateway.answers({ ...answers, GetBusinessCreditReport: refused(notMonitored) });
  const { screen, titles } = await open();
  gateway.answers({ [route]: () => late });
  await screen.navigation.blur();
  await screen.navigation.focus();
  gateway.answers({ ...answers, GetBusinessCreditReport: report });
  await screen.act((logic) => void logic.showIsMyBusinessFlow(company));
  await screen.act(release);
  expect(titles()).toContain("CREDIT SCORE");
});

test("the question about the business holds back other dialogs only while nothing lies over the dashboard", async () => {
  gateway.answers({ GetBusinessCreditReport: refused(notMonitored) });
  const { screen } = await open();
  expect(GlobalStore.showBusinessPopup).toBe(true);
  await screen.navigation.blur();
  expect(GlobalStore.showBusinessPopup).toBe(false);
  await screen.navigation.focus();
  expect(GlobalStore.showBusinessPopup).toBe(true);
});

test("a yes registers the company on show where it was found, whatever the other bureau says meanwhile", async () => {
  await setSections(suite);
  let answerLate = () => {};
  gateway.answers({
    GetBusinessCreditReport: ({ CreditProvider }: { CreditProvider: string }) =>
      CreditProvider === "CREDITSAFE"
        ? refused(notMonitored)
        : new Promise((resolve) => {
            answerLate = () => resolve(refused(noDuns));
          }),
    RegisterBusinessForCreditMonitoring: { HasError: false },
  });
  const { screen } = await open();
  await screen.act(answerLate);
  expect(screen.logic).toMatchObject({ showBusinessPopup: true, creditType: "CREDITSAFE" });
  await screen.act((logic) => void logic.showIsMyBusinessFlow(company));
  const [{ BusinessInfoList }] = gateway.requests("RegisterBusinessForCreditMonitoring") as [
    { BusinessInfoList: object },
  ];
  expect(BusinessInfoList).toMatchObject([{ CompanyId: "C1", CreditProvider: "CREDITSAFE" }]);
  // The other bureau hasn't answered yet: the loader is gone all the same.
  expect(screen.logic.isLoading).toBe(false);
});

test("an error of one bureau leaves the other's score and link alone", async () => {
  await setSections(suite);
  gateway.answers({
    GetBusinessCreditReport: ({ CreditProvider }: { CreditProvider: string }) =>
      CreditProvider === "CREDITSAFE" ? report : refused("Closed today"),
  });
  const { cards } = await open();
  expect(cards()[1]).toMatchObject({ title: "CREDIT SCORE", data: [{ value: 74, labelText: "Creditsafe" }] });
  expect(CreditStore).toMatchObject({ isCreditSafeBusinessAdded: true, isDNBBusinessAdded: true });
});

test.each([
  ["the bureau refuses", { RegisterBusinessForCreditMonitoring: { HasError: true } }, []],
  ["the call fails", {}, ["Yes My Business Dashboard"]],
])("a yes ends in an alert when %s, and the question doesn't return", async (_case, answers, errors) => {
  gateway.answers({ ...answers, GetBusinessCreditReport: refused(notMonitored) });
  jest.spyOn(clock, "pause").mockResolvedValue();
  const { screen } = await open();
  await screen.act((logic) => logic.showIsMyBusinessFlow(company));
  await screen.act((logic) => logic.onRefresh());
  expect(device.alert.open).toMatchObject([{ message: "Something went wrong. Please try again!" }]);
  expect(screen.logic).toMatchObject({ isLoading: false, showBusinessPopup: false });
  expect([CreditStore.isAddCreditBusiness.isAddCreditBusiness, telemetry.errors]).toEqual([false, errors]);
});
