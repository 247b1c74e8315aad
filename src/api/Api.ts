import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { buildSettings } from "@/platform/buildSettings";
import { type HttpRequest, type HttpResponse, http, OutOfTime } from "@/platform/http";
import { telemetry } from "@/platform/telemetry";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { DeviceStore } from "@/stores/DeviceStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { AnalyticsManager } from "./AnalyticsManager";
import { RefreshApi } from "./RefreshApi";
import { SignedOutError } from "./SignedOutError";
import { GivenUp, Unanswered } from "./Unanswered";

export interface GatewayRequest {
  /** Prefix, ":", route; a few routes have no prefix. */
  endpoint: string;
  body?: unknown;
}

/** A client of the gateway, which acts for the signed-in user. */
export interface GatewayClient {
  /** The prefix of the routes that follow the edition. */
  readonly apiPrependValue: string;
  internalPost<Answer>(request: GatewayRequest): Promise<Answer>;
  /** For a request that nobody waits for. A refusal is recorded like any other. */
  postInBackground(request: GatewayRequest): void;
}

const isOk = ({ status }: HttpResponse) => status >= 200 && status < 300;

const unanswered = (error: unknown) => {
  const Failure = error instanceof OutOfTime ? GivenUp : Unanswered;
  return new Failure(error instanceof Error ? error.message : undefined, { cause: error });
};

/** Says which request failed and how. Nothing of the request's or the answer's content goes into a record. */
const failureText = (name: string, { status, statusText, url }: HttpResponse) =>
  `${name}: ${JSON.stringify({ status, statusText, url })}`;

/** Given by servers on the way, with a page of theirs. The one that the request was for may have carried it out. */
const statusesOfNoAnswer = [502, 503, 504];

function recorded(text: string, label: string, status?: number) {
  const failure = new (statusesOfNoAnswer.includes(status ?? 0) ? GivenUp : Error)(text);
  AnalyticsManager.recordErrorOnCrashReport(failure, label);
  return failure;
}

const jsonContent: Record<string, string> = { "Content-Type": "application/json" };

export const gatewayHost = () => {
  const { BaseUrl, InternalService } = ConfigService.get().Api;
  return BaseUrl + InternalService;
};

/** The HTTP client of one service: `internalPost` for the gateway, `get` and `post` for the public services. */
export class Api implements GatewayClient {
  /** `apiHost`: host and path; as a function for a client that lives as long as the app, and is made before it. */
  constructor(private readonly apiHost: string | (() => string)) {
    if (!apiHost) throw new Error("Failed to construct an API with no hostname");
  }

  get apiPrependValue() {
    ConfigService.get(); // from then on the service knows the edition
    return ConfigService.isCorvaneBusinessApp() ? "corvaneBusiness" : "corvane";
  }

  async internalPost<Answer>(request: GatewayRequest): Promise<Answer> {
    const isSignedOut = AuthenticationStore.watchSignOut();
    const headers = await this.buildHeaders(true);
    const endIfSignedOut = () => {
      if (isSignedOut()) throw new SignedOutError();
    };
    const send = async () => {
      try {
        const body = JSON.stringify(request);
        const response = await http.request(this.address(""), { method: "POST", headers, body });
        if (response.status === 401) await doubtToken(request.endpoint, headers).catch(telemetry.recordError);
        else refusingRoutes.delete(request.endpoint);
        const isWithoutJson = [204, ...statusesOfNoAnswer].includes(response.status);
        return { response, answer: isWithoutJson ? {} : await response.json() };
      } catch (error) {
        throw unanswered(error);
      }
    };
    endIfSignedOut(); // It would go out in the name of whoever came next.
    // The caller might store the answer where the next user finds it, or tell that user of the failure.
    const { response, answer } = await send().finally(endIfSignedOut);
    if (isOk(response)) return answer as Answer;
    throw recorded(failureText(request.endpoint, response), CrashContexts.api.internalPost, response.status);
  }

  postInBackground(request: GatewayRequest) {
    this.internalPost(request).catch(() => {});
  }

