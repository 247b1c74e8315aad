import { when } from "mobx";
import { useMobileDeviceApi } from "@/api/useMobileDeviceApi";
import { ownCheck, type WifiNetwork, wifiCheck } from "@/features/deviceSecurity/ownChecks";
import { clock } from "@/platform/clock";
import { deviceInfo } from "@/platform/deviceInfo";
import { deviceRisk } from "@/platform/modules/deviceRisk";
import { VAZIdariz } from "@/platform/modules/VAZIdariz";
import { os } from "@/platform/os";
import { permissions } from "@/platform/permissions";
import { duringSystemDialog } from "@/screen/duringSystemDialog";
import { LocalNotificationService } from "@/services/LocalNotificationService";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { formRiskObject } from "./formRiskObject";
import { scanItemsForAndroid, scanItemsForIOS } from "./libraryItems";
import { saveScan } from "./saveScan";

/** Waits while the app is away or locked. Fails if the unlock has asked for a scan of its own. */
type WhenUnlocked = () => Promise<void>;

/** The scan goes on whatever the user answers. Only the questions keep the PIN check away: the library may take long. */
async function askForAndroidPermissions(whenUnlocked: WhenUnlocked) {
  const ask = async (question: () => Promise<unknown>) => {
    await whenUnlocked();
    await duringSystemDialog(question);
  };
  if (VAZIdariz.isLinked()) {
    // Android 12 may ignore a request for the fine one alone.
    await ask(() => permissions.requestAll(["ACCESS_FINE_LOCATION", "ACCESS_COARSE_LOCATION"]));
    const isWatchOn = await AccountStore.wifiScanEnable.get();
    if (isWatchOn && (await deviceInfo.getApiLevel()) >= 28)
      await ask(() => permissions.request("ACCESS_BACKGROUND_LOCATION"));
  }
  if (deviceRisk.isLinked()) await ask(() => permissions.requestAll(["READ_PHONE_STATE", "WRITE_EXTERNAL_STORAGE"]));
}

const isDeviceSecure = async (lastCalculated: string) =>
  ownCheck("os.passcode_alert", await VAZIdariz.isDevicePasscodeSet(), lastCalculated);

/** Nothing for a network whose security can't be told. */
async function isWifiSecure(lastCalculated: string) {
  const network: WifiNetwork = JSON.parse((await VAZIdariz.scanWifi()) ?? "{}");
  return typeof network.isWifiSecured === "boolean" ? wifiCheck(network, lastCalculated) : undefined;
}

async function scanPhoneForAndroid(whenUnlocked: WhenUnlocked) {
  await askForAndroidPermissions(whenUnlocked).catch(() => {});
  await whenUnlocked();
  let hasWatchFailed = false;
  if (VAZIdariz.isLinked() && (await AccountStore.wifiScanEnable.get())) {
    await LocalNotificationService.checkForAndroidNotificationPermission().catch(() => {});
    await whenUnlocked();
    VAZIdariz.startService().catch(() => {
      hasWatchFailed = true;
    });
  }
  const items = await scanItemsForAndroid();
  const [first] = items;
  if (!first) return [];
  items.push(await isDeviceSecure(first.lastCalculated));
  const wifi = await isWifiSecure(first.lastCalculated).catch(() => undefined);
  // With a watch that didn't start the app doesn't vouch for the network. A risk that it has seen is told all the same.
  if (wifi && (!hasWatchFailed || wifi.itemValue > 0)) items.push(wifi);
  return formRiskObject(items);
}

async function scanPhoneForIOS() {
  const items = await scanItemsForIOS();
  const [first] = items;
  return first ? formRiskObject([...items, await isDeviceSecure(first.lastCalculated)]) : [];
}

/** The library makes one assessment at a time, and an unlock may ask for the next before it is done. */
let underWay: Promise<unknown> | undefined;
/** Milliseconds, more than the library is given. A scan that never ends must not stop all later ones. */
const longestWaitForTurn = 20_000;

function inTurn<Result>(scan: () => Promise<Result>) {
  const turn = underWay ? Promise.race([underWay, clock.pause(longestWaitForTurn)]).then(scan, scan) : scan();
  underWay = turn;
  return turn.finally(() => {
    if (underWay === turn) underWay = undefined;
  });
}

export function useHtgDeviceScan() {
  const api = useMobileDeviceApi();

  /** Never fails: what went wrong leaves an empty result. That of somebody who has signed out meanwhile is dropped. */
  const scanDeviceForHTG = async () => {
    const isSignedOut = AuthenticationStore.watchSignOut();
    let isDropped = false;
    const whenUnlocked = async () => {
      await when(() => !GlobalStore.checkPin.isLocked);
      isDropped ||= isSignedOut() || GlobalStore.scanDevice;
      if (isDropped) throw new Error("Another scan is due, or none");
    };
    const scanPhone = os === "ios" ? scanPhoneForIOS : scanPhoneForAndroid;
    const records = await inTurn(() => whenUnlocked().then(() => scanPhone(whenUnlocked))).catch(() => []);
    if (isDropped || isSignedOut()) return;
    await HtgScanStore.setCurrentRisks(records);
    void saveScan(api, records).catch(() => {});
  };

  return { scanDeviceForHTG };
}
