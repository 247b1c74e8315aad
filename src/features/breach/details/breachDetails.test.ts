import type { BreachDetails } from "@/api/useBreachApi";
import { useAlertUpdates } from "@/features/alerts/details/useAlertUpdates";
import { telemetry } from "@/platform/telemetry";
import { type AlertItem, AlertStore } from "@/stores/AlertStore";
import { BreachStore } from "@/stores/BreachStore";
import type { PageProps } from "@/tables/routes";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { footerActions } from "./footerActions";
import { useBreachDetailsLogic } from "./useBreachDetailsLogic";

const fail = () => Promise.reject(new Error("No connection"));
const alert = { alertId: "5,6", serviceType: "SVC-EXLNP", status: "NEW" };
const body = {
  breachID: 42,
  organizationName: "Acme",
  dateOfBreach: "2021-03-04",
  inSavedBreachList: true,
  inDetectedBreachList: true,
};
const details: BreachDetails = { body, alertItemRequest: [alert, { ...alert, alertId: "7", status: "MINE" }] };

function openPage(answer: unknown = details, isFromAlertDetail = false) {
  gateway.answers({ getPremiumBreachesById: answer });
  return renderLogic<ReturnType<typeof useBreachDetailsLogic>, PageProps<"BreachDetails">>(useBreachDetailsLogic, {
    route: { params: { selectedBreachId: 42, selectedBreachName: "Acme", isFromAlertDetail } },
  });
}

const boxes = [BreachStore.updateIdSafetyScorePage, BreachStore.updateActionPage, BreachStore.updateExposurePage];
const signals = () => [...boxes.map(({ isUpdate }) => isUpdate), BreachStore.dashboardBreachApiCall];

beforeEach(() => {
  device.reset();
  device.clock.pause = async () => {};
  for (const box of boxes) box.isUpdate = false;
  AlertStore.isAlertDetailUpdated = false;
  Object.assign(BreachStore, {
    dashboardBreachApiCall: false,
    isFromSearchDetailPage: false,
    isFromBreachDetailActionPlan: false,
  });
});

test.each<[Partial<BreachDetails>, unknown]>([
  [{}, ["archive", "openCase"]],
  [{ alertItemRequest: [{ ...alert, status: "MINE" }] }, ["openCase"]],
  [{ alertItemRequest: [{ ...alert, status: "NOT_MINE" }] }, ["resolveCase"]],
  [{ alertItemRequest: [{ ...alert, status: "NOT_MINE_RESOLVED" }] }, ["reOpenCase"]],
  [{ alertItemRequest: [{ ...alert, status: "READ" }] }, []],
  [{ alertItemRequest: [{ ...alert, alertId: "" }] }, []],
  [{ alertItemRequest: [] }, "remove"],
  [{ body: { ...body, inDetectedBreachList: false, inSavedBreachList: false } }, "save"],
])("a detected and saved breach with %j offers %j", (change, offered) => {
  expect(footerActions({ ...details, ...change })).toEqual(offered);
});

test("each focus loads again: a failure gives way to details, and details to the empty view", async () => {
  const screen = await openPage(fail);
  expect([screen.logic.breachDetailsState.hasError, telemetry.errors]).toEqual([true, ["Get Breach Detail"]]);
  for (const answer of [details, { hasError: true, body }, details, {}]) {
    gateway.answers({ getPremiumBreachesById: answer });
    await screen.navigation.blur();
    await screen.navigation.focus();
    const breachDetails = answer === details ? details : undefined;
    expect(screen.logic.breachDetailsState).toMatchObject({ hasError: false, breachDetails });
  }
  expect(gateway.requests("getPremiumBreachesById")).toEqual(Array(5).fill({ id: "42" }));
});

test.each([
  ["archive", "MINE", "ARCHIVE", "ExposureRadarArchived"],
  ["openCase", "NOT_MINE", "OPEN-CASE", "ExposureRadarOpenCase"],
  ["resolveCase", "NOT_MINE_RESOLVED", "OPEN-CASE-RESOLVED", "ExposureRadarResolveCase"],
  ["reOpenCase", "NOT_MINE", "RE-OPEN-CASE", "ExposureRadarReOpenCase"],
] as const)(
  "%s sends %s and %s for the first alert, and tells everybody",
  async (action, status, breachStatus, event) => {
    gateway.answers({ updateDetectedBreachStatus: { isSuccess: true } });
    const screen = await openPage();
    await screen.act((logic) => logic.handleFooterAction(action));
    expect(gateway.requests("updateDetectedBreachStatus")).toEqual([
      { alertItemRequest: [{ ...alert, status }], breachId: 42, breachStatus },
    ]);
    expect([...signals(), AlertStore.isAlertDetailUpdated]).not.toContain(false);
    expect(telemetry.events.map(({ name }) => name)).toEqual([event]);
  },
);

