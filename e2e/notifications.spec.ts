/*
 * Follows a push message from its arrival to its alert, on both systems and from different states
 * of the app: closed, locked, open, or in the middle of a payment. A test lets the back end find
 * an alert, delivers a message either through the app or through the system, and taps it. Where
 * the app is locked the PIN comes next, and then the new alert must stand first in the list and
 * open. The disclosure is dealt with before the app opens.
 */
import type { Page } from "@playwright/test";
import { alertRows, closeAlert, openAlert } from "./alertSteps";
import { type App, expect, test } from "./app";
import { chargeButton, consent } from "./billingSteps";
import { button, onShow, text } from "./controls";
import { enterPin, expectFrame, leaveAndComeBack, openTab, passDisclosure, pinBox } from "./steps";

const name = "Somebody opened an account in your name";
const heading = (page: Page, title: string) => onShow(page.getByRole("heading", { name: title, exact: true }));

/** The back end finds something, and announces it by a push message. */
function findSomething({ backEnd }: App) {
  const { alerts } = backEnd.account("nora");
  // Copies an existing alert, so the new one has all the properties the app expects, and changes
  // just what tells it apart. It goes to the front of the list, where expectNewAlert looks for it.
  const [pattern] = alerts;
  if (!pattern) throw new Error("Nora has no alerts to take as a pattern");
  backEnd.change("nora", { alerts: [{ ...pattern, ids: ["9001"], name, day: "2030-01-01" }, ...alerts] });
}

/** The app itself shows a message that arrives while it is open. Answers how to tap it. */
async function receiveMessage(page: Page) {
  await page.evaluate(() =>
    device.push.receive({ notification: { title: "New alert", body: "Look" }, data: { alert: "9001" } }),
  );
  // The message is shown some time after it was received, hence the poll. The count has to be
  // exactly one, so a second call in the same test depends on the first notification having left
  // the list when it was tapped.
  await expect.poll(() => page.evaluate(() => device.localNotifications.shown.length)).toBe(1);
  // Hands back the tap instead of doing it, so that a test decides when it happens. The id is read
  // at the time of the tap.
  return () => page.evaluate(() => device.localNotifications.tap(device.localNotifications.shown[0]?.id ?? ""));
}

/** The system shows the message by itself, and its tap brings the app back. */
const comeBackByTap = (page: Page) =>
  page.evaluate(async () => {
    // The tap comes while the app is still in the background, and the return follows it. The app
    // therefore has to remember the tap until it is active and unlocked.
    device.appState.change("background");
    // This message carries no alert id, so the app can't know from it which alert is meant.
    await device.localNotifications.post({ id: "system", title: "New alert", message: "", channelId: "", data: {} });
    device.localNotifications.tap("system");
    device.appState.change("active");
  });

/**
 * The tap ends at the list, not at the details. The new alert is then opened by hand to show that
 * the list has been loaded afresh and works.
 */
async function expectNewAlert(page: Page) {
  await expect(heading(page, "Alerts")).toBeVisible();
  await expect(alertRows(page).first()).toContainText(name);
  await openAlert(page, name);
  await expect(heading(page, "Alert Details")).toBeVisible();
  await expect(text(page, name).first()).toBeVisible();
}

for (const os of ["android", "ios"] as const)
  test.describe(`as ${os}, a push message leads to its alert`, () => {
    test("with the app closed", async ({ app, page }) => {
      await passDisclosure(page);
      // Runs before the app's own scripts. The setter catches the moment when the fake
      // notifications are assigned, puts them in its own place as a plain value, and at once adds
      // the notification that launched the app. Doing this after the page has loaded would be too
      // late for a start by tap.
      await page.addInitScript(() => {
        const launching = { id: "system", data: {} };
        const phone = {
          set localNotifications(fake: typeof device.localNotifications) {
            Object.defineProperty(phone, "localNotifications", { value: fake });
            fake.launchWith(launching);
          },
        };
        Object.assign(globalThis, { device: phone });
      });
      findSomething(app);
      await app.openLocked("nora", { os });
      await enterPin(page);
      await expectNewAlert(page);

      // Nobody has seen the dashboard in this run.
      await closeAlert(page);
      // The breach page needs data that the dashboard might otherwise have loaded, so this run,
      // which went straight to the alerts, has to show the full page and its buttons all the same.
      await openAlert(page, "Your data was found in a breach");
      await button(page, "View Full Breach Alert").click();
      await expect(text(page, "HOW DO I PROTECT MYSELF?")).toBeVisible();
      await expect(button(page, "Archive in Alerts")).toBeVisible();
      await expect(button(page, "Open Case")).toBeVisible();
    });

    test("from the details of another one", async ({ app, page }) => {
      await passDisclosure(page);
      await app.openSignedIn("nora", { os });
      await openTab(page, "Alerts");
      await openAlert(page, "Change of address");
      // The alert is added after the list was loaded, so the app can show it only by asking the
      // back end again.
      findSomething(app);
      await comeBackByTap(page);
      await enterPin(page);
      await expectNewAlert(page);
    });

    test("while the app is locked, and at once from the list of cases", async ({ app, page }) => {
      await passDisclosure(page);
      await app.openSignedIn("nora", { os });
      await openTab(page, "Alerts");
      // Matches the tab that is on show, since pages kept in the background may hold one of the
      // same name.
      const openCases = () => onShow(page.getByRole("tab", { name: "Cases", exact: true })).click();
      await openCases();
      await leaveAndComeBack(page);
      await expect(pinBox(page)).toBeVisible();
      findSomething(app);
      // The first call waits for the message and the second taps it, here over the PIN check. The
      // alert has to wait until the PIN is entered.
      await (await receiveMessage(page))();
      await enterPin(page);
      await expectNewAlert(page);
      await closeAlert(page);
      await openCases();
      // The same again without a lock, starting from the list of cases: the tap has to switch to
      // the alerts at once.
      await (await receiveMessage(page))();
      await expectNewAlert(page);
    });

    test("not before a charge has its receipt", async ({ app, page }) => {
      app.backEnd.change("nora", {
        contractChange: { status: "CANCELLATION_PAYMENT_CHANGE_PENDING", added: [], removed: [] },
      });
      await passDisclosure(page);
      await app.openLocked("nora", { os });
      await enterPin(page);
      await button(page, /Continue at \$24\.95\/month/i).click();
      await consent(page).click();
      findSomething(app);
      // The tap falls between consent and charge. The payment page stays, the charge can still be
      // made, and the alert appears after the receipt has been left with Continue.
      await (await receiveMessage(page))();
      await chargeButton(page).click();
      await expect(text(page, "Thank You!")).toBeVisible();
      // The pending change is taken away before Continue, so the account holds no open payment
      // when the app goes on to the alert.
      app.backEnd.change("nora", { contractChange: null });
      await button(page, /^Continue$/).click();
      await expectNewAlert(page);
    });

    test("or to the dashboard, for somebody without alerts", async ({ app, page }) => {
      await passDisclosure(page);
      await app.openSignedIn("zoe", { os });
      // Nothing was added to the back end, so there is no alert to lead to. A tap in the open app
      // and one that brings it back must both end at the dashboard without an error page.
      await (await receiveMessage(page))();
      await comeBackByTap(page);
      await enterPin(page);
      await expectFrame(page);
      await expect(text(page, "You currently have no active service in your account.")).toBeVisible();
    });
  });
