import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
// The real one: tests replace the global.
import { setTimeout as wait } from "node:timers";
import { readBuildSettings } from "../build-settings";
import { json } from "./pages";
import { bankPages } from "./partnerBank";
import {
  type GatewayRoutes,
  type PageCall,
  type PageRoutes,
  type PublicCall,
  type PublicRoutes,
  Refused,
  type Reply,
  type Route,
  type Settings,
} from "./route";
import { accountRoutes } from "./routes/accountRoutes";
import { alertRoutes } from "./routes/alertRoutes";
import { billingRoutes } from "./routes/billingRoutes";
import { breachRoutes } from "./routes/breachRoutes";
import { businessCreditRoutes } from "./routes/businessCreditRoutes";
import { creditRoutes } from "./routes/creditRoutes";
import { deviceSecurityRoutes } from "./routes/deviceSecurityRoutes";
import { enrollmentServices } from "./routes/enrollmentServices";
import { homeRoutes, homeServices } from "./routes/homeRoutes";
import { monitoringRoutes } from "./routes/monitoringRoutes";
import { signInRoutes, signInServices } from "./routes/signInRoutes";
import { transactionRoutes } from "./routes/transactionRoutes";
import { vaultRoutes } from "./routes/vaultRoutes";
import { webRoutes } from "./routes/webRoutes";
import { workforceRoutes } from "./routes/workforceRoutes";
import { accessCodes } from "./seed/accessCodes";
import { codes, password, purposes } from "./seed/accounts";
import { makeWorld } from "./seed/makeWorld";
import { grantTokens, issueTokens, now, signToken } from "./tokens";
import { type Account, type Day, dayOf, findAccount } from "./world";

const table = <R extends GatewayRoutes | PublicRoutes | PageRoutes>(...parts: R[]): Map<string, R[string]> =>
  new Map(parts.flatMap((part) => Object.entries(part)) as [string, R[string]][]);

const gatewayRoutes = table<GatewayRoutes>(
  signInRoutes,
  homeRoutes,
  alertRoutes,
  creditRoutes,
  breachRoutes,
  monitoringRoutes,
  vaultRoutes,
  transactionRoutes,
  deviceSecurityRoutes,
  billingRoutes,
  businessCreditRoutes,
  workforceRoutes,
  accountRoutes,
);
const publicRoutes = table<PublicRoutes>(signInServices, homeServices, enrollmentServices);
const pageRoutes = table<PageRoutes>(bankPages, webRoutes);

const gatewayPath = "/MobileBusinessAPI/api/v1/MobileApi/ProcessRequest";
const servicesPath = "/PublicAPIV3/";
const tokenPath = "/identity/connect/token";

/** Every route by the name under which it can be made to answer otherwise. */
const routeNames = [
  ...gatewayRoutes.keys(),
  ...[...publicRoutes.keys()].map((name) => servicesPath + name),
  ...pageRoutes.keys(),
  tokenPath,
];

/** The routes by which a user changes what the back end holds of hers. */
export const writingRoutes = [
  ...[...gatewayRoutes].map(([name, route]) => ({ name, route })),
  ...[...publicRoutes].map(([name, route]) => ({ name: servicesPath + name, route })),
].flatMap(({ name, route }) => (route.changes === "because she asked" ? name : []));

/** The one route that ends so: "MFA/ValidateMFA" */
function routeNamed(ending: string) {
  const found = routeNames.filter((name) => name === ending || name.endsWith(`/${ending}`));
  const candidates =
    found.length > 0 ? found : routeNames.filter((name) => name.toLowerCase().includes(ending.toLowerCase()));
  if (found.length !== 1)
    throw new Error(
      `${found.length === 0 ? "No route ends" : "More than one route ends"} in "${ending}"${candidates.length > 0 ? `: ${candidates.join(", ")}` : ""}`,
    );
  return found[0] as string;
}

export interface ForcedAnswer {
  status?: number;
  body?: unknown;
  /** Milliseconds by which the answer is late, the usual one if nothing else is given. It tells what was so on the request's arrival. */
  delay?: number;
  /** Cuts the connection, as if the request had never arrived: to the app that is no refusal. */
  drop?: boolean;
  /** Cuts it after the request was carried out: the app can't tell the two apart. */
  lost?: boolean;
  /** How many requests it serves; all, if left out. */
  times?: number;
}

