/*
 * Checks the localised message tables once for each of four regional settings. Each round chooses
 * a region, rebuilds the tables and only then reads MessageConstants, so the tests depend on that
 * order and on the region state they share. One test looks for repeated texts within sets that
 * screens compare. The others pin down texts that must match each other, must not contain one
 * another or must stay the same in every region.
 */
import { I18nService } from "./I18nService";
import { rebuildLocalisedTables } from "./localisedTable";
import { MessageConstants } from "./MessageConstants";

/**
 * Each key becomes the name of a test group. The values are functions because the region is shared
 * state: calling them while this object is built would leave only the last choice in force for all
 * groups.
 */
const readIn = {
  en: () => I18nService.setRegionBasedOnCountry("GB"),
  en_US: () => I18nService.setRegionBasedOnCountry("US"),
  ca: () => I18nService.setRegionBasedOnCountry("CA"),
  // French is reached through the language, unlike the other three, which are reached through a
  // country code.
  fr_CA: () => I18nService.setRegionBasedOnLanguage("French"),
};

/**
 * Makes texts that differ only in case count as alike: "Home" and "home" both become "home". It is
 * applied to the tabs and the wallet forms; the other sets are compared with their case intact.
 */
const lowerCase = (texts: string[]) => texts.map((text) => text.toLowerCase());

/** Screens tell the texts of one set apart by comparing them: two alike, and a tap does the wrong thing. */
function comparedTexts(): Record<string, string[]> {
  // These are read on each call, not when the module loads, because the tables are rebuilt for
  // each region after the module has been evaluated.
  const { Common, Dashboard, Breach, LegalDocs, Biometric, Vault, Enrollment, Credit, manageAccount } =
    MessageConstants;
  const { support, L3, employeeAccounts, handsetThreatBoard, securityTools, VPN, transactions, drawer } =
    MessageConstants;
  const { service, billing } = manageAccount;
  const { add } = Vault.lostWallet;
  // Texts are compared only within their own set, so the same word may appear in two sets without
  // failing. A text that a screen starts to compare with others belongs in the set of that screen.
  // `Object.values` picks up new entries by itself for the legal documents and employee actions;
  // the hand-written lists have to be extended.
  const sets = {
    "links of the home cards": [
      Dashboard.reviewAlerts,
      Dashboard.viewCreditReport,
      Dashboard.viewCreditScore,
      Dashboard.viewCreditFreeze,
      Dashboard.readMore,
      Dashboard.viewExposureRadar,
      Dashboard.manageEmployees,
      Dashboard.viewMore,
      Dashboard.reviewTransactions,
    ],
    "home cards": [
      Dashboard.alerts,
      Dashboard.creditScores,
      Dashboard.creditScore,
      Dashboard.transactions,
      Dashboard.educationCenter,
      Dashboard.employeeTitle,
      Dashboard.htbTitle,
      Breach.safetyScore,
    ],
    "actions of a breach": [
      Breach.saveBreach,
      Breach.removeFromSaveBreach,
      Breach.archive,
      Breach.openACase,
      Breach.resolveCaseDialogButton,
      Common.reOpenCase,
    ],
    "safety categories": [
      Breach.leastProtectedCategory,
      Breach.slightlyProtectedCategory,
      Breach.mostProtectedCategory,
      Breach.notAvailable,
    ],
    "legal documents": Object.values(LegalDocs),
    "app settings": [Biometric.faceId, Biometric.wifiScan, Biometric.mobilePin],
    "sign-up fields": [
      Enrollment.firstNamePlaceholder,
      Enrollment.lastNamePlaceholder,
      Enrollment.emailAddress,
      Enrollment.province,
      Enrollment.region,
      Enrollment.state,
    ],
    "wallet fields": [Common.notes, Common.suffix, Common.dob, Common.pin],
    "three-bureau products": [
      Credit.monthly3BScore,
      Credit.quarterly3BScore,
      Credit.annual3BScore,
      Credit.monthly3BReport,
      Credit.quarterly3BReport,
      Credit.annual3BReport,
    ],
    "credit history": [Credit.summary, Credit.paymentHistory],
    "package actions": [
      Common.activePackage,
      service.upgradePackage,
      service.downgradePlan,
      service.keepPackage,
      service.purchasePackage,
      service.downgradePackage,
    ],
    "payment methods": [billing.creditCard, billing.eft],
    "support contacts": [support.contactViaEmail, support.contactViaPhone, support.contactViaChat, support.addFeedback],
    "passcode requests": [L3.sendMeATextMessage, L3.callMyPhone],
    "employee filter": [
      employeeAccounts.employeeStatus.pending,
      employeeAccounts.employeeStatus.incomplete,
      employeeAccounts.employeeStatus.cancelled,
      Common.active,
      Common.all,
      Common.cancel,
    ],
    "employee actions": Object.values(employeeAccounts.employeeAction),
    "employee order": [employeeAccounts.firstName, employeeAccounts.lastName],
    "device order": [
      handsetThreatBoard.device,
      handsetThreatBoard.user,
      handsetThreatBoard.risks,
      handsetThreatBoard.lastScan,
    ],
    "assessment buttons": [securityTools.yes, securityTools.no, securityTools.next],
    "transaction filter": [transactions.allAccountTypes, transactions.allAccount],
    "dialog buttons": [
      Common.ok,
      Common.close,
      Common.iAgree,
      Common.yes,
      Common.confirmRemoveText,
      Common.confirmText,
      Common.no,
      Common.settings,
      VPN.notAllow,
    ],
    "drawer rows": [
      drawer.services,
      drawer.billingInformation,
      drawer.contactInformation,
      drawer.notificationPreferences,
      drawer.accountPassword,
      drawer.securityQuestions,
      drawer.logout,
      drawer.appSettings,
      drawer.handsetThreatGuard,
      drawer.secureMyNetwork,
      drawer.securityTools,
      drawer.accountLanguage,
      drawer.legalDocuments,
    ],
    tabs: lowerCase([drawer.home, drawer.alerts, drawer.vault, drawer.credit, drawer.support]),
    relationships: [
      add.family.childBoy,
      add.family.childGirl,
      add.family.domesticPartner,
      add.family.husband,
      add.family.wife,
      add.family.youngAdult,
    ],
  };
  // Makes one set per wallet form, so two forms may share a title such as the PIN, but two fields
  // of one form may not. New forms and titles are covered without a change here.
  const forms = Object.entries(add).map(([form, titles]) => [`wallet form ${form}`, lowerCase(Object.values(titles))]);
  // Some entries are a single text instead of a group of titles. `Object.values` would split such
  // a text into its characters, and "Add" would be reported for its second "d", so it gets an
  // empty list, which can't hold a repeat.
  const monitored = Object.entries(Vault.monitored).map(([section, titles]) => [
    `monitored ${section}`,
    typeof titles === "string" ? [] : Object.values(titles),
  ]);
  // The prefixes "wallet form " and "monitored " keep the generated names apart from the fixed
  // ones. With equal names, the later set would silently replace the earlier one and go unchecked.
  return { ...sets, ...Object.fromEntries([...forms, ...monitored]) };
}

