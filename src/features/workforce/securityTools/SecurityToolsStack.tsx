import type { NavigatorScreenParams } from "@react-navigation/native";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage, titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";

type SecurityToolsRoutes = {
  SecurityToolsLanding: undefined;
  SelfAssessmentRatingDetails: undefined;
  SelfAssessmentActionPlan: undefined;
  SelfAssessmentQuestionary: undefined;
  WhiteHawkAssessmentQuestionary: undefined;
  BreachReadinessKitLinkDetails: undefined;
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
        component={NotAvailableYet}
        options={firstDrawerPage(drawer.securityTools)}
      />
      <Stack.Screen
        name="SelfAssessmentRatingDetails"
        component={NotAvailableYet}
        options={titled(tools.smallBusinessReadinessScore)}
      />
      <Stack.Screen name="SelfAssessmentActionPlan" component={NotAvailableYet} options={titled(Common.actionPlan)} />
      <Stack.Screen
        name="SelfAssessmentQuestionary"
        component={NotAvailableYet}
        options={titled(tools.selfAssessment)}
      />
      <Stack.Screen
        name="WhiteHawkAssessmentQuestionary"
        component={NotAvailableYet}
        options={titled(tools.cyberRiskProfileAssessment)}
      />
      <Stack.Screen
        name="BreachReadinessKitLinkDetails"
        component={NotAvailableYet}
        options={titled(tools.breachReadinessKit)}
      />
    </Stack.Navigator>
  );
}
