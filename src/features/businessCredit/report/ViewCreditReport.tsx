import { LoadedPage } from "@/features/page/LoadedPage";
import type { PageProps } from "@/tables/routes";
import { useOpenSections } from "@/ui/views/useOpenSections";
import { BusinessCreditDetails } from "./BusinessCreditDetails";
import { useViewCreditReportLogic } from "./useViewCreditReportLogic";

/** One past report. */
export function ViewCreditReport(props: PageProps<"ViewCreditReport">) {
  const { businessViewCreditReportState: state, initialLoad } = useViewCreditReportLogic(props);
  const openSections = useOpenSections();
  return (
    <LoadedPage state={state} onRetry={initialLoad}>
      {state.content && <BusinessCreditDetails content={state.content} {...openSections} />}
    </LoadedPage>
  );
}
