/*
 * Pictures the phone scan and the VPN in their main states. For the scan, the device's answer
 * about its passcode is swapped and the app is left and entered again, which brings up a new
 * result each time. The VPN part follows one path from the disclosure to a running connection and
 * its questions. Buttons are often found by place or test id, so that the language doesn't matter.
 */
import { goBack } from "./controls";
import { enterPin, leaveAndComeBack, openFromDrawer } from "./steps";
import { takePictures } from "./takePictures";

takePictures("the phone scan", { account: "nora" }, async ({ page, shoot }) => {
  const rescan = async (hasPasscode: boolean) => {
    // The inner function runs in the page and can't see the test's variables, so the value is
    // handed over as an argument.
    await page.evaluate((hasPasscode) => {
      device.VAZIdariz.isDevicePasscodeSet = async () => hasPasscode;
    }, hasPasscode);
    await leaveAndComeBack(page);
    await enterPin(page);
    await page.getByTestId("htg_scan_dismiss_button").waitFor();
  };
  await rescan(false);
  await page.getByTestId("htg_scan_dismiss_button").click();
  await rescan(true);
  await shoot("scan-popup-good");
  await page.getByTestId("htg_scan_dismiss_button").click();
  await rescan(false);
  await shoot("scan-popup-risk");
  await page.getByRole("dialog").getByRole("button").last().click();
  await shoot("scan-latest");
  await page.getByRole("tab").last().click();
  await shoot("scan-past");
  await page
    .getByRole("button", { name: /^(Scan Date|Date d)/ })
    .last()
    .click();
  await shoot("scan-past-result");
  await goBack(page);
  await page.getByRole("tab").first().click();
  await page.getByRole("button", { name: /Passcode|code d/i }).click();
  await shoot("scan-details");
});

takePictures("the VPN", { account: "nora" }, async ({ page, phone, shoot }) => {
  // A locator looks for its element when it is used, so it can be made before the dialog is open.
  const lastAnswer = page.getByTestId("dialog").getByRole("button").last();
  await openFromDrawer(page, /Secure My Network|mon réseau/i);
  await shoot("vpn-disclosure");
  await lastAnswer.click();
  await page.getByRole("switch").click();
  // On iOS another question has to be answered before the connection starts.
  if (phone.os === "ios") await page.getByRole("button", { name: "Yes" }).click();
  await page.getByText("New York").waitFor();
  await shoot("vpn-on");
  await page.locator("[aria-expanded]:visible").last().click();
  await page.mouse.wheel(0, 2000);
  await shoot("vpn-questions");
});
