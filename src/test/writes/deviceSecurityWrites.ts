import { useLatestScanLogic } from "@/features/deviceSecurity/scan/useLatestScanLogic";
import { usePastScanLogic } from "@/features/deviceSecurity/scan/usePastScanLogic";
import { usePhoneScanCheck } from "@/features/deviceSecurity/scan/usePhoneScanCheck";
import { useHomeLandingLogic } from "@/features/home/useHomeLandingLogic";
import { MessageConstants } from "@/i18n/MessageConstants";
import { os } from "@/platform/os";
import { GlobalStore } from "@/stores/GlobalStore";
import { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import type { Write } from "./playWrite";

const resultOf = (records: { scanElement: string; scanValue: number }[]) =>
  records.map(({ scanElement, scanValue }) => `${scanElement} ${scanValue}`).join();

type Account = ReturnType<typeof localBackEnd.account>;

const ownScans = (account: Account) =>
  localBackEnd
    .world()
    .scans.filter(({ memberId, device }) => memberId === account.memberId && device.type === os.toUpperCase())
    .map(({ records }) => resultOf(records));

/** The tabs of the scans, and the check that follows an unlock. */
async function openScans() {
  const latest = await renderLogic(useLatestScanLogic);
  const past = await renderLogic(usePastScanLogic);
  const check = await renderLogic(usePhoneScanCheck);
  return {
    scan() {
      GlobalStore.setScanDevice(true);
      return check.logic.performHtgScan();
    },
    visit: () => latest.navigation.focus(),
    latest: () => resultOf(latest.logic.latestScanState.htgDetails),
    past: () => past.logic.pastScanState.MobileScanDetails.map((scan) => resultOf(scan.mobileScanResultResponse)),
  };
}

export const deviceSecurityWrites: Write[] = [
  {
    route: "SaveMobileScanData",
    held: ownScans,
    isSilent: true,
    async open() {
      const { scan, latest, past } = await openScans();
      // Both tabs stay open meanwhile.
      return { tap: scan, shown: async () => [latest(), ...past()] };
    },
  },
  {
    route: "SaveMobileScanData",
    by: "an employee's, under the owner's dashboard",
    as: "bruno",
    held: ({ memberId }) => localBackEnd.world().scans.filter((scan) => scan.memberId === memberId).length,
    isSilent: true,
    async open() {
      const { memberId, employees } = localBackEnd.account("bruno");
      localBackEnd.change("bruno", { employees: employees.slice(0, 1).map((one) => ({ ...one, memberId })) });
      const home = await renderLogic(useHomeLandingLogic);
      const { scan, visit } = await openScans();
      return {
        tap: scan,
        // The dashboard stays open meanwhile.
        async shown() {
          await visit();
          const { htbTitle } = MessageConstants.Dashboard;
          const card = home.logic.dashboardState.dashboardData.find(({ title }) => title === htbTitle);
          return card?.data[1]?.value;
        },
      };
    },
  },
];
