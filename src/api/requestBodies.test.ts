import { I18nService } from "@/i18n/I18nService";
import { rebuildLocalisedTables } from "@/i18n/localisedTable";
import { buildSettings } from "@/platform/buildSettings";
import { deviceInfo } from "@/platform/deviceInfo";
import { VPNModule } from "@/platform/modules/VPNModule";
import { os } from "@/platform/os";
import type { AlertItem } from "@/stores/AlertStore";
import { defaultAccountInformation } from "@/stores/accountRecords";
import { noFilter, TransactionStore } from "@/stores/TransactionStore";
import { VpnStore } from "@/stores/VpnStore";
import { gateway } from "@/test/gateway";
import { AccountApi } from "./AccountApi";
import { Api, gatewayHost } from "./Api";
import { BusinessApi } from "./BusinessApi";
import { EmployeeAccountsApi } from "./EmployeeAccountsApi";
import { AlertsApi } from "./useAlertsApi";
import { MobileDeviceApi } from "./useMobileDeviceApi";
import { TransactionsApi } from "./useTransactionsApi";
import { VpnApi } from "./VpnApi";

const client = new Api(gatewayHost);
const alerts = new AlertsApi(client);

const alert: AlertItem = {
  alertID: "7",
  alertStatus: "NEW",
  serviceType: "CRDALRT",
  alertCategory: "CREDIT",
  displayName: "Credit alert",
  createdDate: "01/05/2024",
  isBWDAlert: false,
  isMelissaAlert: false,
  isChildUser: false,
};
const bwdAlert = { ...alert, isBWDAlert: true, bwdAlertType: "NEWS" };
const ownAccount = { isChildUser: false, childEmailAddress: "" };

test("alerts come newest first, those without a readable date last", async () => {
  const dates = ["soon", "01/05/2024", "2024-03-01", "02/01/2024"];
  gateway.answers({ getAlertsForConsolidatedUser: dates.map((createdDate) => ({ ...alert, createdDate })) });
  const sorted = await alerts.getConsolidatedUserAlertList();
  expect(sorted.map(({ createdDate }) => createdDate)).toEqual(["2024-03-01", "02/01/2024", "01/05/2024", "soon"]);

  const many = dates.flatMap((createdDate) => Array(250).fill({ ...alert, createdDate }));
  gateway.answers({ getAlertsForConsolidatedUser: many });
  expect(await alerts.getConsolidatedUserAlertList()).toEqual(many);
});

const item = { isBWDAlert: false, alertId: "7", status: "NEW", serviceType: "CRDALRT" };
const bwdItem = { isBWDAlert: true, alertId: "7", status: "NEW", serviceType: null };
const nothing = { isRead: false, isArchived: null, isOpenCased: null, isResolved: null };
const vendor = { ...alert, isMelissaAlert: true };
const vendorItem = { ...item, isMelissaAlert: true };
const read = { isRead: true, isArchived: false, isOpenCased: false, isResolved: false };

test.each<[name: string, alert: AlertItem, markRead: boolean, body: object]>([
  ["a plain one", alert, false, { alertItemRequest: [{ ...item, isMelissaAlert: false }] }],
  [
    "one of the second brand that was read",
    bwdAlert,
    true,
    { alertItemRequest: [{ ...bwdItem, status: "READ", bwdAlertType: "NEWS", isMelissaAlert: false }], ...ownAccount },
  ],
  ["a grouped one", { ...vendor, alertID: "7,8" }, true, { alertItemRequest: [item, { ...item, alertId: "8" }] }],
  [
    "a grouped one of the second brand",
    { ...bwdAlert, alertID: "7,8" },
    false,
    { alertItemRequest: [bwdItem, { ...bwdItem, alertId: "8" }], ...ownAccount },
  ],
  ["a vendor's that was read", vendor, true, { alertItemRequest: [vendorItem], alertUpdateRequest: read }],
  [
    "a vendor's that goes to the archive",
    { ...vendor, alertStatus: "GOOD_ALERT_MINE" },
    false,
    {
      alertItemRequest: [{ ...vendorItem, status: "GOOD_ALERT_MINE" }],
      alertUpdateRequest: { ...nothing, isArchived: true },
    },
  ],
  [
    "a vendor's that becomes a case",
    { ...vendor, alertStatus: "NOT_MINE" },
    false,
    {
      alertItemRequest: [{ ...vendorItem, status: "NOT_MINE" }],
      alertUpdateRequest: { ...nothing, isOpenCased: true },
    },
  ],
])("update of %s", async (_name, changed, markRead, body) => {
  gateway.answers({ updateAlertItem: {} });
  expect(await alerts.updateAlert(changed, markRead)).toBe(false);
  expect(gateway.requests("updateAlertItem")).toEqual([body]);
});

test("only a transaction's alert is updated by the second brand's word", async () => {
  gateway.answers({ updateAlertItem: { isBWDSuccess: true } });
  expect(await alerts.updateAlert(alert)).toBe(false);
  expect(await alerts.updateAlert({ ...alert, serviceType: "SVC-FTM-MX" })).toBe(true);
});

