import { I18nService } from "@/i18n/I18nService";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { BusinessStore } from "@/stores/BusinessStore";
import { CreditStore } from "@/stores/CreditStore";
import { DashboardStore } from "@/stores/DashboardStore";
import { VaultStore } from "@/stores/VaultStore";
import { localBackEnd } from "@/test/localBackEnd";
import { markChange } from "@/utils/changes";
import { AccountApi } from "./AccountApi";
import { Api, gatewayHost } from "./Api";
import { RegistrationApi } from "./RegistrationApi";
import { ServicesApi } from "./useServicesApi";

const services = "Get-User-Active-Service-Details";
const sections = "GetSectionsToDisplay";
const screenApi = () => new ServicesApi(new Api(gatewayHost));

beforeEach(() => {
  telemetry.errors.length = 0;
});

test("only active services are kept, and an account without any is marked", async () => {
  await localBackEnd.signIn("nora");
  const service = { serviceId: 7, serviceCode: "A", active: true };
  const userServiceDTO = [service, { ...service, active: false }, { ...service, serviceId: 0 }];
  localBackEnd.answer(services, { body: { userServiceDTO }, times: 1 });
  await AccountApi.getServiceDetail();
  expect((await AccountStore.myServices.get())?.userServiceDTO).toEqual([service]);
  expect(await AccountStore.isNoActiveServiceAccount.get()).toBe(false);

  await localBackEnd.signIn("zoe");
  expect((await screenApi().getServiceInfo()).userServiceDTO).toEqual([]);
  expect(await AccountStore.isNoActiveServiceAccount.get()).toBe(true);
  expect(AccountStore.IsServiceChanged).toBe(true);
});

test("a cancelled second-brand account has no services, and the server isn't asked", async () => {
  await AccountStore.isBWDUser.set(true);
  await AccountStore.bwdCancellationDate.set("1/31/2020 10:00");
  await AccountApi.getServiceDetail();
  expect(await AccountStore.myServices.get()).toBeNull();
  expect(await AccountStore.isNoActiveServiceAccount.get()).toBe(true);
  expect(localBackEnd.requests(services)).toEqual([]);
});

test("the switches follow the sections, whichever answer comes last", async () => {
  await localBackEnd.signIn("nora");
  const support = { showSupport: true, showIncidentResponse: true, showBreachSupport: true };
  localBackEnd.answer(sections, { body: { support, credit: { showCreditSelect: true } }, times: 1 });
  await screenApi().getServiceInfo();
  expect(BusinessStore.isBusinessIncidentResponseForensics).toBe(false);
  await screenApi().getSectionsToDisplay();
  expect(BusinessStore.isBusinessIncidentResponseForensics).toBe(true);
  expect(CreditStore.isCreditSelectPresent).toBe(true);
  localBackEnd.answer(sections, { body: {}, times: 1 });
  await screenApi().getSectionsToDisplay();
  expect(BusinessStore.isBusinessIncidentResponseForensics).toBe(false);
  expect(CreditStore.isCreditSelectPresent).toBe(false);
});

test("the sections get three attempts, then the stored ones stay", async () => {
  await localBackEnd.signIn("nora");
  localBackEnd.answer(sections, { status: 500, times: 2 });
  const stored = await screenApi().getSectionsToDisplay();
  expect(stored?.showVPN).toBe(true);
  localBackEnd.answer(sections, { status: 500 });
  expect(await screenApi().getSectionsToDisplay()).toBeNull();
  expect(localBackEnd.requests(sections)).toHaveLength(6);
  expect(await AccountStore.serviceSections.get()).toEqual(stored);
});

test("services that were asked for before a change of package don't outlive it", async () => {
  await localBackEnd.signIn("nora");
  for (const route of [sections, services]) localBackEnd.answer(route, { delay: 100, times: 1 });
  const early = screenApi().handleOperationsPostUpgradeDowngrade();
  while (localBackEnd.requests(services).length === 0) await new Promise(setImmediate);
  localBackEnd.change("nora", { packageCode: "CORV-ESSENTIAL" });
  markChange();
  await screenApi().handleOperationsPostUpgradeDowngrade();
  const read = async () => [await AccountStore.serviceSections.get(), await AccountStore.myServices.get()];
  const latest = await read();
  await early;
  expect(await read()).toEqual(latest);
});

