import type { BreachAction } from "@/api/useBreachApi";
import { telemetry } from "@/platform/telemetry";
import { BreachStore } from "@/stores/BreachStore";
import type { PageProps } from "@/tables/routes";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { convertLink } from "./convertLink";
import { useActionDetailsLogic } from "./useActionDetailsLogic";

const entry = { action: { id: 3, name: "Lock it" }, options: [{ fiActionQueueId: "12" }, { fiActionQueueId: 13 }] };

async function complete(answer: unknown, action: object = entry) {
  const open = { ...entry, action: { ...entry.action, localcompleted: null } };
  gateway.answers({ createCompletedAction: answer, getfiActionToDoList: { body: { fiActionTodos: [open] } } });
  const screen = await renderLogic<ReturnType<typeof useActionDetailsLogic>, PageProps<"ActionDetails">>(
    useActionDetailsLogic,
    { route: { params: { action: action as BreachAction } } },
  );
  await screen.act((logic) => logic.completeAction());
  return screen;
}

beforeEach(() => {
  device.reset();
  device.clock.pause = async () => {};
  BreachStore.dashboardBreachApiCall = false;
});

test("a completion sends its ids as numbers, and only its alert's button goes back", async () => {
  const { navigation, act } = await complete({ isSuccess: true });
  expect(gateway.requests("createCompletedAction")).toEqual([{ fiActionQueueId: [12, 13], id: 3, name: "Lock it" }]);
  expect([BreachStore.dashboardBreachApiCall, telemetry.events]).toEqual([true, []]);
  device.alert.dismiss();
  expect(navigation.goBack).not.toHaveBeenCalled();
  device.alert.press("Ok");
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  await act((logic) => logic.completeAction()); // while the page slides away
  expect(gateway.requests("createCompletedAction")).toHaveLength(1);
});

const general = "Something went wrong. Please try again!";
test.each([
  ["a refusal", { isSuccess: false, errors: ["Done already."] }, entry, "Done already.", []],
  ["an empty answer", {}, entry, general, []],
  ["a failure", () => Promise.reject(new Error("No connection")), entry, general, ["Complete Breach Action"]],
  ["an entry without options", { isSuccess: true }, { action: entry.action }, general, ["Complete Breach Action"]],
])("%s leaves the action open", async (_case, answer, action, message, recorded) => {
  await complete(answer, action);
  expect([device.alert.open.map((open) => open.message), telemetry.errors]).toEqual([[message], recorded]);
});

test.each([
  ["No [link] (here).", "No [link] (here)."],
  ["See [one](a$&) and [two](b).", 'See [<a href="a$&" target="_blank">one</a>] and [two](b).'],
  ['[one](a" onclick="b)', '[<a href="a&quot; onclick=&quot;b" target="_blank">one</a>]'],
])("the resource %p reads %p", (text, html) => expect(convertLink(text)).toBe(html));
