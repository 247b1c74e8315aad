import { ConfigService } from "@/config/ConfigService";
import { AccountStore } from "@/stores/AccountStore";
import type { AccountInformation, GetStartedFlow, PartnerDetails } from "@/stores/accountRecords";
import { AccountUtils } from "@/utils/AccountUtils";
import { DeviceUtils } from "@/utils/DeviceUtils";
import { Api, gatewayHost } from "./Api";
import { requestAccountInformation, requestServiceInfo, takePartner } from "./accountRequests";
import { type BillingAddress, getSaveBillingParameters, type PaymentInfo } from "./billingRequests";

export interface Outcome {
  hasError: boolean;
  errors: string[];
}

export interface SecurityQuestion {
  id: number;
  question: string;
}

export interface SecurityQuestionAnswer {
  question: string;
  answer: string;
}

export interface PaymentHistoryEntry {
  paymentMethod: string;
  /** "YYYY-MM-DD hh:mm:ss" */
  date: string;
  amount: string | number;
}

interface PaymentHistoryDetails {
  paymentHistory: PaymentHistoryEntry[] | null;
}

export interface UpgradePackageAmountRequest {
  street1: string;
  street2: string;
  city: string;
  country: string;
  region: string;
  postalCode: string;
  packageCode: string;
  packagePrice: number;
  subscriptionType: string;
  EnrollmentType: string;
}

export interface AmountDetails {
  tax: number | string;
  /** Before tax. */
  newCharge: number | string;
}

/** The card of a second-brand subscriber. */
export interface BWDCardDetails {
  cardType: { options: string[]; selection: string; readOnly: boolean };
  cardNumber: string;
  nameOnCard: string;
  expDateMo: string;
  expDateYr: string;
  securityCode: string;
  billingZip: string;
}

export interface MessageBanner {
  alertid: string | number;
  title: string;
  /** HTML. */
  message: string;
  allowDismiss: boolean;
  messageLevel: number;
  displayScope?: string | null;
}

export interface ServiceCategory {
  categoryName: string;
  services: { displayName: string }[];
}

interface UserServiceResponse {
  hasError: boolean;
  serviceCategories: ServiceCategory[];
}

const mobileLogout = { endpoint: "corvane:api/accountInfo/MobileLogout" };

/** The gateway's client for the signed-in account. */
class Client extends Api {
  /** Stores the active services. A second-brand account that was cancelled has none, so the server isn't asked. */
  getServiceDetail = async () => {
    if (!(await AccountUtils.checkIsBWDCancelFlow())) {
      await this.getServiceInfo();
      return;
    }
    await AccountStore.isNoActiveServiceAccount.set(true);
    const previousServices = await AccountStore.myServices.get();
    await AccountStore.myServices.set(null);
    await AccountUtils.requiredStepsForServiceInfo(previousServices);
    AccountStore.noteLoaded("services");
  };

  getServiceInfo = () => requestServiceInfo(this);

  /** `selectedSecurityQuestion` is empty until the subscriber has chosen some. */
  getAllSecurityQuestionInfo = async (email: string) => {
    type Answer = { selectedSecurityQuestion: SecurityQuestion[]; securityQuestions: SecurityQuestion[] };
    return this.internalPost<Answer>({
      endpoint: `${this.apiPrependValue}:api/security-question/get-security-questions`,
      body: { email, isSuccess: true, languageIdForMobile: await AccountUtils.getLanguageIdForMobile() },
    });
  };

  saveSecurityQuestionInfo = (securityQuestionAnswer: SecurityQuestionAnswer[]) => {
    const endpoint = `${this.apiPrependValue}:api/security-question/save-security-questions`;
    return this.internalPost<Outcome & { Message: string }>({ endpoint, body: { securityQuestionAnswer } });
  };

