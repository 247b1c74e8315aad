/** Records of the account service, in its own spelling, and what readers see before they have arrived. */

export interface UserServiceDTO {
  serviceId: number;
  /** One of `ivxServiceIds` or `bwdServiceIds`. */
  serviceCode: string;
  active: boolean;
  displayName: string;
  partnerPaid: boolean;
  serviceName: string;
  availableForPurchase: boolean;
  serviceCategory: string;
  lastScanDate: string;
  lastUpdateDate: string;
  productDescription: string;
  sortOrder: string;
  serviceFeatures: { key: string; value: boolean }[];
  displayText: { text: string; url: string };
}

export interface UserServices {
  userServiceDTO: UserServiceDTO[];
  packageModel: boolean;
  isHTGAddOnAvailable: boolean;
  hasVpn: boolean;
  isMobileScanActive: boolean;
  isBusinessUser: boolean;
  /** The provider is one of `AppConstants.Dashboard`, the status one of `AppConstants.CreditLinking`. */
  businessProfileStatus: { provider: string; status: string }[];
  isBCMMonitored: { provider: string; value: boolean }[];
  HasError: boolean;
  Errors: string[];
  Error: string;
}

export const defaultUserServices: UserServices = {
  userServiceDTO: [
    {
      serviceId: 0,
      serviceCode: "",
      displayName: "",
      partnerPaid: false,
      active: false,
      serviceName: "",
      availableForPurchase: false,
      serviceCategory: "",
      lastScanDate: "",
      lastUpdateDate: "",
      productDescription: "",
      sortOrder: "",
      serviceFeatures: [{ key: "", value: false }],
      displayText: { text: "", url: "" },
    },
  ],
  packageModel: false,
  isHTGAddOnAvailable: false,
  hasVpn: false,
  isMobileScanActive: false,
  isBusinessUser: false,
  businessProfileStatus: [],
  isBCMMonitored: [],
  HasError: false,
  Errors: [],
  Error: "",
};

export const defaultAccountInformation = {
  hasError: false,
  errorMessage: "",
  isSuccess: true,
  _unifiedAccountInfo: {
    generationSuffix: "",
    address1: "",
    address2: "",
    city: "",
    state: "",
    zipCode: "",
    phone: "",
    email: "",
    memberShipNumber: "",
    bwdUserId: "",
    /** "MM/DD/YYYY" */
    accountCreationDate: "",
    country: "",
    personalSMS: "",
    isSSOUser: false,
    caseId: "",
    _personalAccountInformation: {
      firstName: "",
      lastName: "",
      middleInitial: "",
      primaryEmail: "",
      primaryPhone: "",
    },
    _twoFactorAuthentication: { twoFactorAuth: false, primaryEmail: "", mfaSMSNumber: "", mfaVoiceCallNumber: "" },
    _familyProtection: { _familyProtectionChildrens: [] as unknown[] },
    /** True means opted out. */
    _contactPreference: {
      alertNotification: false,
      idCrimeAndBreachNews: false,
      appPushNotification: false,
      textSMSNotification: false,
      email: "",
      smsNumber: "",
    },
    _passwordSecurity: { lastPasswordChangeDate: "" },
    _businessInformation: { businessName: "", fax: "", ein: "", numberOfEmployees: "" },
    /** One of `AppConstants.language`. */
    _languagePreference: { id: 0, name: "", code: "", displayName: "", description: "" },
  },
};

export type AccountInformation = typeof defaultAccountInformation;
export type UnifiedAccountInfo = AccountInformation["_unifiedAccountInfo"];
export type ContactPreference = UnifiedAccountInfo["_contactPreference"];
export type LanguagePreference = UnifiedAccountInfo["_languagePreference"];

const defaultSwitches = {
  showVPN: false,
  showHTG: false,
  showHandsetThreatBoard: false,
  showEmployees: false,
  useMobileApp: false,
  showSecurityAssessment: false,
  showEducationCenter: false,
};

