import { AppConstants } from "@/config/AppConstants";
import { BaseContainer } from "@/features/page/BaseContainer";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";
import { CustomTabView } from "@/ui/views/CustomTabView";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { CardPage } from "./CardPage";
import { CreditHistoryPage } from "./CreditHistoryPage";
import { useCreditSummaryLandingLogic } from "./useCreditSummaryLandingLogic";

/** A section of the report, or one account, with a tab for each bureau. */
export function CreditSummaryLandingPage({ route }: PageProps<"CreditSummaryLanding">) {
  const { title = "", summaryDetail, isFromHistory } = route.params;
  const { errorMessage, tabs } = useCreditSummaryLandingLogic({ summaryDetail });
  useHeader({ title, maxFontSizeMultiplier: AppConstants.maxFontSizeMultiplier.medium });
  const sceneRoute = tabs.map(({ key, entry }) => ({
    key,
    value: entry.title,
    routeValue: () =>
      isFromHistory ? <CreditHistoryPage summaryDetail={entry} /> : <CardPage summary={entry.array} />,
  }));
  return (
    <BaseContainer finishedLoading>
      {errorMessage ? <EmptyViewWithTitle title={errorMessage} /> : <CustomTabView sceneRoute={sceneRoute} />}
    </BaseContainer>
  );
}
