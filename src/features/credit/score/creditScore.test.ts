import { SignedOutError } from "@/api/SignedOutError";
import { useRefreshScoreLogic } from "@/features/credit/refresh/useRefreshScoreLogic";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { telemetry } from "@/platform/telemetry";
import { loadScoreAnswer, loadScoreAnswers } from "@/services/scoreAnswers";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { CreditStore } from "@/stores/CreditStore";
import { giveCredit, resetCredit } from "@/test/creditSubscriber";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { showAnew } from "@/utils/changes";
import { displayDate } from "@/utils/dates";
import { translateCreditScoreFactors } from "./creditFactors";
import { getLeftPosition } from "./ScoreBar";
import { useCreditScoreLogic } from "./useCreditScoreLogic";

const daily = "SVCLVL-VQ-DCRDRPT-SCORE";
const answerOf = (...scores: unknown[]) => ({ scores: scores.map((score) => ({ "risk-score": score })) });
const byService = (dailyScore: number, ...others: number[]) => {
  return (body: { "service-code"?: string }) =>
    body["service-code"] === daily ? answerOf(dailyScore) : answerOf(...others);
};
const giveCombination = () =>
  giveCredit({ hasCreditCombinationServiceForCreditScore: true }, [daily, "SVCLVL-VQ-QCRDRPT-3B-SCORE"]);
const bringServices = async () => {
  await giveCombination();
  showAnew(() => CreditStore.forgetScoreAnswers());
};

beforeEach(async () => {
  await resetCredit();
  gateway.answers({ validateAuthentication: { "auth-status": "AUTHENTICATED" } });
});

const open = async () => {
  const screen = await renderLogic(useCreditScoreLogic);
  return { screen, scores: () => screen.logic.creditScoreState.creditScores.map(({ score }) => score) };
};
const openLine = (props = {}) =>
  renderLogic(useRefreshScoreLogic, { isFromScorePage: true, lastUpdateDate: "", nextUpdateAvailable: "", ...props });
const refresh = async (props = {}) => {
  const line = await openLine(props);
  await line.act((logic) => logic.handleRefreshButtonTap());
  expect(line.logic.refreshScoreState.processing).toBe(false);
};

describe("the score tab", () => {
  test("draws no score that isn't a number, though each counts for the layout", async () => {
    gateway.answers({ getCreditScoreData: answerOf("", "712", null, "-", "N/A", undefined, " ", []) });
    const { screen, scores } = await open();
    expect(scores()).toEqual([712]);
    expect(screen.logic.creditScoreState.hasSeveralScores).toBe(true);
  });

  test.each([
    [{}, "Unable to retrieve Details.", []],
    [null, "Unable to retrieve Details.", []],
    [{ scores: [] }, "No Credit Score Found", []],
    [{ scores: "none" }, "Something went wrong. Please try again!", ["Fetch Credit Score"]],
  ])("says what is wrong with the answer %j", async (getCreditScoreData, errorText, errors) => {
    gateway.answers({ getCreditScoreData });
    const { screen } = await open();
    expect(screen.logic.creditScoreState).toMatchObject({ finishedLoading: true, hasError: true, errorText });
    expect(telemetry.errors).toEqual(errors);
  });

  test("asks again after a failure at the next visit, and after a bureau's trouble at Try Again", async () => {
    const { screen, scores } = await open();
    gateway.answers({ getCreditScoreData: {} });
    await screen.navigation.blur().then(screen.navigation.focus);
    gateway.answers({ getCreditScoreData: { "vq-status": "vq-down" } });
    await screen.navigation.blur().then(screen.navigation.focus);
    expect(screen.logic.creditScoreState).toMatchObject({ hasError: false, vqStatus: "vq-down" });
    gateway.answers({ getCreditScoreData: answerOf(700) });
    await screen.act((logic) => logic.onRefreshCall());
    expect([screen.logic.creditScoreState.vqStatus, scores()]).toEqual(["", [700]]);
  });

  test("of a combined service asks twice, whoever else wants the answers, and then reads the store", async () => {
    await giveCombination();
    gateway.answers({ getCreditScoreData: byService(701, 702, 703) });
    const { screen, scores } = await open();
    expect(scores()).toEqual([701]);
    expect(screen.logic.subTabs[1]).toEqual({
      title: "Quarterly 3B Score",
      accessibilityLabel: "double tap to see quarterly 3B scores",
    });
    await screen.act((logic) => logic.onSubTabClick(1));
    expect(scores()).toEqual([702, 703]);
    expect(gateway.requests("getCreditScoreData")).toHaveLength(2);

    await CreditStore.clear();
    const client = { getCreditScore: jest.fn(async () => ({ scores: [] })) };
    await Promise.all([loadScoreAnswer(client), loadScoreAnswers(client, true), loadScoreAnswers(client, true)]);
    expect(client.getCreditScore).toHaveBeenCalledTimes(2);
  });

  test.each([true, false])("shows the daily score when its service comes late (scores on show: %s)", async (onShow) => {
    await giveCredit({ hasCreditCombinationServiceForCreditScore: true });
    const answer = async (body: object) => {
      if (!onShow && gateway.requests("getCreditScoreData").length === 1) await bringServices();
      return byService(720, 701, 702)(body);
    };
    gateway.answers({ getCreditScoreData: answer });
    const { screen, scores } = await open();
    if (onShow) await screen.act(bringServices);
    expect(scores()).toEqual([720]);
  });
});

