/*
 * Runs the page with the questions: it keeps the choices, sends them together after the last
 * question and hands back one outcome. A submission and the end of the time compete for that
 * outcome; isSubmitted decides for the submission as soon as it begins. Leaving the answering
 * stage also stops the countdown.
 */
import { useRef, useState } from "react";
import { type L3Answer, useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { AppConstants } from "@/config/AppConstants";
import { buttonTaps } from "@/screen/buttonTaps";
import { carryOut } from "@/screen/carryOut";
import { Unsaid } from "@/screen/Refusal";
import { AccountStore } from "@/stores/AccountStore";
import { CreditStore } from "@/stores/CreditStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { wordOf } from "@/utils/wordOf";
import { markCheckLocked, markCheckPassed, rebuildCreditTab } from "./identityOutcomes";
import type { L3QuestionData } from "./l3Questions";
import { useCountdown } from "./useCountdown";
import { useIdentityCheckPage } from "./useIdentityCheckPage";

const { Status } = AppConstants.Credit;
type CheckStatus = { status?: string; "auth-status"?: string };
const logTap = buttonTaps(AnalyticsCategories.CreditAuth);

const twoDigits = (number: number) => `${number}`.padStart(2, "0");
/**
 * Only minutes and seconds are split: 75 gives 01:15 and 120 gives 02:00.
 */
const secondsToHourMinSec = (seconds: number) => `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;

/**
 * A question without a choice has no position; index -1 then finds no option and the id is sent as
 * an empty string. Outside the VQ case the same value goes out twice, as option-id and as
 * option-choiceid.
 */
function answerOf(question: L3QuestionData, position: number | undefined, isVQUSer: boolean): L3Answer {
  const value = question.options[position ?? -1]?.value ?? "";
  const answer = { "option-id": value, "question-id": question["question-id"] };
  return isVQUSer ? answer : { ...answer, "question-number": question["question-number"], "option-choiceid": value };
}

export function useL3QuestionsLogic({ route }: PageProps<"L3QuestionsPage">) {
  const { questionsData, isVQUSer, ssnValue, dobValue, onSubmitAnswers, onTimeOut } = route.params;
  const { saveL3Questions, getUserSsnL3FlowStatus } = useCreditMonitoringApi();
  const endWith = useIdentityCheckPage();
  // The direction is kept together with the index, so that both change in the same drawing.
  const [{ activeIndex, cameByNext }, moveTo] = useState({ activeIndex: 0, cameByNext: false });
  /** For each question, the position of the option chosen. */
  const [choices, setChoices] = useState<Record<number, number>>({});
  const [stage, setStage] = useState<"answering" | "submitting" | "submitted">("answering");
  /** Known before the next drawing, which a second tap or a tick may not wait for. */
  const isSubmitted = useRef(false);
  const secondsLeft = useCountdown(stage === "answering", () => {
    if (!isSubmitted.current) endWith(onTimeOut);
  });

  // The result is not what submit returns: take writes hasPassed, whether the status came from the
  // submission or from the later question in isDone, and it is read once carryOut is through.
  const sendAnswers = async () => {
    const answers = questionsData.map((question, index) => answerOf(question, choices[index], isVQUSer));
    const isBwdUser = await AccountStore.isBwdUserLoggedIn();
    let hasPassed = false;
    /** Answers whether the check has come to an end. */
    const take = ({ status, "auth-status": authStatus }: CheckStatus) => {
      // Either field can prove a pass, and a pass outranks a lock.
      hasPassed = status === Status.success || wordOf(authStatus)?.toUpperCase() === Status.authenticated;
      const isLocked = !hasPassed && authStatus === Status.locked;
      if (hasPassed) markCheckPassed();
      if (isLocked) markCheckLocked();
      return hasPassed || isLocked;
    };
    const submit = async () => {
      const answer = await saveL3Questions(answers, ssnValue || "0", dobValue ?? "");
      if (!isBwdUser) CreditStore.showAuthenticatePopUpOnDashboard = false;
      // An answer without a response doesn't tell whether the check was passed, so it is thrown
      // and not counted as wrong answers.
      if (!answer?.providerResponse) throw new Unsaid();
      take(answer.providerResponse);
    };
    const isDone = async () => take(await getUserSsnL3FlowStatus());
    const change = { isDone, onFoundLater: rebuildCreditTab, record: "identity check" };
    await carryOut(CrashContexts.creditFlow.vqGetAuthQuestion, submit, change);
    return hasPassed;
  };

  const submitAnswers = async () => {
    if (isSubmitted.current) return;
    isSubmitted.current = true;
    logTap(AnalyticsEvents.Credit.Auth.submitAnswer);
    setStage("submitting");
    // The dialog tells of a failure, as of wrong answers.
    const hasPassed = await sendAnswers().catch(() => false);
    setStage("submitted");
    endWith(() => onSubmitAnswers(hasPassed));
  };

  // With three questions, index 2 is the last. An empty list counts as being at the end too, since
  // 0 >= -1.
  const isLastQuestion = activeIndex >= questionsData.length - 1;
  return {
    l3QuestionState: {
      processing: stage === "submitting",
      countDownTime: secondsToHourMinSec(secondsLeft),
      showRedTimer: secondsLeft < 30,
    },
    questionsData,
    activeIndex,
    cameByNext,
    chosenOption: choices[activeIndex],
    isLastQuestion,
    // Choices are kept by index, so going back finds the earlier one and a new tap replaces it.
    handleRadioButton: (position: number) => setChoices({ ...choices, [activeIndex]: position }),
    onBackPress: () => moveTo({ activeIndex: Math.max(activeIndex - 1, 0), cameByNext: false }),
    onNextPress: () => (isLastQuestion ? submitAnswers() : moveTo({ activeIndex: activeIndex + 1, cameByNext: true })),
  };
}
