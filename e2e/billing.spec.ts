/*
 * Buys, changes and cancels plans and replaces payment methods, checking both what the page says
 * and what reached the back end. `change` sets up an account, `answer` makes a route refuse or
 * lose its reply, and `requests` counts the calls, which shows that double taps, retries and PIN
 * checks don't charge twice. The page's `device` object plays the scanner, the connection and
 * Android's back button.
 */
import type { Locator, Page } from "@playwright/test";
import { expect, test } from "./app";
import { chargeButton, consent, field, openBilling, openEditor, openPackages, selectPlan } from "./billingSteps";
import { button, choose, dropDown, text } from "./controls";
import {
  createPin,
  enterPin,
  expectFrame,
  leaveAndComeBack,
  openFromDrawer,
  openTab,
  passDisclosure,
  signIn,
  tabs,
} from "./steps";

/**
 * `as const` keeps the literal type that `Phone` asks for.
 */
const ios = { os: "ios" } as const;
/**
 * Shown when a plan change is refused without a message.
 */
const generic = "Something went wrong. Please try again!";
/** Of a card that is valid whenever the test runs. */
const year = new Date().getFullYear() + 3;
/**
 * The form takes two digits: 2031 gives "31", and December of that year is typed as "1231".
 */
const yy = `${year}`.slice(2);

/**
 * The alert is dismissed too, as the steps after it need the page underneath. The click also
 * demands that the alert has exactly one button.
 */
async function expectAlert(page: Page, message: string) {
  await expect(page.getByRole("alertdialog")).toContainText(message);
  await page.getByRole("alertdialog").getByRole("button").click();
}

/**
 * Both clicks are fired in one script, so nothing else the page has to do comes between them. Two
 * Playwright clicks would each wait for the button to be ready, and hide a missing guard.
 */
const tapTwice = (target: Locator) => target.evaluate((pressed: HTMLElement) => [pressed.click(), pressed.click()]);

/**
 * The next scan answers with this card at once. The replacement lives in the loaded page, so it
 * has to be set after the start.
 */
const scanNext = (page: Page, card: object) =>
  page.evaluate((read) => {
    device.cardScanner.scan = async () => read;
  }, card);

