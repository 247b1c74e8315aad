import { buildSettings } from "@/platform/buildSettings";
import { Listeners } from "@/platform/listeners";
import { scripted } from "@/platform/scripting/scripted";
import type { VAZIdarizModule } from "./VAZIdariz";

const codes = new Listeners<{ otp: string }>();

const module = scripted<VAZIdarizModule>("VAZIdariz", {
  isLinked: () => true,
  getConstants: () => buildSettings,
  async startService() {},
  cancelService() {},
  stopEventService() {},
  startAlert() {},
  scanWifi: async () => JSON.stringify({ ssid: "Home", isWifiEnabled: true, isWifiSecured: true }),
  isDevicePasscodeSet: async () => true,
  unregisterBroadcastReceiver() {},
  async openImage() {},
  onAuthOTP: (listener) => codes.add(listener),
});

export const VAZIdariz = Object.assign(module, {
  /** Plays a text message with a code. */
  receiveCode: (otp: string) => codes.send({ otp }),
});
