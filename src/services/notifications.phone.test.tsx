import { act } from "@testing-library/react-native";
import { Linking } from "react-native";
import { nativeEnds } from "@/test/phone/nativeEnds";
import { phone } from "@/test/phone/phone";

const { ExpoNotificationsEmitter, ExpoNotificationScheduler } = nativeEnds;
const emitter: { emit(event: string, value: object): void } = ExpoNotificationsEmitter;

/** Android runs the whole script for each message to a task. */
const registerTask = jest.spyOn(nativeEnds.ExpoBackgroundNotificationTasksModule, "registerTaskAsync");

const pushed = (identifier: string) => ({
  date: 1,
  request: {
    identifier,
    content: { title: "Breach", body: "New alert", data: {} },
    trigger: { type: "push", remoteMessage: { data: { alertId: "7" } } },
  },
});

async function receive(event: string, value: object) {
  await act(async () => emitter.emit(event, value));
  await phone.settle();
}

test("a window made anew handles no tap a second time, and posts each message once", async () => {
  let last: object | null = null;
  jest.spyOn(ExpoNotificationsEmitter, "getLastNotificationResponse").mockImplementation(() => last as null);
  jest.spyOn(ExpoNotificationsEmitter, "clearLastNotificationResponse").mockImplementation(() => {
    last = null;
  });
  const post = jest.spyOn(ExpoNotificationScheduler, "scheduleNotificationAsync");
  await phone.startSignedIn();

  last = { actionIdentifier: "", notification: pushed("a") };
  await receive("onDidReceiveNotificationResponse", last);
  expect(phone.page()).toBe("AlertsLanding");

  await phone.tap("Home");
  await phone.renewWindow();
  await phone.unlock();
  expect(phone.page()).toBe("HomeLanding");
  await receive("onDidReceiveNotification", pushed("b"));
  expect(post).toHaveBeenCalledTimes(1);
  expect(registerTask).not.toHaveBeenCalled();
});

test("a link opens the app also when its script lives on from an earlier window", async () => {
  await phone.start();
  jest.spyOn(Linking, "getInitialURL").mockResolvedValueOnce("https://link.example/start?id=AB-1");
  await phone.renewWindow();
  await phone.answerAlert("This access code is unknown");
});
