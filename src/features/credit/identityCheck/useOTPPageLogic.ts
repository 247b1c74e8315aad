/*
 * Runs the check by passcode: the subscriber picks text or call, gets a passcode and types it in.
 * Sending and checking both read their answers through readAnswer, whose status in small letters
 * decides what follows. In progress keeps the page open with the question to answer next, while
 * locked and authenticated are reported to the opener and close the page. The passcode question in
 * the state comes from a sending, so that has to succeed before a code can be submitted.
 */
import { type IdentityCheckAnswer, type L3Answer, useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { AppConstants } from "@/config/AppConstants";
import { I18nService } from "@/i18n/I18nService";
import { Region } from "@/i18n/LocaleTable";
import { MessageConstants } from "@/i18n/MessageConstants";
import { buttonTaps } from "@/screen/buttonTaps";
import { carryOut } from "@/screen/carryOut";
import { alertUser, type Notify } from "@/screen/notify";
import { Refusal, Unsaid } from "@/screen/Refusal";
import { useScreenState } from "@/screen/useScreenState";
import { CreditStore } from "@/stores/CreditStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { valueIn } from "@/ui/form/validate";
import { wordOf } from "@/utils/wordOf";
import { markCheckLocked, markCheckPassed, rebuildCreditTab } from "./identityOutcomes";
import { formedQuestionData, type L3QuestionData } from "./l3Questions";
import { useIdentityCheckPage } from "./useIdentityCheckPage";

const passcodeLength = 5;

const { Status } = AppConstants.Credit;
const labels = CrashContexts.creditFlow;
const events = AnalyticsEvents.Credit.Auth;
const logTap = buttonTaps(AnalyticsCategories.CreditAuth);

const deliveries = {
  text: { event: events.sendText, label: "pages.l3.deliverViaText" },
  call: { event: events.sendCall, label: "pages.l3.deliverViaCall" },
} as const;

/** The bureau writes the options in the account's language, which needn't be the one shown. */
function findDeliveryOption(question: L3QuestionData | undefined, delivery: keyof typeof deliveries) {
  // The option's label must equal one of the two wordings exactly; otherwise no option is found.
  const known = [Region.en, Region.frca].map((region) => I18nService.getIn(region, deliveries[delivery].label));
  return question?.options.find(({ label }) => known.includes(label));
}

interface PasscodeOutcome {
  /** In small letters. */
  status?: string;
  question?: L3QuestionData;
  attempts?: string | number;
}

/**
 * Without a response the result is empty and the caller decides what that means. A response
 * without a status is an error at once. Null attempts become undefined, so later code has one case
 * to test.
 */
function readAnswer(answer: IdentityCheckAnswer | null): PasscodeOutcome {
  const response = answer?.providerResponse;
  if (!response) return {};
  const status = wordOf(response["auth-status"])?.toLowerCase();
  if (!status) throw new Error("The bureau's answer has no status");
  return {
    status,
    question: formedQuestionData(response.questions, true)[0],
    attempts: response["number-of-attempts"] ?? undefined,
  };
}

export function useOTPPageLogic({ route }: PageProps<"OTPPage">) {
  const { questionsData, dob, onSubmitOTP } = route.params;
  // A missing or empty number is sent as "0".
  const ssn = route.params.ssn || "0";
  const { verifyOTPAuthentication, sendNewVQOTPCode, getUserSsnL3FlowStatus } = useCreditMonitoringApi();
  const endWith = useIdentityCheckPage();
  const { state, update, run } = useScreenState({
    isSubmitOtpView: false,
    passcodeQuestion: undefined as L3QuestionData | undefined,
    inputCode: "",
    /** The label of the chosen option, which a resend names. */
    otpDeliveryMethod: "",
    /** Empty unless the last passcode was wrong. */
    otpErrorText: "",
    isResendOTP: false,
    /** A passcode couldn't be sent: there has to be a way out. */
    canGiveUp: false,
  });

  const report = (success: boolean) => endWith(() => onSubmitOTP(success));
  const endLocked = () => {
    markCheckLocked();
    report(false);
  };

  // Serves the first sending and the resending. The changes in sent are applied only when the
  // bureau answers that the check is in progress, so a failed sending leaves the view and the
  // delivery as they were.
  const requestPasscode = (
    label: string,
    request: () => Promise<IdentityCheckAnswer | null>,
    sent: Partial<typeof state>,
  ) => {
    const step = async () => {
      // An answer that brings no question keeps the one already held.
      const { status, question = state.passcodeQuestion } = readAnswer(await request());
      if (status === Status.inProgress) update({ ...sent, isSubmitOtpView: true, passcodeQuestion: question });
      else if (status === Status.locked) endLocked();
      else throw new Refusal(MessageConstants.Common.error);
    };
    return run(label, step, (message, refused) => {
      update({ canGiveUp: true });
      alertUser(message, refused);
    });
  };

  const handleOTPRequest = (delivery: keyof typeof deliveries) => {
    logTap(deliveries[delivery].event);
    const [question] = questionsData;
    const option = findDeliveryOption(question, delivery);
    const answers = question && option ? [{ "question-id": question["question-id"], "option-id": option.value }] : [];
    return requestPasscode(labels.verifyOTPAuthentication, () => verifyOTPAuthentication(ssn, dob, answers), {
      otpDeliveryMethod: option?.label ?? "",
      isResendOTP: false,
    });
  };

  // The delivery isn't part of the changes, so the label chosen at the first sending stays for
  // further resends.
  const handleResendOTPRequest = () => {
    logTap(events.resendOTP);
    const resend = () => sendNewVQOTPCode(ssn, state.otpDeliveryMethod);
    return requestPasscode(labels.sendNewVQOTPCode, resend, { isResendOTP: true });
  };

  const submitPasscode = async () => {
    const { passcodeQuestion, inputCode } = state;
    // The passcode question is answered with its first option, and the typed code travels beside
    // it.
    const entry: L3Answer = {
      "question-id": passcodeQuestion?.["question-id"] ?? "",
      "option-id": passcodeQuestion?.options[0]?.value ?? "",
      "user-input-answer": inputCode,
    };
    // Shared by submit, isDone and the code after carryOut: whichever learned the status last has
    // written it here.
    let outcome: PasscodeOutcome = {};
    const submit = async () => {
      outcome = readAnswer(await verifyOTPAuthentication(ssn, dob, [entry]));
      if (!outcome.status) throw new Unsaid(MessageConstants.Common.error);
    };
    // Only authenticated and locked settle the check. With any other status the outcome stays as
    // it was, as the passcode is still open.
    const isDone = async () => {
      const status = wordOf((await getUserSsnL3FlowStatus())["auth-status"])?.toLowerCase();
      const hasEnded = status === Status.authenticated.toLowerCase() || status === Status.locked;
      if (hasEnded) outcome = { status };
      return hasEnded;
    };
    // Marks the result and rebuilds the tab, but reports nothing to the opener. Once isDone has
    // said yes, the outcome is either locked or authenticated, so what isn't locked is a pass.
    const onFoundLater = () => {
      if (outcome.status === Status.locked) markCheckLocked();
      else markCheckPassed();
      rebuildCreditTab();
    };
    await carryOut(labels.verifyOTPAuthentication, submit, { isDone, onFoundLater, record: "identity check" });
    const { status, question = passcodeQuestion, attempts } = outcome;
    // A wrong passcode is no failure: the page stays open for another entry, with the error text
    // and perhaps a new question.
    if (status === Status.inProgress) {
      const { reenterPasscode, attempt, totalAttempts } = MessageConstants.L3;
      // With attempts of 2, the 2 stands between the two texts; when the bureau gives no number,
      // the count is left out.
      const count = attempts === undefined ? "" : `${attempt}${attempts}${totalAttempts}`;
      update({ passcodeQuestion: question, otpErrorText: reenterPasscode + count });
    } else if (status === Status.locked) {
      CreditStore.showAuthenticatePopUpOnDashboard = false;
      endLocked();
    } else if (status === Status.authenticated.toLowerCase()) {
      CreditStore.showAuthenticatePopUpOnDashboard = false;
      markCheckPassed();
      report(true);
    } else {
      throw new Refusal(MessageConstants.Common.error);
    }
  };

  const handleSubmitOTP = () => {
    logTap(events.submitOTP);
    // A refusal is shown and the page stays for another go. Any other failure ends the try as not
    // passed and closes the page.
    const notify: Notify = (message, refused) => (refused ? alertUser(message, refused) : report(false));
    return run(labels.verifyOTPAuthentication, submitPasscode, notify);
  };

  return {
    otpPageState: { ...state, isSubmitDisabled: state.inputCode.length < passcodeLength },
    // Typing takes the error text away, and what valueIn leaves is cut to the passcode's length.
    // With four characters the submit button is still disabled, with five it is enabled.
    handleInputCode: (text: string) =>
      update({ inputCode: valueIn(text, "mfaCode").slice(0, passcodeLength), otpErrorText: "" }),
    handleOTPRequest,
    handleResendOTPRequest,
    handleSubmitOTP,
    handleGiveUp: () => report(false),
    // Returns to the choice between text and call. canGiveUp isn't reset, so a way out that was
    // once offered stays.
    resetToVerifyYourIdentityView: () =>
      update({ isSubmitOtpView: false, isResendOTP: false, otpDeliveryMethod: "", otpErrorText: "" }),
  };
}
