import type { Account, Session, World } from "./world";

/** Of the build that talks to this server: both sides must hold the same. */
export interface Settings {
  CLIENT_ID: string;
  CLIENT_SECRET: string;
  PARTNER_CIPHER_KEY: string;
  PARTNER_CIPHER_IV: string;
}

/** What the answer to a request can draw on. */
export interface PublicCall {
  world: World;
  settings: Settings;
  /** "http://" and the host by which the request came: addresses inside answers begin with it. */
  origin: string;
  /** The app's page in a browser; phones have none. */
  page?: string;
  /** Tells the developer what a real person would get by mail or phone. */
  tell(line: string): void;
}

export interface GatewayCall extends PublicCall {
  account: Account;
  session: Session;
  endpoint: string;
}

export interface Route<Call> {
  /** Whether a request may change the accounts and scans, and why. Without it the route only reads. */
  changes?: "because she asked" | "in passing";
  /** What is wrong with the body of a request, if anything. */
  fault(body: unknown, endpoint: string): string | undefined;
  answer(call: Call, body: never): unknown;
}

export interface PageCall extends PublicCall {
  /** The part of the address that the route's "*" stands for. */
  rest: string;
  query: URLSearchParams;
  form: Record<string, string>;
}

/** What goes back over the wire. */
export interface Reply {
  status: number;
  type?: string;
  content?: string | Buffer;
  location?: string;
}

export type PageRoutes = Record<string, (call: PageCall) => Reply>;
export type GatewayRoutes = Record<string, Route<GatewayCall>>;
export type PublicRoutes = Record<string, Route<PublicCall>>;

/** A refusal that the contract has no field for. */
export class Refused extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/** What the value of a key may be. */
export interface Kind<T> {
  fault(value: unknown, name: string): string | undefined;
  /** Never there: it carries the type. */
  type?: T;
}
type Kinds = Record<string, Kind<unknown>>;
export type ValueOf<K extends Kinds> = { [Key in keyof K]: K[Key] extends Kind<infer T> ? T : never };

const kind = <T>(means: string, fits: (value: unknown) => boolean): Kind<T> => ({
  fault: (value, name) =>
    fits(value) ? undefined : `${name} ${value === undefined ? "is missing" : `isn't ${means}`}`,
});

export const text = kind<string>("a text", (value) => typeof value === "string");
export const number = kind<number>("a number", (value) => typeof value === "number");
export const flag = kind<boolean>("a flag", (value) => typeof value === "boolean");
export const textOrNumber = kind<string | number>("a text or number", (value) => /string|number/.test(typeof value));
export const anything = kind<unknown>("anything", () => true);
export const oneOf = <T extends string | number | boolean | null>(...values: T[]) =>
  kind<T>(`one of ${JSON.stringify(values)}`, (value) => values.includes(value as T));

/** 1 English, 2 French; 0 from an app that hasn't read the account yet. */
export const languageId = oneOf("0", "1", "2");

export const optional = <T>(inner: Kind<T>): Kind<T | undefined> => ({
  fault: (value, name) => (value === undefined ? undefined : inner.fault(value, name)),
});
export const nullable = <T>(inner: Kind<T>): Kind<T | null> => ({
  fault: (value, name) => (value === null ? undefined : inner.fault(value, name)),
});
export const list = <T>(inner: Kind<T>): Kind<T[]> => ({
  fault: (value, name) =>
    Array.isArray(value)
      ? value.map((item, index) => inner.fault(item, `${name}[${index}]`)).find(Boolean)
      : `${name} isn't a list`,
});

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** A record with these keys and no other, unless it is `open`. */
export const record = <K extends Kinds>(kinds: K, open = false): Kind<ValueOf<K>> => ({
  fault: (value, name) => {
    if (!isRecord(value)) return `${name} isn't a record`;
    const unknown = Object.keys(value).find((key) => !open && !Object.hasOwn(kinds, key));
    if (unknown !== undefined) return `${name}.${unknown} isn't known`;
    return Object.entries(kinds)
      .map(([key, inner]) => inner.fault(value[key], `${name}.${key}`))
      .find(Boolean);
  },
});
export const either = <A, B>(one: Kind<A>, other: Kind<B>): Kind<A | B> => ({
  fault: (value, name) => one.fault(value, name) && other.fault(value, name),
});

/** A route whose body is this record. */
export const given = <K extends Kinds, Call>(
  kinds: K,
  answer: (call: Call, body: ValueOf<K>) => unknown,
): Route<Call> => taking(record(kinds), answer);

export const taking = <T, Call>(body: Kind<T>, answer: (call: Call, body: T) => unknown): Route<Call> => ({
  fault: (value) => body.fault(value, "body"),
  answer,
});

const bare = <Call>(
  means: string,
  fits: (body: unknown, endpoint: string) => boolean,
  answer: (call: Call) => unknown,
) => ({
  fault: (body: unknown, endpoint: string) => (fits(body, endpoint) ? undefined : `body isn't ${means}`),
  answer,
});

/** The request has no `body` at all. */
export const noBody = <Call>(answer: (call: Call) => unknown): Route<Call> =>
  bare("left out", (body) => body === undefined, answer);
/** The body is the endpoint without its prefix, as a text. */
export const routeText = <Call>(answer: (call: Call) => unknown): Route<Call> =>
  bare("the route's text", (body, endpoint) => body === endpoint.replace(/^\w+:/, ""), answer);
export const emptyText = <Call>(answer: (call: Call) => unknown): Route<Call> =>
  bare("the empty text", (body) => body === "", answer);

/**
 * Marks a route that changes what the back end holds of a user because she asked for it. After a lost answer the app has
 * to find out whether the change was made.
 */
export const writes = <Call>(route: Route<Call>): Route<Call> => ({ ...route, changes: "because she asked" });
/** Marks one that notes something she didn't ask for: a code that is sent or used up, a device that signs in. */
export const notes = <Call>(route: Route<Call>): Route<Call> => ({ ...route, changes: "in passing" });
