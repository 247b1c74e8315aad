import * as Notifications from "expo-notifications";
import { os } from "./os";

export interface Channel {
  id: string;
  name: string;
  description: string;
  /** "none" hides every notification of the channel. */
  importance: "high" | "default" | "low" | "none";
}

export interface LocalNotification {
  id: number | string;
  title: string;
  message: string;
  /** Android: a second, smaller title. */
  subText?: string;
  channelId: string;
  data: Record<string, unknown>;
  userInfo?: Record<string, unknown>;
}

/** What the tap callback hears: `data` holds the posted data together with the fields of `userInfo`. */
export interface TappedNotification {
  id: string;
  data?: Record<string, unknown>;
}

export interface LocalNotifications {
  channelExists(id: string): Promise<boolean>;
  createChannel(channel: Channel): Promise<void>;
  /**
   * Reports each tap, also the one that started the app. To be called once. The permission is that of `push`, which asks
   * for it.
   */
  configure(onTap: (notification: TappedNotification) => void): Promise<void>;
  /** Shows at once, with sound and vibration, and leaves when tapped. */
  post(notification: LocalNotification): Promise<void>;
  cancel(id: number | string): Promise<void>;
  cancelAll(): Promise<void>;
  /** Takes those that were shown out of the notification centre. */
  removeAllDelivered(): Promise<void>;
}

const importances = {
  high: Notifications.AndroidImportance.HIGH,
  default: Notifications.AndroidImportance.DEFAULT,
  low: Notifications.AndroidImportance.LOW,
  none: Notifications.AndroidImportance.NONE,
};

/** The data of a push message lie elsewhere than those of a notification that the app posted. */
export function dataOf({ request }: Notifications.Notification): Record<string, unknown> | undefined {
  const { trigger, content } = request;
  if (!trigger || !("type" in trigger) || trigger.type !== "push") return content.data;
  if (trigger.remoteMessage) return trigger.remoteMessage.data;
  if (!trigger.payload) return dataFromTray(content.data);
  const { aps, ...payload } = trigger.payload;
  return payload;
}

/**
 * A message that Android showed by itself comes back as the extras of an intent, mixed with the push service's own.
 * Any app can send such an intent, so only texts count, as in a real message.
 */
function dataFromTray(extras: Record<string, unknown> | undefined) {
  const ofTheService = /^(google\.|gcm\.|from$|collapse_key$)/;
  return Object.fromEntries(
    Object.entries(extras ?? {}).filter(([name, value]) => typeof value === "string" && !ofTheService.test(name)),
  );
}

const tapped = ({ notification }: Notifications.NotificationResponse): TappedNotification => ({
  id: notification.request.identifier,
  data: dataOf(notification),
});

export const localNotifications: LocalNotifications = {
  channelExists: async (id) => os === "ios" || (await Notifications.getNotificationChannelAsync(id)) !== null,

  async createChannel({ id, name, description, importance }) {
    const vibrationPattern = [0, 300];
    const channel = { name, description, importance: importances[importance], sound: "default", vibrationPattern };
    await Notifications.setNotificationChannelAsync(id, channel);
  },

  async configure(onTap) {
    // A push message that arrives while the app is open is the app's to show.
    Notifications.setNotificationHandler({
      handleNotification: async ({ request: { trigger } }) => {
        const show = !(trigger && "type" in trigger && trigger.type === "push");
        return { shouldShowBanner: show, shouldShowList: show, shouldPlaySound: show, shouldSetBadge: false };
      },
    });
    const launching = Notifications.getLastNotificationResponse();
    const keyOf = (response: Notifications.NotificationResponse | null) =>
      response && `${response.notification.request.identifier} ${response.notification.date}`;
    const report = (response: Notifications.NotificationResponse) => {
      onTap(tapped(response));
      Notifications.clearLastNotificationResponse();
    };
    Notifications.addNotificationResponseReceivedListener((response) => {
      if (keyOf(response) !== keyOf(launching)) report(response);
    });
    if (launching) report(launching);
  },

  async post({ id, title, message, subText, channelId, data, userInfo }) {
    await Notifications.scheduleNotificationAsync({
      identifier: `${id}`,
      content: {
        title,
        body: message,
        subtitle: os === "android" ? subText : undefined,
        data: { ...data, ...userInfo },
        sound: true,
        vibrate: [0, 300],
        priority: Notifications.AndroidNotificationPriority.HIGH,
      },
      trigger: os === "android" ? { channelId } : null,
    });
  },

  cancel: (id) => Notifications.dismissNotificationAsync(`${id}`),
  cancelAll: () => Notifications.dismissAllNotificationsAsync(),
  removeAllDelivered: () => Notifications.dismissAllNotificationsAsync(),
};
