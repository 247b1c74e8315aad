import { buildSettings } from "@/platform/buildSettings";
import type { Unsubscribe } from "@/platform/listeners";
import { findNativeModule, nativeModule, onNativeEvent } from "./nativeModule";

interface Constants {
  /** The brand. */
  FLAVOR: string;
  /** The environment. */
  VARIANT: string;
}

/** The app's own native module. Operations that give nothing only start something. */
export interface VAZIdarizModule {
  getConstants(): Constants;
  /** Starts the background watch over the Wi-Fi connection (Android). */
  startService(): void;
  cancelService(): void;
  /** Ends the handling of the current Wi-Fi event. */
  stopEventService(): void;
  /** Lets the watch raise its alert. */
  startAlert(): void;
  /** JSON: `ssid`, `isWifiEnabled`, `isWifiSecured`. */
  scanWifi(): Promise<string>;
  isDevicePasscodeSet(): Promise<boolean>;
  /** Stops listening for text messages with a code (Android). */
  unregisterBroadcastReceiver(): void;
  /** Opens a downloaded image in the system's viewer (Android). */
  openImage(path: string): void;
  /** Codes that arrive by text message. */
  onAuthOTP(listener: (event: { otp: string }) => void): Unsubscribe;
}

const name = "VAZIdariz";
const linked = () => findNativeModule<VAZIdarizModule>(name);
const native = () => nativeModule<VAZIdarizModule>(name);

export const VAZIdariz: VAZIdarizModule = {
  getConstants: () => linked()?.getConstants?.() ?? buildSettings,
  startService: () => native().startService(),
  cancelService: () => linked()?.cancelService(),
  stopEventService: () => linked()?.stopEventService(),
  startAlert: () => native().startAlert(),
  scanWifi: async () => native().scanWifi(),
  isDevicePasscodeSet: async () => native().isDevicePasscodeSet(),
  unregisterBroadcastReceiver: () => linked()?.unregisterBroadcastReceiver(),
  openImage: (path) => native().openImage(path),
  onAuthOTP: (listener) => onNativeEvent(name, "authOTP", listener),
};
