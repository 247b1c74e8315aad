/*
 * Exercises the phone's versions of the modules against a simulated handset that is reset before
 * each test. Most tests run without the app's own native modules, to pin down which calls have a
 * substitute, which quietly do nothing and which fail. One test links modules for its own duration
 * to show that they take precedence.
 */
import { createCipheriv } from "node:crypto";
import { File, Paths } from "expo-file-system";
import { NativeModules } from "react-native";
import { files } from "@/platform/files";
import { os } from "@/platform/os";
import { handset, nativeEnds, resetHandset } from "@/test/phone/nativeEnds";
import { cardScanner } from "./cardScanner";
import { deviceRisk } from "./deviceRisk";
import { TokenModule } from "./TokenModule";
import { VAZIdariz } from "./VAZIdariz";
import { VPNModule } from "./VPNModule";

beforeEach(resetHandset);

/**
 * The expected shape of a risk value: 0 stays 0 on Android and becomes `["0"]` on iOS.
 */
const inForm = (value: number | string) => (os === "ios" ? [`${value}`] : value);

/**
 * The assessment has to come first, since it loads the items that the lookup by name searches.
 */
async function riskNamed(name: string) {
  const { tasObject } = await deviceRisk.call("TasDraGetRiskAssessment");
  return deviceRisk.call("TasDraGetRiskAssessmentItemByName", tasObject, name);
}

test("the risk library tells of emulator and root, and finds no item that it hasn't checked", async () => {
  const notFound = { tasResult: inForm(-4) };
  handset.isRooted = true;
  expect(await riskNamed("os.rooted")).toMatchObject({ tasResult: inForm(0), value: inForm(1000) });
  expect(await riskNamed("device.emulator")).toMatchObject({ tasResult: inForm(0), value: inForm(0) });
  expect(await riskNamed("malware.any")).toEqual(notFound);

  // Rejects a single time, so just the assessment inside the next `riskNamed` loses its root item.
  jest.spyOn(nativeEnds.ExpoDevice, "isRootedExperimentalAsync").mockRejectedValueOnce(new Error("Denied"));
  expect(await riskNamed("os.rooted")).toEqual(notFound);
  // Counts without a new assessment: the list still lacks "os.rooted", which leaves only
  // "device.emulator".
  expect(await deviceRisk.call("TasDraGetRiskItemCount")).toMatchObject({ numOfRisks: inForm(1) });
});

test("a passcode counts with and without biometrics; the Wi-Fi network isn't judged", async () => {
  expect(await VAZIdariz.isDevicePasscodeSet()).toBe(true);
  handset.hasBiometrics = false;
  expect(await VAZIdariz.isDevicePasscodeSet()).toBe(true);
  handset.hasPasscode = false;
  expect(await VAZIdariz.isDevicePasscodeSet()).toBe(false);
  expect(await VAZIdariz.scanWifi()).toBeUndefined();
});

test("a partner's credential is deciphered, but not with another key", async () => {
  // Sixteen ASCII characters give the 16 bytes that AES-128 needs as key and CBC needs as
  // initialization vector.
  const [key, iv] = ["abcdefgh12345678", "1234567890123456"];
  const cipher = createCipheriv("aes-128-cbc", key, iv);
  // Each "é" takes two bytes in UTF-8, so the 35 characters make 37 bytes, padded to 48. This
  // covers several blocks as well as decoding beyond ASCII.
  const text = cipher.update("un secret d'été, long de deux blocs", "utf8", "base64") + cipher.final("base64");
  expect(await TokenModule.decrypt(text, key, iv)).toBe("un secret d'été, long de deux blocs");
  // CBC itself doesn't check the key; the error arises from the padding, which a wrong key
  // garbles.
  await expect(TokenModule.decrypt(text, iv, iv)).rejects.toThrow();
});

test("what only stops something does nothing, and what can't be done fails with the module's name", async () => {
  VAZIdariz.cancelService();
  VAZIdariz.stopEventService();
  await VPNModule.deactivateVpn();
  await VPNModule.unbindService();
  await expect(VAZIdariz.startService()).rejects.toThrow("VAZIdariz");
  await expect(VPNModule.prepareStartProfile()).rejects.toThrow("VPNModule");
  await expect(TokenModule.getBlackBoxValue()).rejects.toThrow("TokenModule");
  await expect(cardScanner.scan()).rejects.toThrow("CardScanner");
});

test("a linked module goes first", async () => {
  const modules = {
    VAZIdariz: { isDevicePasscodeSet: async () => false },
    TokenModule: { decrypt: async () => "by the module" },
    RNTasLib: { TasInitialize: async () => ({ tasResult: -9 }) },
  };
  // The lookup happens at each call, so wrappers imported long before still find these modules.
  Object.assign(NativeModules, modules);
  try {
    expect(await VAZIdariz.isDevicePasscodeSet()).toBe(false);
    expect(await TokenModule.decrypt("", "", "")).toBe("by the module");
    // The app's own library would answer this call with success, so -9 shows that the module's
    // answer came through unchanged.
    expect(await deviceRisk.call("TasInitialize")).toEqual({ tasResult: -9 });
  } finally {
    // Runs even when an expectation fails; otherwise the modules would stay linked for the tests
    // that follow.
    for (const name of Object.keys(modules)) delete NativeModules[name];
  }
});

test("a saved image reaches the viewer by way of the cache", async () => {
  // The percent sign, hash and space would be misread or altered in a URI unless the name is
  // encoded.
  const name = "100% été #1 [a|b].png";
  await VAZIdariz.openImage(await files.save(name, btoa("picture")));
  const copy = new File(`${Paths.cache.uri}/viewed/${encodeURIComponent(name)}`);
  expect(await copy.text()).toBe("picture");
  expect(handset.opened).toEqual([expect.stringContaining("/viewed/")]);
});
