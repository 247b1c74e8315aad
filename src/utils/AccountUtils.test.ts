/*
 * Checks how account data in the stores steers region, cancellation, service changes and language,
 * and which ids the device gives on each platform. The tests write to shared stores and to a fake
 * device, then ask the utilities. The device is reset before each test, but within a test the
 * steps build on each other, so their order matters.
 */
import { I18nService } from "@/i18n/I18nService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { os } from "@/platform/os";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { type AccountInformation, defaultUserServices } from "@/stores/accountRecords";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { AccountUtils } from "./AccountUtils";
import { DeviceUtils } from "./DeviceUtils";

beforeEach(() => device.reset());

test("a language changes only where the partner offers one, a country only where the partner serves it", () => {
  // With both switches off, "French" is ignored and the country CA gives way to the United States.
  Object.assign(AccountStore, { isTranslateAvailable: false, isSupportInternational: false, country: "CA" });
  AccountUtils.setRegionBasedOnLanguage("French");
  expect(MessageConstants.Common.cancel).toBe("Cancel");
  AccountUtils.setRegionBasedOnCountry();
  expect(I18nService.getSelectedRegion()).toBe("en_US");
  Object.assign(AccountStore, { isTranslateAvailable: true, isSupportInternational: true });
  AccountUtils.setRegionBasedOnCountry();
  expect(I18nService.getSelectedRegion()).toBe("ca");
  AccountUtils.setRegionBasedOnLanguage("French");
  expect(MessageConstants.Common.cancel).toBe("Annuler");
});

test("a second-brand account is cancelled from the minute of its date on", async () => {
  // Months count from 0 here: this is 5 March 2024, 9:30 local time.
  device.clock.now = () => new Date(2024, 2, 5, 9, 30).getTime();
  const isCancelled = async (date: string) => {
    await AccountStore.bwdCancellationDate.set(date);
    return AccountUtils.checkIsBWDCancelFlow();
  };
  expect(await isCancelled("3/5/2024 09:29")).toBe(false); // no second-brand account
  await AccountStore.isBWDUser.set(true);
  // The minute of the date itself counts as reached; 09:31 is still ahead.
  expect(await isCancelled("3/5/2024 09:30")).toBe(true);
  expect(await isCancelled("3/5/2024 09:31")).toBe(false);
  expect(await isCancelled("12/31/2023 11:59")).toBe(true);
  expect(await isCancelled("")).toBe(false);
});

test("a changed list of services is noticed, and every fetch is told to who watches the phone scan", async () => {
  const notices: boolean[] = [];
  const fetch = async (previous: typeof defaultUserServices | null) => {
    // The flag flips at each fetch, so only a comparison with its earlier value shows that a
    // notice went out.
    const before = HtgScanStore.scanUpdates.isServiceUpdated;
    await AccountUtils.requiredStepsForServiceInfo(previous);
    notices.push(HtgScanStore.scanUpdates.isServiceUpdated !== before);
    return AccountStore.IsServiceChanged;
  };
  expect(await fetch(defaultUserServices)).toBe(false);
  expect(await fetch({ ...defaultUserServices, hasVpn: true })).toBe(true);
  // Without an earlier list there is nothing to compare, so no change is reported.
  expect(await fetch(null)).toBe(false);
  expect(notices).toEqual([true, true, true]);
});

test("requests name the account's language, English while none is known", async () => {
  // An id of 0 is kept, as only a missing one falls back to English, "1".
  expect(await AccountUtils.getLanguageIdForMobile()).toBe("0");
  await AccountStore.accountInfo.set({ _unifiedAccountInfo: {} } as AccountInformation);
  expect(await AccountUtils.getLanguageIdForMobile()).toBe("1");
});

test("the back end knows the device by two names", async () => {
  device.deviceInfo.getUniqueId = async () => "0123456789abcdef";
  const isIos = os === "ios";
  // Android's 16 digits are filled up with zeros to 32 and split 8-4-4-4-12; iOS passes its id on
  // unchanged.
  expect(await DeviceUtils.createUUID()).toBe(isIos ? "0123456789abcdef" : "01234567-89ab-cdef-0000-000000000000");
  expect(await DeviceUtils.getDeviceVendorId()).toBe(isIos ? "0123456789abcdef" : "android-vendor-0123456789");
  device.VPNModule.generateDeviceID = () => Promise.reject(new Error("not linked"));
  // Only Android depends on the native module, so only there does its failure leave an empty id
  // and a telemetry record.
  expect(await DeviceUtils.getDeviceVendorId()).toBe(isIos ? "0123456789abcdef" : "");
  expect(telemetry.errors).toEqual(isIos ? [] : ["Generate DeviceId"]);
});