type Change<T> = T extends unknown[] ? T : T extends object ? { [Key in keyof T]?: Change<T[Key]> } : T;

export interface Options {
  /** 0 takes a free one. */
  port: number;
  host?: string;
  /** The day from which the seeded dates count back. */
  today?: Day;
  /** Told each request, and what a real person would get by mail or phone. */
  log?: (line: string) => void;
  /** For tests: `close` fails if a route changed an account or a scan that isn't marked as one that does. */
  checksMarks?: boolean;
}

export type BackEnd = Awaited<ReturnType<typeof startBackEnd>>;

export async function startBackEnd({ port, host = "127.0.0.1", today, log: print = () => {}, checksMarks }: Options) {
  // A line may quote a request, which must not steer the terminal.
  const log = (line: string) => print(line.replace(/(?!\n)\p{C}/gu, "?"));
  const { VARIANT = "" } = process.env;
  if (["PRODUCTION", "STAGE"].includes(VARIANT))
    throw new Error(`The local back end serves development builds alone, and VARIANT is ${VARIANT}.`);
  const settings = readBuildSettings(process.env) as Settings;

  let world = makeWorld(today ?? dayOf(now()));
  let forced = new Map<string, ForcedAnswer[]>();
  let received = new Map<string, unknown[]>();

  /** Keeps what a route was sent, and answers what is forced upon it. */
  const meet = (name: string, body: unknown): ForcedAnswer | undefined => {
    received.set(name, [...(received.get(name) ?? []), body]);
    const answers = forced.get(name) ?? [];
    const first = answers[0];
    if (first?.times !== undefined && --first.times <= 0) answers.shift();
    return first;
  };

  const refuseFault = (name: string, fault: string | undefined) => {
    if (!fault) return;
    log(`Warning: ${name}: ${fault}`);
    throw new Refused(400, fault);
  };

  const unmarked = new Set<string>();
  const carryOut = <Call>(name: string, route: Route<Call>, call: Call, body: unknown) => {
    if (!checksMarks || route.changes) return route.answer(call, body as never);
    const accounts = (call as { account?: Account }).account ?? world.accounts; // all of them take much longer
    const held = () => JSON.stringify([accounts, world.scans]);
    const before = held();
    const result = route.answer(call, body as never);
    if (held() !== before) unmarked.add(name);
    return result;
  };

  const accountNamed = (name: string) => {
    const account = world.accounts.find((one) => one.name === name);
    if (!account) throw new Error(`There is no account "${name}".`);
    return account;
  };

  const control = {
    /** An account as it stands now. */
    account: accountNamed,
    /** Everything as it stands now. */
    world: () => world,
    /** The day from which the seeded dates count back: that of the last reset, in UTC. */
    today: () => world.today,
    /** The tokens of an earlier sign-in, by whichever road the account signs in. */
    tokensOf: (name: string) => issueTokens(world, accountNamed(name)),
    /** Makes a route answer otherwise; without an answer it is its old self again. Those with `times` are served in order. */
    answer(route: string, answer?: ForcedAnswer) {
      const name = routeNamed(route);
      const waiting = (forced.get(name) ?? []).filter(({ times }) => times !== undefined);
      forced.set(name, answer ? [...waiting, { ...answer }] : []);
    },
    /** Changes an account: `change("ivy", { identityCheck: { state: "locked" } })`. Lists are replaced as a whole. */
    change(name: string, change: Change<Account>) {
      const account = accountNamed(name);
      Object.assign(account, changed(account, change, name));
    },
    /** The bodies that a route was sent, in order. */
    requests: (route: string) => received.get(routeNamed(route)) ?? [],
    /** Everything as it was at the start. */
    reset() {
      world = makeWorld(today ?? dayOf(now()));
      forced = new Map();
      received = new Map();
    },
  };

  async function answer(request: IncomingMessage, content: string): Promise<[name: string, reply: Reply | "drop"]> {
    const [rawPath = "", query = ""] = (request.url ?? "").split("?");
    const path = rawPath.replace(/\/+/g, "/").replace(/(?<=.)\/$/, "");
    const call: PublicCall = {
      world,
      settings,
      origin: `http://${request.headers.host}`,
      page: request.headers.origin,
      tell: log,
    };

    const serve = async (name: string, body: unknown, usual: () => Reply): Promise<[string, Reply | "drop"]> => {
      const { status, body: given, delay, drop, lost } = meet(name, body) ?? {};
      const isForced = status !== undefined || given !== undefined;
      const reply = drop
        ? "drop"
        : isForced
          ? json(given === undefined ? { error: "This answer was asked for." } : given, status)
          : refusable(usual);
      if (delay) await new Promise((done) => wait(done, delay).unref());
      return [name, lost ? "drop" : reply];
    };

    if (path === gatewayPath) {
      const { endpoint = "", body } = JSON.parse(content) as { endpoint?: string; body?: unknown };
      const name = gatewayName(endpoint);
      const route = gatewayRoutes.get(name);
      if (!route) return [endpoint, json({ error: `There is no endpoint ${endpoint}` }, 404)];
      return serve(name, body, () => {
        const session = world.sessions.get(request.headers.authorization?.replace("Bearer ", "") ?? "");
        if (!session || session.endsAt < now())
          return json({ error: "The access token is missing or has expired." }, 401);
        const { account } = session;
        if (account.app === "Bwd" && !request.headers.bwdauthtoken)
          log(`Warning: ${endpoint} came without BWDAuthToken`);
        refuseFault(name, route.fault(body, endpoint));
        const result = carryOut(name, route, { ...call, account, session, endpoint }, body);
        return result === undefined ? { status: 204 } : json(result);
      });
    }

    if (path.startsWith(servicesPath)) {
      const name = path.slice(servicesPath.length).replace(/(?<=\/)[A-Z0-9]{32}\//, "");
      const route = publicRoutes.get(name);
      if (!route) return [path, json({ error: `There is no service ${name}` }, 404)];
      const body = request.method === "POST" ? JSON.parse(content) : undefined;
      return serve(servicesPath + name, body, () => {
        refuseFault(name, route.fault(body, name));
        return json(carryOut(name, route, call, body) ?? {});
      });
    }

    if (path.startsWith("/control")) {
      if (!isFromOwnPage(request)) return [path, json({ error: "The controls aren't for other sites." }, 403)];
      // Any page may ask for a picture at an address, and tells nobody where it comes from.
      if (request.method !== "POST" && changingControls.includes(path)) return [path, json({ error: "Post it." }, 405)];
      return [path, controlled(path, new URLSearchParams(query), content)];
    }

    const form = formOf(request, content);
    if (path === tokenPath)
      return serve(path, form, () => {
        const { status, body } = grantTokens(world, { id: settings.CLIENT_ID, secret: settings.CLIENT_SECRET }, form);
        return json(body, status);
      });

    const name = [...pageRoutes.keys()].find(
      (one) => one === path || (one.endsWith("*") && path.startsWith(one.slice(0, -1))),
    );
    const route = pageRoutes.get(name ?? "");
    if (!name || !route) return [path, json({ error: `There is nothing at ${path}` }, 404)];
    const pageCall: PageCall = { ...call, rest: path.slice(name.length - 1), query: new URLSearchParams(query), form };
    return serve(name, request.method === "POST" ? form : undefined, () => route(pageCall));
  }

  /** The same controls for people and for tests in another process. */
  function controlled(path: string, query: URLSearchParams, content: string): Reply {
    const given = content ? JSON.parse(content) : {};
    try {
      if (path === "/control/answer") {
        const { route, ...other } = given;
        control.answer(route, Object.keys(other).length > 0 ? other : undefined);
      } else if (path === "/control/change") control.change(given.account, given.change);
      else if (path === "/control/reset") control.reset();
      else if (path === "/control/identity-token") {
        const account = findAccount(world, query.get("email") ?? "");
        if (account?.signsInBy !== "hosted identity")
          return json({ error: "This address doesn't sign in that way." }, 404);
        return json({ idToken: signToken({ email: account.email, sub: account.memberId }, 600) });
      } else if (path !== "/control") return json({ error: `There is no control ${path}` }, 404);
    } catch (error) {
      return json({ error: (error as Error).message }, 400);
    }
    return json({
      accounts: world.accounts.map(({ name, email, app }) => ({ email, app, purpose: purposes[name] })),
      password,
      codes,
      accessCodes: accessCodes.map(({ code, meaning, app }) => ({ code, meaning, app })),
      forced: Object.fromEntries([...forced].filter(([, answers]) => answers.length > 0)),
    });
  }

  async function handle(request: IncomingMessage, response: ServerResponse) {
    const started = now();
    response.setHeader("Access-Control-Allow-Origin", "*");
    response.setHeader("Access-Control-Allow-Methods", "GET, POST");
    response.setHeader("Access-Control-Allow-Headers", "Content-Type, Authorization, BWDAuthToken");
    response.setHeader("Access-Control-Max-Age", "600");
    if (request.method === "OPTIONS" || request.method === "HEAD") return response.writeHead(204).end();

    const parts: Buffer[] = [];
    for await (const part of request) parts.push(part);
    const [name, reply] = await answer(request, Buffer.concat(parts).toString()).catch((error): [string, Reply] => [
      request.url?.split("?")[0] ?? "",
      refusal(error),
    ]);
    log(
      `${request.method} ${name.replace(/\s/g, "?")} ${reply === "drop" ? "dropped" : reply.status} ${Math.round(now() - started)} ms`,
    );
    if (reply === "drop") return request.socket.destroy();
    const { status, type, location, content } = reply;
    response.writeHead(status, { ...(type && { "Content-Type": type }), ...(location && { Location: location }) });
    return response.end(content);
  }

  const server = createServer((request, response) => {
    // The app may be gone before its answer is ready.
    handle(request, response).catch(() => request.socket.destroy());
  });
  // A browser sends a request again when a connection that it has used before breaks.
  server.maxRequestsPerSocket = 1;
  await new Promise<void>((listening, failed) => {
    server.once("error", failed);
    server.listen(port, host, listening);
  });
  const taken = (server.address() as AddressInfo).port;

  return {
    port: taken,
    url: `http://${host === "0.0.0.0" ? "localhost" : host}:${taken}`,
    ...control,
    async close() {
      const closed = new Promise((done) => server.close(done));
      server.closeAllConnections();
      await closed;
      if (unmarked.size > 0)
        throw new Error(`Mark what changes an account with writes() or notes(): ${[...unmarked].join(", ")}`);
    },
  };
}

const changingControls = ["/control/answer", "/control/change", "/control/reset"];

/** The app's page comes from another port of the same machine. A test names no page. */
function isFromOwnPage({ headers: { origin, host } }: IncomingMessage) {
  if (origin === undefined) return true;
  if (!URL.canParse(origin)) return false;
  const machine = (address: string) => new URL(address).hostname.replace("127.0.0.1", "localhost");
  return machine(origin) === machine(`http://${host}`);
}

/** The route's name: some follow the edition in their prefix, one holds the id of an account. */
const gatewayName = (endpoint: string) =>
  gatewayRoutes.has(endpoint)
    ? endpoint
    : endpoint
        .replace(/(?<=^corvane:api\/mx\/account\/)[^/]+(?=\/reconnect$)/, "{accountId}")
        .replace(/^corvane(Business)?:(?!api\/mx\/)/, "{edition}:");

function refusal(error: unknown): Reply {
  if (error instanceof Refused) return json({ error: error.message }, error.status);
  if (error instanceof SyntaxError) return json({ error: "The body isn't JSON." }, 400);
  console.error(error);
  return json({ error: "The local back end has a fault; its console tells more." }, 500);
}

function refusable(usual: () => Reply) {
  try {
    return usual();
  } catch (error) {
    return refusal(error);
  }
}

/** The fields of a form; a client that names itself in the header counts as having done so in the form. */
function formOf(request: IncomingMessage, content: string): Record<string, string> {
  const form = Object.fromEntries(new URLSearchParams(content));
  const [, basic] = request.headers.authorization?.match(/^Basic (.*)/) ?? [];
  if (!basic) return form;
  const [client_id = "", client_secret = ""] = Buffer.from(basic, "base64")
    .toString()
    .split(":")
    .map(decodeURIComponent);
  return { ...form, client_id, client_secret };
}

/** The record with the changed fields. Those that it doesn't have are refused. It may be shared, so it stays as it is. */
function changed<T extends object>(record: T, change: object, name: string): T {
  const fields = { ...record } as Record<string, unknown>;
  for (const [key, value] of Object.entries(change)) {
    if (!Object.hasOwn(fields, key)) throw new Error(`${name} has no "${key}".`);
    const old = fields[key];
    const isInner =
      typeof old === "object" && old !== null && !Array.isArray(old) && typeof value === "object" && value !== null;
    fields[key] = isInner ? changed(old, value, `${name}.${key}`) : value;
  }
  return fields as T;
}
