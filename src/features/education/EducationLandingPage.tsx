import { AnalyticsManager } from "@/api/AnalyticsManager";
import { ConfigService } from "@/config/ConfigService";
import { BaseContainer } from "@/features/page/BaseContainer";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { FontCap } from "@/ui/theme/FontCap";
import { CustomTabView, type SceneRoute } from "@/ui/views/CustomTabView";
import { EducationCenterListPage } from "./EducationCenterListPage";
import { educationFeeds } from "./educationFeeds";

const feedTab = (title: string, feedUrl: string): SceneRoute => ({
  key: title,
  value: title,
  routeValue: () => <EducationCenterListPage feedUrl={feedUrl} />,
});

export function EducationLandingPage() {
  useLanguage();
  const { breachAndScam, businessProtection, personalProtection } = MessageConstants.educationCenter;
  const { scamNews, business, personal } = educationFeeds();
  const tabs = [
    feedTab(breachAndScam, scamNews),
    ConfigService.isCorvaneBusinessApp()
      ? feedTab(businessProtection, business)
      : feedTab(personalProtection, personal),
  ];
  const handleScreenEventForEducationTab = (index: number) => AnalyticsManager.logScreen(tabs[index]?.value ?? "");
  return (
    <BaseContainer finishedLoading>
      <FontCap size="medium">
        <CustomTabView isEducationCenterTab sceneRoute={tabs} onIndexChange={handleScreenEventForEducationTab} />
      </FontCap>
    </BaseContainer>
  );
}
