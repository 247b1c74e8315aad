import { ConfigService } from "@/config/ConfigService";
import { BaseContainer } from "@/features/page/BaseContainer";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import { Loader } from "@/ui/dialogs/Loader";
import { useStyles } from "@/ui/theme/useStyles";
import { BusinessPopup } from "./businessPopup/BusinessPopup";
import { DashboardBanner } from "./DashboardBanner";
import { DashboardCardView } from "./DashboardCardView";
import { dashboardLandingStyles } from "./dashboardLandingStyles";
import { useHomeLandingLogic } from "./useHomeLandingLogic";

export function HomeLandingPage() {
  const styles = useStyles(dashboardLandingStyles);
  const home = useHomeLandingLogic();
  const { dashboardState, showBusinessPopup, isRefreshing, onRefresh } = home;
  const [banner] = home.dashboardMessageBanners;
  return (
    <BaseContainer
      backgroundColor={styles.backgroundColor}
      finishedLoading={!dashboardState.topViewLoading}
      showHtgScan={ConfigService.isCorvaneBusinessApp() && !showBusinessPopup}
    >
      {home.isNoActiveServiceAccount ? (
        <Text style={styles.notice}>{MessageConstants.Services.noActiveServices}</Text>
      ) : (
        <DashboardCardView
          {...home.allFlowsState}
          banner={
            banner && <DashboardBanner banner={banner} onDismiss={() => home.dismissAlertMessage(banner.alertid)} />
          }
          dashboardData={dashboardState.dashboardData}
          toggleGetStarted={home.toggleGetStarted}
          pullToRefresh={{ isRefreshing, onRefresh }}
        />
      )}
      {showBusinessPopup && (
        <BusinessPopup
          selectedCreditType={home.creditType}
          onIsMyBusinessPress={home.showIsMyBusinessFlow}
          onNotMyBusinessPress={home.showNotMyBusinessFlow}
          onAddBusinessDismissPress={home.hideConfirmBusinessPopUp}
        />
      )}
      <Loader loaderVisible={home.isLoading} />
    </BaseContainer>
  );
}
