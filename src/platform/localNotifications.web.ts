import type { Channel, LocalNotification, LocalNotifications, TappedNotification } from "./localNotifications";
import { expose } from "./scripting/scripted";

let onTap: (notification: TappedNotification) => void = () => {};
let launching: TappedNotification | null = null;

/** A notification area without a phone: what was posted lies in `shown` until a test taps it. */
export const localNotifications: LocalNotifications & {
  channels: Channel[];
  shown: LocalNotification[];
  tap(id: number | string): void;
  launchWith(notification: TappedNotification): void;
} = {
  channels: [],
  shown: [],

  channelExists: async (id) => localNotifications.channels.some((channel) => channel.id === id),
  async createChannel(channel) {
    localNotifications.channels.push(channel);
  },
  async configure(callback) {
    onTap = callback;
    if (launching) onTap(launching);
  },
  async post(notification) {
    await localNotifications.cancel(notification.id);
    localNotifications.shown.push(notification);
  },
  async cancel(id) {
    localNotifications.shown = localNotifications.shown.filter((notification) => `${notification.id}` !== `${id}`);
  },
  async cancelAll() {
    localNotifications.shown = [];
  },
  removeAllDelivered: () => localNotifications.cancelAll(),

  tap(id) {
    const notification = localNotifications.shown.find((other) => `${other.id}` === `${id}`);
    if (!notification) throw new Error(`No notification ${id} is shown`);
    localNotifications.shown = localNotifications.shown.filter((other) => other !== notification);
    onTap({ id: `${id}`, data: { ...notification.data, ...notification.userInfo } });
  },

  /** Plays a tap that starts the app; to be called before `configure`. */
  launchWith(notification) {
    launching = notification;
  },
};

expose("localNotifications", localNotifications, () => {
  localNotifications.channels = [];
  localNotifications.shown = [];
  launching = null;
});
