/*
 * Runs the hook of the e-mail page against a local back end and a simulated device, then checks
 * where it navigated and what the stores hold. The cases follow the ways on from a submission:
 * password, sensor, hosted sign-on or an error. The stores are shared between the tests, which is
 * why remembered values are cleared before each one.
 */
import { ConfigService } from "@/config/ConfigService";
import { buildSettings } from "@/platform/buildSettings";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import type { PageProps, Routes } from "@/tables/routes";
import { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { useLoginEmailLogic } from "./useLoginEmailLogic";

/** The page with an address typed, before "Continue". */
function openPage(typed: string, route: { params?: Routes["LoginEmail"] } = {}) {
  // Has just the three methods the hook calls. Validation passes whatever was typed, so these
  // tests don't cover an address the field would reject.
  const field = { getValue: () => typed, validate: () => true, focus: () => {} } as TextFieldHandle;
  return renderLogic((props: PageProps<"LoginEmail">) => useLoginEmailLogic(props, { current: field }), { route });
}

/**
 * Signs in at the local back end to get a refresh token it knows, then files that token under the
 * address. Clearing comes last, so that the page opens without a session; the entry survives it.
 */
async function enrolInBiometrics(email: string) {
  const { refresh_token: refreshToken } = await localBackEnd.signIn("nora");
  const entry = { email, enrolledInBiometrics: true, neverAskAgain: false, refreshToken };
  await AuthenticationStore.biometricsDetailsArray.set([entry]);
  await AuthenticationStore.clear();
}

function runAs(brand: string) {
  buildSettings.FLAVOR = brand;
  ConfigService.get();
}

const nora = "nora@household.example";
const byPassword = ["LoginPassword", { partnerId: 100, isPasswordExpired: false }];

// What one test has remembered would otherwise show up in the next. Pauses end at once, so that no
// test waits in real time.
beforeEach(async () => {
  device.reset();
  device.clock.pause = async () => {};
  await GlobalStore.email.clear();
  await GlobalStore.isRemember.clear();
});

// The choice goes no further than AuthenticationStore at this point. The empty address in
// GlobalStore shows that nothing is saved before the password page has done its part.
test("blanks around an address don't count, and the choice to remember it waits for the password", async () => {
  const { act, navigation } = await openPage(` ${nora} `);
  await act((logic) => logic.setSelection(true));
  await act((logic) => logic.handleSubmit());
  expect(navigation.navigate.mock.calls).toEqual([byPassword]);
  expect([RegistrationStore.email, AuthenticationStore.isRemember]).toEqual([nora, true]);
  expect(await GlobalStore.email.get()).toBe("");
});

// The back end fails three times and then answers normally, so a later submission can get through.
// The error must also leave processing false, or the page would seem busy for good.
test("a failing check can be tried again", async () => {
  localBackEnd.answer("ValidateIfEmailExist", { status: 500, times: 3 });
  const screen = await openPage(nora);
  await screen.act((logic) => logic.handleSubmit());
  const errorMessage = "Something went wrong. Please try again!";
  expect(screen.logic.emailPageState).toMatchObject({ errorMessage, processing: false });
  await screen.act((logic) => logic.handleSubmit());
  expect(screen.navigation.navigate.mock.calls).toEqual([byPassword]);
});

describe("an enrolled user", () => {
  // The entry is filed with a capital N and the address typed without one, so this also shows that
  // case doesn't matter. Nobody ticked the choice to be remembered here; the sign-in by the sensor
  // remembers the address all the same.
  test("is signed in by the sensor and remembered", async () => {
    await enrolInBiometrics("Nora@household.example");
    const { act, navigation } = await openPage(nora);
    await act((logic) => logic.handleSubmit());
    expect(navigation.navigate.mock.calls[0]?.[0]).toBe("MFASelectDeliveryMethod");
    expect([await GlobalStore.email.get(), await GlobalStore.isRemember.get()]).toEqual([nora, true]);
  });

  // The first two cases fail at the sensor, the third earlier, when the token is refused. All of
  // them must end in the same single navigation, without an error on the way.
  test.each([
    ["cancels", () => (device.biometrics.authenticate = () => Promise.reject(new Error("UserCancel")))],
    ["has no sensor any more", () => (device.biometrics.isSensorAvailable = () => Promise.reject(new Error("None")))],
    ["has an outdated token", () => localBackEnd.answer("connect/token", { status: 400, times: 1 })],
  ])("who %s goes on by password", async (_case, prepare) => {
    await enrolInBiometrics(nora);
    prepare();
    const { act, navigation } = await openPage(nora);
    await act((logic) => logic.handleSubmit());
    expect(navigation.navigate.mock.calls).toEqual([byPassword]);
  });

  // The wrong app is only noted in the store while the navigation stays the ordinary one. No
  // session may remain. The brand is put back before the expectations, so that a failing one
  // doesn't leave the business app to later tests.
  test("of another app goes by password, which this app refuses", async () => {
    await enrolInBiometrics(nora);
    runAs("corvaneBusiness");
    const { act, navigation } = await openPage(nora);
    await act((logic) => logic.handleSubmit());
    runAs("myCorvane");
    expect(navigation.navigate.mock.calls).toEqual([byPassword]);
    expect([AuthenticationStore.incorrectApp, await AuthenticationStore.exists()]).toEqual([true, false]);
  });

  // The flag exists twice, in the store and in the page's state. Hiding the message has to lower
  // both, or the next copy from the store would bring it back.
  test("hears of the device limit", async () => {
    await enrolInBiometrics(nora);
    const body = { HasError: false, Errors: [], isDeviceLimitExceed: true };
    localBackEnd.answer("IsMobileDeviceLimitExceeded", { body });
    const screen = await openPage(nora);
    await screen.act((logic) => logic.handleSubmit());
    expect(screen.navigation.navigate).not.toHaveBeenCalled();
    expect(screen.logic.emailPageState.showDeviceLimitExceed).toBe(true);
    await screen.act((logic) => logic.hideDeviceLimit());
    expect([screen.logic.emailPageState.showDeviceLimitExceed, AuthenticationStore.showDeviceLimitExceed]).toEqual([
      false,
      false,
    ]);
  });
});

describe("the hosted identity service", () => {
  const hugo = "hugo@household.example";

  // The order of the two calls matters: the browser's session is cleared before the new sign-on.
  // Nora's remembered address gives way to an empty one, because Hugo didn't ask to be remembered.
  test("signs its user on without code or device limit, and ends whatever sign-in the browser still knows", async () => {
    await GlobalStore.email.set(nora);
    const { act, navigation } = await openPage(hugo);
    await act((logic) => logic.handleSubmit());
    const params = { isChangePin: false, isSSOUser: true };
    expect(navigation.navigate.mock.calls).toEqual([["Login", { screen: "CreatePin", params }]]);
    const [clearing, signOn] = device.hostedIdentity.calls;
    expect([clearing?.name, signOn?.arguments[0]]).toEqual([
      "clearSession",
      expect.objectContaining({ email: hugo, brand: "corvane", ephemeralSession: true }),
    ]);
    expect([await AccountStore.isAuth0SSOUser.get(), await GlobalStore.email.get()]).toEqual([true, ""]);
  });

  // An error with an empty text comes back as undefined, not as "". Only "" stands for success, so
  // this still has to count as a failure.
  test("left without signing on leads back, even without a reason", async () => {
    device.hostedIdentity.authorize = () => Promise.reject(new Error());
    const { act, navigation } = await openPage(hugo);
    await act((logic) => logic.handleSubmit());
    expect(navigation.goBack).toHaveBeenCalledTimes(1);
    expect(await AccountStore.isAuth0SSOUser.get()).toBe(false);
  });
});

// No submission is needed: the parameter alone starts the flow. The first page leaves the flag in
// RegistrationStore up, so finding it down at the end proves that the failure lowered it.
test("the partner bank's link leads to its sign-on, or says that it can't", async () => {
  const route = { params: { isPellmontFlow: true } };
  const { navigation } = await openPage("", route);
  const ssoDetails = expect.objectContaining({ PartnerId: [428] });
  expect(navigation.navigate.mock.calls).toEqual([["SSOPage", { ssoDetails }]]);
  localBackEnd.answer("enroll/GetEncryptedPellmontBankSSODetails", { status: 500 });
  const { logic } = await openPage("", route);
  expect(logic.emailPageState).toMatchObject({ errorMessage: "Something went wrong. Please try again!" });
  expect(RegistrationStore.isSSOFlowInitiated).toBe(false);
});

// Nothing was submitted, so the release on unmounting is the one call the sensor gets.
test("leaving the page closes the sensor's prompt", async () => {
  const { unmount } = await openPage(nora);
  unmount();
  expect(device.biometrics.calls.map(({ name }) => name)).toEqual(["release"]);
});
