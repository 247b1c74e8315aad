import { observable } from "mobx";
import { AppConstants } from "@/config/AppConstants";
import { clearAll, PersistedValue } from "./PersistedValue";

/** What a person enters while signing up. Sign-in keeps the typed e-mail and password here too. */
class PersonalData {
  firstName = "";
  middleName = "";
  lastName = "";
  email = "";
  businessName = "";
  companyDomainName = "";
  numberOfEmployees = "";
  dob = "";
  country = "";
  /** Taken as soon as a country is picked, `country` when the step is submitted. */
  countrySelected = "";
  countryCallingCode = AppConstants.support.defaultCountryCode;
  mobileNumber = "";
  smsNumber = "";

  street = "";
  address1 = "";
  address2 = "";
  city = "";
  state = "";
  zipCode = "";
  stateArray: string[] = [];

  billingAddress1 = "";
  billingAddress2 = "";
  billingCity = "";
  billingState = "";
  billingPostal = "";

  paymentType = "";
  billingFirstLastName = "";
  bankName = "";
  routingNumber = "";
  accountNumber = "";
  accountType = "";

  /** Whole, or its last four digits. */
  ssn = "";
  showSIN = false;
  password = "";
  securityQuestions: { question: string; answer: string }[] = [];
  mfaSmsNumber = "";
  mfaVoiceCallNumber = "";

  ironvaleId = "";
  subrPk = "";

  /** What stands in the fields of each step, checked or not: a step that is opened again shows it. */
  drafts = new Map<string, string[]>();
}

/** What the sign-up steps learn, one after another. Logout leaves it alone. */
class Store extends PersonalData {
  /** The provisional id that the registration service gave for the code. */
  accessCode = "";
  /** One of `AppConstants.BreachCodeType`. */
  BreachCodeType = "";
  BWDUserID = "";
  BWDOfferID = "";
  BWDOrderID = "";
  bwdOfferName = "";
  /** JSON: the services of the second brand's offer. */
  lookUpData = "";
  enrollmentType = "";
  subscriberType = "";

  packageCode = "";
  packageName = "";
  packageId = 0;
  packagePrice: number | string = 0;
  totalCost: number | string = "";
  subscriptionType = "";
  SMBLicenseLimit = "";
  isPaymentIncluded = false;
  partnerId = -1;
  retailerId = "";
  partnerPhone = "";
  isSupportInternational = false;
  isCorvaneBrand = false;
  isBrightwardBrand = false;
  isLarkhavenBrand = false;
  isSSNRequired = false;
  displayLast4SSN = false;
  displayFullSSN = false;
  displayDOB = false;
  displayNoOfEmployees = false;
  displayCompanyDomainName = false;

  /** What the access code buys. A half-finished sign-up that is resumed brings a plan of its own. */
  private offeredPlan = this.currentPlan();

  getTextAlerts = false;
  isMFAVerified = false;

  isSSOFlowInitiated = false;
  isExternalSSOFlowInitiated = false;
  /** On iOS, the browser that last completed a partner's sign-on: one of `AppConstants.browsers`. */
  readonly defaultBrowser = new PersistedValue("defaultBrowser", "");
  /** Only its changes count: the app is back from the browser. */
  readonly appAuth = observable({ showAuthentication: false });

  /** The second brand's sign-up in progress: the same code entered again goes on from here. */
  readonly bwdAccessCode = new PersistedValue("bwdAccessCode", "");
  readonly bwdFirstName = new PersistedValue("bwdFirstName", "");
  readonly bwdLastName = new PersistedValue("bwdLastName", "");
  readonly bwdEmail = new PersistedValue("bwdEmail", "");
  readonly bwdProvisionalID = new PersistedValue("bwdProvisionalID", "");
  readonly bwdUserID = new PersistedValue("bwdUserID", "");
  readonly bwdOfferID = new PersistedValue("bwdOfferID", "");
  readonly bwdOrderID = new PersistedValue("bwdOrderID", "");
  readonly bwdLookUpData = new PersistedValue("bwdlookUpData", "");

  /** Makes room for another access code. */
  clear() {
    this.accessCode = "";
    this.country = "";
    this.countrySelected = "";
    this.paymentType = "";
    this.SMBLicenseLimit = "";
    this.isPaymentIncluded = false;
    this.isSSNRequired = false;
    this.isSupportInternational = false;
    this.isCorvaneBrand = false;
    this.displayNoOfEmployees = false;
    this.displayCompanyDomainName = false;
  }

  /** Keeps one person's data out of another's sign-up. */
  clearPersonalData() {
    Object.assign(this, new PersonalData());
  }

  clearPartnerPhone() {
    this.partnerPhone = "";
  }

  clearBwdSignUp() {
    return clearAll(
      this.bwdAccessCode,
      this.bwdFirstName,
      this.bwdLastName,
      this.bwdEmail,
      this.bwdProvisionalID,
      this.bwdUserID,
      this.bwdOfferID,
      this.bwdOrderID,
      this.bwdLookUpData,
    );
  }

  keepOfferedPlan() {
    this.offeredPlan = this.currentPlan();
  }

  /** Leaves nothing of a half-finished sign-up that was resumed for another address. */
  returnToOfferedPlan() {
    Object.assign(this, this.offeredPlan, { ironvaleId: "", subrPk: "", packageName: "" });
  }

  private currentPlan() {
    const { packageCode, packagePrice, totalCost, isSSNRequired } = this;
    return { packageCode, packagePrice, totalCost, isSSNRequired };
  }
}

export const RegistrationStore = new Store();
