/*
 * Tests the list of first steps from its loading to the taps on its rows. The loading hook is run
 * alone, the panel's logic alone, and both together through the home logic to see whether a skip
 * lasts. `AccountStore` carries the state between them, so each test begins with a fresh sign-in.
 */
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import type { GetStartedFlow } from "@/stores/accountRecords";
import { CreditStore } from "@/stores/CreditStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { setAccount, setSections, signInAfresh } from "@/test/signedInAccount";
import { markChange } from "@/utils/changes";
import { useHomeLandingLogic } from "../useHomeLandingLogic";
import { useGetStartedFlows } from "./useGetStartedFlows";
import { isCompleted, useGetStartedLogic } from "./useGetStartedLogic";

const route = "GetUserLetsgetStartedFlows";
const stepsOf = (names: string[]) => names.map((flowName) => ({ flowName }) as GetStartedFlow);

beforeEach(async () => {
  await signInAfresh();
  // The earliest creation date that gets the list; the first test shows that one day less gets
  // none.
  await setAccount({ accountCreationDate: "03/16/2021" });
});

/**
 * The second load shows whether the first one settled the matter: `asked` is 1 if it did and 2 if
 * the list may be tried again. `shown` is false or the names on display.
 */
async function loadTwice(answer: unknown) {
  gateway.answers({ [route]: answer });
  const screen = await renderLogic(useGetStartedFlows);
  for (const _time of [1, 2]) await screen.act((logic) => logic.loadGetStartedData());
  const { allFlowsData, showGetStarted } = screen.logic.allFlowsState;
  return {
    shown: showGetStarted && allFlowsData.map(({ flowName }) => flowName),
    asked: gateway.requests(route).length,
  };
}

// Besides two earlier dates, an empty and an unreadable one are tried; the route isn't even asked.
test.each(["03/15/2021", "12/31/2020", "", "soon"])("an account created on '%s' gets no list", async (date) => {
  await setAccount({ accountCreationDate: date });
  expect(await loadTwice({ flows: stepsOf(["A"]) })).toEqual({ shown: false, asked: 0 });
});

// Five steps that are left stay five, but six are cut to four. Some names are dropped, among them
// the password manager while only the lost wallet is switched on in the vault.
test.each([
  [[..."ABCDE", "ADD-FAMILY-MEMBER", "DOWNLOAD-OUR-MOBILE-APP"], [..."ABCDE"]],
  [[..."ABCDEF"], [..."ABCD"]],
  [["LOST-WALLET-ASSISTANCE", "CHECK-OUT-YOUR-PASSWORD-MANAGER"], ["LOST-WALLET-ASSISTANCE"]],
  [["NAVIGATING-YOUR-DASHBOARD", "ADD-YOUR-SOCIAL-MEDIA-ACCOUNTS", "DISCOVER-ADDITIONAL-RESOURCES"], []],
])("of the steps %j stay %j", async (sent, left) => {
  await setSections({ vault: { showLostWallet: true } });
  // For an empty list the expression gives false, the same as `shown` for a hidden list.
  expect(await loadTwice({ flows: stepsOf(sent) })).toEqual({ shown: left.length > 0 && left, asked: 1 });
  expect(AccountStore.getStartedFlows).toEqual(stepsOf(left));
});

// `flows: null` ends the list for good. The other two are tried again at the next load, and only
// the answer without `flows` is reported, once per load.
test.each([
  [{ flows: null }, { asked: 1, isOver: true, errors: 0 }],
  [{ hasError: true }, { asked: 2, isOver: false, errors: 0 }],
  [{}, { asked: 2, isOver: false, errors: 2 }],
])("the answer %j shows no list", async (answer, { asked, isOver, errors }) => {
  expect(await loadTwice(answer)).toEqual({ shown: false, asked });
  expect([AccountStore.getStartedCompleted, telemetry.errors.length]).toEqual([isOver, errors]);
});

test.each([
  [{}, { asked: 1, isBack: false }],
  [{ hasError: true }, { asked: 2, isBack: true }],
  [() => Promise.reject(new TypeError("Network request failed")), { asked: 2, isBack: true }],
])("after a skip that is answered %j the list is %j", async (answer, expected) => {
  // A back end may go on to send the steps, as done.
  gateway.answers({ [route]: { flows: stepsOf(["A"]) }, DismissAllItemsByFlowType: answer });
  const home = await renderLogic(useHomeLandingLogic);
  const { allFlowsData, completedFlowData } = home.logic.allFlowsState;
  // The panel is rendered on its own and tied to the dashboard by `toggleGetStarted`, as the real
  // one is by its props.
  const panel = await renderLogic(useGetStartedLogic, {
    allFlowsArray: allFlowsData,
    completedFlowsArray: completedFlowData,
    getStartedHidden: home.logic.toggleGetStarted,
  });
  await panel.act((logic) => logic.onClickSkip(true));
  // A new visit is what would bring the list back. After an accepted skip it asks nothing; after a
  // failed one it asks again and shows the steps.
  await home.navigation.focus();
  expect({ asked: gateway.requests(route).length, isBack: home.logic.allFlowsState.showGetStarted }).toEqual(expected);
});

