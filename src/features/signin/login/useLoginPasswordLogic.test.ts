/*
 * Runs the hook of the password page against the local back end, whose users stand for the cases:
 * nora gets in, lars is locked out and dina is at the device limit. The tests look at the page's
 * state, at open alerts and at what is remembered afterwards. The stores carry values from one
 * test to the next, so the ones that matter are set before each.
 */
import { waitFor } from "@testing-library/react-native";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import type { PageProps } from "@/tables/routes";
import { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import { typedField } from "@/test/typedField";
import { useLoginPasswordLogic } from "./useLoginPasswordLogic";

/**
 * Puts the address into RegistrationStore, where the hook looks for it, as the route carries only
 * the partner and the expiry. The field is returned too, so that a test can see what is left in
 * it.
 */
async function openPage(name: string, { isPasswordExpired = false, typed = "Household-1" } = {}) {
  RegistrationStore.email = `${name}@household.example`;
  const field = typedField(typed);
  const route = { params: { partnerId: 100, isPasswordExpired } };
  const screen = await renderLogic(
    (props: PageProps<"LoginPassword">) => useLoginPasswordLogic(props, { current: field }),
    {
      route,
    },
  );
  return { screen, field };
}

/**
 * Needs a sign-in of its own to get a token the back end knows. The session is cleared after the
 * entry is stored, so that the page doesn't start out signed in.
 */
async function enrolInBiometrics(name: string) {
  const { refresh_token: refreshToken } = await localBackEnd.signIn(name);
  const entry = { email: `${name}@household.example`, enrolledInBiometrics: true, neverAskAgain: false, refreshToken };
  await AuthenticationStore.biometricsDetailsArray.set([entry]);
  await AuthenticationStore.clear();
}

const alerts = () => device.alert.open.map(({ message }) => message);
const remembered = async () => [await GlobalStore.email.get(), await GlobalStore.isRemember.get()];

// An earlier address is remembered from the start. That tells the three outcomes apart: left
// alone, replaced by the new address, or emptied.
beforeEach(async () => {
  device.reset();
  device.clock.pause = async () => {};
  AuthenticationStore.incorrectApp = false;
  AuthenticationStore.isRemember = false;
  AuthenticationStore.isUserLinkedToMultiplePartners = false;
  await GlobalStore.email.set("earlier@household.example");
  await GlobalStore.isRemember.set(true);
});

// The explanation belongs on the page, so no alert may open. The user asked to be remembered, yet
// the earlier address stays, because a sign-in with an error saves nothing.
test("a locked account gets its explanation, until something else is typed, and isn't remembered", async () => {
  AuthenticationStore.isRemember = true;
  const { screen } = await openPage("lars");
  await screen.act((logic) => logic.handleLoginButton());
  expect(screen.logic.passwordState.errorMessage).toMatch(
    /^Your account has been temporarily disabled .* customer support at \S+ You may also try to login after 15 minutes/,
  );
  expect([alerts(), await remembered()]).toEqual([[], ["earlier@household.example", true]]);
  await screen.act((logic) => logic.handlePasswordValueChange());
  expect(screen.logic.passwordState.errorMessage).toBe("");
});

// The second row shows that declining wipes the earlier address instead of keeping it. In the
// third the limit stops the saving, although dina asked for it.
test.each([
  ["nora", true, ["nora@household.example", true]],
  ["nora", false, ["", false]],
  ["dina", true, ["earlier@household.example", true]], // at the device limit
])("%s, who wants to be remembered: %s, is remembered as %s", async (name, isRemember, expected) => {
  AuthenticationStore.isRemember = isRemember;
  const { screen } = await openPage(name);
  await screen.act((logic) => logic.handleLoginButton());
  expect(await remembered()).toEqual(expected);
  expect(screen.logic.passwordState.showDeviceLimitExceed).toBe(name === "dina");
});

// Replaces the reader of a shared store with one that rejects, and puts the original back at the
// end for the tests that follow.
test("a sign-in that fails over what the phone has stored says so, and lets the user try again", async () => {
  const { get } = AuthenticationStore.trustedDeviceArray;
  AuthenticationStore.trustedDeviceArray.get = () => Promise.reject(new SyntaxError());
  const { screen } = await openPage("nora");
  // The promise is dropped here, and waitFor looks for the alert instead of waiting for the whole
  // sign-in.
  await screen.act((logic) => void logic.handleLoginButton());
  await waitFor(() => expect(alerts()).toEqual(["Something went wrong. Please try again!"]));
  expect(screen.logic.passwordState.processing).toBe(false);
  AuthenticationStore.trustedDeviceArray.get = get;
});

// Leaving is simulated by the blur event, which the hook listens to. The field has to be empty
// then, and RegistrationStore must not hold a copy either.
test("the password doesn't stay behind on a page that was left, nor in a store", async () => {
  const { screen, field } = await openPage("nora", { typed: "Household-1" });
  await screen.act((logic) => logic.handleLoginButton());
  await screen.navigation.blur();
  expect([field.getValue(), RegistrationStore.password]).toEqual(["", ""]);
});

// Two steps: the request only opens the dialog, without navigating, and the website opens when the
// user agrees to it there. The dialog has to be closed by then.
test("who has several partners resets the password on the website", async () => {
  AuthenticationStore.isUserLinkedToMultiplePartners = true;
  const { screen } = await openPage("nora");
  await screen.act((logic) => logic.handleForgotPassword());
  expect(screen.logic.passwordState.showForgotPasswordDialog).toBe(true);
  expect(screen.navigation.navigate).not.toHaveBeenCalled();
  await screen.act((logic) => logic.openForgotPassword());
  expect(screen.logic.passwordState.showForgotPasswordDialog).toBe(false);
  expect(device.links.calls.at(-1)?.arguments[0]).toMatch(/\/forgot-password$/);
});

// A single language leaves nothing to choose from, so the option appears from two on.
test.each([
  [["EN"], false],
  [["EN", "FR"], true],
])("a partner with the languages %s offers a choice: %s", async (PartnerLanguageList, isOffered) => {
  localBackEnd.answer("GetPartnerLanguage", { body: { PartnerLanguageList } });
  const { screen } = await openPage("nora");
  expect(screen.logic.passwordState.showLanguageChangeOption).toBe(isOffered);
});

describe("an enrolled user", () => {
  // The refusal is set for one request only. It has to produce the alert and no navigation, so
  // that the user stays on the page and can type the password.
  test("signs in by the sensor, or by the password when the token no longer serves", async () => {
    await enrolInBiometrics("nora");
    const { screen } = await openPage("nora");
    expect(screen.logic.passwordState.biometryType).not.toBe("");
    localBackEnd.answer("connect/token", { status: 400, times: 1 });
    await screen.act((logic) => logic.handleLoginViaBiometrics());
    expect([alerts(), screen.navigation.navigate.mock.calls]).toEqual([
      ["Please add your password and try again."],
      [],
    ]);
    // Enrols anew, so that the second try has a token that serves. This time the sign-in moves on
    // to the choice of a delivery method.
    await enrolInBiometrics("nora");
    await screen.act((logic) => logic.handleLoginViaBiometrics());
    expect(screen.navigation.navigate.mock.calls[0]?.[0]).toBe("MFASelectDeliveryMethod");
  });

  // The store's flag has to go down with the page's, as the page copies it after each sign-in.
  test("hears of the device limit", async () => {
    await enrolInBiometrics("dina");
    const { screen } = await openPage("dina");
    await screen.act((logic) => logic.handleLoginViaBiometrics());
    expect(screen.logic.passwordState.showDeviceLimitExceed).toBe(true);
    await screen.act((logic) => logic.hideDeviceLimit());
    expect([screen.logic.passwordState.showDeviceLimitExceed, AuthenticationStore.showDeviceLimitExceed]).toEqual([
      false,
      false,
    ]);
  });

  // She is enrolled and the phone has a sensor, as in the first test of this group. The expiry
  // alone takes the offer away.
  test("whose password has expired has to type it", async () => {
    await enrolInBiometrics("nora");
    const { screen } = await openPage("nora", { isPasswordExpired: true });
    expect(screen.logic.passwordState.biometryType).toBe("");
  });
});
