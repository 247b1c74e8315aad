import type { BreachAction } from "@/api/useBreachApi";
import type { BreachFAQData } from "@/i18n/BreachFAQData";
import { I18nService } from "@/i18n/I18nService";
import { rebuildLocalisedTables } from "@/i18n/localisedTable";
import { telemetry } from "@/platform/telemetry";
import { BreachStore } from "@/stores/BreachStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { markChange } from "@/utils/changes";
import { useActionBreachesLogic } from "./actions/useActionBreachesLogic";
import { signalBreachChange } from "./breachChanges";
import { useExposuresLogic } from "./exposures/useExposuresLogic";
import { useExposureRadarFAQLogic } from "./faq/useExposureRadarFAQLogic";
import { useIdSafetyScoreLogic } from "./score/useIdSafetyScoreLogic";
import { useSearchBreachesLogic } from "./search/useSearchBreachesLogic";
import { useBreachLandingLogic } from "./useBreachLandingLogic";

const alerts = () => device.alert.open.map(({ message }) => message);
const events = () => telemetry.events.map(({ name }) => name);
const fail = () => Promise.reject(new Error("No connection"));

function speak(language: "English" | "French") {
  if (language === "French") I18nService.setRegionBasedOnLanguage(language);
  else I18nService.setRegionBasedOnCountry("US");
  rebuildLocalisedTables();
}

/** An answer that comes when the test says so. */
function heldBack() {
  let give = (_answer: unknown) => {};
  const answer = new Promise((resolve) => {
    give = resolve;
  });
  return { answer: () => answer, give };
}

beforeEach(async () => {
  device.reset();
  device.clock.pause = async () => {};
  speak("English");
  await BreachStore.clear();
  Object.assign(BreachStore, {
    isBreachServiceActive: true,
    showExposureRadarFAQ: true,
    isFromSearchDetailPage: false,
    isFromBreachDetailActionPlan: false,
  });
});

describe("the landing", () => {
  const scene = () => null;
  const scenes = {
    idSafetyScoreRoute: scene,
    exposuresRoute: scene,
    actionPlanRoute: scene,
    searchBreachesRoute: scene,
    exposureRadarFAQRoute: scene,
  };
  const openLanding = () => renderLogic(() => useBreachLandingLogic(scenes));
  const titles = ({ logic }: Awaited<ReturnType<typeof openLanding>>) =>
    logic.breachLandingState.sceneRoute.map(({ value }) => value);

  test.each([
    [false, false, ["Search Breaches"]],
    [false, true, ["Search Breaches", "FAQ"]],
    [true, true, ["ID Safety Score", "Exposures", "Action Plan", "Search Breaches", "FAQ"]],
  ])("with service %s and questions %s has the tabs %j", async (isBreachServiceActive, showExposureRadarFAQ, tabs) => {
    Object.assign(BreachStore, { isBreachServiceActive, showExposureRadarFAQ });
    expect(titles(await openLanding())).toEqual(tabs);
  });

  test("keeps its tabs until a change of language, and names screen views by them", async () => {
    const screen = await openLanding();
    BreachStore.showExposureRadarFAQ = false;
    await screen.navigation.blur();
    await screen.navigation.focus();
    expect(titles(screen)).toHaveLength(5);

    await screen.navigation.blur();
    speak("French");
    BreachStore.isExposureRadarTabNeedsToReload = true;
    await screen.navigation.focus();
    await screen.act((logic) => logic.handleScreenEventForBreachTab(1));
    expect(titles(screen)).toHaveLength(4);
    expect(telemetry.screens.map(({ screen_name }) => screen_name)).toEqual(["Données exposées"]);
  });

  test.each([false, true])("jumps to the action plan after a second (closed meanwhile: %s)", async (isClosed) => {
    const second = heldBack();
    const pause = jest.fn(async () => void (await second.answer()));
    device.clock.pause = pause;
    BreachStore.isFromBreachDetailActionPlan = true;
    const screen = await openLanding();
    expect(screen.logic.breachLandingState.finishedLoading).toBe(false);
    if (isClosed) screen.unmount();
    await screen.act(() => second.give(undefined));
    expect(pause.mock.calls).toEqual([[1000]]);
    expect(BreachStore.isFromBreachDetailActionPlan).toBe(false);
    if (!isClosed)
      expect(screen.logic).toMatchObject({ indexSelected: 2, breachLandingState: { finishedLoading: true } });
  });
});

