/** Milliseconds. */
const longestWait = 4000;

const underWay = new Map<string, Promise<boolean>>();

const ask = (server: string) =>
  new Promise<boolean>((resolve) => {
    const controller = new AbortController();
    const timer = setTimeout(() => {
      resolve(false);
      controller.abort();
    }, longestWait);
    fetch(server, { method: "HEAD", signal: controller.signal })
      .then(() => resolve(true))
      .catch(() => resolve(false))
      .finally(() => clearTimeout(timer));
  });

/** Whether the server of an address answers anything at all: it may only be slow, where a silent network swallows all. */
export function givesSign(address: string) {
  const [server = address] = /^\w+:\/\/[^/]+/.exec(address) ?? [];
  const sign = underWay.get(server) ?? ask(server).finally(() => underWay.delete(server));
  underWay.set(server, sign);
  return sign;
}
