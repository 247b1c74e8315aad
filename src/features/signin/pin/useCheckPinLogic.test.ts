import { waitFor } from "@testing-library/react-native";
import { I18nService } from "@/i18n/I18nService";
import { rebuildLocalisedTables } from "@/i18n/localisedTable";
import { MessageConstants } from "@/i18n/MessageConstants";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import {
  type AccountInformation,
  defaultAccountInformation,
  defaultServiceSections,
  defaultUserServices,
} from "@/stores/accountRecords";
import { BreachStore } from "@/stores/BreachStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { VaultStore } from "@/stores/VaultStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { useCheckPinLogic } from "./useCheckPinLogic";

const onboarding = { routes: [{ name: "OnboardingPage", params: { screen: "Onboarding" } }] };
const frame = ["DrawerMenu", undefined, { pop: true }];
const noServices = { ...defaultUserServices, userServiceDTO: [] };
const nora = structuredClone(defaultAccountInformation) as AccountInformation;
nora._unifiedAccountInfo._personalAccountInformation.primaryEmail = "nora@household.example";

beforeEach(async () => {
  device.reset();
  gateway.answers({
    IsMobileUserTokenValid: { isTokenValid: true },
    GetSectionsToDisplay: defaultServiceSections,
    getPartnerDetails: { partnerId: 7 },
    GetPartnerLanguage: { PartnerLanguageList: ["English"] },
    "Get-User-Active-Service-Details": noServices,
    getAccountInformation: nora,
  });
  await AuthenticationStore.clear();
  await AccountStore.clear();
  await AccountStore.myServices.set(noServices);
  await AuthenticationStore.biometricsDetailsArray.clear();
  await AuthenticationStore.accessToken.set("token");
  await AuthenticationStore.expiry.set(new Date(Date.now() + 3_600_000));
  await AuthenticationStore.setAuthenticationPin("1234");
  await AuthenticationStore.setIsBiometricActionTaken(true);
  await AccountStore.accountInfo.set(nora);
  await AccountStore.firstName.set("Nora");
});

type Screen = Awaited<ReturnType<typeof openPage>>;
const openPage = (isChangePin = false) => renderLogic(useCheckPinLogic, { route: { params: { isChangePin } } });

async function type(screen: Screen, digits: string) {
  for (const digit of digits) await screen.act((logic) => logic.handleDigit(digit));
}

async function typeWrongPin(screen: Screen) {
  await type(screen, "9999");
  expect(screen.logic.isWrong).toBe(true);
  await screen.act(() => jest.advanceTimersByTimeAsync(1000));
}

const enrol = () => AuthenticationStore.addUserInBiometrics(false);
const leaveAndComeBack = () => {
  // What the app's lifecycle does on each return.
  const { checkPin } = GlobalStore;
  if (!checkPin.isAuthenticationInitiated) checkPin.showAuthentication = !checkPin.showAuthentication;
};
const prompts = () => device.biometrics.calls.filter(({ name }) => name === "authenticate").length;

