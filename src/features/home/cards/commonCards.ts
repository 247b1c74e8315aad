/*
 * Loads the alerts card and the education card. The two treat a lack of data differently: the
 * alerts card stays and shows that its count is unknown, while the education card is left out when
 * there is no article. Alerts and articles are both held in stores, where the counts and later
 * loads find them.
 */
import type { AlertsApi } from "@/api/useAlertsApi";
import type { RssFeedItem } from "@/api/useRssFeedApi";
import { AppConstants } from "@/config/AppConstants";
import { educationFeeds } from "@/features/education/educationFeeds";
import { MessageConstants } from "@/i18n/MessageConstants";
import { loadSilently } from "@/screen/loadSilently";
import { fetchAlerts } from "@/services/fetchAlerts";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import type { DashboardCard } from "@/stores/TransactionStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { alertsIn } from "@/utils/alertBuckets";
import { requiredList } from "@/utils/requiredList";
import { noFigure } from "./cardLoader";

// The cards of both editions.

const labels = CrashContexts.dashboard;

/**
 * The fetch has to finish before the count, which is taken from AlertStore and not from what the
 * fetch returns.
 */
async function countAlertsToReview(api: AlertsApi) {
  await fetchAlerts(api);
  return alertsIn("new", AlertStore.allAlerts).length;
}

/**
 * The ?? replaces only a missing count: a real 0 stays 0, while no result becomes noFigure and is
 * drawn as "---".
 */
export async function handleAlertApi(api: AlertsApi): Promise<DashboardCard | undefined> {
  if (!AlertStore.showAlertsTab) return undefined;
  const value = (await loadSilently(labels.alerts, () => countAlertsToReview(api))) ?? noFigure;
  const { alerts, reviewAlerts } = MessageConstants.Dashboard;
  return { title: alerts, data: [{ value, labelText: "" }], actionTitle: reviewAlerts };
}

/** The articles are in English: where the partner offers a choice of language, only who chose English gets them. */
async function isEducationAllowed() {
  if (!AccountStore.isTranslateAvailable) return true;
  const language = (await AccountStore.accountInfo.get())?._unifiedAccountInfo?._languagePreference;
  // Without account information the name is undefined, so the card is withheld.
  return language?.displayName === AppConstants.language.english.displayName;
}

export const handleEducationApi = (getRSSFeeds: (feedUrl: string) => Promise<RssFeedItem[]>) =>
  loadSilently(labels.education, async (): Promise<DashboardCard | undefined> => {
    const { showEducationCenter } = await AccountStore.serviceSections.get();
    if (!showEducationCenter || !(await isEducationAllowed())) return undefined;
    // The card itself needs only to know that there are articles; their texts aren't used here. An
    // empty list counts as held too, so while it stays in the store the feed isn't requested
    // again.
    const feed = AccountStore.educationRssData ?? requiredList(await getRSSFeeds(educationFeeds().personal));
    AccountStore.educationRssData = feed;
    if (feed.length === 0) return undefined;
    const { educationCenter, educationCenterWidgetTitle, readMore } = MessageConstants.Dashboard;
    return {
      title: educationCenter,
      data: [{ value: 0, labelText: educationCenterWidgetTitle }],
      actionTitle: readMore,
      isEducationCenter: true,
    };
  });
