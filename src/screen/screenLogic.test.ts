import { observable } from "mobx";
import { useLayoutEffect } from "react";
import { AccountApi } from "@/api/AccountApi";
import { GivenUp, Unanswered } from "@/api/Unanswered";
import { http } from "@/platform/http";
import { os } from "@/platform/os";
import { telemetry } from "@/platform/telemetry";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { renderLogic } from "@/test/renderLogic";
import { markChange } from "@/utils/changes";
import { accepted, notRefused } from "./accepted";
import { attempt } from "./attempt";
import { carryOut } from "./carryOut";
import { duringSystemDialog } from "./duringSystemDialog";
import { inBackground } from "./inBackground";
import { silent } from "./notify";
import { NothingToShow } from "./Refusal";
import { useChange } from "./useChange";
import { useFocus } from "./useFocus";
import { type FormField, useFormFields } from "./useFormFields";
import { useReload } from "./useReload";
import { useScreenState } from "./useScreenState";

beforeEach(() => device.reset());

const shownMessages = async () => {
  await jest.advanceTimersByTimeAsync(100);
  return device.alert.open.map(({ message }) => message);
};

test("loading shows the spinner, then the content or the error view", async () => {
  const screen = await renderLogic(() => useScreenState({ names: [""] }));
  let deliver = (_names: string[]) => {};
  const step = async () =>
    screen.logic.update({ names: await new Promise<string[]>((resolve) => (deliver = resolve)) });

  let loading: Promise<boolean> | undefined;
  await screen.act((logic) => {
    loading = logic.load("Load Names", step);
  });
  expect(screen.logic.state).toMatchObject({ finishedLoading: false, names: [""] });
  await screen.act(() => deliver(["Ada"]));
  expect(screen.logic.state).toMatchObject({ finishedLoading: true, hasError: false, names: ["Ada"] });
  expect(await loading).toBe(true);

  await screen.act((logic) => logic.load("Load Names", () => Promise.reject(new Error("down"))));
  expect(screen.logic.state).toMatchObject({
    finishedLoading: true,
    hasError: true,
    errorText: "Something went wrong. Please try again!",
  });
  await screen.act((logic) => logic.load("Load Names", async () => {}));
  expect(screen.logic.state).toMatchObject({ hasError: false, errorText: "" });
  expect(telemetry.errors).toEqual(["Load Names"]);
});

test("who tries again after a failure sees the spinner; that there is nothing to show is no failure", async () => {
  const screen = await renderLogic(() => useScreenState({}));
  await screen.act(({ load }) => load("Rows", () => Promise.reject(new Error("down"))));
  expect(screen.logic.state).toMatchObject({ hasError: true, isEmpty: false });
  let fail = (_reason: Error) => {};
  const answer = () => new Promise<void>((_resolve, reject) => (fail = reject));
  await screen.act(({ load, refresh }) => void refresh(() => load("Rows", answer, { keepContent: true })));
  expect(screen.logic.state.finishedLoading).toBe(false);
  await screen.act(() => fail(new NothingToShow("No rows yet")));
  expect(screen.logic.state).toMatchObject({ finishedLoading: true, isEmpty: true, errorText: "No rows yet" });
});

test("an overtaken load that fails late doesn't put its error over the newer content", async () => {
  const screen = await renderLogic(() => useScreenState({}));
  let fail = () => {};
  await screen.act((logic) => void logic.load("First", () => new Promise((_resolve, reject) => (fail = reject))));
  await screen.act((logic) => logic.load("Second", async () => {}));
  await screen.act(() => fail());
  expect(screen.logic.state).toMatchObject({ finishedLoading: true, hasError: false });
});

test("the rows of a filter that was chosen before don't replace those of the present one", async () => {
  const screen = await renderLogic(() => useScreenState({ rows: ["none"] }));
  let deliver = (_rows: string[]) => {};
  const slowRows = new Promise<string[]>((resolve) => (deliver = resolve));
  await screen.act((logic) => void logic.load("All", async (show) => show({ rows: await slowRows })));
  await screen.act((logic) => logic.load("Unread", async (show) => show({ rows: ["unread"] })));
  await screen.act(() => deliver(["all"]));
  expect(screen.logic.state.rows).toEqual(["unread"]);
});

