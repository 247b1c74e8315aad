import { useNavigation } from "@react-navigation/native";
import { type BusinessCreditHistoryEntry, BusinessCreditViewApi } from "@/api/BusinessCreditViewApi";
import { AppConstants } from "@/config/AppConstants";
import type { BureauProps } from "@/features/businessCredit/BureauProps";
import { useHandOver } from "@/features/businessCredit/handOver";
import { logTap } from "@/features/businessCredit/logTap";
import { type Show, useScreenState } from "@/screen/useScreenState";
import { CreditStore } from "@/stores/CreditStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { isCreditSafe } from "@/utils/businessBureaus";

const { businessCreditReport, businessCreditReportDB } = AppConstants.Alerts.ServiceType;

export function useBusinessPastReportsLogic({ creditType }: BureauProps) {
  const navigation = useNavigation();
  const { state, load } = useScreenState({ pastReports: [] as BusinessCreditHistoryEntry[] });

  const listReports = async (show: Show<typeof state>) => {
    const service = isCreditSafe(creditType) ? businessCreditReport : businessCreditReportDB;
    const history = await BusinessCreditViewApi.getSMBCreditHistory();
    show({ pastReports: history.filter(({ serviceType }) => serviceType === service) });
  };
  const initialLoad = () => load(CrashContexts.creditFlow.halvorixPastReport, listReports, { keepContent: true });
  useHandOver(CreditStore.businessCreditApiCall, "businessCreditReportApiCall", initialLoad);

  const handleAlertSelection = ({ alertID, serviceType }: BusinessCreditHistoryEntry) => {
    logTap(AnalyticsEvents.Business.credit.pastReport);
    const { creditSafe, dnb } = AppConstants.Dashboard;
    navigation.navigate("ViewCreditReport", {
      reportId: alertID,
      creditType: serviceType === businessCreditReport ? creditSafe : dnb,
    });
  };

  return { businessPastReportsState: state, initialLoad, handleAlertSelection };
}