test.each([
  ["the score", useIdSafetyScoreLogic, "getScoreAndFactors"],
  ["the action plan", useActionBreachesLogic, "getfiActionToDoList"],
])("%s that couldn't be loaded is asked for again at the next visit, and no more once it is there", async (...tab) => {
  const [, useLogic, route] = tab;
  gateway.answers({ [route]: fail });
  const { navigation } = await renderLogic(useLogic as () => unknown);
  const comeBack = () => navigation.blur().then(navigation.focus);
  gateway.answers({ [route]: { body: {} } });
  await comeBack();
  await comeBack();
  expect(gateway.requests(route)).toHaveLength(2);
});

test("the score comes back with the next change, however many loads have failed", async () => {
  gateway.answers({ getScoreAndFactors: { body: { normalizedScore: 72 } } });
  const screen = await renderLogic(useIdSafetyScoreLogic);
  const change = () => screen.act(() => markChange(signalBreachChange));
  gateway.answers({ getScoreAndFactors: fail });
  await change();
  expect(screen.logic.idSafetyScoreState.hasError).toBe(true);
  expect(telemetry.errors).toEqual(["Load ID Safety Score Screen Data"]);

  gateway.answers({ getScoreAndFactors: { body: { normalizedScore: 90 } } });
  await change();
  expect(screen.logic.idSafetyScoreState).toMatchObject({
    hasError: false,
    exposureRadarData: { normalizedScore: 90 },
  });
  expect(gateway.requests("getScoreAndFactors")).toHaveLength(3);
});

describe("the exposures", () => {
  const record = (breachId: number) => ({ breachId, organization: "Acme", breachDate: "2021-03-04", score: 7 });
  const row = (breach_ID: number) => ({
    breach_ID,
    organization: "Acme",
    date_Of_Breach: "2021-03-04",
    score: 7,
    status: "",
  });
  const openTab = () => {
    gateway.answers({
      getDetectedBreaches: { detectedBreachDetailsList: [record(1)] },
      getSavedBreaches: { savedBreachesList: [record(42)] },
      getPremiumBreachesById: { body: { inSavedBreachList: true } },
    });
    return renderLogic(useExposuresLogic);
  };
  const removeSaved = async (screen: Awaited<ReturnType<typeof openTab>>) => {
    await screen.act((logic) => logic.handleDeleteSaveBreach(row(42)));
    await screen.act((logic) => logic.deleteSavedBreach());
  };

  test("a list that fails keeps its rows and says nothing; an answer without its list empties it", async () => {
    const screen = await openTab();
    gateway.answers({ getDetectedBreaches: fail, getSavedBreaches: null });
    await screen.act((logic) => logic.onRefresh());
    expect(screen.logic.breachExposureState.savedBreachList).toEqual([row(42)]);
    gateway.answers({ getDetectedBreaches: null, getSavedBreaches: {} });
    await screen.act((logic) => logic.onRefresh());
    expect(screen.logic.breachExposureState).toMatchObject({
      detectedBreachList: [row(1)],
      savedBreachList: [],
      hasError: false,
    });
    expect([alerts(), telemetry.errors]).toEqual([
      [],
      ["Detected", "Saved", "Detected"].map((list) => `${list} Breaches Exposures Screen`),
    ]);
  });

  test("a removal sends the id as text and signals the score, on its tab and on the dashboard", async () => {
    const screen = await openTab();
    BreachStore.updateIdSafetyScorePage.isUpdate = false;
    BreachStore.dashboardBreachApiCall = false;
    gateway.answers({
      deletePremiumBreachesByBreachId: { isSuccess: true },
      getSavedBreaches: { savedBreachesList: [] },
    });
    await removeSaved(screen);
    expect(gateway.requests("deletePremiumBreachesByBreachId")).toEqual([{ BreachIDs: ["42"], Source: 1 }]);
    expect(screen.logic.breachExposureState).toMatchObject({ savedBreachList: [], deleteDialogVisible: false });
    expect(BreachStore).toMatchObject({ updateIdSafetyScorePage: { isUpdate: true }, dashboardBreachApiCall: true });
    expect(events()).toEqual(["ExposureRadarDeleteSaveBreach"]);
  });

  test("after a change a list that fails doesn't stand there with its old rows, and comes at the next visit", async () => {
    const screen = await openTab();
    gateway.answers({ getSavedBreaches: fail });
    await screen.act(() => markChange(signalBreachChange));
    expect(screen.logic.breachExposureState).toMatchObject({
      detectedBreachList: [row(1)],
      savedBreachList: undefined,
    });
    gateway.answers({ getSavedBreaches: { savedBreachesList: [] } });
    await screen.navigation.blur();
    await screen.navigation.focus();
    expect(screen.logic.breachExposureState.savedBreachList).toEqual([]);
  });

  const failed = "Deleting breach failed. Please try again!";
  test.each([
    [{ isSuccess: false, errors: ["Not yours.", "Other"] }, "Not yours.", []],
    [{}, failed, []],
    [fail, failed, ["Delete Saved Breach On Exposures Screen"]],
  ])("a removal answered with %p leaves the row", async (answer, message, recorded) => {
    const screen = await openTab();
    gateway.answers({ deletePremiumBreachesByBreachId: answer });
    await removeSaved(screen);
    expect(screen.logic.breachExposureState).toMatchObject({ savedBreachList: [row(42)], processing: false });
    expect([alerts(), telemetry.errors]).toEqual([[message], recorded]);
  });
});

