/** The real requests of a test, those to the local back end. One is open until its whole answer is there. */
export const network = {
  openRequests: 0,
  /** Requests go out and bring no answer, until whoever asked gives them up. They don't count as open. */
  isSwallowing: false,
  /** What requests meet in the place of the back end: no connection, or the page of a server on the way. */
  instead: undefined as (() => Promise<Response>) | undefined,
  /** Milliseconds of the app's clock by which each answer comes late. The server still gives signs of life at once. */
  delay: 0,
  /** The answers that are held back until then. */
  lateAnswers: 0,
};

const noAnswer = (signal?: AbortSignal | null) =>
  new Promise<never>((_resolve, reject) => signal?.addEventListener("abort", () => reject(new Error("Given up"))));

const nodeFetch = fetch;
globalThis.fetch = async (...request) => {
  if (network.isSwallowing) return noAnswer(request[1]?.signal);
  if (network.instead) return network.instead();
  network.openRequests += 1;
  let response: Response;
  try {
    response = await nodeFetch(...request);
    await response.clone().arrayBuffer();
  } finally {
    network.openRequests -= 1;
  }
  if (network.delay > 0 && request[1]?.method !== "HEAD") {
    network.lateAnswers += 1;
    await new Promise((arrive) => setTimeout(arrive, network.delay));
    network.lateAnswers -= 1;
  }
  return response;
};

const nextTurn = () => new Promise<void>((resolve) => setImmediate(resolve));

/** Waits for the open requests and for those that follow from them, however long the machine takes. */
export async function endOfRequests(around: (turn: typeof nextTurn) => PromiseLike<unknown> = (turn) => turn()) {
  for (let quietTurns = 0; quietTurns < 5; ) {
    await around(nextTurn);
    quietTurns = network.openRequests > 0 ? 0 : quietTurns + 1;
  }
}
