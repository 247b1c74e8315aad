import { configure, waitFor } from "@testing-library/react-native";
import { RegisterApi } from "@/api/RegisterApi";
import type { OAuthRequest } from "@/platform/oauth";
import { os } from "@/platform/os";
import { RegistrationStore } from "@/stores/RegistrationStore";
import type { Routes } from "@/tables/routes";
import { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import { signOnAsPetra } from "@/test/signOnAsPetra";
import { useSSODetailsLogic } from "./useSSODetailsLogic";

configure({ asyncUtilTimeout: 15_000 }); // the requests take what the machine gives them

const onIos = os === "ios" ? test : test.skip;
const pinScreen = ["Login", { screen: "CreatePin", params: { isChangePin: false, isSSOUser: true } }];

const cancel = () => Promise.reject(new Error("The sign-on page was closed"));

async function openPage(params?: Routes["SSOPage"]) {
  const ssoDetails = await RegisterApi.getPellmontBankSSODetails();
  return renderLogic(useSSODetailsLogic, { route: { params: params ?? { ssoDetails } } });
}

const alerts = () => device.alert.open.map(({ message }) => message);
const browsersTried = () =>
  device.oauth.calls.map(({ arguments: [request] }) => (request as OAuthRequest).iosCustomBrowser);

beforeEach(async () => {
  jest.useRealTimers(); // the requests take real time, and `waitFor` would skip it
  device.reset();
  device.oauth.authorize = signOnAsPetra;
  await RegistrationStore.defaultBrowser.clear();
});

test("a new customer accepts the terms first and is known from then on", async () => {
  const first = await openPage();
  await waitFor(() => expect(first.logic.ssoState.showTermsAndCondition).toBe(true));
  expect(localBackEnd.requests("ValidateAndProcesSSOEnrollment")).toEqual([]);
  await first.act((logic) => logic.onAgreeAndContinue());
  await waitFor(() => expect(first.navigation.navigate.mock.calls).toEqual([pinScreen]));

  const second = await openPage();
  await waitFor(() => expect(second.navigation.navigate.mock.calls).toEqual([pinScreen]));
  expect(second.logic.ssoState.showTermsAndCondition).toBe(false);
  expect(localBackEnd.requests("IsMobileDeviceLimitExceeded")).toEqual([]);
});

test("only the list right after a line break leaves its paragraph", async () => {
  const Value = "<p>Terms<br> <ul><li>One</li></ul><br> <ul></ul>";
  const LegalDocuments = [
    { Type: "EFT", Value: "" },
    { Type: "TermsAndConditions", Value },
  ];
  localBackEnd.answer("GetTermsConditions", { body: { HasError: false, LegalDocuments } });
  const screen = await openPage();
  await waitFor(() => expect(screen.logic.ssoState.showTermsAndCondition).toBe(true));
  expect(screen.logic.ssoState.htmlContent).toBe("<p>Terms</p><br><ul><li>One</li></ul><br> <ul></ul>");
});

const failEnrolment = () => {
  localBackEnd.answer("ValidateSSOTokenWithTnC", { body: { IsSuccess: true, IsTnCAccepted: true } });
  localBackEnd.answer("ValidateAndProcesSSOEnrollment", { status: 500 });
};

test.each([
  ["the bank's page is closed", () => (device.oauth.authorize = cancel), "Authorization Failed"],
  [
    "the bank sends no identity token",
    () => (device.oauth.authorize = async (request) => ({ ...(await signOnAsPetra(request)), idToken: "" })),
    "Authorization Failed",
  ],
  ["the enrolment fails", failEnrolment, "Validation SSO Failed"],
  ["the credentials can't be read", () => (device.TokenModule.decrypt = cancel), "Authorization Failed"],
  ["the check fails", () => localBackEnd.answer("ValidateSSOTokenWithTnC", { status: 500 }), "Validation SSO Failed"],
  [
    "there are no terms",
    () => localBackEnd.answer("GetTermsConditions", { body: { HasError: false, LegalDocuments: [] } }),
    "Not able to fetch Terms and Condition",
  ],
  [
    "the terms are refused",
    () => localBackEnd.answer("GetTermsConditions", { body: { HasError: true } }),
    "Not able to fetch Terms and Condition",
  ],
])("when %s, the user hears of it and is back", async (_case, prepare, message) => {
  prepare();
  const { navigation } = await openPage();
  await waitFor(() => expect(alerts()).toEqual([message]));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test("without the bank's record there is nothing to wait for", async () => {
  const { navigation } = await openPage({});
  await waitFor(() => expect(alerts()).toEqual(["Something went wrong. Please try again!"]));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

describe("a sign-on that takes its time", () => {
  let finish: (() => Promise<unknown>) | undefined;
  beforeEach(() => {
    finish = undefined;
    device.oauth.authorize = (request) =>
      new Promise((resolve) => {
        finish = () => {
          const answer = signOnAsPetra(request);
          resolve(answer);
          return answer;
        };
      });
  });

  test("signs nobody in who has left", async () => {
    const { act, unmount } = await openPage();
    await waitFor(() => expect(finish).toBeDefined());
    unmount();
    await act(() => finish?.());
    expect(localBackEnd.requests("ValidateSSOTokenWithTnC")).toEqual([]);
  });

  onIos("has failed a second after a return from Chrome, whatever follows", async () => {
    device.TokenModule.getSupportedBrowsers = async () => ["safari", "chrome"];
    await RegistrationStore.defaultBrowser.set("chrome");
    const { act, navigation } = await openPage();
    await waitFor(() => expect(finish).toBeDefined());
    const { appAuth } = RegistrationStore;
    let endPauses = () => {};
    const pausesEnded = new Promise<void>((resolve) => (endPauses = resolve));
    device.clock.pause = () => pausesEnded;
    await act(() => {
      appAuth.showAuthentication = !appAuth.showAuthentication;
    });
    expect(navigation.goBack).not.toHaveBeenCalled();
    expect(device.clock.calls).toContainEqual({ name: "pause", arguments: [1000] });
    await act(endPauses);
    await waitFor(() => expect(alerts()).toEqual(["Authorization Failed"]));
    expect(navigation.goBack).toHaveBeenCalledTimes(1);
    await act(() => finish?.());
    expect(localBackEnd.requests("ValidateSSOTokenWithTnC")).toEqual([]);
  });
});

onIos("Chrome follows the system's own page, and comes first the next time", async () => {
  device.TokenModule.getSupportedBrowsers = async () => ["safari", "chrome"];
  device.oauth.authorize = (request) => (request.iosCustomBrowser ? signOnAsPetra(request) : cancel());
  const first = await openPage();
  await waitFor(() => expect(first.logic.ssoState.showTermsAndCondition).toBe(true));
  expect([browsersTried(), await RegistrationStore.defaultBrowser.get()]).toEqual([[undefined, "chrome"], "chrome"]);
  expect([alerts(), first.navigation.goBack.mock.calls]).toEqual([[], []]);
  const second = await openPage();
  await waitFor(() => expect(second.logic.ssoState.showTermsAndCondition).toBe(true));
  expect(browsersTried()).toEqual([undefined, "chrome", "chrome"]);
});

test("neither the client's credentials nor the bank's tokens are kept or recorded", async () => {
  device.oauth.authorize = async (request) => {
    const answer = await signOnAsPetra(request);
    secrets.push(
      request.clientId,
      request.clientSecret ?? "",
      answer.idToken,
      answer.accessToken,
      answer.authorizationCode,
    );
    return answer;
  };
  const secrets: string[] = [];
  localBackEnd.answer("ValidateAndProcesSSOEnrollment", { status: 500 });
  const screen = await openPage();
  await waitFor(() => expect(screen.logic.ssoState.showTermsAndCondition).toBe(true));
  await screen.act((logic) => logic.onAgreeAndContinue());
  await waitFor(() => expect(device.telemetry.errors).toContain("SSO Auth Failed"));
  const { recorded, events } = device.telemetry;
  const said = JSON.stringify([recorded.map(({ error, label }) => `${label} ${(error as Error).stack}`), events]);
  expect(secrets).toHaveLength(5);
  for (const secret of secrets) expect(said).not.toContain(secret);
});

test("what the enrolment answers is the sign-in's to judge", async () => {
  localBackEnd.answer("ValidateSSOTokenWithTnC", { body: { IsSuccess: true, IsTnCAccepted: true } });
  localBackEnd.answer("ValidateAndProcesSSOEnrollment", { body: { IsSuccess: false, Errors: ["Already enrolled"] } });
  const screen = await openPage();
  await waitFor(() => expect(screen.navigation.navigate.mock.calls).toEqual([pinScreen]));
});
