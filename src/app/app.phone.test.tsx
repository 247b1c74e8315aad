/*
 * Walks through the whole app on a simulated phone: signing in, the PIN check, tabs and drawer,
 * alerts, and the sign-on through a partner bank. `phone` does what a user does, `handset` and
 * `nativeEnds` stand for the device, and `localBackEnd` answers and records the requests. Tests
 * set up the device's behaviour before the step that triggers it, then compare the open page with
 * what the device and the server were asked.
 */
import { act, screen } from "@testing-library/react-native";
import { PermissionsAndroid } from "react-native";
import { I18nService } from "@/i18n/I18nService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { VAZIdariz } from "@/platform/modules/VAZIdariz";
import { os } from "@/platform/os";
import { duringSystemDialog } from "@/screen/duringSystemDialog";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { localBackEnd } from "@/test/localBackEnd";
import { changeAppState, handset, nativeEnds } from "@/test/phone/nativeEnds";
import { phone } from "@/test/phone/phone";
import { enterCode, enterPassword } from "@/test/phone/signIn";
import { signOnAtBank } from "@/test/phone/signOnAtBank";
import { presentAlert } from "@/utils/dialogs";

/**
 * The PIN is typed twice, and the second entry completes it. `phone.unlock()` without an argument
 * later has to match this default.
 */
async function createPin() {
  await phone.typePin("pin_value");
  await phone.typePin("pin_value_re_enter");
}

/**
 * Waiting for the login button makes sure that the logout is through before a test looks at
 * requests or secrets.
 */
async function logOut() {
  await phone.openFromMenu("Logout");
  await phone.answerAlert(MessageConstants.Login.logoutMessage, "Yes");
  await phone.see("login_button");
}

test("a subscriber with VPN signs in with a code, unlocks and logs out", async () => {
  await phone.start();
  await enterPassword();
  await phone.tap("mfa_delivery_continue_button");
  const codeField = await phone.see(MessageConstants.Login.enterCodePlaceholder);
  if (os === "android") expect(codeField).toHaveProp("autoComplete", "sms-otp");
  await enterCode();
  await createPin();
  await phone.tap(/^Not now$/i);
  await phone.see("Home");
  expect(handset.asked).toEqual([]); // a phone without modules of our own needs nothing for the scan
  const DeviceVendorId = os === "ios" ? "11111111-2222-3333-4444-555555555555" : "01234567-89ab-cdef-0000-000000000000";
  // Comparing the whole list also proves that the question was sent exactly once.
  expect(localBackEnd.requests("IsMobileDeviceLimitExceeded")).toEqual([{ DeviceVendorId }]);

  await phone.leaveAndComeBack();
  expect(phone.page()).toBe("CheckPin");
  await phone.unlock();
  expect(phone.page()).not.toBe("CheckPin");

  await logOut();
  expect(localBackEnd.requests("MobileLogout")).toHaveLength(1);
  expect(handset.secrets.get("accessToken")).toBe("");
});

test.each(["nora", "otis", "bruno"])("every tab and every page of %s's drawer opens", async (name) => {
  await phone.startSignedIn(name);
  const pages = [phone.page()];
  for (const tab of ["Alerts", "Credit", "Vault", "Support"]) {
    await phone.tap(tab);
    pages.push(phone.page());
  }
  // The drawer is closed, so its entries are found only with the hidden elements included.
  const entries = screen
    .getAllByTestId("side_menu_entry", { includeHiddenElements: true })
    .map((entry) => `${entry.find(({ type }) => `${type}` === "Text").children[0]}`);
  // Logout would end the session in the middle of the loop, so it is left for the end.
  for (const entry of entries.filter((text) => text !== "Logout")) {
    await phone.openFromMenu(entry);
    pages.push(phone.page());
  }
  // Guards against a loop that passes because no entries were read.
  expect(entries).toContain("Legal Documents");
  // A `Set` drops repeats, so the lists are equal only if each step opened a page of its own. A
  // tap without effect would record the same page twice and fail here.
  expect(pages).toEqual([...new Set(pages)]);
  await logOut();
});

describe("the system's alerts", () => {
  const openAlerts = () => handset.alerts.map(({ text }) => text);

  test("wait from the moment the user leaves until the unlock, and go with a logout", async () => {
    await phone.startSignedIn();
    await act(async () => changeAppState("background"));
    presentAlert("While away");
    // Both happen within one `act`, so the alert arrives before the PIN check has had time to
    // open.
    await act(async () => {
      changeAppState("active");
      presentAlert("At the return");
    });
    await phone.settle();
    presentAlert("Behind the PIN check");
    expect(openAlerts()).toEqual([]);
    await phone.unlock();
    expect(openAlerts()).toEqual(["While away", "At the return", "Behind the PIN check"]);
    // `openAlerts()` runs once and returns a new array, so answering can shorten `handset.alerts`
    // without upsetting the loop.
    for (const text of openAlerts()) await phone.answerAlert(text);

    await phone.leaveAndComeBack();
    presentAlert("For the last user");
    // The question that the PIN page asks itself does come through, while the alert presented
    // before it stays held back.
    await phone.tap(MessageConstants.Pin.forgotPinTitle);
    await phone.answerAlert(MessageConstants.Pin.forgotPinMessage, "Yes");
    await phone.see("login_button");
    expect(openAlerts()).toEqual([]);
  });

  test("show at a return that asks for no PIN", async () => {
    await phone.startSignedIn();
    // The same departure without this wrapper leads to the PIN check.
    await duringSystemDialog(async () => {
      await act(async () => changeAppState("background"));
      presentAlert("Behind a picker");
      await act(async () => changeAppState("active"));
    });
    await phone.answerAlert("Behind a picker");
    expect(phone.page()).not.toBe("CheckPin");
  });

  test("that are open when the app locks take no answer, and ask again after the unlock", async () => {
    const { logoutMessage } = MessageConstants.Login;
    await phone.startSignedIn();
    await phone.openFromMenu("Logout");
    await phone.leaveAndComeBack();
    // The alert was opened before the lock. Its "Yes" must neither log out nor leave the PIN page,
    // and it uses up that alert, so the list below is empty.
    await phone.answerAlert(logoutMessage, "Yes");
    expect([phone.page(), openAlerts(), localBackEnd.requests("MobileLogout")]).toEqual(["CheckPin", [], []]);
    await phone.unlock();
    // This answers the question that was asked anew, and only now does the logout happen.
    await phone.answerAlert(logoutMessage, "Yes");
    await phone.see("login_button");
  });
});

