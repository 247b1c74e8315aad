import { makeObservable, observable } from "mobx";
import { AccountStore } from "./AccountStore";
import type { MonitoringSection } from "./accountRecords";

export interface VaultFile {
  id: string | number;
  /** The file's name with its extension. */
  label: string;
  vaultType: string;
  createdDate?: string;
  /** Base 64, a JPEG. */
  thumbnail?: string;
  /** Base 64. */
  ItemBytes?: string;
}

/** What the vault's sections tell one another, mostly that their data changed. */
class Store {
  showVaultTab = true;
  isVaultUpdated = false;
  isPasswordDetailUpdated = false;
  isLostWalletUpdated = false;
  isDocUpdated = false;
  isImageUpdated = false;
  isPackageUpdated = false;
  redirectToMonitoringTab = false;
  isVaultTabNeedsToReload = false;
  showMonitoringRedirectionPopUp = false;
  /** Documents and images come in one answer. It serves both lists until a file is changed or a list is pulled. */
  documentData: Promise<VaultFile[]> | undefined = undefined;
  /** The documents have been pulled: the images take the new answer. */
  readonly isDocumentApiCall = observable({ isDocumentApiCall: false });

  constructor() {
    makeObservable(this, { showVaultTab: observable });
  }

  async clear() {
    this.showVaultTab = true;
    this.isPackageUpdated = false;
    this.redirectToMonitoringTab = false;
    this.isVaultTabNeedsToReload = false;
    this.showMonitoringRedirectionPopUp = false;
    this.documentData = undefined;
  }

  /** Which kinds of personal data are monitored. */
  async getMonitoringSection(): Promise<MonitoringSection | undefined> {
    const { vault } = await AccountStore.serviceSections.get();
    return vault?.monitoring;
  }

  async checkIsSocialMediaPresent() {
    return (await this.getMonitoringSection())?.showSocialMedia ?? false;
  }
}

export const VaultStore = new Store();
