/*
 * Gives the browser a risk library whose items start at 0: six on iOS, eight on Android. A list
 * newly assigned to `items` counts from the next "TasDraGetRiskAssessment", which is when it is
 * fetched.
 */
import { os } from "@/platform/os";
import { type Scripted, scripted } from "@/platform/scripting/scripted";
import { type AssessedItem, type DeviceRisk, riskLibrary } from "./riskLibrary";

const good = (name: string): AssessedItem => ({ name, value: 0, lastCalculated: "1735732800", additionalData: "" });

const onBoth = ["device.emulator", "virtual.env", "os.ver_up_to_date", "malware.any", "os.rooted.hiders", "os.rooted"];
const onAndroid = ["malware.sms_stealers", "plat.android.apprestrict"];

const soundPhone = () => (os === "ios" ? onBoth : [...onBoth, ...onAndroid]).map(good);

/**
 * The callback may name `deviceRisk`, declared further down, because it runs only when an
 * assessment is asked for.
 */
const library: Scripted<DeviceRisk> = scripted<DeviceRisk>("deviceRisk", {
  isLinked: () => true,
  ...riskLibrary(async () => deviceRisk.items),
});

/** A phone without any risk; a test puts others into `items`. */
export const deviceRisk: Scripted<DeviceRisk> & { items: AssessedItem[] } = Object.assign(library, {
  items: soundPhone(),
});
