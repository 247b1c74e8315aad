import type { AlertPreferenceSaveEntry, AlertPreferenceSetting, AlertPreferenceType } from "@/api/useTransactionsApi";
import { AppConstants } from "@/config/AppConstants";

/** How the back end writes a setting's `active` and `off`. */
export const { alertPref1Value: yes, alertPref0Value: no } = AppConstants.transactions;

export type NamedSetting = AlertPreferenceSetting & AlertPreferenceType;

/** One type of alert: its setting for all accounts, whose `active` says that this one limit applies, and the others. */
export type AlertPreferenceItem = NamedSetting & { specificAccountsData: NamedSetting[] };

export interface AlertPreferencesDataSet {
  getAccountData: AlertPreferenceItem[];
  /** Of all types: each save sends the whole list. */
  saveAccountData: AlertPreferenceSaveEntry[];
}

const emptySetting: NamedSetting = {
  "setting-id": "",
  "setting-type": "",
  "setting-name": "",
  "setting-value": "",
  "monitor-id": "",
  "monitor-name": "",
  "monitor-nickname": "",
  active: "",
  off: "",
  "account-details": {},
};

const isGlobal = (setting: NamedSetting) => setting["monitor-name"] === AppConstants.transactions.globalMonitorName;

const getSaveAlertPreferenceObject = (setting: AlertPreferenceSetting): AlertPreferenceSaveEntry => ({
  "alert-setting-id": setting["setting-id"],
  active: setting.active,
  value: Number(setting["setting-value"]),
  type: setting["setting-type"],
  "monitor-id": setting["monitor-id"],
});

/** In the order of the types. A setting without a type is left out. */
export function alertPreferencesDataSet(
  settings: AlertPreferenceSetting[],
  types: AlertPreferenceType[],
): AlertPreferencesDataSet {
  const settingsByType = types.map((type) =>
    settings
      .filter((setting) => setting["setting-type"] === type["setting-type"])
      .map((setting) => ({ ...setting, "setting-name": type["setting-name"] })),
  );
  return {
    getAccountData: settingsByType.map((ofType) => ({
      ...(ofType.filter(isGlobal).at(-1) ?? emptySetting),
      specificAccountsData: ofType.filter((setting) => !isGlobal(setting)),
    })),
    saveAccountData: settingsByType.flat().map(getSaveAlertPreferenceObject),
  };
}
