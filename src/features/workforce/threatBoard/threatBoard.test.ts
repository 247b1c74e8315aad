/*
 * Checks the sorting and chart rules directly, and the two logic hooks against a stubbed gateway.
 * Before each test a business account signs in, the clock stands at the end of March 2024 and the
 * gateway gets a full set of answers. A test then replaces just the answers it is about, renders
 * the hook and looks at its state and at the requests that went out.
 */
import type { ScannedDevice } from "@/api/HandsetThreatBoardApi";
import { clock } from "@/platform/clock";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { signInAfresh } from "@/test/signedInAccount";
import { dailyScansChart, deviceOrders, type Period, sortDevices } from "./boardRules";
import { useDeviceDetailsLogic } from "./useDeviceDetailsLogic";
import { useThreatBoardLogic } from "./useThreatBoardLogic";

/**
 * The name doubles as the device id and the user as the member id, so a device can be told by its
 * name alone.
 */
const phoneOf = (DeviceName: string, DeviceUser: string, risks: number, lastScan: string): ScannedDevice => ({
  DeviceId: DeviceName,
  ChildIronvaleID: DeviceUser,
  totalScans: 1,
  DeviceName,
  DeviceUser,
  risks,
  lastScan,
});
/**
 * Each value catches a naive comparison: 10 risks would come before 2 as text, "iPhone" and "ben"
 * would follow the capitals, "É" would land after "Z", and 12:30 AM is earlier than 11:00 AM. The
 * Pixel has no scan time and must come last by time.
 */
const devices = [
  phoneOf("Pixel", "Zoe", 10, ""),
  phoneOf("iPhone", "Émile", 2, "03/05/2024 11:00 AM"),
  phoneOf("Tablet", "Ada", 0, "03/05/2024 01:00 PM"),
  phoneOf("Galaxy", "ben", 3, "03/05/2024 12:30 AM"),
];
/**
 * With 4 scans here, `hasNoScans` is false unless a test changes the answers.
 */
const summary = { devices: { value: 4 }, scans: { value: 4 }, risks: { value: 15 } };

beforeEach(async () => {
  await signInAfresh("corvaneBusiness");
  // Month 2 is March. On the 31st, a step to February that kept the day would run over into March.
  jest.spyOn(clock, "now").mockReturnValue(new Date(2024, 2, 31).getTime());
  gateway.answers({
    ChildHandsetThreatBoardSummary: summary,
    ChildDailyScans: [],
    ChildTopRisks: [],
    ChildList: devices,
  });
});

test("devices are sorted as people read names, numbers and times", () => {
  expect(deviceOrders.map((order) => sortDevices(devices, order).map(({ DeviceName }) => DeviceName))).toEqual([
    ["Galaxy", "iPhone", "Pixel", "Tablet"],
    ["Tablet", "Galaxy", "iPhone", "Pixel"],
    ["Pixel", "Galaxy", "iPhone", "Tablet"],
    ["Tablet", "iPhone", "Galaxy", "Pixel"],
  ]);
});

// The days are sent in the wrong order on purpose; the chart has to sort them before it fills the
// gap on the 10th.
test("the chart draws the days between the scans too, and speaks only of those with scans", () => {
  const { points, summary: spoken } = dailyScansChart([
    { scanDate: "2024-03-11", scans: 1, risks: 0 },
    { scanDate: "2024-03-09", scans: 2, risks: 0 },
  ]);
  expect(points.map(({ y }) => y)).toEqual([2, 0, 1]);
  expect(dailyScansChart([]).points).toEqual([]);
  expect(spoken).toBe(
    "daily scans chart, Graph Data:  for day:  9  Scan completed is:  2  for day:  11  Scan completed is:  1",
  );
});

test("a late answer for a month that is no longer chosen is dropped", async () => {
  const screen = await renderLogic(useThreatBoardLogic);
  expect(screen.logic.years).toEqual([2024, 2023, 2022]);
  // A placeholder until the request for February is made; then it holds the function that settles
  // that request, so the test decides when the answer arrives.
  let answerFebruary = (_devices: ScannedDevice[]) => {};
  gateway.answers({ ChildList: () => new Promise((answer) => (answerFebruary = answer)) });
  await screen.act((logic) => logic.handleMonthChoice(1));
  // March's devices must be gone at once, even though February has not answered yet.
  expect(screen.logic.sortedDevices).toEqual([]);
  gateway.answers({ ChildList: devices.slice(0, 1) });
  // The month stays at February, so this asks for February 2023 and gets one device. The four
  // devices of February 2024 arrive after it and must not replace that one.
  await screen.act((logic) => logic.handleYearChoice(2023));
  await screen.act(() => answerFebruary(devices));
  expect(screen.logic.sortedDevices).toEqual(devices.slice(0, 1));
  expect(gateway.requests("ChildList")).toEqual([
    { StartDate: "2024-03-01", EndDate: "2024-03-31" },
    { StartDate: "2024-02-01", EndDate: "2024-02-29" },
    { StartDate: "2023-02-01", EndDate: "2023-02-28" },
  ]);
});

const blocks = ["summary", "days", "topRisks", "devices"] as const;
test.each([
  ["ChildHandsetThreatBoardSummary", "summary", "Get Widget Info"],
  ["ChildDailyScans", "days", "Get Child Daily Scans"],
  ["ChildTopRisks", "topRisks", "Get Top Risks"],
  ["ChildList", "devices", "Get Employee Scan Devices"],
] as const)("an empty answer of %s fails its own block alone, which can be tried again", async (...given) => {
  const [route, block, label] = given;
  gateway.answers({ [route]: {} });
  const screen = await renderLogic(useThreatBoardLogic);
  const { logic } = screen;
  expect(blocks.filter((name) => logic[name].hasFailed)).toEqual([block]);
  // An empty list is content too, so the blocks for days and risks count here although their
  // answers are [].
  expect(blocks.filter((name) => logic[name].content)).toHaveLength(3);
  // When the summary itself fails, the 4 devices still tell that there were scans.
  expect(logic.hasNoScans).toBe(false);
  expect(device.telemetry.errors).toEqual([`${label} from Handset Threat Board Page.`]);
  // The retry sends the second request for this route; the first came from rendering.
  await screen.act(() => logic[block].retry());
  expect(gateway.requests(route)).toHaveLength(2);
});

// Without its list of scans the answer has to count as an error, or the page would claim that the
// device was never scanned.
test("an empty answer doesn't pass for a device without scans", async () => {
  gateway.answers({ GetDeviceDetails: {} });
  const params = { period: ["2024-03-01", "2024-03-31"] as Period, deviceId: "Pixel", memberId: "7" };
  const { logic } = await renderLogic(useDeviceDetailsLogic, { route: { params } });
  expect(logic.deviceDetailsState.hasError).toBe(true);
});
