/*
 * Checks how a session ends: by the user's logout, also when the server refuses it or its answer
 * is lost, and by the server itself. Each test starts with a signed-in or locked account, changes
 * the server's answer before the step that asks for it, and then looks at the screen, in some
 * cases also at the logout requests that were sent.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./app";
import {
  askForLogout,
  createPin,
  enterPin,
  enterWrongPin,
  expectFrame,
  leaveAndComeBack,
  logOut,
  pinBox,
  signIn,
} from "./steps";

const expectLandingPage = (page: Page) => expect(page.getByTestId("login_button")).toBeVisible();

for (const os of ["android", "ios"] as const) {
  test(`a logout on ${os} leaves nothing of the user to the next one`, async ({ app, page }) => {
    await app.openSignedIn("nora", { os });
    await logOut(page);
    // A new start reads what is stored. Had the session stayed there, the app would ask for a PIN
    // instead of showing the landing page.
    await page.reload();
    await expectLandingPage(page);

    await signIn(page, "zoe");
    await createPin(page, "5678");
    await page.getByText("Not now").click();
    await expectFrame(page);
    await leaveAndComeBack(page);
    await expect(page.getByText("Hello Zoe")).toBeVisible();
    // The PIN made above is `5678`, so this one has to be refused.
    await enterWrongPin(page, "1234");
    expect(app.backEnd.requests("MobileLogout")).toHaveLength(1);
  });

  test(`a logout that the server refuses on ${os} keeps the user signed in and the app locked`, async ({
    app,
    page,
  }) => {
    await app.openSignedIn("zoe", { os });
    // Refuses once only, so that the logout at the end of the test goes through.
    app.backEnd.answer("MobileLogout", { body: { hasError: true }, times: 1 });
    await askForLogout(page);
    const notice = page.getByRole("alertdialog", { name: "Not able to log out user" });
    await notice.getByRole("button").click();
    await leaveAndComeBack(page);
    await enterPin(page);
    await logOut(page);
  });

  test(`a logout on ${os} whose answer was lost goes through the next time`, async ({ app, page }) => {
    await app.openSignedIn("nora", { os });
    // Here the request does reach the server, and the app just never hears of it. The user sees
    // the same notice as after a refusal.
    app.backEnd.answer("MobileLogout", { lost: true, times: 1 });
    await askForLogout(page);
    await page.getByRole("alertdialog", { name: "Not able to log out user" }).getByRole("button").click();
    await logOut(page);
  });
}

test("a session that the server has ended leads back to the landing page at the next lock", async ({ app, page }) => {
  await app.openSignedIn("nora", { os: "ios" });
  app.backEnd.answer("IsMobileUserTokenValid", { body: { isTokenValid: false } });
  await leaveAndComeBack(page);
  await expectLandingPage(page);
  await expect(pinBox(page)).toBeHidden();
  // The server has already ended the session, so there is nothing left to log out of.
  expect(app.backEnd.requests("MobileLogout")).toEqual([]);
});

test("a session that can't be renewed ends silently", async ({ app, page }) => {
  app.backEnd.answer("connect/token", { status: 400, body: { error: "invalid_grant" } });
  // The expiry lies in the past, so the app has to renew the session as soon as it opens. The
  // refusal must be in place before that.
  await app.openLocked("nora", {}, { expiry: new Date(0) });
  // Waits for the attempt first: on a page that has hardly started, there would be no PIN box
  // either way.
  await expect.poll(() => app.backEnd.requests("connect/token")).not.toEqual([]);
  await expect(pinBox(page)).toHaveCount(0);
  await expectLandingPage(page);
  await expect(page.getByRole("alertdialog")).toBeHidden();
});
