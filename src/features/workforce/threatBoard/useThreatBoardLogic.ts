/*
 * Holds the state of the board: the chosen month, year and sort order, and four blocks of data
 * that load separately for the same period. A new month or year makes a new period, which sends
 * all the blocks to the server again; a new order only sorts the loaded devices anew. The choices
 * are logged as button taps before they take effect.
 */
import dayjs from "dayjs";
import { useMemo, useState } from "react";
import { HandsetThreatBoardApi as api, type ScannedDevice } from "@/api/HandsetThreatBoardApi";
import { useChoiceSheet } from "@/features/workforce/useChoiceSheet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { buttonTaps } from "@/screen/buttonTaps";
import { useLatest } from "@/screen/useLatest";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { figureOf } from "@/utils/figureOf";
import { requiredList } from "@/utils/requiredList";
import { type DeviceOrder, deviceOrders, periodOf, sortDevices } from "./boardRules";
import { useBoardBlock } from "./useBoardBlock";

const logTap = buttonTaps(AnalyticsCategories.HandsetThreatBoard);
const events = AnalyticsEvents.Business.htb;
const labels = CrashContexts.sideMenu.HandsetThreatBoardPage;
/**
 * Has a key for each `DeviceOrder`, since the chosen order looks up its event here.
 */
const sortEvents = {
  device: events.sortByDevice,
  user: events.sortByUser,
  risks: events.sortByRisks,
  lastScan: events.sortByLastScan,
};

export function useThreatBoardLogic({ navigation }: PageProps<"HandsetThreatBoardLanding">) {
  // The clock is read at every render, but month and year take their start from the first one only
  // and then belong to the user.
  const today = dayjs(clock.now());
  const [month, setMonth] = useState(today.month());
  const [year, setYear] = useState(today.year());
  const [order, setOrder] = useState<DeviceOrder>("device");
  const { sheet, offer } = useChoiceSheet();
  // The pair must stay the same object until month or year changes. `useBoardBlock` compares it by
  // identity to tell a reload of the same period, which keeps the content on screen, from a new
  // one; a fresh pair at each render would lose that.
  const period = useMemo(() => periodOf(year, month), [year, month]);

  const summary = useBoardBlock(labels.getWidgetInfo, period, async (...dates) => {
    // The figures are picked one by one, so an answer without them fails this block and doesn't
    // pass for zeros.
    const { devices, scans, risks } = await api.getChildWidgetInfo(...dates);
    return { devices: figureOf(devices?.value), scans: figureOf(scans?.value), risks: figureOf(risks?.value) };
  });
  const days = useBoardBlock(labels.getChildDailyScans, period, (...dates) =>
    api.getChildDailyScanList(...dates).then(requiredList),
  );
  const topRisks = useBoardBlock(labels.getTopRisks, period, (...dates) =>
    api.getChildTopRisksList(...dates).then(requiredList),
  );
  const devices = useBoardBlock(labels.getEmployeeScanDevices, period, (...dates) =>
    api.getEmployeeScanDevicesList(...dates).then(requiredList),
  );
  // While the devices load or after they failed there is no content, and the rows are an empty
  // list.
  const sortedDevices = useMemo(() => sortDevices(devices.content ?? [], order), [devices.content, order]);

  const handleMonthChoice = (chosen: number) => {
    logTap(events.monthSelected);
    setMonth(chosen);
  };

  const handleYearChoice = (chosen: number) => {
    logTap(events.yearSelected);
    setYear(chosen);
  };

  const handleSortTap = () =>
    offer(
      deviceOrders.map((chosen) => ({
        text: MessageConstants.handsetThreatBoard[chosen],
        // Runs when this order is picked; closing the sheet with Cancel logs nothing and leaves
        // the order.
        onChoose() {
          logTap(sortEvents[chosen]);
          setOrder(chosen);
        },
      })),
    );

  // Passes on the period of the board, so that the details cover the same dates as the row that
  // was tapped.
  const handleDeviceTap = useLatest(({ DeviceId, ChildIronvaleID }: ScannedDevice) => {
    logTap(events.deviceDetails);
    navigation.navigate("HandsetThreatBoardDeviceDetails", { period, deviceId: DeviceId, memberId: ChildIronvaleID });
  });

  // For `hasNoScans`, `??` moves on only when a block has no content, so a count of 0 is an answer
  // in itself. If the summary failed and 4 devices are there, 4 === 0 is false. While nothing has
  // loaded the value is undefined, which isn't 0 either, so the notice doesn't show too early.
  return {
    month,
    year,
    years: [0, 1, 2].map((yearsAgo) => today.year() - yearsAgo),
    order,
    summary,
    days,
    topRisks,
    devices,
    sortedDevices,
    /** By whichever block is there to tell. */
    hasNoScans: (summary.content?.scans ?? devices.content?.length ?? days.content?.length) === 0,
    sheet,
    handleMonthChoice,
    handleYearChoice,
    handleSortTap,
    handleDeviceTap,
  };
}
