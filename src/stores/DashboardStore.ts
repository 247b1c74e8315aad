import { observable } from "mobx";
import type { DashboardCard } from "./TransactionStore";

/** The dashboard's cards by name, as they were asked for while the PIN was typed. */
export interface PreloadedCards {
  isOfNow: () => boolean;
  cards: Record<string, Promise<DashboardCard | undefined>>;
}

class Store {
  /** The banner's messages are fetched once after a sign-in. */
  dashboardBannerApiCalled = false;
  updateServicesTab = false;
  updatePackagesTab = false;
  /** The stored services, by which the tabs and the side menu go, may be those of an earlier package. */
  areServicesOutdated = false;
  /** Goes up when a change of package has changed what the app shows. Only its changes count. */
  readonly packageChanges = observable({ count: 0 });

  /** The dashboard's first load goes on with them. */
  preloaded: PreloadedCards | undefined = undefined;

  async clear() {
    this.preloaded = undefined;
    this.dashboardBannerApiCalled = false;
    this.updateServicesTab = false;
    this.updatePackagesTab = false;
    this.areServicesOutdated = false;
  }
}

export const DashboardStore = new Store();
