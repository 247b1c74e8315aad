import { clock } from "@/platform/clock";
import { http } from "@/platform/http";
import { telemetry } from "@/platform/telemetry";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { DeviceStore } from "@/stores/DeviceStore";
import { localBackEnd } from "@/test/localBackEnd";
import { endOfRequests, network } from "@/test/network";
import { AccountApi } from "./AccountApi";
import { Api, gatewayHost } from "./Api";
import { AuthApi, SignInRefused, type TokenResponse } from "./AuthApi";
import { RefreshApi } from "./RefreshApi";

const token = "connect/token";
const yesterday = new Date(Date.now() - 86_400_000);
let pauses: number[];

beforeEach(() => {
  telemetry.errors.length = 0;
  pauses = [];
  clock.pause = async (milliseconds) => {
    pauses.push(milliseconds);
  };
});

/** Requests for new tokens since the sign-in. */
const renewals = () => localBackEnd.requests(token).slice(1);

const unsigned = (claims: object) => `e30.${Buffer.from(JSON.stringify(claims)).toString("base64url")}.`;

test("clients that find the token expired at the same time renew it once, and each gets its answer", async () => {
  const { refresh_token } = await localBackEnd.signIn("nora");
  await AuthenticationStore.expiry.set(yesterday);
  const request = { endpoint: "corvane:api/partnerservice/getPartnerDetails" };
  const clients = [new Api(gatewayHost), new Api(gatewayHost), new Api(gatewayHost)];

  const partners = await Promise.all(clients.map((client) => client.internalPost<{ partnerId: number }>(request)));

  expect(partners.map(({ partnerId }) => partnerId)).toEqual([100, 100, 100]);
  expect(renewals()).toEqual([expect.objectContaining({ grant_type: "refresh_token", refresh_token })]);
  expect(await AuthenticationStore.isExpired()).toBe(false);
  expect(await RefreshApi.refresh()).toBe(true); // the token that serves next was kept
  expect(telemetry.errors).toEqual([]);
});

describe("a call that finds the token expired", () => {
  const call = (client: Api) => client.internalPost({ endpoint: "corvane:api/partnerservice/getPartnerDetails" });

  beforeEach(async () => {
    await localBackEnd.signIn("nora");
    await AuthenticationStore.expiry.set(yesterday);
  });

  test("waits for the renewal that is under way, and needs none of its own", async () => {
    const client = new Api(gatewayHost);
    await Promise.all([call(client), call(client)]);
    expect(renewals()).toHaveLength(1);
  });

  test("asks for no new one while the phone is offline", async () => {
    DeviceStore.internetConnection.isConnected = false;
    await call(new Api(gatewayHost)).finally(() => {
      DeviceStore.internetConnection.isConnected = true;
    });
    expect(renewals()).toEqual([]);
  });

  test("ends with a logout, and the next biometric sign-in works", async () => {
    await AccountApi.getPersonalInfoFromConsolidation(true);
    await AuthenticationStore.addUserInBiometrics();
    await AuthenticationStore.expiry.set(yesterday); // once more: that request has renewed it
    const before = renewals().length;
    localBackEnd.answer(token, { delay: 100, times: 1 });
    const client = new Api(gatewayHost);
    const calls = Promise.allSettled([call(client), call(client)]);
    while (renewals().length === before) await new Promise(setImmediate);

    await AuthenticationStore.clear();
    const sent = jest.spyOn(http, "request");

    expect(await calls).toMatchObject([{ status: "rejected" }, { status: "rejected" }]);
    expect(await RefreshApi.refresh()).toBe(false);
    expect([sent.mock.calls, await AuthenticationStore.exists()]).toEqual([[], false]);
    sent.mockRestore();
    expect(await RefreshApi.refresh(true, "nora@household.example")).toBe(true);
  });
});