test("what a load shows early stands while it goes on, and so does a list that is pulled down", async () => {
  const screen = await renderLogic(() => useScreenState({ rows: ["none"] }));
  let deliver = (_rows: string[]) => {};
  const freshRows = () => new Promise<string[]>((resolve) => (deliver = resolve));
  await screen.act(({ load }) => {
    void load("Rows", async (show) => {
      show({ rows: ["kept"] });
      show({ rows: await freshRows() });
    });
  });
  expect(screen.logic.state).toMatchObject({ finishedLoading: true, rows: ["kept"] });
  await screen.act(() => deliver(["first"]));

  await screen.act(
    ({ load, refresh }) => void refresh(() => load("Rows", async (show) => show({ rows: await freshRows() }))),
  );
  expect(screen.logic.state).toMatchObject({ finishedLoading: true, isRefreshing: true, rows: ["first"] });
  await screen.act(() => deliver(["second"]));
  expect(screen.logic.state).toMatchObject({ isRefreshing: false, rows: ["second"] });
  await screen.act(({ load }) => void load("Rows", freshRows));
  expect(screen.logic.state.finishedLoading).toBe(false);
});

test("an answer that something has changed meanwhile is asked for again", async () => {
  const screen = await renderLogic(() => useScreenState({ rows: ["none"] }));
  const answers = [["old"], ["new"]];
  const ask = async () => {
    const rows = answers.shift() ?? [];
    if (rows[0] === "old") markChange();
    return rows;
  };
  await screen.act(({ load }) => load("Rows", async (show) => show({ rows: await ask() })));
  expect(screen.logic.state.rows).toEqual(["new"]);
});

