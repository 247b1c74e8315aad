import { I18nService } from "@/i18n/I18nService";
import { localisedTable } from "@/i18n/localisedTable";
import type { TextKey } from "@/i18n/TextKey";
import { os } from "@/platform/os";

/** One check of the phone, as the risk library or the app itself reports it. */
export interface RiskItem {
  initialized: boolean;
  itemName: string;
  /** 0 is good, anything above it a risk. The app's own checks say 1000. */
  itemValue: number;
  itemValueTag: number;
  lastCalculated: string;
  additionalData: string;
}

/** The result of one check, with its texts in the language of the scan. The back end keeps it as it is. */
export interface MobileScanRecord {
  scanElement: string;
  scanName: string;
  scanHeader: string;
  scanDescription: string;
  additionalData: string;
  /** 0 is good, anything above it a risk. */
  scanValue: number;
  scanValueTag: number;
  lastCalculatedTimestamp: string;
  /** "ANDROID" or "IOS" */
  deviceType: string;
}

export const isRisk = ({ scanValue }: MobileScanRecord) => scanValue > 0;

const textGroups = {
  "os.passcode_alert": "passcodeDetected",
  "os.rooted": "nonRootedDevice",
  "os.rooted.hiders": "nonRootedDevice",
  "malware.any": "malwareScan",
  "os.ver_up_to_date": "operatingSystemCurrent",
  "network.wifi": "secureWiFi",
  "plat.android.apprestrict": "playStoreVerified",
  "malware.sms_stealers": "smsSecure",
  "device.emulator": "deviceEmulatorFree",
  "virtual.env": "deviceVirtualFree",
} as const;

type TextGroup = (typeof textGroups)[keyof typeof textGroups];
type TextName =
  "displayName" | "riskGoodHeader" | "riskGoodDescription" | "riskDetectedHeader" | "riskDetectedDescription";

function textKey(group: TextGroup, name: TextName): TextKey {
  const platform = os === "ios" ? "IOS" : "Android";
  if (group === "malwareScan") return `pages.htgScan.riskData.malwareScan.${name}${platform}`;
  if (group !== "operatingSystemCurrent") return `pages.htgScan.riskData.${group}.${name}`;
  if (name === "displayName") return "pages.htgScan.riskData.operatingSystemCurrent.displayName";
  return `pages.htgScan.riskData.operatingSystemCurrent.${name}${platform}`;
}

function describeRisk([scanElement, group]: [string, TextGroup]) {
  const text = (name: TextName) => I18nService.get(textKey(group, name));
  return {
    scanElement,
    DisplayName: text("displayName"),
    RiskGood: { Header: text("riskGoodHeader"), Description: text("riskGoodDescription") },
    RiskDetected: { Header: text("riskDetectedHeader"), Description: text("riskDetectedDescription") },
  };
}

export const RiskData = localisedTable(() => ({ riskDataInfo: Object.entries(textGroups).map(describeRisk) }));

/** An item without a descriptor gives no record: the risk library's placeholders have no name. */
export function toMobileScanRecord(item: RiskItem): MobileScanRecord | undefined {
  const descriptor = RiskData.riskDataInfo.find(({ scanElement }) => scanElement === item.itemName);
  if (!descriptor) return undefined;
  const { Header, Description } = item.itemValue === 0 ? descriptor.RiskGood : descriptor.RiskDetected;
  return {
    scanElement: descriptor.scanElement,
    scanName: descriptor.DisplayName,
    scanHeader: Header,
    scanDescription: Description,
    additionalData: item.additionalData,
    scanValue: item.itemValue,
    scanValueTag: item.itemValueTag,
    lastCalculatedTimestamp: item.lastCalculated,
    deviceType: os.toUpperCase(),
  };
}