test.each([
  { refusals: 0, isRenewed: true },
  { refusals: 3, isRenewed: true },
  { refusals: 4, isRenewed: false },
])("after $refusals failed attempts, renewed: $isRenewed", async ({ refusals, isRenewed }) => {
  await localBackEnd.signIn("nora");
  if (refusals > 0) localBackEnd.answer(token, { status: 503, body: { error: "busy" }, times: refusals });
  expect(await RefreshApi.refresh()).toBe(isRenewed);
  expect(renewals()).toHaveLength(isRenewed ? refusals + 1 : 4);
  expect(pauses).toEqual(Array(Math.min(refusals, 3)).fill(500));
  expect(telemetry.errors).toEqual(Array(refusals).fill("Refresh Token"));
});

test.each([
  { case: "the service refuses", answer: { status: 400, body: { error: "invalid_grant" } }, told: [false] },
  { case: "the answer is lost, and then the used token refused", answer: { lost: true, times: 1 }, told: [true] },
  { case: "the service is out of order", answer: { status: 503, body: { error: "busy" } }, told: [] },
  { case: "too many ask", answer: { status: 429, body: { error: "slow_down" } }, told: [] },
  { case: "a server on the way answers", answer: { status: 403, body: { message: "Sign in to the Wi-Fi" } }, told: [] },
  { case: "it answers as if all were well", answer: { body: { error: { text: "Sign in to the Wi-Fi" } } }, told: [] },
])("the session is over only by a refusal: $case", async ({ answer, told }) => {
  await localBackEnd.signIn("nora");
  const refusals: boolean[] = [];
  const stopListening = RefreshApi.onRefusal((mayBeUsedUp) => refusals.push(mayBeUsedUp));
  localBackEnd.answer(token, answer);
  expect([await RefreshApi.refresh(), refusals]).toEqual([false, told]);
  expect(renewals()).toHaveLength(4);
  localBackEnd.answer(token);
  // What was refused isn't asked again; the next request after an outage gets its token.
  expect(await RefreshApi.refresh()).toBe(told.length === 0);
  expect([renewals().length, refusals]).toEqual([told.length === 0 ? 5 : 4, [...told, ...told]]);
  stopListening();
});

describe("a token service that keeps silent", () => {
  const next = { access_token: "next", refresh_token: "next", expires_in: 60 };
  const refused = new SignInRefused("used up");
  let asked: { answer: (tokens: TokenResponse) => void; refuse: (reason: Error) => void }[];

  beforeEach(async () => {
    await localBackEnd.signIn("nora");
    asked = [];
    jest
      .spyOn(AuthApi, "getRefreshToken")
      .mockImplementation(() => new Promise((answer, refuse) => asked.push({ answer, refuse })));
    const renewal = RefreshApi.refresh();
    network.isSwallowing = true;
    http.request(`https://${gatewayHost()}/`).catch(() => {}); // finds the network silent
    await jest.advanceTimersByTimeAsync(9500);
    network.isSwallowing = false;
    expect(await renewal).toBe(false);
  });
  afterEach(() => jest.mocked(AuthApi.getRefreshToken).mockRestore());

  test.each([0, 1])(
    "is asked again by the next request, and attempt %s may be the one that it answers",
    async (index) => {
      const renewal = RefreshApi.refresh();
      await jest.advanceTimersByTimeAsync(0);
      asked[index]?.answer(next);
      await jest.advanceTimersByTimeAsync(0);
      asked[1 - index]?.refuse(refused);
      expect([await renewal, await AuthenticationStore.accessToken.get()]).toEqual([true, "next"]);
    },
  );

  test("leaves the tokens alone that another attempt has brought meanwhile", async () => {
    let endPause = () => {};
    clock.pause = () => new Promise((end) => (endPause = end));
    asked[0]?.refuse(new Error("The connection broke"));
    const renewal = RefreshApi.refresh();
    await jest.advanceTimersByTimeAsync(0);
    asked[1]?.answer(next);
    expect(await renewal).toBe(true);
    endPause();
    await jest.advanceTimersByTimeAsync(0);
    expect(asked).toHaveLength(2);
  });

  test("ends no session while the tokens may still come", async () => {
    const refusals = jest.fn();
    const stopListening = RefreshApi.onRefusal(refusals);
    const renewal = RefreshApi.refresh();
    for (let attempt = 1; attempt <= 4; attempt += 1) {
      await jest.advanceTimersByTimeAsync(0);
      asked[attempt]?.refuse(refused);
    }
    expect([await renewal, refusals.mock.calls]).toEqual([false, []]);
    asked[0]?.answer(next);
    await jest.advanceTimersByTimeAsync(0);
    expect([asked.length, await AuthenticationStore.accessToken.get()]).toEqual([5, "next"]);
    stopListening();
  });
});