describe("wrong PINs", () => {
  test("block the keys for a second, and the third one signs out without waiting for the user", async () => {
    const screen = await openPage();
    await type(screen, "9999");
    await type(screen, "1");
    await screen.act((logic) => logic.handleBackspace());
    expect(screen.logic).toMatchObject({ digits: "9999", isWrong: true });
    await screen.act(() => jest.advanceTimersByTimeAsync(1000));
    expect(screen.logic).toMatchObject({ digits: "", isWrong: false });
    await typeWrongPin(screen);
    await type(screen, "9999");
    expect(device.alert.open).toMatchObject([
      { title: "3 wrong PIN attempts", message: "You need to login again after 3 wrong PIN attempts" },
    ]);
    expect(screen.navigation.resetRoot).toHaveBeenCalledWith(expect.objectContaining(onboarding));
    expect([await AuthenticationStore.exists(), await AuthenticationStore.getAuthenticationPin()]).toEqual([false, ""]);
  });

  test("still count after the app was ended, but not after the right one", async () => {
    const unlocked = await openPage();
    await typeWrongPin(unlocked);
    await type(unlocked, "1234");
    unlocked.unmount();
    const ended = await openPage();
    await typeWrongPin(ended);
    await typeWrongPin(ended);
    ended.unmount(); // as Android does when it destroys the window
    const restarted = await openPage();
    expect(device.alert.open).toEqual([]);
    await type(restarted, "9999");
    expect(restarted.navigation.resetRoot).toHaveBeenCalled();
  });

  test("leave no way in to who ends the app during the logout", async () => {
    await enrol();
    await AuthenticationStore.wrongPins.set(3);
    const { navigation } = await openPage();
    await waitFor(() => expect(navigation.resetRoot).toHaveBeenCalled());
    expect(prompts()).toBe(0);
  });

  test("aren't counted for a user who wants to change the PIN", async () => {
    const screen = await openPage(true);
    for (let times = 0; times < 4; times++) await typeWrongPin(screen);
    await type(screen, "9999");
    await type(screen, "1234");
    expect(screen.navigation.navigate).toHaveBeenCalledWith("CreatePin", { isChangePin: true });
    expect(await AuthenticationStore.exists()).toBe(true);
  });
});

describe("the right PIN", () => {
  test("loads the account side by side, once in a run of the app", async () => {
    let release = () => {};
    const held = new Promise<void>((resolve) => (release = resolve));
    const late = (answer: object) => () => held.then(() => answer);
    gateway.answers({
      GetSectionsToDisplay: late(defaultServiceSections),
      getPartnerDetails: late({ partnerId: 7 }),
      "Get-User-Active-Service-Details": late(noServices),
      getAccountInformation: late(nora),
    });
    const screen = await openPage();
    await type(screen, "1234");
    expect(screen.logic.processing).toBe(true);
    const asked = ["GetSectionsToDisplay", "getPartnerDetails", "Active-Service-Details", "getAccountInformation"];
    const counts = () => asked.map((route) => gateway.requests(route).length);
    await waitFor(() => expect(counts()).toEqual([1, 1, 1, 1]));
    await screen.act(release);
    await waitFor(() => expect(screen.navigation.navigate).toHaveBeenCalledWith(...frame));
    screen.unmount();

    const again = await openPage();
    await type(again, "1234");
    expect(again.navigation.navigate).toHaveBeenCalledWith(...frame);
    expect(counts()).toEqual([1, 1, 1, 1]);
  });

  test("leads on without a network, with the services known from before", async () => {
    const breach = { showExposureRadar: true, isExposureLensServiceActive: true, showExposureRadarFAQ: true };
    await AccountStore.serviceSections.set({ ...defaultServiceSections, breach });
    AlertStore.showAlertsTab = true;
    const offline = () => Promise.reject(new Error("offline"));
    gateway.answers({ getAccountInformation: offline, GetSectionsToDisplay: offline, IsMobileUserTokenValid: offline });
    const screen = await openPage();
    expect(screen.logic).toMatchObject({ finishedLoading: true, firstName: "Nora" });
    await type(screen, "1234");
    await waitFor(() => expect(screen.navigation.navigate).toHaveBeenCalledWith(...frame));
    expect([AlertStore.showAlertsTab, BreachStore.isBreachServiceActive]).toEqual([false, true]);
  });

  test("brings the account's tabs also when the partner's languages can't be had", async () => {
    gateway.answers({
      GetPartnerLanguage: () => Promise.reject(new Error("down")),
      GetSectionsToDisplay: { ...defaultServiceSections, vault: { showVault: true } },
    });
    VaultStore.showVaultTab = false;
    const screen = await openPage();
    await type(screen, "1234");
    await waitFor(() => expect(screen.navigation.navigate).toHaveBeenCalledWith(...frame));
    expect(VaultStore.showVaultTab).toBe(true);
  });

  test("is asked for again by who comes back while the account still loads", async () => {
    let release = (_answer: object) => {};
    gateway.answers({ getAccountInformation: () => new Promise((resolve) => (release = resolve)) });
    const screen = await openPage();
    await type(screen, "1234");
    await screen.act(leaveAndComeBack);
    await screen.act(() => release(nora));
    expect(screen.logic.processing).toBe(false);
    expect(screen.navigation.navigate).not.toHaveBeenCalled();
    await type(screen, "1234");
    await waitFor(() => expect(screen.navigation.navigate).toHaveBeenCalled());
  });

  test("can be typed again when the way on fails", async () => {
    const screen = await openPage();
    jest.spyOn(AuthenticationStore.isBiometricActionTaken, "get").mockRejectedValueOnce(new Error("unreadable"));
    await type(screen, "1234");
    await waitFor(() => expect(telemetry.errors).toContain("Handle Correct Pin on Mobile Pin Page."));
    await waitFor(() => expect(screen.logic.processing).toBe(false));
    await type(screen, "1234");
    await waitFor(() => expect(screen.navigation.navigate).toHaveBeenCalledWith(...frame));
  });

  test("doesn't lead past a notice that comes at the last moment, and can be typed again after it", async () => {
    const screen = await openPage();
    jest.spyOn(AuthenticationStore.isBiometricActionTaken, "get").mockImplementationOnce(async () => {
      jest.spyOn(screen.navigation, "isFocused").mockReturnValueOnce(false);
      return true;
    });
    await type(screen, "1234");
    await waitFor(() => expect(screen.logic.processing).toBe(false));
    expect(screen.navigation.popToTop).not.toHaveBeenCalled();
    await type(screen, "1234");
    await waitFor(() => expect(screen.navigation.navigate).toHaveBeenCalledWith(...frame));
  });

  test("is followed by the offer of biometrics when it wasn't answered since the sign-in", async () => {
    await AuthenticationStore.setIsBiometricActionTaken(false);
    const screen = await openPage();
    await type(screen, "1234");
    const offer = ["BiometricAuthentication", { isFromCreatePin: false }];
    await waitFor(() => expect(screen.navigation.replace).toHaveBeenCalledWith(...offer));
  });
});

