/*
 * Decides which step of the identity check is open. On mount the first step follows from the
 * account's flags, and the buttons and dialogs then lead from one step to the next. The end of a
 * check arrives through l3Complete, which closes the step and has the flags looked at again. As a
 * dashboard modal the code signals the end itself when there is nothing to do; elsewhere it also
 * follows changes to the credit tabs.
 */
import { useEffect } from "react";
import { type IdentityNumberRecord, useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { clock } from "@/platform/clock";
import { buttonTaps } from "@/screen/buttonTaps";
import { useChange } from "@/screen/useChange";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { CreditStore } from "@/stores/CreditStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { signalEndOfCheck } from "./identityOutcomes";

type Step = "none" | "locked" | "invitation" | "consent" | "number" | "questions";

const events = AnalyticsEvents.Credit.Auth;
const logTap = buttonTaps(AnalyticsCategories.CreditAuth);
const nothingTyped = { ssnValue: "", dobValue: "" };

/**
 * The order ranks the flags: a lock hides an invitation, and an invitation comes before the
 * number. None is left only when the check is neither locked nor required and the number has been
 * given.
 */
function firstOpenStep(): Step {
  if (AccountStore.isL3FlowLocked) return "locked";
  if (AccountStore.isL3FlowRequired) return "invitation";
  return AccountStore.isSSNCheckCompleted ? "none" : "number";
}

export function useVerifyIdentityLogic({ isDashboardModal = false }: { isDashboardModal?: boolean }) {
  const { isVQAuthFlow, isBWDAuthFlow } = useCreditMonitoringApi();
  const { state, update, load } = useScreenState({
    step: "none" as Step,
    /** The parent bureau or the second brand runs the check. */
    isVQCreditUser: false,
    isVQCanadaServicePresent: false,
    ...nothingTyped,
  });

  const confirmFlow = (isFirstLook: boolean) =>
    load(CrashContexts.creditFlow.verifyL3, async (show) => {
      const isVQCreditUser = (await isVQAuthFlow()) || (await isBWDAuthFlow());
      const { credit } = await AccountStore.serviceSections.get();
      // Read after the requests above, so that flags changed while they ran are taken into
      // account.
      const step = firstOpenStep();
      // The modal is on its way out after an end: it must open nothing more.
      const isLeaving = isDashboardModal && !isFirstLook;
      show({
        step: isLeaving ? "none" : step,
        isVQCreditUser,
        isVQCanadaServicePresent: Boolean(credit?.isCanada),
        ...nothingTyped,
      });
      // Only the first look may signal. A later look is itself the result of an end, and would
      // answer it with another.
      if (step === "none" && isDashboardModal && isFirstLook) signalEndOfCheck();
    });

  const handleMount = useLatest(() => {
    // Set back before the first look: a true left from an earlier check would keep the next end
    // from being a change.
    AccountStore.l3Complete.l3Complete = false;
    void confirmFlow(true);
  });
  useEffect(() => handleMount(), []);
  useChange(AccountStore.l3Complete, "l3Complete", (isComplete) => {
    if (!isComplete) return;
    update({ step: "none" });
    void confirmFlow(false);
  });

  // The check was settled, or opened again, elsewhere. Who is in the middle of it goes on.
  useChange(CreditStore.updateCreditTabs, "updateCreditTabs", () => {
    if (!isDashboardModal && (state.step === "locked" || state.step === "invitation"))
      update({ step: firstOpenStep() });
  });

  /** These subscribers' request for questions carries the number, so they type it each time. */
  const isNumberNeeded = () => state.isVQCreditUser || !AccountStore.isSSNCheckCompleted;
  const stepAfterConsent = () => (isNumberNeeded() ? "number" : "questions");

  const handleAuthenticateButton = () => {
    logTap(events.authenticate);
    update({ step: CreditStore.hasCreditL3TermsShown ? stepAfterConsent() : "consent" });
  };

  const handleIAgreeButton = async () => {
    logTap(events.termsAgree);
    update({ step: "none", finishedLoading: false });
    await clock.pause(10); // one dialog has to close before the next opens
    CreditStore.hasCreditL3TermsShown = true;
    update({ step: stepAfterConsent(), finishedLoading: true });
  };

  const handleSSNCompleteFlow = ({ SSN, DOB }: IdentityNumberRecord) => {
    logTap(events.ssnSubmit);
    // Where the number was all that was missing, the check is over once it has been typed.
    if (!state.isVQCreditUser && !AccountStore.isL3FlowRequired) return signalEndOfCheck();
    update({ step: "questions", ssnValue: SSN, dobValue: state.isVQCreditUser ? DOB : "" });
  };

  /** The dialog for the number can't be closed: asking again at once would hold the subscriber in it. */
  const handleSSNFlowFailed = () => (isDashboardModal ? signalEndOfCheck() : update({ step: "none", hasError: true }));

  const handleDismissL3Flow = (retry?: boolean) => {
    if (!retry) return signalEndOfCheck();
    // The typed values are emptied for the new try. Whoever needn't type the number again starts
    // from the invitation.
    update({ step: isNumberNeeded() ? "number" : "invitation", ...nothingTyped });
  };

  return {
    l3State: state,
    handleAuthenticateButton,
    handleIAgreeButton,
    handleSSNCompleteFlow,
    handleSSNFlowFailed,
    // A refresh counts as a first look, so a modal with nothing to show signals the end here too.
    onRefreshCall: () => confirmFlow(true),
    handleL3FlowCompleted: signalEndOfCheck,
    handleDismissL3Flow,
  };
}
