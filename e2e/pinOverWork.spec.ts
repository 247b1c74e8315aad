/*
 * Checks that the PIN check interrupts work without losing it, and that nothing happens through or
 * over it. Forms, menus and questions are locked away and must be there afterwards, while a
 * request is held back so that its answer arrives at a chosen moment, before, during or after the
 * lock. The first test follows a password record from its form to its deletion on both systems;
 * the second deals with the phone's own alerts, which lie above the page.
 */
import type { Page } from "@playwright/test";
import { openAlert } from "./alertSteps";
import { expect, test } from "./app";
import { field } from "./billingSteps";
import { alertDialog, button, dismissAlert, text } from "./controls";
import { enterPin, leaveAndComeBack, openTab, pinBox, tabs } from "./steps";
import { openVaultSection } from "./vaultSections";

/** Keeps the requests of a route from the back end. Answers how to let it go on. */
async function holdRequest(page: Page, endpoint: string) {
  // Filled with the real function by the promise below, whose callback runs immediately, so the
  // caller gets a release that works.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  // The handler added last is asked first, and fallback passes the request on to the ones before
  // it. An earlier hold stays registered, but lets requests through once it has been released.
  await page.route(/ProcessRequest/, async (route) => {
    // The route is recognised by its name in the body, since the address is shared. Other requests
    // pass without waiting.
    if (route.request().postData()?.includes(endpoint)) await released;
    await route.fallback();
  });
  return release;
}

for (const os of ["android", "ios"] as const) {
  test(`on ${os} the PIN check covers a form, a running request and a dialog, and each goes on after it`, async ({
    app,
    page,
  }) => {
    // Besides asking for the PIN, the app has to take open dialogs away, including the loader, so
    // that they neither cover the PIN box nor take its focus.
    const lock = async () => {
      await leaveAndComeBack(page);
      await expect(pinBox(page)).toBeFocused();
      await expect(page.getByRole("dialog")).toHaveCount(0);
    };
    const loader = page.getByRole("dialog").getByRole("progressbar");
    const record = text(page, "Arbor Post");
    await app.openSignedIn("nora", { os });
    await openVaultSection(page, "Passwords");
    await text(page, "Add +").click();
    await field(page, "WEBSITE").fill("Arbor Post");
    await field(page, "USERNAME").fill("norahh");
    await lock();
    await enterPin(page);
    await expect(field(page, "USERNAME")).toHaveValue("norahh");
    // The label alone could match more than the field, such as a button belonging to it, so the
    // result is narrowed to the input.
    await page
      .getByLabel(/^PASSWORD/)
      .and(page.locator("input"))
      .fill("Orchard-77");

    // A request outlasts one PIN check, and is refused behind the next.
    app.backEnd.answer("setNewPassword", { body: { HasError: true }, times: 1 });
    // The refusal set up above counts for one answer. It is held here through a complete lock and
    // unlock, and released during the second lock.
    let release = await holdRequest(page, "setNewPassword");
    await button(page, /^add$/).click();
    await expect(loader).toBeVisible();
    await lock();
    await enterPin(page);
    await expect(loader).toBeVisible();
    await lock();
    // The refusal arrives while the app is locked. Its message has to wait for the PIN, and the
    // form must still hold its text so that the user can try again.
    release();
    await enterPin(page);
    await dismissAlert(page, "Something went wrong");
    await expect(field(page, "WEBSITE")).toHaveValue("Arbor Post");

    // It goes through behind the PIN check, where its page closes itself.
    release = await holdRequest(page, "setNewPassword");
    // The second attempt is answered normally, because the refusal has been used up.
    await button(page, /^add$/).click();
    await expect(loader).toBeVisible();
    await lock();
    release();
    // The form closes behind the lock, while the tabs are still hidden, so finishing the work does
    // not uncover the account.
    await expect(page.getByLabel(/^WEBSITE/)).toHaveCount(0);
    await expect(tabs(page).first()).toBeHidden();
    await enterPin(page);
    await record.click();
    // One refused and one successful request. None of the locks has made the app send the record
    // again.
    expect(app.backEnd.requests("setNewPassword")).toHaveLength(2);

    await button(page, /^menu$/).click();
    await expect(button(page, /^Delete$/)).toBeVisible();
    // The open menu has to be back after the PIN, and the same goes for the question that follows
    // it. The next click relies on that without opening either again.
    await lock();
    await enterPin(page);
    await button(page, /^Delete$/).click();
    await expect(button(page, /Yes, delete/i)).toBeVisible();
    await lock();
    await enterPin(page);
    await button(page, /Yes, delete/i).click();
    // Another record is awaited first, so the missing one is gone from a list that has been
    // loaded, not from an empty page.
    await expect(text(page, "Lantern Savings")).toBeVisible();
    await expect(record).toHaveCount(0);
  });
}

test("the phone's alerts show nothing new and do nothing over the PIN check", async ({ app, page }) => {
  const answer = (name: string) => alertDialog(page).getByRole("button", { name }).click();
  await app.openSignedIn("nora", { os: "ios" });
  await openTab(page, "Alerts");
  await openAlert(page, "Change of address");
  await button(page, "Open Case").click();
  await expect(alertDialog(page)).toBeVisible();
  app.backEnd.answer("updateAlertItem", { status: 500 });
  // Counts just the requests that carry the change of the case, as the same route may be used for
  // other updates of an alert.
  const changes = () => app.backEnd.requests("updateAlertItem").filter((body) => /NOT.?M/i.test(JSON.stringify(body)));

  // A question that was open stays, and is asked again.
  await leaveAndComeBack(page);
  await expect(pinBox(page)).toBeVisible();
  // The question still lies over the PIN check, and pressing its button must do nothing there.
  // After the PIN it is asked again, and no change has been sent.
  await answer("Open Case");
  await pinBox(page).click();
  await enterPin(page);
  await expect(alertDialog(page)).toContainText("Open Case");
  expect(changes()).toEqual([]);

  // The request fails behind the PIN check, whose own question comes first. Its logout takes the failure along.
  const release = await holdRequest(page, "updateAlertItem");
  await answer("Open Case");
  await leaveAndComeBack(page);
  await expect(pinBox(page)).toBeVisible();
  await page.evaluate(() => {
    // Empties the list of errors, so that the poll below can be satisfied just by the failure that
    // is about to come.
    device.telemetry.errors.length = 0;
    device.clock.pause = async () => {}; // the alert follows its failure at once
  });
  release();
  // Waits until the request has arrived and its failure has been recorded. Logging out earlier
  // would not show whether a failure already pending is dropped.
  await expect.poll(changes).toHaveLength(1);
  await expect.poll(() => page.evaluate(() => device.telemetry.errors)).not.toEqual([]);
  await page.getByRole("link", { name: "Forgot PIN" }).click();
  await answer("Yes");
  await expect(page.getByTestId("login_button")).toBeVisible();
  // The message about the failure belonged to the user who has logged out, so it must not appear
  // over the login page.
  await expect(alertDialog(page)).toHaveCount(0);
});
