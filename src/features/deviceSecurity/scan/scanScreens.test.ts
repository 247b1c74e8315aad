import dayjs from "dayjs";
import { useMobileDeviceApi } from "@/api/useMobileDeviceApi";
import { I18nService } from "@/i18n/I18nService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import type { MobileScanRecord } from "@/stores/mobileScan";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { AccountUtils } from "@/utils/AccountUtils";
import { getScanDateToDisplay } from "./getScanDateToDisplay";
import { saveScan } from "./saveScan";
import { useDetailScanLogic } from "./useDetailScanLogic";
import { useHtgScanAlertLogic } from "./useHtgScanAlertLogic";
import { useHtgScanLandingLogic } from "./useHtgScanLandingLogic";
import { useLatestScanLogic } from "./useLatestScanLogic";
import { usePastScanLogic } from "./usePastScanLogic";

const record = (scanElement: string) => ({ scanElement, scanValue: 0 }) as MobileScanRecord;
const older = { scanDate: "01/15/2024 09:05:00 PM", mobileScanResultResponse: [record("malware.any")] };
const storeAccount = (displayName: string) =>
  AccountStore.accountInfo.set({ _unifiedAccountInfo: { _languagePreference: { displayName } } } as never);

beforeEach(async () => {
  device.reset();
  await HtgScanStore.clear();
});

test.each([
  ["01/15/2024 09:05:00 PM", "2024-01-16T02:05:00Z"],
  ["07/15/2024 09:05:00 PM", "2024-07-16T01:05:00Z"],
  ["07/15/2024 12:10:09 AM", "2024-07-15T04:10:09Z"],
  ["03/10/2024 03:30:00 AM", "2024-03-10T07:30:00Z"], // just after the clocks went forward
  ["11/03/2024 12:30:00 PM", "2024-11-03T17:30:00Z"],
])("New York's %s is shown by the phone's clock", (scanDate, instant) => {
  const pattern = `${MessageConstants.Validation.dateFormat} hh:mm:ss A`;
  expect(getScanDateToDisplay(scanDate)).toBe(dayjs(instant).format(pattern));
});

test.each([
  ["fails", () => Promise.reject(new Error("down")), true, ["Load Mobile Scan Result on Latest Scan Page."]],
  ["is empty", {}, false, []],
])("a history that %s takes the place of the scans in both tabs", async (_case, answer, hasError, errors) => {
  gateway.answers({ GetMobileScanResult: { mobileScanDetailsResponse: [older, { ...older }] } });
  const latest = await renderLogic(useLatestScanLogic);
  const past = await renderLogic(usePastScanLogic);
  expect(past.logic.pastScanState.MobileScanDetails).toEqual([older]);
  gateway.answers({ GetMobileScanResult: answer });
  for (const { navigation } of [latest, past]) {
    await navigation.blur();
    await navigation.focus();
  }
  expect(latest.logic.latestScanState).toMatchObject(hasError ? { hasError } : { hasError, htgDetails: [] });
  expect(past.logic.pastScanState).toMatchObject(hasError ? { hasError } : { hasError, MobileScanDetails: [] });
  expect(telemetry.errors).toEqual(errors);
});

test("a scan that ends replaces the latest one, also before a late answer, but never a past one", async () => {
  let answer = (_history: object) => {};
  gateway.answers({ GetMobileScanResult: () => new Promise((resolve) => (answer = resolve)) });
  const latest = await renderLogic(useLatestScanLogic);
  const past = await renderLogic(useLatestScanLogic, { route: { params: { selectedScan: older } } });
  await latest.act(() => HtgScanStore.setCurrentRisks([record("os.rooted")]));
  await latest.act(() => answer({ mobileScanDetailsResponse: [older] }));
  expect(latest.logic.latestScanState).toMatchObject({ finishedLoading: true, htgDetails: [record("os.rooted")] });
  expect(past.logic.latestScanState.htgDetails).toEqual(older.mobileScanResultResponse);
  expect(gateway.requests("GetMobileScanResult")).toHaveLength(1);
});

test("the tabs show the last whole scan and the others, and a result that isn't saved as the latest", async () => {
  const wifiWatch = { scanDate: "01/16/2024 08:00:00 AM", mobileScanResultResponse: [record("network.wifi")] };
  const oldest = { ...older, scanDate: "01/02/2024 09:05:00 PM" };
  gateway.answers({ GetMobileScanResult: { mobileScanDetailsResponse: [wifiWatch, older, oldest] } });
  const latest = await renderLogic(useLatestScanLogic);
  const past = await renderLogic(usePastScanLogic);
  const shown = () => [latest.logic.latestScanState.htgDetails, past.logic.pastScanState.MobileScanDetails];
  expect(shown()).toEqual([older.mobileScanResultResponse, [wifiWatch, oldest]]);
  await latest.act(() => HtgScanStore.setCurrentRisks([record("os.rooted")]));
  await latest.navigation.focus();
  expect(shown()).toEqual([[record("os.rooted")], [wifiWatch, older, oldest]]);
});

test("a scan that is saved only after the next one has ended stands among the past ones at once", async () => {
  const history = [older];
  const saves: ((answer: object) => void)[] = [];
  gateway.answers({
    GetMobileScanResult: () => ({ mobileScanDetailsResponse: history }),
    SaveMobileScanData: () => new Promise((resolve) => saves.push(resolve)),
  });
  const past = await renderLogic(() => ({ ...usePastScanLogic(), api: useMobileDeviceApi() }));
  const first = [record("os.rooted")];
  for (const records of [first, [record("malware.any")]]) {
    await past.act(() => HtgScanStore.setCurrentRisks(records));
    await past.act(({ api }) => void saveScan(api, records));
  }
  const saved = { ...older, mobileScanResultResponse: first };
  history.unshift(saved);
  await past.act(() => saves[0]?.({}));
  expect(past.logic.pastScanState.MobileScanDetails).toEqual([saved, older]);
});

test("details without a partner have no text link, and storage that can't be read shows the error", async () => {
  const route = { params: { scanDetail: record("os.rooted") } };
  const screen = await renderLogic(useDetailScanLogic, { route });
  expect(screen.logic.detailScanState).toMatchObject({ hasError: false, showContactSMS: false, contactEmail: "" });
  jest.spyOn(AccountStore.accountInfo, "get").mockRejectedValue(new Error("storage"));
  expect((await renderLogic(useDetailScanLogic, { route })).logic.detailScanState.hasError).toBe(true);
  expect(telemetry.errors).toContain("Load Detail Scan Page Data.");
});

test.each([
  ["English", 2, false],
  ["French", 1, false],
  ["French", 2, true],
])("the popup of an account in %s with a title of %i lines is higher: %s", async (language, lines, isHigher) => {
  await storeAccount(language);
  const screen = await renderLogic(useHtgScanAlertLogic);
  await screen.act((logic) => logic.setTitleLines(lines));
  expect(screen.logic.changeHeightOfDialog).toBe(isHigher);
});

test("on focus the landing page follows a new language", async () => {
  const screen = await renderLogic(useHtgScanLandingLogic);
  await screen.navigation.blur();
  I18nService.setRegionBasedOnLanguage("French");
  await screen.act(() => AccountUtils.reInitializeData());
  HtgScanStore.isHtgScanTabNeedsToReload = true;
  await screen.navigation.focus();
  expect(screen.logic.sceneRoute[0]?.value).toMatch(/^Derni/);
});
