import { useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { type PastReport, useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { getSubTabsData } from "@/features/credit/getSubTabsData";
import { useCreditTabLoad } from "@/features/credit/useCreditTabLoad";
import { MessageConstants } from "@/i18n/MessageConstants";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { silent } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
import { useChange } from "@/screen/useChange";
import { type Show, useScreenState } from "@/screen/useScreenState";
import { bureauTroubleOf, loadScoreAnswers } from "@/services/scoreAnswers";
import { CreditStore } from "@/stores/CreditStore";
import type { CreditScoreResponse } from "@/stores/creditRecords";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { createHistoryData, listSections, sectionBuilders } from "./reportSections";
import { CreditReportSection, type SectionKey } from "./reportTexts";

const labels = CrashContexts.creditFlow;
const logTap = buttonTaps(AnalyticsCategories.CreditReport);
const events = AnalyticsEvents.Credit.report;
const sectionEvents: Record<SectionKey, string> = {
  summary: events.summary,
  history: events.history,
  personalInformation: events.personalInfo,
  addressInformation: events.addressInfo,
  recentInquiries: events.recentInquires,
  contactInformation: events.creditorContactInfo,
};

const beforeLoading = {
  /** The answer whose report is listed. */
  answer: {} as CreditScoreResponse,
  vqReportArray: [] as SectionKey[],
  /** Set once the bureau had nothing to give, until it gives a report or Try Again is tapped. */
  vqStatus: "",
  showMultipleBureauReport: false,
  /** 0 is the daily report of one bureau. */
  activeIndex: 0,
  threeBureauText: "",
};

function reportState(answer: CreditScoreResponse = {}) {
  const vqStatus = bureauTroubleOf(answer);
  if (vqStatus) return { vqStatus };
  const report = answer.creditReport;
  if (report && typeof report === "object") return { answer, vqReportArray: listSections(report), vqStatus: "" };
  if (report)
    AnalyticsManager.recordErrorOnCrashReport(new Error("The report has no sections"), labels.refreshVQReport);
  throw new Refusal(MessageConstants.Common.error);
}

/** Lists the sections of a past report, else of the latest. */
export function useVQReportLogic({ selectedAlert }: { selectedAlert?: PastReport }) {
  const api = useCreditMonitoringApi();
  const navigation = useNavigation();
  const { state, update, load } = useScreenState(beforeLoading);
  /** The strip follows it only together with the data. */
  const wantedIndex = useRef(0);

  const handlePastReport = async (show: Show<typeof beforeLoading>) =>
    show(reportState((await api.getLatestCreditReport(selectedAlert))?.creditMonitorScoreDTO ?? {}));

  const handleLatestReport = async (show: Show<typeof beforeLoading>) => {
    const showMultipleBureauReport = await CreditStore.showMultipleReportsTab();
    const threeBureauText = await CreditStore.getThreeBureauTextForCreditReport();
    const { answer, dailyAnswer } = await loadScoreAnswers(api, showMultipleBureauReport);
    const activeIndex = wantedIndex.current;
    const report = reportState(showMultipleBureauReport && activeIndex === 0 ? dailyAnswer : answer);
    show({ ...report, showMultipleBureauReport, activeIndex, threeBureauText });
  };

  const handleInitialLoad = (keepContent: boolean) =>
    selectedAlert
      ? load(labels.vqPastReportDetail, handlePastReport, { keepContent })
      : load(labels.vqReport, handleLatestReport, { keepContent });

  useCreditTabLoad(state, handleInitialLoad);
  useChange(CreditStore.creditApiCall, "creditDailyScoreCallCompleted", (isCompleted) =>
    inBackground(async () => isCompleted && (await CreditStore.showMultipleScoresTab()) && handleInitialLoad(true)),
  );

  const openSection = async (key: SectionKey) => {
    const report = state.answer.creditReport;
    if (!report) return;
    const title = CreditReportSection[key];
    if (key === "history") {
      const creditHistoryArray = createHistoryData(report);
      logTap(sectionEvents[key]);
      navigation.navigate("CreditHistoryLanding", { title, creditHistoryArray });
    } else {
      const summaryDetail = sectionBuilders[key](report);
      logTap(sectionEvents[key]);
      navigation.navigate("CreditSummaryLanding", { title, summaryDetail, isFromHistory: false });
    }
  };

  return {
    vqReportState: { ...state, hasError: state.hasError && !state.vqStatus },
    subTabs: state.showMultipleBureauReport ? getSubTabsData("Report", state.threeBureauText) : [],
    handleReportSelection: (key: SectionKey) => attempt(labels.reportSelection, () => openSection(key), silent),
    onSubTabClick: (index: number) => {
      wantedIndex.current = index;
      return handleInitialLoad(true);
    },
    onRefreshCall: () => {
      // A past report is asked for each time, and says nothing about the latest.
      if (!selectedAlert) CreditStore.forgetScoreAnswers();
      update({ vqStatus: "" });
      return handleInitialLoad(false);
    },
  };
}
