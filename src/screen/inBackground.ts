/** For a call that nobody waits for. Its failure shows nowhere: the back-end clients record their own. */
export function inBackground(call: Promise<unknown> | (() => unknown)) {
  const ended = typeof call === "function" ? Promise.resolve().then(call) : call;
  ended.catch(() => {});
}