test("while the server still checks the session, Back leads nowhere and the PIN is asked for after a while", async () => {
  gateway.answers({ IsMobileUserTokenValid: () => new Promise(() => {}) });
  const screen = await openPage();
  expect([device.backButton.press(), screen.logic.finishedLoading]).toEqual([true, false]);
  await screen.act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.logic.finishedLoading).toBe(true);
  screen.unmount();
  expect(device.backButton.press()).toBe(false);
});

describe("the page that asks for the old PIN", () => {
  const held = () => [GlobalStore.checkPin.checkPinShown, device.backButton.press()];

  test("gives dialogs and Back free while another tab is shown", async () => {
    const { navigation } = await openPage(true);
    expect(held()).toEqual([true, true]);
    await navigation.blur();
    expect(held()).toEqual([false, false]);
    await navigation.focus();
    expect(held()).toEqual([true, true]);
  });

  test("lets no dialog over a lock that takes the focus from it", async () => {
    const { navigation } = await openPage(true);
    await openPage();
    await navigation.blur();
    expect(held()).toEqual([true, true]);
  });
});

test("a subscriber's own language shows while the PIN is typed, and isn't asked for twice", async () => {
  const french = structuredClone(nora);
  french._unifiedAccountInfo._languagePreference.displayName = "French";
  gateway.answers({
    GetPartnerLanguage: { PartnerLanguageList: ["English", "French"] },
    getAccountInformation: french,
  });
  await AccountStore.partnerDetails.set({ partnerId: 7 } as never);
  const screen = await openPage();
  expect(MessageConstants.Common.yes).toBe("Oui");
  await type(screen, "1234");
  expect(gateway.requests("getAccountInformation")).toHaveLength(1);
});

