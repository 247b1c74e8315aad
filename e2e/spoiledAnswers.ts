import type { Page } from "@playwright/test";

export const faults = ["fails", "{}", "null", "lists are texts", "values are records", "texts are odd"] as const;
export type Fault = (typeof faults)[number];
/** With these the back end hears nothing of the request: a save that fails has changed nothing. */
export const emptyAnswers: Fault[] = ["fails", "{}", "null"];

/** What shows that a text is odd. */
export const oddText = /ask <Bob> x<y z/;

declare global {
  /** Lies between the page and the back end. */
  var wire: { routes: string[]; fault?: Fault; asked: string[]; underWay: number };
}

/** Runs in the page. Flags keep their values, so that a wrong answer gets past the question whether it is a success. */
function tapWire(order: { routes: string[]; fault?: Fault }) {
  const changed = (value: unknown, change: (value: unknown) => unknown): unknown => {
    const result = change(value);
    if (result !== value || typeof value !== "object" || !value) return result;
    if (Array.isArray(value)) return value.map((item) => changed(item, change));
    return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, changed(field, change)]));
  };
  const odd = ` ask <Bob> x<y z &amp; a & b <i Привет 漢字 😀 ${"long ".repeat(50)}<a href='x`;
  const changes: Record<Fault, (value: unknown) => unknown> = {
    fails: () => ({ error: "Out of order" }),
    "{}": () => ({}),
    null: () => null,
    "lists are texts": (value) => (Array.isArray(value) ? "list" : value),
    "values are records": (value) => (typeof value === "string" || typeof value === "number" ? { value } : value),
    // Those with a blank between letters are for reading, the others may be codes.
    "texts are odd": (value) => (typeof value === "string" && /\p{L} \p{L}/u.test(value) ? value + odd : value),
  };

  const send = window.fetch;
  globalThis.wire = { ...order, asked: [], underWay: 0 };
  window.fetch = async (address, request) => {
    if (!/API|connect\/token/.test(`${address}`)) return send(address, request);
    const name = `${address}`.endsWith("ProcessRequest/") ? JSON.parse(`${request?.body}`).endpoint : `${address}`;
    const fault = wire.routes.some((route) => name.endsWith(`/${route}`)) && wire.fault;
    wire.asked.push(name);
    wire.underWay += 1;
    try {
      const isHeard = !fault || fault.includes(" are ");
      const response = await (isHeard ? send(address, request) : send("/metadata.json"));
      if (!fault) return response;
      const answer = changed(await response.json(), changes[fault]);
      return Response.json(answer, { status: fault === "fails" ? 500 : 200 });
    } finally {
      wire.underWay -= 1;
    }
  };
}

/** Before the app starts, also where no route has a fault yet. */
export const spoilFromStart = (page: Page, routes: string[] = [], fault?: Fault) =>
  page.addInitScript(tapWire, { routes, fault });

/** From now on these routes, named by their ends, have the fault; all others answer as usual. */
export const spoil = (page: Page, routes: string[], fault?: Fault) =>
  page.evaluate((order) => void Object.assign(wire, order), { routes, fault, asked: [] });
