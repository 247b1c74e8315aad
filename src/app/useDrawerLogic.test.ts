/*
 * Drives the drawer hook through a rendered screen and checks what a user would get: the entries,
 * the navigation calls, the logged events and the state a logout leaves behind. The stores are
 * shared by the tests, so each test starts from the same signed-in account. An answer of the
 * gateway has to be set before the step that requests it. Steps that start asynchronous work run
 * inside act, after which drawer.logic is the hook's latest result.
 */
import { AccountApi } from "@/api/AccountApi";
import { ServicesApi } from "@/api/useServicesApi";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { os } from "@/platform/os";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import {
  type AccountInformation,
  defaultAccountInformation,
  defaultServiceSections,
  type PartnerDetails,
} from "@/stores/accountRecords";
import { GlobalStore } from "@/stores/GlobalStore";
import { VpnStore } from "@/stores/VpnStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { AccountUtils } from "@/utils/AccountUtils";
import { useDrawerLogic } from "./useDrawerLogic";

/**
 * A deep copy, because a nested record is written to next: without it the address would end up in
 * the default that other code shares.
 */
const nora = structuredClone(defaultAccountInformation) as AccountInformation;
nora._unifiedAccountInfo._personalAccountInformation.primaryEmail = "nora@household.example";
const onboarding = { routes: [{ name: "OnboardingPage", params: { screen: "Onboarding" } }] };
/**
 * Two partner ids make the list longer than one, which is what the logout takes as a shared
 * address.
 */
const sharedAddress = { ValidateIfEmailExist: { SSO: { PartnerId: ["100", "536"] } } };

const openDrawer = () => renderLogic(useDrawerLogic);
type DrawerScreen = Awaited<ReturnType<typeof openDrawer>>;
/**
 * Flattens the sections and keeps their order. The keys are the translated labels, so in French
 * the entry is found as Déconnexion and not as Logout.
 */
const entriesOf = ({ logic }: DrawerScreen) =>
  logic.drawerState.section.flatMap(({ data }) => data.map(({ key }) => key));

beforeEach(async () => {
  device.reset();
  await AccountStore.clear();
  await AuthenticationStore.clear();
  await AuthenticationStore.biometricsDetailsArray.clear();
  await AuthenticationStore.accessToken.set("token");
  await AccountStore.accountInfo.set(nora);
  // The default is a logout that the server accepts. Tests that set further answers rely on this
  // one staying in force, and the refused logout replaces it under the same name.
  gateway.answers({ MobileLogout: { hasError: false } });
});

test("the entries don't depend on the partner's logo, which stays while its host can't be reached", async () => {
  await AccountStore.partnerDetails.set({ imageURLLarge: "https://logos.example/logo.png" } as PartnerDetails);
  AccountStore.hideBilling = true;
  const drawer = await openDrawer();
  // The logo is read after the entries have been stored, so a failed read leaves imageData unset
  // and the list complete.
  expect(drawer.logic.drawerState.imageData).toBeUndefined();
  expect(entriesOf(drawer)).toContain("Logout");
  expect(entriesOf(drawer)).not.toContain("Billing Information");
});

test("the drawer follows the VPN, the services and the language, and redraws for nothing else", async () => {
  const drawer = await openDrawer();
  await drawer.act(() => VpnStore.assignVpnConnect(true));
  expect(drawer.logic.drawerState.isVpnConnected).toBe(true);

  // The hook returns a new object at each drawing, so finding the same object afterwards proves
  // that an update with nothing new drew nothing.
  const settled = drawer.logic;
  await drawer.act(() => AccountUtils.requiredStepsForServiceInfo(null));
  expect(drawer.logic).toBe(settled);
  // The drawer doesn't watch this value itself: it is picked up when the next step makes the
  // drawer read the account again.
  await AccountStore.isNoActiveServiceAccount.set(true);
  await drawer.act(() => AccountUtils.requiredStepsForServiceInfo(null));
  expect(entriesOf(drawer)).toEqual(["Services", "Logout", "App Settings", "Legal Documents"]);

  AccountStore.isTranslateAvailable = true;
  await drawer.act(() => AccountUtils.setRegionBasedOnLanguage(AppConstants.language.french.displayName));
  expect(entriesOf(drawer)).toContain("Déconnexion");
  // The language outlives the test, and the tests below look for English labels.
  await drawer.act(() => AccountUtils.setRegionBasedOnLanguage(AppConstants.language.english.displayName));
});

test("the drawer follows a change of package whose switches arrive last", async () => {
  let arrive = () => {};
  const switches = { ...defaultServiceSections, showVPN: true };
  gateway.answers({
    "Get-User-Active-Service-Details": { userServiceDTO: [{ active: true, serviceId: 1 }] },
    // Holds the answer back: the request stays pending until the test calls arrive, which gets its
    // real body once the request is made.
    GetSectionsToDisplay: () => new Promise((resolve) => (arrive = () => resolve(switches))),
  });
  const drawer = await openDrawer();
  // void keeps act from waiting for the whole operation, which can't end before arrive is called.
  await drawer.act(() => void new ServicesApi(AccountApi).handleOperationsPostUpgradeDowngrade());
  expect(entriesOf(drawer)).not.toContain("Secure My Network");
  await drawer.act(() => arrive());
  expect(entriesOf(drawer)).toContain("Secure My Network");
});

