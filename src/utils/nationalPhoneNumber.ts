import { type CountryCode, parsePhoneNumberFromString } from "libphonenumber-js/min";
import { AccountStore } from "@/stores/AccountStore";

/** A stored number without its country calling code; what can't be read as a number of the account's country stays. */
export function getPhoneNumberWithoutCountryCallingToDisplay(phone?: string | null): string {
  if (!phone) return "";
  return parsePhoneNumberFromString(phone, AccountStore.countryCode as CountryCode)?.nationalNumber ?? phone;
}
