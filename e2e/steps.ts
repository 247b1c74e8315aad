import { expect, type Page } from "@playwright/test";

export const password = "Household-1";
export const emailOf = (name: string) => `${name}@household.example`;

/** From the landing page to whatever follows the e-mail step. */
export async function enterEmail(page: Page, name = "nora") {
  await page.getByTestId("login_button").click();
  await page.getByTestId("email_textField").fill(emailOf(name));
  await page.getByTestId("email_button").click();
}

/** Takes the first way to get a code, when the account has several. */
export async function enterCode(page: Page) {
  const choice = page.getByTestId("mfa_delivery_continue_button");
  const submit = page.getByTestId("mfa_submit_button");
  await expect(choice.or(submit)).toBeVisible();
  if (await choice.isVisible()) await choice.click();
  await expect(submit).toBeVisible();
  await page.locator("input:visible").first().fill("123456");
  await submit.click();
}

/** From the landing page to the choice of a PIN. */
export async function signIn(page: Page, name?: string) {
  await enterEmail(page, name);
  await page.getByTestId("password_textField").fill(password);
  await page.getByTestId("login_continue_button").click();
  await enterCode(page);
}

/** Types as soon as the keyboard writes into the first box, as a user does. */
async function typeInto(page: Page, firstBox: ReturnType<Page["locator"]>, pin: string) {
  await expect(firstBox).toBeFocused();
  await page.keyboard.type(pin);
}

export async function typeNewPin(page: Page, pin = "1234", confirmation = pin) {
  await typeInto(page, page.getByTestId("pin_value").first(), pin);
  await typeInto(page, page.getByTestId("pin_value_re_enter").first(), confirmation);
}

/**
 * The first scan after a new PIN always ends in a popup, at a moment of its own. So from here on the phone's risk library
 * is out of order, and a scan shows nothing. A test that wants the popup uses `typeNewPin`.
 */
export async function createPin(page: Page, pin?: string, confirmation?: string) {
  await page.evaluate(() => {
    device.deviceRisk.call = () => Promise.reject(new Error("out of order"));
  });
  await typeNewPin(page, pin, confirmation);
}

export const pinBox = (page: Page) => page.getByLabel(/enter pin to access your app|NIP pour accéder/).first();
export const enterPin = (page: Page, pin = "1234") => typeInto(page, pinBox(page), pin);

/** The message of a wrong PIN stays for a second at most. Here it stays until the test has seen it. */
export async function expectWrongPin(page: Page, type: () => Promise<void>, whileShown?: () => Promise<void>) {
  const endPauses = await page.evaluateHandle(() => {
    let end = () => {};
    const ended = new Promise<void>((resolve) => (end = resolve));
    device.clock.pause = async (milliseconds) => {
      await new Promise((resolve) => setTimeout(resolve, milliseconds));
      if (milliseconds <= 1000 && milliseconds >= 500) await ended;
    };
    return end;
  });
  const message = page.getByText("PIN does not match!");
  await type();
  await expect(message).toBeVisible();
  await whileShown?.();
  await endPauses.evaluate((end) => end());
  await expect(message).toBeHidden();
}

export const enterWrongPin = (page: Page, pin = "9999") => expectWrongPin(page, () => enterPin(page, pin));

/** Signed in, with a PIN, on the dashboard. */
export async function openDashboard(page: Page, name?: string, pin?: string) {
  await signIn(page, name);
  await createPin(page, pin);
  await page.getByText(/^(Not now|Pas maintenant)$/i).click();
  await expectFrame(page);
  await passDisclosure(page);
}

/** Android tells each member once what the phone scan needs the location for, whatever the test is doing then. */
export async function passDisclosure(page: Page) {
  const ok = page.getByTestId("dialog").getByRole("button", { name: "Ok" });
  const title = page.getByText(/^(Disclosure|Avis de collecte de renseignements)$/);
  // It makes way for the PIN check, at any moment, and may open under an alert that has to be answered first.
  await page.addLocatorHandler(title, () => ok.click({ timeout: 1000 }).catch(() => {}), { noWaitAfter: true });
}

export const openDrawer = (page: Page) => page.getByRole("button", { name: /^(Menu Icon|Icône de menu)$/ }).click();

export async function openFromDrawer(page: Page, entry: string | RegExp) {
  await openDrawer(page);
  await page.getByRole("button").and(page.getByTestId("side_menu_entry")).filter({ hasText: entry }).click();
}

export const tabs = (page: Page) => page.locator("button[aria-selected]");

export const selectedTab = (page: Page) => page.locator("button[aria-selected=true]");

export const openTab = (page: Page, tab: string | RegExp) => tabs(page).filter({ hasText: tab }).click();

export async function askForLogout(page: Page) {
  await openDrawer(page);
  await page.getByText("Logout").click();
  await page.getByRole("alertdialog").getByRole("button").last().click();
}

export async function logOut(page: Page) {
  await askForLogout(page);
  await expect(page.getByTestId("login_button")).toBeVisible();
}

export const expectFrame = (page: Page) =>
  expect(page.getByRole("button", { name: /^(Home|Accueil)$/i })).toBeVisible();

/** The user turns to another app and comes back. */
export async function leaveAndComeBack(page: Page) {
  await page.evaluate(() => {
    device.appState.change("background");
    device.appState.change("active");
  });
}

export const loggedEvents = (page: Page) => page.evaluate(() => device.telemetry.events.map(({ name }) => name));
