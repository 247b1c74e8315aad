import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import Constants from "expo-constants";
import { buildSettings } from "@/platform/buildSettings";
import { http } from "@/platform/http";

let server: Server;
let host: string;
let heard: string[] = [];

beforeAll(async () => {
  server = createServer((request, response) => {
    if (request.method !== "HEAD") heard.push(`${request.method} ${request.url}`); // a sign of life may come late
    if (request.url === "/silent") return;
    response.writeHead(request.url === "/refused" ? 403 : 200).end('{"isSuccess":true}');
  });
  await new Promise<void>((listening) => server.listen(0, listening));
  host = `localhost:${(server.address() as AddressInfo).port}`;
  buildSettings.LOCAL_BACK_END = host;
});
beforeEach(() => {
  heard = [];
});
afterEach(() => jest.restoreAllMocks());
afterAll(() => {
  server.close();
  server.closeAllConnections();
});

test("the local back end answers to its https address", async () => {
  const answer = await http.request(`https://${host}/save`, { method: "POST", body: "{}" });
  expect([answer.status, await answer.json()]).toEqual([200, { isSuccess: true }]);
  expect(heard).toEqual(["POST /save"]);
});

test("a refusal is an answer, a broken connection a failure", async () => {
  expect((await http.request(`https://${host}/refused`)).status).toBe(403);
  buildSettings.LOCAL_BACK_END = "localhost:9";
  await expect(http.request("https://localhost:9/")).rejects.toThrow();
  buildSettings.LOCAL_BACK_END = host;
});

describe("a request without an answer", () => {
  afterEach(() => jest.advanceTimersByTimeAsync(1000)); // the end of a silence

  const realFetch = fetch;
  const noAnswer = () => new Promise<never>(() => {});
  const play = (answerSign: () => Promise<Response>) =>
    jest
      .spyOn(globalThis, "fetch")
      .mockImplementation((url, request) => (request?.method === "HEAD" ? answerSign() : realFetch(url, request)));
  /** The milliseconds until it fails. */
  const waitInVain = async (longest: number) => {
    const begun = Date.now();
    const end = http.request(`https://${host}/silent`).catch(() => Date.now() - begun);
    await jest.advanceTimersByTimeAsync(longest);
    return Promise.race([end, "longer"]);
  };

  test.each([
    { case: "answers others", sign: async () => new Response() },
    { case: "refuses to give a sign", sign: () => Promise.reject(new TypeError("Redirected to http:")) },
  ])("has a minute while the server $case", async ({ sign }) => {
    play(sign);
    expect(await waitInVain(60_000)).toBe(60_000);
    expect((await http.request(`https://${host}/`)).status).toBe(200);
  });

  test("ends within ten seconds on a silent network, and what follows from it at once", async () => {
    play(noAnswer);
    expect(await waitInVain(9000)).toBe(9000);
    await expect(http.request(`https://${host}/`)).rejects.toThrow("silent");
    await jest.advanceTimersByTimeAsync(1000);
    expect((await http.request(`https://${host}/`)).status).toBe(200);
  });

  test("ends later when the silence begins after the first bytes: a sign might wait behind them", async () => {
    play(noAnswer).mockResolvedValueOnce({ json: noAnswer } as never);
    const answer = await http.request(`https://${host}/`);
    const failure = jest.fn();
    answer.json().catch(failure);
    const other = waitInVain(34_000);
    expect([await other, failure.mock.calls.length, http.isSilent()]).toEqual(["longer", 0, false]);
    await jest.advanceTimersByTimeAsync(1000);
    expect([failure.mock.calls.length, http.isSilent()]).toEqual([1, true]);
  });

  test("ends soon when its body breaks off, though an iPhone goes on reading", async () => {
    const addListener = (_event: string, tellEnd: () => void) => setTimeout(tellEnd, 2000);
    play(async () => new Response()).mockResolvedValueOnce({ json: noAnswer, addListener } as never);
    const answer = await http.request(`https://${host}/`);
    const failure = jest.fn();
    answer.json().catch(failure);
    await jest.advanceTimersByTimeAsync(9000);
    expect([failure.mock.calls.length, http.isSilent()]).toEqual([1, false]);
  });

  test("has minutes for a large file, up or down, while signs come late behind it", async () => {
    const after = (seconds: number, end: unknown) =>
      new Promise<never>((resolve) => setTimeout(resolve, seconds * 1000, end));
    const fetching = play(() => after(20, new Response()));
    fetching.mockResolvedValueOnce({ json: () => after(280, "down") } as never);
    const down = (await http.request(`https://${host}/`)).json().catch((error) => error);
    await jest.advanceTimersByTimeAsync(290_000);
    fetching.mockReturnValueOnce(after(280, { json: async () => "up" }));
    const body = "x".repeat(3_000_000);
    const up = http.request(`https://${host}/`, { method: "POST", body }).then((answer) => answer.json());
    up.catch(() => {});
    await jest.advanceTimersByTimeAsync(290_000);
    expect([await down, await up]).toEqual(["down", "up"]);
  });

  const after = (seconds: number, end: unknown) =>
    new Promise<never>((resolve) => setTimeout(resolve, seconds * 1000, end));
  const isSound = { json: async () => "sound" };

  test("isn't cut off when the phone has slept, or when its headers came late", async () => {
    const fetching = play(async () => new Response());
    const ask = () => http.request(`https://${host}/`).then((answer) => answer.json());
    fetching.mockReturnValueOnce(after(8, isSound));
    const overSleep = ask();
    jest.setSystemTime(Date.now() + 70_000);
    await jest.advanceTimersByTimeAsync(8000);
    expect(await overSleep).toBe("sound");
    fetching.mockReturnValueOnce(after(52, { json: () => after(12, "sound") }));
    const late = ask();
    await jest.advanceTimersByTimeAsync(64_000);
    expect(await late).toBe("sound");
  });

  test("has more time where the phone sends five at once and each takes 25 seconds", async () => {
    const fetching = play(async () => new Response());
    let turn = Promise.resolve<unknown>(undefined);
    const ends = Array.from({ length: 12 }, (_, index) => {
      if (index % 5 === 0) turn = turn.then(() => after(25, isSound));
      fetching.mockReturnValueOnce(turn as never);
      return http.request(`https://${host}/`).then((answer) => answer.json());
    });
    const all = Promise.all(ends).catch((error) => error);
    await jest.advanceTimersByTimeAsync(75_000);
    expect(await all).toEqual(ends.map(() => "sound"));
  });

  test("goes on while others are answered, though the sign waits behind them", async () => {
    play(noAnswer);
    const failure = jest.fn();
    http.request(`https://${host}/silent`).catch(failure);
    await jest.advanceTimersByTimeAsync(7000);
    await http.request(`https://${host}/`);
    await jest.advanceTimersByTimeAsync(5000);
    expect(failure).not.toHaveBeenCalled();
  });

  test("tells of no silence after the phone has slept", async () => {
    play(() => {
      jest.setSystemTime(Date.now() + 300_000);
      return noAnswer();
    });
    await waitInVain(9000);
    expect((await http.request(`https://${host}/`)).status).toBe(200);
  });
});

