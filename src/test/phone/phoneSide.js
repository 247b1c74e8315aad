// Runs before each "*.phone.test.tsx": the app is put together as for a phone that links none of our own modules.
const { readdirSync } = require("node:fs");

const platform = `${__dirname}/../../platform`;
for (const file of readdirSync(platform, { recursive: true })) {
  const [, adapter] = file.replaceAll("\\", "/").match(/^(.*)\.web\.tsx?$/) ?? [];
  if (adapter && adapter !== "os")
    jest.doMock(`@/platform/${adapter}`, () => jest.requireActual(`${platform}/${adapter}`));
}

// The libraries' JavaScript runs as it is; it finds the played native ends where it looks for the real ones.
const core = require("expo-modules-core");
const { nativeEnds } = require("./nativeEnds");
const absent = ["ExpoGo", "VAZIdariz", "VPNModule", "TokenModule", "RNTasLib", "CardScanner"];
const { requireOptionalNativeModule: findInPreset } = core;
core.requireOptionalNativeModule = (name) => (absent.includes(name) ? null : (nativeEnds[name] ?? findInPreset(name)));
core.requireNativeModule = (name) => {
  const module = core.requireOptionalNativeModule(name);
  if (!module) throw new Error(`Cannot find native module '${name}'`);
  return module;
};

jest.mock("react-native-keyboard-controller", () => require("react-native-keyboard-controller/jest"));
jest.mock(
  "react-native-safe-area-context",
  () => jest.requireActual("react-native-safe-area-context/jest/mock").default,
);

const { NativeModules } = require("react-native");
for (const name of [
  "RNCWebViewModule",
  "RNCDatePicker",
  "RNCTimePicker",
  "RNCMaterialDatePicker",
  "RNCMaterialTimePicker",
])
  NativeModules[name] = { open: async () => ({ action: "dismissedAction" }), dismiss: async () => true };
