import { MessageConstants } from "@/i18n/MessageConstants";
import { notRefused } from "@/screen/accepted";
import { carryOut } from "@/screen/carryOut";
import { Unsaid } from "@/screen/Refusal";
import { CrashContexts } from "@/tables/CrashContexts";
import type { Routes } from "@/tables/routes";
import {
  SecurityToolsApi as api,
  type SelfAssessment,
  type WhiteHawkAssessment,
  withQuestions,
} from "./SecurityToolsApi";
import type { QuestionaryProps } from "./useQuestionaryLogic";

const labels = CrashContexts.sideMenu.SecurityToolsPage;

/** Gives the assessment that the answers have made. */
async function sendAnswers<Assessment extends SelfAssessment | WhiteHawkAssessment>(
  label: string,
  answers: { id: number; answer: string | number }[],
  send: () => Promise<Assessment>,
  read: () => Promise<Assessment>,
) {
  let assessment: Assessment | undefined;
  const submit = async () => {
    assessment = notRefused(await send());
    if (!assessment.questions?.length) throw new Unsaid(MessageConstants.Common.error);
  };
  await carryOut(label, submit, {
    record: label,
    async isDone() {
      const held = withQuestions(await read());
      assessment = held;
      return answers.every(({ id, answer }) => held.questions.find((one) => one.id === id)?.answer === answer);
    },
  });
  return assessment as Assessment;
}

/** What `Questionary` shows for the account's own assessment. */
export function selfAssessment({ questions, onSubmitted }: Routes["SelfAssessmentQuestionary"]): QuestionaryProps {
  const { yes, no, unsure } = MessageConstants.securityTools;
  const label = labels.submitSelfAssessmentAnswers;
  return {
    label,
    questions: questions.map(({ id, text, hasUnsure }) => ({
      id,
      text,
      options: [
        { label: yes, value: "Yes" },
        { label: hasUnsure ? unsure : no, value: "No" },
      ],
    })),
    async submit(chosen) {
      const answers = chosen.map(({ id, value }) => ({ id, answer: value }));
      const send = () => api.submitSelfAssessmentAnswers(answers);
      onSubmitted(await sendAnswers(label, answers, send, api.getSelfAssessmentQuestionary));
    },
  };
}

/** The same for that of the outside party. */
export function whiteHawkAssessment({
  questions,
  onSubmitted,
}: Routes["WhiteHawkAssessmentQuestionary"]): QuestionaryProps {
  const label = labels.submitWhiteHawkAssessmentAnswers;
  return {
    label,
    questions: questions.map(({ id, text, options }) => ({
      id,
      text,
      options: options.map((option) => ({ label: option.text, value: `${option.id}` })),
    })),
    async submit(chosen) {
      const answers = chosen.map(({ id, value }) => ({ id, answer: Number(value) }));
      const send = () =>
        api.submitWhiteHawkAssessmentAnswers(answers.map(({ id, answer }) => ({ id, option: answer })));
      onSubmitted(await sendAnswers(label, answers, send, api.getWhiteHawkAssessmentQuestionary));
    },
  };
}
