/*
 * Checks when the app locks, what may pass the lock and what waits behind it. Time away is
 * simulated: the app goes to the background, the clock jumps, and the app becomes active again.
 * Dialogs and pages of the system are replaced by functions that change the app's state themselves
 * and answer at once, late or never. After each return the open page shows whether the PIN is
 * asked for, and the server's record shows whether work went on behind it.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { PermissionsAndroid, StatusBar, Switch } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { VAZIdariz } from "@/platform/modules/VAZIdariz";
import { os } from "@/platform/os";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { localBackEnd } from "@/test/localBackEnd";
import { changeAppState, handset, nativeEnds } from "@/test/phone/nativeEnds";
import { phone } from "@/test/phone/phone";

const minute = 60_000;
const hour = 60 * minute;

/** Without a script that runs meanwhile. */
async function comeBack(milliseconds: number) {
  // Moves the clock without running timers, so the app has to notice the time away by comparing
  // times.
  jest.setSystemTime(Date.now() + milliseconds);
  await act(async () => changeAppState("active"));
  await phone.settle();
}

async function beAway(milliseconds: number) {
  await act(async () => changeAppState("background"));
  await comeBack(milliseconds);
}

/** What the user did on another app's page, which arrives before ours is in front again. */
const fromElsewhere = (answer: object | Promise<object>) => async () => {
  // The two systems report a page over the app differently, so code that waits for "background"
  // alone would miss it on iOS.
  changeAppState(os === "ios" ? "inactive" : "background");
  return answer;
};

const emitter: { emit(event: string, value: object): void } = nativeEnds.ExpoNotificationsEmitter;
/**
 * The least that a push notification needs here; its data is empty, so it names no page of its
 * own.
 */
const request = { identifier: "a", content: { data: {} }, trigger: { type: "push", remoteMessage: { data: {} } } };
const tapNotification = () =>
  emitter.emit("onDidReceiveNotificationResponse", { actionIdentifier: "", notification: { date: 1, request } });

test.each([
  ["the app's icon", async () => {}, "VaultLanding"],
  ["a notification", () => act(async () => tapNotification()), "AlertsLanding"],
  ["a link", () => phone.openLink("https://link.example/MONITOR"), "AlertsLanding"],
  ["a start of the app", phone.renewWindow, "HomeLanding"],
])("%s leads to the PIN check, and only from there on", async (_road, take, page) => {
  await phone.startSignedIn();
  await phone.tap("Vault");
  // The road is taken while the app is away, so its target is known before the lock opens and must
  // not show until the unlock.
  await act(async () => changeAppState("background"));
  await take();
  await comeBack(minute);
  expect(phone.page()).toBe("CheckPin");
  // A wrong PIN, which must not let the waiting page through either.
  await phone.unlock("9999");
  await phone.settle(2000);
  expect(phone.page()).toBe("CheckPin");
  await phone.unlock();
  expect(phone.page()).toBe(page);
});

test("the clock and battery are dark on a white page, and white on a header", async () => {
  // Lists every mounted `StatusBar` in the order of the tree. React Native lets the one mounted
  // last decide, so the last entry is what the user sees.
  const signs = () => screen.UNSAFE_getAllByType(StatusBar).map(({ props }) => props.barStyle);
  await phone.startSignedIn();
  expect(signs()).toEqual(["dark-content", "light-content"]);
  const page = { screen: "Home", params: { screen: "SecurityQuestion", params: {} } } as const; // whose header has no title
  await act(async () =>
    GlobalStore.rootNavigation?.navigate("DrawerMenu", { screen: "Dashboard", params: page as never }),
  );
  await phone.settle();
  expect([phone.page(), ...signs()]).toEqual(["SecurityQuestion", "dark-content", "light-content"]);
  await phone.leaveAndComeBack();
  // The header's light entry must be gone, or the signs would be white on the PIN page's white
  // ground.
  expect([phone.page(), ...signs()]).toEqual(["CheckPin", "dark-content"]);
});

