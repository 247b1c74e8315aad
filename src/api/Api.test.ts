import { renderHook } from "@testing-library/react-native";
import { http } from "@/platform/http";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { localBackEnd } from "@/test/localBackEnd";
import { network } from "@/test/network";
import { AccountApi } from "./AccountApi";
import { Api, gatewayHost } from "./Api";
import { RefreshApi } from "./RefreshApi";
import { RegisterApi } from "./RegisterApi";
import { RegistrationApi } from "./RegistrationApi";
import { GivenUp, Unanswered } from "./Unanswered";
import { useApiClient } from "./useApiClient";

beforeEach(() => {
  telemetry.errors.length = 0;
});

test("the headers follow what is held", async () => {
  const client = new Api(gatewayHost);
  const json = ["Content-Type", "application/json"];
  await AuthenticationStore.bwdAuthToken.set("brand");
  expect(Object.entries(await client.buildHeaders(true))).toEqual([json, ["BWDAuthToken", "brand"]]);
  const { access_token } = await localBackEnd.signIn("nora");
  const both = [json, ["Authorization", `Bearer ${access_token}`], ["BWDAuthToken", "brand"]];
  expect(Object.entries(await client.buildHeaders(true))).toEqual(both);
  expect(Object.entries(await client.buildHeaders(false))).toEqual([json]);
});

test("every form of body arrives as it was given", async () => {
  const sent = jest.spyOn(http, "request").mockResolvedValue({ status: 204 } as never);
  const client = new Api("host/path");
  for (const body of [{ id: 1 }, {}, "api/route", "", undefined]) await client.internalPost({ endpoint: "a", body });
  expect(sent.mock.calls.map(([url, request]) => `${url} ${request?.body}`)).toEqual([
    'https://host/path/ {"endpoint":"a","body":{"id":1}}',
    'https://host/path/ {"endpoint":"a","body":{}}',
    'https://host/path/ {"endpoint":"a","body":"api/route"}',
    'https://host/path/ {"endpoint":"a","body":""}',
    'https://host/path/ {"endpoint":"a"}',
  ]);
  sent.mockRestore();
});

