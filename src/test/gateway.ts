import { type HttpRequest, type HttpResponse, http } from "@/platform/http";

type Answers = Record<string, unknown>;

let answers: Answers = {};
let received: { name: string; body: unknown }[] = [];

const parsed = (text?: string): unknown => {
  try {
    return JSON.parse(text ?? "");
  } catch {
    return text; // a form, or no body
  }
};

/** A call of the gateway is known by its endpoint, any other by its address. */
function readRequest(url: string, body?: string) {
  const sent = parsed(body) as { endpoint?: unknown; body?: unknown } | undefined;
  return typeof sent?.endpoint === "string" ? { name: sent.endpoint, body: sent.body } : { name: url, body: sent };
}

async function answer(url: string, { body }: HttpRequest = {}): Promise<HttpResponse> {
  const request = readRequest(url, body);
  received.push(request);
  const ending = Object.keys(answers).find((candidate) => request.name.endsWith(candidate));
  if (ending === undefined) throw new TypeError("Network request failed");
  const given = answers[ending];
  const answered = typeof given === "function" ? await given(request.body) : given;
  return {
    status: 200,
    statusText: "OK",
    url,
    json: async () => structuredClone(answered),
    text: async () => JSON.stringify(answered),
    blob: async () => new Blob([JSON.stringify(answered)]),
  };
}

beforeEach(() => {
  answers = {};
  received = [];
  jest.spyOn(http, "request").mockImplementation(answer);
});
afterEach(() => jest.restoreAllMocks());

/** Plays the back end for a test file that imports it. Whatever has no answer fails like a broken connection. */
export const gateway = {
  /** By the ending of the endpoint or address: the answer, or a function that gets the body and gives it. */
  answers(more: Answers) {
    answers = { ...answers, ...more };
  },

  /** The bodies that went to an endpoint or address, in order. */
  requests: (ending: string) => received.filter(({ name }) => name.endsWith(ending)).map(({ body }) => body),
};
