/*
 * Tests the phone scan, the VPN and the warning about an open network by changing what the
 * simulated device reports. A new scan is brought about by leaving the app and coming back through
 * the PIN. The screen is checked together with the back end's record, such as the number of saved
 * scans or the VPN sessions. Most tests run once for each system, as the dialogs and the number of
 * scan checks differ between them.
 */
import { expect, test } from "./app";
import { button, goBack } from "./controls";
import {
  enterPin,
  leaveAndComeBack,
  loggedEvents,
  logOut,
  openFromDrawer,
  passDisclosure,
  signIn,
  typeNewPin,
} from "./steps";

for (const os of ["android", "ios"] as const) {
  test(`on ${os} a sign-in ends with the scan, whose checks, history and switches open`, async ({ app, page }) => {
    await app.open({ os });
    await signIn(page);
    await typeNewPin(page);
    await passDisclosure(page);
    await page.getByText("Not now").click();
    const popup = page.getByRole("dialog", { name: "No Risks Detected" });
    await expect(popup).toBeVisible();
    await page.keyboard.press("Escape");
    await leaveAndComeBack(page);
    // While the PIN is being asked for, no result may be on show.
    await expect(popup).toBeHidden();
    await enterPin(page);
    // One save comes from the scan after the sign-in and one from the scan after the return. The
    // details are opened once both are in.
    await expect.poll(() => app.backEnd.requests("SaveMobileScanData")).toHaveLength(2);
    await button(page, /View Details/i).click();
    // The whole list has to be this one name, so neither Escape nor the return may have logged a
    // ScanPopUp event.
    expect((await loggedEvents(page)).filter((name) => name.startsWith("ScanPopUp"))).toEqual(["ScanPopUpViewDetail"]);
    await expect(button(page, /No Risks Detected/)).toHaveCount(os === "android" ? 9 : 5);

    const virtualDevice = button(page, /Virtual Environment Device/);
    const notifications = page.getByRole("switch");
    await virtualDevice.click();
    await notifications.uncheck();
    await page.getByRole("link", { name: "contact specialist via email" }).click();
    await page.getByRole("link", { name: "contact specialist via phone" }).click();
    await page.getByRole("link", { name: "contact specialist via text" }).click();
    await button(page, /Ok/i).click();
    const opened = await page.evaluate(() => device.links.calls.map((call) => `${call.arguments[0]}`));
    // Takes the scheme only if something other than ? or & follows the colon. "tel:555" gives
    // "tel:", but "mailto:?subject=x" gives undefined, so a link without a recipient fails.
    expect(opened.map((url) => url.match(/^\w+:(?=[^?&])/)?.[0])).toEqual(["mailto:", "tel:", "sms:"]);
    await goBack(page);
    await virtualDevice.click();
    // The check was left and opened again, so this shows that the switch was remembered.
    await expect(notifications).not.toBeChecked();
    await goBack(page);
    await expect(page.getByText("Need Assistance?")).toHaveCount(0);

    // A risk that was switched off shows in the list, another one in the popup too.
    const find = async (element: string) => {
      // Raises the value of the named item and leaves the others alone. Items raised by an earlier
      // call stay raised: at the second find both risks are there.
      await page.evaluate((element) => {
        for (const item of device.deviceRisk.items) if (item.name === element) item.value = 1000;
      }, element);
      await leaveAndComeBack(page);
      await enterPin(page);
    };
    await find("virtual.env");
    await expect(virtualDevice).toHaveAccessibleName(/Device Risks Detected/);
    await expect(button(page, /Dismiss/i)).toBeHidden();
    await find("os.rooted");
    await expect(page.getByRole("img", { name: "Your device is at risk" })).toBeVisible();
    await button(page, /Dismiss/i).click();

    await page.getByRole("tab", { name: "Past Scans" }).click();
    // Date and hour are free, but minutes and seconds have to read 05:00, so the test relies on
    // the clock that the app is run with.
    await button(page, /Scan Date: \d\d\/\d\d\/\d{4} \d\d:05:00 [AP]M/)
      .last()
      .click();
    await button(page, /Operating System Current/).click();
    await expect(page.getByText(os === "android" ? "Android is outdated" : "iOS is Up-to-date")).toBeVisible();
  });

  test(`on ${os} the VPN is switched on and off, and a logout takes it down`, async ({ app, page }) => {
    await app.openSignedIn("nora", { os });
    await openFromDrawer(page, "Secure My Network");
    await button(page, /Don't Allow/i).click();
    // After a refusal the question is put again, so the second visit can be answered with Allow.
    await openFromDrawer(page, "Secure My Network");
    await button(page, /^Allow/).click();
    await button(page, /What is a VPN\?/i).click();
    await expect(page.getByText("encrypts the data")).toBeVisible();

    const vpn = page.getByRole("switch");
    const rows = page.getByTestId("vpn_session_row");
    await vpn.click();
    if (os === "ios") await button(page, /Yes/i).click();
    // The patterns are tied to the end of the rows because a label stands before each value. Once
    // the VPN is off, the same three rows show dashes.
    await expect(rows).toHaveText([/00:00:\d\d$/, /New York$/, /198\.51\.100\.7$/]);
    await vpn.click();
    await expect(rows).toHaveText([/---$/, /---$/, /---$/]);
    await vpn.click();
    await expect(page.getByText("Private Network is On")).toBeVisible();
    await leaveAndComeBack(page);
    await enterPin(page);

    await goBack(page);
    await logOut(page);
    const { sessions, devices } = app.backEnd.account("nora").vpn;
    // Two rounds of on and off. The switch ended the first session, and the second was still on at
    // logout, so the last INACTIVE has to come from there.
    const statuses = ["ACTIVE", "INACTIVE", "ACTIVE", "INACTIVE"].map((SessionStatus) => ({ SessionStatus }));
    // The poll keeps looking at the array taken above, so the back end has to add to it in place
    // for later entries to be seen.
    await expect.poll(() => sessions).toMatchObject(statuses);
    expect(devices).toEqual([]);
  });

  test(`on ${os} a sixth device is told of the VPN's limit`, async ({ app, page }) => {
    await app.openSignedIn("dina", { os }, { iosVPNOptionSelectedValue: false });
    await openFromDrawer(page, "Secure My Network");
    await button(page, /^Allow/).click();
    if (os === "android") await button(page, /Ok/i).click();
    await page.getByRole("switch").click();
    await expect(page.getByText("limited to a maximum of five devices")).toBeVisible();
    await button(page, /Ok/i).click();
    // The refusal has to put the switch back, or it would claim a connection that was never made.
    await expect(page.getByRole("switch")).not.toBeChecked();
  });
}

test("an unsecured network raises a notification, whose tap leads through the PIN to the scan", async ({
  app,
  page,
}) => {
  await app.openSignedIn("nora");
  // Waits for the first scan to be saved, so that the second save further down can be put down to
  // the background task.
  await expect.poll(() => app.backEnd.requests("SaveMobileScanData")).toHaveLength(1);
  await page.evaluate(async () => {
    // The app goes to the background before the task runs, as the notification is meant for a user
    // who isn't looking at it.
    device.appState.change("background");
    await device.backgroundTask.run("WIFISCAN", { eventName: "createData", SSID: "Café", isWIFISecured: false });
  });
  await expect.poll(() => app.backEnd.requests("SaveMobileScanData")).toHaveLength(2);
  await page.evaluate(() => {
    // The scan after the PIN asks the device afresh, so the device has to report the same open
    // network before the app becomes active. The answer is a JSON string, not an object.
    device.VAZIdariz.scanWifi = async () => JSON.stringify({ ssid: "Café", isWifiEnabled: true, isWifiSecured: false });
    device.localNotifications.tap(1);
    device.appState.change("active");
  });
  await enterPin(page);
  await button(page, /Dismiss/i).click();
  await button(page, /Secure Wi-Fi Risks Detected/i).click();
  await expect(page.getByText("Unsecured Wi-Fi found")).toBeVisible();
});
