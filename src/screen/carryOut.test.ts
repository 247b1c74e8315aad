/*
 * Plays a back end whose requests arrive, get their answer or fail when a test says so, and checks
 * what the user hears of a change and how many requests go out. `save` starts a try and gives back
 * an object that is filled in at its end, while `seconds` moves the fake clock. Each test begins
 * with a sign-out, so that no open change of the one before is left in the session.
 */
import { RegistrationApi } from "@/api/RegistrationApi";
import { Unanswered } from "@/api/Unanswered";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import type { Change } from "./Change";
import { carryOut, lookAgain } from "./carryOut";

const offline = "No Internet Connection";
const failed = "Something went wrong. Please try again!";

/** Without an answer for as long as the test wants. */
let isSilent: boolean;
/** What the back end has made, in order. */
let made: string[];
/** Let a request arrive or its answer come back, or end it. */
let requests: { arrive(): void; answer(): void; fail(): void }[];
/**
 * Silence is decided when the question is asked: one asked while `isSilent` is set never ends,
 * even if the flag falls later.
 */
const askBackEnd = async <Answer>(answer: () => Answer) => (isSilent ? new Promise<never>(() => {}) : answer());

beforeEach(async () => {
  await AuthenticationStore.clear();
  isSilent = false;
  made = [];
  requests = [];
  jest.spyOn(RegistrationApi, "askForSignOfLife").mockImplementation(() => askBackEnd(() => ({})));
});

/**
 * With 0 the time stands still, but promises that are settled get to run what follows them.
 */
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

/** The end of a try, as its user hears of it: undefined while she waits. */
function save(text: string, change: Change = {}) {
  const send = () =>
    new Promise<object>((answer, fail) => {
      // Arriving and answering are apart, so that a change can be in `made` while its sender still
      // waits.
      const arrive = () => void made.push(text);
      requests.push({ arrive, answer: () => answer({ isSuccess: true }), fail: () => fail(new Unanswered("lost")) });
    });
  const heard: { end?: string } = {};
  const isDone = () => askBackEnd(() => made.includes(text));
  // All tries share record "7" and so queue up, unless a test says otherwise. As `change` comes
  // last, `isDone: undefined` takes the look away.
  carryOut("Save", send, { record: "7", isDone, ...change }).then(
    () => (heard.end = "saved"),
    (error: Error) => (heard.end = error.message),
  );
  return heard;
}

test.each([
  ["with a look", {}],
  ["that can't be looked up", { isDone: undefined }],
  ["whose look is dear", { isLookDear: true }],
])("a change %s ends within ten seconds on a silent network, and only there", async (_case, change) => {
  // A record of its own, or `lost` would wait for its turn behind this one.
  const slow = save("slow", { record: "8", ...change });
  await seconds(30);
  expect(slow.end).toBeUndefined();
  isSilent = true;
  const lost = save("lost", change);
  await seconds(9);
  expect([lost.end, slow.end]).toEqual([offline, offline]);
});

test("one that is there needn't wait for its answer, nor need the next one", async () => {
  const first = save("first");
  await seconds(1);
  requests[0]?.arrive();
  await seconds(4);
  // Same record as the first, whose answer never came: its request goes out because the look found
  // "first" in `made`.
  const second = save("second");
  await seconds(0);
  expect([first.end, requests.length]).toEqual(["saved", 2]);
  requests[1]?.answer();
  await seconds(0);
  expect(second.end).toBe("saved");
});

