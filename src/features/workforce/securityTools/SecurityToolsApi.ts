import { Api, gatewayHost } from "@/api/Api";
import { notRefused } from "@/screen/accepted";
import { AccountUtils } from "@/utils/AccountUtils";

interface SelfAssessmentQuestion {
  id: number;
  text: string;
  /** Who doesn't know answers "No". */
  hasUnsure: boolean;
  /** That of the last assessment: "Yes" or "No". */
  answer?: string;
}

export interface ActionPlanEntry {
  title: string;
  text: string;
}

export interface SelfAssessment {
  questions: SelfAssessmentQuestion[];
  /** In English; none before the first assessment. */
  rating?: string;
  actionPlan?: ActionPlanEntry[];
}

interface WhiteHawkQuestion {
  id: number;
  text: string;
  options: { id: number; text: string }[];
  /** The id of the option chosen last. */
  answer?: number;
}

export interface WhiteHawkAssessment {
  questions: WhiteHawkQuestion[];
  profile?: { industry: string; location: string; employees: string; interactions: string };
}

/** The routes have no flag of success: each answers with its questionnaire. Fails for anything else, `{}` too. */
export function withQuestions<Assessment extends { questions: unknown[] }>(answer: Assessment) {
  if (!notRefused(answer).questions?.length) throw new Error("The answer lacks its questions");
  return answer;
}

class Client extends Api {
  getSelfAssessmentQuestionary = async () =>
    this.send<SelfAssessment>("GetSelfAssessmentQuestionary", {
      languageIdForMobile: await AccountUtils.getLanguageIdForMobile(),
    });

  /** `answer`: "Yes" or "No", in every language. */
  submitSelfAssessmentAnswers = (answers: { id: number; answer: string }[]) =>
    this.send<SelfAssessment>("SubmitSelfAssessmentAnswers", { answers });

  getWhiteHawkAssessmentQuestionary = () => this.send<WhiteHawkAssessment>("GetWhiteHawkAssessmentQuestionary", {});

  submitWhiteHawkAssessmentAnswers = (answers: { id: number; option: number }[]) =>
    this.send<WhiteHawkAssessment>("SubmitWhiteHawkAssessmentAnswers", { answers });

  private send<Answer>(action: string, body: object) {
    return this.internalPost<Answer>({ endpoint: `corvaneBusiness:api/SecurityTools/${action}`, body });
  }
}

export const SecurityToolsApi = new Client(gatewayHost);
