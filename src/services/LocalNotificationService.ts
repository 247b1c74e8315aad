import { AnalyticsManager } from "@/api/AnalyticsManager";
import { ConfigService } from "@/config/ConfigService";
import { deviceInfo } from "@/platform/deviceInfo";
import { localNotifications, type TappedNotification } from "@/platform/localNotifications";
import { VAZIdariz } from "@/platform/modules/VAZIdariz";
import { os } from "@/platform/os";
import { permissions } from "@/platform/permissions";
import { push } from "@/platform/push";
import { telemetry } from "@/platform/telemetry";
import { attempt } from "@/screen/attempt";
import { duringSystemDialog } from "@/screen/duringSystemDialog";
import { inBackground } from "@/screen/inBackground";
import { AccountStore } from "@/stores/AccountStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { NavigationService } from "./NavigationService";

const channelId = "my_channel_01";
const postNotifications = "POST_NOTIFICATIONS";

/** Android's channel is made once per installation; its user may silence it. */
async function createChannel() {
  try {
    if (await localNotifications.channelExists(channelId)) return;
    const name = ConfigService.appName();
    await localNotifications.createChannel({ id: channelId, name, description: name, importance: "high" });
  } catch (error) {
    telemetry.recordError(error, CrashContexts.api.notificationChannelError);
  }
}

/** The data travel twice: a tap finds them side by side with the id, and whole under `item`. */
function showNotification(id: number | string, title = "", message = "", data: Record<string, unknown> = {}) {
  return localNotifications.post({
    id,
    title,
    message,
    subText: title,
    channelId,
    data,
    userInfo: { id, item: data },
  });
}

/** The file may be gone by now, or no app shows its kind. */
const openDownload = (path: string) =>
  attempt(CrashContexts.vault.androidVaultDownload, () => VAZIdariz.openImage(path));

/** The user opened a notification, perhaps the one that started the app. */
function handleTap({ data }: TappedNotification) {
  if (!data) return;
  const item = data.item as { isImageDownload?: unknown; path?: unknown } | undefined;
  // Push messages carry texts alone: none of them opens a file.
  if (item?.isImageDownload !== true) return loadMonitorScreen(Boolean(data.isWIFIScanned));
  if (os === "android" && item.path) inBackground(openDownload(String(item.path)));
}

/** Leads to the phone scan or to the alerts, now or as soon as nothing lies over them. */
function loadMonitorScreen(isWifiScanned: boolean) {
  AccountStore.isNotificationTap = true;
  AccountStore.isWifiScanned = isWifiScanned;
  AnalyticsManager.logActionEvent(AnalyticsCategories.PushNotification, AnalyticsEvents.notification.alertNotification);
  NavigationService.openAlerts();
}

/** Android asks since version 13. To be run before work that ends in a notification. */
async function checkForAndroidNotificationPermission() {
  if (os !== "android" || (await deviceInfo.getApiLevel()) < 33 || (await permissions.check(postNotifications))) return;
  await duringSystemDialog(() => permissions.request(postNotifications));
}

export const LocalNotificationService = {
  createChannel,
  configureNotificationService: () => localNotifications.configure(handleTap),
  showNotification,
  loadMonitorScreen,
  checkForAndroidNotificationPermission,
  cancelAllLocalNotifications: () =>
    os === "ios" ? localNotifications.removeAllDelivered() : localNotifications.cancelAll(),
  removeDeliveredNotificationByID: (id: number | string) => localNotifications.cancel(id),
  unregister: () => push.unregister(),
};
