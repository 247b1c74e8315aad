/*
 * Checks how an answer about the identity check turns into flags in three stores, and which
 * answers say anything about it. The flags outlive a call, so the stores are cleared before each
 * test; a test that needs an earlier state first sends the answer that leads to it.
 */
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { CreditStore } from "@/stores/CreditStore";
import { type CreditAuthStatus, CreditUtils } from "./CreditUtils";

beforeEach(async () => {
  await AccountStore.clear();
  await CreditStore.clear();
  await AlertStore.clear();
});

const required = { "ssn-status": "REQUIRED", "dob-status": "REQUIRED" };

/** The names of the flags that an answer has raised. */
function raisedBy(answer: CreditAuthStatus, isPromptSuppressed?: boolean) {
  CreditUtils.handleAuthenticateResponse(answer, isPromptSuppressed);
  const flags = {
    numberKnown: AccountStore.isSSNCheckCompleted,
    prompt: CreditStore.showAuthenticatePopUpOnDashboard,
    questionsOpen: AccountStore.isL3FlowRequired,
    locked: AccountStore.isL3FlowLocked,
    alertsGated: AlertStore.isL3FlowRequiredForAlerts,
  };
  // The names come in the order of the object above, which the expected lists have to follow.
  return Object.entries(flags).flatMap(([name, isRaised]) => (isRaised ? name : []));
}

// Pending and locked count only in their exact spelling, so "LOCKED" is an unknown word and opens
// the questions. A passed or locked check makes the number known even where ssn-status is REQUIRED
// or LAST4SSN_FAILED.
test.each<[string, CreditAuthStatus, string[]]>([
  ["an open check", { "auth-status": "Not Authenticated", ...required }, ["prompt", "questionsOpen"]],
  ["a passed check", { "auth-status": "AUTHENTICATED", ...required }, ["numberKnown"]],
  ["a pending check", { "auth-status": "PENDING" }, ["numberKnown", "questionsOpen", "alertsGated"]],
  ["a locked check", { "auth-status": "locked", "ssn-status": "LAST4SSN_FAILED" }, ["numberKnown", "locked"]],
  ["no word of the check", required, []],
  ["an unknown word", { "auth-status": "LOCKED" }, ["numberKnown", "questionsOpen"]],
  [
    "the second brand",
    { "auth-status": "in progress", isBWDUser: true },
    ["numberKnown", "prompt", "questionsOpen", "alertsGated"],
  ],
  ["whom the bureau doesn't know", { "status-code": "404", "auth-status": "locked", isBWDUser: true }, ["numberKnown"]],
])("%s", (_case, answer, raised) => {
  expect(raisedBy(answer)).toEqual(raised);
});

test.each<CreditAuthStatus>([{ "auth-status": "AUTHENTICATED" }, { isBWDUser: false }, { "status-code": "200" }])(
  "a lock ends with %j",
  (answer) => {
    // The lock has already taken back the questions, so an answer without auth-status only has to
    // lift the lock.
    CreditUtils.handleAuthenticateResponse({ "auth-status": "locked" });
    expect([CreditUtils.tellsStatus(answer), raisedBy(answer)]).toEqual([true, ["numberKnown"]]);
  },
);

// An auth-status that is present settles the matter: with 5, which is no word, the isBWDUser
// beside it isn't looked at.
test.each<object>([{}, { "status-code": "500" }, { "auth-status": 5, isBWDUser: false }])(
  "%j says nothing of the check",
  (answer) => {
    expect(CreditUtils.tellsStatus(answer)).toBe(false);
  },
);

test("the Canadian service never prompts after a sign-in", () => {
  // Only the prompt is held back; the questions still open.
  expect(raisedBy({ "auth-status": "not authenticated" }, true)).toEqual(["numberKnown", "questionsOpen"]);
});