test("transactions take the filter of their page", async () => {
  const transactions = new TransactionsApi(client);
  TransactionStore.filter = { ...noFilter, startDate: "1", endDate: "2", filterAccountId: "all" };
  TransactionStore.accountFilter = { ...noFilter, startDate: "3" };
  gateway.answers({ "transaction-history": {} });
  await transactions.getActivity("0");
  await transactions.getActivity("10", { "account-id": "a1", "account-type": "CREDIT_CARD" });
  expect(gateway.requests("transaction-history").map((body) => Object.values(body as object))).toEqual([
    ["0", "", "1", "2", "all"],
    ["10", "CREDIT_CARD", "3", "", "a1"],
  ]);
  await TransactionStore.clear();

  const types = ["CREDIT_CARD", "LINE_OF_CREDIT", "SAVINGS"];
  gateway.answers({ "account-summary": { data: types.map((type) => ({ "account-type": type })) } });
  const { data } = await transactions.getAccountSummary();
  expect(data?.map((account) => account["display-account-type"])).toEqual(["CREDIT CARD", "LINE OF_CREDIT", "SAVINGS"]);
});

test("the phone is registered even when it can't name itself", async () => {
  VPNModule.generateDeviceID = async () => {
    throw new Error("Not linked");
  };
  deviceInfo.getDeviceName = async () => "N".repeat(60);
  gateway.answers({ SaveDeviceInformation: {}, GetMobileScanResult: {} });
  const device = new MobileDeviceApi(client);
  await device.saveDeviceInfo();
  await device.getMobileScanResult();
  const [sent] = gateway.requests("SaveDeviceInformation") as [Record<string, string>];
  expect(sent.DeviceName).toBe("N".repeat(50));
  expect(sent.DeviceVendorId).toBe(os === "ios" ? sent.ApplicationGuid : "");
  const DeviceType = os === "ios" ? "IOS" : "ANDROID";
  expect(gateway.requests("GetMobileScanResult")).toEqual([{ DeviceType, Language: "EN" }]);
});

test("contact data go out with the fields that the server reads under other names", async () => {
  const account = structuredClone(defaultAccountInformation);
  account._unifiedAccountInfo._businessInformation.ein = "12-3456789";
  account._unifiedAccountInfo._contactPreference.appPushNotification = true;
  gateway.answers({ saveContactInformation: {} });
  await AccountApi.savePersonalInfoFromConsolidation(account);
  const [body] = gateway.requests("saveContactInformation") as [object];
  expect(body).toMatchObject({ ...account._unifiedAccountInfo, EIN: "12-3456789", IsPushNotificationOptOut: true });
  expect(Object.keys(body).slice(-4)).toEqual([
    "IsEmailIdentityNotificationOptOut",
    "IsEmailNotificationOptOut",
    "IsPushNotificationOptOut",
    "IsSmsNotificationOptOut",
  ]);
});

test("business routes follow the edition, and the employee filter the language", async () => {
  gateway.answers({ SearchCompany: { HasError: false, Companies: null }, GetEmployeeDetails: {} });
  expect(await BusinessApi.searchCompany("Bakery", undefined, undefined, "CREDITSAFE")).toEqual([]);
  buildSettings.FLAVOR = "corvaneBusiness";
  I18nService.setRegionBasedOnLanguage("French");
  rebuildLocalisedTables();
  await BusinessApi.searchCompany("Bakery", "Fairport", "NY", "CREDITSAFE");
  await EmployeeAccountsApi.getEmployeeDetails("");
  expect(gateway.requests("corvane:api/SmallBusinessCreditReport/SearchCompany")).toEqual([
    { Name: "Bakery", City: "", State: "", SearchLimit: "10", CreditProvider: "CREDITSAFE" },
  ]);
  expect(gateway.requests("corvaneBusiness:api/SmallBusinessCreditReport/SearchCompany")).toHaveLength(1);
  expect(gateway.requests("GetEmployeeDetails")).toEqual([{ status: "Tous" }]);
  buildSettings.FLAVOR = "myCorvane";
  I18nService.setRegionBasedOnCountry("US");
  rebuildLocalisedTables();
});

test("a VPN connection is reported at its start and its end", async () => {
  VPNModule.generateDeviceID = async () => "device";
  VPNModule.getUsageSession = async () => [false, 99];
  await VpnStore.vpnStartDate.set(new Date(Date.now() - 61_500));
  await VpnStore.vpnServerAddress.set("Oslo");
  gateway.answers({ InsertVPNSessionDetails: {} });
  await VpnApi.insertSessionDetails(false);
  await VpnApi.insertSessionDetails(true);
  await VpnApi.insertVpnSessionDetails(true, 512);
  const reports = gateway.requests("InsertVPNSessionDetails") as Record<string, unknown>[];
  expect(reports.map(({ Traffic, Duration, SessionStatus }) => [Traffic, Duration, SessionStatus])).toEqual([
    [0, 0, "ACTIVE"],
    [0, 61, "INACTIVE"],
    [512, 61, "INACTIVE"],
  ]);
  expect(reports[0]).toMatchObject({ VirtualLoation: "Oslo", SessionId: null, EndTimestamp: null });
});
