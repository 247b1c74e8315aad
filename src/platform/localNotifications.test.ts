import * as Notifications from "expo-notifications";
import { localNotifications, type TappedNotification } from "./localNotifications";

jest.mock("expo-notifications", () => ({
  AndroidImportance: {},
  AndroidNotificationPriority: {},
  addNotificationResponseReceivedListener: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  requestPermissionsAsync: jest.fn(),
  setNotificationHandler: jest.fn(),
}));
const phone = jest.mocked(Notifications);

const response = (identifier: string, request: object, date = 1) =>
  ({ notification: { date, request: { identifier, ...request } } }) as unknown as Notifications.NotificationResponse;

test("each tap is heard once, the one that started the app too", async () => {
  const saved = response("69", { trigger: null, content: { data: { id: 69, path: "/a.pdf" } } });
  phone.getLastNotificationResponse.mockReturnValue(saved);
  const taps: TappedNotification[] = [];
  await localNotifications.configure((tap) => taps.push(tap));
  const [hear] = phone.addNotificationResponseReceivedListener.mock.calls[0] ?? [];
  hear?.(saved); // some phones report it a second time
  const android = { type: "push", remoteMessage: { data: { alertId: "7" } } };
  const ios = { type: "push", payload: { aps: { badge: 1 }, alertId: "8" } };
  hear?.(response("a", { trigger: android, content: { data: {} } }));
  hear?.(response("b", { trigger: ios, content: { data: null } }));
  const extras = { alertId: "9", "google.message_id": "c", from: "1", item: { isImageDownload: true, path: "/data" } };
  hear?.(response("c", { trigger: { type: "push", channelId: null }, content: { data: extras } })); // Android's tray
  expect(taps).toEqual([
    { id: "69", data: { id: 69, path: "/a.pdf" } },
    { id: "a", data: { alertId: "7" } },
    { id: "b", data: { alertId: "8" } },
    { id: "c", data: { alertId: "9" } },
  ]);
  expect(phone.requestPermissionsAsync).not.toHaveBeenCalled(); // on Android a second no is final
});
