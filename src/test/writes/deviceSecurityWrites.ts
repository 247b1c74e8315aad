import { useLatestScanLogic } from "@/features/deviceSecurity/scan/useLatestScanLogic";
import { usePastScanLogic } from "@/features/deviceSecurity/scan/usePastScanLogic";
import { usePhoneScanCheck } from "@/features/deviceSecurity/scan/usePhoneScanCheck";
import { os } from "@/platform/os";
import { GlobalStore } from "@/stores/GlobalStore";
import { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import type { Write } from "./playWrite";

const resultOf = (records: { scanElement: string; scanValue: number }[]) =>
  records.map(({ scanElement, scanValue }) => `${scanElement} ${scanValue}`).join();

export const deviceSecurityWrites: Write[] = [
  {
    route: "SaveMobileScanData",
    held: (account) =>
      localBackEnd
        .world()
        .scans.filter(({ memberId, device }) => memberId === account.memberId && device.type === os.toUpperCase())
        .map(({ records }) => resultOf(records)),
    isSilent: true,
    async open() {
      const latest = await renderLogic(useLatestScanLogic);
      const past = await renderLogic(usePastScanLogic);
      const check = await renderLogic(usePhoneScanCheck);
      return {
        tap() {
          GlobalStore.setScanDevice(true);
          return check.logic.performHtgScan();
        },
        /** Both tabs stay open meanwhile. */
        async shown() {
          const pastScans = past.logic.pastScanState.MobileScanDetails.map((scan) => scan.mobileScanResultResponse);
          return [latest.logic.latestScanState.htgDetails, ...pastScans].map(resultOf);
        },
      };
    },
  },
];
