/*
 * Answers which country an account or a sign-up belongs to, and finds a country's name by its code
 * or the reverse. The checks for one country judge only their argument; the combined ones read the
 * stores anew at each call.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import { RegistrationStore } from "@/stores/RegistrationStore";

/** The countries that the registration service serves. */
export interface CountryList {
  Country?: { CountryCode: string; CountryCallingCode: string; CountryName: string }[] | null;
}

/** No country counts as the United States. */
export const isCountryUS = (country?: string | null) => !country || country === MessageConstants.Common.countryUS;
export const isCountryCA = (country?: string | null) => country === MessageConstants.Common.countryCanada;
export const isCountryTW = (country?: string | null) => country === MessageConstants.Common.countryTaiwan;

/**
 * Doesn't ask for `isSupportInternational`, so Canada counts here even for an account without it.
 */
export const isCountryCAorTW = () => isCountryCA(AccountStore.country) || isCountryTW(AccountStore.country);

/**
 * An account without a country passes too, but without international support even the United
 * States doesn't.
 */
export function isCountryUSorCA() {
  return (
    AccountStore.isSupportInternational && (isCountryUS(AccountStore.country) || isCountryCA(AccountStore.country))
  );
}

/** A sign-up in which no country was chosen yet is in neither. */
export function isCountryUSorCAForRegistration() {
  const { isSupportInternational, countrySelected } = RegistrationStore;
  return (
    isSupportInternational && countrySelected !== "" && (isCountryUS(countrySelected) || isCountryCA(countrySelected))
  );
}

export function getCountryName(countries: CountryList | null | undefined, code: string) {
  return countries?.Country?.find(({ CountryCode }) => CountryCode === code)?.CountryName ?? "";
}

/**
 * The name has to match exactly, upper and lower case included.
 */
export function getCountryCode(countries: CountryList | null | undefined, name: string) {
  return countries?.Country?.find(({ CountryName }) => CountryName === name)?.CountryCode ?? "";
}