test("a load that waits for its turn asks nothing once its subscriber has signed out", async () => {
  const signOut = async () => {
    await AuthenticationStore.clear();
    return null;
  };
  const client = { getCreditScore: jest.fn(signOut) };
  const [, second] = await Promise.allSettled([loadScoreAnswer(client), loadScoreAnswer(client)]);
  expect(second).toMatchObject({ reason: expect.any(SignedOutError) });
  expect(client.getCreditScore).toHaveBeenCalledTimes(1);
});

test("the next user's load doesn't wait for one that was under way at the logout", async () => {
  void loadScoreAnswer({ getCreditScore: () => new Promise(() => {}) });
  await Promise.resolve();
  await AuthenticationStore.clear();
  expect(await loadScoreAnswer({ getCreditScore: async () => ({ scores: [] }) })).toEqual({ scores: [] });
});

describe("a refresh", () => {
  test("on the dashboard shows at the tab's next visit", async () => {
    gateway.answers({ getCreditScoreData: answerOf(700) });
    const { screen, scores } = await open();
    gateway.answers({ getCreditScoreData: answerOf(720) });
    await screen.navigation.blur().then(screen.navigation.focus);
    expect(scores()).toEqual([700]);
    CreditStore.forgetScoreAnswers();
    await screen.navigation.blur().then(screen.navigation.focus);
    expect(scores()).toEqual([720]);
  });

  test("whose button is pressed on two tabs orders one report", async () => {
    gateway.answers({ refreshVQCreditReport: answerOf(720) });
    const [score, report] = [await openLine(), await openLine()];
    await score.act((logic) => {
      void logic.handleRefreshButtonTap();
      void report.logic.handleRefreshButtonTap();
    });
    expect(gateway.requests("refreshVQCreditReport")).toHaveLength(1);
    expect(CreditStore.creditScoreData).toEqual(answerOf(720));
  });

  test("shows each time, and replaces only the half that is selected", async () => {
    await giveCombination();
    gateway.answers({ getCreditScoreData: byService(701, 702) });
    const { screen, scores } = await open();
    for (const score of [710, 720]) {
      gateway.answers({ refreshVQCreditReport: byService(score, 0) });
      await refresh({ isCombinationBureauDailySelected: true });
      expect(scores()).toEqual([score]);
    }
    await screen.act((logic) => logic.onSubTabClick(1));
    expect(scores()).toEqual([702]);
  });

  test("that began before the services came leaves the daily score as it is", async () => {
    await giveCredit({ hasCreditCombinationServiceForCreditScore: true });
    let arrive = () => {};
    const refreshed = (body: object) =>
      new Promise((resolve) => {
        arrive = () => resolve(byService(730, 711, 712)(body));
      });
    gateway.answers({ getCreditScoreData: byService(720, 701, 702), refreshVQCreditReport: refreshed });
    const { screen, scores } = await open();
    const line = await openLine({ isCombinationBureauDailySelected: true });
    await line.act((logic) => void logic.handleRefreshButtonTap());
    await screen.act(bringServices);
    await screen.act(() => arrive());
    expect(scores()).toEqual([720]);
    await screen.act((logic) => logic.onSubTabClick(1));
    expect(scores()).toEqual([711, 712]);
  });

  test.each([
    [false, {}, 700, true, ["Veltrum Refresh Score"]],
    [false, { refreshVQCreditReport: {} }, 700, true, []],
    [false, { refreshVQCreditReport: null }, 700, true, []],
    [false, { refreshVQCreditReport: { scores: null, hasError: false } }, 700, true, []],
    [true, { refreshCreditData: { message: "OK", "status-code": 200 } }, 720, false, []],
    [true, { refreshCreditData: { message: "OK", "status-code": "200" } }, 720, false, []],
    [true, { refreshCreditData: { message: "Later", "status-code": 429 } }, 700, false, []],
    [true, { refreshCreditData: { message: "OK" } }, 700, true, ["Veltrum Refresh Score"]],
    [
      true,
      { refreshCreditData: { message: "OK", "status-code": 200 }, getCreditScoreData: () => Promise.reject() },
      700,
      true,
      ["Refresh BWD Score"],
    ],
  ])("(second brand: %s) that gets %j leaves %i", async (isBwdUser, answers, score, isAlerted, errors) => {
    await AccountStore.isBWDUser.set(isBwdUser);
    CreditStore.creditScoreData = answerOf(700) as never;
    gateway.answers({ getCreditScoreData: answerOf(720), ...answers });
    // The alert follows a pause.
    const pause = jest.spyOn(clock, "pause").mockReturnValue(new Promise(() => {}));
    await refresh();
    expect(CreditStore.creditScoreData).toEqual(answerOf(score));
    expect([pause.mock.calls.length > 0, telemetry.errors]).toEqual([isAlerted, errors]);
  });

  test.each([
    ["03/05/2024", "2024-03-04T23:59:59Z", false],
    ["03/05/2024", "2024-03-05T00:00:00Z", true],
    ["", "2024-03-05T00:00:00Z", false],
    ["13/45/2023", "2024-03-05T00:00:00Z", false],
  ])("due on %j is on offer at %s: %s", async (date, now, isOffered) => {
    jest.spyOn(clock, "now").mockReturnValue(Date.parse(now));
    const line = await renderLogic(useRefreshScoreLogic, { nextUpdateAvailable: displayDate(date) });
    expect(line.logic.isRefreshAvailable).toBe(isOffered);
  });

  test.each([
    [{ isDailyRefreshCreditActive: true }, false, "refreshDailyReport"],
    [{}, true, "refreshReport"],
    [{ hasCreditCombinationServiceForCreditReport: true }, true, "refreshDailyReport"],
    [{ hasCreditCombinationServiceForCreditReport: true, isDailyRefreshCreditActive: true }, false, "refreshReport"],
  ] as const)("of a report with %j (daily tab: %s) is called %s", async (switches, isDaily, text) => {
    await giveCredit(switches);
    const props = { nextUpdateAvailable: "", isCombinationBureauDailySelected: isDaily };
    const line = await renderLogic(useRefreshScoreLogic, props);
    expect(line.logic.refreshButtonTextToShow).toBe(MessageConstants.Credit[text]);
  });
});

test("the pointer keeps to the scale", () => {
  const positions = [0, 300, 330, 331, 850, 900].map((score) => Math.round(getLeftPosition(score, 570, 20)));
  expect(positions).toEqual([-20, -20, 10, 1, 520, 520]);
});

test("a factor is translated in any letter case, but only when it is the very sentence", () => {
  const factors = ["NO OPEN ACCOUNT", "No open account ", "constructor"].map(translateCreditScoreFactors);
  expect(factors).toEqual(["Aucun compte ouvert", "No open account ", "constructor"]);
});
