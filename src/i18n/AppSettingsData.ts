/*
 * Builds the three rows of the app settings: face recognition, Wi-Fi scan and mobile PIN. The
 * texts are read inside the function given to localisedTable rather than when the module loads, so
 * they can follow the language.
 */
import { localisedTable } from "./localisedTable";
import { MessageConstants } from "./MessageConstants";

export interface AppSettingsRow {
  key: number;
  title: string;
  /** The biometric row's has "%@" where the sensor's kind belongs. */
  description: string;
  subTitle: string;
}

export const AppSettingsData = localisedTable(() => {
  const { Biometric } = MessageConstants;
  // The tuple type fixes the length at three, so rows 0 to 2 can be read without a check for
  // undefined. A fourth row needs a wider type as well.
  const appSettingsData: [AppSettingsRow, AppSettingsRow, AppSettingsRow] = [
    { key: 0, title: Biometric.faceId, description: Biometric.biometricDescription, subTitle: Biometric.enable },
    { key: 1, title: Biometric.wifiScan, description: Biometric.wifiScanDescription, subTitle: Biometric.enableWifi },
    {
      key: 2,
      title: Biometric.mobilePin,
      description: Biometric.mobilePinDescription,
      subTitle: Biometric.resetMobilePin,
    },
  ];
  return { appSettingsData };
});