describe("the action plan", () => {
  const entry = (id: number, more: object) => ({ action: { id, name: `Action ${id}`, ...more }, options: [] });
  const entries = [entry(1, { localcompleted: false }), entry(2, { localcompleted: null }), entry(3, {})];

  test("only null means open, and the open rows are counted where the back end doesn't", async () => {
    gateway.answers({ getfiActionToDoList: { body: { fiActionTodos: entries } } });
    expect((await renderLogic(useActionBreachesLogic)).logic.breachActionState).toMatchObject({
      actionToDoArray: [entries[1]],
      actionCompletedArray: [entries[0], entries[2]],
      openCount: 1,
    });
  });

  test("after a change elsewhere the spinner stands in the place of the old list", async () => {
    gateway.answers({ getfiActionToDoList: {} });
    const screen = await renderLogic(useActionBreachesLogic);
    await screen.navigation.blur();
    const slow = heldBack();
    gateway.answers({ getfiActionToDoList: slow.answer });
    await screen.act(() => markChange(signalBreachChange));
    await screen.navigation.focus();
    expect(screen.logic.breachActionState.finishedLoading).toBe(false);
    await screen.act(() => slow.give({ totalOpenActionsCount: 4, body: { fiActionTodos: entries } }));
    expect(screen.logic.breachActionState).toMatchObject({ finishedLoading: true, openCount: 4 });
    expect(gateway.requests("getfiActionToDoList")).toHaveLength(2);
  });

  test("an action that was done under a refresh isn't opened any more", async () => {
    gateway.answers({ getfiActionToDoList: { body: { fiActionTodos: entries } } });
    const screen = await renderLogic(useActionBreachesLogic);
    const [open] = screen.logic.breachActionState.actionToDoArray as [BreachAction];
    const slow = heldBack();
    gateway.answers({ getfiActionToDoList: slow.answer });
    await screen.act(() => markChange(signalBreachChange));
    await screen.act((logic) => void logic.showInfoView(open));
    await screen.act(() => slow.give({ body: { fiActionTodos: [entry(2, { localcompleted: "true" })] } }));
    expect(screen.navigation.navigate).not.toHaveBeenCalled();
    gateway.answers({ getfiActionToDoList: { body: { fiActionTodos: entries } } });
    await screen.act((logic) => logic.onRefresh());
    await screen.act((logic) => logic.showInfoView(open));
    expect(screen.navigation.navigate).toHaveBeenCalledWith("ActionDetails", { action: open });
  });

  test.each([
    [null, []],
    [{}, []],
    [fail, ["Get Breach Actions"]],
  ])("an answer of %p is an error", async (answer, recorded) => {
    gateway.answers({ getfiActionToDoList: answer });
    const screen = await renderLogic(useActionBreachesLogic);
    expect([screen.logic.breachActionState.hasError, telemetry.errors]).toEqual([true, recorded]);
  });
});

