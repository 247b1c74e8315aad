import type { RiskItem } from "@/stores/mobileScan";

/** A check that the app makes itself, in the form of the risk library's. */
export const ownCheck = (itemName: string, isGood: boolean, lastCalculated: string, additionalData = ""): RiskItem => ({
  initialized: true,
  itemName,
  itemValue: isGood ? 0 : 1000,
  itemValueTag: 0,
  lastCalculated,
  additionalData,
});

export interface WifiNetwork {
  ssid?: string;
  isWifiEnabled?: boolean;
  isWifiSecured?: boolean;
}

export const wifiCheck = ({ ssid, isWifiEnabled, isWifiSecured = false }: WifiNetwork, lastCalculated = "") =>
  ownCheck("network.wifi", isWifiSecured, lastCalculated, ssid || (isWifiEnabled ? "" : "status: OFF"));
