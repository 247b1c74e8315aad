import { useLanguage } from "@/screen/useLanguage";
import type { PageProps } from "@/tables/routes";
import { Questionary } from "./Questionary";
import { selfAssessment } from "./questionaries";

export function SelfAssessmentQuestionaryPage({ route }: PageProps<"SelfAssessmentQuestionary">) {
  useLanguage();
  return <Questionary {...selfAssessment(route.params)} />;
}