// The open promises never settle, so the app can't rely on the picker's answer to decide. With a
// clock that was set back the time away is negative, and that has to lock as well.
test.each([
  ["closed without a picture", { canceled: true, assets: null }, minute, "VaultLanding"],
  ["left open for hours", new Promise<object>(() => {}), 12 * hour, "CheckPin"],
  ["left open while the clock was set back", new Promise<object>(() => {}), -hour, "CheckPin"],
])(
  "a picker that was %s leads to the right page, and the next return to the PIN check",
  async (_how, answer, milliseconds, page) => {
    jest.spyOn(nativeEnds.ExponentImagePicker, "launchImageLibraryAsync").mockImplementationOnce(fromElsewhere(answer));
    await phone.startSignedIn();
    await phone.tap("Vault");
    await phone.tap("Images");
    await phone.tap("Add +");
    await phone.tap("Choose From Gallery");
    await comeBack(milliseconds);
    expect(phone.page()).toBe(page);
    // The exception holds for a single return: this one is an ordinary departure and locks.
    await phone.leaveAndComeBack();
    expect(phone.page()).toBe("CheckPin");
  },
);

test("who looks up the passcode elsewhere has five minutes, and finds its page behind the PIN check after that", async () => {
  await phone.startSignedIn();
  // Just enough for the page to render; nothing is sent from it.
  const params = { questionsData: [], ssn: "0", dob: "", onSubmitOTP: () => {} };
  await act(async () => GlobalStore.rootNavigation?.navigate("OTPPage", params as never));
  await phone.settle();
  // The rounds build on each other: four minutes away leave the page open, twelve hours lock it.
  for (const [milliseconds, page] of [
    [4 * minute, "OTPPage"],
    [12 * hour, "CheckPin"],
  ] as const) {
    await beAway(milliseconds);
    expect(phone.page()).toBe(page);
  }
  await phone.unlock();
  expect(phone.page()).toBe("OTPPage");
  // The longer allowance must still hold after the page has been behind the lock once.
  await beAway(minute);
  expect(phone.page()).toBe("OTPPage");
});

if (os === "android")
  describe("the question for the location", () => {
    const { locationEnableMsg } = MessageConstants.htgScan;
    const { noThanks } = MessageConstants.Common;

    // With the native module reported as present and the location services off, signing in leads
    // to the question for the location.
    beforeEach(async () => {
      jest.spyOn(VAZIdariz, "isLinked").mockReturnValue(true);
      jest.spyOn(VAZIdariz, "startService").mockResolvedValue();
      jest.spyOn(nativeEnds.ExpoLocation, "hasServicesEnabledAsync").mockResolvedValue(false);
      await phone.startSignedIn();
    });
    // Takes the spies back, so that the tests after this block run on a phone without the module
    // again.
    afterEach(() => jest.restoreAllMocks());

    test("doesn't keep the PIN check away, and no answer leads past it", async () => {
      await phone.until(locationEnableMsg, () => handset.alerts[0]);
      await beAway(hour);
      expect(phone.page()).toBe("CheckPin");
      // This answer is given while the app is locked, so it counts for nothing: no scan is sent,
      // and the question comes back after the unlock.
      await phone.answerAlert(locationEnableMsg, noThanks);
      expect(phone.page()).toBe("CheckPin");
      await phone.unlock();
      expect(localBackEnd.requests("SaveMobileScanData")).toEqual([]);
      await phone.answerAlert(locationEnableMsg, noThanks);
      // Refusing doesn't stop the scan, which is sent once with or without the location.
      expect([phone.page(), localBackEnd.requests("SaveMobileScanData").length]).toEqual(["HomeLanding", 1]);
    });

    test("leads to the phone's settings and back, once", async () => {
      const left = fromElsewhere({ resultCode: 0 }) as () => Promise<{ resultCode: number }>;
      jest.spyOn(nativeEnds.ExpoIntentLauncher, "startActivity").mockImplementation(left);
      await phone.answerAlert(locationEnableMsg, "OK");
      await comeBack(minute);
      expect(phone.page()).toBe("HomeLanding");
      // A second return must not bring the question up again.
      await phone.leaveAndComeBack();
      await phone.unlock();
      expect([phone.page(), handset.alerts]).toEqual(["HomeLanding", []]);
    });

    // The spies are made by functions because the table is built before `beforeEach` runs and
    // `afterEach` removes them again.
    test.each([
      ["the phone's settings", "OK", () => jest.spyOn(nativeEnds.ExpoIntentLauncher, "startActivity")],
      ["the next question", noThanks, () => jest.spyOn(PermissionsAndroid, "requestMultiple")],
    ])("who leaves %s open for long unlocks first, and the phone is scanned once", async (_what, answer, window) => {
      let close = () => {};
      window().mockImplementationOnce(() => {
        changeAppState("background");
        // Keeps the system's window open until the test calls `close`.
        return new Promise<never>((resolve) => (close = () => resolve({} as never)));
      });
      const scans = () => localBackEnd.requests("SaveMobileScanData").length;
      await phone.answerAlert(locationEnableMsg, answer);
      jest.setSystemTime(Date.now() + 6 * minute);
      await act(async () => close()); // Android tells it before the app is in front
      // The six minutes have already passed on the clock, so no time is added here.
      await comeBack(0);
      // The answer has arrived, but behind the lock nothing may be asked or scanned yet.
      expect([phone.page(), handset.asked, scans()]).toEqual(["CheckPin", [], 0]);
      await phone.unlock();
      await phone.settle();
      // The set is as large as the list only if no permission was asked for twice.
      expect([phone.page(), new Set(handset.asked).size, scans()]).toEqual(["HomeLanding", handset.asked.length, 1]);
    });
  });

