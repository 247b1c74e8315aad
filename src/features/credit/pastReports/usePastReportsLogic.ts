import { useNavigation } from "@react-navigation/native";
import { type PastReport, useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { getSubTabsData } from "@/features/credit/getSubTabsData";
import { useCreditTabLoad } from "@/features/credit/useCreditTabLoad";
import { MessageConstants } from "@/i18n/MessageConstants";
import { buttonTaps } from "@/screen/buttonTaps";
import { type Show, useScreenState } from "@/screen/useScreenState";
import { CreditStore } from "@/stores/CreditStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { displayDate } from "@/utils/dates";
import { requiredList } from "@/utils/requiredList";

const labels = CrashContexts.creditFlow;
const events = AnalyticsEvents.Credit.report;
const logTap = buttonTaps(AnalyticsCategories.CreditReport);

const beforeLoading = {
  /** Those of each sub-tab; without sub-tabs all are in the first list. */
  reportLists: [] as PastReport[][],
  isVQUser: false,
  showMultipleBureauReport: false,
  /** 0 holds the daily reports of one bureau. */
  activeIndex: 0,
  threeBureauReportText: "",
};

export const reportTitle = ({ alertDate }: PastReport) =>
  `${MessageConstants.Credit.reportDate}${displayDate(alertDate) || alertDate}`;

/** Without id or date an entry stands for no report. */
const isReport = (entry: PastReport | null) => !!entry?.alertID && !!entry.alertDate;

async function splitBySubTab(answer: PastReport[] | null) {
  const reports = requiredList(answer).filter(isReport);
  const dailyCode = await CreditStore.getActiveDailyServiceCodeForCredit();
  return [
    reports.filter(({ serviceCode }) => serviceCode === dailyCode),
    reports.filter(({ serviceCode }) => serviceCode !== dailyCode),
  ];
}

export function usePastReportsLogic() {
  const { getPastReports } = useCreditMonitoringApi();
  const navigation = useNavigation();
  const { state, update, load, refresh } = useScreenState(beforeLoading);

  const handleInitialLoad = async (keepContent: boolean) => {
    const isVQUser = await CreditStore.isVQCreditFromService();
    const showReports = async (show: Show<typeof beforeLoading>) => {
      const showMultipleBureauReport = await CreditStore.showMultipleReportsTab();
      const threeBureauReportText = await CreditStore.getThreeBureauTextForCreditReport();
      const answer = await getPastReports();
      const reportLists = showMultipleBureauReport
        ? await splitBySubTab(answer)
        : [Array.isArray(answer) ? answer.filter(isReport) : []];
      show({ reportLists, isVQUser, showMultipleBureauReport, threeBureauReportText });
    };
    await load(isVQUser ? labels.vqPastReport : labels.halvorixPastReport, showReports, { keepContent });
  };
  useCreditTabLoad(state, handleInitialLoad);

  const handleAlertSelection = (selectedAlert: PastReport) => {
    logTap(state.isVQUser ? events.pastReportVeltrumSelected : events.pastReportHalvorixSelected);
    const params = { selectedAlert, title: reportTitle(selectedAlert) };
    navigation.navigate(state.isVQUser ? "VQReportDetail" : "ReportDetail", params);
  };

  const { showMultipleBureauReport, reportLists, activeIndex } = state;
  return {
    pastReportState: state,
    pastReportsToShow: reportLists[showMultipleBureauReport ? activeIndex : 0] ?? [],
    subTabs: showMultipleBureauReport ? getSubTabsData("Report", state.threeBureauReportText) : [],
    handleAlertSelection,
    onSubTabClick: (index: number) => update({ activeIndex: index }),
    onRefresh: () => refresh(() => handleInitialLoad(true)),
  };
}
