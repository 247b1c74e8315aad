import { fireEvent, screen } from "@testing-library/react-native";
import { NativeModules } from "react-native";
import { os } from "@/platform/os";
import { localBackEnd } from "@/test/localBackEnd";
import { handset } from "@/test/phone/nativeEnds";
import { phone } from "@/test/phone/phone";

test("without native modules the scan tells the checks that were made, and the VPN that it can't start", async () => {
  handset.hasPasscode = false;
  await phone.startSignedIn("nora");
  await phone.see("Your device is at risk");
  await phone.tap("View Details");
  const elements = ["device.emulator", "os.rooted", "os.passcode_alert"].map((scanElement) => ({ scanElement }));
  expect(localBackEnd.requests("SaveMobileScanData")).toMatchObject([{ mobileScanDataRequest: elements }]);
  await phone.tap("Passcode Detected");
  await phone.see("No Device Protection Detected");
  await phone.tap("Contact Specialist via Email >");
  expect(handset.opened).toEqual([expect.stringMatching(/^mailto:.+@/)]);

  await phone.openFromMenu("Secure My Network");
  await phone.tap("Allow");
  fireEvent(await phone.until("the switch", () => screen.queryByLabelText("VPN") ?? undefined), "valueChange", true);
  await phone.answerAlert("Something went wrong. Please try again!");
  await phone.see("Private Network is Off");
  await phone.leaveAndComeBack();
  expect(phone.page()).toBe("CheckPin");
});

(os === "android" ? test : test.skip)("a phone that can tell its network asks for the location first", async () => {
  NativeModules.VAZIdariz = {
    scanWifi: async () => "{}",
    startService: async () => {},
    unregisterBroadcastReceiver() {},
  };
  try {
    await phone.startSignedIn("nora");
    await phone.until("the scan", () => localBackEnd.requests("SaveMobileScanData")[0]);
    expect(handset.asked[0]).toBe("ACCESS_FINE_LOCATION and ACCESS_COARSE_LOCATION");
  } finally {
    delete NativeModules.VAZIdariz;
  }
});

test("a sound phone shows no popup after the app's start, whatever an earlier run has found", async () => {
  await phone.startSignedIn("nora");
  await phone.until("the scan", () => localBackEnd.requests("SaveMobileScanData")[0]);
  await phone.settle();
  expect(phone.shows("View Details")).toBe(false);
});

test("the popup's details show the risk that it tells of, also where the past scans were left open", async () => {
  await phone.startSignedIn("nora");
  await phone.openFromMenu("Handset Threat Guard");
  await phone.tap("Past Scans");
  handset.hasPasscode = false;
  await phone.leaveAndComeBack();
  await phone.unlock();
  await phone.tap("View Details");
  await phone.tap("Passcode Detected");
  await phone.see("No Device Protection Detected");
});
