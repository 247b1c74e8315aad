import { expect, type Page, type Request } from "@playwright/test";
import { openBreaches } from "./breachSteps";
import { goBack, onShow } from "./controls";
import { tabs } from "./steps";
import { openTransactions } from "./transactionSteps";

/**
 * Every text, spoken name and entry of a field that isn't on a page or tab behind. A list draws its first ten rows at
 * once and the others when it has time, so those are left out.
 */
const wordsOnShow = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll("#root *:not([inert] *, [aria-hidden=true] *)")]
      .filter((element) => !element.closest("#root :nth-child(n + 11)"))
      .filter((element) => element.checkVisibility({ visibilityProperty: true }))
      .flatMap((element) => [
        element.matches("[role=progressbar]:not([aria-valuenow])") ? "spinner" : "",
        element.getAttribute("aria-label"),
        element.getAttribute("placeholder"),
        element instanceof HTMLInputElement ? element.value : "",
        [...element.childNodes].map((node) => (node instanceof Text ? node.data : "")).join(""),
      ])
      .filter(Boolean),
  );

/**
 * Answers a walk from the dashboard through each tab with its sections and the pages behind the cards. The walk
 * answers the words of each screen once it has come to rest.
 */
export function screenReader(page: Page) {
  const underWay = new Set<Request>();
  page.on("request", (request) => underWay.add(request));
  page.on("requestfinished", (request) => underWay.delete(request));
  page.on("requestfailed", (request) => underWay.delete(request));
  page.on("load", () => underWay.clear());

  const readAtRest = async () => {
    let words: Awaited<ReturnType<typeof wordsOnShow>> = [];
    await expect(async () => {
      const before = words;
      words = underWay.size > 0 ? [] : await wordsOnShow(page);
      expect(words).not.toEqual([]);
      expect(words).not.toContain("spinner");
      expect(words).toEqual(before);
    }).toPass({ intervals: [60], timeout: 15_000 });
    return words;
  };

  return async () => {
    const screens: Record<string, unknown> = {};
    const readPage = async (name: string) => {
      screens[name] = await readAtRest();
      const sections = await onShow(page.getByRole("tab")).all();
      for (const [index, section] of sections.entries()) {
        if (index === 0 && (await section.getAttribute("aria-selected")) === "true") continue;
        await section.click();
        await expect(section).toHaveAttribute("aria-selected", "true");
        screens[`${name}, section ${index}`] = await readAtRest();
      }
      await sections[0]?.click();
    };

    await readAtRest();
    for (const [index, tab] of (await tabs(page).all()).entries()) {
      await tab.click();
      await readPage(`tab ${index}`);
    }
    await tabs(page).first().click();
    for (const open of [openBreaches, openTransactions]) {
      await open(page);
      await readPage(open.name);
      await goBack(page);
    }
    return screens;
  };
}
