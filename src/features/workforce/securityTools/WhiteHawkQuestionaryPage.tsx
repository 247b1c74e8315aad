import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { Questionary } from "./Questionary";
import { SecurityToolsApi, withQuestions } from "./SecurityToolsApi";

export function WhiteHawkQuestionaryPage({ route }: PageProps<"WhiteHawkAssessmentQuestionary">) {
  const questions = route.params.questions.map(({ id, text, options }) => ({
    id,
    text,
    options: options.map((option) => ({ label: option.text, value: `${option.id}` })),
  }));
  return (
    <Questionary
      questions={questions}
      label={CrashContexts.sideMenu.SecurityToolsPage.submitWhiteHawkAssessmentAnswers}
      submit={(answers) =>
        SecurityToolsApi.submitWhiteHawkAssessmentAnswers(
          answers.map(({ id, value }) => ({ id, option: Number(value) })),
        )
          .then(withQuestions)
          .then(route.params.onSubmitted)
      }
    />
  );
}
