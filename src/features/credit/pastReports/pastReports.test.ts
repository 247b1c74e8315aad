import { telemetry } from "@/platform/telemetry";
import { CreditStore } from "@/stores/CreditStore";
import { giveCredit, resetCredit } from "@/test/creditSubscriber";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { usePastReportsLogic } from "./usePastReportsLogic";

const daily = "SVCLVL-VQ-DCRDRPT-SCORE";
const combined = { isVQ: true, hasCreditCombinationServiceForCreditReport: true };
const entry = (alertID: string, serviceCode = daily, alertDate = "03/15/2024") => ({ alertID, alertDate, serviceCode });

beforeEach(resetCredit);

test("the daily reports held have their own sub-tab, and a reload keeps the chosen one", async () => {
  await giveCredit(combined, [daily]);
  const reports = [entry("5"), entry("9", "3B"), entry(""), entry("4", daily, ""), entry("2", "SVCLVL-VQ-DCRDRPT")];
  gateway.answers({ GetCreditHistory: reports });
  const screen = await renderLogic(usePastReportsLogic);
  const ids = () => screen.logic.pastReportsToShow.map(({ alertID }) => alertID);
  expect(ids()).toEqual(["5"]);
  await screen.act((logic) => logic.onSubTabClick(1));
  expect(ids()).toEqual(["9", "2"]);
  reports.push(entry("7", "3B"));
  await screen.act((logic) => logic.onRefresh());
  reports.push(entry("8", "3B"));
  await screen.act(() => Object.assign(CreditStore.creditApiCall, { creditRefreshCallCompleted: true }));
  expect(ids()).toEqual(["9", "2", "7", "8"]);
  expect(gateway.requests("GetCreditHistory")).toHaveLength(3);
});

test.each([
  [true, "VQ Past Report List", "VQReportDetail", "PastReportVeltrumSelected"],
  [false, "Halvorix Past Report List", "ReportDetail", "PastReportHalvorixSelected"],
])(
  "parent bureau %s: a failed list loads at the next visit and opens its own page",
  async (isVQ, label, page, event) => {
    await giveCredit({ isVQ });
    const screen = await renderLogic(usePastReportsLogic);
    expect([screen.logic.pastReportState.hasError, telemetry.errors]).toEqual([true, [label]]);
    const selectedAlert = entry("5");
    gateway.answers({ GetCreditHistory: [selectedAlert] });
    await screen.navigation.blur();
    await screen.navigation.focus();
    await screen.act((logic) => logic.handleAlertSelection(selectedAlert));
    expect(screen.navigation.navigate).toHaveBeenCalledWith(page, { selectedAlert, title: "Report Date: 15/03/2024" });
    expect(JSON.stringify(telemetry.events)).toContain(event);
  },
);

test.each([
  [combined, true],
  [{}, false],
])("an answer that is no list is an error only where it has to be split: %j", async (switches, hasError) => {
  await giveCredit(switches);
  gateway.answers({ GetCreditHistory: {} });
  const { logic } = await renderLogic(usePastReportsLogic);
  expect(logic).toMatchObject({ pastReportState: { finishedLoading: true, hasError }, pastReportsToShow: [] });
});
