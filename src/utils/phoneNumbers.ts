import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { isCountryUSorCA, isCountryUSorCAForRegistration } from "./countries";

/** Digits only, as phone numbers are stored. */
export const getPlainPhoneNumber = (text?: string | null) => (text ?? "").replace(/\D/g, "");

/** A typed number as the account stores it: in the account's country. */
export const withCallingCode = (typed: string) => AccountStore.countryCallingCode + getPlainPhoneNumber(typed);

/** "(555) 010-0100", also while it is being typed. */
export function formatPhone(text: string) {
  const digits = getPlainPhoneNumber(text).slice(0, 10);
  const [area, exchange, line] = [digits.slice(0, 3), digits.slice(3, 6), digits.slice(6)];
  if (line) return `(${area}) ${exchange}-${line}`;
  if (exchange) return `(${area}) ${exchange}`;
  return area ? `(${area}` : text;
}

/** The rule of the United States and Canada: ten digits. */
export function returnLengthMessage(digits: string) {
  const isValid = digits.length === 10;
  return { isValid, message: isValid ? "" : MessageConstants.Validation.messageForLength };
}

/** By the account's country, or that of the sign-up under way. */
export function isPhoneNumberValid(phone?: string | null) {
  const digits = phone ?? "";
  const isInternational = AccountStore.isSupportInternational || RegistrationStore.isSupportInternational;
  if (!isInternational || isCountryUSorCA() || isCountryUSorCAForRegistration()) return returnLengthMessage(digits);
  const { minLength, maxLength } = AppConstants.Validation.Phone.Others;
  const isValid = digits.length >= minLength && digits.length <= maxLength;
  return { isValid, message: isValid ? "" : MessageConstants.Validation.otherMessageForLength };
}

/** No line may end within a phone number. */
export const unbroken = (phone: string) => phone.replaceAll("-", "-\u2060").replaceAll(" ", "\u00a0");
