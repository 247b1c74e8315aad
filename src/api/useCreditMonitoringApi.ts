import { when } from "mobx";
import { AppConstants } from "@/config/AppConstants";
import { clock } from "@/platform/clock";
import { deviceInfo } from "@/platform/deviceInfo";
import { TokenModule } from "@/platform/modules/TokenModule";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { CreditStore } from "@/stores/CreditStore";
import type { CreditScoreResponse } from "@/stores/creditRecords";
import { CrashContexts } from "@/tables/CrashContexts";
import { type CreditAuthStatus, CreditUtils } from "@/utils/CreditUtils";
import { AnalyticsManager } from "./AnalyticsManager";
import type { GatewayClient } from "./Api";
import { SignedOutError } from "./SignedOutError";
import { useGatewayApi } from "./useApiClient";

export interface IdentityNumberRecord {
  /** The Canadian number too. */
  SSN: string;
  /** "MM/DD/YYYY", empty when it wasn't asked for. */
  DOB: string;
  /** The parent bureau runs the identity check. */
  IsVQUser: boolean;
}

export interface L3Question {
  "question-id": string;
  "question-text": string;
  "question-number": string;
  /** The parent bureau sends "option-id", the other providers "option-choiceid". */
  options?: { "option-id"?: string; "option-choiceid"?: string; "option-text": string }[];
}

export interface L3Answer {
  "question-id": string;
  "option-id": string;
  /** These two are for providers other than the parent bureau. */
  "question-number"?: string;
  "option-choiceid"?: string;
  /** A typed passcode. */
  "user-input-answer"?: string;
}

/** What each step of the identity check answers; a step fills only its own fields. */
export interface IdentityCheckAnswer {
  isValidSsn?: boolean;
  providerResponse?: {
    hasError?: boolean;
    errors?: string[];
    questions?: L3Question[];
    /** One entry for each attempt made so far. */
    numberOfTriesAttemptedStatus?: unknown[];
    /** "SUCCESS" when the answers were right. */
    status?: string;
    "auth-status"?: string;
    "number-of-attempts"?: number | string;
  };
}

export interface PastReport {
  alertID: string;
  /** "MM/DD/YYYY" */
  alertDate: string;
  serviceCode: string;
}

/** The parent bureau sends the report itself, the others the address of a web page. */
export interface CreditReportAnswer {
  creditReportIframeUrl?: string;
  creditMonitorScoreDTO?: CreditScoreResponse;
}

export interface ScoreTrackerAnswer {
  hasError?: boolean;
  creditScoreHistory?: { score: string | number; scoreDate: string; createdDate: string }[];
}

export interface MonitoredScore {
  attributeValue: string | number;
  attributeDate: string;
}

/** `statusCode` and `status` are of `AppConstants.CreditLock.Status`. */
export interface LockStatusAnswer {
  hasError?: boolean;
  getStatusResponse?: { actionData?: { statusCode?: string } };
}

export interface LockChangeAnswer {
  hasError?: boolean;
  status?: string;
}

const questionAnswers = (answers: L3Answer[]) => ({
  "authentication-question-answer": { "postpone-activation": false, answers },
});

async function getPhoneNumberForVQ() {
  const phone = (await AccountStore.accountInfo.get())?._unifiedAccountInfo?.phone ?? "";
  return phone.slice(-10);
}

/** The bureau needs a while after an identity check before it has a history to give. */
async function addDelayForApiCall() {
  if (!CreditStore.isCreditFirstApiCallAfterAuthentication) return;
  const isSignedOut = AuthenticationStore.watchSignOut();
  await clock.pause(15_000);
  if (isSignedOut()) throw new SignedOutError();
  CreditStore.isCreditFirstApiCallAfterAuthentication = false;
}

function putParentBureauFirst(scores: NonNullable<CreditScoreResponse["scores"]>) {
  for (const [index, score] of scores.entries()) {
    if (score?.type === AppConstants.Credit.vqVantageScore) scores.unshift(...scores.splice(index, 1));
  }
}

