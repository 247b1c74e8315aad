import { deviceInfo } from "@/platform/deviceInfo";
import { VPNModule } from "@/platform/modules/VPNModule";
import { os } from "@/platform/os";
import { telemetry } from "@/platform/telemetry";
import { CrashContexts } from "@/tables/CrashContexts";

/** What names the app's installation to the back end. Android's id has 16 characters, so the rest is filled up. */
async function createUUID() {
  const id = await deviceInfo.getUniqueId();
  if (os === "ios") return id;
  return `${id.slice(0, 8)}-${id.slice(8, 12)}-${id.slice(12, 16)}-0000-000000000000`;
}

/** On Android the VPN client, where the build has one, names the device; "" when it can't. */
async function getDeviceVendorId() {
  if (os === "ios" || !VPNModule.isLinked()) return createUUID();
  try {
    return await VPNModule.generateDeviceID();
  } catch (error) {
    telemetry.recordError(error, CrashContexts.pin.generateDeviceId);
    return "";
  }
}

export const DeviceUtils = { createUUID, getDeviceVendorId };