test("an accepted package change stays one when a step after it fails, and tells the tabs that are shown", async () => {
  await localBackEnd.signIn("nora");
  VaultStore.showVaultTab = true;
  CreditStore.showCreditTab = false;
  VaultStore.isPackageUpdated = VaultStore.isVaultUpdated = DashboardStore.updateServicesTab = false;
  const answer = { hasError: false, errors: [], billingText: "Thank you" };
  localBackEnd.answer("UpgradeDowngradePackages", { body: answer });
  localBackEnd.answer(sections, { body: { alert: {}, support: {}, credit: {} } });

  const change = { packageCode: "CORV-PLUS", ClientApplication: "web" };
  expect(await screenApi().upgradeDowngradePackages(change)).toEqual(answer);
  await screenApi().handleOperationsPostUpgradeDowngrade();

  const sent = { packageCode: "CORV-PLUS", ClientApplication: "mob" };
  expect(localBackEnd.requests("UpgradeDowngradePackages")).toEqual([sent]);
  expect(telemetry.errors).toEqual(["Upgrade Downgrade Packages on Service Payment Page."]);
  expect([VaultStore.isPackageUpdated, VaultStore.isVaultUpdated, DashboardStore.updateServicesTab]).toEqual([
    true,
    true,
    true,
  ]);
  expect(CreditStore.updateCreditTabs.updateCreditTabs).toBe(false);
});

test.each([
  { partner: { partnerId: 2611, hasInternationalization: "TRUE" }, hidesBilling: true, isInternational: true },
  { partner: { partnerId: 536, hasInternationalization: "false" }, hidesBilling: false, isInternational: false },
  { partner: { partnerId: 540 }, hidesBilling: true, isInternational: false },
])("partner $partner.partnerId", async ({ partner, hidesBilling, isInternational }) => {
  await localBackEnd.signIn("nora");
  await AccountStore.isAllowChangePassword.set(true);
  localBackEnd.answer("getPartnerDetails", { body: { ...partner, isAllowChangePassword: false } });
  await AccountApi.getPartnerDetails();
  expect(AccountStore.hideBilling).toBe(hidesBilling);
  expect(AccountStore.isSupportInternational).toBe(isInternational);
  expect(await AccountStore.isAllowChangePassword.get()).toBe(true);
  expect(await AccountStore.partnerDetails.get()).toMatchObject(partner);
});

test("the account's data choose the texts by country or language, or the calling code", async () => {
  const { access_token } = await localBackEnd.signIn("maelle");
  expect(access_token).not.toBe("");
  const { partnerId } = await AccountApi.getPartnerDetails();

  await AccountApi.getPersonalInfoFromConsolidation();
  expect(I18nService.getSelectedRegion()).toBe("ca");
  expect(telemetry).toMatchObject({ userId: AccountStore.memberId });

  await RegistrationApi.getPartnerLanguage(partnerId);
  await AccountStore.isAccountLanguageChanged.set(true);
  await screenApi().getPersonalInfoFromConsolidation(false, false);
  expect(I18nService.getSelectedRegion()).toBe("ca");
  await screenApi().getPersonalInfoFromConsolidation();
  expect(I18nService.getSelectedRegion()).toBe("fr_CA");
  expect([AccountStore.isFrenchLanguageSelected, AccountStore.isEnglishLanguageSelected]).toEqual([true, false]);

  AccountStore.countryCode = "US";
  await AccountApi.getPersonalInfoFromConsolidation(true);
  expect([AccountStore.countryCode, AccountStore.countryCallingCode]).toEqual(["CA", "+1"]);
  I18nService.setRegionBasedOnCountry("US");
});

test("a logout without an answer's content is a success", async () => {
  await localBackEnd.signIn("nora");
  localBackEnd.answer("MobileLogout", { body: { hasError: true }, times: 1 });
  expect(await AccountApi.logOutUser()).toBe(true);
  expect(await AccountApi.logOutUser()).toBe(false);
});