describe("after a try of which nobody knew", () => {
  const change = { reload: jest.fn(), onFoundLater: jest.fn() };
  const follow = () => [change.reload.mock.calls.length, change.onFoundLater.mock.calls.length];

  beforeEach(async () => {
    isSilent = true;
    const first = save("text", change);
    await seconds(9);
    expect(first.end).toBe(offline);
    // Giving up has raised the flags already. `follow` shall count from here on; the mocked sign
    // of life stays in place.
    jest.clearAllMocks();
    isSilent = false;
  });

  test.each([
    ["its answer comes", () => requests[0]?.answer()],
    ["a page is visited", lookAgain],
    ["its connection ends", () => requests[0]?.fail()],
  ])("the pages follow once %s, and another try from the open form sends nothing", async (_case, happen) => {
    requests[0]?.arrive();
    happen();
    await seconds(0);
    // The answer and a visit come once more, whichever came first: the counts must stay at one
    // each.
    requests[0]?.answer();
    lookAgain();
    await seconds(0);
    expect(follow()).toEqual([1, 1]);
    const again = save("text", change);
    await seconds(0);
    expect([again.end, made]).toEqual(["saved", ["text"]]);
  });

  test("another one waits for it, and isn't sent once its own user was told", async () => {
    const second = save("other text", change);
    await seconds(9);
    // The back end answers again, so the text isn't the offline one: this try ended while waiting
    // for the first.
    expect(second.end).toBe(failed);
    const third = save("text", change);
    await seconds(1);
    requests[0]?.arrive();
    requests[0]?.answer();
    await seconds(0);
    expect([third.end, requests.length, made]).toEqual(["saved", 1, ["text"]]);
  });

  test("another one goes out when the first can't arrive any more", async () => {
    await seconds(40);
    const second = save("text", change);
    await seconds(4);
    expect(requests).toHaveLength(1);
    // It fails without having arrived, so `made` is still empty: the look finds nothing and the
    // waiting try is sent.
    requests[0]?.fail();
    await seconds(0);
    requests[1]?.answer();
    await seconds(0);
    expect([second.end, requests.length]).toEqual(["saved", 2]);
  });

  test("it touches nothing of the next user", async () => {
    await AuthenticationStore.clear();
    // Has no follow-ups of its own, so that any call counted would come from the first user's try.
    // It is sent at once, without waiting for that one.
    const next = save("text", { ...change, onFoundLater: undefined, reload: undefined });
    requests[0]?.arrive();
    requests[0]?.answer();
    await seconds(0);
    expect([follow(), requests.length, next.end]).toEqual([[0, 0], 2, undefined]);
  });
});

test("one that two buttons ask for is made once, also after its users were told", async () => {
  const change = { isShared: true };
  const ends = [save("report", change), save("report", change)];
  await seconds(20);
  isSilent = true;
  await seconds(9);
  expect([requests.length, ...ends.map(({ end }) => end)]).toEqual([1, offline, offline]);
  isSilent = false;
  requests[0]?.arrive();
  const third = save("report", change);
  await seconds(0);
  expect([requests.length, third.end]).toEqual([1, "saved"]);
});

test("one that does no harm twice is sent anew as soon as a connection that is back would have brought it", async () => {
  isSilent = true;
  save("text", { isHarmlessTwice: true });
  await seconds(12);
  isSilent = false;
  save("text", { isHarmlessTwice: true });
  // The first request went out at 0 and the connection was back at 12, which gives it another 12
  // seconds to arrive. At 23 there is still one request, at 24 the second goes out.
  await seconds(11);
  const third = save("text", { isHarmlessTwice: true });
  expect(requests).toHaveLength(1);
  await seconds(1);
  requests[1]?.answer();
  await seconds(0);
  expect([third.end, requests.length]).toEqual(["saved", 2]);
});

test("one that asks for something first doesn't begin after its user was told", async () => {
  isSilent = true;
  let answer = () => {};
  const send = jest.fn(async () => ({ isSuccess: true }));
  const end = carryOut(
    "Save",
    async (endIfGivenUp) => {
      await new Promise<void>((resolve) => (answer = resolve));
      // By now the user has read the offline message, so this throws and `send` is never reached.
      endIfGivenUp();
      return send();
    },
    {},
  ).catch((error: Error) => error.message);
  await seconds(9);
  answer();
  await seconds(0);
  expect([await end, send.mock.calls]).toEqual([offline, []]);
});