test("an upgrade is priced anew for a new address, charged once, and shows in the services and the history", async ({
  app,
  page,
}) => {
  // From the cheapest plan, both others count as upgrades.
  app.backEnd.change("nora", { packageCode: "CORV-ESSENTIAL" });
  await app.openSignedIn("nora", ios);
  await expect(tabs(page).filter({ hasText: "Credit" })).toHaveCount(0);
  await openPackages(page);
  // The list checks order and number as well as the texts: one active plan and two upgrades.
  await expect(button(page, /Corvane (Ess|P)/)).toHaveText([
    /^Active.*Essential\$9.95\/month/,
    /^Upgrade.*Premier/,
    /^Upgrade.*Plus/,
  ]);
  await selectPlan(page, "Corvane Premier");
  await expect(text(page, "What You Need to Know")).toBeVisible();
  await expect(text(page, /billed \$26\.95 each month/)).toBeVisible();
  // Nothing can be charged before the consent box is ticked.
  await expect(chargeButton(page)).toBeDisabled();
  await consent(page).click();
  await expect(chargeButton(page)).toBeEnabled();

  await page.getByRole("link", { name: "Change >" }).click();
  await field(page, "Card Number").fill("4242424242424242");
  await field(page, "Expiration Date").pressSequentially(`12${yy}`);
  await field(page, "City").fill("Salem");
  // Set before saving, so that the price asked for anew comes from it: 24.95 plus 1.05 tax makes
  // the 26.00 expected below, in place of 26.95.
  app.backEnd.answer("GetUpgradePackageAmountDetails", { body: { tax: "1.05", newCharge: "24.95" } });
  await button(page, /Save/i).click();
  await expectAlert(page, "Updated Billing Information Successfully");
  await expect(text(page, /billed \$26\.00 each month/)).toBeVisible();
  await expect(text(page, "************4242")).toBeVisible();
  // Consent was given to the old amount and doesn't carry over to the new one.
  await expect(consent(page)).not.toBeChecked();

  await consent(page).click();
  // Only the first attempt is refused, so the same page can be used for the second.
  app.backEnd.answer("UpgradeDowngradePackages", { body: { HasError: true }, times: 1 });
  await chargeButton(page).click();
  await expectAlert(page, generic);
  await tapTwice(chargeButton(page));
  await expect(text(page, "Thank You!")).toBeVisible();
  // One refused request and one from the double tap. A second tap that got through would make
  // three.
  expect(app.backEnd.requests("UpgradeDowngradePackages")).toHaveLength(2);
  // Without a back button, the finished purchase can't be returned to and paid for again.
  await expect(button(page, /^back$/i)).toHaveCount(0);
  await button(page, /Continue to Dashboard/i).click();
  // The tab was missing at the start, so its arrival shows that the new plan has taken effect
  // without another sign-in.
  await expect(tabs(page).filter({ hasText: "Credit" })).toBeVisible();

  await openFromDrawer(page, /^Services/);
  await expect(button(page, /^Active/)).toContainText("Corvane Premier");
  await page.getByRole("tab", { name: "Services" }).click();
  await expect(text(page, /^Credit Lock$/)).toBeVisible();
  await button(page, /^back$/i).click();
  await openBilling(page);
  await text(page, "View Payment History").click();
  // The new charge comes first, at the price the page named, before the three older ones.
  await expect(text(page, /^\d+\.\d\d$/)).toHaveText(["26.00", "19.39", "19.39", "19.39"]);
  const kept = await page.evaluate(() => JSON.stringify([localStorage, device.telemetry, window.location.href]));
  // Eight digits in a row give away the typed number, while the masked form, which ends in a
  // single 4242, passes.
  expect(kept).not.toContain("42424242");
});

test("a plan is changed to a cheaper one, cancelled and bought again", async ({ app, page }) => {
  await passDisclosure(page);
  await app.openSignedIn("nora");
  await openPackages(page);
  await selectPlan(page, "Change Plan Corvane Essential");
  await consent(page).click();
  await chargeButton(page).click();
  await button(page, /Continue to Dashboard/i).click();

  await openFromDrawer(page, /^Services/);
  await button(page, /Active Corvane Essential/i).click();
  // Used twice: the first cancellation is refused, and the whole way must work again after the
  // alert.
  const cancel = async () => {
    await button(page, /Manage Subscription >/i).click();
    await button(page, /Continue to cancel/i).click();
  };
  app.backEnd.answer("UpgradeDowngradePackages", { body: { HasError: true }, times: 1 });
  await cancel();
  await expectAlert(page, generic);
  await cancel();
  // With no plan active, all three are offered for purchase.
  await expect(button(page, /^Purchase/)).toHaveCount(3);
  await page.getByRole("tab", { name: "Services" }).click();
  await expect(text(page, "You currently have no active service in your account.")).toBeVisible();

  await page.getByRole("tab", { name: "Package Plan" }).click();
  await selectPlan(page, "Corvane Plus");
  await consent(page).click();
  await chargeButton(page).click();
  await expect(text(page, "Thank You!")).toBeVisible();
  // The refused cancellation counts too, hence two in a row. Matching against an array also fixes
  // the length and the order.
  const types = ["CHANGE", "CANCEL", "CANCEL", "PURCHASE"].map((changeType) => ({ changeType }));
  expect(app.backEnd.requests("UpgradeDowngradePackages")).toMatchObject(types);
});