test.each(["text", "json", "blob"] as const)("a body that breaks off fails in that same minute: %s", async (read) => {
  const headers = new Promise((resolve) => setTimeout(resolve, 30_000, { [read]: () => new Promise(() => {}) }));
  jest.spyOn(globalThis, "fetch").mockReturnValueOnce(headers as never); // a phone's, which takes no notice of the abort
  const body = http.request(`https://${host}/`).then((answer): Promise<unknown> => answer[read]());
  const failure = body.catch((error: Error) => error.message);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await Promise.race([failure, Promise.resolve("waiting")])).toBe("The answer didn't arrive in time");
});

test("an answer that nobody reads leaves no timer behind", async () => {
  jest.spyOn(globalThis, "fetch").mockResolvedValueOnce(new Response(null, { status: 204 }));
  const timers = jest.getTimerCount();
  await http.request(`https://${host}/`);
  expect(jest.getTimerCount()).toBe(timers);
});

test("no other address loses its encryption", async () => {
  buildSettings.LOCAL_BACK_END = host.slice(0, -1); // the first digits of the port
  await expect(http.request(`https://${host}/`)).rejects.toThrow();
  buildSettings.LOCAL_BACK_END = host;

  const { extra } = Constants.expoConfig ?? {};
  Object.assign(extra ?? {}, { VARIANT: "STAGE", LOCAL_BACK_END: host });
  let staged = http;
  jest.isolateModules(() => {
    staged = require("@/platform/http").http;
  });
  await expect(staged.request(`https://${host}/`)).rejects.toThrow();
  expect(heard).toEqual([]);
});
