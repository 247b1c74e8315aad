/*
 * Handles events from the native Android watch of the Wi-Fi connection. Each event first passes a
 * check of whether the watch is still wanted; if not, the service is cancelled, otherwise the
 * event starts the alert, warns of an open network and sends a record, or logs a native error.
 * Either way the event service is then stopped, unless something threw before.
 */
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { Api, gatewayHost } from "@/api/Api";
import { MobileDeviceApi } from "@/api/useMobileDeviceApi";
import { VAZIdariz } from "@/platform/modules/VAZIdariz";
import { os } from "@/platform/os";
import { inBackground } from "@/screen/inBackground";
import { LocalNotificationService } from "@/services/LocalNotificationService";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { toMobileScanRecord } from "@/stores/mobileScan";
import { wifiCheck } from "./ownChecks";

/** What the native watch of the Wi-Fi connection reports. */
export interface WifiScanEvent {
  /**
   * The last member admits other names while editors still suggest the three known ones. A name
   * outside them matches no case and does nothing.
   */
  eventName: "StartAlert" | "createData" | "AndroidNativeError" | (string & {});
  SSID?: string;
  isWIFISecured?: boolean;
  isWifiEnabled?: boolean;
  error?: string;
}

/** Answers one event, also while no screen is open. */
export async function wifiScanTask(event: WifiScanEvent) {
  if (os === "ios") return;
  try {
    // Cancelling ends the watch itself, while the stop below follows a handled event as well.
    if (!(await isWatchWanted(event))) VAZIdariz.cancelService();
    else await handle(event);
    VAZIdariz.stopEventService();
  } catch (error) {
    // Nothing is thrown on to whoever started the task; the error ends here as a crash report.
    AnalyticsManager.recordErrorOnCrashReport(error, "headlesstask");
  }
}

/** Only the start asks for the feature and the switch: what is under way ends by itself. */
async function isWatchWanted({ eventName }: WifiScanEvent) {
  // The sign-in is asked for with every event, so a logout cancels the watch at its next report.
  if (!(await AuthenticationStore.getUserLoggedIn())) return false;
  if (eventName !== "StartAlert") return true;
  return (await HtgScanStore.isMobileScanPresent()) && (await AccountStore.wifiScanEnable.get());
}

async function handle(event: WifiScanEvent) {
  switch (event.eventName) {
    case "StartAlert":
      return VAZIdariz.startAlert();
    case "createData":
      // A missing value counts as not secured. The warning comes first and is awaited, so if it
      // fails no record is sent.
      if (!event.isWIFISecured) await warn(event.SSID);
      // Not awaited, so a slow back end doesn't delay the stop of the event service.
      return inBackground(createRiskObject(event));
    case "AndroidNativeError": {
      const error = new Error(event.error || "Exception Generated in Native Service.");
      return AnalyticsManager.recordErrorOnCrashReport(error, "AndroidNativeError");
    }
  }
}

const warn = (network?: string) =>
  LocalNotificationService.showNotification(
    1,
    network ? `Unsecured WiFi - ${network}` : "Unsecured WiFi",
    "Your connection is not secured",
    { isWIFIScanned: true },
  );

/** Sends the state of the network as a scan of one element. */
async function createRiskObject({ SSID, isWIFISecured, isWifiEnabled }: WifiScanEvent) {
  const record = toMobileScanRecord(wifiCheck({ ssid: SSID, isWifiEnabled, isWifiSecured: isWIFISecured }));
  // If the check yields no record, an empty list is sent. A failed request is dropped without a
  // trace.
  await new MobileDeviceApi(new Api(gatewayHost)).saveMobileScanData(record ? [record] : []).catch(() => {});
}