test("a request waits for a token service that is slow", async () => {
  await localBackEnd.signIn("nora");
  await AuthenticationStore.expiry.set(yesterday);
  const { getRefreshToken } = AuthApi;
  jest.spyOn(AuthApi, "getRefreshToken").mockImplementationOnce(async (refreshToken) => {
    const answer = await getRefreshToken.call(AuthApi, refreshToken);
    await new Promise((arrive) => setTimeout(arrive, 50_000));
    return answer;
  });
  const answer = new Api(gatewayHost).internalPost({ endpoint: "corvane:api/partnerservice/getPartnerDetails" });
  const partner = expect(answer).resolves.toMatchObject({ partnerId: 100 });
  while (renewals().length === 0) await new Promise(setImmediate);
  await endOfRequests();
  await jest.advanceTimersByTimeAsync(50_000);
  await partner;
});

test("on a silent network every try fails within ten seconds, and the first one after it works", async () => {
  const client = new Api(gatewayHost);
  const call = () => client.internalPost({ endpoint: "corvane:api/partnerservice/getPartnerDetails" });
  await localBackEnd.signIn("nora");
  await AuthenticationStore.expiry.set(yesterday);
  network.isSwallowing = true;
  for (let tries = 1; tries <= 3; tries += 1) {
    const failure = expect(call()).rejects.toThrow();
    await jest.advanceTimersByTimeAsync(9500);
    await failure;
    await jest.advanceTimersByTimeAsync(2000);
  }
  network.isSwallowing = false;
  expect(await call()).toMatchObject({ partnerId: 100 });
});

test("without a refresh token nothing is asked", async () => {
  expect(await RefreshApi.refresh()).toBe(false);
  expect(await RefreshApi.refresh(true, "nora@household.example")).toBe(false);
  expect(localBackEnd.requests(token)).toEqual([]);
});

test("biometric sign-in renews the user's own token, with a single attempt", async () => {
  const { refresh_token } = await localBackEnd.signIn("nora");
  const entry = { email: "Nora@household.example", neverAskAgain: false, enrolledInBiometrics: true };
  await AuthenticationStore.biometricsDetailsArray.set([{ ...entry, refreshToken: refresh_token }]);
  await AuthenticationStore.refreshToken.set("of another person");

  expect(await RefreshApi.refresh(true, "nora@household.example")).toBe(true);
  const renewed = await AuthenticationStore.refreshToken.get();
  expect(renewed).not.toBe(refresh_token);
  expect(await AuthenticationStore.biometricsDetailsArray.get()).toEqual([{ ...entry, refreshToken: renewed }]);

  localBackEnd.answer(token, { status: 400, body: { error: "invalid_grant" } });
  expect(await RefreshApi.refresh(true, "nora@household.example")).toBe(false);
  expect(renewals()).toHaveLength(2);
});

