/*
 * Tests the logic of the two code pages against a played gateway, mostly through the hooks alone,
 * and the whole entry page once. Each group has an `openPage` that renders its hook with route
 * parameters; `act` then calls the handlers, and the tests look at requests, navigation, alerts
 * and state. The stores are shared by all the tests, so what one leaves there has to be cleared
 * for the next.
 */
import { NavigationContainer, type ParamListBase } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { screen as page, render, waitFor } from "@testing-library/react-native";
import { os } from "@/platform/os";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import type { PageProps } from "@/tables/routes";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { typedField } from "@/test/typedField";
import { useMFASelectDeliveryMethodLogic } from "./useMFASelectDeliveryMethodLogic";
import { useVerifyMFACodeLogic } from "./useVerifyMFACodeLogic";
import { VerifyMFACode } from "./VerifyMFACode";

const generalError = "Something went wrong. Please try again!";
/**
 * Messages of the open alerts, in the order in which the tests expect them.
 */
const alerts = () => device.alert.open.map(({ message }) => message);

beforeEach(async () => {
  device.reset();
  // A pause ends at once, so that no test waits for real time.
  device.clock.pause = async () => {};
  RegistrationStore.isMFAVerified = false;
  // One test marks the device as trusted, which would otherwise carry over to the next.
  await AuthenticationStore.trustedDeviceArray.clear();
});

describe("the choice of a way to get the code", () => {
  // Takes pairs of method type and address and makes the route's list of them. Called without
  // pairs it gives an empty list, which is a case of its own below.
  const openPage = (...methods: [string, string][]) => {
    const communicationList = methods.map(([methodType, recepientAddress]) => ({ methodType, recepientAddress }));
    const route = { params: { communicationList, isForcePasswordUpdate: false } };
    return renderLogic<ReturnType<typeof useMFASelectDeliveryMethodLogic>, PageProps<"MFASelectDeliveryMethod">>(
      useMFASelectDeliveryMethodLogic,
      { route },
    );
  };
  const email: [string, string] = ["EMAIL", "nora@household.example"];
  const text: [string, string] = ["SMS", "5855550151"];

  // Each row gives the options, then the expected preference and masked address. The masks keep
  // the length: 5855550151 becomes six stars and its last four digits. In the e-mail address,
  // "nora" keeps three letters, and "household" its first and last with seven stars between.
  test.each([
    ["the first one without a tap", [text, email], 1, "******0151"],
    ["e-mail for what it doesn't know", [["Pigeon", "nora@household.example"]], 0, "nor*@h*******d.example"],
    ["e-mail without any option", [], 0, ""],
  ] as [string, [string, string][], number, string][])("takes %s", async (_case, methods, preference, address) => {
    gateway.answers({ GenerateAndSendMFA: { isSuccess: true, mfaAuthToken: "token" } });
    const { act, navigation } = await openPage(...methods);
    await act((logic) => logic.generateSendMFAAndNavigate());
    expect(gateway.requests("GenerateAndSendMFA")).toEqual([{ MFAPreference: preference }]);
    expect(navigation.navigate.mock.calls).toEqual([
      ["VerifyMFACode", expect.objectContaining({ preference, deliveryMethodValue: address })],
    ]);
    // The token must stay out of the route's parameters; the next page gets it from
    // `AuthenticationService`.
    expect(JSON.stringify(navigation.navigate.mock.calls)).not.toContain("token");
  });

  test("tells of a code that couldn't be sent, and tries the same way again", async () => {
    // No answer for the sending has been set up at this point, so the first request fails.
    const screen = await openPage(email, text);
    await screen.act((logic) => logic.handleRadioButton("1"));
    await screen.act((logic) => logic.generateSendMFAAndNavigate());
    expect(screen.logic.codeDeliveryState).toMatchObject({ errorMessage: generalError, processing: false });
    gateway.answers({ GenerateAndSendMFA: { isSuccess: true, mfaAuthToken: "token" } });
    await screen.act((logic) => logic.generateSendMFAAndNavigate());
    // Both requests carry 1, so the failure didn't set the choice back to the first option,
    // e-mail.
    expect(gateway.requests("GenerateAndSendMFA")).toEqual([{ MFAPreference: 1 }, { MFAPreference: 1 }]);
    expect(screen.logic.codeDeliveryState.errorMessage).toBe("");
  });
});

