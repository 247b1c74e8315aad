import type { Page } from "@playwright/test";
import { button, dialog, goBack, onShow } from "./controls";
import { createPin, enterEmail, enterPin, leaveAndComeBack, password, pinBox } from "./steps";
import { takePictures } from "./takePictures";

const shown = (page: Page, testId: string) => onShow(page.getByTestId(testId));

/** French is first on offer beside the password. */
async function reachPassword(page: Page, name: string, isFrench: boolean) {
  await enterEmail(page, name);
  await shown(page, "password_textField").waitFor();
  if (!isFrench) return;
  await button(page, /language/i).click();
  await button(page, "Français").click();
  await page.getByText("Français").waitFor({ state: "detached" });
}

async function submitPassword(page: Page) {
  await shown(page, "password_textField").fill(password);
  await shown(page, "login_continue_button").click();
}

takePictures("the landing pages", {}, async ({ app, page, phone, shoot }) => {
  for (const [name, brand] of [
    ["landing", "myCorvane"],
    ["landing-second-brand", "bwd"],
    ["landing-business", "corvaneBusiness"],
  ] as const) {
    await app.open({ ...phone, brand });
    await shown(page, "login_button").waitFor();
    await shoot(name);
  }
});

takePictures("a sign-in", {}, async ({ app, page, phone, isFrench, shoot }) => {
  app.backEnd.change("remy", { codesBy: app.backEnd.account("nora").codesBy, language: isFrench ? 2 : 1 });
  await app.open(phone);
  await reachPassword(page, "remy", isFrench);
  await shoot("sign-in-password");
  await goBack(page);
  await shoot("sign-in-email");
  await shown(page, "email_button").click();
  await submitPassword(page);
  await shown(page, "mfa_delivery_continue_button").waitFor();
  await shoot("sign-in-code-choice");
  await shown(page, "mfa_delivery_continue_button").click();
  await shown(page, "mfa_submit_button").waitFor();
  await onShow(page.getByRole("textbox")).fill("123456");
  await shoot("sign-in-code");
  await shown(page, "mfa_submit_button").click();
  await shown(page, "new_password_textField").fill("Lantern-22!");
  await shown(page, "confirm_password_textField").fill("Lantern-22!");
  await shoot("sign-in-expired-password");
  await page.keyboard.press("Enter");
  await shown(page, "pin_value").first().waitFor();
  await shoot("pin-new");
  await createPin(page);
  await page.getByText(/^(Not now|Pas maintenant)$/).waitFor();
  await shoot("pin-biometrics");
});

takePictures("a forgotten password", {}, async ({ app, page, phone, isFrench, shoot }) => {
  await app.open(phone);
  await reachPassword(page, "nora", isFrench);
  await shown(page, "forgot_password_button").click();
  await shown(page, "send_code_button").waitFor();
  await shoot("forgotten-password");
  await shown(page, "send_code_button").click();
  await shown(page, "verify_code_button").waitFor();
  await onShow(page.getByRole("textbox")).fill("123456");
  await shoot("forgotten-password-code");
  await shown(page, "verify_code_button").click();
  await shown(page, "new_password_textField").fill("Lantern");
  await shoot("forgotten-password-new");
});

takePictures("a refused sign-in", {}, async ({ app, page, phone, isFrench, shoot }) => {
  await app.open(phone);
  await reachPassword(page, "lars", isFrench);
  await submitPassword(page);
  await onShow(page.getByRole("alert")).waitFor();
  await shoot("sign-in-locked");

  await app.open(phone);
  await reachPassword(page, "dina", isFrench);
  await submitPassword(page);
  await dialog(page).waitFor();
  await shoot("sign-in-device-limit");

  const outdated = { ForceUpdateVersion: "9.0", ForceUpdateMessage: "Version 9 brings a safer sign-in." };
  const mobileAppVersions = ["ANDROID", "IOS"].map((OS) => ({ OS, ...outdated }));
  app.backEnd.answer("GetMobileAppVersion", { body: { IsSuccess: true, mobileAppVersions } });
  await app.open(phone);
  await dialog(page).waitFor();
  await shoot("update-needed");
});

takePictures("the partner bank's terms", {}, async ({ app, page, phone, shoot }) => {
  await app.open(phone);
  await shown(page, "login_button").waitFor();
  const signOnPage = page.waitForEvent("popup");
  await page.evaluate(() => device.dynamicLinks.open("https://link.example/pellmont"));
  await (await signOnPage).getByRole("link", { name: "Sign on as Petra" }).click();
  await page.getByRole("button", { name: "Agree & Continue" }).waitFor();
  await shoot("sign-in-partner-terms");
});

takePictures("the PIN check and what follows it", { account: "nora" }, async ({ app, page, shoot }) => {
  const comeBackTo = async (changes: Parameters<typeof app.backEnd.change>[1]) => {
    await leaveAndComeBack(page);
    app.backEnd.change("nora", changes);
    await enterPin(page);
  };
  await leaveAndComeBack(page);
  await pinBox(page).waitFor();
  await shoot("pin-check");

  await comeBackTo({ hasNewTerms: true });
  await dialog(page).waitFor();
  await shoot("check-terms");
  await dialog(page).getByRole("button").last().click();
  await dialog(page).waitFor({ state: "detached" });

  await page.evaluate(() => device.reachability.change({ isConnected: false }));
  await shoot("no-connection");
  await page.evaluate(() => device.reachability.change({ isConnected: true }));

  await comeBackTo({ identityCheck: { number: "", birthDateKnown: false, state: "none" } });
  await dialog(page).waitFor();
  await shoot("check-identity-number");
});

for (const [name, status] of [
  ["contract", "CHANGE_COMPLETE"],
  ["contract-price", "CANCELLATION_PAYMENT_CHANGE_PENDING"],
] as const) {
  const contractChange = { status, added: ["SVC-EWS"], removed: ["SVC-VQ-CREDIT-LOCK"] };
  takePictures(`a changed ${name}`, {}, async ({ app, page, phone, isFrench, shoot }) => {
    app.backEnd.change("nora", { contractChange, language: isFrench ? 2 : 1 });
    await app.openLocked("nora", phone, { isAccountLanguageChanged: isFrench });
    await enterPin(page);
    await button(page, /^Continue/i).waitFor();
    await shoot(`check-${name}`);
  });
}
