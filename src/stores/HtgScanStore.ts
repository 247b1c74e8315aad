import { makeObservable, observable, observableRef } from "mobx";
import { telemetry } from "@/platform/telemetry";
import { CrashContexts } from "@/tables/CrashContexts";
import { AccountStore } from "./AccountStore";
import { isRisk, type MobileScanRecord } from "./mobileScan";
import { PersistedValue } from "./PersistedValue";

/** Whether a risk of an element may raise the popup. An element without a switch may. */
type Switches = Record<string, boolean>;

const newSwitches: Switches = {
  "os.passcode_alert": true,
  "os.rooted": true,
  "os.rooted.hiders": true,
  "malware.any": true,
  "os.ver_up_to_date": true,
  "network.wifi": true,
  "plat.android.apprestrict": true,
  "malware.sms_stealers": true,
  "device.emulator": true,
};

class Store {
  showHtgScanPopup = true;
  /** The latest result, empty after a scan that failed. */
  currentRisks: MobileScanRecord[] = [];
  /** The next result is the first one after a PIN check. */
  isCheckPin = true;
  isCurrentRiskSuccess = false;
  isScanCompleted = false;
  isHtgScanTabNeedsToReload = false;
  /** One entry for each e-mail that signed in on this device. */
  readonly htgScanNotificationArray = new PersistedValue<{ email: string; elements: Switches }[]>(
    "HtgScanNotification",
    [],
  );
  /** `isSuccess` says nothing until `isKnown`. Of the last three only the changes count. */
  readonly scanUpdates = observable({
    isKnown: false,
    isSuccess: false,
    /** There is a new result. */
    isUpdated: false,
    /** The back end's history has grown. */
    isSaved: false,
    isServiceUpdated: false,
  });
  /** The latest result that isn't empty, until the back end's history holds it. */
  unsavedRisks: MobileScanRecord[] = [];
  private lastResult: MobileScanRecord[] = [];

  constructor() {
    makeObservable(this, { unsavedRisks: observableRef });
  }

  /** A scan that found nothing out leaves the popup to the next one. */
  async setCurrentRisks(records: MobileScanRecord[]) {
    if (records.length > 0) await this.decidePopup(records);
    this.currentRisks = records;
    if (records.length === 0) return;
    this.unsavedRisks = records;
    const isGood = !records.some(isRisk);
    this.lastResult = records;
    this.isScanCompleted = true;
    this.isCurrentRiskSuccess = isGood;
    this.setLatestScan(isGood);
    this.scanUpdates.isUpdated = !this.scanUpdates.isUpdated;
  }

  noteSaved(records: MobileScanRecord[]) {
    if (this.unsavedRisks === records) this.unsavedRisks = [];
    this.scanUpdates.isSaved = !this.scanUpdates.isSaved;
  }

  setLatestScan(isSuccess: boolean) {
    this.scanUpdates.isSuccess = isSuccess;
    this.scanUpdates.isKnown = true;
  }

  /** The first result after a new PIN always shows, after a PIN check only a risk, and later only a change. */
  private async decidePopup(records: MobileScanRecord[]) {
    if (!this.showHtgScanPopup) {
      const changed = records.filter((record) => {
        const old = this.lastResult.find(({ scanElement }) => scanElement === record.scanElement);
        return old ? old.scanValue !== record.scanValue : isRisk(record);
      });
      this.showHtgScanPopup = await this.isAnySwitchedOn(changed);
    } else if (this.isCheckPin) {
      this.showHtgScanPopup = await this.isAnySwitchedOn(records.filter(isRisk));
      this.isCheckPin = false;
    }
  }

  private async isAnySwitchedOn(records: MobileScanRecord[]) {
    for (const { scanElement } of records) {
      if (await this.getHtgScanTypeNotificationFlagWithEmail(scanElement)) return true;
    }
    return false;
  }

  setIsCurrentRiskSuccess(isSuccess: boolean) {
    this.isCurrentRiskSuccess = isSuccess;
  }

  setIsScanCompleted(isCompleted: boolean) {
    this.isScanCompleted = isCompleted;
  }

  setIsCheckPin(isCheckPin: boolean) {
    this.isCheckPin = isCheckPin;
  }

  async isMobileScanPresent() {
    return (await AccountStore.serviceSections.get()).showHTG;
  }

  /** Gives the signed-in e-mail its switches. */
  async setHtgScanNotifications() {
    try {
      const { email, entries, own } = await this.readSwitches();
      if (email === undefined || own || !(await this.isMobileScanPresent())) return;
      await this.htgScanNotificationArray.set([...entries, { email, elements: newSwitches }]);
    } catch (error) {
      telemetry.recordError(error, CrashContexts.sideMenu.htgScanPage.setDefaultHtgScanNotifications);
    }
  }

  async setHtgScanNotificationOnToggle(isOn: boolean, element: string) {
    try {
      const { entries, own } = await this.readSwitches();
      if (!own) return;
      const toggled = { ...own, elements: { ...own.elements, [element]: isOn } };
      await this.htgScanNotificationArray.set(entries.map((entry) => (entry === own ? toggled : entry)));
    } catch (error) {
      telemetry.recordError(error, CrashContexts.sideMenu.htgScanPage.setHtgScanNotificationFlags);
    }
  }

  /** The switches follow the account to its new e-mail address. */
  async moveHtgScanNotifications(oldEmail: string, email: string) {
    const entries = await this.htgScanNotificationArray.get();
    const moved = entries.find((entry) => entry.email === oldEmail);
    if (!moved || oldEmail === email) return;
    const others = entries.filter((entry) => entry !== moved && entry.email !== email);
    await this.htgScanNotificationArray.set([...others, { ...moved, email }]);
  }

  async getHtgScanTypeNotificationFlagWithEmail(element: string) {
    try {
      const { own } = await this.readSwitches();
      return own?.elements[element] ?? true;
    } catch (error) {
      telemetry.recordError(error, CrashContexts.sideMenu.htgScanPage.getHtgScanNotificationFlags);
      return true;
    }
  }

  async clear() {
    this.scanUpdates.isKnown = false;
    this.showHtgScanPopup = true;
    this.isHtgScanTabNeedsToReload = false;
    this.unsavedRisks = [];
  }

  private async readSwitches() {
    const entries = await this.htgScanNotificationArray.get();
    const email = (await AccountStore.accountInfo.get())?._unifiedAccountInfo?.email;
    return { email, entries, own: entries.find((entry) => entry.email === email) };
  }
}

export const HtgScanStore = new Store();
