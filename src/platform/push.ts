import * as Notifications from "expo-notifications";
import type { Unsubscribe } from "./listeners";
import { dataOf } from "./localNotifications";

export type PushPermission = "granted" | "provisional" | "denied" | "undetermined";

export interface PushMessage {
  notification?: { title?: string; body?: string };
  data?: Record<string, unknown>;
}

export interface Push {
  permission(): Promise<PushPermission>;
  requestPermission(): Promise<PushPermission>;
  /** The address of this device for push messages: an FCM token on Android, an APNs token on iOS. */
  getToken(): Promise<string>;
  onTokenRefresh(listener: (token: string) => void): Unsubscribe;
  /** Messages that arrive while the app is open. At other times the system shows them, without a run of this script. */
  onMessage(listener: (message: PushMessage) => void): Unsubscribe;
  /** Ends the reception of push messages. */
  unregister(): Promise<void>;
}

function permissionOf({ status, ios }: Notifications.NotificationPermissionsStatus): PushPermission {
  return ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL ? "provisional" : status;
}

export const push: Push = {
  permission: async () => permissionOf(await Notifications.getPermissionsAsync()),
  requestPermission: async () => permissionOf(await Notifications.requestPermissionsAsync()),
  getToken: async () => (await Notifications.getDevicePushTokenAsync()).data,

  onTokenRefresh(listener) {
    const subscription = Notifications.addPushTokenListener(({ data }) => listener(data));
    return () => subscription.remove();
  },

  onMessage(listener) {
    const subscription = Notifications.addNotificationReceivedListener((notification) => {
      const { trigger, content } = notification.request;
      if (!trigger || !("type" in trigger) || trigger.type !== "push") return;
      const { title, body } = content;
      const shown = title || body ? { title: title ?? undefined, body: body ?? undefined } : undefined;
      listener({ notification: shown, data: dataOf(notification) });
    });
    return () => subscription.remove();
  },

  unregister: () => Notifications.unregisterForNotificationsAsync(),
};
