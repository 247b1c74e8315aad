import type { L3Question } from "@/api/useCreditMonitoringApi";

export interface L3OptionItem {
  label: string;
  /** What the bureau is told of the choice. */
  value: string;
}

export interface L3QuestionData extends Omit<L3Question, "options"> {
  options: L3OptionItem[];
}

export type L3QuestionsParams = {
  questionsData: L3QuestionData[];
  /** The answers take the parent bureau's shape. */
  isVQUSer: boolean;
  ssnValue: string;
  dobValue: string;
  /** One of the two is called, once. */
  onSubmitAnswers: (success: boolean) => void;
  onTimeOut: () => void;
};

export type OTPParams = {
  /** The one question of how the passcode is to be delivered. */
  questionsData: L3QuestionData[];
  ssn: string;
  dob: string;
  onSubmitOTP: (success: boolean) => void;
};

/** Each provider has its own key for an option. A check from an alert doesn't know whose questions it gets. */
export const formedQuestionData = (questions: L3Question[] | undefined, isParentBureau: boolean): L3QuestionData[] =>
  (questions ?? []).map((question) => ({
    "question-id": question["question-id"],
    "question-text": question["question-text"],
    "question-number": question["question-number"],
    options: (question.options ?? []).map(({ "option-id": id, "option-choiceid": choiceId, "option-text": label }) => ({
      label,
      value: (isParentBureau ? (id ?? choiceId) : (choiceId ?? id)) ?? "",
    })),
  }));
