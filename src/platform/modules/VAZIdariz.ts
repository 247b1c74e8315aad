import { getEnrolledLevelAsync, SecurityLevel } from "expo-local-authentication";
import { buildSettings } from "@/platform/buildSettings";
import { files } from "@/platform/files";
import type { Unsubscribe } from "@/platform/listeners";
import { findNativeModule, nativeModule, onNativeEvent } from "./nativeModule";

interface Constants {
  /** The brand. */
  FLAVOR: string;
  /** The environment. */
  VARIANT: string;
}

/**
 * The app's own native module. A build without it has no Wi-Fi watch; the rest is served by libraries or left out. Its
 * own Android manifest declares ACCESS_BACKGROUND_LOCATION and READ_PHONE_STATE, which nothing else needs.
 */
export interface VAZIdarizModule {
  /** Without the module nothing needs the location or the phone's state, and nobody is asked for them. */
  isLinked(): boolean;
  getConstants(): Constants;
  /** Starts the background watch over the Wi-Fi connection (Android). Fails without the module. */
  startService(): Promise<void>;
  cancelService(): void;
  /** Ends the handling of the current Wi-Fi event. */
  stopEventService(): void;
  /** Lets the watch raise its alert. */
  startAlert(): void;
  /** JSON: `ssid`, `isWifiEnabled`, `isWifiSecured`. Nothing without the module: the check is then to be left out. */
  scanWifi(): Promise<string | undefined>;
  isDevicePasscodeSet(): Promise<boolean>;
  /** Stops listening for text messages with a code (Android). */
  unregisterBroadcastReceiver(): void;
  /** Opens a downloaded image in the system's viewer (Android). */
  openImage(path: string): Promise<void>;
  /** Codes that arrive by text message. Without the module the field's own autofill offers them. */
  onAuthOTP(listener: (event: { otp: string }) => void): Unsubscribe;
}

const name = "VAZIdariz";
const linked = () => findNativeModule<VAZIdarizModule>(name);
const native = () => nativeModule<VAZIdarizModule>(name);

export const VAZIdariz: VAZIdarizModule = {
  isLinked: () => Boolean(linked()),
  getConstants: () => linked()?.getConstants?.() ?? buildSettings,
  startService: async () => native().startService(),
  cancelService: () => linked()?.cancelService(),
  stopEventService: () => linked()?.stopEventService(),
  startAlert: () => native().startAlert(),
  scanWifi: async () => linked()?.scanWifi(),
  isDevicePasscodeSet: async () =>
    linked()?.isDevicePasscodeSet() ?? (await getEnrolledLevelAsync()) !== SecurityLevel.NONE,
  unregisterBroadcastReceiver: () => linked()?.unregisterBroadcastReceiver(),
  openImage: async (path) => (linked() ? native().openImage(path) : files.viewSaved(path)),
  onAuthOTP: (listener) => onNativeEvent(name, "authOTP", listener),
};