test("a yearly plan whose answer is lost is thanked for, once: after a tab and a PIN check Services holds the services", async ({
  app,
  page,
}) => {
  app.backEnd.change("nora", { packageCode: "CORV-ESSENTIAL", yearly: true });
  await app.openSignedIn("nora", ios);
  await openPackages(page);
  await selectPlan(page, "Corvane Premier");
  await expect(text(page, /billed \$269\.46 each year until this membership is cancelled\./)).toBeVisible();
  await consent(page).click();
  // The order is carried out but its answer doesn't arrive. The app has to find out that it went
  // through rather than order again.
  app.backEnd.answer("UpgradeDowngradePackages", { lost: true, times: 1 });
  await chargeButton(page).click();
  await expect(text(page, "Thank You!")).toBeVisible();
  await expect(text(page, /^Your next payment of \$249\.50/)).toBeVisible();
  // The thanks must outlast a PIN check, since somebody may leave the app right after paying.
  await leaveAndComeBack(page);
  await enterPin(page);
  await expect(text(page, "Thank You!")).toBeVisible();

  // Moving to another tab ends the purchase, so Services must then open on the services and not on
  // the old thanks.
  await openTab(page, "Credit");
  await openFromDrawer(page, /^Services/);
  await expect(button(page, /^Active/)).toContainText("Corvane Premier");
  await page.getByRole("tab", { name: "Services" }).click();
  await expect(text(page, /^Credit Lock$/)).toBeVisible();
  await expect(text(page, "Thank You!")).toHaveCount(0);
  // A repeated order after the lost answer would show up here as a second request.
  expect(app.backEnd.requests("UpgradeDowngradePackages")).toHaveLength(1);
});

test("somebody without a plan buys a first one", async ({ app, page }) => {
  await app.openSignedIn("zoe", ios);
  await openPackages(page);
  await selectPlan(page, "Purchase Corvane Essential");
  await consent(page).click();
  await chargeButton(page).click();
  // The second tap must do no harm while the first is still leading to the dashboard.
  await tapTwice(button(page, /Continue to Dashboard/i));
  // This waits for the new plan to reach the tab bar before billing is opened.
  await expect(tabs(page).filter({ hasText: "Vault" })).toBeVisible();
  await openBilling(page);
  await expect(text(page, "Billing Address")).toBeVisible();
});

test("a business pays for more seats what the page says, and can't have fewer than it uses", async ({ app, page }) => {
  await app.openSignedIn("bruno", ios);
  await openPackages(page);
  // Picks a number of seats from the sheet. It changes the offer only; the purchase is a step of
  // its own.
  const chooseSeats = async (label: string) => {
    await button(page, /^Number of Employees/).click();
    await page.getByRole("dialog").getByRole("button", { name: label }).click();
  };
  await expect(button(page, /^Active/)).toContainText("$89.95/month25 Employee Licenses");
  await chooseSeats("50 Employees");
  // The package stays the same and only its seats change, so the button says "Keep" where others
  // say "Upgrade".
  await selectPlan(page, "Keep Package");
  await expect(text(page, /billed \$153\.95 each month/)).toBeVisible();
  await consent(page).click();
  await chargeButton(page).click();
  await expect(text(page, "Thank You!")).toBeVisible();
  // The two parts sent must add up to what the page promised: 149.95 plus 4 is 153.95. The seats
  // go out as a string.
  expect(app.backEnd.requests("UpgradeDowngradePackages")).toMatchObject([
    { packagePrice: 149.95, salesTax: 4, licenseLimit: "50" },
  ]);
  expect(app.backEnd.account("bruno").payments[0]?.amount).toBe(153.95);

  const [employee] = app.backEnd.account("bruno").employees;
  // Twelve copies of one employee are enough, as only their number matters: 12 in use against a
  // limit of 10 leaves 2 to cancel.
  app.backEnd.change("bruno", { employees: Array(12).fill(employee) });
  await button(page, /Continue to Dashboard/i).click();
  await openFromDrawer(page, /^Services/);
  await chooseSeats("10 Employees");
  await expectAlert(page, "You Must Cancel 2 Employees Before Lowering License Limit.");
  // The refused choice must not stick: the 50 seats paid for are still shown.
  await expect(button(page, /^Active/)).toContainText("50 Employee Licenses");
});

