/*
 * Gathers the fixed words, codes, numbers and option lists that features compare with, send or
 * display. Most are plain literals. Those that depend on the build, such as addresses, phone
 * numbers and the cipher settings, are getters that read buildSettings at each access, so none of
 * these settings is copied while the module loads. The literals are shared by spelling: a word
 * changed here no longer matches the same word in stored data or in an answer of the back end.
 */
import { buildSettings, isDevelopmentBuild } from "@/platform/buildSettings";
import { Colors } from "@/tables/Colors";

/**
 * The bands are written once and serve two lists: numberOfEmployeeOptions holds them bare, and
 * numberOfEmployeeTextOptions is mapped from them, so "1-99" also appears as "1-99 Employees". The
 * map keeps the order, so one position means the same band in both lists, and a band added here
 * reaches both.
 */
const numberOfEmployeeOptions = ["1-99", "100-249", "250-499", "500-999"];
/**
 * In calendar order from index 0, so a month's number is its index plus one: December is 11 + 1 =
 * 12. The names are fixed English text and don't follow the chosen language.
 */
const monthOptions = [
  "January",
  "February",
  "March",
  "April",
  "May",
  "June",
  "July",
  "August",
  "September",
  "October",
  "November",
  "December",
];
/**
 * These paint the gauge at the end of the object. Its three arcs measure 1.1, 4 and 4.9, which add
 * up to 10, and each list of three colours has one for each arc. The better the result, the more
 * arcs keep their colour: three for most protected, two for slightly, one for least and none for
 * empty, with gray600 for the rest. The pointer lists have five places, all transparent but for
 * white at index 1, 2 or 3. Another arc would need another colour in each of the three-colour
 * lists.
 */
const { lightModeBlue, lightModeOrange, lightModeRed, gray600, white, transparent } = Colors;

