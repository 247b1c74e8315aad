import { SignedOutError } from "@/api/SignedOutError";
import type { MobileDeviceApi } from "@/api/useMobileDeviceApi";
import { notRefused } from "@/screen/accepted";
import { carryOut } from "@/screen/carryOut";
import { HtgScanStore } from "@/stores/HtgScanStore";
import type { MobileScanRecord } from "@/stores/mobileScan";
import { CrashContexts } from "@/tables/CrashContexts";

/** Tells one scan from another. The texts don't: they follow the language. */
const valuesOf = (records: MobileScanRecord[]) =>
  JSON.stringify(records.map((record) => [record.scanElement, record.scanValue, record.lastCalculatedTimestamp]));

/**
 * Adds a result to the history. Nobody would ask for it again, so a failure is followed by a second try. The tabs of the
 * scans and the threat board's card hear of it by the store: all else has no need to load again after each scan.
 */
export async function saveScan(api: MobileDeviceApi, records: MobileScanRecord[]) {
  const values = valuesOf(records);
  const isDone = async () => {
    if (records.length === 0) return true; // the history leaves it out
    const { mobileScanDetailsResponse } = await api.getMobileScanResult();
    return !!mobileScanDetailsResponse?.some((scan) => valuesOf(scan.mobileScanResultResponse) === values);
  };
  const noteSaved = () => HtgScanStore.noteSaved(records);
  const { mobileScanResult } = CrashContexts.sideMenu.htgScanPage;
  const send = () =>
    carryOut(mobileScanResult, async () => notRefused(await api.saveMobileScanData(records)), {
      isDone,
      onFoundLater: noteSaved,
      isApart: true,
    });
  const sendTwice = () =>
    send().catch((error) => {
      if (error instanceof SignedOutError) throw error; // the second one would go out for the next user
      return send();
    });
  // One result after the other: the history takes the one that comes last for the latest.
  await carryOut(mobileScanResult, sendTwice, { record: "phone scans", isApart: true });
  noteSaved();
}
