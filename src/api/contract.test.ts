import { type HttpResponse, http } from "@/platform/http";
import { AccountStore } from "@/stores/AccountStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { localBackEnd } from "@/test/localBackEnd";
import { AccountApi } from "./AccountApi";
import { Api, gatewayHost } from "./Api";
import { MfaApi } from "./MfaApi";
import { RegisterApi } from "./RegisterApi";
import { RegistrationApi } from "./RegistrationApi";
import { AlertsApi } from "./useAlertsApi";
import { BreachApi } from "./useBreachApi";
import { MobileDeviceApi } from "./useMobileDeviceApi";
import { useRssFeedApi } from "./useRssFeedApi";
import { ServicesApi } from "./useServicesApi";
import { VpnApi } from "./VpnApi";

const client = new Api(gatewayHost);
const services = new ServicesApi(client);
const breaches = new BreachApi(client);
const device = new MobileDeviceApi(client);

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
  () => VpnApi.getVpnAccountDetails(true, ""),
  () => VpnApi.insertVpnSessionDetails(true, 512),
  () => VpnApi.removeVpnDevice(),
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
  ["account", account],
  ["features", features],
  ["registration", beforeSignIn],
])("the back end understands every request: %s", async (group, calls) => {
  if (group !== "registration") await localBackEnd.signIn("nora");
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
