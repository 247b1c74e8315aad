import { AppConstants } from "@/config/AppConstants";
import { textOf } from "@/features/businessCredit/bureauValues";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal } from "@/screen/Refusal";
import { useFocus } from "@/screen/useFocus";
import { type Show, useScreenState } from "@/screen/useScreenState";
import { fetchReport } from "@/services/businessLinks";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { contentOf, type ReportContent } from "./reportSections";

export function useViewCreditReportLogic({ route }: PageProps<"ViewCreditReport">) {
  const { reportId, creditType = AppConstants.Dashboard.creditSafe } = route.params;
  const { state, load } = useScreenState<{ content?: ReportContent }>({});

  const showReport = async (show: Show<typeof state>) => {
    const { error } = MessageConstants.Common;
    const report = await fetchReport(creditType, reportId);
    if (report && !report.IsSuccess) throw new Refusal(textOf(report.Errors?.[0]) || error);
    const content = report && contentOf(creditType, report);
    if (!content) throw new Error("The answer holds no report that can be read");
    if (content.isEmpty) throw new Refusal(error);
    show({ content });
  };
  const initialLoad = () =>
    load(CrashContexts.businessCredit.viewBusinessCreditReport, showReport, { keepContent: true });
  useFocus(initialLoad);

  return { businessViewCreditReportState: state, initialLoad };
}