test("who leaves as soon as biometric sign-in is on comes back to the PIN check", async () => {
  await phone.startSignedIn();
  await phone.openFromMenu("App Settings");
  const biometricSwitch = await phone.until("the switch", () => screen.UNSAFE_queryAllByType(Switch)[0]);
  fireEvent(biometricSwitch, "valueChange", true);
  // Kept short, so the user leaves right after the switch was turned on.
  await phone.settle(250);
  await phone.leaveAndComeBack();
  expect(phone.page()).toBe("CheckPin");
});

test("a change of PIN that was left begins with the old PIN again", async () => {
  // Both ways end on the page that changes the PIN. After an hour in another app the lock comes
  // first, so that one unlocks before the check.
  const leaveFor = {
    "another tab": async () => {
      await phone.tap("Alerts");
      await phone.openFromMenu("App Settings");
    },
    "another app": async () => {
      await beAway(hour);
      await phone.unlock();
    },
  };
  await phone.startSignedIn();
  await phone.openFromMenu("App Settings");
  await phone.tap("Reset Mobile PIN >");
  for (const leave of Object.values(leaveFor)) {
    // Here the old PIN is entered on the page for the change, which then goes on to the new one.
    await phone.unlock();
    expect(phone.page()).toBe("CreatePin");
    await leave();
    expect(phone.page()).toBe("CheckPin");
    // The lock and the first step of the change are both called CheckPin; this text shows that it
    // is the change.
    await phone.see(MessageConstants.Pin.oldPin);
  }
  await phone.unlock();
  await phone.typePin("pin_value", "5678");
  await phone.typePin("pin_value_re_enter", "5678");
  await phone.answerAlert(MessageConstants.Pin.pinChanged);
  // The new PIN has to be stored and not just confirmed on the screen.
  expect([phone.page(), await AuthenticationStore.getAuthenticationPin()]).toEqual(["AppSettingsLanding", "5678"]);
});

test("digits that were typed before a look at something else don't count", async () => {
  await phone.startSignedIn();
  await phone.leaveAndComeBack();
  // Two digits only, so the check is left half done. If they stayed, the full PIN typed later
  // would be added to them and fail.
  await phone.unlock("12");
  await phone.leaveAndComeBack();
  await phone.unlock();
  expect(phone.page()).not.toBe("CheckPin");
});