describe("a change", () => {
  const lost = () => Promise.reject(new Unanswered("lost"));
  const offline = "No Internet Connection";
  const failed = "Something went wrong. Please try again!";

  test.each([
    ["a lost answer to what was done", lost, async () => true, []],
    ["a lost answer to what wasn't", lost, async () => false, [failed]],
    ["a lost answer that nobody can look up", lost, undefined, [failed]],
    ["a lost answer and a lost look", lost, lost, [offline]],
    ["no word of a route that only says no", async () => notRefused({}), async () => false, []],
    ["no yes to what was done", async () => accepted<{ isSuccess?: boolean }>({}), async () => true, []],
    ["no yes to what wasn't", async () => accepted<{ isSuccess?: boolean }>({}), async () => false, [failed]],
    ["a no", async () => notRefused({ hasError: true, errors: ["Taken"] }), async () => true, ["Taken"]],
  ])("with %s ends truly, and what shows it loads anew", async (_case, step, isDone, messages) => {
    const screen = await renderLogic(() => useScreenState({}));
    const reload = jest.fn();
    const results: boolean[] = [];
    await screen.act(async ({ write }) => results.push(await write(`Save ${_case}`, step, { isDone, reload })));
    expect(results).toEqual([messages.length === 0]);
    expect(await shownMessages()).toEqual(messages);
    expect(reload).toHaveBeenCalledTimes(1);
  });

  test("that is uncertain isn't sent again before a look", async () => {
    const screen = await renderLogic(() => useScreenState({}));
    const charge = jest.fn(lost);
    const looks = [lost, lost, async () => false, async () => true];
    const isDone = () => looks.shift()?.() ?? lost();
    for (const _tap of looks.slice(1)) await screen.act(({ write }) => write("Charge", charge, { isDone }));
    expect(charge).toHaveBeenCalledTimes(2);
    expect(await shownMessages()).toEqual([offline, offline]);
  });

  test("that was lost on its way may arrive late: it isn't sent again either", async () => {
    const charge = jest.fn(lost);
    const looks = [false, true];
    const isDone = async () => looks.shift() ?? false;
    await expect(carryOut("Charge late", charge, { isDone })).rejects.toThrow("lost");
    await carryOut("Charge late", charge, { isDone });
    expect(charge).toHaveBeenCalledTimes(1);
  });

  describe("that costs something and that a gateway has given up", () => {
    const charge = jest.fn(() => Promise.reject(new GivenUp("504")));
    const open = async (isDone: () => Promise<boolean>) => {
      charge.mockClear();
      const screen = await renderLogic(() => useScreenState({}));
      const tap = () =>
        screen.act(({ write }) => void write(expect.getState().currentTestName, charge, { isDone, isCostly: true }));
      const wait = (milliseconds: number) => screen.act(() => jest.advanceTimersByTimeAsync(milliseconds));
      await tap();
      return { screen, tap, wait };
    };

    test("counts as failed after half a minute", async () => {
      const { screen, wait } = await open(async () => false);
      await wait(29_000);
      expect([screen.logic.state.processing, await shownMessages()]).toEqual([true, []]);
      await wait(1000);
      expect([screen.logic.state.processing, await shownMessages()]).toEqual([false, [failed]]);
    });

    test("is told at once where the look fails, and waited for at the next tap", async () => {
      const looks = [lost, async () => false, async () => true];
      const { screen, tap, wait } = await open(() => looks.shift()?.() ?? lost());
      expect([screen.logic.state.processing, await shownMessages()]).toEqual([false, [offline]]);
      await tap();
      await wait(5000);
      expect([screen.logic.state.processing, await shownMessages()]).toEqual([false, [offline]]);
      expect(charge).toHaveBeenCalledTimes(1);
    });

    test("is looked for once more when the half minute is over, however long a look takes", async () => {
      let given = 0;
      const looks: number[] = [];
      charge.mockImplementationOnce(async () => {
        given = Date.now();
        throw new GivenUp("504");
      });
      const { wait } = await open(async () => {
        looks.push(Date.now() - given);
        await new Promise((end) => setTimeout(end, 4000));
        return false;
      });
      await wait(60_000);
      expect(looks.at(-1)).toBeGreaterThanOrEqual(30_000);
      expect(await shownMessages()).toEqual([failed]);
    });

    test("isn't looked up in the name of the next user", async () => {
      const isDone = jest.fn(async () => false);
      const { wait } = await open(isDone);
      await AuthenticationStore.clear();
      await wait(30_000);
      expect([isDone.mock.calls.length, await shownMessages()]).toEqual([1, []]);
    });
  });

  test.each([
    ["until the connection is back", lost, 12],
    ["a few times of a back end that can't tell", () => Promise.reject(new Error("locked")), 3],
  ])("that even the look can't tell of is looked up at the next visits: %s", async (_case, fail, looks) => {
    const screen = await renderLogic(() => {
      useFocus(() => {});
      return useScreenState({});
    });
    const isDone = jest.fn(fail);
    const onFoundLater = jest.fn();
    await screen.act(({ write }) => write(`Save ${_case}`, lost, { isDone, onFoundLater }));
    for (let visit = 1; visit < 12; visit += 1) await screen.navigation.focus();
    expect(isDone).toHaveBeenCalledTimes(looks);
    isDone.mockResolvedValue(true as never);
    for (let visit = 1; visit < 3; visit += 1) await screen.navigation.focus();
    expect(onFoundLater).toHaveBeenCalledTimes(looks === 12 ? 1 : 0);
    expect(await shownMessages()).toEqual([offline]);
  });

  test("of which nothing shows isn't looked up before it is asked for again", async () => {
    const screen = await renderLogic(() => {
      useFocus(() => {});
      return useScreenState({});
    });
    const isDone = jest.fn(lost);
    await screen.act(({ write }) => write("Save secret", lost, { isDone, isApart: true }));
    await screen.navigation.focus();
    expect(isDone).toHaveBeenCalledTimes(1);
    expect(await shownMessages()).toEqual([offline]);
  });

  test.each([true, false])(
    "that is looked up beyond a logout concerns nobody any more (found: %s)",
    async (isThere) => {
      const screen = await renderLogic(() => useScreenState({}));
      const isDone = async () => {
        await AuthenticationStore.clear();
        return isThere || lost();
      };
      const results: boolean[] = [];
      await screen.act(async ({ write }) => results.push(await write("Save password", lost, { isDone })));
      expect([results, await shownMessages()]).toEqual([[false], []]);
    },
  );

  test("of a record waits for the one before it, also if that fails", async () => {
    const sent: string[] = [];
    let end = () => {};
    const first = carryOut("Save", () => new Promise((_done, fail) => (end = () => fail(new Error("down")))), {
      record: "7",
    });
    const second = carryOut("Save", async () => sent.push("second"), { record: "7" });
    await carryOut("Save", async () => sent.push("other"), { record: "8" });
    expect(sent).toEqual(["other"]);
    end();
    await expect(first).rejects.toThrow("down");
    await second;
    expect(sent).toEqual(["other", "second"]);
  });
});