test("a case step waits until the alert that led here is marked as read, which would undo it", async () => {
  let answer = (_saved: object) => {};
  gateway.answers({
    updateAlertItem: () => new Promise((resolve) => (answer = resolve)),
    updateDetectedBreachStatus: { isSuccess: true },
  });
  const opened = { alertID: alert.alertId, alertStatus: "NEW", serviceType: alert.serviceType } as AlertItem;
  const updates = await renderLogic(() => useAlertUpdates(opened));
  await updates.act((logic) => void logic.markAsRead());
  const screen = await openPage();
  await screen.act((logic) => void logic.handleFooterAction("archive"));
  expect(gateway.requests("updateDetectedBreachStatus")).toHaveLength(0);
  await screen.act(() => answer({ isIVXSuccess: true }));
  expect(gateway.requests("updateDetectedBreachStatus")).toHaveLength(1);
});

test("saving asks nothing, removing asks first; a reload that fails doesn't call the change failed", async () => {
  gateway.answers({ PremiumBreachesByBreachId: { isSuccess: true } });
  const screen = await openPage();
  await screen.act((logic) => logic.handleFooterAction("save"));
  await screen.act((logic) => logic.handleFooterAction("remove"));
  expect(gateway.requests("deletePremiumBreachesByBreachId")).toEqual([]);
  gateway.answers({ getPremiumBreachesById: fail });
  await screen.act((logic) => logic.saveOrRemoveBreach());
  for (const route of ["savePremiumBreachesByBreachId", "deletePremiumBreachesByBreachId"])
    expect(gateway.requests(route)).toEqual([{ BreachIDs: [42], Source: 1 }]);
  expect(telemetry.events.map(({ name }) => name)).toEqual(["ExposureRadarSave", "ExposureRadarRemove"]);
  expect([device.alert.open, AlertStore.isAlertDetailUpdated]).toEqual([[], false]);
  expect(signals()).not.toContain(false);
});

describe.each([
  ["save", "savePremiumBreachesByBreachId", "Save OR Remove Breach On Search Detail Screen"],
  ["openCase", "updateDetectedBreachStatus", "Detected OR Alert Breach On Search Detail Screen"],
] as const)("%s", (action, route, label) => {
  const general = "Something went wrong. Please try again!";
  test.each([
    [{ isSuccess: false, errors: ["Too late."] }, "Too late.", []],
    [{ isSuccess: false, errors: [] }, general, []],
    [{}, general, []],
    [fail, general, [label]],
  ])("answered with %p leaves the details as they are", async (answer, message, recorded) => {
    gateway.answers({ [route]: answer });
    const unsaved = { ...details, body: { ...body, inSavedBreachList: false } };
    const screen = await openPage(unsaved);
    await screen.act((logic) => logic.handleFooterAction(action));
    expect([device.alert.open.map((open) => open.message), telemetry.errors]).toEqual([[message], recorded]);
    expect(screen.logic.breachDetailsState).toMatchObject({ breachDetails: unsaved, processing: false });
  });
});

test.each([
  { isLink: false, isFromAlert: false, goesBack: true },
  { isLink: true, isFromAlert: false, goesBack: true },
  { isLink: false, isFromAlert: true, goesBack: true },
  { isLink: true, isFromAlert: true, goesBack: false },
])("the way back: %j", async ({ isLink, isFromAlert, goesBack }) => {
  const screen = await openPage(details, isFromAlert);
  await screen.act((logic) => logic.handleBackButton(isLink));
  expect(BreachStore).toMatchObject({ isFromSearchDetailPage: goesBack, isFromBreachDetailActionPlan: isLink });
  expect(screen.navigation.goBack).toHaveBeenCalledTimes(goesBack ? 1 : 0);
  expect(screen.navigation.popToTop).toHaveBeenCalledTimes(goesBack ? 0 : 1);
});
