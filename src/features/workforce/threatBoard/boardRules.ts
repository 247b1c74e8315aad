/*
 * Holds the board's calculations apart from its hooks and views: the dates of a month, the order
 * of the devices and the data of the daily chart. Nothing here keeps state, and the lists passed
 * in are left as they were.
 */
import dayjs from "dayjs";
import type { DailyScans, ScannedDevice } from "@/api/HandsetThreatBoardApi";
import { alphabetically } from "@/features/workforce/alphabetically";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { readDate } from "@/utils/dates";

/** The first and the last day: "YYYY-MM-DD". */
export type Period = [start: string, end: string];

/** `month`: 0 for January. */
export function periodOf(year: number, month: number): Period {
  // The end is derived from the first day, so the length of the month and leap years come out
  // right: year 2024 and month 1 give "2024-02-01" and "2024-02-29".
  const first = dayjs(new Date(year, month));
  return [first.format("YYYY-MM-DD"), first.endOf("month").format("YYYY-MM-DD")];
}

/**
 * The sort sheet offers the orders in this sequence, and each name is also a key of the board's
 * texts and of the sort events.
 */
export const deviceOrders = ["device", "user", "risks", "lastScan"] as const;
export type DeviceOrder = (typeof deviceOrders)[number];

/**
 * `sort` works in place, so it gets a copy; the list belongs to the caller's state. Risks and
 * times run from high to low.
 */
export function sortDevices(devices: ScannedDevice[], order: DeviceOrder) {
  if (order === "risks") return [...devices].sort((one, other) => other.risks - one.risks);
  if (order !== "lastScan") return [...devices].sort(alphabetically(order === "device" ? "DeviceName" : "DeviceUser"));
  const { dateFormat } = MessageConstants.handsetThreatBoard;
  // Each time is read once, ahead of the comparisons. One that can't be read gives NaN, which
  // would upset the sorting; as 0 it puts the device after those with a later time.
  return devices
    .map((device) => ({ device, time: readDate(device.lastScan ?? "", dateFormat).valueOf() || 0 }))
    .sort((one, other) => other.time - one.time)
    .map(({ device }) => device);
}

/** From the first day to the last: a line that passed over a day without scans would claim some for it. */
function everyDay(days: DailyScans[]) {
  // If a date occurs twice, its last entry counts.
  const scansOn = new Map(days.map(({ scanDate, scans }) => [scanDate, Number(scans)]));
  // Text order equals day order for "YYYY-MM-DD". Scans on 2024-03-09 and 2024-03-11 are 2 days
  // apart, so the length is 3 and the 10th is filled in with 0.
  const dates = [...scansOn.keys()].sort();
  const first = dayjs(dates[0]);
  const length = dates.length > 0 ? dayjs(dates.at(-1)).diff(first, "day") + 1 : 0;
  return Array.from({ length }, (_, index) => {
    const day = first.add(index, "day");
    return { day, scans: scansOn.get(day.format("YYYY-MM-DD")) ?? 0 };
  });
}

/** The chart's points, and what a screen reader says in their place. */
export function dailyScansChart(sent: DailyScans[]) {
  const { graphHint, graphHint1, graphHint2 } = AccessibilityConstants.HTB;
  const days = everyDay(sent);
  const spokenDays = days.flatMap(({ day, scans }) => (scans > 0 ? [graphHint1, day.date(), graphHint2, scans] : []));
  return {
    points: days.map(({ day, scans }) => ({ x: day.format("MMM[\n]D"), y: scans })),
    summary: [graphHint, ...spokenDays].join(" "),
  };
}