/** Fixed values that many features share. Most are codes of the back end, in its own spelling. */
export const AppConstants = {
  Theme: { Light: "light", Dark: "dark" } as const,
  Platform: { android: "android", iOS: "ios" },
  Alerts: {
    StatusToSave: {
      new: "NEW",
      goodAlert: "GOOD_ALERT",
      goodAlertMine: "GOOD_ALERT_MINE",
      viewed: "VIEWED",
      archived: "ARCHIVED",
      openCase: "OPENCASE",
      resolvedCase: "RESOLVEDCASE",
      notMineResolved: "NOT_MINE_RESOLVED",
      notMine: "NOT_MINE",
      mine: "MINE",
      read: "READ",
      opened: "OPENED",
      resolved: "RESOLVED",
    },
    ServiceType: {
      credit: "CRDALRT",
      sexOff: "SEXOFF",
      sexOffFamilyDog: "SEXOFF-FWD",
      bwdSexOff: "SexOffenderMonitoring",
      onebcrscr: "1BCRSCR",
      ews: "EWS",
      advancedFraudMonitoring: "AdvancedFraudMonitoring",
      bwdAdvancedFraudMonitoring: "advanced-fraud-monitoring",
      bwd3BCreditMonitoring: "three-bureau-credit-monitoring",
      bwdCourtRecordsMonitoring: "CourtRecordsMonitoring",
      bwdSmartSSNTracker: "SmartSSNTracker",
      bwdPaydayLoanMonitoring: "PayDayLoanMonitoring",
      bwdCriminalRecordsMonitoring: "criminal-records-monitoring",
      bwdSSNTrace: "ssn-trace",
      bwdShortTermLoan: "short-term-loan",
      creditLocked: "PullAttemptWhileLocked",
      creditFrozen: "PullAttemptWhileFrozen",
      creditActivityAlert: "CreditActivityAlert",
      businessCreditReport: "BIZCRDRPRT",
      businessCreditReportDB: "BIZCRDRPT_DB",
      mxAlertServiceType: "SVC-FTM-MX",
      coaServiceType: "SVC-COAMON",
      pubServiceType: "SVC-PUBMON",
    },
    Type: { negativeData: "Negative data", dfa: "DFA", dfc: "DFC" },
    Key: { newValue: "New Value", previousValue: "Previous Value" },
  },
  Credit: {
    vqVantageScore: "VQCVantageScore3",
    StatusCode: { success: "200" },
    ScoreType: { vantagePlusThree: "VANTAGE+3" },
    ApiEndpoint: {
      getCreditScoreData: "corvane:api/credit-monitoring/getCreditScoreData",
      refreshVQCreditReport: "corvane:api/credit-monitoring/refreshVQCreditReport",
    },
    Status: {
      success: "SUCCESS",
      pending: "PENDING",
      locked: "locked",
      lockedNotEnoughInfo: "locked-not-enough-info",
      noQuestion: "no-question",
      lockedForNoQuestion: "locked-for-no-question",
      notAuthenticated: "not authenticated",
      authenticated: "AUTHENTICATED",
      required: "REQUIRED",
      lastFourSSNFailed: "LAST4SSN_FAILED",
      vqThinError: "vq-thin-error",
      vqDown: "vq-down",
      inProgress: "in progress",
    },
    BureauName: {
      singleBureauScore: "single-bureau-score",
      singleBureauScoreSimulator: "single-bureau-score-simulator",
      threeBureauScore: "three-bureau-score",
      threeBureauScoreSimulator: "three-bureau-score-simulator",
      singleBureauReport: "single-bureau-report",
      threeBureauReport: "three-bureau-report",
      singleBureauScoreMonitoring: "single-bureau-score-monitoring",
      threeBureauScoreMonitoring: "three-bureau-score-monitoring",
      orderCreditReport: "order-credit-report",
    },
    BureauOption: {
      veltrumCreditScore: "VeltrumCreditScore",
      threeBureauCreditScore: "ThreeBureauCreditScore",
      veltrumCreditReport: "VeltrumCreditReport",
      threeBureauCreditReport: "ThreeBureauCreditReport",
      creditScoreMonitoring: "CreditScoreMonitoring",
      orderCreditReport: "OrderCreditReport",
    },
  },
  CreditLock: {
    Status: {
      locked: "LOCKED",
      unLocked: "UN_LOCKED",
      freeze: "FREEZE",
      noLockOrFreeze: "NO_LOCK_OR_FREEZE",
      /** Never sent: the lock page's own word for a load that failed. */
      creditLockSystemFailure: "system-failure-from-VQ-side",
    },
  },
  CreditLinking: { Active: "ACTIVE", Submitted: "SUBMITTED", New: "NEW" },
  Dashboard: { creditSafe: "CREDITSAFE", dnb: "DUNBRADSTREET" },
  breachStatus: {
    archive: "ARCHIVE",
    openCase: "OPEN-CASE",
    openCaseResolved: "OPEN-CASE-RESOLVED",
    reOpenCase: "RE-OPEN-CASE",
  },
  SubscriptionType: { monthly: "MONTHLY" },
  ContractStatus: { complete: "CHANGE_COMPLETE", cancel: "CANCELLATION_PAYMENT_CHANGE_PENDING" },
  UpgradeDowngradeType: {
    cancelChangeType: "CANCEL",
    changeChangeType: "CHANGE",
    purchaseChangeType: "PURCHASE",
    partnerCancelType: "PARTNERCANCEL",
    partnerCancelPurchaseType: "PARTNERCANCELPURCHASE",
  },
  EnrollmentType: { provisional: "PROVISIONAL", walkup: "WALKUP", bwdBreach: "BWDBREACH" },
  BreachCodeType: { bwd: "BWD", ivx: "IVX" },
  SubscriberType: { business: "BUSINESS", consumer: "CONSUMER" },
  AppSource: { iOS: "iOS" },
  MobileEvents: {
    loggedIn: "MOB_LOGGED_IN",
    ssoLoggedIn: "SSO_LOGIN_SUCCESS",
    auth0LoggedIn: "AUTH0_LOGIN_SUCCESS",
    biometricLoggedIn: "BIOMETRIC_LOGIN_SUCCESS",
    contractReviewed: "ZIZ_CONTRACT_CHANGE_REVIEWED",
  },
  GetStartedFlows: {
    createYourProfile: "CREATE-YOUR-PROFILE",
    navigateToDashboard: "NAVIGATING-YOUR-DASHBOARD",
    downloadApp: "DOWNLOAD-OUR-MOBILE-APP",
    addFamilyMember: "ADD-FAMILY-MEMBER",
    addFinancialAccounts: "ADD-YOUR-FINANCIAL-ACCOUNTS",
    addSocialMediaAccounts: "ADD-YOUR-SOCIAL-MEDIA-ACCOUNTS",
    addAdditionalInfo: "ADD-YOUR-ADDITIONAL-INFORMATION",
    reviewCreditScore: "REVIEW-YOUR-CREDIT-SCORE",
    reviewCreditReport: "REVIEW-YOUR-CREDIT-REPORT",
    checkPasswordManager: "CHECK-OUT-YOUR-PASSWORD-MANAGER",
    lostWalletAssistance: "LOST-WALLET-ASSISTANCE",
    additionalResources: "DISCOVER-ADDITIONAL-RESOURCES",
    businessProfileStatus: "BUSINESS-PROFILE-STATUS",
    addAdditionalBusinessInfo: "ADD-YOUR-ADDITIONAL-BUSINESS-INFORMATION",
    securityAssessment: "TAKE-YOUR-SECURITY-ASSESSMENT",
    completedStatus: "COMPLETED",
  },
  VaultIndex: { monitoringIndex: 0, passwordIndex: 1, lostWalletIndex: 2 },
  Validation: { Phone: { Others: { minLength: 7, maxLength: 15 } }, Search: { minLength: 2 } },
  employeeAction: {
    enrolled: "Enrolled",
    pending: "Pending",
    active: "Active",
    registered: "Registered",
    incomplete: "Incomplete",
    cancelled: "Cancelled",
  },
  employeeUpdateAction: { reactivate: "REACTIVATE", cancel: "CANCEL", resendInvite: "RESEND-INVITE" },
  handsetThreatBoard: { fieldType: { month: "Month", year: "Year" }, monthOptions },
  language: {
    english: { id: 1, code: "EN", displayName: "English" },
    french: { id: 2, code: "FR", displayName: "French" },
  },
  languageOptions: [
    { label: "English", value: "1" },
    { label: "French", value: "2" },
  ],
  availableLanguageOptions: [
    { label: "English", value: "1" },
    { label: "Français", value: "2" },
  ],
  numberOfEmployeeOptions,
  numberOfEmployeeTextOptions: numberOfEmployeeOptions.map((band) => `${band} Employees`),
  cardType: {
    visa: "Visa",
    masterCard: "Mastercard",
    discover: "Discover",
    americanExpress: "American Express",
    /** The same card in billing requests and stored records. */
    amex: "AMEX",
  },
  transactions: {
    globalMonitorName: "Global",
    alertPrefOff: "Off",
    alertPrefOn: "On",
    alertPref1Value: "1",
    alertPref0Value: "0",
    debitType: "debit",
    mxStatusCode: "Activated",
    mxAddAccountStatus: "connected",
    mxRedirectScheme: {
      myCorvane: "com.corvane.prod.mx",
      myCorvaneStage: "com.corvane.stage.mx",
      bwd: "com.bwd.prod.mx",
      bwdStage: "com.bwd.stage.mx",
    },
  },
  browsers: { safari: "safari", chrome: "chrome" },
  biometry: { faceId: "Face ID" },
  monitoredTabErrorField: { card: "Card", iBan: "IBAN" },
  crashReportError: { ssoFlow: { tncFailed: "SSO TNC Failed", authFailed: "SSO Auth Failed" } },

  appDetails: {
    appName: {
      myCorvane: "MyCorvane",
      bwd: "Brightward",
      corvaneBusiness: "Corvane Business Suite",
      businessNameToCompare: "CorvaneBusiness",
    },
    forceUpdate: {
      corvane: "Corvane",
      bwd: "Bwd",
      business: "CorvaneBusiness",
      iosOSName: "IOS",
      androidOSName: "ANDROID",
      checkAccessCode: "HIDE_FEATURE_CODE",
      getMobileAppVersionFailed: "GetMobileAppVersionFailed",
      offlineModeEnabled: "OFFLINE_MODE_ENABLED",
    },
  },
  partnerID: {
    pellmontBankPartnerId: 428,
    rvkPartnerId: 474,
    bwdPartnerId: 536,
    qrelPartnerId: 538,
    pelonixPartnerId: 540,
    nimbleGuardPartnerId: 544,
    ciphermoorPartnerId: 2569,
    zelPartnerId: 2610,
    tolvarPartnerID: 2611,
    summitKeyPartnerId: 2629,
  },
  Larkhaven: {
    authType: "SSO",
    responseErrorSubStr: "Invalid URI",
    authScope: "openid profile email address phone",
    authBrand: "corvane",
  },
  Encryption: {
    // Read from the settings at each use, so code that keeps a copy won't see a later change. key
    // and iv belong together: both ends of an exchange need the same two values, so a change of
    // either setting has to be matched at the other end.
    get key() {
      return buildSettings.PARTNER_CIPHER_KEY;
    },
    get iv() {
      return buildSettings.PARTNER_CIPHER_IV;
    },
  },
  Contact: {
    // Shares SUPPORT_PHONE with support.defaultPhoneNumber, so one setting changes both and they
    // can't differ within a build.
    get partnerPhone() {
      return buildSettings.SUPPORT_PHONE;
    },
  },
  support: {
    get defaultPhoneNumber() {
      return buildSettings.SUPPORT_PHONE;
    },
    defaultCountryCode: "+1",
    get feedbackLink() {
      return buildSettings.FEEDBACK_SURVEY;
    },
  },
  // A new object is built at each read, so two reads are never identical by reference. As a
  // dependency of a React hook it would count as changed at each drawing; one of its strings works
  // there, since equal strings compare as equal.
  get legalUrls() {
    // Each site is put directly before a path that starts with a slash, so the settings must come
    // without one at the end: otherwise the address would contain two in a row. An unset setting
    // would be written out as the word undefined, because a template literal turns it into text.
    const { SERVICE_SITE, PRIVACY_FORMS_SITE, NIMBLE_GUARD_SITE } = buildSettings;
    return {
      trustCenter: `${SERVICE_SITE}/trust-center/`,
      corvaneTerms: `${SERVICE_SITE}/terms-of-use/`,
      privacyPolicy: `${SERVICE_SITE}/privacy-policy/`,
      privacyPolicyPersonalInfo: `${SERVICE_SITE}/privacy-policy#notice-at-collection`,
      yourPrivacyChoice: `${PRIVACY_FORMS_SITE}/opt-out-request-form`,
      deletePersonalDataRequest: `${PRIVACY_FORMS_SITE}/deletion-request-form/`,
      nimbleGuardTerms: `${NIMBLE_GUARD_SITE}/pages/terms-of-service`,
      nimbleGuardsPrivacyNotice: `${NIMBLE_GUARD_SITE}/pages/privacy-notice`,
    };
  },
  /** Addresses of news feeds. A build is given its own environment's site, so both names lead there. */
  get EducationCategory() {
    // The category goes into the query as it is, without encoding, so it has to be a name that
    // needs none, like the hyphenated ones used here. feed("business-resources") ends in
    // category_name=business-resources&content_type=blogs.
    const feed = (category: string) =>
      `${buildSettings.NEWS_SITE}/resources/feed?category_name=${category}&content_type=blogs`;
    const feeds = {
      personal: feed("personal-resources"),
      scamNews: feed("breach-scam-resources"),
      business: feed("business-resources"),
    };
    return { prod: feeds, qaStage: feeds };
  },
  // Six settings cover three apps on two platforms. Each is passed on unchanged, with no fallback
  // from one store to another, so a setting that is left out gives undefined under its name.
  get storeUrl() {
    return {
      myCorvaneAndroid: buildSettings.STORE_MYCORVANE_ANDROID,
      myCorvaneIOS: buildSettings.STORE_MYCORVANE_IOS,
      bwdAndroid: buildSettings.STORE_BWD_ANDROID,
      bwdIOS: buildSettings.STORE_BWD_IOS,
      businessAndroid: buildSettings.STORE_BUSINESS_ANDROID,
      businessIOS: buildSettings.STORE_BUSINESS_IOS,
    };
  },
  get securityTools() {
    const { LOCAL_BACK_END, PARTNER_PORTAL, RISK_SUITE_SITE } = buildSettings;
    // Gives the plain http address of LOCAL_BACK_END, but just in a development build that has it
    // set. Otherwise the chain stops at its first falsy value, which can be false, undefined or an
    // empty text. That is why the links choose with || and not with ??: a false would pass through
    // ?? and the address would begin with the word false.
    const standIn = isDevelopmentBuild && LOCAL_BACK_END && `http://${LOCAL_BACK_END}`;
    // Common start of the two PDF addresses. A local back end has to serve them under the same
    // path as the portal, since just the part in front is exchanged.
    const kit = `${standIn || PARTNER_PORTAL}/Partner/_Default/SB_Documentation/Breach_Readiness_Kit`;
    // With a local back end all three links go to that one host; otherwise the PDFs come from
    // PARTNER_PORTAL and ironvalePartner from RISK_SUITE_SITE.
    const links = {
      fiveCommonBreachPlan: `${kit}/Five_Common_Breach_Plans.pdf`,
      rapidResponse: `${kit}/Rapid_Response.pdf`,
      ironvalePartner: `${standIn || RISK_SUITE_SITE}/business-risk-suite/`,
    };
    // Prod and Stage hold the same object, so a change through one shows in the other. The two
    // rating tables share their five keys, which ties a word to its stars: "below standard"
    // belongs to belowStandard and so to 3, "at risk" to atRisk and so to 1. A rating added to one
    // table needs its counterpart in the other.
    return {
      Prod: links,
      Stage: links,
      ratingStarCount: { aboveStandard: 5, industryStandard: 4, belowStandard: 3, initial: 2, atRisk: 1 },
      assessmentReviewRating: {
        atRisk: "at risk",
        initial: "initial",
        belowStandard: "below standard",
        industryStandard: "industry standard",
        aboveStandard: "above standard",
      },
    };
  },
  forgotPassword: {
    // The address follows its setting at each access, while the error text beside it is fixed.
    get goIronvale() {
      return `${buildSettings.FORMER_BRAND_SITE}/app/forgot-password`;
    },
    verificationCodeError: "Verification code is invalid or has expired.",
  },
  /** How far a text may grow with the phone's font size. */
  maxFontSizeMultiplier: {
    smaller: 1.1,
    small: 1.2,
    medium: 1.3,
    large: 1.5,
    larger: 2,
  },

  /** Arcs of the safety-score gauge, in drawing order. */
  exposureRadarGraphRanges: { mostProtected: 1.1, slightlyProtected: 4, leastProtected: 4.9 },
  exposureRadarMostProtectedGraphColors: [lightModeBlue, lightModeOrange, lightModeRed] as const,
  exposureRadarSlightlyProtectedGraphColors: [gray600, lightModeOrange, lightModeRed] as const,
  exposureRadarLeastProtectedGraphColors: [gray600, gray600, lightModeRed] as const,
  exposureRadarEmptyGraphColors: [gray600, gray600, gray600] as const,
  exposureRadarMostProtectedGraphColorsForPointer: [transparent, white, transparent, transparent, transparent],
  exposureRadarSlightlyProtectedGraphColorsForPointer: [transparent, transparent, white, transparent, transparent],
  exposureRadarLeastProtectedGraphColorsForPointer: [transparent, transparent, transparent, white, transparent],
};
