import { observable } from "mobx";
import { PersistedValue } from "./PersistedValue";

/** A card of the home dashboard. */
export interface DashboardCard {
  /** In the language of the moment. */
  title: string;
  /** A value of -1 means that there is no figure. */
  data: { value: number; labelText: string }[];
  actionTitle: string;
  /** A phone number to call. */
  actionValue?: string;
  isEducationCenter?: boolean;
  isEmployees?: boolean;
  isExposureRadar?: boolean;
}

export const noFilter = {
  filterAccountId: "",
  filterAccountName: "",
  filterAccountType: "",
  filterAccountDisplayType: "",
  filterMonth: "",
  filterYear: "",
  startDate: "",
  endDate: "",
};

export type Filter = typeof noFilter;

/** The filters of linked accounts, and what their screens tell one another. */
class Store {
  filter = noFilter;
  filterUpdated = false;
  /** That of one account's transactions, which has only dates. */
  accountFilter = noFilter;
  accountFilterUpdated = false;

  reloadAccountList = false;
  mxAccountAdded = false;
  readonly reloadActivityList = observable({ isReload: false });
  alertPreferenceUpdated = false;
  updateTransactionTabForLanguage = false;

  updateDashboardStats = true;
  /** The dashboard's transactions card, null when it has to be fetched. */
  readonly dashboardStats = new PersistedValue<DashboardCard | null>("dashboardStats", {
    title: "",
    data: [],
    actionTitle: "",
  });

  /** Runs at logout and whenever a filter is applied. */
  async clear() {
    this.filter = noFilter;
    this.filterUpdated = false;
    this.alertPreferenceUpdated = false;
    this.updateDashboardStats = true;
    this.resetAccountFilter();
    await this.setStatsData(null);
  }

  async clearAccountFilter() {
    this.resetAccountFilter();
  }

  async setStatsData(card: DashboardCard | null) {
    await this.dashboardStats.set(card);
  }

  private resetAccountFilter() {
    this.accountFilter = noFilter;
    this.accountFilterUpdated = false;
  }
}

export const TransactionStore = new Store();
