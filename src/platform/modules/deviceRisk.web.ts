import { type Scripted, scripted } from "@/platform/scripting/scripted";
import { type AssessedItem, type DeviceRisk, riskLibrary } from "./riskLibrary";

const good = (name: string): AssessedItem => ({ name, value: 0, lastCalculated: "1735732800", additionalData: "" });

const soundPhone = () =>
  [
    "device.emulator",
    "virtual.env",
    "malware.sms_stealers",
    "plat.android.apprestrict",
    "os.ver_up_to_date",
    "malware.any",
    "os.rooted.hiders",
    "os.rooted",
  ].map(good);

const library: Scripted<DeviceRisk> = scripted<DeviceRisk>(
  "deviceRisk",
  riskLibrary(async () => deviceRisk.items),
);

/** A phone without any risk; a test puts others into `items`. */
export const deviceRisk: Scripted<DeviceRisk> & { items: AssessedItem[] } = Object.assign(library, {
  items: soundPhone(),
});
