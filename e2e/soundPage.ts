import { expect, type Page } from "@playwright/test";

/** Runs in the page: what is wrong with it two frames from now. `words` is the source of a pattern that it has to show. */
async function findFlaws({ route, words }: { route: string; words: string }) {
  await new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn)));
  const all = (root: ParentNode, selector: string) =>
    [...root.querySelectorAll<HTMLElement>(selector)].filter((one) => one.checkVisibility());
  const [front = document.body] = all(document, "[data-testid=tab_page]:not([inert], [inert] *)");
  const uncovered = all(document, "[role=dialog]").at(-1) ?? document;
  const coveredPage = "[aria-hidden=true]:not([data-testid=tab_page])";
  const headerEnd = 100;
  const content = all(front, "div[dir], iframe").filter((one) => one.getBoundingClientRect().top >= headerEnd);
  // biome-ignore lint/performance/useDomNodeTextContent: the text of covered pages must not count
  const textOf = (element: HTMLElement) => element.innerText;
  const isEmpty = (tab: HTMLElement) => !textOf(tab).trim() && !tab.querySelector("iframe, input");
  const text = [front, ...all(document, "dialog, [role=dialog]")].map(textOf).join("\n");
  const flaws = {
    [`${route} wasn't asked`]: !wire.asked.some((name) => name.endsWith(`/${route}`)),
    "a request is under way": wire.underWay > 0,
    "a spinner turns": all(uncovered, `[role=progressbar] svg:not(${coveredPage} *)`).length > 0,
    "the page is blank": content.length === 0,
    "a sub-tab is blank": all(front, "[data-testid=tab_page]").some(isEmpty),
    [`nothing like "${words}" in: ${text}`]: !new RegExp(words, "i").test(text),
  };
  return Object.keys(flaws).filter((flaw) => flaws[flaw]);
}

/** Waits until the route has been asked and the page has come to rest, with something on it. */
export const expectSoundPage = (page: Page, route: string, words: RegExp | undefined, message: string) =>
  expect
    .poll(() => page.evaluate(findFlaws, { route, words: words?.source ?? "" }), { message, intervals: [20] })
    .toEqual([]);
