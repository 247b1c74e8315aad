import { makeObservable, observable, observableRef } from "mobx";

/** An alert of the consolidated list, as the server sends it. */
export interface AlertItem {
  /** Several ids joined by "," for a grouped alert. */
  alertID: string;
  /** One of `AppConstants.Alerts.StatusToSave`. */
  alertStatus: string;
  /** One of `AppConstants.Alerts.ServiceType`. */
  serviceType: string;
  alertCategory: string;
  displayName: string;
  /** "MM/DD/YYYY", from an outside vendor "YYYY-MM-DD". */
  createdDate: string;
  isBWDAlert: boolean;
  bwdAlertType?: string;
  /** Comes from an outside vendor. */
  isMelissaAlert: boolean;
  /** Belongs to a family member's account. */
  isChildUser: boolean;
  childEmailAddress?: string;
  /** On the first row: the server could not put the list together. */
  hasError?: boolean;
}

/** What the Alerts tab shares with the features that send people there. */
class Store {
  /** The alert list last fetched. */
  allAlerts: AlertItem[] = [];
  showAlertsTab = true;
  /** The back end may know more than the list: a status was changed, a push message came, or the app was away. */
  isAlertDetailUpdated = false;
  isVaultAddressUpdated = false;
  isOpenCaseSuccess = false;
  isL3FlowRequiredForAlerts = false;
  isCreditFromDashboard = false;
  isCreditLockFromAlert = false;
  isMXTransactionsFromAlert = false;
  isAlertTabNeedsToReload = false;

  constructor() {
    makeObservable(this, { allAlerts: observableRef, showAlertsTab: observable, isAlertDetailUpdated: observable });
  }

  /** The same alert in the newest list. The back end's routes know an alert by its id and its service together. */
  listed({ alertID, serviceType, bwdAlertType }: Pick<AlertItem, "alertID" | "serviceType" | "bwdAlertType">) {
    return this.allAlerts.find(
      (alert) => alert.alertID === alertID && alert.serviceType === serviceType && alert.bwdAlertType === bwdAlertType,
    );
  }

  async clear() {
    this.allAlerts = [];
    this.showAlertsTab = true;
    this.isAlertDetailUpdated = false;
    this.isVaultAddressUpdated = false;
    this.isOpenCaseSuccess = false;
    this.isL3FlowRequiredForAlerts = false;
    this.isCreditFromDashboard = false;
    this.isCreditLockFromAlert = false;
    this.isMXTransactionsFromAlert = false;
    this.isAlertTabNeedsToReload = false;
  }
}

export const AlertStore = new Store();
