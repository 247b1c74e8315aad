import { type HttpResponse, http } from "@/platform/http";
import { AccountStore } from "@/stores/AccountStore";
import { BusinessStore } from "@/stores/BusinessStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { localBackEnd } from "@/test/localBackEnd";
import { AccountApi } from "./AccountApi";
import { Api, gatewayHost } from "./Api";
import { BusinessApi } from "./BusinessApi";
import { BusinessCreditViewApi } from "./BusinessCreditViewApi";
import { EmployeeAccountsApi } from "./EmployeeAccountsApi";
import { HandsetThreatBoardApi } from "./HandsetThreatBoardApi";
import { MfaApi } from "./MfaApi";
import { RegisterApi } from "./RegisterApi";
import { RegistrationApi } from "./RegistrationApi";
import { AlertsApi } from "./useAlertsApi";
import { BreachApi } from "./useBreachApi";
import { MobileDeviceApi } from "./useMobileDeviceApi";
import { useRssFeedApi } from "./useRssFeedApi";
import { ServicesApi } from "./useServicesApi";
import { TransactionsApi } from "./useTransactionsApi";
import { VpnApi } from "./VpnApi";

const client = new Api(gatewayHost);
const services = new ServicesApi(client);
const breaches = new BreachApi(client);
const device = new MobileDeviceApi(client);
const transactions = new TransactionsApi(client);

const account = [
  () => AccountApi.getPersonalInfoFromConsolidation(), // first: some of the others name the account's language
  () => AccountApi.getServiceInfo(),
  () => AccountApi.getAllSecurityQuestionInfo("nora@household.example"),
  () => AccountApi.saveSecurityQuestionInfo([1, 2, 3].map((n) => ({ question: `Question ${n}`, answer: "Yes" }))),
  () => AccountApi.getPartnerDetails(),
  () => AccountApi.getPaymentDetails(),
  () => AccountApi.getPaymentHistory(),
  () => AccountApi.getUpdatedTermsAndConditions(),
  () => AccountApi.acceptUpdatedTermsAndConditions(),
  () => AccountApi.getUserLetsGetStartedFlows(),
  () => AccountApi.updateUserGetStartedItem(1, "CHECK-OUT-YOUR-PASSWORD-MANAGER", "COMPLETED"),
  () => AccountApi.dismissAllGetStartedItems(),
  () => AccountApi.addMobileEvent("MOB_LOGGED_IN"),
  () => AccountApi.getAlertMessageBanner(),
  () => AccountApi.dismissAlertMessageBanner(901),
  () => AccountApi.isDeviceLimitExceeded(),
  () => AccountApi.userTokenValid(),
  () => AccountApi.getUserService(),
  () => AccountApi.getUserCancellationStatus(),
  () => AccountApi.updateNumberOfEmployees("1-99"),
  () => AccountApi.getFamilyUsers(),
  () => AccountApi.updateLanguage(1),
  () => AccountApi.updateFourIQWithUserLanguage(),
  async () => AccountApi.savePersonalInfoFromConsolidation(await AccountStore.accountInfo.get()),
  () => services.getSectionsToDisplay(),
  () => services.getPartnerContractChange(),
  () => services.getUpgradeDowngradePackages(),
  () => device.saveDeviceInfo(),
  () => device.saveDeviceTokenForBWD(),
  () => MfaApi.getCommunicationOptions(),
  () => MfaApi.generateSendMFA(0),
  () => MfaApi.validateMFA({ MFAAuthToken: "token", SecureCode: "123456" }),
];

const features = [
  () => new AlertsApi(client).getConsolidatedUserAlertList(),
  () => breaches.getBreachSummaryDetails(),
  () => breaches.getBreachScoreAndFactors(),
  () => breaches.getBreachesByName("Lantern"),
  () => breaches.getBreachActions(),
  () => breaches.getBreachDetailsById(1),
  () => breaches.getDetectedBreaches(),
  () => breaches.getSavedBreaches(),
  () => breaches.saveBreachById({ breachIDs: [1], source: 1 }),
  () => breaches.deleteSavedBreachById({ breachIDs: ["1"], source: 1 }),
  () => device.getMobileScanResult(),
  () => device.saveMobileScanData([]),
  () => transactions.getActivity("0"),
  () => transactions.getStats(),
  () => transactions.getAccountSummary(),
  () => transactions.saveNickName("1", "Household"),
  () => transactions.getTransactionalMonths(),
  () => transactions.getAlertPreference(),
  () => transactions.getAlertPreferenceTypes(),
  () => transactions.setAlertPreferences([]),
  () => transactions.getUserWidgetURL("mx", "light"),
  () => transactions.getReconnectAccountWidgetURL("1"),
  () => transactions.getUserStatus(),
  () => transactions.getUserData(),
  () => transactions.deleteFinancialInstitution("1"),
  () => VpnApi.getVpnAccountDetails(true, ""),
  () => VpnApi.insertVpnSessionDetails(true, 512),
  () => VpnApi.removeVpnDevice(),
];