  /**
   * For the last request of a sign-in. It is on its way when this ends, with the token as it is: the phone may forget the
   * user at once, and nobody hears of the answer.
   */
  async postFarewell(request: GatewayRequest) {
    const headers = { ...jsonContent, ...(await readTokens()) };
    const body = JSON.stringify(request);
    http.request(this.address(""), { method: "POST", headers, body }).catch((error) => {
      telemetry.recordError(error, CrashContexts.api.internalPost);
    });
  }

  async get<Answer>(route: string): Promise<Answer> {
    const response = await this.requestPublic(route, { method: "GET" });
    if (isOk(response)) return (await response.json()) as Answer;
    throw recorded(failureText(this.address(route), response), CrashContexts.api.externalApiGet);
  }

  async post<Answer>(route: string, body: unknown): Promise<Answer> {
    const response = await this.requestPublic(route, { method: "POST", body: JSON.stringify(body) });
    if (isOk(response)) return (await response.json()) as Answer;
    if (route.includes("GetMobileAppVersion")) await throwWhenServiceIsDown(response);
    throw recorded(failureText(this.address(route), response), CrashContexts.api.externalApiPost);
  }

  /** `post` for what changes something there: sent once, since a failure may stand for a change that was made. */
  async postOnce<Answer>(route: string, body: unknown): Promise<Answer> {
    const request = { method: "POST", body: JSON.stringify(body) } as const;
    const send = async () => {
      const response = await this.requestPublic(route, request, 1);
      return { response, answer: isOk(response) ? await response.json() : undefined };
    };
    const { response, answer } = await send().catch((error) => {
      throw unanswered(error);
    });
    if (isOk(response)) return answer as Answer;
    throw recorded(failureText(this.address(route), response), CrashContexts.api.externalApiPost, response.status);
  }

  async buildHeaders(forGateway: boolean) {
    if (!forGateway) return jsonContent;
    try {
      if (await AuthenticationStore.exists()) await this.renewExpiredToken();
      return { ...jsonContent, ...(await readTokens()) };
    } catch (error) {
      telemetry.recordError(error, CrashContexts.api.internalPostRefresh);
      return jsonContent;
    }
  }

  /** Whether it worked isn't looked at: the gateway refuses a token that is still the old one. */
  private async renewExpiredToken() {
    if (DeviceStore.internetConnection.isConnected && (await AuthenticationStore.isExpired()))
      await RefreshApi.refresh();
  }

  /** The attempts come one right after the other, while the service answers with a failure. */
  private async requestPublic(route: string, request: HttpRequest, attempts = 3) {
    const headers = await this.buildHeaders(false);
    const attempt = () => http.request(this.address(route), { ...request, headers });
    let response = await attempt();
    for (let retries = attempts - 1; !isOk(response) && retries > 0; retries--) response = await attempt();
    return response;
  }

  private address(route: string) {
    return `https://${typeof this.apiHost === "string" ? this.apiHost : this.apiHost()}/${route}`;
  }
}

/** Their last answer was a refusal. A route that refuses the renewed token too has reasons of its own. */
const refusingRoutes = new Set<string>();

/** The server may end a session early: then the next request renews the token, unless that has been done meanwhile. */
async function doubtToken(endpoint: string, { Authorization }: Record<string, string>) {
  if (refusingRoutes.has(endpoint) || Authorization !== (await readTokens()).Authorization) return;
  refusingRoutes.add(endpoint);
  await AuthenticationStore.expiry.set(new Date(0));
}

async function readTokens() {
  const headers: Record<string, string> = {};
  const accessToken = await AuthenticationStore.accessToken.get();
  if (accessToken) headers.Authorization = `Bearer ${accessToken}`;
  const bwdAuthToken = await AuthenticationStore.bwdAuthToken.get();
  if (bwdAuthToken) headers.BWDAuthToken = bwdAuthToken;
  return headers;
}

/** An outage that was announced has a page of its own; so the start of the app can tell it from a failure. */
async function throwWhenServiceIsDown({ status }: HttpResponse) {
  if (status >= 500) throw recorded("GetMobileAppVersionFailed", CrashContexts.api.mobileAppVersionDown);
  if (status !== 404) return;
  const { offlineModeEnabled } = AppConstants.appDetails.forceUpdate;
  const page = await (await http.request(buildSettings.OUTAGE_PAGE)).text();
  if (page.includes(`[[${offlineModeEnabled}]]`)) throw recorded(offlineModeEnabled, CrashContexts.api.offline);
}
