import type { NavigatorScreenParams } from "@react-navigation/native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage, titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { ActionPlanPage } from "./ActionPlanPage";
import { BreachReadinessKitLinkDetailsPage } from "./BreachReadinessKitLinkDetailsPage";
import { RatingDetailsPage } from "./RatingDetailsPage";
import type { KitLink } from "./readinessKit";
import type { ActionPlanEntry, SelfAssessment, WhiteHawkAssessment } from "./SecurityToolsApi";
import { SecurityToolsLandingPage } from "./SecurityToolsLandingPage";
import { SelfAssessmentQuestionaryPage } from "./SelfAssessmentQuestionaryPage";
import { WhiteHawkQuestionaryPage } from "./WhiteHawkQuestionaryPage";

type QuestionaryParams<Assessment extends { questions: unknown[] }> = Pick<Assessment, "questions"> & {
  /** Hands the new result back: the old one must not show while the landing page loads anew. */
  onSubmitted: (result: Assessment) => void;
};

type SecurityToolsRoutes = {
  SecurityToolsLanding: undefined;
  SelfAssessmentRatingDetails: undefined;
  SelfAssessmentActionPlan: { actionPlan: ActionPlanEntry[] };
  SelfAssessmentQuestionary: QuestionaryParams<SelfAssessment>;
  WhiteHawkAssessmentQuestionary: QuestionaryParams<WhiteHawkAssessment>;
  BreachReadinessKitLinkDetails: { link: KitLink };
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends SecurityToolsRoutes {
      SecurityTools: NavigatorScreenParams<SecurityToolsRoutes> | undefined;
    }
  }
}

export function SecurityToolsStack() {
  useLanguage();
  const { Common, drawer, securityTools: tools } = MessageConstants;
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="SecurityToolsLanding"
        component={SecurityToolsLandingPage}
        options={firstDrawerPage(drawer.securityTools)}
      />
      <Stack.Screen
        name="SelfAssessmentRatingDetails"
        component={RatingDetailsPage}
        options={titled(tools.smallBusinessReadinessScore)}
      />
      <Stack.Screen name="SelfAssessmentActionPlan" component={ActionPlanPage} options={titled(Common.actionPlan)} />
      <Stack.Screen
        name="SelfAssessmentQuestionary"
        component={SelfAssessmentQuestionaryPage}
        options={titled(tools.selfAssessment)}
      />
      <Stack.Screen
        name="WhiteHawkAssessmentQuestionary"
        component={WhiteHawkQuestionaryPage}
        options={titled(tools.cyberRiskProfileAssessment)}
      />
      <Stack.Screen
        name="BreachReadinessKitLinkDetails"
        component={BreachReadinessKitLinkDetailsPage}
        options={titled(tools.breachReadinessKit)}
      />
    </Stack.Navigator>
  );
}
