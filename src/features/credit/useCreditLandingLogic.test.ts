import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { CreditStore } from "@/stores/CreditStore";
import { giveCredit, resetCredit } from "@/test/creditSubscriber";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { CreditUtils } from "@/utils/CreditUtils";
import { dataTabs } from "./creditTabs";
import { signalEndOfCheck } from "./identityCheck/identityOutcomes";
import { useCreditLandingLogic } from "./useCreditLandingLogic";

const scoreAndReport = { showCreditScore: true, showCreditReport: true };
const lockAndFreeze = { showCreditLock: true, showCreditFreeze: true };
const everything = { ...scoreAndReport, ...lockAndFreeze, showCreditScoreTracker: true };

beforeEach(async () => {
  await resetCredit();
  await giveCredit(everything);
  gateway.answers({ validateAuthentication: { "auth-status": "AUTHENTICATED" } });
});

const open = async () => {
  const screen = await renderLogic(useCreditLandingLogic);
  const comeBack = () => screen.navigation.blur().then(screen.navigation.focus);
  return { screen, comeBack };
};

test.each([
  [everything, false, "creditScore creditScoreTracker creditReport pastReport creditLock creditFreeze", [2, 4, 2]],
  [{ ...scoreAndReport, isVQ: true }, false, "creditScore vqCreditReport pastReport", [1, 3, 1]],
  [scoreAndReport, true, "creditScore vqCreditReport", [1, 2, 1]],
  [lockAndFreeze, false, "creditLock creditFreeze", [0, 0, 1]],
  [{}, false, "", [0, 0, 0]],
])("the tabs follow the switches %j (second brand: %s)", (switches, isBwdUser, names, positions) => {
  const { tabs, creditReportIndex, creditLockIndex, redirectOnIndex } = dataTabs(switches, isBwdUser);
  expect([tabs.join(" "), [creditReportIndex, creditLockIndex, redirectOnIndex]]).toEqual([names, positions]);
});

test("an open check hides the data, unless the service has none that need it", async () => {
  gateway.answers({ validateAuthentication: { "auth-status": "not authenticated" } });
  const { screen, comeBack } = await open();
  expect(screen.logic.tabs).toEqual(["identity", "creditFreeze"]);
  await giveCredit(lockAndFreeze);
  await comeBack();
  expect(screen.logic.tabs).toEqual(["creditLock", "creditFreeze"]);
});

test("the tabs are there as soon as any page knows how far the check is, and the page's own late answer changes nothing", async () => {
  let arrive = (_answer: object) => {};
  gateway.answers({ validateAuthentication: () => new Promise((resolve) => (arrive = resolve)) });
  const { screen } = await open();
  expect(screen.logic.tabs).toEqual([]);
  await screen.act(() => CreditUtils.handleAuthenticateResponse({ "auth-status": "AUTHENTICATED" }));
  expect(screen.logic.tabs[0]).toBe("creditScore");
  await screen.act(() => arrive({ "auth-status": "not authenticated" }));
  expect([screen.logic.tabs[0], AccountStore.isL3FlowRequired]).toEqual(["creditScore", false]);
});

test.each([
  ["locked", "AUTHENTICATED", "creditScore"],
  ["PENDING", "AUTHENTICATED", "creditScore"],
  ["locked", undefined, "identity"],
])("a check that was %s and is %s by now opens the %s tab at the next visit", async (before, now, tab) => {
  gateway.answers({ validateAuthentication: { "auth-status": before } });
  const { screen, comeBack } = await open();
  expect(screen.logic.tabs[0]).toBe("identity");
  gateway.answers({ validateAuthentication: { "auth-status": now } });
  await comeBack();
  expect(screen.logic.tabs[0]).toBe(tab);
  const { isL3FlowRequired, isL3FlowLocked } = AccountStore;
  expect([isL3FlowRequired || isL3FlowLocked, AlertStore.isL3FlowRequiredForAlerts]).toEqual([!now, false]);
  await comeBack();
  expect(gateway.requests("validateAuthentication")).toHaveLength(now ? 2 : 3); // a settled one isn't asked for again
});

test("the data show as soon as the number is accepted, when only that was missing", async () => {
  gateway.answers({ validateAuthentication: { "ssn-status": "REQUIRED" } });
  const { screen } = await open();
  await screen.act((logic) => logic.handleIndexChange(1));
  AccountStore.isSSNCheckCompleted = true;
  await screen.act(signalEndOfCheck);
  expect(screen.logic).toMatchObject({ tabs: { 0: "creditScore" }, activeIndex: 0 });
  expect(CreditStore.isCreditFirstApiCallAfterAuthentication).toBe(true);
});

test("the way back from the questions leaves the identity tab to show their outcome", async () => {
  gateway.answers({ validateAuthentication: { "auth-status": "not authenticated" } });
  const { screen, comeBack } = await open();
  CreditStore.isL3Instance = true;
  AccountStore.isL3FlowRequired = false;
  await comeBack();
  expect(screen.logic.tabs[0]).toBe("identity");
  CreditStore.isCreditTabNeedsToReload = true;
  await comeBack();
  expect(screen.logic.tabs[0]).toBe("creditScore");
});

test("the dashboard, a first step and an alert each open their tab, which then stays", async () => {
  AlertStore.isCreditFromDashboard = true;
  const { screen, comeBack } = await open();
  const shown = [screen.logic.activeIndex];
  for (const arrange of [
    () => {},
    () => Object.assign(AlertStore, { isCreditLockFromAlert: true }),
    () => screen.act((logic) => logic.handleIndexChange(5)),
    () => {
      AccountStore.isFromGetStarted = true;
      AlertStore.isCreditFromDashboard = true;
      CreditStore.creditIndexScreenForGetStarted = 1;
    },
    () => screen.act(() => Object.assign(CreditStore.updateCreditTabs, { updateCreditTabs: true })),
    async () => {
      await giveCredit(scoreAndReport);
      AlertStore.isCreditLockFromAlert = true;
    },
  ]) {
    await arrange();
    await comeBack();
    shown.push(screen.logic.activeIndex);
  }
  expect(shown).toEqual([2, 2, 4, 5, 2, 0, 0]);
});

test.each([
  ["Veltrum Credit Landing", () => jest.spyOn(CreditStore, "isVQCreditFromService")],
  ["Set Credit Landing Data", () => jest.spyOn(CreditStore, "showVerifyIdentityTab")],
])("a failure under %s shows the error view until the next visit", async (label, spy) => {
  spy().mockRejectedValueOnce(new Error("broken"));
  const { screen, comeBack } = await open();
  expect(screen.logic.creditLandingState).toMatchObject({ finishedLoading: true, hasError: true });
  expect(telemetry.errors).toEqual([label]);
  await comeBack();
  expect(screen.logic).toMatchObject({ creditLandingState: { hasError: false }, tabs: { length: 6 } });
});
