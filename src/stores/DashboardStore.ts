class Store {
  /** The banner's messages are fetched once after a sign-in. */
  dashboardBannerApiCalled = false;
  updateServicesTab = false;

  async clear() {
    this.dashboardBannerApiCalled = false;
    this.updateServicesTab = false;
  }
}

export const DashboardStore = new Store();