  /** Stores the partner's record and what follows from it. Two switches only ever go on, until the logout. */
  getPartnerDetails = async () => {
    const partner = await this.internalPost<PartnerDetails>({
      endpoint: "corvane:api/partnerservice/getPartnerDetails",
    });
    if (!partner?.partnerId) throw new TypeError("The answer names no partner");
    takePartner(partner);
    if (partner.isAllowChangePassword) await AccountStore.isAllowChangePassword.set(true);
    await AccountStore.partnerDetails.set(partner);
    AccountStore.noteLoaded("partner");
    return partner;
  };

  getPaymentDetails = async () => {
    const endpoint = "corvane:api/paymentInfo/getPaymentMethodDetails";
    return this.internalPost<PaymentInfo>({ endpoint, body: { isBWDUser: await AccountStore.isBwdUserLoggedIn() } });
  };

  getPaymentHistory = () => {
    const route = "api/paymentInfo/getPaymentHistoryDetails";
    return this.internalPost<PaymentHistoryDetails>({ endpoint: `corvane:${route}`, body: route });
  };

  getUpgradePackageAmountDetails = (body: UpgradePackageAmountRequest) => {
    const endpoint = "corvane:api/userServices/GetUpgradePackageAmountDetails";
    return this.internalPost<AmountDetails>({ endpoint, body });
  };

  saveBillingInfo = (payment: PaymentInfo, isCreditCard: boolean, address: BillingAddress) => {
    const endpoint = "corvane:api/billing-info/save-billing-info";
    const body = getSaveBillingParameters(payment, isCreditCard, address);
    return this.internalPost<Outcome>({ endpoint, body });
  };

  saveBWDBillingInfo = async (creditCardDetails: BWDCardDetails) => {
    const endpoint = "corvane:api/billing-info/save-billing-info";
    const body = { creditCardDetails, isBWDUser: await AccountStore.isBwdUserLoggedIn() };
    return this.internalPost<Outcome>({ endpoint, body });
  };

  getPersonalInfoFromConsolidation = (forCountryCode?: boolean, apply?: boolean) =>
    requestAccountInformation(this, forCountryCode, apply);

  savePersonalInfoFromConsolidation = ({ _unifiedAccountInfo: account }: AccountInformation) => {
    const { _personalAccountInformation: person, _businessInformation: business } = account;
    const optOuts = account._contactPreference;
    const body = {
      ...account,
      isBusinessUser: ConfigService.isCorvaneBusinessApp(),
      firstName: person.firstName,
      lastName: person.lastName,
      BusinessName: business.businessName,
      FAX: business.fax,
      EIN: business.ein,
      numberOfEmployees: business.numberOfEmployees,
      IsEmailIdentityNotificationOptOut: optOuts.idCrimeAndBreachNews,
      IsEmailNotificationOptOut: optOuts.alertNotification,
      IsPushNotificationOptOut: optOuts.appPushNotification,
      IsSmsNotificationOptOut: optOuts.textSMSNotification,
    };
    const endpoint = "api/accountInfo/saveContactInformation";
    return this.internalPost<Outcome & { isSuccess: boolean }>({ endpoint, body });
  };

  getUpdatedTermsAndConditions = () => {
    type Answer = { isTermsAndConditionUpdated: boolean; legalDocuments: { value: string }[] };
    const endpoint = "corvane:api/termsandcondition/getPartnerLatestTermsConditions";
    return this.internalPost<Answer>({ endpoint, body: {} });
  };

  acceptUpdatedTermsAndConditions = () => {
    const endpoint = "corvane:api/termsandcondition/acceptTermsConditions";
    return this.internalPost<Partial<Outcome>>({ endpoint, body: {} });
  };

  /** `flows` is null once the list was dismissed. */
  getUserLetsGetStartedFlows = async () =>
    this.internalPost<{ hasError: boolean; flows: GetStartedFlow[] | null }>({
      endpoint: `${this.apiPrependValue}:api/nextSteps/GetUserLetsgetStartedFlows`,
      body: { languageIdForMobile: await AccountUtils.getLanguageIdForMobile() },
    });

  updateUserGetStartedItem = (id: number, name: string, status: string) =>
    this.internalPost<unknown>({ endpoint: "api/nextSteps/updateUserStepItem", body: { id, name, status } });

