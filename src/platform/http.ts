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
  /** Fails only when no answer comes; an answer of any status is one. */
  async request(url: string, request: HttpRequest = {}): Promise<HttpResponse> {
    const controller = new AbortController();
    const timer = setTimeout(() => controller.abort(), timeLimit(request));
    try {
      return await fetch(reachable(url), { ...request, signal: controller.signal });
    } finally {
      clearTimeout(timer);
    }
  },
};
