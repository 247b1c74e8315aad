import { clock } from "@/platform/clock";
import { telemetry } from "@/platform/telemetry";
import { resetCredit } from "@/test/creditSubscriber";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { useCreditLockLogic } from "./useCreditLockLogic";

const statusOf = (statusCode: string) => ({ hasError: false, getStatusResponse: { actionData: { statusCode } } });
const broken = () => Promise.reject(new Error("down"));
const changesSent = () => ["/lock", "/unlock"].filter((route) => gateway.requests(route).length > 0);

function open(status: string) {
  gateway.answers({ GetLockStatus: statusOf(status) });
  return renderLogic(useCreditLockLogic);
}

beforeEach(resetCredit);

test.each([
  ["LOCKED", ["/unlock"], false, false],
  ["UN_LOCKED", ["/lock"], true, false],
  ["NO_LOCK_OR_FREEZE", ["/lock"], true, false],
  ["FREEZE", [], false, true],
  ["PENDING", [], false, true],
])("the switch of a report that is %s sends %j", async (status, sent, isLocked, isStatusFreeze) => {
  gateway.answers({ "/lock": { status: "LOCKED" }, "/unlock": { status: "UN_LOCKED" } });
  const screen = await open(status);
  expect(screen.logic.creditLockState.isStatusFreeze).toBe(status === "FREEZE");
  await screen.act((logic) => logic.setIsStatusFreeze(false));
  await screen.act((logic) => logic.onSwitchPress());
  expect(changesSent()).toEqual(sent);
  expect(screen.logic).toMatchObject({ isLocked, creditLockState: { isStatusFreeze, processing: false } });
  expect(gateway.requests("GetLockStatus")).toHaveLength(1);
});

test.each([
  ["UN_LOCKED", { hasError: true, status: "LOCKED" }, "unable to lock", []],
  ["UN_LOCKED", null, "unable to lock", []],
  ["LOCKED", broken, "unable to unlock", ["Update Credit Lock Status"]],
])("a report stays %s after the answer %j", async (status, answer, words, errors) => {
  jest.spyOn(clock, "pause").mockResolvedValue();
  gateway.answers({ lock: answer });
  const screen = await open(status);
  await screen.act((logic) => logic.onSwitchPress());
  expect(device.alert.open).toMatchObject([{ message: expect.stringContaining(words) }]);
  expect(screen.logic.creditLockState).toMatchObject({ status, processing: false });
  expect(telemetry.errors).toEqual(errors);
});

test("a lock whose answer names no status shows what the bureau says next", async () => {
  const screen = await open("UN_LOCKED");
  gateway.answers({ "/lock": { hasError: false }, GetLockStatus: statusOf("LOCKED") });
  await screen.act((logic) => logic.onSwitchPress());
  expect(screen.logic.isLocked).toBe(true);
});

test.each([
  [{}, []],
  [{ ...statusOf("LOCKED"), hasError: true }, []],
  [broken, ["Set Credit Lock Initial Load Data"]],
])("the status answer %j gives the bureau's error view, and Try Again the switch", async (GetLockStatus, errors) => {
  gateway.answers({ GetLockStatus });
  const screen = await renderLogic(useCreditLockLogic);
  expect([screen.logic.showSystemError, telemetry.errors]).toEqual([true, errors]);
  gateway.answers({ GetLockStatus: statusOf("LOCKED") });
  await screen.act((logic) => logic.handleInitialLoad());
  expect(screen.logic).toMatchObject({ showSystemError: false, isLocked: true });
});

test("an open question is still open when the tab is built anew", async () => {
  const first = await open("LOCKED");
  await first.act((logic) => logic.updateLayout(3));
  first.unmount();
  const { accordionData } = (await open("LOCKED")).logic;
  expect(accordionData.map(({ expanded }) => expanded)).toEqual([false, false, false, true, false]);
});
