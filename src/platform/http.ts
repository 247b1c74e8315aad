import type { fetch as phoneFetch } from "expo/fetch";
import { buildSettings, isDevelopmentBuild } from "@/platform/buildSettings";
import { Listeners } from "@/platform/listeners";
import { givesSign } from "@/platform/signOfLife";

export interface HttpRequest {
  method?: "GET" | "POST" | "PUT" | "DELETE";
  headers?: Record<string, string>;
  body?: string;
  /** It has its whole time on a silent network too. */
  isPatient?: boolean;
}

export interface HttpResponse {
  status: number;
  statusText: string;
  url: string;
  text(): Promise<string>;
  json(): Promise<unknown>;
  blob(): Promise<Blob>;
}

/** The server is there, but has needed too long: it may still be at it. */
export class OutOfTime extends Error {}

/** The local back end has no certificate, so a request to it goes out as plain HTTP. */
function reachable(url: string) {
  const local = `//${buildSettings.LOCAL_BACK_END}/`;
  return isDevelopmentBuild && url.startsWith(`https:${local}`) ? url.replace("https:", "http:") : url;
}

/** Milliseconds that a slow server has. */
const longest = 60_000;
/** Milliseconds after which it is asked for a sign of life. */
const patience = 5000;
/** Milliseconds that the sign has, and on a slow line, where it waits behind what is being carried. */
const longestSign = 4000;
const longestSignBehind = 30_000;
/** Bytes a millisecond that a slow line takes up. */
const slowestUpload = 10;
/** Bytes above which a request is felt on such a line. */
const largeBody = 20_000;
/** Milliseconds: the biggest file at 50 KB a second. */
const longestDownload = 300_000;
/** Milliseconds after a silence was met in which all that follows from it fails at once, such as a look at a change. */
const aftermath = 500;

/** On iOS the reading of a body that has broken off never ends, not even after the abort: only this tells of it. */
const onTransferEnd = (response: Response, listener: () => void) =>
  (response as Partial<Awaited<ReturnType<typeof phoneFetch>>>).addListener?.("readyForJSFinalization", listener);

let answers = 0;
/** Requests without an answer. A phone sends a server only a few at once: the others wait for their turn. */
let unanswered = 0;
const mostAtOnce = 4;
/** How many turns one may have to wait for, its own included. Where more are open, the server hangs. */
const mostTurns = 3;
let lastSilence = 0;
/** Bodies that are on their way: large ones up, and all that come down. */
let transfers = 0;
const carry = <Result>(body: Promise<Result>) => {
  transfers += 1;
  return body.finally(() => {
    transfers -= 1;
  });
};
const silences = new Listeners<void>();

export const http = {
  /** Just now nothing has answered for seconds: another try would meet the same. */
  isSilent: () => Math.abs(Date.now() - lastSilence) < aftermath,

  /** Tells each time that the network is found silent. */
  onSilence: (listener: () => void) => silences.add(listener),

  /**
   * Fails only when no answer comes: within ten seconds on a silent network, within 35 while something is being carried,
   * and after a minute of a server that is slow, or three where others wait before it. An answer of any status is one.
   * Its body has five minutes while the server gives signs.
   */
  async request(url: string, request: HttpRequest = {}): Promise<HttpResponse> {
    const { body = "", isPatient = false } = request;
    if (http.isSilent()) throw new Error("The network is silent");
    const address = reachable(url);
    const controller = new AbortController();
    const begun = Date.now();
    const turns = Math.min(mostTurns, 1 + Math.floor(unanswered / mostAtOnce));
    let deadline = begun + body.length / slowestUpload + longest * turns;
    let isArriving = false;
    let isTransferOver = false;

    // Each step has its own timer, so that an answer whose body nobody reads leaves none behind.
    const inTime = <Result>(step: Promise<Result>) =>
      new Promise<Result>((resolve, reject) => {
        let timer: ReturnType<typeof setTimeout> | undefined;
        let hasEnded = false;
        const answersAtStart = answers;
        const giveUp = (Reason: new (text: string) => Error = Error) => {
          reject(new Reason("The answer didn't arrive in time"));
          controller.abort();
        };
        const lookForSign = async () => {
          if (isTransferOver) {
            timer = setTimeout(giveUp, 4000); // a slow phone may still be reading what has arrived
            return;
          }
          const answersByNow = answers;
          const isSign = await givesSign(address, transfers > 0 ? longestSignBehind : longestSign);
          const isAlive = isSign || answers > answersByNow;
          if (hasEnded) return;
          if (isArriving && isAlive) deadline = Math.min(Date.now() + longest, begun + longestDownload);
          if (isAlive || isPatient) wait();
          else giveUp();
          if (isAlive || answers > answersAtStart) return; // where others were answered meanwhile, it may be over
          lastSilence = Date.now();
          silences.send();
        };
        const wait = () => {
          const left = deadline - Date.now();
          if (left > 2 * patience) timer = setTimeout(lookForSign, patience);
          else timer = setTimeout(() => giveUp(OutOfTime), Math.max(left, patience)); // the phone may have slept
        };
        wait();
        step
          .finally(() => {
            hasEnded = true;
            clearTimeout(timer);
          })
          .then(resolve, reject);
      });
    const answer = inTime(fetch(address, { ...request, signal: controller.signal }));
    unanswered += 1;
    const response = await (body.length > largeBody ? carry(answer) : answer).finally(() => {
      unanswered -= 1;
    });
    answers += 1;
    deadline = Math.max(deadline, Date.now() + 3 * patience); // time for a sign of life, where the answer was late
    isArriving = true;
    onTransferEnd(response, () => {
      isTransferOver = true;
    });
    const arrive = <Result>(content: Promise<Result>) => carry(inTime(content));
    return {
      status: response.status,
      statusText: response.statusText,
      url: response.url,
      text: () => arrive(response.text()),
      json: () => arrive(response.json()),
      blob: () => arrive(response.blob()),
    };
  },
};
