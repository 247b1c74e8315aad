import type { PageProps } from "@/tables/routes";
import { Questionary } from "./Questionary";
import { whiteHawkAssessment } from "./questionaries";

export const WhiteHawkQuestionaryPage = ({ route }: PageProps<"WhiteHawkAssessmentQuestionary">) => (
  <Questionary {...whiteHawkAssessment(route.params)} />
);
