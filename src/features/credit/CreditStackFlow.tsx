import type { NavigatorScreenParams } from "@react-navigation/native";
import type { PastReport } from "@/api/useCreditMonitoringApi";
import { ConfigService } from "@/config/ConfigService";
import type { BusinessCreditRoutes } from "@/features/businessCredit/BusinessCreditStack";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import type { Routes } from "@/tables/routes";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstTabPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { lateScreen } from "@/ui/views/lateScreen";
import { CreditLandingPage } from "./CreditLandingPage";
import type { L3QuestionsParams, OTPParams } from "./identityCheck/l3Questions";
import { VQReportPage } from "./report/VQReportPage";
import { CreditHistoryLandingPage } from "./sections/CreditHistoryLandingPage";
import { CreditSummaryLandingPage } from "./sections/CreditSummaryLandingPage";
import type { CreditorHistory, SectionDetail } from "./sections/sectionRecords";
import { CreditReportPage } from "./webReport/CreditReportPage";

/** `title` is the header's text. */
type PastReportParams = { selectedAlert: PastReport; title?: string };

type CreditRoutes = {
  CreditLanding: undefined;
  ReportDetail: PastReportParams;
  VQReportDetail: PastReportParams;
  CreditSummaryLanding: { title?: string; summaryDetail: SectionDetail[]; isFromHistory: boolean };
  CreditHistoryLanding: { title?: string; creditHistoryArray: CreditorHistory[] };
};
/**
 * These lie in the root stack, over the signed-in frame. Their parameters hold the identity number: they must never be
 * logged, stored or made part of an address.
 */
type IdentityCheckRoutes = {
  VQAuthModalPage: undefined;
  L3QuestionsPage: L3QuestionsParams & { startVerificationAgain?: boolean };
  OTPPage: OTPParams & { startVerificationAgain?: boolean };
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends CreditRoutes, IdentityCheckRoutes {
      Credit: NavigatorScreenParams<CreditRoutes & BusinessCreditRoutes & Pick<Routes, "MyBusiness">> | undefined;
    }
  }
}

const BusinessCreditStack = lateScreen(
  async () => (await import("@/features/businessCredit/BusinessCreditStack")).BusinessCreditStack,
);

export function CreditStackFlow() {
  return ConfigService.isCorvaneBusinessApp() ? <BusinessCreditStack /> : <ConsumerCreditStack />;
}

function ConsumerCreditStack() {
  useLanguage();
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="CreditLanding"
        component={CreditLandingPage}
        options={firstTabPage(MessageConstants.Credit.credit)}
      />
      <Stack.Screen name="ReportDetail" component={CreditReportPage} />
      <Stack.Screen name="VQReportDetail" component={VQReportPage} />
      <Stack.Screen name="CreditSummaryLanding" component={CreditSummaryLandingPage} />
      <Stack.Screen name="CreditHistoryLanding" component={CreditHistoryLandingPage} />
    </Stack.Navigator>
  );
}
