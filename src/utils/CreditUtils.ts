import { AppConstants } from "@/config/AppConstants";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { CreditStore } from "@/stores/CreditStore";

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
  if (lowerCased !== Status.authenticated.toLowerCase()) {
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

/**
 * Takes over what the bureau says of the subscriber's identity. `isPromptSuppressed`: the Canadian service asks for the
 * check on its own pages only.
 */
function handleAuthenticateResponse(answer: CreditAuthStatus, isPromptSuppressed = false) {
  const { "auth-status": status, isBWDUser = false } = answer;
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

export const CreditUtils = { handleAuthenticateResponse, isNumberMissing, handleAuthStatus };
