import { ConfigService } from "@/config/ConfigService";
import { Api } from "./Api";

export interface RssFeedItem {
  title: string;
  imageUrl: string;
  link: string;
}

class Client extends Api {
  getRSSFeeds = (feedUrl: string) => this.post<RssFeedItem[]>("GetRSSFeedDetails", { feedUrl });
}

const RssFeedApi = new Client(() => {
  const { BaseUrl, RSSService } = ConfigService.get().Api;
  return BaseUrl + RSSService;
});

/** The news feeds of the education centre. Screens share the one client: it has no state. */
export const useRssFeedApi = () => RssFeedApi;
