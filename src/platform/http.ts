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

export const http = {
  /** Fails only when no answer comes; an answer of any status is one. */
  request: (url: string, request: HttpRequest = {}): Promise<HttpResponse> => fetch(reachable(url), request),
};