describe("the search", () => {
  const route = "getPremiumSearchBreachesByName";
  const acme = { breach_ID: 7, organization: "Acme", date_Of_Breach: "2021-03-04" };
  async function search(text: string, answer: unknown = { body: [acme] }) {
    gateway.answers({ [route]: answer });
    const screen = await renderLogic(useSearchBreachesLogic);
    await screen.act((logic) => logic.handleInputText(text));
    await screen.act((logic) => void logic.getBreaches());
    return screen;
  }

  test("needs three characters, blanks among them, and sends them as typed", async () => {
    expect((await search("ac")).logic.breachSearchState.searchBarError).toBe(true);
    expect((await search(" a ")).logic.breachSearchState.searchBarError).toBe(false);
    expect(gateway.requests(route)).toEqual([{ name: " a " }]);
    expect(events()).toEqual(["ExposureRadarSearch"]);
  });

  test.each([
    ["ac", { body: [acme] }],
    ["acme", undefined],
    ["", undefined],
  ])("changing the text to %p leaves the results %j", async (text, breach) => {
    const screen = await search("acm");
    await screen.act((logic) => logic.handleInputText(text));
    expect(screen.logic.breachSearchState).toMatchObject({ inputText: text, breach });
  });

  test("takes no text and no second search until its answer has come", async () => {
    const slow = heldBack();
    const screen = await search("acm", slow.answer);
    await screen.act((logic) => logic.handleInputText("other"));
    await screen.act((logic) => logic.getBreaches());
    await screen.act(() => slow.give({ body: [] }));
    expect(gateway.requests(route)).toHaveLength(1);
    expect(screen.logic.breachSearchState).toMatchObject({
      inputText: "acm",
      emptyMessage: "We couldn't find any breaches matching the search.",
    });
  });

  test.each([{}, fail])("an answer of %p is an error, not a search without results", async (answer) => {
    const screen = await search("acm", answer);
    expect(screen.logic.breachSearchState).toMatchObject({
      inputText: "acm",
      processing: false,
      emptyMessage: "Something went wrong. Please try again!",
    });
    expect(telemetry.errors).toEqual(["Search Breach"]);
  });

  test("shows what its results have become in their details, and keeps them where it can't ask", async () => {
    const screen = await search("acm", { body: [{ ...acme, status: "NEW" }] });
    const read = { body: [{ ...acme, status: "MINE" }] };
    for (const answer of [read, fail]) {
      gateway.answers({ [route]: answer });
      await screen.navigation.focus();
      expect(screen.logic.breachSearchState).toMatchObject({ breach: read, emptyMessage: "" });
    }
  });

  test("shows a result that was changed right before Back, though the change ends later", async () => {
    const screen = await search("acm", { body: [{ ...acme, status: "NEW" }] });
    await screen.navigation.focus();
    const read = { body: [{ ...acme, status: "MINE" }] };
    gateway.answers({ [route]: read });
    await screen.act(() => markChange());
    expect(screen.logic.breachSearchState.breach).toEqual(read);
  });

  test("comes back once after the details, but never to the next subscriber", async () => {
    await (await search("acm")).act((logic) => logic.handleBreachSelection(acme));
    const reopened = async () => (await renderLogic(useSearchBreachesLogic)).logic.breachSearchState;
    BreachStore.isFromSearchDetailPage = true;
    expect(await reopened()).toMatchObject({ inputText: "acm", breach: { body: [acme] } });
    expect(await reopened()).toMatchObject({ inputText: "", breach: undefined });

    await BreachStore.clear();
    BreachStore.isFromSearchDetailPage = true;
    expect(await reopened()).toMatchObject({ inputText: "", breach: undefined });
  });
});

test("answers stay open for the next visit, until the language changes under the open tab", async () => {
  const openOnes = (sections: typeof BreachFAQData.breachFAQDataArray) =>
    sections.map(({ data }) => data.map(({ expanded }) => Number(expanded)).join(""));
  const first = await renderLogic(useExposureRadarFAQLogic);
  await first.act((logic) => logic.onPress(2, 2));
  await first.act((logic) => logic.onPress(0, 1));
  first.unmount();
  const screen = await renderLogic(useExposureRadarFAQLogic);
  expect(openOnes(screen.logic.breachFAQDataArray)).toEqual(["010", "00", "0010", "0"]);
  expect(telemetry.events[0]).toMatchObject({ name: "BreachFAQContent", parameters: { Category: "ExposureRadarFAQ" } });

  await screen.act(() => speak("French"));
  expect(openOnes(screen.logic.breachFAQDataArray)).toEqual(["000", "00", "0000", "0"]);
  expect(screen.logic.breachFAQDataArray[1]?.title).toBe("Plan d’action");
});
