import { act } from "@testing-library/react-native";
import { Linking } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { localBackEnd } from "@/test/localBackEnd";
import { nativeEnds } from "@/test/phone/nativeEnds";
import { phone } from "@/test/phone/phone";
import { NavigationService } from "./NavigationService";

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

/** Of the app's own notification, which warns of an open Wi-Fi. */
const warning = {
  date: 2,
  request: { identifier: "1", content: { title: "Wi-Fi", body: "Look", data: { isWIFIScanned: true } }, trigger: null },
};

test("a tap that waits outlives the list of alerts under what it waits for", async () => {
  await phone.startSignedIn();
  await phone.tap("Alerts");
  localBackEnd.change("nora", { contractChange: { status: "CHANGE_COMPLETE", added: [], removed: [] } });
  await phone.leaveAndComeBack();
  await phone.unlock();
  expect(phone.page()).toBe("PartnerContractChange");
  await receive("onDidReceiveNotificationResponse", { actionIdentifier: "", notification: warning });
  expect(phone.page()).toBe("PartnerContractChange");
  await phone.tap(/^continue$/i);
  expect(phone.page()).toBe("HandsetThreatGuardLanding");
});

test("a tap closes the side menu, which would hide where it leads", async () => {
  await phone.startSignedIn();
  const isMenuOpen = () =>
    JSON.stringify(NavigationService.navigation?.getRootState()).includes('"type":"drawer","status":"open"');
  await phone.tap(AccessibilityConstants.ManageAccount.htg.menuIcon);
  expect(isMenuOpen()).toBe(true);
  await receive("onDidReceiveNotificationResponse", { actionIdentifier: "", notification: pushed("a") });
  expect([phone.page(), isMenuOpen()]).toEqual(["AlertsLanding", false]);
});