test("only a yes is accepted", () => {
  const answers: { isSuccess?: boolean; hasError?: boolean }[] = [
    {},
    null as never,
    { hasError: false },
    { isSuccess: true, hasError: true },
  ];
  for (const answer of answers) expect(() => accepted(answer, "Not saved")).toThrow("Not saved");
  expect(accepted({ IsSuccess: true, key: 7 }).key).toBe(7);
});

test("a failure in the background is recorded once, a refusal never", async () => {
  jest.spyOn(http, "request").mockResolvedValueOnce(new Response("{}", { status: 500 }));
  inBackground(AccountApi.isDeviceLimitExceeded());
  inBackground(() => accepted({ isSuccess: false }));
  inBackground(() => JSON.parse("{"));
  await renderLogic(() => {});
  expect(telemetry.errors).toEqual([expect.stringContaining("SyntaxError"), CrashContexts.api.internalPost]);
});

test.each([
  ["answers", async () => new Response("{}")],
  ["answers without a body", async () => new Response(null, { status: 204 })],
  ["breaks off", () => Promise.reject(new Error("down"))],
])("a request that %s after the logout ends its step without a word or a record", async (_case, ending) => {
  jest.spyOn(http, "request").mockImplementationOnce(() => AuthenticationStore.clear().then(ending));
  expect(await attempt("Count Devices", () => AccountApi.isDeviceLimitExceeded())).toBe(false);
  expect([await shownMessages(), telemetry.errors]).toEqual([[], []]);
});

test("a second tap is ignored while the first is answered, and a failure leaves a usable screen", async () => {
  const screen = await renderLogic(() => useScreenState({}));
  const save = jest.fn(() => new Promise((_resolve, reject) => setTimeout(() => reject(new Error("down")), 50)));
  const answers: Promise<boolean>[] = [];
  await screen.act((logic) => void answers.push(logic.run("Save", save), logic.run("Save", save)));
  expect(screen.logic.state.processing).toBe(true);
  await screen.act(() => jest.advanceTimersByTimeAsync(50));
  expect(await Promise.all(answers)).toEqual([false, false]);
  expect(save).toHaveBeenCalledTimes(1);
  expect(screen.logic.state.processing).toBe(false);
  expect(await shownMessages()).toEqual(["Something went wrong. Please try again!"]);
});

test.each([
  ["the first error text", { hasError: true, errors: ["Name taken", "Too long"] }, "Name taken"],
  ["the screen's own text", { isSuccess: false, errors: [] }, "Not saved"],
  ["a text that stands in no list", { hasError: true, errors: "Name taken" }, "Name taken"],
  ["the screen's own text for errors that are no texts", { hasError: true, errors: [{ code: 7 }] }, "Not saved"],
  ["the screen's own text for errors that are no list", { hasError: true, errors: { name: 7 } }, "Not saved"],
  ["the screen's own text for an answer of null", null as unknown as object, "Not saved"],
  ["the public services' spelling", { HasError: true, Errors: ["Code expired"] }, "Code expired"],
])("a refusal shows %s and is no crash", async (_case, answer, message) => {
  const screen = await renderLogic(() => useScreenState({}));
  await screen.act((logic) => logic.run("Save", async () => notRefused(answer, "Not saved")));
  expect(await shownMessages()).toEqual([message]);
  expect(telemetry.errors).toEqual([]);
});

test("whoever is to hear of nothing hears of no failure and no refusal", async () => {
  const screen = await renderLogic(() => useScreenState({}));
  await screen.act((logic) => logic.run("Save", () => Promise.reject(new Error("down")), silent));
  await screen.act((logic) => logic.run("Save", async () => notRefused({ hasError: true }), silent));
  expect(await shownMessages()).toEqual([]);
});

test("a screen loads when it opens, and on coming back only after a change elsewhere or a failure", async () => {
  const store = { isListUpdated: false };
  const load = jest.fn(async () => true);
  const screen = await renderLogic(() => useReload(store, "isListUpdated", load));
  await screen.navigation.blur();
  await screen.navigation.focus();
  expect(load).toHaveBeenCalledTimes(1);
  await screen.navigation.blur();
  store.isListUpdated = true;
  await screen.navigation.focus();
  expect(load).toHaveBeenCalledTimes(2);
  expect(store.isListUpdated).toBe(false);

  load.mockResolvedValueOnce(false);
  await screen.act((reload) => reload());
  await screen.navigation.blur();
  await screen.navigation.focus();
  expect(load).toHaveBeenCalledTimes(4);
  expect(store.isListUpdated).toBe(false);
});