  dismissAllGetStartedItems = () => this.internalPost<object>({ endpoint: "api/nextSteps/DismissAllItemsByFlowType" });

  /** `EventName` is one of `AppConstants.MobileEvents`. */
  addMobileEvent = async (EventName: string) => {
    const body = { DeviceId: await DeviceUtils.getDeviceVendorId(), EventName };
    this.postInBackground({ endpoint: "corvane:api/accountInfo/PrescribeMobileEvent", body });
  };

  getAlertMessageBanner = () => {
    const endpoint = "corvane:api/messageBanner/getAlertMessageBanner";
    type Answer = { messageBanner: { alertMessageBanners: MessageBanner[] } };
    return this.internalPost<Answer>({ endpoint, body: "" });
  };

  dismissAlertMessageBanner = (alertId: string | number) => {
    const endpoint = "corvane:api/messageBanner/DismissAlertMessage";
    return this.internalPost<{ isSuccess: boolean; isUpdated: boolean }>({ endpoint, body: { alertId } });
  };

  /** Answers whether the server refused. */
  logOutUser = async () => {
    const answer = await this.internalPost<{ hasError?: boolean }>(mobileLogout);
    return answer.hasError ?? false;
  };

  /** For a logout that nobody can refuse: it doesn't wait for the answer. */
  reportLogout = () => this.postFarewell(mobileLogout);

  isDeviceLimitExceeded = async () => {
    type Answer = { HasError: boolean; Errors: string[]; isDeviceLimitExceed: boolean };
    const endpoint = "corvane:api/accountInfo/IsMobileDeviceLimitExceeded";
    const body = { DeviceVendorId: await DeviceUtils.getDeviceVendorId() };
    return this.internalPost<Answer>({ endpoint, body });
  };

  userTokenValid = async () => {
    const { isTokenValid } = await this.internalPost<{ isTokenValid?: boolean }>({
      endpoint: "corvane:api/accountInfo/IsMobileUserTokenValid",
      body: { ApplicationGuid: await DeviceUtils.createUUID() },
    });
    return isTokenValid !== false; // An answer that doesn't tell signs nobody out.
  };

  getUserService = async () =>
    this.internalPost<UserServiceResponse>({
      endpoint: `${this.apiPrependValue}:api/userServices/GetUserService`,
      body: {
        isBWDUser: await AccountStore.isBwdUserLoggedIn(),
        languageIdForMobile: await AccountUtils.getLanguageIdForMobile(),
      },
    });

  /** `cancelDate`: "M/D/YYYY hh:mm", or "". */
  getUserCancellationStatus = () => {
    const route = "api/userservices/GetCancellationStatus";
    return this.internalPost<{ cancelDate: string }>({ endpoint: `corvane:${route}`, body: route });
  };

  updateNumberOfEmployees = (numberOfEmployees: string) => {
    const endpoint = "corvane:api/userServices/UpdateNumberOfEmployees";
    return this.internalPost<unknown>({ endpoint, body: { numberOfEmployees } });
  };

  updateLanguage = (languageId: number) => {
    const endpoint = "corvane:api/userServices/language";
    return this.internalPost<{ hasError: boolean; isSuccess: boolean }>({ endpoint, body: { languageId } });
  };

  /** Only the dark-web services speak the user's language. */
  updateFourIQWithUserLanguage = async () => {
    if (!(await AccountStore.checkIfFourIQServiceAvailable())) return undefined;
    const endpoint = "corvane:api/userServices/UpdateLanguageForServices";
    return this.internalPost<unknown>({ endpoint, body: {} });
  };

  getFamilyUsers = async () => {
    const endpoint = "corvane:api/family/get-user-family";
    const body = { isBWDUser: await AccountStore.isBwdUserLoggedIn() };
    return this.internalPost<{ hasFamilyService: boolean; familyMembers: unknown[] }>({ endpoint, body });
  };
}

export const AccountApi = new Client(gatewayHost);