// Each pair from `readIn` supplies the group's name, printed through %s, and the function that
// selects its region.
describe.each(Object.entries(readIn))("%s", (_region, choose) => {
  // Jest runs the group callbacks while collecting tests, before any test starts. The switch
  // therefore has to wait for this hook; done directly in the callback, all four switches would
  // happen before the first test.
  beforeAll(() => {
    choose();
    // The rebuild is given no region, so it has to follow the choice above. In the opposite order,
    // the tables wouldn't reflect the region this group is named after.
    rebuildLocalisedTables();
  });

  test("tells apart what screens compare", () => {
    // `indexOf` gives the first position of a text, so a differing index marks a repeat. In
    // ["Yes", "No", "Yes"] the last entry has index 2 but is first found at 0, so it is listed
    // once, with the name of its set. Three equal texts give two lines.
    const alike = Object.entries(comparedTexts()).flatMap(([set, texts]) =>
      texts.filter((text, index) => texts.indexOf(text) !== index).map((text) => `${set}: ${text}`),
    );
    // Comparing with an empty list, rather than checking a count, makes a failure print the
    // repeated texts and their sets.
    expect(alike).toEqual([]);
  });

  test("names a PIN and a date of birth alike wherever a wallet row is known by its title", () => {
    const { Common, Vault } = MessageConstants;
    const { creditCard, customerReward, family, license, passport } = Vault.lostWallet.add;
    // These titles live in separate tables, so a translation could change one and miss the others.
    // The repeat check can't notice that, since it looks for texts that are equal, not for ones
    // that drifted apart.
    expect([creditCard.pin, customerReward.pin]).toEqual([Common.pin, Common.pin]);
    expect([family.dob, license.dob, passport.dob]).toEqual([Common.dob, Common.dob, Common.dob]);
  });

  test("doesn't dial when the transactions are to be reviewed", () => {
    // On a string, `toContain` looks for a substring and heeds case. The link fails even if the
    // word for calling is only part of a longer phrase, which matters when the texts are
    // translated.
    expect(MessageConstants.Dashboard.reviewTransactions).not.toContain(MessageConstants.Common.call);
  });

  test("leaves alone what is sent to the back end or compared with its answers", () => {
    const { Common, Credit, Alerts, manageAccount } = MessageConstants;
    // The expected values are literals and the test runs in every group, so translating one of
    // these entries fails in the region concerned.
    expect([Common.countryUS, Common.countryCanada, Common.countryTaiwan]).toEqual(["US", "CA", "TW"]);
    // Canada's own date order is set in other entries, such as `displayDateFormat` with
    // YYYY/MM/DD. These three must not follow it: reading 03/04/2024 day first would turn March 4
    // into April 3.
    expect([Common.dateFormat, Common.dateFormatISO, Credit.dateFormatFromAPI]).toEqual([
      "MM/DD/YYYY",
      "YYYY-MM-DD",
      "MM/DD/YYYY",
    ]);
    expect([manageAccount.billing.eft, Credit.veltrum]).toEqual(["EFT", "veltrum"]);
    // The full stop belongs to the expected text, so dropping it in a translation or a tidy-up
    // breaks the match.
    expect(Alerts.mxAlertTransactionsPageLink).toBe("Transactions page.");
  });
});
