import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { clock } from "@/platform/clock";
import { deviceInfo } from "@/platform/deviceInfo";
import { os } from "@/platform/os";
import { AccountStore } from "@/stores/AccountStore";
import { GlobalStore } from "@/stores/GlobalStore";
import type { MobileScanRecord } from "@/stores/mobileScan";
import { DeviceUtils } from "@/utils/DeviceUtils";
import type { GatewayClient } from "./Api";
import { useGatewayApi } from "./useApiClient";

export interface MobileScanHistoryEntry {
  /** "MM/DD/YYYY hh:mm:ss A" in New York. */
  scanDate: string;
  mobileScanResultResponse: MobileScanRecord[];
}

const platform = () => (os === "ios" ? "IOS" : "ANDROID");

/** The background watch of the Wi-Fi saves scans of its own, which say nothing of the rest of the phone. */
const isWhole = ({ mobileScanResultResponse: records }: MobileScanHistoryEntry) =>
  records?.some(({ scanElement }) => scanElement !== "network.wifi");

/** Of a history whose latest scan stands first. */
export const latestScanIn = (history: MobileScanHistoryEntry[]) => history.find(isWhole) ?? history[0];

/** What the back end keeps about the phone. */
export class MobileDeviceApi {
  constructor(private readonly client: GatewayClient) {}

  /** Done when the phone's data are read; nobody waits for the answer. */
  saveDeviceInfo = async () => {
    const body = {
      ApplicationGuid: await DeviceUtils.createUUID(),
      ApplicationName: ConfigService.appName(),
      DeviceType: `${platform()}: ${deviceInfo.getModel()}`,
      DeviceName: (await deviceInfo.getDeviceName()).slice(0, 50),
      ApplicationVersion: deviceInfo.getVersion(),
      DeviceToken: GlobalStore.fcmToken, // on iOS an APNs token, which FCM doesn't take: `DeviceType` tells which
      OSVersion: deviceInfo.getSystemVersion(),
      LastLoginDate: new Date(clock.now()).toISOString(),
      DeviceVendorId: await DeviceUtils.getDeviceVendorId(),
    };
    this.client.postInBackground({ endpoint: "corvane:api/mobDevice/SaveDeviceInformation", body });
  };

  /** The latest scan first. */
  getMobileScanResult = async () => {
    const account = await AccountStore.accountInfo.get();
    const Language = account?._unifiedAccountInfo?._languagePreference?.code || AppConstants.language.english.code;
    const endpoint = "corvane:api/mobDevice/GetMobileScanResult";
    const body = { DeviceType: platform(), Language };
    return this.client.internalPost<{ mobileScanDetailsResponse?: MobileScanHistoryEntry[] | null }>({
      endpoint,
      body,
    });
  };

  saveMobileScanData = async (mobileScanDataRequest: MobileScanRecord[]) => {
    const body = {
      deviceType: platform(),
      mobileScanDataRequest,
      latitude: 0,
      longitude: 0,
      iPAddress: await deviceInfo.getIpAddress().catch(() => ""),
      deviceID: await deviceInfo.getUniqueId(),
    };
    return this.client.internalPost<object>({ endpoint: "corvane:api/mobDevice/SaveMobileScanData", body });
  };

  /** The second brand's alerts reach the phone by this token: FCM's on Android, but APNs' on iOS. */
  saveDeviceTokenForBWD = () => {
    const endpoint = "corvane:api/communication/Post-MobileBWDUser-AlertSettings";
    const body = { "alert-type": "PUSH", value: GlobalStore.fcmToken };
    return this.client.internalPost<unknown>({ endpoint, body });
  };
}

export const useMobileDeviceApi = () => useGatewayApi(MobileDeviceApi);
