const underWay = new Map<string, Promise<boolean>>();

const ask = (server: string, longestWait: number) =>
  new Promise<boolean>((resolve) => {
    const begun = Date.now();
    const request = new XMLHttpRequest(); // on Android `fetch` asks nothing of a server that owes it five answers
    const timer = setTimeout(() => {
      resolve(Date.now() - begun > 2 * longestWait); // while a phone sleeps, it hears nothing
      request.abort();
    }, longestWait);
    // A failure is no silence: the server may not take such a request, and without a connection the other one fails too.
    request.onload = request.onerror = () => {
      clearTimeout(timer);
      resolve(true);
    };
    request.open("HEAD", server);
    request.send();
  });

/**
 * Whether the server of an address answers anything at all: it may only be slow, where a silent network swallows all.
 * `longestWait`: milliseconds.
 */
export function givesSign(address: string, longestWait: number) {
  const [server = address] = /^\w+:\/\/[^/]+/.exec(address) ?? [];
  const sign = underWay.get(server) ?? ask(server, longestWait).finally(() => underWay.delete(server));
  underWay.set(server, sign);
  return sign;
}