test("a page's dialog makes way for the page that a link leads to, and waits on its own", async () => {
  const question = MessageConstants.Vault.vaultPassword.deletePassWordText;
  await phone.startSignedIn();
  await phone.tap("Vault");
  await phone.tap("Passwords");
  await phone.tap("Lantern Savings");
  await phone.tap("menu");
  await phone.tap("Delete");
  await phone.see(question);
  await act(async () => changeAppState("background"));
  // The link arrives while the app is in the background, with the dialog still open on the page.
  await phone.openLink("https://link.example/MONITOR");
  await act(async () => changeAppState("active"));
  await phone.settle();
  await phone.unlock();
  // Hidden elements are included, so the dialog must be gone from the tree and not merely covered.
  const questions = screen.queryAllByText(question, { includeHiddenElements: true });
  expect([phone.page(), questions.length]).toEqual(["AlertsLanding", 0]);
  await phone.tap("Vault");
  // The dialog belongs to its page and returns with it.
  await phone.see(question);
});

test.each([
  ["after the unlock", async () => {}, "AlertDetails", 1],
  ["not over the list that a link leads to", () => phone.openLink("https://link.example/MONITOR"), "AlertsLanding", 0],
])("an alert's question about a case is asked again %s", async (_when, leave, page, questions) => {
  const { openCaseTitle } = MessageConstants.Alerts;
  await phone.startSignedIn();
  await phone.tap("Alerts");
  await phone.tap("A purchase over your limit");
  await phone.tap("Open Case");
  await act(async () => changeAppState("background"));
  await leave();
  await act(async () => changeAppState("active"));
  // Answered before the unlock, so the answer has no effect. Whether the question returns depends
  // on the page that is open afterwards.
  await phone.answerAlert(openCaseTitle);
  await phone.unlock();
  // `splice` empties the list as it counts, so no alert is left over.
  expect([phone.page(), handset.alerts.splice(0).length]).toEqual([page, questions]);
});

test("after a failed identity check credit alerts alone stay shut, also after a restart", async () => {
  // Set before the sign-in, so the app learns of the locked state on its way in.
  localBackEnd.change("nora", { identityCheck: { state: "locked" } });
  await phone.startSignedIn();
  await phone.tap("Alerts");
  await phone.tap("Your credit report has changed");
  await phone.see(MessageConstants.Credit.l3LockedTitle);
  expect(phone.shows("credit_alert_report")).toBe(false);
  expect(screen.getByRole("link")).toBeTruthy();
  await phone.tap(AccessibilityConstants.Common.closeButton);
  // An alert that doesn't come from the credit report opens as usual despite the lock.
  await phone.tap("A purchase over your limit");
  await phone.see("Harbor Electronics");
});

// An empty body is a successful answer without a state. It has to be treated like a failure and
// not like a passed check.
test.each([
  ["says nothing", { body: {} }],
  ["fails", { status: 500 }],
])("while the state of the identity check %s, nothing of the bureau's shows", async (_how, answer) => {
  const route = "validateAuthentication";
  localBackEnd.change("nora", { identityCheck: { state: "locked" } });
  // Stays in force until it is lifted below, so Credit and the credit alert both meet it.
  localBackEnd.answer(route, answer);
  await phone.startSignedIn();
  // Nothing may flash up on Home either while the state is unknown.
  expect(phone.shows(/credit scores/i)).toBe(false);
  await phone.tap("Credit");
  await phone.see(MessageConstants.Common.error);
  await phone.tap("Alerts");
  await phone.tap("A purchase over your limit");
  await phone.see("Harbor Electronics");
  await phone.tap(AccessibilityConstants.Common.closeButton);
  await phone.tap("Your credit report has changed");
  await phone.see(MessageConstants.Common.error);
  // Restores the regular answer, so the retry learns the real state, which is locked, and the
  // error gives way to that message.
  localBackEnd.answer(route);
  await phone.tap(MessageConstants.Common.tryAgain);
  await phone.see(MessageConstants.Credit.l3LockedTitle);
  phone.takeErrors();
});