const [from, to] = ["2024-01-01", "2024-01-31"];
const bakery = { Id: "1", Name: "Bakery", Address: "", City: "Fairport", State: "NY", Zip: "", PhoneNumber: "" };

const business = [
  () => BusinessApi.searchCompany("Bakery", "Fairport", "NY", "CREDITSAFE"),
  () => BusinessApi.registerBusiness(bakery, "CREDITSAFE"),
  () =>
    BusinessApi.createSalesForceCaseForBusiness({ ...BusinessStore.getAddBusinessData, CreditProvider: "CREDITSAFE" }),
  () => BusinessCreditViewApi.getGetBusinessCreditReportList("DUNBRADSTREET"),
  () => BusinessCreditViewApi.getGetOrderNewBusinessCreditReportList("DUNBRADSTREET"),
  () => BusinessCreditViewApi.getGetBusinessCreditScoreTrackerList("DUNBRADSTREET", "0"),
  () => BusinessCreditViewApi.getSMBCreditHistory(),
  () => EmployeeAccountsApi.getEmployeeDetails(""),
  () => EmployeeAccountsApi.saveEmployeeDetails([]),
  () => HandsetThreatBoardApi.getChildDailyScanList(from, to),
  () => HandsetThreatBoardApi.getChildWidgetInfo(from, to),
  () => HandsetThreatBoardApi.getChildTopRisksList(from, to),
  () => HandsetThreatBoardApi.getEmployeeScanDevicesList(from, to),
  () => HandsetThreatBoardApi.getDeviceDetails(from, to, "device", "70100004"),
];

const beforeSignIn = [
  () => RegisterApi.getSubscriberServiceDetails(),
  () => RegisterApi.getCountryList(),
  () => RegisterApi.getStateListByCountry("CA"),
  () => RegisterApi.getStateList(),
  () => RegisterApi.validateAccessCode("HOME"),
  () => RegisterApi.validateEmail(),
  () => RegisterApi.validateEmailWithPartner(),
  () => RegisterApi.getTermsAndConditions(""),
  () => RegisterApi.getPellmontTermsAndConditions(),
  () => RegisterApi.getPartnerInfo(),
  () => RegisterApi.getDefaultBillingForProvisionalId(),
  () => RegisterApi.getPellmontBankSSODetails(),
  () => RegisterApi.generateOTP(" nora@household.example "),
  () => RegisterApi.validateOTP(" nora@household.example ", "123456"),
  () => RegisterApi.resetPassword("Household-2", "handle"),
  () => RegisterApi.validateDomainName(" bakery.example "),
  () => RegisterApi.saveCampaignData({ IronvaleId: "", AppGuid: "A" }),
  () => RegistrationApi.registerUser(),
  () => RegistrationApi.getForceUpdateInfo("Corvane"),
  () => RegistrationApi.getPartnerLanguage(712),
  () => useRssFeedApi().getRSSFeeds("https://news.example/feed?category_name=personal-resources"),
];

afterEach(() => jest.restoreAllMocks());

/** The local back end refuses a body with a missing, unknown or misspelt key. */
test.each([
  ["the account", "nora", account],
  ["the features", "nora", features],
  ["a business", "bruno", business],
  ["sign-up", "", beforeSignIn],
])("the back end understands every request of %s", async (_group, person, calls) => {
  if (person) await localBackEnd.signIn(person);
  await AccountStore.generateGUID();
  Object.assign(RegistrationStore, { email: "new@household.example", accessCode: "HOME", isPaymentIncluded: true });
  const answers: Promise<HttpResponse>[] = [];
  const request = http.request;
  jest.spyOn(http, "request").mockImplementation((...given) => {
    const answer = request(...given);
    answers.push(answer);
    return answer;
  });
  for (const call of calls) await call();
  const refused = (await Promise.all(answers)).filter(({ status }) => status >= 300);
  expect(refused).toEqual([]);
  expect(answers.length).toBeGreaterThanOrEqual(calls.length);
});
