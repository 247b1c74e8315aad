/*
 * Runs the logic of one or two headers against a faked gateway and the real stores. What the
 * headers share is the store: the first answer goes there, and each header draws its icon from it.
 * The tests count the requests and reorder answers and scans to see which of them wins.
 */
import { AccountStore } from "@/stores/AccountStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import type { MobileScanRecord } from "@/stores/mobileScan";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { useScreenHeaderLogic } from "./useScreenHeaderLogic";

/**
 * One scan with a record for each value: `scanOf(0, 1)` holds a risk in its second record,
 * `scanOf()` is a scan without records.
 */
const scanOf = (...values: number[]) => ({
  mobileScanDetailsResponse: [{ mobileScanResultResponse: values.map((scanValue) => ({ scanValue })) }],
});
const asked = () => gateway.requests("GetMobileScanResult").length;

async function hasPhoneScan(showHTG: boolean) {
  await AccountStore.serviceSections.set({ ...(await AccountStore.serviceSections.get()), showHTG });
}

// These flags outlive a test: a request flag left at true would keep the next test's headers from
// asking.
beforeEach(async () => {
  AccountStore.isMobileScanApiCalled = false;
  HtgScanStore.scanUpdates.isSuccess = false;
  await HtgScanStore.clear();
  await hasPhoneScan(true);
});

test("the headers of all tabs show the scan that the first of them has asked for", async () => {
  gateway.answers({ GetMobileScanResult: scanOf(0, 0) });
  const home = await renderLogic(useScreenHeaderLogic);
  const vault = await renderLogic(useScreenHeaderLogic);
  expect([home, vault].map(({ logic }) => logic.headerState)).toEqual(
    Array(2).fill({ isScanAvailable: true, isScanSuccess: true }),
  );
  // The first answer has set `isMobileScanApiCalled`, so the second header goes by the store.
  expect(asked()).toBe(1);

  const risk = { scanElement: "os.rooted", scanValue: 1 } as MobileScanRecord;
  await home.act(() => HtgScanStore.setCurrentRisks([risk]));
  expect([home, vault].map(({ logic }) => logic.headerState.isScanSuccess)).toEqual([false, false]);
});

test.each([
  { scan: scanOf(0, 1), state: { isScanAvailable: true, isScanSuccess: false } },
  { scan: scanOf(), state: { isScanAvailable: false, isScanSuccess: false } },
  { scan: { mobileScanDetailsResponse: [] }, state: { isScanAvailable: false, isScanSuccess: false } },
])("of the answer $scan every header shows $state", async ({ scan, state }) => {
  gateway.answers({ GetMobileScanResult: scan });
  const headers = [await renderLogic(useScreenHeaderLogic), await renderLogic(useScreenHeaderLogic)];
  expect(headers.map(({ logic }) => logic.headerState)).toEqual([state, state]);
});

test("an answer that a scan has overtaken doesn't hide the scan's risk", async () => {
  // Holds the request's `resolve` once it is made, so that the test decides when the answer
  // arrives.
  let answer = (_history: object) => {};
  gateway.answers({ GetMobileScanResult: () => new Promise((resolve) => (answer = resolve)) });
  const screen = await renderLogic(useScreenHeaderLogic);
  await screen.act(() =>
    HtgScanStore.setCurrentRisks([{ scanElement: "os.rooted", scanValue: 1 } as MobileScanRecord]),
  );
  // A lone 0 would mean success, but the store knows a newer scan by now and the answer is
  // dropped.
  await screen.act(() => answer(scanOf(0)));
  expect(screen.logic.headerState).toEqual({ isScanAvailable: true, isScanSuccess: false });
});

test("a request that failed is made again with the next change of the services", async () => {
  // With no answer prepared the request fails before the flag is set, which leaves the way open
  // for another.
  const screen = await renderLogic(useScreenHeaderLogic);
  expect(screen.logic.headerState).toMatchObject({ isScanAvailable: false });
  gateway.answers({ GetMobileScanResult: scanOf(0) });
  // Only the change counts, not the value: flipping it runs the initial load again.
  await screen.act(() => {
    HtgScanStore.scanUpdates.isServiceUpdated = !HtgScanStore.scanUpdates.isServiceUpdated;
  });
  expect(screen.logic.headerState).toEqual({ isScanAvailable: true, isScanSuccess: true });
});

test("without the phone scan there is neither an icon nor a request", async () => {
  await hasPhoneScan(false);
  expect((await renderLogic(useScreenHeaderLogic)).logic.headerState.isScanAvailable).toBe(false);
  expect(asked()).toBe(0);
});
