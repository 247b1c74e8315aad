import * as Application from "expo-application";
import * as Device from "expo-device";
import * as Network from "expo-network";
import { os } from "./os";

export interface DeviceInfo {
  isTablet(): boolean;
  isEmulator(): Promise<boolean>;
  getUniqueId(): Promise<string>;
  getModel(): string;
  /** The name that the user gave the phone. */
  getDeviceName(): Promise<string>;
  /** The app's version. */
  getVersion(): string;
  getSystemName(): string;
  getSystemVersion(): string;
  /** Android API level, 0 on iOS. */
  getApiLevel(): Promise<number>;
  getIpAddress(): Promise<string>;
  /** What led to the installation, "" on iOS. */
  getInstallReferrer(): Promise<string>;
}

export const deviceInfo: DeviceInfo = {
  isTablet: () => Device.deviceType === Device.DeviceType.TABLET,
  isEmulator: async () => !Device.isDevice,
  getUniqueId: async () =>
    os === "ios" ? ((await Application.getIosIdForVendorAsync()) ?? "") : Application.getAndroidId(),
  getModel: () => Device.modelName ?? "",
  getDeviceName: async () => Device.deviceName ?? "",
  getVersion: () => Application.nativeApplicationVersion ?? "",
  getSystemName: () => Device.osName ?? "",
  getSystemVersion: () => Device.osVersion ?? "",
  getApiLevel: async () => Device.platformApiLevel ?? 0,
  getIpAddress: () => Network.getIpAddressAsync(),
  getInstallReferrer: async () => (os === "ios" ? "" : Application.getInstallReferrerAsync()),
};
