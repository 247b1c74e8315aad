/*
 * Feeds made-up scan results to the store and checks when they raise the popup, what the switches
 * of an e-mail silence and what a failed scan leaves alone. Names and values become records, go
 * through `setCurrentRisks`, and the flag is read back. The store keeps its last non-empty result
 * from call to call, so the order of calls within a test matters.
 */
import { os } from "@/platform/os";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "./AccountStore";
import { defaultAccountInformation, defaultServiceSections } from "./accountRecords";
import { HtgScanStore } from "./HtgScanStore";
import { type MobileScanRecord, toMobileScanRecord } from "./mobileScan";

const item = (itemName: string, itemValue: number) => ({
  initialized: true,
  itemName,
  itemValue,
  itemValueTag: 0,
  lastCalculated: "now",
  additionalData: "",
});
const result = (values: Record<string, number>) =>
  Object.entries(values)
    .map(([name, value]) => toMobileScanRecord(item(name, value)))
    .filter((record): record is MobileScanRecord => record !== undefined);

/** Whether the popup shows for a result. As the screens do, it then lowers the flag. */
const isShownFor = async (values: Record<string, number>) => {
  await HtgScanStore.setCurrentRisks(result(values));
  const isShown = HtgScanStore.showHtgScanPopup;
  // Left up once the PIN check is done, the flag would keep the store from comparing results, and
  // the next call would report true whatever came.
  HtgScanStore.showHtgScanPopup = false;
  return isShown;
};

const signInAs = (email: string) =>
  AccountStore.accountInfo.set({
    ...defaultAccountInformation,
    _unifiedAccountInfo: { ...defaultAccountInformation._unifiedAccountInfo, email },
  });

// The account and `showHTG` come before the switches, because without them
// `setHtgScanNotifications` writes nothing. The entries are cleared first, since an e-mail that
// already has one keeps it as it is.
beforeEach(async () => {
  await signInAs("nora@household.example");
  await AccountStore.serviceSections.set({ ...defaultServiceSections, showHTG: true });
  await HtgScanStore.htgScanNotificationArray.clear();
  await HtgScanStore.setHtgScanNotifications();
  HtgScanStore.showHtgScanPopup = true;
  HtgScanStore.isCheckPin = true;
});

test("a record has the texts of its value and of its platform", () => {
  expect(toMobileScanRecord(item("", 0))).toBeUndefined();
  expect(toMobileScanRecord(item("malware.any", 0))).toMatchObject({
    scanName: os === "ios" ? "Financial Malware Scan" : "Malware Scan",
    scanHeader: os === "ios" ? "No Financial Malware Found" : "No Device Malware Found",
    deviceType: os === "ios" ? "IOS" : "ANDROID",
  });
  expect(toMobileScanRecord(item("os.ver_up_to_date", 1000))).toMatchObject({
    scanName: "Operating System Current",
    scanHeader: os === "ios" ? "iOS Update Found" : "Android is outdated",
  });
  expect(toMobileScanRecord(item("os.rooted.hiders", 1))?.scanHeader).toBe("Rooted Device Found");
});

test("after a PIN check only a risk shows the popup, later only a change", async () => {
  expect(await isShownFor({ "os.rooted": 0 })).toBe(false);
  expect(await isShownFor({ "os.rooted": 0, "network.wifi": 1000 })).toBe(true);
  expect(await isShownFor({ "os.rooted": 1000, "network.wifi": 1000 })).toBe(true);
  expect(await isShownFor({ "os.rooted": 1000, "network.wifi": 1000 })).toBe(false);
  // Going from 1000 to 0 is a change too, so a risk that has gone shows the popup. In the next
  // call `malware.any` is new with 0, which isn't a risk and stays silent.
  expect(await isShownFor({ "os.rooted": 0 })).toBe(true);
  expect(await isShownFor({ "os.rooted": 0, "malware.any": 0 })).toBe(false);
  await HtgScanStore.clear();
  // `clear` raises the flag but leaves `isCheckPin` false, so the decision changes nothing and
  // even a good result shows.
  expect(await isShownFor({ "os.rooted": 0 })).toBe(true);
});

test("after a new PIN a good result shows the popup too", async () => {
  HtgScanStore.setIsCheckPin(false);
  expect(await isShownFor({ "os.rooted": 0 })).toBe(true);
});

test("a switched-off element is silent, for the user who switched it off", async () => {
  await HtgScanStore.setHtgScanNotificationOnToggle(false, "os.rooted");
  // A new entry has no switch for `virtual.env`; switching it off adds one.
  await HtgScanStore.setHtgScanNotificationOnToggle(false, "virtual.env");
  expect(await isShownFor({ "os.rooted": 1000, "virtual.env": 1000 })).toBe(false);
  await HtgScanStore.clear();
  // Without this the raised flag would simply stay up, and the switches wouldn't be consulted.
  HtgScanStore.isCheckPin = true;
  expect(await isShownFor({ "os.rooted": 1000, "network.wifi": 1000 })).toBe(true);

  const isOn = () => HtgScanStore.getHtgScanTypeNotificationFlagWithEmail("virtual.env");
  expect(await isOn()).toBe(false);
  // E-mails are compared exactly, so the capital letter makes this another user, one without an
  // entry.
  await signInAs("Nora@household.example");
  expect(await isOn()).toBe(true);
  await HtgScanStore.setHtgScanNotificationOnToggle(false, "virtual.env");
  expect(await isOn()).toBe(true); // no entry yet
});

test("a failed scan leaves the popup to the next one", async () => {
  await HtgScanStore.setCurrentRisks([]);
  expect(HtgScanStore).toMatchObject({ currentRisks: [], showHtgScanPopup: true, isCheckPin: true });
  expect(await isShownFor({ "os.rooted": 1000 })).toBe(true);
  // The empty result doesn't replace the one kept for comparison: next 1000 meets 1000, then 0
  // meets 1000.
  await HtgScanStore.setCurrentRisks([]);
  expect(await isShownFor({ "os.rooted": 1000 })).toBe(false);
  expect(await isShownFor({ "os.rooted": 0 })).toBe(true);
});

test("switches that can't be read count as on, and the failure is recorded", async () => {
  jest.spyOn(HtgScanStore.htgScanNotificationArray, "get").mockRejectedValue(new Error("damaged"));
  expect(await HtgScanStore.getHtgScanTypeNotificationFlagWithEmail("os.rooted")).toBe(true);
  await HtgScanStore.setHtgScanNotifications();
  expect(telemetry.errors).toEqual(["Get HtgScan Notification Flags", "Set Default HtgScan Notifications"]);
});
