import { AppConstants } from "@/config/AppConstants";
import { I18nService } from "@/i18n/I18nService";
import { rebuildLocalisedTables } from "@/i18n/localisedTable";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import type { ServiceSections, UserServices } from "@/stores/accountRecords";
import { BreachStore } from "@/stores/BreachStore";
import { CreditStore } from "@/stores/CreditStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { VaultStore } from "@/stores/VaultStore";
import { readDate } from "./dates";

export const AccountUtils = {
  /** Brings every table of texts into the language chosen last. */
  reInitializeData: rebuildLocalisedTables,

  /** A partner that serves the United States alone has its texts, whatever the account's country. */
  setRegionBasedOnCountry() {
    const { isSupportInternational, country } = AccountStore;
    I18nService.setRegionBasedOnCountry(isSupportInternational ? country : MessageConstants.Common.countryUS);
    rebuildLocalisedTables();
  },

  /** Where the partner offers a choice, the account's language decides on the texts. */
  async showAccountRegion() {
    const { _languagePreference } = (await AccountStore.accountInfo.get())._unifiedAccountInfo;
    if (AccountStore.isTranslateAvailable) AccountUtils.setRegionBasedOnLanguage(_languagePreference.displayName);
    else AccountUtils.setRegionBasedOnCountry();
  },

  setRegionBasedOnLanguage(displayName: string) {
    if (!AccountStore.isTranslateAvailable) return;
    I18nService.setRegionBasedOnLanguage(displayName);
    rebuildLocalisedTables();
  },

  /** Whether a second-brand account has reached its cancellation date, which is a local time. */
  async checkIsBWDCancelFlow() {
    if (!(await AccountStore.isBwdUserLoggedIn())) return false;
    const cancellationDate = await AccountStore.bwdCancellationDate.get();
    return Boolean(cancellationDate) && readDate(cancellationDate, "M/D/YYYY hh:mm").valueOf() <= clock.now();
  },

  /** Runs after a new list of services was stored. */
  async requiredStepsForServiceInfo(previousServices: UserServices | null | undefined) {
    const services = await AccountStore.myServices.get();
    AccountStore.IsServiceChanged =
      Boolean(previousServices && services) && JSON.stringify(previousServices) !== JSON.stringify(services);
    // Also when nothing changed: who observes it reads the services again.
    HtgScanStore.scanUpdates.isServiceUpdated = !HtgScanStore.scanUpdates.isServiceUpdated;
  },

  /** Fails when the stored answer lacks one of the four groups. */
  async setTabsByServiceAPIValue() {
    const sections = await AccountStore.serviceSections.get();
    const { alert, support, credit, vault, breach } = sections as Required<ServiceSections>;
    if (breach) BreachStore.takeSwitches(breach);
    AlertStore.showAlertsTab = alert.showAlert;
    AccountStore.showSupportTab = support.showSupport;
    CreditStore.showCreditTab = credit.showCredit;
    VaultStore.showVaultTab = vault.showVault;
  },

  /** The account's language as the back end takes it, "1" while none is known. */
  async getLanguageIdForMobile() {
    const accountInfo = await AccountStore.accountInfo.get();
    return String(accountInfo?._unifiedAccountInfo?._languagePreference?.id ?? AppConstants.language.english.id);
  },
};
