import { os } from "@/platform/os";
import { secureStore } from "@/platform/secureStore";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { BreachStore } from "@/stores/BreachStore";
import { BusinessStore } from "@/stores/BusinessStore";
import { CreditStore } from "@/stores/CreditStore";
import { DashboardStore } from "@/stores/DashboardStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { TransactionStore } from "@/stores/TransactionStore";
import { VaultStore } from "@/stores/VaultStore";
import { VpnStore } from "@/stores/VpnStore";
import { renderLogic } from "@/test/renderLogic";
import { type Field, fieldsOf } from "@/test/storeFields";
import { useLogout } from "./useLogout";

/** The stores in the order of a logout, each with the fields that it leaves to the next user. */
const stores = [
  {
    store: AuthenticationStore,
    kept: [
      "trustedDeviceArray",
      "biometricsDetailsArray",
      "signOuts",
      "showDeviceLimitExceed",
      "errorDescription",
      "isUserLinkedToMultiplePartners",
      "isUsername",
      "isRemember",
      "incorrectApp",
      "isBiometricFlowForLogin",
    ],
  },
  {
    store: AccountStore,
    kept: [
      "wifiScanEnable",
      "persistedAppGuid",
      "campaignData",
      "permissionDisclosureArray",
      "partnerPhone",
      "countryCallingCode",
      "countryCode",
      "showHomeTab",
      "appGuid",
      "isFromPellmontLink",
      "IsServiceChanged",
      "isSSNDOBRequired",
      "vaultIndexScreenForGetStarted",
      "reloadContactInfoPage",
      "l3Complete.l3Complete",
      "disclosureDialog.isFirstCall",
      "updateTabHeaderLanguage.updateTabHeaderLanguage",
    ],
  },
  {
    store: CreditStore,
    kept: [
      "l3AuthStartDate",
      "isL3Instance",
      "creditApiCall.creditDailyScoreCallCompleted",
      "isAddCreditBusiness.hasAddFromSearch",
      "updateCreditTabs.updateCreditTabs",
      "creditIndexScreenForGetStarted",
    ],
  },
  { store: VpnStore, kept: os === "ios" ? ["isVPNScreenLoaded"] : ["isVPNScreenLoaded", "isVpnInitialized"] },
  { store: AlertStore, kept: [] },
  {
    store: BreachStore,
    kept: [
      "isBreachServiceActive",
      "showExposureRadarFAQ",
      "updateExposurePage.isUpdate",
      "updateActionPage.isUpdate",
      "updateIdSafetyScorePage.isUpdate",
      "isFromSearchDetailPage",
      "isFromBreachDetailActionPlan",
    ],
  },
  {
    store: VaultStore,
    kept: [
      "isVaultUpdated",
      "isPasswordDetailUpdated",
      "isLostWalletUpdated",
      "isDocUpdated",
      "isImageUpdated",
      "isDocumentApiCall.isDocumentApiCall",
    ],
  },
  {
    store: HtgScanStore,
    kept: [
      "currentRisks",
      "lastResult",
      "isCheckPin",
      "isCurrentRiskSuccess",
      "isScanCompleted",
      "htgScanNotificationArray",
      "scanUpdates.isSuccess",
      "scanUpdates.isUpdated",
      "scanUpdates.isSaved",
      "scanUpdates.isServiceUpdated",
    ],
  },
  {
    store: TransactionStore,
    kept: ["reloadAccountList", "mxAccountAdded", "reloadActivityList.isReload", "updateTransactionTabForLanguage"],
  },
  { store: DashboardStore, kept: ["packageChanges.count"] },
  { store: BusinessStore, kept: ["stateArray", "isEmployeeListOutdated"] },
];

/** Anything but what the field holds at the start. */
const usedValue = (initial: unknown) => {
  if (typeof initial === "boolean") return !initial;
  return Array.isArray(initial) ? [{ email: "another@household.example" }] : "used";
};

test("a logout leaves behind what belongs to the device, and nothing else", async () => {
  await TransactionStore.setStatsData(null); // as every logout leaves it
  const fields = stores.map(({ store }) => fieldsOf(store));
  const before = new Map<Field, unknown>();
  for (const field of fields.flat()) before.set(field, await field.read());
  for (const [field, initial] of before) await field.write(usedValue(initial));

  const { logic } = await renderLogic(useLogout);
  await logic.resetOnLogout();

  for (const [index, { kept }] of stores.entries()) {
    const left: string[] = [];
    for (const field of fields[index] ?? []) {
      if (JSON.stringify(await field.read()) !== JSON.stringify(before.get(field))) left.push(field.path);
    }
    expect(left.sort()).toEqual([...kept].sort());
  }
});

test("a credential that the device refuses to clear stops no other step", async () => {
  await AuthenticationStore.bwdAuthToken.set("second brand");
  await AuthenticationStore.setAuthenticationPin("1234");
  await AuthenticationStore.setUserLoggedIn(true);
  const write = secureStore.set;
  jest.spyOn(secureStore, "set").mockImplementation(async (key, text) => {
    if (key === "bwdAuthToken") throw new Error("locked");
    await write(key, text);
  });
  await expect(AuthenticationStore.clear()).rejects.toThrow("locked");
  expect(await AuthenticationStore.getAuthenticationPin()).toBe("");
  expect(await AuthenticationStore.getUserLoggedIn()).toBe(false);
  expect(await AuthenticationStore.bwdAuthToken.get()).toBe("");
});
