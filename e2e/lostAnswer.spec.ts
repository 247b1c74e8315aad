/*
 * Checks what becomes of a request that reaches the server but whose answer never arrives: the
 * change counts as made, the user sees no error, and nothing is sent twice. The first test looks
 * at the browser alone, since the counts in the others mean little if it repeats requests by
 * itself. The others go through the wallet, the account's password and the sign-up, and count the
 * requests at the end.
 */
import { expect, test } from "./app";
import { alertDialog, button, chooseFromMenu, dismissAlert, input, text } from "./controls";
import {
  answerQuestions,
  askForCode,
  enterAccessCode,
  enterAddress,
  enterBirthDate,
  enterPassword,
  enterPerson,
  newPassword,
  shown,
  submitCode,
} from "./signUpSteps";
import { emailOf, expectFrame, openFromDrawer, password } from "./steps";
import { openVaultSection } from "./vaultSections";
import { openItem, openWallet, startItem } from "./walletSteps";

test("a browser sends no request again whose answer is lost", async ({ app, page }) => {
  // A plain file gives `fetch` a page to run in, without an app that sends requests of its own.
  await page.goto("/metadata.json");
  // The two answers are used up in this order: the first request is answered, the second is lost,
  // and the third gets the usual answer again.
  app.backEnd.answer("GetStatesByCountry", { times: 1 });
  app.backEnd.answer("GetStatesByCountry", { lost: true, times: 1 });
  const answers = await page.evaluate(async (address) => {
    // `String` turns a rejected `fetch` into its message, so the lost answer becomes an entry in
    // the list and the third request still follows.
    const send = () => fetch(address, { method: "POST", body: '{"Country":"CA"}' }).then(({ ok }) => ok, String);
    // It would over a connection that an earlier request has left open.
    return [await send(), await send(), await send()];
  }, `${app.backEnd.url}/PublicAPIV3/RegistrationService/rest/GetStatesByCountry`);
  expect(answers).toEqual([true, "TypeError: Failed to fetch", true]);
  // A silent repeat of the lost request would make it 4.
  expect(app.backEnd.requests("GetStatesByCountry")).toHaveLength(3);
});

test("an item is added, edited and deleted with one request each, though no answer arrives", async ({ app, page }) => {
  const routes = ["addNewWalletItem", "updateWalletItem", "deleteWalletItem"];
  // Without `times` the loss isn't used up by the first request, so a repeated one would get no
  // answer either.
  for (const route of routes) app.backEnd.answer(route, { lost: true });
  await app.openSignedIn("nora", { os: "ios" });
  await openWallet(page);
  await startItem(page, "Combination");
  await input(page, "Name of Item").fill("Safe");
  await input(page, "Combination").fill("12-34-56");
  await button(page, "save").click();

  // The list shows the end of the combination behind the name: `12-34-56` becomes `4-56`.
  await openItem(page, "Safe - 4-56");
  await chooseFromMenu(page, "Edit Item");
  await input(page, "Name of Item").fill("Shed");
  await button(page, "save").click();

  await openItem(page, "Shed - 4-56");
  await chooseFromMenu(page, "Delete Item");
  await button(page, "Yes, delete").click();
  // Once another item is drawn the list is there, so the count of 0 below can't come from a screen
  // that is still loading.
  await expect(text(page, /^VISA/)).toBeVisible();
  // Matches the item under either name, `Safe` or `Shed`, so a leftover from before the edit would
  // be found too.
  await expect(text(page, /4-56$/)).toHaveCount(0);
  await expect(alertDialog(page)).toHaveCount(0);
  expect(routes.map((route) => app.backEnd.requests(route).length)).toEqual([1, 1, 1]);
});

test("a new password of the account whose answer is lost is told as changed, and the session goes on", async ({
  app,
  page,
}) => {
  app.backEnd.answer("ChangePassword", { lost: true });
  await app.openSignedIn("nora", { os: "ios" });
  await openFromDrawer(page, "Account Password");
  await input(page, "Current Password").fill(password);
  await shown(page, "new_password_textField").fill(newPassword);
  await shown(page, "confirm_password_textField").fill(newPassword);
  await button(page, /^save$/i).click();
  await dismissAlert(page, "Your password has been changed successfully.");
  await expectFrame(page);
  // Goes on to a screen with data of the account, which shows that the session outlived the
  // change.
  await openVaultSection(page, "Passwords");
  await expect(text(page, "Millpond Stores")).toBeVisible();
  expect(app.backEnd.requests("ChangePassword")).toHaveLength(1);
});

test("a sign-up whose answer is lost ends signed in, with one account", async ({ app, page }) => {
  app.backEnd.answer("CompleteRegistration", { lost: true });
  await app.open({ os: "ios" });
  await page.getByTestId("signup_button").click();
  await enterAccessCode(page, "HOME");
  await shown(page, "subscription_service_continue_button").click();
  await enterPerson(page, emailOf("ines"));
  await enterBirthDate(page);
  await shown(page, "personal_info_one_continue_button").click();
  await enterAddress(page);
  await shown(page, "contact_info_continue_button").click();
  await enterPassword(page);
  await answerQuestions(page);
  await askForCode(page);
  await submitCode(page);
  // The choice of a PIN follows only when somebody is signed in, so the app got there without the
  // answer.
  await expect(page.getByTestId("pin_value").first()).toBeVisible();
  expect(app.backEnd.requests("CompleteRegistration")).toHaveLength(1);
});
