import { RegisterApi } from "@/api/RegisterApi";
import { logOutcome } from "@/features/signUp/signUpEvents";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal } from "@/screen/Refusal";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";

/** Refuses an address that is registered with the partner. */
export async function checkEmailIsFree() {
  const { HasError: isFree } = await RegisterApi.validateEmailWithPartner();
  if (isFree) return;
  if (isFree !== false) throw new Error("The check of the e-mail address gave no result");
  logOutcome(AnalyticsEvents.signup.duplicateEmailError);
  throw new Refusal(MessageConstants.Enrollment.register.emailExists);
}

/** Answers whether the service holds a half-finished sign-up for the address. Its plan then replaces the code's. */
export async function checkPartialRegistrationFlow() {
  const { InAppSubscriberEnrollmentInformation: partial } = await RegisterApi.validateEmail();
  if (!partial) {
    RegistrationStore.returnToOfferedPlan();
    return false;
  }
  RegistrationStore.packageCode = partial.PackageCode;
  RegistrationStore.packageName = partial.PackageName;
  RegistrationStore.packagePrice = partial.PackagePrice;
  RegistrationStore.ironvaleId = partial.IronvaleId;
  RegistrationStore.subrPk = partial.SubrPk;
  RegistrationStore.isSSNRequired = partial.IsSSNRequired;
  if (RegistrationStore.isPaymentIncluded) RegistrationStore.totalCost = partial.PackagePrice;
  return true;
}

/** Refuses a company domain that can't be monitored. The service is asked about an empty one too. */
export async function handleDomainNameValidation() {
  const answer = await RegisterApi.validateDomainName(RegistrationStore.companyDomainName);
  if (answer.IsSuccess && !answer.IsDomainBlackListed) return;
  logOutcome(AnalyticsEvents.signup.domainNameBlackListedError);
  throw new Refusal(answer.ErrorMessage || MessageConstants.Enrollment.register.domainNameBlacklisted);
}
