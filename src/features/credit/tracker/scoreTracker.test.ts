import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { CreditStore } from "@/stores/CreditStore";
import { resetCredit } from "@/test/creditSubscriber";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { trackOfHistory } from "./scoreTrack";
import { useCreditScoreTrackerLogic } from "./useCreditScoreTrackerLogic";

const noData = "You don't have any Score Tracker Data!";
const error = "Something went wrong. Please try again!";

/** From January 2024 on, sent newest first. */
const historyOf = (...scores: string[]) =>
  scores.map((score, at) => ({ score, scoreDate: `0${at + 1}/01/2024`, createdDate: `0${at + 1}/01/2024` })).reverse();

beforeEach(resetCredit);

test.each([
  [["-", "690", "700"], "700 +10 1", "Feb\n2024 690, Mar\n2024 700"],
  [["700", "693"], "693 -7 1", "Jan\n2024 700, Feb\n2024 693"],
  [["700", "700"], "700 +0 1", "Jan\n2024 700, Feb\n2024 700"],
  [["", "700"], "700 +0 0", "0 700, Feb\n2024 700"],
])("the scores %j read %s", (scores, block, points) => {
  const track = trackOfHistory(historyOf(...scores));
  expect(Object.values(track?.scoreData ?? {}).join(" ")).toBe(block);
  expect(track?.scoreGraphData.map(({ x, y }) => `${x} ${y}`).join(", ")).toBe(points);
});

test("the score's date gives the order, across years, and the day of its making the label", () => {
  const track = trackOfHistory([
    { score: "710", scoreDate: "01/05/2024", createdDate: "02/01/2024" },
    { score: "600", scoreDate: "soon", createdDate: "soon" },
    { score: "700", scoreDate: "12/05/2023", createdDate: "02/20/2024" },
  ]);
  expect(track?.scoreGraphData).toEqual([
    { x: "", y: 600 },
    { x: "Feb\n2024", y: 700 },
    { x: "Feb\n2024", y: 710 },
  ]);
});

test.each([
  [null, noData, []],
  [{ creditScoreHistory: [] }, noData, []],
  [{ creditScoreHistory: historyOf("700", "") }, noData, []],
  [{}, error, ["Fetch Score Tracker"]],
])("the tracker's answer %j shows no chart", async (GetCreditScoreTracker, errorText, errors) => {
  gateway.answers({ GetCreditScoreTracker });
  const { logic } = await renderLogic(useCreditScoreTrackerLogic);
  expect(logic.creditScoreTrackerState).toMatchObject({ hasError: true, errorText });
  expect(telemetry.errors).toEqual(errors);
});

test("the bureau's trouble is that of the score, and ends with a refresh or Try Again", async () => {
  CreditStore.creditScoreData = { "vq-status": "vq-thin-error" };
  for (const tryAgain of [
    () => Object.assign(CreditStore.creditApiCall, { creditRefreshCallCompleted: true }),
    (logic: ReturnType<typeof useCreditScoreTrackerLogic>) => logic.onRefreshCall(),
  ]) {
    gateway.answers({ GetCreditScoreTracker: { hasError: true } });
    const screen = await renderLogic(useCreditScoreTrackerLogic);
    expect(screen.logic.creditScoreTrackerState.vqStatus).toBe("vq-thin-error");
    gateway.answers({ GetCreditScoreTracker: { creditScoreHistory: historyOf("700") } });
    await screen.act(tryAgain);
    expect(screen.logic.creditScoreTrackerState).toMatchObject({ vqStatus: "", track: { scoreData: { score: 700 } } });
  }
});

const march = { attributeValue: 640, attributeDate: "2024-03-01" };
test.each([
  [
    [march, { attributeValue: 650, attributeDate: "2024-02-01" }],
    { track: { scoreData: { score: 640, point: "-10" } } },
  ],
  [[{ attributeValue: "-", attributeDate: "2024-02-01" }, march], { errorText: noData }],
  [[march, { attributeValue: null, attributeDate: "2024-04-01" }], { errorText: noData }],
  [{ hasError: true }, { errorText: noData, vqStatus: "" }],
])("the second brand's series %j", async (getScoreMonitoringData, shown) => {
  jest.spyOn(AccountStore, "isBwdUserLoggedIn").mockResolvedValue(true);
  gateway.answers({ getScoreMonitoringData });
  expect((await renderLogic(useCreditScoreTrackerLogic)).logic.creditScoreTrackerState).toMatchObject(shown);
});
