/** Milliseconds. */
const longestWait = 4000;

const underWay = new Map<string, Promise<boolean>>();

const ask = (server: string) =>
  new Promise<boolean>((resolve) => {
    const controller = new AbortController();
    const begun = Date.now();
    const timer = setTimeout(() => {
      resolve(Date.now() - begun > 2 * longestWait); // while a phone sleeps, it hears nothing
      controller.abort();
      inOwnQueue.abort();
    }, longestWait);
    // A failure is no silence: the server may not take such a request, and without a connection the other one fails too.
    const hear = () => {
      clearTimeout(timer);
      resolve(true);
    };
    fetch(server, { method: "HEAD", signal: controller.signal }).then(hear, hear);
    // On Android `fetch` keeps back what is asked of a server that owes it five answers.
    const inOwnQueue = new XMLHttpRequest();
    inOwnQueue.onload = hear;
    inOwnQueue.open("HEAD", server);
    inOwnQueue.send();
  });

/** Whether the server of an address answers anything at all: it may only be slow, where a silent network swallows all. */
export function givesSign(address: string) {
  const [server = address] = /^\w+:\/\/[^/]+/.exec(address) ?? [];
  const sign = underWay.get(server) ?? ask(server).finally(() => underWay.delete(server));
  underWay.set(server, sign);
  return sign;
}
