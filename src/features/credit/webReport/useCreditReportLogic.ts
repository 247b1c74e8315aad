import { type PastReport, useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { windowSize } from "@/platform/windowSize";
import { Refusal } from "@/screen/Refusal";
import { useLoadUntilShown } from "@/screen/useLoadUntilShown";
import { useScreenState } from "@/screen/useScreenState";
import { completeGetStartedStep } from "@/services/getStartedFlows";
import { CrashContexts } from "@/tables/CrashContexts";
import { isWebAddress } from "@/utils/links";
import { viewportScript } from "@/utils/viewportScript";

const { halvorixLatestReport, halvorixPastReportDetail } = CrashContexts.creditFlow;

/** Gets the address of a past report, else of the latest. */
export function useCreditReportLogic({ selectedAlert }: { selectedAlert?: PastReport }) {
  const { getLatestCreditReport } = useCreditMonitoringApi();
  const { state, update, load } = useScreenState({ urlToLoad: "", reportLoading: false });
  const zoom = windowSize.useWindowSize().height <= 568 ? 0.6 : 0.7;
  const errorText = selectedAlert ? MessageConstants.Common.error : MessageConstants.Credit.noReport;

  const initialLoad = () =>
    load(selectedAlert ? halvorixPastReportDetail : halvorixLatestReport, async (show) => {
      const urlToLoad = (await getLatestCreditReport(selectedAlert))?.creditReportIframeUrl;
      if (!urlToLoad || !isWebAddress(urlToLoad)) throw new Refusal(errorText);
      show({ urlToLoad, reportLoading: true });
      const { reviewCreditReport } = AppConstants.GetStartedFlows;
      if (!selectedAlert) completeGetStartedStep(reviewCreditReport);
    });
  useLoadUntilShown(state, initialLoad);

  return {
    creditReportState: { ...state, errorText },
    initialLoad,
    injectedJavaScript: viewportScript(zoom),
    hideWebviewLoading: () => update({ reportLoading: false }),
  };
}
