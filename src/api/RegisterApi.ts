import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { AccountStore } from "@/stores/AccountStore";
import type { CampaignData } from "@/stores/accountRecords";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { Api } from "./Api";

export interface CountryRecord {
  /** Two letters. */
  CountryCode: string;
  /** Digits without "+". */
  CountryCallingCode: string;
  CountryName: string;
}

/** What an access code buys, and what its partner asks at sign-up. */
export interface SubscriberServiceDetails {
  HasError: boolean;
  PartnerPhone: string;
  PartnerID: number;
  RetailerID: string;
  PackageCode: string;
  PackageName: string;
  PackagePrice: number | string;
  SupportInternational: boolean;
  HasCorvaneBrand: boolean;
  HasBrightwardBrand: boolean;
  HasLarkhavenBrand: boolean;
  DisplayLast4SSN: boolean;
  DisplayFullSSN: boolean;
  DisplayDOB: boolean;
  DisplayPrice: boolean;
  DisplayNoOfEmployees: boolean;
  DisplayCompanyDomainName: boolean;
  SubscriberServices: {
    ProductId: string;
    DisplayName: string;
    /** HTML, as are the `Services`. */
    ServiceDescription: string;
    Services?: string[];
    IsSSNRequired: boolean;
    /** The service's code. */
    Service: string;
  }[];
}

export interface AccessCodeResult {
  /** "OK" when the code is valid. */
  Status: string;
  /** The code to go on with. */
  ProvisonalId: string;
  BreachCodeType: string;
  /** Why the code isn't valid. */
  Description: string;
}

export interface EmailCheckResult {
  /** The edition of the app that the account belongs to. */
  MobileAppToUse: string;
  ssoAuthType?: string;
  Errors?: string[] | null;
  PartnerId: number;
  PhoneNumber: string;
  isUsername: boolean;
  SSO?: {
    IsSSOUser: boolean;
    PartnerId: number[];
    Errors?: string[] | null;
    IsBusinessUser: boolean;
    Auth_Uri?: string;
    ClientId?: string;
    LogoImageUrl?: string;
  };
  /** A sign-up that was left half-way. */
  InAppSubscriberEnrollmentInformation?: {
    PackageCode: string;
    PackageName: string;
    PackagePrice: string;
    IronvaleId: string;
    SubrPk: string;
    IsSSNRequired: boolean;
  };
}

export interface LegalDocuments {
  HasError: boolean;
  /** `Type`: "TermsAndConditions" or "EFT"; `Value`: HTML. */
  LegalDocuments: { Type: string; Value: string }[];
}

export interface DefaultBilling {
  EFT: {
    BankName: { Selection: string };
    RoutingNumber: { Selection: string; Options: string[] };
    AccountType: { Selection: string; Options: string[] };
  };
  /** HTML. */
  CustomMessage: string;
}

/** How to sign on at the partner bank. The client's id and secret are enciphered. */
export interface PartnerSSODetails {
  ClientId: string;
  ClientSecret: string;
  Auth_Uri: string;
  Token_Uri: string;
  Redirect_Uri: string;
  PartnerId: number[];
  UserId: string | number;
}

export interface SSOValidationRequest {
  code: string;
  AccessToken: string;
  ID_Token: string;
  PartnerId: number;
  UserId: string | number;
}

interface StateList {
  States: { Options: string[] };
}

interface Outcome {
  IsSuccess: boolean;
  Errors: string[];
}

/** The registration service, for everything that a person needs before there is an account or a sign-in. */
class Client extends Api {
  /** Most routes stand behind the identifier of the installation. */
  routeWithGUID = async (route: string) => `${await AccountStore.persistedAppGuid.get()}/${route}`;

  getSubscriberServiceDetails = () => {
    const { accessCode, BreachCodeType } = RegistrationStore;
    const isBwd = BreachCodeType === AppConstants.BreachCodeType.bwd;
    const body = { ProvisionalId: accessCode, ...(isBwd && { IsBWDUser: true }) };
    return this.postWithGUID<SubscriberServiceDetails>("GetLookupSubscriberDetail", body);
  };

  getCountryList = () => this.getWithGUID<{ Country: CountryRecord[] }>("GetCountries");

  getStateListByCountry = (country: string) => this.postWithGUID<StateList>("GetStatesByCountry", { Country: country });

  getStateList = () => this.getWithGUID<StateList>("GetStates");

  validateAccessCode = (accessCode: string) =>
    this.postWithGUID<AccessCodeResult>("ValidateAccessCode", { ProvisionalID: accessCode });

  validateEmail = (email = RegistrationStore.email) =>
    this.postWithGUID<EmailCheckResult>("ValidateIfEmailExist", { Email: email });

  /** `HasError` true means that the address is free for this partner. */
  validateEmailWithPartner = () => {
    const { email, partnerId } = RegistrationStore;
    return this.postWithGUID<{ HasError: boolean }>("ValidateEmailByPartner", { Email: email, partnerID: partnerId });
  };

  /** Without an access code ("") the generic documents. */
  getTermsAndConditions = (accessCode: string) =>
    this.postWithGUID<LegalDocuments>("GetTermsConditions", { ProvisionalId: accessCode });

  getPellmontTermsAndConditions = () =>
    this.postWithGUID<LegalDocuments>("GetTermsConditions", { ProvisionalId: "", EnrollmentType: "SSO" });

  getPartnerInfo = () => {
    const body = { ProvisionalId: RegistrationStore.accessCode };
    return this.postWithGUID<{ IsPartnerApprovedCaptureSMSNumber: boolean }>("enroll/GetPartnerInfo", body);
  };

  getDefaultBillingForProvisionalId = () =>
    this.postWithGUID<DefaultBilling>("GetDefaultBillingInfo", { ProvisionalId: RegistrationStore.accessCode });

  getPellmontBankSSODetails = () => this.getWithGUID<PartnerSSODetails>("enroll/GetEncryptedPellmontBankSSODetails");

  /** `subrPk` comes from `validateOTP`. */
  resetPassword = (newPassword: string, subrPk: string) =>
    this.postOnce<Outcome>("ResetPassword", { newPassword, SubrPK: subrPk });

  validateOTP = (email: string, code: string) => {
    const body = { Email: email.trim(), PasswordResetCode: code };
    return this.post<Outcome & { SUBR_PK: string }>("ValidatePasswordResetCode", body);
  };

  generateOTP = (email: string) => this.post<Outcome>("GeneratePasswordResetCode", { Email: email.trim() });

  validateDomainName = (domain: string) => {
    type Answer = { IsSuccess: boolean; IsDomainBlackListed: boolean; ErrorMessage: string | null };
    return this.post<Answer>("IsDomainBlackListed", { domainName: domain.trim() });
  };

  validateSSOTermsAndCondition = (body: SSOValidationRequest) =>
    this.post<{ IsSuccess: boolean; IsTnCAccepted: boolean }>("ValidateSSOTokenWithTnC", body);

  /** Nobody waits for it, and a refusal is recorded already. */
  saveCampaignData = (campaignData: CampaignData) => {
    this.post("SaveCampaignData", campaignData).catch(() => {});
  };

  private async getWithGUID<Answer>(route: string) {
    return this.get<Answer>(await this.routeWithGUID(route));
  }

  private async postWithGUID<Answer>(route: string, body: object) {
    return this.post<Answer>(await this.routeWithGUID(route), body);
  }
}

export const RegisterApi = new Client(() => {
  const { BaseUrl, RegistrationService } = ConfigService.get().Api;
  return BaseUrl + RegistrationService;
});
