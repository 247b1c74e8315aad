import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { Questionary } from "./Questionary";
import { SecurityToolsApi, withQuestions } from "./SecurityToolsApi";

export function SelfAssessmentQuestionaryPage({ route }: PageProps<"SelfAssessmentQuestionary">) {
  useLanguage();
  const { yes, no, unsure } = MessageConstants.securityTools;
  const questions = route.params.questions.map(({ id, text, hasUnsure }) => ({
    id,
    text,
    options: [
      { label: yes, value: "Yes" },
      { label: hasUnsure ? unsure : no, value: "No" },
    ],
  }));
  return (
    <Questionary
      questions={questions}
      label={CrashContexts.sideMenu.SecurityToolsPage.submitSelfAssessmentAnswers}
      submit={(answers) =>
        SecurityToolsApi.submitSelfAssessmentAnswers(answers.map(({ id, value }) => ({ id, answer: value })))
          .then(withQuestions)
          .then(route.params.onSubmitted)
      }
    />
  );
}
