import { useNavigation } from "@react-navigation/native";
import { type RssFeedItem, useRssFeedApi } from "@/api/useRssFeedApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { buttonTaps } from "@/screen/buttonTaps";
import { Refusal } from "@/screen/Refusal";
import { useLoadUntilShown } from "@/screen/useLoadUntilShown";
import { useScreenState } from "@/screen/useScreenState";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";

const logTap = buttonTaps(AnalyticsCategories.Dashboard);
const noArticles: RssFeedItem[] = [];
const keyExtractor = (_article: RssFeedItem, index: number) => `${index}`;

export function useEducationCenterListLogic({ feedUrl }: { feedUrl: string }) {
  const navigation = useNavigation<PageProps<"EducationLanding">["navigation"]>();
  const { getRSSFeeds } = useRssFeedApi();
  const { state, load } = useScreenState({ educationData: noArticles });

  const initialLoad = () =>
    load(CrashContexts.dashboard.education, async (show) => {
      const feed = await getRSSFeeds(feedUrl);
      const educationData = Array.isArray(feed) ? feed.filter(Boolean) : [];
      if (educationData.length === 0) throw new Refusal(MessageConstants.Common.error);
      show({ educationData });
    });
  useLoadUntilShown(state, initialLoad);

  const onRssFeedPress = ({ link }: RssFeedItem) => {
    logTap(AnalyticsEvents.dashboard.viewEducationDetail);
    navigation.push("Detail", { feedLink: link });
  };

  return { listState: state, initialLoad, keyExtractor, onRssFeedPress };
}
