/*
 * Loads the business edition's cards for employees, the threat board and cyber claim support. Each
 * loader first asks a store whether the subscriber has the service and yields undefined if not,
 * before it requests anything for the card. The work runs inside loadSilently under the label of
 * its own feature.
 */
import dayjs from "dayjs";
import { EmployeeAccountsApi } from "@/api/EmployeeAccountsApi";
import { HandsetThreatBoardApi } from "@/api/HandsetThreatBoardApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { loadSilently } from "@/screen/loadSilently";
import { AccountStore } from "@/stores/AccountStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { figureOf } from "@/utils/figureOf";
import type { CardLoader } from "./cardLoader";

const labels = CrashContexts.dashboard;

export const handleEmployeesApi: CardLoader = () =>
  loadSilently(labels.employees, async () => {
    if (!(await HtgScanStore.isMobileScanPresent())) return undefined;
    const { LicenseCount, LicenseAvailable } = await EmployeeAccountsApi.getEmployeeDetails(
      MessageConstants.Common.all,
    );
    // Seats in use are the licences less those still available: 25 licences with 4 available show
    // 21.
    const seatsInUse = figureOf(LicenseCount) - figureOf(LicenseAvailable);
    const { employeeTitle, manageEmployees } = MessageConstants.Dashboard;
    return {
      title: employeeTitle,
      data: [{ value: seatsInUse, labelText: "" }],
      actionTitle: manageEmployees,
      isEmployees: true,
    };
  });

export const handleHandsetThreatBoardApi: CardLoader = () =>
  loadSilently(labels.HTB, async () => {
    if (!(await HtgScanStore.isMobileScanPresent())) return undefined;
    // Read once, so that both ends of the range belong to the same month even if the month turns
    // meanwhile. Any day in April asks for the 1st to the 30th.
    const today = dayjs(clock.now());
    const summary = await HandsetThreatBoardApi.getChildWidgetInfo(
      today.startOf("month").format("YYYY-MM-DD"),
      today.endOf("month").format("YYYY-MM-DD"),
    );
    const { Dashboard, handsetThreatBoard } = MessageConstants;
    // The order here is the order of the rows. Each name is a key of both the summary and the
    // messages, so a new count needs an entry in both.
    const data = (["devices", "scans", "risks"] as const).map((count) => ({
      value: figureOf(summary[count].value),
      labelText: handsetThreatBoard[count],
    }));
    return { title: Dashboard.htbTitle, data, actionTitle: Dashboard.viewMore };
  });

export const handleCyberClaimSupport: CardLoader = () =>
  loadSilently(labels.cyberSupport, async () => {
    if (!(await AccountStore.isCyberClaimSupportServicePresent())) return undefined;
    const partner = await AccountStore.getPartner();
    const { Dashboard, Common } = MessageConstants;
    // The value is a filler that isn't drawn, because isEducationCenter makes the row show its
    // text alone. The phone number travels as actionValue, which the card passes on when pressed.
    return {
      title: Dashboard.cyberClaimTitle.toUpperCase(),
      data: [{ value: 0, labelText: Dashboard.cyberClaimText }],
      actionTitle: `${Common.call} >`,
      actionValue: partner?.restorationPhoneNumber ?? "",
      isEducationCenter: true,
    };
  });
