import { AppConstants } from "@/config/AppConstants";
import { BaseContainer } from "@/features/page/BaseContainer";
import { CustomTabView } from "@/ui/views/CustomTabView";
import { AccountListPage } from "./accounts/AccountListPage";
import { ActivityPage } from "./activity/ActivityPage";
import { useTransactionsLandingLogic } from "./useTransactionsLandingLogic";

const activityRoute = () => <ActivityPage />;
const accountsRoute = () => <AccountListPage />;

export function TransactionsLandingPage() {
  const logic = useTransactionsLandingLogic({ activityRoute, accountsRoute });
  return (
    <BaseContainer finishedLoading>
      <CustomTabView
        sceneRoute={logic.sceneRoute}
        activeIndex={logic.activeIndex}
        maxFontSizeMultiplier={AppConstants.maxFontSizeMultiplier.medium}
        onIndexChange={logic.handleScreenEventForTransactions}
      />
    </BaseContainer>
  );
}
