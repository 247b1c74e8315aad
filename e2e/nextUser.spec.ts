/*
 * Checks that a logout leaves nothing of one user to the next. The first user goes deep into three
 * tabs and logs out through the forgotten PIN; the second signs in on the same page while the
 * requests are recorded, and the screens are read. Storage is then cleared, the app opened again
 * and the same screens read once more, and both readings must be equal. The order matters: traces
 * are collected before the logout, and recording starts after it.
 */
import type { Page } from "@playwright/test";
import { openAlert } from "./alertSteps";
import { expect, test } from "./app";
import { field } from "./billingSteps";
import { breachRow, openBreaches, openBreachTab, searchBreaches } from "./breachSteps";
import { button, goBack, text } from "./controls";
import { openCredit, openCreditTab, openSection } from "./creditSteps";
import { screenReader } from "./readScreens";
import { leaveAndComeBack, openDashboard, openTab } from "./steps";
import { openTransactions } from "./transactionSteps";
import { openVaultSection } from "./vaultSections";

/**
 * Goes back after applying the filter, so the choice of account stays behind in the tab as state
 * that a logout has to clear.
 */
async function filterTransactions(page: Page) {
  await openTransactions(page);
  await button(page, /^Filt/).click();
  await page.getByRole("combobox").nth(1).click();
  await button(page, /^Everyday Checking$/).click();
  await button(page, /^Apply/i).click();
  await goBack(page);
}

async function openFoundBreach(page: Page) {
  await openBreaches(page);
  await openBreachTab(page, "Search");
  await searchBreaches(page, "millrace");
  await breachRow(page, "Millrace").click();
}

async function openFiles(page: Page) {
  await openVaultSection(page, "Images");
  await expect(page.getByRole("img", { name: "passport.png" }).first()).toBeVisible();
}

async function openCreditHistory(page: Page) {
  await openCredit(page);
  await openCreditTab(page, "report");
  await openSection(page, "Credit History");
}

async function openAlertDetails(page: Page) {
  await openTab(page, "Alerts");
  await openAlert(page, "Change of address");
  // Waits for the details to be drawn, so that the logout really starts from that page.
  await expect(button(page, /Archive/i)).toBeVisible();
}

/**
 * The entry is left unsaved, so its text exists nowhere but in the form. It must not reach the
 * next user or a later request.
 */
async function startPassword(page: Page) {
  await openVaultSection(page, "Passwords");
  await text(page, "Add +").click();
  await field(page, "WEBSITE").fill("Arbor Post");
}

/** A tab stays where it was left. The last page of each road hides the tab bar. */
const roads = [
  { os: "android", steps: [filterTransactions, openCreditHistory, startPassword] },
  { os: "ios", steps: [openFoundBreach, openFiles, openAlertDetails] },
] as const;

for (const { os, steps } of roads) {
  test(`after a logout on ${os} from deep inside the tabs, the next user finds the app as on a new phone`, async ({
    app,
    page,
  }) => {
    test.slow();
    const readScreens = screenReader(page);
    const { email, memberId, person, packageCode } = app.backEnd.account("nora");
    // The second user shares the package but has none of the first one's content, so alerts or
    // files on the screens would be leftovers. The empty list of devices also gets this account
    // past the device limit that stops it in the password tests.
    app.backEnd.change("dina", { packageCode, devices: [], alerts: [], savedPasswords: [], wallet: [], files: [] });
    await app.openSignedIn("nora", { os });
    for (const step of steps) await step(page);
    // The wait is set up together with the departure. Started afterwards, it could miss the
    // request whose header holds the token.
    const [check] = await Promise.all([page.waitForRequest(/ProcessRequest/), leaveAndComeBack(page)]);
    const token = check.headers().authorization ?? "";
    await page.getByRole("link", { name: "Forgot PIN" }).click();
    await page.getByRole("button", { name: "Yes" }).click();
    await expect(page.getByTestId("login_button")).toBeVisible();
    expect(await page.evaluate(() => device.telemetry.userId)).toBe("");

    let sent = "";
    // Listens from here on, when the first user is already logged out, so a trace of that user
    // found in it was sent too late.
    page.on("request", (request) => {
      sent += JSON.stringify([request.url(), request.headers(), request.postData()]);
    });
    await openDashboard(page, "dina");
    const afterLogout = await readScreens();
    // Proves that the recording works. Without it, an empty record would pass the search for
    // traces below.
    expect(sent).toContain(app.backEnd.account("dina").email);
    for (const trace of [token, email, memberId, person.phone, "Everyday Checking", "millrace", "Arbor Post"]) {
      expect(sent.includes(trace), `${trace} was sent`).toBe(false);
    }

    // Makes the browser a new phone for the comparison. The first reading was taken before this,
    // with whatever the logout had left.
    await page.evaluate(() => localStorage.clear());
    await app.open({ os });
    await openDashboard(page, "dina");
    expect(afterLogout).toEqual(await readScreens());
  });
}
