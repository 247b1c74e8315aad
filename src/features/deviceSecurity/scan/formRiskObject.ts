import { os } from "@/platform/os";
import { isRisk, type MobileScanRecord, type RiskItem, toMobileScanRecord } from "@/stores/mobileScan";

const otherRooted: Record<string, string> = { "os.rooted": "os.rooted.hiders", "os.rooted.hiders": "os.rooted" };

/**
 * The result of a scan. The two rooted elements read the same, so one stays: the first if it shows a risk, else the
 * second. iOS tells of malware only when both were read and the first showed a risk.
 */
export function formRiskObject(items: RiskItem[]) {
  let records: MobileScanRecord[] = [];
  let isRooted = false;
  for (const record of items.map(toMobileScanRecord)) {
    if (!record) continue;
    const earlier = records.find(({ scanElement }) => scanElement === otherRooted[record.scanElement]);
    if (earlier && isRisk(earlier)) isRooted = true;
    else records = [...records.filter((other) => other !== earlier), record];
  }
  return os === "ios" && !isRooted ? records.filter(({ scanElement }) => scanElement !== "malware.any") : records;
}
