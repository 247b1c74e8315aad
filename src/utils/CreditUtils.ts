import { AppConstants } from "@/config/AppConstants";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { CreditStore } from "@/stores/CreditStore";
import { markChange } from "./changes";
import { wordOf } from "./wordOf";

/** How far the bureau's identity check of the subscriber has come. */
export interface CreditAuthStatus {
  /** "404" for a second-brand subscriber whom the bureau doesn't know. */
  "status-code"?: string;
  /** One of `AppConstants.Credit.Status`, "none" or another word. */
  "auth-status"?: string;
  "ssn-status"?: string;
  "dob-status"?: string;
  isBWDUser?: boolean;
  l3AuthProvider?: { isBWD?: boolean; isVQ?: boolean; isHalvorix?: boolean };
}

const { Status } = AppConstants.Credit;
const isOneOf = (status: string | undefined, ...words: string[]) => status !== undefined && words.includes(status);

/** A word that the table doesn't hold leaves most flags as earlier answers set them. */
function handleAuthStatus(status: string | undefined, isBWDUser: boolean, isPromptSuppressed: boolean) {
  AccountStore.isL3FlowLocked = false;
  const lowerCased = status?.toLowerCase();
  if (!lowerCased || lowerCased === "none") return;

  const isOpen = isOneOf(lowerCased, Status.notAuthenticated, Status.inProgress);
  CreditStore.showAuthenticatePopUpOnDashboard = isOpen && !isPromptSuppressed;
  if (lowerCased === Status.authenticated.toLowerCase()) {
    // Passed on another device, or opened by the support.
    AccountStore.isL3FlowRequired = false;
    AlertStore.isL3FlowRequiredForAlerts = false;
    CreditStore.isL3FlowLockedForNotEnoughInfo = false;
  } else {
    if (status === Status.pending || isBWDUser) AlertStore.isL3FlowRequiredForAlerts = true;
    AccountStore.isL3FlowRequired = true;
  }
  if (isOneOf(status, Status.locked, Status.lockedNotEnoughInfo)) {
    if (status === Status.lockedNotEnoughInfo) CreditStore.isL3FlowLockedForNotEnoughInfo = true;
    AccountStore.isL3FlowRequired = false;
    AccountStore.isL3FlowLocked = true;
  }
}

const isNumberMissing = ({ "ssn-status": status }: CreditAuthStatus) =>
  isOneOf(status, Status.required, Status.lastFourSSNFailed);

/** Of somebody without questions to answer the bureau tells the rest, or only that all is well. */
function tellsStatus({ isBWDUser, l3AuthProvider, ...answer }: CreditAuthStatus) {
  const status = answer["auth-status"] ?? undefined;
  if (status !== undefined) return wordOf(status) !== undefined;
  const isAnswered = [isBWDUser, l3AuthProvider, answer["ssn-status"]].some((value) => value !== undefined);
  return isAnswered || answer["status-code"] === "200";
}

/** How far the check has come, as the screens see it. */
function stateOfCheck() {
  const { isL3FlowLocked, isL3FlowRequired, isSSNCheckCompleted } = AccountStore;
  return [
    isL3FlowLocked && "locked",
    isL3FlowRequired && "questions",
    AlertStore.isL3FlowRequiredForAlerts && "alerts",
    !isSSNCheckCompleted && "number",
  ]
    .filter(Boolean)
    .join();
}

/**
 * Takes over what the bureau says of the subscriber's identity. `isPromptSuppressed`: the Canadian service asks for the
 * check on its own pages only.
 */
function handleAuthenticateResponse(answer: CreditAuthStatus, isPromptSuppressed = false) {
  const before = AccountStore.isValidAuthApiCalled ? stateOfCheck() : undefined;
  takeStatus(answer, isPromptSuppressed);
  if (before === undefined || before === stateOfCheck()) return;
  markChange(() => {
    CreditStore.updateCreditTabs.updateCreditTabs = true;
  });
}

function takeStatus(answer: CreditAuthStatus, isPromptSuppressed: boolean) {
  const { isBWDUser = false } = answer;
  const status = wordOf(answer["auth-status"]);
  AccountStore.isValidAuthApiCalled = true;
  if (isBWDUser && answer["status-code"] === "404") {
    AccountStore.isSSNCheckCompleted = true;
    AccountStore.isL3FlowLocked = false;
    AccountStore.isL3FlowRequired = false;
    return;
  }
  handleAuthStatus(status, isBWDUser, isPromptSuppressed);
  AccountStore.isSSNCheckCompleted =
    !isNumberMissing(answer) || isOneOf(status, Status.authenticated, Status.locked, Status.pending);
  AccountStore.isSSNDOBRequired = answer["dob-status"] === Status.required;
  AccountStore.l3AuthProviderData = answer.l3AuthProvider;
}

export const CreditUtils = { stateOfCheck, tellsStatus, handleAuthenticateResponse, isNumberMissing, handleAuthStatus };