test("a refused gateway call is asked once, and its record tells nothing of the user", async () => {
  const tokens = await localBackEnd.signIn("nora");
  const recorded = jest.spyOn(telemetry, "recordError");
  localBackEnd.answer("updateUserStepItem", { status: 401, body: { error: "a secret" } });
  const request = { endpoint: "api/nextSteps/updateUserStepItem", body: { password: "Household-1" } };

  await expect(AccountApi.internalPost(request)).rejects.toThrow(/^api\/nextSteps\/updateUserStepItem: {"status":401,/);

  expect(localBackEnd.requests("updateUserStepItem")).toHaveLength(1);
  expect(telemetry.errors).toEqual(["Internal Post"]);
  for (const secret of [tokens.access_token, "Household-1", "a secret"])
    expect(`${recorded.mock.calls}`).not.toContain(secret);
  recorded.mockRestore();
});

describe("a token that isn't accepted any more, whatever its time,", () => {
  const ask = () => AccountApi.internalPost({ endpoint: "api/accountInfo/getAccountInformation" });
  const renewals = () => localBackEnd.requests("connect/token").slice(1);
  const refusal = () => new Response(null, { status: 401 });

  beforeEach(async () => {
    await localBackEnd.signIn("nora");
  });

  test("is renewed before the next request", async () => {
    network.instead = async () => refusal();
    await expect(ask()).rejects.toThrow();
    network.instead = undefined;
    await ask();
    await ask();
    expect(renewals()).toEqual([expect.objectContaining({ grant_type: "refresh_token" })]);
  });

  test("is renewed once for a route that refuses the new one too", async () => {
    localBackEnd.answer("getAccountInformation", { status: 401, times: 4 });
    for (let requests = 0; requests < 4; requests += 1) await expect(ask()).rejects.toThrow("401");
    await ask();
    expect(renewals()).toHaveLength(1);
  });

  test("isn't renewed again for a refusal that comes late", async () => {
    let refuse = (_late: Response) => {};
    const isSent = new Promise<void>((sent) => {
      network.instead = () => {
        sent();
        return new Promise((resolve) => (refuse = resolve));
      };
    });
    const late = ask();
    await isSent;
    network.instead = undefined;
    await RefreshApi.refresh();
    refuse(refusal());
    await expect(late).rejects.toThrow();
    expect(await AuthenticationStore.isExpired()).toBe(false);
  });
});

test.each([
  { refusals: 2, requests: 3, errors: [] },
  { refusals: 9, requests: 3, errors: ["External API Get"] },
])("a public service that refuses $refusals times is asked $requests times", async ({ refusals, requests, errors }) => {
  localBackEnd.answer("GetCountries", { status: 500, times: refusals });
  const answer = RegisterApi.getCountryList();
  if (errors.length === 0) expect((await answer).Country.length).toBeGreaterThan(1);
  else await expect(answer).rejects.toThrow(/^https:.*\/GetCountries: {"status":500,/);
  expect(localBackEnd.requests("GetCountries")).toHaveLength(requests);
  expect(telemetry.errors).toEqual(errors);
});

test.each([
  { answer: { status: 500 }, failure: Error },
  { answer: { status: 503 }, failure: GivenUp },
  { answer: { drop: true }, failure: Unanswered },
])("a change at a public service is sent once, also after $answer", async ({ answer, failure }) => {
  localBackEnd.answer("ResetPassword", answer);
  const error = await RegisterApi.resetPassword("Household-2", "key").catch((reason) => reason);
  expect(error.constructor).toBe(failure);
  expect(localBackEnd.requests("ResetPassword")).toHaveLength(1);
});

test("a broken connection is neither tried again nor recorded", async () => {
  localBackEnd.answer("GetCountries", { drop: true });
  await expect(RegisterApi.getCountryList()).rejects.toThrow();
  expect(localBackEnd.requests("GetCountries")).toHaveLength(1);
  expect(telemetry.errors).toEqual([]);
});

test.each([
  { status: 404, page: "[[OFFLINE_MODE_ENABLED]]", failure: /^OFFLINE_MODE_ENABLED$/, label: "Offline Mode" },
  { status: 404, page: "OFFLINE_MODE_ENABLED", failure: /GetMobileAppVersion: /, label: "External API Post" },
  { status: 503, page: "", failure: /^GetMobileAppVersionFailed$/, label: "Mobile App Version Down" },
  { status: 400, page: "", failure: /GetMobileAppVersion: /, label: "External API Post" },
])("the version check after $status and the outage page $page", async ({ status, page, failure, label }) => {
  localBackEnd.answer("GetMobileAppVersion", { status });
  localBackEnd.answer("__offline", { body: page });
  await expect(RegistrationApi.getForceUpdateInfo("Corvane")).rejects.toThrow(failure);
  expect(localBackEnd.requests("GetMobileAppVersion")).toHaveLength(3);
  expect(telemetry.errors).toEqual([label]);
});

test("an answer that arrives after the logout is nobody's", async () => {
  await localBackEnd.signIn("nora");
  localBackEnd.answer("getAccountInformation", { delay: 100 });
  const answered = AccountApi.getPersonalInfoFromConsolidation(true);
  while (localBackEnd.requests("getAccountInformation").length === 0) await new Promise(setImmediate);
  await AuthenticationStore.clear();
  await expect(answered).rejects.toThrow("signed out");
  expect(await AccountStore.firstName.get()).toBe("");
});

test("a screen may take its client apart", async () => {
  const sent = jest.spyOn(http, "request").mockResolvedValue({ status: 200, json: async () => "answer" } as never);
  const { get, post, internalPost } = renderHook(() => useApiClient("host/path")).result.current;
  const answers = [await get("a"), await post("b", {}), await internalPost({ endpoint: "c" })];
  expect(answers).toEqual(["answer", "answer", "answer"]);
  sent.mockRestore();
});
