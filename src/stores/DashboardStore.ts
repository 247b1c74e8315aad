import { observable } from "mobx";

class Store {
  /** The banner's messages are fetched once after a sign-in. */
  dashboardBannerApiCalled = false;
  updateServicesTab = false;
  /** Goes up when a change of package has changed what the app shows. Only its changes count. */
  readonly packageChanges = observable({ count: 0 });

  async clear() {
    this.dashboardBannerApiCalled = false;
    this.updateServicesTab = false;
  }
}

export const DashboardStore = new Store();
