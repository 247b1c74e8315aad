import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RegistrationStore } from "@/stores/RegistrationStore";

/** With the calling code in front, unless the number holds it. No number, no code. */
function phoneWithCallingCode() {
  const { mobileNumber, countryCallingCode } = RegistrationStore;
  if (mobileNumber === "" || mobileNumber.includes(countryCallingCode)) return mobileNumber;
  return countryCallingCode + mobileNumber;
}

/** The body that creates an account. Spelling and order of the keys are the server's. */
export function createUserForCompleteRegistration() {
  const sent = RegistrationStore;
  const isBwd = sent.BreachCodeType === AppConstants.BreachCodeType.bwd;
  const fullSSN = sent.displayFullSSN ? sent.ssn : "";
  return {
    BWDUserID: isBwd ? sent.BWDUserID : null,
    isIronvaleFlow: !isBwd,
    UserType: "ziz",
    PartnerID: `${sent.partnerId}`,
    bwdDetails: {
      monitorPrimaryEmail: isBwd ? "True" : "False",
      BWDOrderId: isBwd ? sent.BWDOrderID || "" : null,
      BWDOfferId: isBwd ? sent.BWDOfferID : null,
      TosCheck: isBwd ? true : null,
    },
    NotificationPreference: {
      TextAlerts: sent.getTextAlerts,
      EmailIdentityNotification: false,
      PushNotification: false,
      EmailNotification: false,
    },
    SubscriberInfo: {
      FirstName: sent.firstName,
      MiddleInitial: sent.middleName,
      LastName: sent.lastName,
      Email: sent.email,
      DateOfBirth: sent.displayDOB ? sent.dob : "",
      SSN: fullSSN,
      ChekcSSN: fullSSN,
      SSN4Digits: sent.isSSNRequired && !sent.displayFullSSN ? sent.ssn : null,
      Address1: sent.address1,
      Address2: sent.address2,
      City: sent.city,
      State: sent.state,
      Zip: sent.zipCode,
      Country: sent.country || MessageConstants.Common.countryUS,
      Phone: phoneWithCallingCode(),
      SMSNumber: sent.smsNumber,
      Password: sent.password,
      MfaSmsNumber: sent.mfaSmsNumber,
      MfaVoiceCallNumber: sent.mfaVoiceCallNumber,
      PartnerID: sent.partnerId,
      BusinessName: sent.businessName,
      BusinessEmailDomainName: sent.companyDomainName,
      NoOfEmployees: sent.numberOfEmployees,
    },
    EnrollmentDetails: {
      IronvaleId: sent.ironvaleId,
      SubrPk: sent.subrPk,
      ProvisionalId: sent.accessCode,
      SubscriberType: sent.subscriberType,
      EnrollmentType: sent.enrollmentType,
      PaymentType: sent.paymentType,
    },
    PackageOfferDetails: {
      PackageCode: isBwd ? "" : sent.packageCode,
      OfferCode: "",
      ProgramSegment: "",
      GroupID: "",
      packagePrice: isBwd ? 0 : sent.packagePrice,
      SMBLicenseLimit: sent.SMBLicenseLimit,
    },
    SecurityQuestionAnswer: sent.securityQuestions,
  };
}

/** The same with the bank account that pays. */
export function createUserWithPayment() {
  const sent = RegistrationStore;
  const chosen = (selection: string) => ({ options: null, selection, readOnly: true });
  return {
    ...createUserForCompleteRegistration(),
    BillingInformation: {
      BillingAddress: {
        Address1: sent.billingAddress1,
        Address2: sent.billingAddress2,
        City: sent.billingCity,
        State: { Options: null, Selection: sent.billingState, ReadOnly: true },
        ZipCode: sent.billingPostal,
        Country: "",
      },
      EFTDetails: {
        accountNumber: sent.accountNumber,
        accountType: chosen(sent.accountType),
        bankName: chosen(sent.bankName),
        nameOnAccount: sent.billingFirstLastName,
        routingNumber: chosen(sent.routingNumber),
      },
      CreditCardDetails: null,
      PaymentMode: {
        options: null,
        Selection: sent.paymentType,
        Name: "",
        SubscriptionType: sent.subscriptionType,
      },
    },
  };
}