/** The bureaus' credit service. Its routes keep the consumer prefix in every edition. */
export class CreditMonitoringApi {
  constructor(private readonly client: GatewayClient) {}

  /** An answer that says nothing of the check would open a locked one, so it counts as none. */
  getUserSsnL3FlowStatus = async () => {
    const answer = await this.post<CreditAuthStatus>("validateAuthentication", await subscriberFlags());
    if (!CreditUtils.tellsStatus(answer)) throw new Error("The answer lacks the state of the identity check");
    return answer;
  };

  /** `message` "OK" with "status-code" "200" when the number was taken. */
  enrollUserViaSSN = (body: IdentityNumberRecord) =>
    this.post<{ message: string; "status-code": string }>("EnrollUserInCSID", body);

  /** Whether the parent bureau runs the identity check. */
  isVQAuthFlow = async () => (await this.checkAuthFlow())?.isVQ === true;

  /** Whether the second brand runs the identity check. */
  isBWDAuthFlow = async () => (await this.checkAuthFlow())?.isBWD === true;

  getL3QuestionsAndAnswerSet = async (ssn: string, dob: string, language: string) => {
    const IsBWDUser = await this.isBWDAuthFlow();
    const IsVQUser = await this.isVQAuthFlow();
    return this.post<IdentityCheckAnswer | null>("getAuthQuestion", {
      Language: language.toLowerCase(),
      IsBWDUser,
      IsVQUser,
      ssn,
      "postpone-activation": false,
      ...(IsVQUser && !IsBWDUser && (await this.openTrustedSession(dob))),
    });
  };

  saveL3Questions = async (answers: L3Answer[], ssn: string, dob: string) => {
    const IsBWDUser = await this.isBWDAuthFlow();
    const IsVQUser = await CreditStore.isVQCreditFromService();
    return this.post<IdentityCheckAnswer | null>("submitAuthQuestionAnswer", {
      IsBWDUser,
      IsVQUser,
      ...questionAnswers(answers),
      ssn,
      ...(IsVQUser && !IsBWDUser && { vqTrustedSessionId: AccountStore.vqTrustedSessionId, dob }),
    });
  };

  /** Takes the choice of how the passcode is delivered, and later the passcode. */
  verifyOTPAuthentication = async (ssn: string, dob: string, answers: L3Answer[]) =>
    this.post<IdentityCheckAnswer | null>("verifyOTPAuthentication", {
      IsVQUser: await this.isVQAuthFlow(),
      ...questionAnswers(answers),
      ssn,
      vqTrustedSessionId: AccountStore.vqTrustedSessionId,
      dob,
    });

  sendNewVQOTPCode = async (ssn: string, selectedOTPOptionText: string) =>
    this.post<IdentityCheckAnswer | null>("SendNewVQOTPCode", {
      IsVQUser: await this.isVQAuthFlow(),
      ssn,
      vqTrustedSessionId: AccountStore.vqTrustedSessionId,
      phoneNumber: await getPhoneNumberForVQ(),
      dob: "",
      selectedOTPOptionText,
      "postpone-activation": false,
    });

  /** `endpoint`: one of `AppConstants.Credit.ApiEndpoint`. The parent bureau's score comes first. */
  getCreditScore = async (endpoint: string, serviceCode?: string) => {
    const code = serviceCode || (await CreditStore.getOneTimeServiceCodeForCreditScore());
    const service = code ? { "service-code": code } : { "bureau-opt": await CreditStore.getBureauOption() };
    const body = { ...(await subscriberFlags()), ...service };
    const answer = await this.client.internalPost<CreditScoreResponse | null>({ endpoint, body });
    if (Array.isArray(answer?.scores)) putParentBureauFirst(answer.scores);
    return answer;
  };

  /** The second brand's refresh. It sends no scores: they have to be asked for afterwards. */
  getRefreshCreditData = async () =>
    this.post<{ message?: string; "status-code"?: string | number } | null>("refreshCreditData", {
      "bureau-opt": await CreditStore.getBureauOption(),
    });

