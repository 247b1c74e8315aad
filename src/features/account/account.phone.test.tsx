import { fireEvent, screen } from "@testing-library/react-native";
import { os } from "@/platform/os";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { localBackEnd } from "@/test/localBackEnd";
import { handset } from "@/test/phone/nativeEnds";
import { phone } from "@/test/phone/phone";

async function turnOn(name: RegExp) {
  fireEvent(await phone.until(`${name}`, () => screen.queryByLabelText(name) ?? undefined), "valueChange", true);
  await phone.settle();
}

test("the account's settings save, and a Wi-Fi watch without its module stays off", async () => {
  localBackEnd.change("maelle", { language: 1 });
  await phone.startSignedIn("maelle", { stored: { wifiScanEnable: false } });
  await phone.openFromMenu("Contact Information");
  await phone.tap("Address");
  await phone.type("city_text_field", "Laval");
  await phone.tap("Save");
  await phone.tap("No, Close");
  await phone.openFromMenu("Notification Preferences");
  await phone.tap("APP checked");
  await phone.tap("Save");
  await phone.answerAlert("Preferences have been Saved");
  expect(localBackEnd.requests("saveContactInformation")[1]).toMatchObject({
    city: "Laval",
    IsPushNotificationOptOut: true,
  });

  await phone.openFromMenu("Legal Documents");
  await phone.tap("Trust Center");
  expect(handset.opened).toEqual([expect.stringMatching(/trust-center/)]);
  await phone.tap("Terms & Conditions");
  expect(phone.page()).toBe("DocumentContent");

  await phone.openFromMenu("App Settings");
  if (os === "android") {
    await turnOn(/^Enable WI-FI/);
    await phone.answerAlert("Something went wrong. Please try again!");
    expect([phone.takeErrors().length, await AccountStore.wifiScanEnable.get()]).toEqual([1, false]);
  }
  await turnOn(/^Enable (Biometrics|Face ID|Touch ID)/);
  await phone.settle(2000);
  expect(await AuthenticationStore.isUserEnrolledInBiometrics()).toBe(true);
});
