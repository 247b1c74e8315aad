/*
 * Puts the app through network trouble and compares what it shows afterwards with what it showed
 * before. Each entry of `troubles` begins one kind and hands back the function that ends it, so
 * one test body serves them all. The second test instead lets one account route at a time fail
 * during a first sign-in.
 */
import type { Page, Route } from "@playwright/test";
import { accountRoutes } from "../src/test/accountRoutes";
import { type App, expect, test } from "./app";
import { input, text } from "./controls";
import { save } from "./monitoringSteps";
import { screenReader } from "./readScreens";
import {
  createPin,
  enterPin,
  expectFrame,
  leaveAndComeBack,
  logOut,
  openTab,
  passDisclosure,
  selectedTab,
  signIn,
  tabs,
} from "./steps";
import { openWallet, pickDate, startItem } from "./walletSteps";

/**
 * Only the back end's port is matched, so the page itself still loads during the trouble.
 */
const isTo = (port: number) => (url: URL) => url.port === `${port}`;

/** Begins the trouble and answers how to end it. */
const troubles: [string, (app: App) => Promise<() => unknown>][] = [
  [
    "a token service that is down",
    async ({ backEnd }) => {
      backEnd.answer("connect/token", { status: 503 });
      return () => backEnd.answer("connect/token");
    },
  ],
  [
    "a network that swallows every request",
    async ({ page, backEnd }) => {
      const isOurs = isTo(backEnd.port);
      // These requests get no answer at all until the end, which needs the list to abort them.
      const held: Route[] = [];
      await page.route(isOurs, (route) => void held.push(route));
      return async () => {
        await Promise.all(held.map((route) => route.abort().catch(() => {}))); // some went with the page
        await page.unroute(isOurs); // Chromium then sends what is still held.
      };
    },
  ],
  [
    "a hotel's sign-in page in the place of every answer",
    async ({ page, backEnd }) => {
      const isOurs = isTo(backEnd.port);
      // `fulfill` answers with status 200 unless told otherwise, so the app sees a success whose
      // body isn't the data it asked for.
      await page.route(isOurs, (route) => route.fulfill({ contentType: "text/html", body: "<title>Wi-Fi</title>" }));
      return () => page.unroute(isOurs);
    },
  ],
];

async function openEveryTab(page: Page) {
  // `all()` doesn't wait for tabs to appear; `openSignedIn` has already seen to the first.
  for (const tab of await tabs(page).all()) {
    await tab.click();
    await expect(selectedTab(page)).toHaveText((await tab.textContent()) ?? "");
  }
}

for (const [trouble, begin] of troubles) {
  // The minute after which a request is given up is far longer than any wait here.
  test(`${trouble} keeps nobody out, and leaves nothing behind`, async ({ app, page }) => {
    test.slow();
    const readScreens = screenReader(page);
    await app.openSignedIn("theo", { os: "ios" }); // whose tokens last a second
    const sound = await readScreens();

    const end = await begin(app);
    // With new tokens: a start in the middle of a renewal would find the refresh token used up.
    await app.openSignedIn("theo", { os: "ios" }, { expiry: new Date(0) });
    // The stored expiry lies in 1970, so the tabs are visited with tokens that have run out and
    // can't be renewed properly.
    await openEveryTab(page);

    await end();
    await leaveAndComeBack(page);
    await enterPin(page);
    await expectFrame(page);
    // Equality with the reading from before the trouble catches both missing data and leftover
    // messages.
    expect(await readScreens()).toEqual(sound);

    await openWallet(page);
    await startItem(page, "Passport");
    await input(page, "First Name").fill("Theo");
    await input(page, "Last Name").fill("Household");
    await input(page, "Passport Number").fill("X55502");
    await pickDate(page, /expiration date/i, "2031-03-04");
    await save(page);
    // The title carries the last four characters of the number: X55502 becomes 5502.
    await expect(text(page, "Theo Household - 5502")).toBeVisible();
    // The day picked as 2031-03-04 is kept with the month first.
    expect(app.backEnd.account("theo").wallet[0]?.record).toMatchObject({ expiryDate: "03/04/2031" });
    await logOut(page);
  });
}

test("a sign-in on a new phone misses nothing for long, whichever route fails three times", async ({ app, page }) => {
  test.slow();
  const readHome = async () => [
    await tabs(page).allTextContents(),
    await page.getByTestId("dashboard_card").allInnerTexts(),
    await page.getByText("Let's Get Started").count(),
  ];
  await app.openSignedIn("nora", { os: "ios" });
  // `allInnerTexts` doesn't wait, so a half-filled dashboard could otherwise become the standard
  // for every route below.
  await expect(page.getByTestId("dashboard_card")).toHaveCount(5);
  const sound = await readHome();
  await logOut(page);

  for (const route of accountRoutes) {
    await test.step(route, async () => {
      // After three failures the route answers normally again, so what was missed can still be
      // fetched.
      app.backEnd.answer(route, { status: 500, times: 3 });
      await signIn(page);
      await createPin(page);
      await page.getByText("Not now").click();
      await expectFrame(page);
      await passDisclosure(page);
      await leaveAndComeBack(page);
      await enterPin(page);
      // Polled, because the missing parts may arrive some time after the PIN check.
      await expect.poll(readHome).toEqual(sound);
      await openTab(page, "Support");
      await expect(text(page, "Contact Support via Email")).toBeVisible();
      // The next route needs a sign-in and a new PIN again.
      await logOut(page);
    });
  }
});
