import { type App, expect, test } from "./app";
import {
  createPin,
  emailOf,
  enterCode,
  enterEmail,
  expectFrame,
  logOut,
  passDisclosure,
  password,
  signIn,
} from "./steps";

const firstPinBox = (app: App) => app.page.getByTestId("pin_value").first();

test.describe("the e-mail step", () => {
  test("tells what went wrong, offers help, and starts afresh with the next letter", async ({ app, page }) => {
    app.backEnd.answer("ValidateIfEmailExist", { status: 500, times: 3 });
    await app.open();
    await enterEmail(page);
    const error = page.getByText("Something went wrong. Please try again!");
    await expect(error).toBeVisible();
    await page.getByRole("link", { name: "having trouble? call customer support" }).click();
    const called = () => page.evaluate(() => device.links.calls.map((call) => `${call.name} ${call.arguments[0]}`));
    await expect.poll(called).toEqual([expect.stringMatching(/^open tel:/)]);
    await page.getByTestId("email_textField").press("End");
    await page.keyboard.type("x");
    await expect(error).toBeHidden();
  });

  test("sends nothing that can't be an address", async ({ app, page }) => {
    await app.open({ brand: "bwd" });
    await page.getByTestId("login_button").click();
    await page.getByTestId("email_textField").fill("nora");
    await page.keyboard.press("Enter");
    await expect(page.getByText(/^\* /)).toBeVisible();
    expect(app.backEnd.requests("ValidateIfEmailExist")).toEqual([]);
  });

  test("remembers who wants it, once the password was right", async ({ app, page }) => {
    await app.open({ os: "ios" });
    await page.getByTestId("login_button").click();
    await page.getByRole("switch").click();
    await page.getByTestId("email_textField").fill(emailOf("nora"));
    await page.getByTestId("email_button").click();
    await page.getByTestId("password_textField").fill(password);
    await page.getByTestId("login_continue_button").click();
    await page.getByTestId("mfa_delivery_continue_button").click();
    await expect(page.getByTestId("mfa_submit_button")).toBeVisible();
    await page.reload(); // the sign-in is given up
    await page.getByTestId("login_button").click();
    await expect(page.getByTestId("email_textField")).toHaveValue(emailOf("nora"));
  });
});

test("the business app refuses the accounts of other apps", async ({ app, page }) => {
  await app.open({ brand: "corvaneBusiness" });
  await enterEmail(page);
  await page.getByTestId("password_textField").fill(password);
  await page.getByTestId("login_continue_button").click();
  await expect(page.getByRole("alertdialog")).toContainText("Incorrect user name or password.");
  expect(app.backEnd.requests("connect/token")).toEqual([]);
});

for (const os of ["android", "ios"] as const) {
  test(`a user who has turned biometrics on signs in without the password on ${os}`, async ({ app, page }) => {
    await app.open({ os });
    await signIn(page);
    await createPin(page);
    await page.getByText("Enable", { exact: true }).click();
    await expectFrame(page);
    await passDisclosure(page);
    await logOut(page);
    await enterEmail(page);
    await enterCode(page);
    await expect(firstPinBox(app)).toBeVisible();
    expect(app.backEnd.requests("connect/token")).toHaveLength(2);
  });
}

test.describe("the partner bank", () => {
  /** From the bank's own app to the sign-on page that opens. */
  async function followLink({ page }: App) {
    const signOnPage = page.waitForEvent("popup");
    await page.evaluate(() => device.dynamicLinks.open("https://link.example/pellmont"));
    return signOnPage;
  }

  test("signs its customers on through its own page, after they have accepted the terms", async ({ app, page }) => {
    await app.open();
    await expect(page.getByTestId("login_button")).toBeVisible();
    const unfinished = await followLink(app);
    const bank = await followLink(app);
    await unfinished.close();
    await bank.getByRole("link", { name: "Sign on as Petra" }).click();
    await page.getByRole("button", { name: "Agree & Continue" }).click();
    await createPin(page);
    await expectFrame(page);
  });

  test("left without signing on leads back to the e-mail step, from where its customers can't go on", async ({
    app,
    page,
  }) => {
    await app.open();
    await expect(page.getByTestId("login_button")).toBeVisible();
    await (await followLink(app)).close();
    await page.getByRole("alertdialog", { name: "Authorization Failed" }).getByRole("button").click();
    await page.getByTestId("email_textField").fill(emailOf("petra"));
    await page.getByTestId("email_button").click();
    await expect(page.getByText("Log in to the Pellmont Mobile App")).toBeVisible();
  });
});

test.describe("the hosted identity service", () => {
  test("signs its users on without a password or a code", async ({ app, page }) => {
    await app.open({ os: "ios" });
    await enterEmail(page, "hugo");
    await createPin(page);
    await page.getByText("Not now").click();
    await expectFrame(page);
  });

  test("left without signing on leads back to the landing page", async ({ app, page }) => {
    await app.open();
    await expect(page.getByTestId("login_button")).toBeVisible();
    await page.evaluate(() => {
      device.hostedIdentity.authorize = () => Promise.reject(new Error("The page was closed"));
    });
    await enterEmail(page, "hugo");
    await expect(page.getByTestId("email_textField")).toBeHidden();
    await expect(page.getByTestId("login_button")).toBeVisible();
  });
});
