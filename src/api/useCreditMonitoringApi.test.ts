import { AppConstants } from "@/config/AppConstants";
import { clock } from "@/platform/clock";
import { TokenModule } from "@/platform/modules/TokenModule";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { defaultAccountInformation } from "@/stores/accountRecords";
import { CreditStore } from "@/stores/CreditStore";
import { giveCredit, resetCredit } from "@/test/creditSubscriber";
import { gateway } from "@/test/gateway";
import { Api, gatewayHost } from "./Api";
import { CreditMonitoringApi } from "./useCreditMonitoringApi";

const api = new CreditMonitoringApi(new Api(gatewayHost));
const { getCreditScoreData } = AppConstants.Credit.ApiEndpoint;

beforeEach(resetCredit);

describe("a request for questions", () => {
  const ask = async (l3AuthProvider: object) => {
    const { _unifiedAccountInfo } = defaultAccountInformation;
    await AccountStore.accountInfo.set({
      ...defaultAccountInformation,
      _unifiedAccountInfo: { ..._unifiedAccountInfo, phone: "+1 585-555-0100" },
    });
    gateway.answers({
      validateAuthentication: { l3AuthProvider },
      GetVQSessionIDForMobile: { sessionId: "session" },
      getAuthQuestion: {},
    });
    await api.getL3QuestionsAndAnswerSet("666010005", "12/31/1990", "FR");
    return gateway.requests("getAuthQuestion")[0];
  };
  const always = { Language: "fr", ssn: "666010005", "postpone-activation": false, IsVQUser: true, IsBWDUser: false };

  test("opens the parent bureau's session, which the answers then name", async () => {
    await giveCredit({ isVQ: true });
    const session = { vqTrustedSessionId: "session", dob: "12/31/1990" };
    expect(await ask({ isVQ: true })).toEqual({ ...always, ...session, phoneNumber: "5-555-0100" });
    gateway.answers({ submitAuthQuestionAnswer: {} });
    await api.saveL3Questions([], "666010005", "12/31/1990");
    expect(gateway.requests("submitAuthQuestionAnswer")).toMatchObject([session]);
    expect(gateway.requests("validateAuthentication")).toHaveLength(1);
  });

  test("goes out without the session on a phone that has no fingerprint", async () => {
    jest.spyOn(TokenModule, "getBlackBoxValue").mockRejectedValue(new Error("not linked"));
    expect(await ask({ isVQ: true })).toEqual(always);
    expect(telemetry.errors).toEqual(["Get VQ SessionID for Mobile"]);
  });

  test("of the second brand needs no session", async () => {
    expect(await ask({ isVQ: true, isBWD: true })).toEqual({ ...always, IsBWDUser: true });
    expect(gateway.requests("GetVQSessionIDForMobile")).toEqual([]);
  });
});

test("a score is asked for by the caller's service, else the one-time service, else the bureau option", async () => {
  gateway.answers({ getCreditScoreData: {} });
  await giveCredit({ isOneTimeScore: true }, ["SVCLVL-VQ-CRDRPT-3B-SCORE", "SVCLVL-VQ-CRDRPT-SCORE"]);
  await api.getCreditScore(getCreditScoreData, "SVCLVL-VQ-DCRDRPT");
  await api.getCreditScore(getCreditScoreData);
  await giveCredit({}, ["SVCLVL-VQ-CRDRPT-SCORE"]);
  await api.getCreditScore(getCreditScoreData);
  const flags = { IsVQUser: false, IsBWDUser: false };
  expect(gateway.requests("getCreditScoreData")).toEqual([
    { ...flags, "service-code": "SVCLVL-VQ-DCRDRPT" },
    { ...flags, "service-code": "SVCLVL-VQ-CRDRPT-3B-SCORE" },
    { ...flags, "bureau-opt": "ThreeBureauCreditScore" },
  ]);
});

test("the parent bureau's scores move to the front, the others keep their order", async () => {
  const parent = "VQCVantageScore3";
  const scores = ["x", parent, "y", parent].map((type, abbreviation) => ({ type, abbreviation }));
  gateway.answers({ getCreditScoreData: { scores } });
  const answer = await api.getCreditScore(getCreditScoreData);
  expect(answer?.scores?.map(({ abbreviation }) => abbreviation)).toEqual([3, 1, 0, 2]);
});

test("after an identity check the histories wait, until the first wait is over", async () => {
  gateway.answers({ GetCreditHistory: [], GetCreditScoreTracker: {}, getScoreMonitoringData: [] });
  const waits: (() => void)[] = [];
  const pause = jest.spyOn(clock, "pause").mockImplementation(() => new Promise((end) => waits.push(end)));
  CreditStore.isCreditFirstApiCallAfterAuthentication = true;
  const first = Promise.all([api.getPastReports(), api.getCreditScoreTracker()]);
  await new Promise(setImmediate);
  expect(gateway.requests("GetCreditHistory")).toEqual([]);
  for (const end of waits) end();
  await first;
  await api.getScoreMonitoringData();
  expect(pause.mock.calls).toEqual([[15_000], [15_000]]);
});
