/*
 * Drives the logic of the PIN creation page without its view: openPage renders the hook with route
 * parameters, type feeds it digits, and the tests read the resulting state, the stores, the
 * recorded requests and the navigation mock. The first tests cover the two rows, a mismatch and
 * the change of an existing PIN. The rest follow what the last matching digit sets off: the report
 * of the sign-in, the loading of the account and the choice of the next page. The stores are
 * shared between tests, so beforeEach puts back the parts that would otherwise leak.
 */
import { os } from "@/platform/os";
import { secureStore } from "@/platform/secureStore";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import type { Routes } from "@/tables/routes";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { useCreatePinLogic } from "./useCreatePinLogic";

beforeEach(async () => {
  device.reset();
  await AuthenticationStore.clear();
  await AuthenticationStore.biometricsDetailsArray.clear();
  AccountStore.loadedParts = [];
  // The report of a sign-in looks at this flag before it looks at isSSOUser, so a value left over
  // from the biometric case would turn the later cases into biometric sign-ins too.
  AuthenticationStore.isBiometricFlowForLogin = false;
});

type Screen = Awaited<ReturnType<typeof openPage>>;
const openPage = (params: Routes["CreatePin"] = {}) => renderLogic(useCreatePinLogic, { route: { params } });

async function type(screen: Screen, row: "pin" | "confirmation", digits: string) {
  for (const digit of digits) await screen.act((logic) => logic.handleDigit(row, digit));
}

test("a different confirmation is refused for half a second and keeps the first row", async () => {
  const screen = await openPage();
  await type(screen, "pin", "1234");
  await type(screen, "confirmation", "1243");
  expect(screen.logic.isWrong).toBe(true);
  // The backspace and the 5 fall into the blocked half second. Were they let through, the first
  // row would go from 1234 to 123 and then to 1235, and the check below would see it.
  await screen.act((logic) => logic.handleBackspace("pin"));
  await type(screen, "pin", "5");
  await screen.act(() => jest.advanceTimersByTimeAsync(500));
  expect(screen.logic).toMatchObject({ pin: "1234", confirmation: "", isWrong: false, isPinEntered: true });
  expect(await AuthenticationStore.getAuthenticationPin()).toBe("");
});

test("a shorter first row takes the confirmation back", async () => {
  const screen = await openPage();
  await type(screen, "pin", "1234");
  await type(screen, "confirmation", "12");
  await screen.act((logic) => logic.handleBackspace("pin"));
  expect(screen.logic).toMatchObject({ pin: "123", confirmation: "", isPinEntered: false });
  // The 4 completes the first row. The 5 is still addressed to that row but lands in the
  // confirmation, because a full first row passes its digits on.
  await type(screen, "pin", "45");
  expect(screen.logic).toMatchObject({ pin: "1234", confirmation: "5", isPinEntered: true });
  // Both calls run in one act, with no redraw between them. The first removes the 5, and the
  // second must already see the empty confirmation to go on and shorten 1234 to 123.
  await screen.act((logic) => [logic.handleBackspace("confirmation"), logic.handleBackspace("confirmation")]);
  expect(screen.logic.pin).toBe("123");
});

test("changing the PIN tells of success only once it is stored", async () => {
  await AuthenticationStore.setAuthenticationPin("1111");
  const screen = await openPage({ isChangePin: true });
  // Only the first write is refused. Later calls reach the real method, so the old PIN can be put
  // back, which is why 1111 is found below.
  const write = jest.spyOn(secureStore, "set").mockRejectedValueOnce(new Error("The keychain is locked"));
  await type(screen, "pin", "1234");
  await type(screen, "confirmation", "1234");
  await jest.advanceTimersByTimeAsync(100);
  expect(device.alert.open.map(({ message }) => message)).toEqual(["Something went wrong. Please try again!"]);
  expect(await AuthenticationStore.getAuthenticationPin()).toBe("1111");
  expect(screen.navigation.pop).not.toHaveBeenCalled();

  device.alert.press("Ok");
  write.mockRestore();
  await type(screen, "pin", "1234");
  await type(screen, "confirmation", "1234");
  expect(device.alert.open.map(({ message }) => message)).toEqual(["PIN successfully changed"]);
  expect(await AuthenticationStore.getAuthenticationPin()).toBe("1234");
  expect(screen.navigation.pop).toHaveBeenCalledWith(2);
  // A change of PIN isn't a sign-in: the completion that would set this flag doesn't run.
  expect(await AuthenticationStore.getUserLoggedIn()).toBe(false);
});