const defaultGroups = {
  credit: {
    showCredit: false,
    showCreditScore: false,
    showCreditReport: false,
    showCreditScoreTracker: false,
    showCreditLock: false,
    showCreditFreeze: false,
    isVQ: false,
    isCanada: false,
    isDailyRefreshCreditActive: false,
    showOneTimeCredit: false,
    showWYNTK: false,
    hasCreditCombinationServiceForCreditScore: false,
    hasCreditCombinationServiceForCreditReport: false,
    isOneTimeScore: false,
    isOneTimeOnlyReport: false,
    showCreditSafe: false,
    showDNB: false,
    showCreditSelect: false,
    isThreeBureauCreditServiceActiveForScore: false,
    isThreeBureauCreditServiceActiveForReport: false,
    isDailyRefreshCreditServiceActiveForScore: false,
  },
  alert: { showAlert: false, showCases: false },
  vault: {
    showVault: false,
    showPassword: false,
    showLostWallet: false,
    showDocuments: false,
    showImages: false,
    monitoring: {
      showMonitoring: false,
      showPersonalInfo: false,
      showFullName: false,
      showDOB: false,
      showSSN: false,
      showNationalId: false,
      showAddress: false,
      showEmail: false,
      showPhone: false,
      showAdditionalPhoneNumber: false,
      showAdditionalInformation: false,
      showDriversLicense: false,
      showPassport: false,
      showMedical: false,
      showMotherMaidenName: false,
      showCreditDebitCard: false,
      showBankAccount: false,
      showIBankAccount: false,
      showSocialMedia: false,
      showCreditBureauInformation: false,
    },
  },
  breach: { showExposureRadar: false, isExposureLensServiceActive: false, showExposureRadarFAQ: false },
  support: { showSupport: true, showIncidentResponse: false, showBreachSupport: false, showCyberClaimSupport: false },
  financial: { showMX: false },
};

/** What the subscriber's services show. An answer is kept as it came, so whole groups may be missing. */
export type ServiceSections = typeof defaultSwitches & Partial<typeof defaultGroups>;
export type MonitoringSection = (typeof defaultGroups)["vault"]["monitoring"];

export const defaultServiceSections = { ...defaultSwitches, ...defaultGroups };

export interface PartnerDetails {
  partnerId: number;
  partnerName: string;
  restorationPhoneNumber: string;
  restorationEmail: string;
  smsPhoneNumber: string;
  /** "true" or "false", in any letter case. */
  hasInternationalization: string;
  hasCorvaneBrand: boolean;
  isAllowChangePassword: boolean;
  /** The logo of `brandingOption` replaces the two addresses below. */
  useRetailerLogo: boolean;
  brandingOption?: BrandingOption;
  mobileLogoImageURL: string;
  imageURLLarge: string;
  /** HTML texts by type: "TermsAndConditions", "PrivacyPolicy". */
  legalDocuments: { type: string; value: string }[];
  termsOfUseLegalDocumentLabel: string;
  termsOfUseLegalDocumentLink: string;
  privacyPolicyLegalDocumentLabel: string;
  privacyPolicyLegalDocumentLink: string;
  trustCenterLegalDocumentLink: string;
  doNotSellMyInformationLabel: string;
}

export interface BrandingOption {
  /** An address, or the folder of `imageName`. */
  imagePath: string;
  imageName: string;
  associationText: string;
  secondaryText: string;
}

/** The partner's logo, worked out once after a sign-in. */
export interface RetailerBrandingData {
  /** Nothing was worked out yet. */
  isFirstCall: boolean;
  isDarkImageExist: boolean;
  lightImageUrl: string;
  darkImageUrl: string;
  useRetailerLogo: boolean;
  associationText?: string;
  secondaryText?: string;
}

/** What led to the installation, as Android tells it. */
export interface AndroidCampaignData {
  IronvaleId: string;
  CampaignName?: string;
  Content?: string;
  Source?: string;
  Medium?: string;
  Term?: string;
  Gclid?: string;
  AppGuid: string;
}

/** What led to the installation, as iOS tells it. */
export interface IosCampaignData {
  ProviderToken: string;
  CampaignToken: string;
  MediaToken: string;
  IronvaleId: string;
  Source: string;
  AppGuid: string;
}

export type CampaignData = AndroidCampaignData | IosCampaignData;

/** A step of the get-started list. */
export interface GetStartedFlow {
  flowId: number;
  flowStepId: number;
  /** One of `AppConstants.GetStartedFlows`. */
  flowName: string;
  flowDescription: string;
  flowStepName: string;
  flowStepStatus: string;
}

/** A member who accepted that the phone scan needs the location. */
export interface PermissionDisclosureEntry {
  memberId: string;
  permissionDisclosureAccepted: boolean;
}
