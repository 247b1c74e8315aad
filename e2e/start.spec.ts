/*
 * Checks how the app starts while nobody is signed in: the landing page has to appear for each
 * brand, without a back end, with damaged storage and in a second page. The other tests measure
 * whether its buttons can be reached on screens of several shapes. Whatever the start depends on,
 * such as a dropped answer or the screen's insets, is set before `app.open`.
 */
import { expect, type Phone, test } from "./app";

const brands = { myCorvane: "MyCorvane", bwd: "Brightward", corvaneBusiness: "Corvane Business Suite" } as const;

for (const [brand, title] of Object.entries(brands)) {
  test(`${title} opens on its landing page, upright and sideways, and Login leads to the e-mail step`, async ({
    app,
  }) => {
    const { page } = app;
    await app.open({ brand: brand as Phone["brand"], os: "ios", dark: true });
    await expect(page).toHaveTitle(title);
    await expect(page.getByText("Restoration")).toBeVisible();
    await page.setViewportSize({ width: 844, height: 390 });
    await expect(page.getByText("Mobile Threat Defense")).toBeInViewport();
    await page.getByRole("button", { name: "login" }).click();
    await expect(page.getByRole("textbox").first()).toBeVisible();
  });
}

test("the landing page comes up without a back end, too", async ({ app, page }) => {
  // Has to come before `open`, so that the first request of the start is dropped already.
  app.backEnd.answer("GetMobileAppVersion", { drop: true });
  await app.open();
  await expect(page.getByTestId("login_button")).toBeVisible();
});

test("damaged texts in the phone's store lead to the landing page, not to an endless spinner", async ({
  app,
  page,
}) => {
  await app.open();
  await expect(page.getByTestId("login_button")).toBeVisible();
  await page.evaluate(() => {
    for (const key of ["isUserLoggedIn", "persistedAppGuid", "myServices", "TrustedDevice"]) {
      // Matches by part of the name, so keys with a prefix or suffix are damaged as well. The text
      // isn't valid JSON, so parsing it throws.
      for (const stored of Object.keys(localStorage).filter((name) => name.includes(key))) {
        localStorage.setItem(stored, "{damaged");
      }
    }
  });
  await page.reload();
  await expect(page.getByTestId("login_button")).toBeVisible();
});

test("a second page of the app leaves the first one's installation as it is", async ({ app, page, context }) => {
  await app.open();
  await expect(page.getByTestId("login_button")).toBeVisible();
  // Pages of one context share the storage of their origin, so whatever the second page writes
  // would show up here, in the first.
  const stored = () => page.evaluate(() => JSON.stringify(localStorage));
  const before = await stored();
  const second = await context.newPage();
  await second.goto(page.url());
  await expect(second.getByTestId("login_button")).toBeVisible();
  expect(await stored()).toBe(before);
});

test("sideways, both buttons of the landing page are in sight", async ({ app, page }) => {
  await app.open({ os: "ios", sideways: true });
  for (const name of ["login_button", "signup_button"])
    await expect(page.getByTestId(name)).toBeInViewport({ ratio: 0.9 });
});

test("the landing page's buttons stand above Android's navigation bar", async ({ app, page }) => {
  const bar = 48;
  const browser = await page.context().newCDPSession(page);
  await browser.send("Emulation.setSafeAreaInsetsOverride", { insets: { top: 24, bottom: bar } });
  await app.open({ small: true });
  // Runs in the page, which can't see the test's variables, so `bar` is handed over as an
  // argument. In a window 700 high, the button's lower edge may be at 652 at most.
  const isClear = (button: Element, bar: number) => button.getBoundingClientRect().bottom <= window.innerHeight - bar;
  await expect.poll(() => page.getByTestId("login_button").evaluate(isClear, bar)).toBe(true);
});

test("a tablet that is turned upright after the start scrolls to the landing page's buttons", async ({ app, page }) => {
  await app.open({ os: "ios", tablet: true, sideways: true });
  await expect(page.getByTestId("login_button")).toBeVisible();
  await page.setViewportSize({ width: 820, height: 1180 });
  // The wheel turns wherever the pointer is, so it has to be over the page first.
  await page.mouse.move(400, 100);
  // A turn of the wheel may come before the new layout is ready. So each attempt scrolls again and
  // looks for half a second, until ten seconds are over.
  await expect(async () => {
    await page.mouse.wheel(0, 900);
    await expect(page.getByTestId("login_button")).toBeInViewport({ ratio: 0.9, timeout: 500 });
  }).toPass({ timeout: 10_000 });
});