describe("the end of a sign-in", () => {
  const partnerBankUser = async () => {
    await AccountStore.isAuth0SSOUser.set(false);
  };
  const hostedUser = async () => {
    await AccountStore.isAuth0SSOUser.set(true);
  };
  const biometricUser = () => {
    AuthenticationStore.isBiometricFlowForLogin = true;
  };

  // The columns are the case, its preparation, the isSSOUser route parameter, the reported event
  // and the next page. The biometric flag wins over isSSOUser, and isAuth0SSOUser only matters
  // when isSSOUser is true. The partner bank's user gets no offer of biometrics and so goes
  // straight to DrawerMenu.
  test.each([
    ["a password", () => {}, false, "MOB_LOGGED_IN", "BiometricAuthentication"],
    ["the phone's sensor", biometricUser, false, "BIOMETRIC_LOGIN_SUCCESS", "BiometricAuthentication"],
    ["the hosted identity service", hostedUser, true, "AUTH0_LOGIN_SUCCESS", "BiometricAuthentication"],
    ["the partner bank", partnerBankUser, true, "SSO_LOGIN_SUCCESS", "DrawerMenu"],
  ])("by %s is reported as such, and leads on without an answer", async (_case, prepare, isSSOUser, event, next) => {
    gateway.answers({ PrescribeMobileEvent: {} });
    await AccountStore.isSSOUser.set(false);
    await prepare();
    const screen = await openPage({ isSSOUser });
    await type(screen, "pin", "1234");
    await type(screen, "confirmation", "1234");
    expect(gateway.requests("PrescribeMobileEvent")).toMatchObject([{ EventName: event }]);
    expect(screen.navigation.navigate.mock.lastCall?.[0]).toBe(next);
    expect(await AuthenticationStore.getAuthenticationPin()).toBe("1234");
    expect([GlobalStore.checkUpdatedTermsCondition, GlobalStore.scanDevice]).toEqual([true, true]);
  });

  test("knows a second-brand cancellation before it asks for services, while the switches load beside", async () => {
    await AccountStore.isBWDUser.set(true);
    let tellDate = (_answer: object) => {};
    // The cancellation answer is held back until tellDate is called, which leaves time to look at
    // what was requested meanwhile.
    gateway.answers({
      GetCancellationStatus: () => new Promise((resolve) => (tellDate = resolve)),
      GetSectionsToDisplay: await AccountStore.serviceSections.get(),
    });
    const screen = await openPage();
    await type(screen, "pin", "1234");
    await type(screen, "confirmation", "1234");
    // The sections don't wait for the date: only the services are held up by the second brand's
    // preparation.
    expect(gateway.requests("GetSectionsToDisplay")).toHaveLength(1);
    await screen.act(() => tellDate({ cancelDate: "1/1/2020 10:00" }));
    expect(gateway.requests("Get-User-Active-Service-Details")).toEqual([]);
    expect(await AccountStore.isNoActiveServiceAccount.get()).toBe(true);
    await AccountStore.isBWDUser.set(false);
  });

  // The root routes decide the outcome. A CheckPin route on top, or a DrawerMenu nested in
  // OnboardingPage, makes the last step return before it navigates.
  const frame = { name: "OnboardingPage", state: { routes: [{ name: "DrawerMenu" }] } };
  test.each([
    ["past the PIN check that came up meanwhile", [{ name: "OnboardingPage" }, { name: "CheckPin" }]],
    ["over the page on which the user works already, with the new PIN", [frame]],
  ])("opens nothing %s", async (_case, routes) => {
    const screen = await openPage();
    screen.navigation.getRootState = (() => ({ routes })) as never;
    await type(screen, "pin", "1234");
    await type(screen, "confirmation", "1234");
    expect(screen.navigation.navigate).not.toHaveBeenCalled();
  });

  test("opens nothing for a user who was signed out meanwhile", async () => {
    let answerLate = (_answer: object) => {};
    const sections = new Promise<object>((resolve) => {
      answerLate = resolve;
    });
    gateway.answers({ GetSectionsToDisplay: () => sections });
    const screen = await openPage();
    await type(screen, "pin", "1234");
    await type(screen, "confirmation", "1234");
    // The sign-out happens while the set-up still waits for the sections. The watch on it began
    // before the set-up, so the late answer finds the user gone and no page is opened.
    await AuthenticationStore.clear();
    await screen.act(() => answerLate({}));
    expect(screen.navigation.navigate).not.toHaveBeenCalled();
  });

  // On iOS the completion returns before it asks for this permission, so there is nothing to test
  // there.
  if (os === "android") {
    test("sends the phone's data again once the user has answered the permission question", async () => {
      let answer = (_permission: "granted") => {};
      device.permissions.request = () => new Promise((resolve) => (answer = resolve));
      const screen = await openPage();
      await type(screen, "pin", "1234");
      await type(screen, "confirmation", "1234");
      // The first report belongs to the set-up and doesn't wait for the permission. The second one
      // hangs on the user's answer.
      expect(gateway.requests("SaveDeviceInformation")).toHaveLength(1);
      await screen.act(() => answer("granted"));
      expect(gateway.requests("SaveDeviceInformation")).toHaveLength(2);
    });
  }
});
