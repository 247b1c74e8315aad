import type { NavigatorScreenParams } from "@react-navigation/native";
import { ConfigService } from "@/config/ConfigService";
import type { BusinessCreditRoutes } from "@/features/businessCredit/BusinessCreditStack";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import type { Routes } from "@/tables/routes";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstTabPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { lateScreen } from "@/ui/views/lateScreen";

type CreditRoutes = {
  CreditLanding: undefined;
  ReportDetail: undefined;
  VQReportDetail: undefined;
  CreditSummaryLanding: undefined;
  CreditHistoryLanding: undefined;
};
/** These lie in the root stack, over the signed-in frame. */
type IdentityCheckRoutes = {
  VQAuthModalPage: undefined;
  L3QuestionsPage: { startVerificationAgain: boolean } | undefined;
  OTPPage: { startVerificationAgain: boolean } | undefined;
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
        component={NotAvailableYet}
        options={firstTabPage(MessageConstants.Credit.credit)}
      />
      <Stack.Screen name="ReportDetail" component={NotAvailableYet} />
      <Stack.Screen name="VQReportDetail" component={NotAvailableYet} />
      <Stack.Screen name="CreditSummaryLanding" component={NotAvailableYet} />
      <Stack.Screen name="CreditHistoryLanding" component={NotAvailableYet} />
    </Stack.Navigator>
  );
}