describe("the phone's sensor", () => {
  test("lets an enrolled user in once its prompt has gone", async () => {
    await enrol();
    I18nService.setRegionBasedOnLanguage("French");
    rebuildLocalisedTables();
    const screen = await openPage();
    expect(screen.logic.processing).toBe(true);
    const labels = { cancelLabel: "Annuler", fallbackLabel: "Saisir le NIP" };
    const prompt = device.biometrics.calls.find(({ name }) => name === "authenticate");
    expect(prompt?.arguments).toEqual([expect.objectContaining(labels)]);
    expect([screen.navigation.navigate.mock.calls.length, GlobalStore.isIAPFlow]).toEqual([0, true]);
    await screen.act(() => jest.advanceTimersByTimeAsync(2000));
    await waitFor(() => expect(screen.navigation.navigate).toHaveBeenCalledWith(...frame));
    expect(GlobalStore.isIAPFlow).toBe(false);
  });

  test.each([
    ["cancelled it", "UserCancel"],
    ["tapped its button for the PIN", "UserFallback"],
  ])("isn't offered again to who has %s, until the next lock", async (_what, name) => {
    await enrol();
    device.biometrics.authenticate = () => Promise.reject(Object.assign(new Error(), { name }));
    const screen = await openPage();
    expect(screen.logic.isPromptOpen).toBe(false);
    await screen.act(() => jest.advanceTimersByTimeAsync(2000));
    await screen.act(leaveAndComeBack);
    expect(prompts()).toBe(1);
    await type(screen, "1234");
    screen.unmount();
    await openPage();
    expect(prompts()).toBe(2);
  });

  test("is offered at the next lock also when the PIN came right after a cancelled prompt", async () => {
    await enrol();
    device.biometrics.authenticate = () => Promise.reject(Object.assign(new Error(), { name: "UserCancel" }));
    const screen = await openPage();
    await type(screen, "1234");
    screen.unmount();
    await jest.advanceTimersByTimeAsync(2000);
    await openPage();
    expect(prompts()).toBe(2);
  });

  test.each([
    ["that fails", () => Promise.reject(new Error("SensorNotEnrolled"))],
    ["without a type", async () => ""],
  ])("leaves it to the PIN, and is asked for at the next return, with a sensor %s", async (_case, answer) => {
    await enrol();
    device.biometrics.isSensorAvailable = answer;
    const screen = await openPage();
    await screen.act(() => jest.advanceTimersByTimeAsync(100));
    expect(screen.logic.isPromptOpen).toBe(false);
    device.biometrics.isSensorAvailable = async () => "Touch ID";
    await screen.act(leaveAndComeBack);
    expect(prompts()).toBe(1);
  });

  test("is asked for after a return once the notice over the PIN check is gone", async () => {
    await enrol();
    device.biometrics.isSensorAvailable = async () => "";
    const { navigation, act } = await openPage();
    device.biometrics.isSensorAvailable = async () => "Touch ID";
    await navigation.blur();
    await act(leaveAndComeBack);
    expect(prompts()).toBe(0);
    await navigation.focus();
    expect(prompts()).toBe(1);
  });

  test("unlocks nothing when it answers after a logout that came from elsewhere", async () => {
    await enrol();
    let recognise = () => {};
    device.biometrics.authenticate = () => new Promise<void>((resolve) => (recognise = resolve));
    GlobalStore.setCheckUpdatedTermsCondition(false);
    const screen = await openPage();
    await AuthenticationStore.clear();
    await screen.act(recognise);
    await screen.act(() => jest.advanceTimersByTimeAsync(2000));
    expect([await AuthenticationStore.getUserLoggedIn(), GlobalStore.checkUpdatedTermsCondition]).toEqual([
      false,
      false,
    ]);
    expect(screen.navigation.navigate).not.toHaveBeenCalled();
  });

  test("opens nothing once the server has ended the session", async () => {
    await enrol();
    let tell = (_answer: object) => {};
    gateway.answers({ IsMobileUserTokenValid: () => new Promise((resolve) => (tell = resolve)) });
    const screen = await openPage();
    await screen.act(() => tell({ isTokenValid: false }));
    await screen.act(() => jest.advanceTimersByTimeAsync(2000));
    expect(screen.navigation.resetRoot).toHaveBeenCalledWith(expect.objectContaining(onboarding));
    expect(screen.navigation.navigate).not.toHaveBeenCalled();
    expect(gateway.requests("MobileLogout")).toEqual([]);
  });
});