test("a change of a box reaches the screen until it closes, also one that comes while it is being drawn", async () => {
  const box = observable({ isConnected: false });
  const seen: boolean[] = [];
  const screen = await renderLogic(() => {
    useLayoutEffect(() => {
      box.isConnected = true;
    }, []);
    useChange(box, "isConnected", (isConnected) => seen.push(isConnected));
  });
  expect(seen).toEqual([true]);
  box.isConnected = false;
  box.isConnected = false;
  screen.unmount();
  box.isConnected = true;
  expect(seen).toEqual([true, false]);
});

test("the flag of a system dialog stays up until the last of them has closed, also by a failure", async () => {
  void duringSystemDialog(() => new Promise(() => {})); // Android has ended it without an answer
  GlobalStore.setIAPFlow(false);
  let close = () => {};
  const picker = duringSystemDialog(() => new Promise<void>((resolve) => (close = resolve)));
  await expect(duringSystemDialog(() => Promise.reject(new Error("refused")))).rejects.toThrow("refused");
  expect(GlobalStore.isIAPFlow).toBe(true);
  close();
  await picker;
  expect(GlobalStore.isIAPFlow).toBe(false);
});

test.each([
  ["inactive", "active"], // as iOS has it under the dialog
  ["inactive", "background"],
  ["background", os === "ios" ? "background" : "active"], // on Android the dialog itself may have it there
])("of a system dialog that ends while the app is %s, the flag falls once it is %s", async (during, next) => {
  device.appState.change(during);
  await duringSystemDialog(async () => {});
  expect(GlobalStore.isIAPFlow).toBe(during !== next);
  device.appState.change(next);
  await Promise.resolve();
  expect(GlobalStore.isIAPFlow).toBe(false);
});

describe("a form", () => {
  const field = (value: string) => ({
    value,
    focus: jest.fn(),
    getValue() {
      return this.value;
    },
    validate() {
      return this.value !== "";
    },
  });

  test("gives the focus to the first row that fails, and its values once all pass", async () => {
    const fields = [field("Ada"), field(""), field("")];
    const complete = jest.fn();
    const { logic } = await renderLogic(() => useFormFields(complete));
    for (const [row, entry] of fields.entries()) logic.fieldRef(row)(entry as FormField);
    logic.submit();
    expect(fields.map(({ focus }) => focus.mock.calls.length)).toEqual([0, 1, 0]);
    expect(complete).not.toHaveBeenCalled();
    for (const entry of fields) entry.value ||= "filled";
    logic.submit();
    expect(complete).toHaveBeenCalledWith(["Ada", "filled", "filled"]);
  });

  test("the return key checks its row and moves on, over rows that aren't drawn, and completes at the last", async () => {
    const [first, last] = [field(""), field("Lovelace")];
    const complete = jest.fn();
    const { logic } = await renderLogic(() => useFormFields(complete));
    logic.fieldRef(0)(first);
    logic.fieldRef(1)(null);
    logic.fieldRef(2)(last);
    logic.handleReturnKey(0);
    expect([first.focus.mock.calls.length, last.focus.mock.calls.length]).toEqual([1, 0]);
    first.value = "Ada";
    logic.handleReturnKey(0);
    expect(last.focus).toHaveBeenCalledTimes(1);
    expect(complete).not.toHaveBeenCalled();
    logic.handleReturnKey(2);
    expect(complete).toHaveBeenCalledWith(["Ada", "", "Lovelace"]);
  });
});

test("an entry that waits for a reload stays shut once the user has left the page", async () => {
  let endLoad = () => {};
  const reload = () => new Promise<void>((resolve) => (endLoad = resolve));
  const open = jest.fn();
  const screen = await renderLogic(() => useScreenState({}));
  for (const leaves of [false, true]) {
    await screen.act(({ load, openEntry }) => {
      void load("List", reload);
      void openEntry(open);
    });
    if (leaves) await screen.navigation.blur();
    await screen.act(() => endLoad());
    expect(open).toHaveBeenCalledTimes(1);
  }
});
