/*
 * Tests the PIN as the lock of the app: choosing it, being asked for it on a return or a start,
 * failing it three times, forgetting it and replacing it by the phone's sensor. A test signs in,
 * leaves and comes back, and then expects either the PIN box or the frame of the app. The later
 * ones disturb the lock with a slow network, notifications, links and a failure in drawing, and
 * check that the account stays out of sight until the PIN is entered.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./app";
import {
  createPin,
  enterPin,
  enterWrongPin,
  expectFrame,
  expectWrongPin,
  leaveAndComeBack,
  openDashboard,
  pinBox,
  signIn,
} from "./steps";

const systems = ["android", "ios"] as const;
const loginButton = (page: Page) => page.getByTestId("login_button");

for (const os of systems) {
  test.describe(`as ${os}`, () => {
    test("a new PIN locks the app on each return and each start", async ({ app, page }) => {
      await app.open({ os });
      await signIn(page);
      // The repetition 1243 doesn't match 1234. The action is handed over as a function, so that
      // the helper can run it and check the app's reaction to it.
      await expectWrongPin(page, () => createPin(page, "1234", "1243"));
      // One more entry is enough after the mismatch, so the app has kept the first 1234 and asks
      // just for the repetition.
      await page.keyboard.type("1234");
      await page.getByRole("link", { name: "not now" }).click();
      await expectFrame(page);

      await leaveAndComeBack(page);
      await expect(page.getByText("Hello Nora")).toBeVisible();
      await enterWrongPin(page);
      await enterPin(page);
      await expectFrame(page);

      // A reload stands for ending and starting the app. The PIN box has the focus, so typing can
      // begin at once.
      await page.reload();
      await expect(pinBox(page)).toBeFocused();
      // True means that the app has dealt with the press itself. The PIN check is still there
      // afterwards, so the back button is no way round it.
      expect(await page.evaluate(() => device.backButton.press())).toBe(true);
      await enterPin(page);
      await expectFrame(page);
    });

    test("three wrong PINs sign out, also when the app is ended between them", async ({ app, page }) => {
      await app.openSignedIn("nora", { os });
      await leaveAndComeBack(page);
      await enterWrongPin(page);
      await enterWrongPin(page);
      // Two wrong entries before the reload and one after it make three. The count must therefore
      // be stored outside the running page, or a restart would give three new attempts.
      await page.reload();
      await enterPin(page, "9999");
      await expect(page.getByRole("alertdialog")).toContainText("You need to login again after 3 wrong PIN attempts");
      await page.getByRole("button", { name: "Ok" }).click();
      await expect(loginButton(page)).toBeVisible();
      await page.reload();
      await expect(loginButton(page)).toBeVisible();
      // The logout is reported to the back end a single time, although the app was started again
      // after it.
      expect(app.backEnd.requests("MobileLogout")).toHaveLength(1);
    });

    test("the phone's sensor unlocks in place of the PIN, which remains for who cancels", async ({ app, page }) => {
      await app.open({ os });
      await signIn(page);
      await createPin(page);
      await page.getByRole("button", { name: "enable" }).click();
      await expectFrame(page);

      await page.evaluate(() => {
        // An error with this name is how the sensor reports that the user cancelled. The app has
        // to fall back to the PIN and not treat it as a failure.
        device.biometrics.authenticate = () => Promise.reject(Object.assign(new Error(), { name: "UserCancel" }));
      });
      await leaveAndComeBack(page);
      await enterPin(page);
      await expectFrame(page);

      await page.evaluate(() => {
        // The sensor stays undecided until the page receives the event, which gives the test time
        // to look at the screen in between.
        device.biometrics.authenticate = () =>
          new Promise((resolve) => addEventListener("recognised", () => resolve(), { once: true }));
      });
      await leaveAndComeBack(page);
      await expect(page.getByText("Hello Nora")).toBeVisible();
      // While the sensor is asking, the greeting covers the account but no PIN box is offered.
      // Recognition alone then opens the app.
      await expect(pinBox(page)).toBeHidden();
      await page.evaluate(() => dispatchEvent(new Event("recognised")));
      await expectFrame(page);
    });
  });
}

test("who has forgotten the PIN signs in again and chooses another", async ({ app, page }) => {
  await app.openSignedIn();
  await leaveAndComeBack(page);
  await page.getByRole("link", { name: "Forgot PIN" }).click();
  // Answering No has to leave the PIN check as it was, so that the link can be used again.
  await page.getByRole("button", { name: "No" }).click();
  await page.getByRole("link", { name: "Forgot PIN" }).click();
  await page.getByRole("button", { name: "Yes" }).click();
  await openDashboard(page);
  await leaveAndComeBack(page);
  await enterPin(page);
  await expectFrame(page);
});

test("the account is covered while the network is slow or gone, and no notification or link uncovers it", async ({
  app,
  page,
}) => {
  await app.openSignedIn("nora", { os: "ios" });
  // The new token takes a minute to come, so whatever the test sees before that happens without an
  // answer from the network.
  app.backEnd.answer("connect/token", { delay: 60_000 });
  await page.evaluate(() => {
    // Moves the app's clock two hours ahead, so that it considers the token expired and asks for
    // another one on the return.
    device.clock.now = () => Date.now() + 2 * 3600_000; // the token has run out
  });
  await leaveAndComeBack(page);
  // The PIN box has to appear without waiting for the token; the poll after it shows that the
  // request is already under way.
  await expect(pinBox(page)).toBeVisible();
  await expect.poll(() => app.backEnd.requests("connect/token")).toHaveLength(1);

  // A tapped notification, two links and the loss of the connection arrive together while the app
  // is locked. None of them may bring a page of the account into view.
  await page.evaluate(async () => {
    await device.localNotifications.post({ id: 1, title: "Alert", message: "", channelId: "", data: {} });
    device.localNotifications.tap(1);
    device.dynamicLinks.open("https://link.example/pellmont");
    device.dynamicLinks.open("https://link.example/MONITOR");
    device.reachability.change({ isConnected: false });
  });
  await expect(page.getByRole("button", { name: "Retry" })).toBeVisible();
  // An absence is true at once and proves little, so the page gets half a second to show the Home
  // button by mistake.
  await page.waitForTimeout(500);
  await expect(page.getByRole("button", { name: "Home" })).toBeHidden();
  await page.evaluate(() => device.reachability.change({ isConnected: true }));
  await enterPin(page);
  // The tap made during the lock was kept, and leads to the alerts once the PIN has been entered.
  await expect(page.getByRole("heading", { name: "Alerts" })).toBeVisible();
});

test("a PIN check that can't be drawn shows nothing of the account, and is asked for again", async ({ app, page }) => {
  await app.openSignedIn();
  await page.evaluate(() => {
    // The replacement is set on the document itself and hides the method of the prototype, which
    // it calls for all tags but input. Deleting the property later brings the normal method back.
    const { createElement } = Document.prototype;
    document.createElement = (tag: string) => {
      if (tag === "input") throw new Error("No field");
      return createElement.call(document, tag);
    };
  });
  await leaveAndComeBack(page);
  const retry = page.getByRole("button", { name: "Try Again" });
  await expect(retry).toBeVisible();
  // A count of zero is stricter than being hidden: the dashboard must not be in the page at all
  // while the check has failed.
  await expect(page.getByText("Dashboard")).toHaveCount(0);
  await page.evaluate(() => Reflect.deleteProperty(document, "createElement"));
  // Trying again draws the PIN box and does not open the app, so an error can't replace the PIN.
  await retry.click();
  await expect(pinBox(page)).toBeFocused();
  await expect(page.getByText("Dashboard")).toHaveCount(0);
  await enterPin(page);
  await expectFrame(page);
});