test("a window that Android makes anew keeps the subscriber's language", async () => {
  await phone.startSignedIn("maelle");
  await phone.renewWindow();
  await phone.unlock();
  // The constants and the service are separate ways to the same text, and both have to be in the
  // subscriber's language.
  expect([MessageConstants.Common.cancel, I18nService.get("common.cancel")]).toEqual(["Annuler", "Annuler"]);
});

test("who leaves right after an unlocking by the sensor is asked again hours later", async () => {
  await phone.startSignedIn();
  await AuthenticationStore.addUserInBiometrics(false);
  // Without an implementation of its own the spy only counts; the first call is still answered as
  // usual.
  const authenticate = jest.spyOn(nativeEnds.ExpoLocalAuthentication, "authenticateAsync");
  await act(async () => changeAppState("background"));
  await act(async () => changeAppState("active"));
  // Jest fills `results` once the call has returned, so this waits for the first request to the
  // sensor.
  await phone.until("the sensor's answer", () => authenticate.mock.results[0]);

  // The second request never settles, so the lock page can't be closed by the sensor before it is
  // checked.
  authenticate.mockImplementation(() => new Promise(() => {}));
  await act(async () => changeAppState("background")); // no timer runs from here to the return
  // `setSystemTime` moves the clock by three hours without firing timers, as on a phone that has
  // suspended the app.
  jest.setSystemTime(Date.now() + 3 * 3_600_000);
  await act(async () => changeAppState("active"));
  await phone.settle(3000);
  // Two calls: one for the first unlocking and one for the return three hours later.
  expect([phone.page(), authenticate.mock.calls.length]).toEqual(["CheckPin", 2]);
});

describe("the partner bank's customer", () => {
  async function followLinkToDashboard() {
    await phone.start();
    await phone.openLink("https://link.example/pellmont");
    await phone.tap("Agree & Continue");
    await createPin();
    await phone.see("Home");
  }

  test("signs on in the system's browser", async () => {
    handset.signOn = signOnAtBank;
    await followLinkToDashboard();
    // The system's browser was enough; no other app was asked to open the page.
    expect(handset.opened).toEqual([]);
  });

  test("finds out that the business app isn't hers", async () => {
    handset.signOn = signOnAtBank;
    await phone.start("corvaneBusiness");
    await phone.openLink("https://link.example/pellmont");
    await phone.tap("Agree & Continue");
    await phone.answerAlert(MessageConstants.Login.incorrectAppMessage);
    // The refused sign-on must not leave an account behind on the phone.
    expect([phone.page(), await AuthenticationStore.exists()]).toEqual(["LoginEmail", false]);
    phone.takeErrors();
  });

  if (os === "android")
    test.each([
      ["gets no answer", "active"],
      ["lies over the app for a while", "background"],
    ] as const)("reaches the dashboard past a question that %s", async (_how, state) => {
      handset.signOn = signOnAtBank;
      jest.spyOn(VAZIdariz, "isLinked").mockReturnValue(true);
      jest.spyOn(VAZIdariz, "startService").mockResolvedValue();
      await phone.start();
      await phone.openLink("https://link.example/pellmont");
      await phone.tap("Agree & Continue");
      // Replaced by the promise's `resolve` once the question is asked, so the test decides when
      // the answer comes.
      let answer = (_answers: never) => {};
      // The state changes while the request is being made, as when the system puts its question
      // over the app. Only this first request hangs.
      jest.spyOn(PermissionsAndroid, "requestMultiple").mockImplementationOnce(() => {
        changeAppState(state);
        return new Promise((resolve) => (answer = resolve));
      });
      await createPin();
      await phone.settle();
      // In the "active" case the promise stays open for good, and the dashboard has to appear all
      // the same.
      if (state === "background") await act(async () => answer({} as never));
      await act(async () => changeAppState("active"));
      await phone.settle();
      expect(phone.page()).toBe("HomeLanding");
    });

  if (os === "ios")
    test("who closes the system's page goes on in Chrome, where the phone has it", async () => {
      // Makes the phone one that can open Chrome's addresses.
      handset.schemes.push("googlechrome", "googlechromes");
      // As long as nothing was opened elsewhere, the page ends without a result, as if the user
      // had closed it. Once an address went to the other browser, the sign-on succeeds.
      handset.signOn = async (page) => (handset.opened.length > 0 ? signOnAtBank(page) : undefined);
      await followLinkToDashboard();
      expect(phone.takeErrors()).toEqual([expect.stringContaining("Authorization Failed in Safari Browser")]);
    });
});
