import { ConfigService } from "@/config/ConfigService";
import { buildSettings } from "@/platform/buildSettings";
import { AccountStore } from "./AccountStore";
import { defaultAccountInformation, defaultServiceSections, defaultUserServices } from "./accountRecords";
import { BusinessStore } from "./BusinessStore";
import { CreditStore } from "./CreditStore";
import { observe } from "./observe";

const holdServices = (...serviceCodes: string[]) => {
  const [service] = defaultUserServices.userServiceDTO;
  if (!service) throw new Error("no default service");
  const userServiceDTO = serviceCodes.map((serviceCode) => ({ ...service, serviceCode }));
  return AccountStore.myServices.set({ ...defaultUserServices, userServiceDTO });
};

test("an account holds the services of its list, a cancelled one none", async () => {
  const isPresent = () => AccountStore.checkServicePresentForArray(["SVC-CFP-Premium", "B-CFP"]);
  const lastHeld = () => AccountStore.compareToGetMatchingServiceCode(["B-CFP", "SVC-PUBMON", "SVC-DWM"]);
  expect([await isPresent(), await lastHeld()]).toEqual([false, ""]);
  await holdServices("SVC-CFP-PREMIUM", "SVC-PUBMON", "B-CFP");
  expect([await isPresent(), await lastHeld()]).toEqual([true, "SVC-PUBMON"]);
  await holdServices("SVC-CFP-PREMIUM");
  expect([await isPresent(), await lastHeld()]).toEqual([false, ""]);
  await AccountStore.myServices.set(null);
  expect([await isPresent(), await lastHeld()]).toEqual([false, ""]);
});

test("the install referrer's pairs are taken as they stand, the first one behind a question mark only", async () => {
  AccountStore.memberId = "M-1";
  const campaign = await AccountStore.handleCampaignDataForAndroid("GUID", "utm_source=a&utm_medium=b%20c&anid=");
  expect(campaign).toEqual({ IronvaleId: "M-1", Medium: "b%20c", Gclid: "", AppGuid: "GUID" });
  const { Source, Medium } = await AccountStore.handleCampaignDataForAndroid("", "?utm_source=a&utm_medium=b#c");
  expect([Source, Medium]).toEqual(["a", "b"]);
});

test("each member accepts the location's disclosure once, for good", async () => {
  const isAcceptedBy = (memberId: string) => {
    AccountStore.memberId = memberId;
    return AccountStore.getDisclosureAcceptedWithMemberId();
  };
  expect(await isAcceptedBy("A")).toBe(false);
  await AccountStore.setDisclosureAccepted(true);
  await AccountStore.setDisclosureAccepted(true);
  await AccountStore.setDisclosureAccepted(false);
  expect([await isAcceptedBy("B"), await isAcceptedBy("A")]).toEqual([false, true]);
  expect(await AccountStore.permissionDisclosureArray.get()).toHaveLength(1);
});

test("an installation's identifier is 32 capitals and digits", async () => {
  await AccountStore.generateGUID();
  expect(await AccountStore.persistedAppGuid.get()).toMatch(/^[A-Z0-9]{32}$/);
});

test("only a business with dark-web monitoring and no size is asked for its employees", async () => {
  await holdServices("SVC-BUSINTMON");
  expect(await AccountStore.isNoOfEmployeesPopupToBeShown()).toBe(false);
  buildSettings.FLAVOR = "corvaneBusiness";
  ConfigService.get();
  expect(await AccountStore.isNoOfEmployeesPopupToBeShown()).toBe(true);
  const { _unifiedAccountInfo } = defaultAccountInformation;
  const _businessInformation = { ..._unifiedAccountInfo._businessInformation, numberOfEmployees: "1-99" };
  await AccountStore.accountInfo.set({
    ...defaultAccountInformation,
    _unifiedAccountInfo: { ..._unifiedAccountInfo, _businessInformation },
  });
  expect(await AccountStore.isNoOfEmployeesPopupToBeShown()).toBe(false);
});

test("the services decide on bureau, periods and codes of the credit pages", async () => {
  await AccountStore.myServices.clear();
  expect(await CreditStore.getBureauOption()).toBe("ThreeBureauCreditScore");
  await holdServices("vel-trum-credit-monitoring");
  expect(await CreditStore.getBureauOption()).toBe("VeltrumCreditScore");
  await holdServices("vel-trum-credit-monitoring", "three-bureau-credit-score");
  expect(await CreditStore.getBureauOption()).toBe("ThreeBureauCreditScore");

  await holdServices("SVCLVL-VQ-ACRDRPT-3B", "SVCLVL-VQ-MCRDRPT-3B-SCORE", "SVCLVL-VQ-CRDRPT-SCORE");
  expect(await CreditStore.getThreeBureauTextForCreditReport()).toBe("Annual 3B Report");
  expect(await CreditStore.getThreeBureauTextForCreditScore()).toBe("Monthly 3B Score");
  expect(await CreditStore.getOneTimeServiceCodeForCreditScore()).toBe("");
  const credit = { ...defaultServiceSections.credit, isOneTimeScore: true, showCreditSafe: true, showDNB: true };
  await AccountStore.serviceSections.set({ ...defaultServiceSections, credit });
  expect(await CreditStore.getOneTimeServiceCodeForCreditScore()).toBe("SVCLVL-VQ-CRDRPT-SCORE");
  await BusinessStore.setCreditProvider();
  expect(BusinessStore.creditProvider).toBe("CREDITSAFE");
});

test("who watches a box hears of each change at once, and of nothing else", () => {
  const heard: boolean[] = [];
  const stop = observe(AccountStore.ssoUser, "isConvertToNormal", (value) => heard.push(value));
  for (const value of [false, true, true, false]) AccountStore.ssoUser.isConvertToNormal = value;
  expect(heard).toEqual([true, false]);
  stop();
  AccountStore.ssoUser.isConvertToNormal = true;
  expect(heard).toHaveLength(2);
});
