/*
 * Checks that a notice page keeps its place when something else would lead past it: a sensor
 * answer that comes late, or the user's return to the app. Each test signs in, swaps the back
 * end's answers, and then restarts the app or leaves and comes back to it, so that the app meets
 * the new answers.
 */
import { act } from "@testing-library/react-native";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { localBackEnd } from "@/test/localBackEnd";
import { nativeEnds } from "@/test/phone/nativeEnds";
import { phone } from "@/test/phone/phone";

function announceOutage() {
  localBackEnd.answer("GetMobileAppVersion", { status: 404 });
  localBackEnd.answer("__offline", { body: "[[OFFLINE_MODE_ENABLED]]" });
}

function requireUpgrade() {
  const mobileAppVersions = ["ANDROID", "IOS"].map((OS) => ({ OS, ForceUpdateVersion: "9.0", ForceUpdateMessage: "" }));
  localBackEnd.answer("GetMobileAppVersion", { body: { IsSuccess: true, mobileAppVersions } });
}

test.each([
  ["an outage", announceOutage, "HomeLanding"],
  ["a required upgrade", requireUpgrade, "ForceUpgrade"],
])("the sensor doesn't lead past the notice of %s", async (_what, begin, pageAfterReturn) => {
  await phone.startSignedIn();
  await AuthenticationStore.addUserInBiometrics(false);
  const authenticate = jest.spyOn(nativeEnds.ExpoLocalAuthentication, "authenticateAsync");
  // The mock replaces this with the `resolve` of its pending promise, so the test picks the moment
  // of recognition: after the restart, with the notice due.
  let recognise = (_answer: object) => {};
  authenticate.mockImplementationOnce(() => new Promise((resolve) => (recognise = resolve)));
  begin();
  await phone.restart();
  await act(async () => recognise({ success: true }));
  await phone.settle(3000);
  expect(phone.page()).toBe("ForceUpgrade");

  // Only the version request is answered as usual again; `__offline` stays set. That suffices to
  // end the outage at HomeLanding, while the required upgrade still holds at ForceUpgrade.
  localBackEnd.answer("GetMobileAppVersion");
  await phone.leaveAndComeBack();
  await phone.settle(3000);
  expect(phone.page()).toBe(pageAfterReturn);
  phone.takeErrors();
});

test("what was typed before a notice is still there after it", async () => {
  await phone.startSignedIn();
  const params = { questionsData: [], ssn: "0", dob: "", onSubmitOTP: () => {} };
  await act(async () => GlobalStore.rootNavigation?.navigate("OTPPage", params as never));
  GlobalStore.checkForceUpdate = true; // as after a start without a network
  announceOutage();
  // While the flag is up, coming back doesn't ask for the PIN, so the first return goes straight
  // to the notice. It is lowered before the second return, which therefore needs `unlock`.
  GlobalStore.setIAPFlow(true);
  await phone.leaveAndComeBack();
  GlobalStore.setIAPFlow(false);
  expect(phone.page()).toBe("ForceUpgrade");

  localBackEnd.answer("GetMobileAppVersion");
  await phone.leaveAndComeBack();
  await phone.unlock();
  expect(phone.page()).toBe("OTPPage");
  phone.takeErrors();
});
