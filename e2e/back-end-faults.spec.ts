/*
 * Opens screens while their back-end routes give spoiled answers, and checks that the page stays
 * sound. Lasting screens share one start per account and fault, passing screens take the faults in
 * a row after one start, and the routes of the start itself cost a start per fault.
 * `expectToSurvive` judges each page; `goHome` or the back arrow then clears the way for the next
 * round.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./app";
import { onShow } from "./controls";
import { type LoadingScreen, lastingScreens, passingScreens, startRoutes } from "./loadingScreens";
import { expectSoundPage } from "./soundPage";
import { type Fault, faults, oddText, spoil, spoilFromStart } from "./spoiledAnswers";
import { tabs } from "./steps";

// The drawer slides some hundred times here.
test.use({ contextOptions: { reducedMotion: "reduce" } });
test.describe.configure({ timeout: 120_000 });

/** For where a whole start would be spent on one screen. */
const mainFaults: Fault[] = ["fails", "null", "values are records"];

async function expectToSurvive(page: Page, screen: Omit<LoadingScreen, "open">, fault: Fault) {
  const { name, routes, onFailure = /went wrong/, toldOf = ["fails"] } = screen;
  const message = `${name}: ${fault}`;
  const isOdd = fault === "texts are odd";
  const oddWords = screen.hasNoTexts ? undefined : oddText;
  // A fault listed in `toldOf` must bring up `onFailure`. By default that is "fails", so "null"
  // asks for no particular words.
  const words = isOdd ? oddWords : toldOf.includes(fault) ? onFailure : undefined;
  await expectSoundPage(page, routes[0], words, message);
  // Only a value of the wrong type may end at the last resort, the page that stands in for one that can't be drawn.
  const recorded = await page.evaluate(() => device.telemetry.errors.splice(0));
  // "texts are odd" contains " are " too, so `isOdd` brings it back under the check, while "values
  // are records" is let off. The `splice(0)` above empties the list, so the next screen isn't
  // blamed for this one's errors.
  if (screen.isAlwaysDrawn || isOdd || !fault.includes(" are ")) expect(recorded, message).not.toContain("Draw Screen");
}

const alertButton = (page: Page) => page.locator("dialog button").last();
const backArrow = (page: Page) => onShow(page.locator("[aria-label=back i], [aria-label=close i]")).last();

/** By what the screens offer: answers their alerts, follows their back arrows, and at last takes the tab bar. */
async function goHome(page: Page) {
  const dashboard = onShow(page.locator("[role=heading]", { hasText: "Dashboard" }));
  const exits = [
    alertButton(page),
    page.locator("[role=dialog] [role=button]").first(),
    backArrow(page),
    tabs(page).first(),
  ];
  // Each attempt takes one exit and fails unless the dashboard is then in view, which makes
  // `toPass` look again. An alert over a detail page thus takes two attempts: its button, then the
  // arrow.
  await expect(async () => {
    if (await dashboard.isVisible()) return;
    for (const exit of exits) {
      if (!(await exit.isVisible())) continue;
      await exit.click({ timeout: 2000 });
      break;
    }
    expect(await dashboard.isVisible()).toBe(true);
  }, "a way back to the dashboard").toPass({ intervals: [0], timeout: 20_000 });
}

for (const [account, screens] of Object.entries(lastingScreens))
  for (const fault of screens.length > 1 ? faults : mainFaults)
    test(`${account}'s tabs and settings survive their routes: ${fault}`, async ({ app, page }) => {
      const routes = screens.flatMap((screen) => screen.routes);
      // The start itself needs the account.
      await spoilFromStart(
        page,
        routes.filter((route) => route !== "getAccountInformation"),
        fault,
      );
      await app.openSignedIn(account, { os: "ios" });
      // With the start over, the route held back above is spoiled as well.
      await page.evaluate((routes) => void Object.assign(wire, { routes }), routes);
      for (const screen of screens) {
        await screen.open(page);
        await expectToSurvive(page, screen, fault);
        await goHome(page);
      }
    });

for (const [account, screens] of Object.entries(passingScreens))
  for (const screen of screens)
    test(`every fault of its routes is survived by ${screen.name}`, async ({ app, page }) => {
      await spoilFromStart(page);
      await app.openSignedIn(account, { os: "ios" });
      for (const fault of faults) {
        // `goHome` undoes the way to a screen that starts over, so its steps are walked again for
        // every fault; the back arrow leaves other screens where `open` can begin.
        if (fault === faults[0] || screen.startsOver) for (const step of screen.way ?? []) await step(page);
        // A request left from the last round would otherwise meet this round's fault.
        await expect.poll(() => page.evaluate(() => wire.underWay), { intervals: [20] }).toBe(0);
        await spoil(page, screen.routes, fault);
        await screen.open(page);
        await expectToSurvive(page, screen, fault);
        await spoil(page, []);
        await (screen.startsOver ? goHome(page) : backArrow(page).click());
      }
    });

for (const routes of startRoutes)
  for (const fault of mainFaults)
    test(`the start survives ${routes[0]}: ${fault}`, async ({ app, page }) => {
      await spoilFromStart(page, routes, fault);
      await app.openSignedIn("nora", { os: "ios" });
      // The start has no failure text of its own to show: even when its routes fail, the dashboard
      // must appear.
      await expectToSurvive(page, { name: "the start", routes, onFailure: /Dashboard/ }, fault);
    });
