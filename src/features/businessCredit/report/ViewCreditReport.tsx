import { BaseContainer } from "@/features/signin/wrapper/BaseContainer";
import type { PageProps } from "@/tables/routes";
import { useOpenSections } from "@/ui/views/useOpenSections";
import { BusinessCreditDetails } from "./BusinessCreditDetails";
import { useViewCreditReportLogic } from "./useViewCreditReportLogic";

/** One past report. */
export function ViewCreditReport(props: PageProps<"ViewCreditReport">) {
  const { businessViewCreditReportState: state } = useViewCreditReportLogic(props);
  const openSections = useOpenSections();
  return (
    <BaseContainer finishedLoading={state.finishedLoading} hasError={state.hasError} errorMessage={state.errorText}>
      {state.content && <BusinessCreditDetails content={state.content} {...openSections} />}
    </BaseContainer>
  );
}