test("an entry opens its page, closes the drawer and is an event", async () => {
  const { logic, navigation } = await openDrawer();
  logic.handleMenuItemTap("BillingInformation");
  logic.handleMenuItemTap("Services");
  const services = { purchaseDone: false, activeIndex: 0, message: "" };
  // toEqual ignores undefined properties, so the params that billing doesn't have need not be
  // listed.
  expect(navigation.navigate.mock.calls).toEqual([
    ["Drawer", { screen: "BillingInformation" }],
    ["Drawer", { screen: "Services", params: services }],
  ]);
  expect(navigation.closeDrawer).toHaveBeenCalledTimes(2);
  expect(device.telemetry.events.map(({ name }) => name)).toEqual(["BillingInfo", "Services"]);
});

describe("logout", () => {
  const logOut = async (drawer: DrawerScreen) => {
    await drawer.act(({ handleMenuItemTap }) => handleMenuItemTap("Logout"));
    await drawer.act(() => device.alert.press("Yes"));
  };

  test("leads to onboarding, in English, without asking whose the address is", async () => {
    AccountStore.isTranslateAvailable = true;
    AccountUtils.setRegionBasedOnLanguage(AppConstants.language.french.displayName);
    const drawer = await openDrawer();
    await drawer.act(({ handleMenuItemTap }) => handleMenuItemTap("Logout"));
    // The alert takes its texts when it opens, so its button is still French here, although the
    // logout then ends in English.
    await drawer.act(() => device.alert.press("Oui"));
    expect(drawer.navigation.resetRoot).toHaveBeenCalledWith(expect.objectContaining(onboarding));
    expect([drawer.logic.loaderVisible, MessageConstants.drawer.home]).toEqual([false, "Home"]);
    // This user isn't enrolled in biometrics, so the check of the address is skipped before a
    // request is made.
    expect(gateway.requests("ValidateIfEmailExist")).toEqual([]);
  });

  test("that the server refuses leaves a signed-in user before a usable drawer", async () => {
    gateway.answers({ MobileLogout: { hasError: true } });
    const drawer = await openDrawer();
    await logOut(drawer);
    await drawer.act(() => jest.advanceTimersByTimeAsync(100));
    expect(device.alert.open).toMatchObject([{ message: "Not able to log out user" }]);
    expect([drawer.logic.loaderVisible, await AuthenticationStore.exists()]).toEqual([false, true]);
    expect(drawer.navigation.resetRoot).not.toHaveBeenCalled();
  });

  test.each([
    ["Yes", true, false],
    ["No", false, true],
  ])("of an address with two accounts asks about biometrics: %s", async (_answer, isYes, staysEnrolled) => {
    gateway.answers(sharedAddress);
    await AuthenticationStore.addUserInBiometrics();
    const user = await AuthenticationStore.getUserValueForBiometrics();
    const drawer = await openDrawer();
    await logOut(drawer);
    expect(drawer.logic).toMatchObject({
      showSameEmailAlert: true,
      loaderVisible: false,
      biometryType: os === "ios" ? "Face ID" : "Biometrics",
    });
    // Signed out but not yet moved: the flag stays true while the question is open and falls with
    // the answer.
    expect([GlobalStore.logOut.logOutSuccess, await AuthenticationStore.exists()]).toEqual([true, false]);
    expect(drawer.navigation.resetRoot).not.toHaveBeenCalled();

    await drawer.act(({ handleSameEmailAlertTap }) => handleSameEmailAlertTap(isYes));
    expect(drawer.navigation.resetRoot).toHaveBeenCalledWith(expect.objectContaining(onboarding));
    expect([drawer.logic.showSameEmailAlert, GlobalStore.logOut.logOutSuccess]).toEqual([false, false]);
    expect(await AuthenticationStore.isUserEnrolledInBiometrics(user)).toBe(staysEnrolled);
  });

  test("leaves to onboarding all the same when biometrics can't be switched off", async () => {
    await AccountStore.partnerDetails.set({} as PartnerDetails);
    gateway.answers(sharedAddress);
    await AuthenticationStore.addUserInBiometrics();
    const drawer = await openDrawer();
    await logOut(drawer);
    // Put in place after the logout, so that the failure hits the removal that the answer Yes asks
    // for.
    jest.spyOn(AuthenticationStore, "removeUserFromBiometrics").mockRejectedValue(new Error("The device is full"));
    await drawer.act(({ handleSameEmailAlertTap }) => handleSameEmailAlertTap(true));
    expect(drawer.navigation.resetRoot).toHaveBeenCalledWith(expect.objectContaining(onboarding));
    expect(GlobalStore.logOut.logOutSuccess).toBe(false);
    expect(device.telemetry.errors).toEqual(["Issue For Same Email Logout"]);
  });

  test("of a phone without a sensor asks nothing more", async () => {
    gateway.answers(sharedAddress);
    // Set before the drawer opens, because the sensor is looked up once at mount. The rejection
    // leaves biometryType empty, and that alone stops the question, even for an enrolled user at a
    // shared address.
    device.biometrics.isSensorAvailable = () => Promise.reject(new Error("SensorNotSupported"));
    await AuthenticationStore.addUserInBiometrics();
    const drawer = await openDrawer();
    await logOut(drawer);
    expect(drawer.logic.showSameEmailAlert).toBe(false);
    expect(drawer.navigation.resetRoot).toHaveBeenCalledWith(expect.objectContaining(onboarding));
  });
});
