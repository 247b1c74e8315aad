import { runInNewContext } from "node:vm";
import { telemetry } from "@/platform/telemetry";
import { windowSize } from "@/platform/windowSize";
import { AccountStore } from "@/stores/AccountStore";
import { resetCredit } from "@/test/creditSubscriber";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { useCreditReportLogic } from "./useCreditReportLogic";

const selectedAlert = { alertID: "8001", alertDate: "03/05/2024", serviceCode: "CODE" };
const address = { creditReportIframeUrl: "https://bureau.example/report" };
const noReport = "You don't have any Report!";
const failure = "Something went wrong. Please try again!";
const broken = () => Promise.reject();

beforeEach(async () => {
  await resetCredit();
  const step = { flowName: "REVIEW-YOUR-CREDIT-REPORT", flowStepId: 4, flowStepStatus: "NEW" };
  AccountStore.getStartedFlows = [step] as never;
  AccountStore.isGetStartedApiCall = false;
});

test.each([
  [undefined, {}, noReport, []],
  [undefined, broken, noReport, ["Halvorix Latest Report"]],
  [undefined, { creditReportIframeUrl: "javascript:alert(1)" }, noReport, []],
  [selectedAlert, {}, failure, []],
  [selectedAlert, { creditReportIframeUrl: "file:///data/report.html" }, failure, []],
  [selectedAlert, broken, failure, ["Halvorix Past Report Detail"]],
])("without a web address (past report: %j, %p) the page says %j", async (selectedAlert, answer, errorText, errors) => {
  gateway.answers({ getCreditReportData: answer });
  const { logic } = await renderLogic(useCreditReportLogic, { selectedAlert });
  expect(logic.creditReportState).toMatchObject({ hasError: true, errorText });
  expect([telemetry.errors, AccountStore.isGetStartedApiCall]).toEqual([errors, false]);
});

test("a report that couldn't be had is asked for at the next visit, and then no more", async () => {
  const screen = await renderLogic(useCreditReportLogic);
  const comeBack = () => screen.navigation.blur().then(screen.navigation.focus);
  gateway.answers({ getCreditReportData: address });
  await comeBack().then(comeBack);
  expect(screen.logic.creditReportState).toMatchObject({ hasError: false, urlToLoad: address.creditReportIframeUrl });
  expect(gateway.requests("getCreditReportData")).toHaveLength(2);
});

test("only the latest report completes the first step", async () => {
  gateway.answers({ getCreditReportData: address });
  await renderLogic(useCreditReportLogic, { selectedAlert });
  expect(AccountStore.isGetStartedApiCall).toBe(false);
  await renderLogic(useCreditReportLogic);
  expect(AccountStore.isGetStartedApiCall).toBe(true);
  expect(gateway.requests("getCreditReportData")).toEqual([
    { isVQUser: false, "alert-id": "8001", "service-code": "CODE" },
    { isVQUser: false },
  ]);
});

test.each([
  [568, 0.6],
  [569, 0.7],
])("in a window %i high the script zooms the bureau's page to %d", async (height, zoom) => {
  jest.spyOn(windowSize, "useWindowSize").mockReturnValue({ width: 320, height, fontScale: 1 });
  const { logic } = await renderLogic(useCreditReportLogic);
  const appendChild = jest.fn();
  runInNewContext(logic.injectedJavaScript, { document: { createElement: () => ({}), head: { appendChild } } });
  expect(appendChild).toHaveBeenCalledWith({
    name: "viewport",
    content: `width=device-width, initial-scale=${zoom}, maximum-scale=1.0, user-scalable=yes`,
  });
});
