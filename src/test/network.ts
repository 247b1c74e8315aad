/** The real requests of a test, those to the local back end. One is open until its whole answer is there. */
export const network = {
  openRequests: 0,
  /** Requests go out and bring no answer, until whoever asked gives them up. They don't count as open. */
  isSwallowing: false,
  /** What requests meet in the place of the back end: no connection, or the page of a server on the way. */
  instead: undefined as (() => Promise<Response>) | undefined,
};

const noAnswer = (signal?: AbortSignal | null) =>
  new Promise<never>((_resolve, reject) => signal?.addEventListener("abort", () => reject(new Error("Given up"))));

const nodeFetch = fetch;
globalThis.fetch = async (...request) => {
  if (network.isSwallowing) return noAnswer(request[1]?.signal);
  if (network.instead) return network.instead();
  network.openRequests += 1;
  try {
    const response = await nodeFetch(...request);
    await response.clone().arrayBuffer();
    return response;
  } finally {
    network.openRequests -= 1;
  }
};

const nextTurn = () => new Promise<void>((resolve) => setImmediate(resolve));

/** Waits for the open requests and for those that follow from them, however long the machine takes. */
export async function endOfRequests(around: (turn: typeof nextTurn) => PromiseLike<unknown> = (turn) => turn()) {
  for (let quietTurns = 0; quietTurns < 5; ) {
    await around(nextTurn);
    quietTurns = network.openRequests > 0 ? 0 : quietTurns + 1;
  }
}