test("several loads at the same moment ask for the list once, and again after a change", async () => {
  const answers: ((answer: object) => void)[] = [];
  gateway.answers({ [route]: () => new Promise((resolve) => answers.push(resolve)) });
  const screen = await renderLogic(useGetStartedFlows);
  const load = () =>
    screen.act((logic) => {
      // Loading lowers this flag, and with it down the next load would return at once. Raising it
      // each time leaves it to the shared request to keep the count at one.
      AccountStore.isGetStartedApiCall = true;
      // Not awaited, since the answer comes only at the end of the test.
      void logic.loadGetStartedData();
    });
  await load();
  await load();
  expect(answers).toHaveLength(1);
  markChange();
  await load();
  // The request from before the change gets step "0", the one after it step "1"; the list must end
  // with "1".
  for (const [index, answer] of answers.entries()) await screen.act(() => answer({ flows: stepsOf([`${index}`]) }));
  expect([answers.length, screen.logic.allFlowsState.allFlowsData]).toEqual([2, stepsOf(["1"])]);
});

async function showPanel(names: string[]) {
  const allFlowsArray = stepsOf(names);
  const getStartedHidden = jest.fn();
  const completedFlowsArray = allFlowsArray.filter(isCompleted);
  const panel = await renderLogic(useGetStartedLogic, { allFlowsArray, completedFlowsArray, getStartedHidden });
  // Read right after the first render, so it tells only whether the panel hid itself without a
  // tap.
  return { panel, isHidden: getStartedHidden.mock.calls.length > 0 };
}

// This single step counts as done, so the list is finished from the start.
test.each([true, false])("a finished list goes by itself only at its first display (%s)", async (isFirst) => {
  AccountStore.isGetStartedFirstInstance = isFirst;
  const { isHidden } = await showPanel(["CREATE-YOUR-PROFILE"]);
  expect([isHidden, AccountStore.getStartedCompleted]).toEqual([isFirst, isFirst]);
  expect(gateway.requests("")).toEqual([]);
});

// A key that is left out of the expectation means that nothing of the kind happens; the last step
// goes nowhere.
test.each([
  ["ADD-YOUR-ADDITIONAL-INFORMATION", { tab: "Vault", section: 0 }],
  ["ADD-YOUR-ADDITIONAL-BUSINESS-INFORMATION", { tab: "Vault", section: 0 }],
  ["CHECK-OUT-YOUR-PASSWORD-MANAGER", { tab: "Vault", section: 1 }],
  ["LOST-WALLET-ASSISTANCE", { tab: "Vault", section: 2 }],
  ["REVIEW-YOUR-CREDIT-REPORT", { tab: "Credit", subTab: 1, isFromDashboard: true }],
  ["REVIEW-YOUR-CREDIT-SCORE", { tab: "Credit", subTab: 0, isFromDashboard: true }],
  ["BUSINESS-PROFILE-STATUS", { tab: "Credit" }],
  ["TAKE-YOUR-SECURITY-ASSESSMENT", { tab: "Drawer" }],
  ["ADD-YOUR-FINANCIAL-ACCOUNTS", {}],
])("the step %s leads to %j", async (name, expected) => {
  // A value that no row expects, so a 9 afterwards proves that the step left the sub-tab alone.
  CreditStore.creditIndexScreenForGetStarted = 9;
  const { panel } = await showPanel(["CREATE-YOUR-PROFILE", name, "OTHER"]);
  // One of the three steps is done: 1 / 3 gives 33.
  expect(panel.logic.percentageCompleted).toBe(33);
  await panel.act((logic) => stepsOf([name]).map(logic.onClickGetStartedItem));
  // Only steps that pick a place inside a tab mark the visit as coming from here.
  expect(AccountStore.isFromGetStarted).toBe("section" in expected || "subTab" in expected);
  expect({
    tab: panel.navigation.navigate.mock.lastCall?.[0],
    section: AccountStore.redirectToVaultForGetStarted ? AccountStore.vaultIndexScreenForGetStarted : undefined,
    subTab: CreditStore.creditIndexScreenForGetStarted,
    isFromDashboard: AlertStore.isCreditFromDashboard,
  }).toEqual({ subTab: 9, isFromDashboard: false, ...expected });
});