  getLatestCreditReport = async (pastReport?: Pick<PastReport, "alertID" | "serviceCode">) =>
    this.post<CreditReportAnswer | null>("getCreditReportData", {
      isVQUser: await CreditStore.isVQCreditFromService(), // the server's spelling
      ...(pastReport && { "alert-id": pastReport.alertID, "service-code": pastReport.serviceCode }),
    });

  getPastReports = async () =>
    this.postAfterDelay<PastReport[] | null>("GetCreditHistory", {
      IsVQUser: await CreditStore.isVQCreditFromService(),
    });

  getCreditScoreTracker = async () =>
    this.postAfterDelay<ScoreTrackerAnswer | null>("GetCreditScoreTracker", {
      IsVQUser: await CreditStore.isVQCreditFromService(),
    });

  getScoreMonitoringData = () =>
    this.postAfterDelay<MonitoredScore[] | null>("getScoreMonitoringData", {
      "score-type": AppConstants.Credit.ScoreType.vantagePlusThree,
    });

  getCreditLockStatus = () =>
    this.client.internalPost<LockStatusAnswer | null>({ endpoint: "corvane:api/credit-lock/GetLockStatus" });

  updateCreditStatusLock = () =>
    this.client.internalPost<LockChangeAnswer | null>({ endpoint: "corvane:api/credit-lock/lock" });

  updateCreditStatusUnlock = () =>
    this.client.internalPost<LockChangeAnswer | null>({ endpoint: "corvane:api/credit-lock/unlock" });

  /**
   * Asks for the status of the identity check, unless this sign-in has it already. Gives its provider. `isVisit`: one that
   * is open or locked is looked at again, since it may have been settled elsewhere.
   */
  checkAuthFlow = async (isVisit = false) => {
    const before = CreditUtils.stateOfCheck();
    if (!AccountStore.isValidAuthApiCalled) {
      const isKnown = () => AccountStore.isValidAuthApiCalled; // several pages ask, and the first answer serves them all
      const look = this.getUserSsnL3FlowStatus().then((answer) => {
        if (!isKnown()) CreditUtils.handleAuthenticateResponse(answer);
      });
      await Promise.race([look, when(isKnown)]);
    } else if (isVisit && before) {
      const answer = await this.getUserSsnL3FlowStatus().catch(() => undefined);
      // Whoever has gone on with the check meanwhile knows more.
      if (answer && before === CreditUtils.stateOfCheck()) CreditUtils.handleAuthenticateResponse(answer);
    }
    return AccountStore.l3AuthProviderData;
  };

  /** What the parent bureau wants with a request for questions. It can do without, so a failure is only recorded. */
  private async openTrustedSession(dob: string) {
    try {
      const { sessionId = "" } = await this.post<{ sessionId?: string }>("GetVQSessionIDForMobile", {
        BlackBox: await TokenModule.getBlackBoxValue(),
        Details: [{ ClientIp: await deviceInfo.getIpAddress() }],
        SessionType: "1",
      });
      AccountStore.vqTrustedSessionId = sessionId;
      return { vqTrustedSessionId: sessionId, phoneNumber: await getPhoneNumberForVQ(), dob };
    } catch (error) {
      if (error instanceof SignedOutError) throw error;
      AnalyticsManager.recordErrorOnCrashReport(error, CrashContexts.creditFlow.vqSessionIDForMobile);
      return {};
    }
  }

  private async postAfterDelay<Answer>(route: string, body: object) {
    await addDelayForApiCall();
    return this.post<Answer>(route, body);
  }

  private post<Answer>(route: string, body: object) {
    return this.client.internalPost<Answer>({ endpoint: `corvane:api/credit-monitoring/${route}`, body });
  }
}

async function subscriberFlags() {
  return { IsVQUser: await CreditStore.isVQCreditFromService(), IsBWDUser: await AccountStore.isBwdUserLoggedIn() };
}

export const useCreditMonitoringApi = () => useGatewayApi(CreditMonitoringApi);
