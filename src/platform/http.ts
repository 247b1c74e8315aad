import { buildSettings, isDevelopmentBuild } from "@/platform/buildSettings";

export interface HttpRequest {
  method?: "GET" | "POST" | "PUT" | "DELETE";
  headers?: Record<string, string>;
  body?: string;
  /** Milliseconds after which it is given up, in the place of a minute. */
  longest?: number;
}

export interface HttpResponse {
  status: number;
  statusText: string;
  url: string;
  text(): Promise<string>;
  json(): Promise<unknown>;
  blob(): Promise<Blob>;
}

/** The local back end has no certificate, so a request to it goes out as plain HTTP. */
function reachable(url: string) {
  const local = `//${buildSettings.LOCAL_BACK_END}/`;
  return isDevelopmentBuild && url.startsWith(`https:${local}`) ? url.replace("https:", "http:") : url;
}

/** Milliseconds, at 50 KB a second. */
export const uploadTimeOf = (body: string) => body.length / 50;

/** A network that never answers counts as a broken connection. */
const timeLimit = ({ body = "", longest = 60_000 }: HttpRequest) => longest + uploadTimeOf(body);

export const http = {
  /** Fails only when no answer comes; an answer of any status is one. Its body has to arrive in the same time. */
  async request(url: string, request: HttpRequest = {}): Promise<HttpResponse> {
    const controller = new AbortController();
    const deadline = Date.now() + timeLimit(request);
    // Each step has its own timer, so that an answer whose body nobody reads leaves none behind.
    // On a phone, the reading of a body that has broken off may never end, not even after the abort.
    const inTime = <Result>(step: Promise<Result>) =>
      new Promise<Result>((resolve, reject) => {
        const timer = setTimeout(() => {
          reject(new Error("The answer didn't arrive in time"));
          controller.abort();
        }, deadline - Date.now());
        step.finally(() => clearTimeout(timer)).then(resolve, reject);
      });
    const response = await inTime(fetch(reachable(url), { ...request, signal: controller.signal }));
    return {
      status: response.status,
      statusText: response.statusText,
      url: response.url,
      text: () => inTime(response.text()),
      json: () => inTime(response.json()),
      blob: () => inTime(response.blob()),
    };
  },
};
