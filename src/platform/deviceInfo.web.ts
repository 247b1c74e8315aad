import Constants from "expo-constants";
import type { DeviceInfo } from "./deviceInfo";
import { os } from "./os";
import { pageOptions } from "./scripting/pageOptions";
import { scripted } from "./scripting/scripted";

export const deviceInfo = scripted<DeviceInfo>("deviceInfo", {
  isTablet: () => pageOptions().tablet,
  isEmulator: async () => false,
  getUniqueId: async () => "browser-0123456789",
  getModel: () => "Browser",
  getDeviceName: async () => "My browser",
  getVersion: () => pageOptions().version ?? Constants.expoConfig?.version ?? "",
  getSystemName: () => (os === "ios" ? "iOS" : "Android"),
  getSystemVersion: () => pageOptions().osVersion ?? (os === "ios" ? "18.0" : "14"),
  getApiLevel: async () => (os === "ios" ? 0 : pageOptions().api),
  getIpAddress: async () => "192.0.2.10",
  getInstallReferrer: async () => "",
});
