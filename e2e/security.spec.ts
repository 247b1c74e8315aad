import type { Page } from "@playwright/test";
import { expect, test } from "./app";
import {
  createPin,
  enterEmail,
  enterPin,
  expectFrame,
  expectWrongPin,
  leaveAndComeBack,
  logOut,
  openDashboard,
  passDisclosure,
  password,
  pinBox,
  signIn,
} from "./steps";

const newPassword = "Lantern-22!";
const code = "123456";

async function enterNewPassword(page: Page) {
  await page.getByTestId("new_password_textField").fill(newPassword);
  await page.getByTestId("confirm_password_textField").fill(newPassword);
}

/** Keeps what others could read: the console at once, the rest whenever it is looked at. */
function watchTraces(page: Page) {
  const traces: string[] = [];
  page.on("console", (message) => traces.push(message.text()));
  const look = async () => {
    const left = await page.evaluate(() => {
      const { recorded, events, screens } = device.telemetry;
      const records = recorded.map(({ error, label }) => `${label} ${error} ${error instanceof Error && error.stack}`);
      const stored = [{ ...localStorage }, { ...sessionStorage }, document.cookie, history.state, location.href];
      return JSON.stringify([records, events, screens, stored, document.title, document.documentElement.outerHTML]);
    });
    traces.push(left);
  };
  return { traces, look };
}

/** What the back end gives out for this sign-in alone. */
function watchGivenSecrets(page: Page) {
  const secrets = new Set<string>();
  const names = /token$|^password$|^SUBR_PK$/i;
  page.on("response", async (response) => {
    const answer: unknown = await response.json().catch(() => undefined);
    JSON.stringify(answer, (name, value) => {
      if (names.test(name) && typeof value === "string" && value.length > 5) secrets.add(value);
      return value;
    });
  });
  return secrets;
}

/** A few digits also turn up by chance: inside a port, a time, a fraction or an id, and as a line of a stack. */
const asNumberOfItsOwn = (digits: string) =>
  new RegExp(`(?<![\\da-f]|\\d\\.|[\\da-f]{4}-|(\\d|\\.js):)${digits}(?![\\da-f])`);

async function giveIdentityNumber(page: Page, number: string) {
  const dialog = page.getByTestId("dialog");
  await dialog.getByPlaceholder("Enter Social Security Number").fill(number);
  await dialog.getByText("MM/DD/YYYY").click();
  await page.getByTestId("date").fill("1990-12-31");
  await page.getByRole("button", { name: "Confirm" }).click();
  await dialog.getByRole("button", { name: "Submit" }).click();
  await expect(dialog.getByPlaceholder("Enter Social Security Number")).toBeHidden();
}

for (const os of ["android", "ios"] as const) {
  test(`no secret is left where others can read it on ${os}`, async ({ app, page }) => {
    test.setTimeout(120_000);
    const { traces, look } = watchTraces(page);
    const given = watchGivenSecrets(page);
    app.backEnd.change("nora", { identityCheck: { number: "", birthDateKnown: false, state: "none" } });
    await app.open({ os });
    await signIn(page);
    await createPin(page, "7391");
    await page.getByText("Not now").click();
    await giveIdentityNumber(page, "666010001");
    await look();

    await leaveAndComeBack(page);
    await expectWrongPin(page, () => enterPin(page, "8264"), look);
    await enterPin(page, "7391");
    await expectFrame(page);
    await passDisclosure(page);
    await logOut(page);
    await look();

    await enterEmail(page);
    await page.getByTestId("forgot_password_button").click();
    await page.getByTestId("send_code_button").click();
    await page.getByPlaceholder("Enter Verification Code").fill(code);
    await page.keyboard.press("Enter");
    await enterNewPassword(page);
    await page.getByTestId("reset_password_continue_button").click();
    await createPin(page, "5928");
    await page.getByText("Not now").click();
    await expectFrame(page);
    await look();

    expect(given.size).toBeGreaterThan(5);
    const all = traces.join("\n");
    for (const secret of [password, newPassword, "666010001", ...given]) {
      expect(all.includes(secret), `${secret} is left`).toBe(false);
    }
    for (const digits of [code, "7391", "8264", "5928"]) {
      expect(all.match(asNumberOfItsOwn(digits)), `${digits} is left`).toBeNull();
    }
  });
}

test("what a page still does behind the PIN check doesn't open the app, nor does the browser", async ({
  app,
  page,
}) => {
  await app.open({ os: "ios" });
  await openDashboard(page);
  await page.getByRole("button", { name: "Menu Icon" }).click();
  await page.getByText("Account Password").click();
  await page.getByRole("textbox", { name: "Current Password" }).fill(password);
  await enterNewPassword(page);
  await page.getByRole("button", { name: "Save" }).click();
  const alert = page.getByRole("alertdialog", { name: "Change Password" });
  await expect(alert).toBeVisible();
  await leaveAndComeBack(page);
  await expect(page.getByText("Hello Nora")).toBeVisible();
  await alert.getByRole("button").click(); // leads to the dashboard
  await page.waitForTimeout(500);
  await expect(pinBox(page)).toBeVisible();
  await expect(page.getByRole("button", { name: "Home" })).toBeHidden();

  await page.goBack();
  await page.goForward();
  await enterPin(page);
  await expectFrame(page);
});