describe("the verification code", () => {
  // Parameters of a user who came without the delivery choice, so that a resend sends a code
  // instead of going back.
  const sent = {
    preference: 1,
    deliveryMethodValue: "******0151",
    fromCommunicationOptions: false,
    isForcePasswordUpdate: false,
  };
  const openPage = (params: Partial<typeof sent> = {}) => {
    const field = { current: typedField("123456") };
    const route = { params: { ...sent, ...params } };
    return renderLogic((props: PageProps<"VerifyMFACode">) => useVerifyMFACodeLogic(props, field), { route });
  };

  test("may be refused once; a request that fails isn't a try", async () => {
    const screen = await openPage();
    const submit = () => screen.act((logic) => logic.handleContinue());
    gateway.answers({ ValidateMFA: { isSuccess: false, hasError: true } });
    await submit();
    // Lies between two refusals on purpose: if the failure counted, this second submit would
    // already lead away, and the check after it would fail.
    gateway.answers({ ValidateMFA: () => Promise.reject(new Error("offline")) });
    await submit();
    expect(screen.navigation.navigate).not.toHaveBeenCalled();
    gateway.answers({ ValidateMFA: { isSuccess: false, hasError: true } });
    await submit();
    // The third submit is the second refusal and reaches the limit.
    expect(screen.navigation.navigate.mock.calls).toEqual([["LoginEmail", {}, { pop: true }]]);
    expect(alerts()).toEqual([
      "Your Temporary Verification Code is incorrect",
      generalError,
      "You have exceeded maximum limit for entering verification code.",
    ]);
  });

  test("of the last message counts, and the old one leaves the field", async () => {
    const screen = await openPage();
    gateway.answers({ GenerateAndSendMFA: { isSuccess: true, mfaAuthToken: "second" } });
    await screen.act((logic) => logic.onResend());
    // The second resend fails, so the token of the first one must stay in use.
    gateway.answers({ GenerateAndSendMFA: { isSuccess: false }, ValidateMFA: { isSuccess: true } });
    await screen.act((logic) => logic.onResend());
    expect(alerts()).toEqual(["Code Resent Successfully", generalError]);
    await screen.act((logic) => logic.handleContinue());
    // The token is the one from the last sending that worked, and the code typed before the resend
    // is no longer sent.
    expect(gateway.requests("ValidateMFA")).toEqual([{ MFAAuthToken: "second", SecureCode: "" }]);
  });

  test.each([
    [false, ["CreatePin", { isChangePin: false, isSSOUser: false }]],
    [true, ["ChangePassword", { isLoginFlow: true, isForcePasswordUpdate: true }]],
  ])("leads on; a new password is due: %s", async (isForcePasswordUpdate, opened) => {
    // Neither `setDeviceTrusted` nor `isEmailTrusted` is handed an address, so the one in the
    // store has to be set first.
    RegistrationStore.email = "nora@household.example";
    gateway.answers({ ValidateMFA: { isSuccess: true } });
    const screen = await openPage({ isForcePasswordUpdate });
    await screen.act((logic) => logic.handleSwitchChange(true));
    await screen.act((logic) => logic.handleContinue());
    expect(screen.navigation.navigate.mock.calls).toEqual([opened]);
    // The trust is saved in the background, after which the page doesn't wait for it; this looks
    // at the result in the store.
    expect(await AuthenticationStore.isEmailTrusted()).toBe(true);
  });

  test("comes out of the text message: the first one on Android, on iOS by the keyboard until a key is pressed", async () => {
    const screen = await openPage();
    expect(screen.logic.isCodeOffered).toBe(os === "ios");
    // On iOS the hook registers no listener, so neither message changes the state. On Android the
    // first fills both values and the second is ignored.
    await screen.act(() => device.VAZIdariz.receiveCode("111111"));
    await screen.act(() => device.VAZIdariz.receiveCode("222222"));
    const code = os === "android" ? "111111" : "";
    expect(screen.logic.verificationCodeState).toMatchObject({ mfaCode: code, secretCodeValue: code });
    // Stands for a key press, which ends the keyboard's offer; on Android there was none to end.
    await screen.act((logic) => logic.mfaFieldUpdated("1"));
    expect(screen.logic.isCodeOffered).toBe(false);
  });

  test("comes before anything that a signed-in user has to settle", async () => {
    // Marks the terms as due for a check. The page must neither ask the back end for them nor use
    // up this mark while the sign-in is unfinished.
    GlobalStore.setCheckUpdatedTermsCondition(true);
    // The hook knows nothing of the terms, so the whole page is mounted here, in a real navigator
    // that provides its `navigation` and `route`.
    const Stack = createStackNavigator<ParamListBase & { VerifyMFACode: typeof sent }>();
    render(
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="VerifyMFACode" component={VerifyMFACode} initialParams={sent} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
    // The checks below say that something didn't happen, so they mean something only once the page
    // is up.
    await waitFor(() => expect(page.getByTestId("mfa_submit_button")).toBeOnTheScreen());
    expect(gateway.requests("getPartnerLatestTermsConditions")).toEqual([]);
    expect(GlobalStore.checkUpdatedTermsCondition).toBe(true);
    // `beforeEach` doesn't touch this mark, so the test takes it back itself.
    GlobalStore.setCheckUpdatedTermsCondition(false);
  });
});