// Both systems are tried because the way off the last page differs.
for (const os of ["ios", "android"] as const)
  test(`a subscriber whose partner has stopped paying goes on at her own cost, even if a later check fails: ${os}`, async ({
    app,
    page,
  }) => {
    app.backEnd.change("nora", {
      contractChange: { status: "CANCELLATION_PAYMENT_CHANGE_PENDING", added: [], removed: [] },
    });
    await passDisclosure(page);
    // Begins on a phone without a stored account, so the offer appears on the way through sign-in
    // and the new PIN.
    await app.open({ os });
    await signIn(page);
    await createPin(page);
    await page.getByRole("link", { name: "not now" }).click();
    await button(page, /Continue at \$24\.95\/month/i).click();
    await page.getByRole("link", { name: "Change >" }).click();
    await expect(field(page, "Name on Card")).toHaveValue("Nora Household");
    await field(page, "Card Number").fill("4242424242424242");
    await leaveAndComeBack(page);
    await enterPin(page);
    // What was typed but not saved survives the PIN check.
    await expect(field(page, "Card Number")).toHaveValue("4242424242424242");
    // Going back leaves the editor without saving, so the purchase goes on with the payment method
    // already known.
    await button(page, /^back$/i).click();
    await expect(field(page, "Name on Card")).toHaveCount(0);
    await consent(page).click();
    // No `times` is given, so this check goes on failing to the end of the test. It is set only
    // now because the sign-in above comes first.
    app.backEnd.answer("validateAuthentication", { status: 500 });
    await chargeButton(page).click();
    await leaveAndComeBack(page);
    await enterPin(page);
    // The failing check must not cost her the confirmation of what she has just paid.
    await expect(text(page, "Thank You!")).toBeVisible();
    await expect(text(page, "Service Details")).toBeVisible();
    // Android's button doesn't lead back to the offer, where it could be paid for again.
    if (os === "android") await page.evaluate(() => device.backButton.press());
    else await button(page, /^Continue$/).click();
    await expectFrame(page);
    await expect(button(page, /^Continue/)).toHaveCount(0);
    // Exactly one purchase, in spite of the PIN check and the failing route.
    expect(app.backEnd.requests("UpgradeDowngradePackages")).toMatchObject([{ changeType: "PARTNERCANCELPURCHASE" }]);
  });

