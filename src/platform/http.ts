import { buildSettings, isDevelopmentBuild } from "@/platform/buildSettings";

export interface HttpRequest {
  method?: "GET" | "POST" | "PUT" | "DELETE";
  headers?: Record<string, string>;
  body?: string;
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

/** A network that never answers counts as a broken connection. Uploads have the time that 50 KB a second need. */
const timeLimit = ({ body = "" }: HttpRequest) => 60_000 + body.length / 50;

export const http = {
  /** Fails only when no answer comes; an answer of any status is one. Its body has to arrive in the same time. */
  async request(url: string, request: HttpRequest = {}): Promise<HttpResponse> {
    const controller = new AbortController();
    const timer = setTimeout(() => controller.abort(), timeLimit(request));
    const stopTimer = () => clearTimeout(timer);
    // On a phone, the reading of a body that has broken off may never end, not even after the abort.
    const timeUp = new Promise<never>((_resolve, reject) => {
      controller.signal.addEventListener("abort", () => reject(new Error("The answer didn't arrive in time")));
    });
    const inTime = <Result>(step: Promise<Result>) => Promise.race([step, timeUp]);
    try {
      const response = await inTime(fetch(reachable(url), { ...request, signal: controller.signal }));
      return {
        status: response.status,
        statusText: response.statusText,
        url: response.url,
        text: () => inTime(response.text()).finally(stopTimer),
        json: () => inTime(response.json()).finally(stopTimer),
        blob: () => inTime(response.blob()).finally(stopTimer),
      };
    } catch (error) {
      stopTimer();
      throw error;
    }
  },
};