test.each([
  { case: "a subscriber of the brand", claims: { partner_id: "536", bwd_user_id: 7, bwd_token: "new" }, stored: "new" },
  { case: "the other partner", claims: { partner_id: "538", bwd_user_id: 7, bwd_token: "new" }, stored: "new" },
  { case: "a number as partner", claims: { partner_id: 536, bwd_user_id: 7, bwd_token: "new" }, stored: "old" },
  { case: "no user id", claims: { partner_id: "536", bwd_token: "new" }, stored: "old" },
  { case: "another partner", claims: { partner_id: "100", bwd_user_id: 7, bwd_token: "new" }, stored: "old" },
])("second brand's token with $case", async ({ claims, stored }) => {
  await localBackEnd.signIn("nora");
  await AuthenticationStore.bwdAuthToken.set("old");
  localBackEnd.answer(token, { body: { access_token: "a", id_token: unsigned(claims), expires_in: 60 } });
  expect(await RefreshApi.refresh()).toBe(true);
  expect(await AuthenticationStore.bwdAuthToken.get()).toBe(stored);
});

test("a biometric sign-in whose answer has no new refresh token goes on with the user's own", async () => {
  const { refresh_token: refreshToken } = await localBackEnd.signIn("nora");
  const email = "nora@household.example";
  const entry = { email, neverAskAgain: false, enrolledInBiometrics: true, refreshToken };
  await AuthenticationStore.biometricsDetailsArray.set([entry]);
  await AuthenticationStore.refreshToken.set("of another person");
  localBackEnd.answer(token, { body: { access_token: "new access", expires_in: 60 } });
  expect(await RefreshApi.refresh(true, email)).toBe(true);
  expect(await AuthenticationStore.refreshToken.get()).toBe(refreshToken);
});

test("claims that can't be read cost neither the tokens nor a second request", async () => {
  await localBackEnd.signIn("nora");
  const body = { access_token: "new access", refresh_token: "new refresh", id_token: "unreadable", expires_in: 3600 };
  localBackEnd.answer(token, { body });
  clock.now = () => 1_000_000;

  expect(await RefreshApi.refresh()).toBe(true);

  clock.now = () => Date.now();
  expect(renewals()).toHaveLength(1);
  expect(await AuthenticationStore.accessToken.get()).toBe("new access");
  expect(await AuthenticationStore.refreshToken.get()).toBe("new refresh");
  expect(new Date(await AuthenticationStore.expiry.get()).getTime()).toBe(4_600_000);
  expect(telemetry.errors).toEqual(["Refresh Token"]);
});

test("an answer leaves the held tokens that it lacks, and without an access token it is none", async () => {
  const { refresh_token } = await localBackEnd.signIn("nora");
  localBackEnd.answer(token, { body: { refresh_token: "lost" }, times: 1 });
  localBackEnd.answer(token, { body: { access_token: "new access", expires_in: 60 }, times: 1 });
  expect(await RefreshApi.refresh()).toBe(true);
  expect(renewals()).toHaveLength(2);
  expect(await AuthenticationStore.refreshToken.get()).toBe(refresh_token);
});

test("a renewal that is answered after the logout signs nobody in", async () => {
  await localBackEnd.signIn("nora");
  localBackEnd.answer(token, { delay: 100 });
  const renewal = RefreshApi.refresh();
  while (renewals().length === 0) await new Promise(setImmediate);
  await AuthenticationStore.clear();
  expect(await renewal).toBe(false);
  expect(await AuthenticationStore.exists()).toBe(false);
});

test("a refused sign-in tells why, and neither password nor address", async () => {
  const signIn = AuthApi.validateLoginDetails("lars@household.example", "Household-1", "l***@household.example");
  await expect(signIn).rejects.toThrow(
    'Login Failed Login: l***@household.example Response: {"error":"invalid_grant","error_description":"UserLockedOut"}',
  );
  expect(AuthenticationStore.errorDescription).toBe("UserLockedOut");
  await expect(AuthApi.getRefreshToken("used up")).rejects.toThrow("Login failed RefreshFlow Response: {");
});