test("a scanned card outlives the PIN check, a lost connection and a refusal; then a bank account replaces it", async ({
  app,
  page,
}) => {
  await passDisclosure(page);
  await app.openSignedIn("nora");
  await openBilling(page);
  await openEditor(page);
  // The stored number isn't filled in, so a change of card begins with an empty box.
  await expect(field(page, "Card Number")).toHaveValue("");
  await button(page, /Save/i).click();
  await expect(page.getByRole("alert")).toHaveText("* Please enter a valid card number of 16 numbers in length");
  // Fifteen digits, though the message above speaks of 16: the scanned brand has its own length.
  // The month 3 must appear padded, as "03".
  await scanNext(page, {
    cardType: "AMERICAN EXPRESS",
    cardNumber: "378282246310005",
    expiryMonth: 3,
    expiryYear: year,
  });
  await button(page, /scan your card/i).click();
  await expect(field(page, "Expiration Date")).toHaveValue(`03/${yy}`);
  // This scan brings no security code, so it is typed, with the four digits this brand uses.
  await field(page, "Security Code").fill("1234");
  await page.getByRole("switch").click();
  await field(page, "Zip").fill("14607-1234");

  await leaveAndComeBack(page);
  await enterPin(page);
  await expect(field(page, "Zip")).toBeVisible();
  await page.evaluate(() => device.reachability.change({ isConnected: false }));
  // While offline the form is gone from the page. What it held has to be kept elsewhere, because
  // saving goes on below without any retyping.
  await expect(page.getByRole("textbox")).toHaveCount(0);
  await page.evaluate(() => device.reachability.change({ isConnected: true }));
  // The back end's own message is shown when it sends one, here "Declined".
  app.backEnd.answer("save-billing-info", { body: { hasError: true, errors: ["Declined"] }, times: 1 });
  await button(page, /Save/i).click();
  await expectAlert(page, "Declined");
  // The refusal leaves the form filled, so a second press is enough.
  await button(page, /Save/i).click();
  await expectAlert(page, "Updated Billing Information Successfully");
  // The scanner's "AMERICAN EXPRESS" is shown by its short name.
  await expect(text(page, /^AMEX$/)).toBeVisible();
  await expect(text(page, /14607-1234\s\+1\d{10}/)).toBeVisible();

  await openEditor(page);
  await choose(dropDown(page, "Credit Card"), "EFT");
  await choose(dropDown(page, "Checking"), "Savings");
  await field(page, "Name On Account").fill("Nora Household");
  await field(page, "Account Number").fill("99887766");
  await field(page, "Routing Number").fill("000000518");
  await field(page, "Bank Name").fill("Lantern Savings");
  await button(page, /Save/i).click();
  // Cancelling the terms must lead back to the editor with the entries kept, as the next press
  // saves them without typing.
  await button(page, /Cancel/i).click();
  await button(page, /Save/i).click();
  await button(page, /Agree & Continue/i).click();
  await expectAlert(page, "Updated Billing Information Successfully");
  await expect(text(page, "******7766")).toBeVisible();
  // The declined card, the accepted card and the bank account. Cancelling the terms sent nothing.
  expect(app.backEnd.requests("save-billing-info")).toHaveLength(3);
});

test("a second-brand subscriber has only services, and replaces a refused card by another scan", async ({
  app,
  page,
}) => {
  await app.openSignedIn("otis", ios);
  await openFromDrawer(page, /^Services/);
  await expect(text(page, /Dark Web/i).first()).toBeVisible();
  // This brand can't change its package here, so the tab is missing altogether.
  await expect(page.getByRole("tab", { name: "Package Plan" })).toHaveCount(0);
  await button(page, /^back$/i).click();
  await openBilling(page);
  await expect(text(page, "View Payment History")).toBeVisible();
  await expect(text(page, "Billing Address")).toHaveCount(0);
  await openEditor(page);
  await choose(dropDown(page, /select/i), "Visa");
  await field(page, "Card Number").fill("4111111111111111");
  await field(page, "Expiration Date").fill(`11${yy}`);
  await field(page, "Security Code").fill("123");
  await field(page, "Zip").fill("14607");
  // Refused without a list of errors, so the app has to supply its own message.
  app.backEnd.answer("save-billing-info", { body: { hasError: true }, times: 1 });
  // Enter in the last box must submit just as the button does.
  await field(page, "Zip").press("Enter");
  await expectAlert(page, "Error in Saving Data");

  // This scan includes the code, so it can be saved as it is. It has to overwrite every value left
  // from the refused card, or the two would be mixed.
  await scanNext(page, {
    cardType: "MASTERCARD",
    cardNumber: "5500000000000004",
    expiryMonth: 4,
    expiryYear: year,
    cvv: "456",
  });
  await button(page, /scan your card/i).click();
  await expect(field(page, "Card Number")).toHaveValue("5500000000000004");
  await expect(field(page, "Expiration Date")).toHaveValue(`04/${yy}`);
  await button(page, /Save/i).click();
  await expectAlert(page, "Updated Billing Information Successfully");
  await expect(text(page, "************0004")).toBeVisible();
  // The brand follows the scan as well, replacing the "Visa" chosen by hand.
  await expect(text(page, /^Mastercard$/)).toBeVisible();
});
