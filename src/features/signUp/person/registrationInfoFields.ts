/*
 * Puts together the rows of the personal details form from the flags that the plan left in
 * RegistrationStore, the edition of the app and the loaded countries. Rows that don't apply come
 * out as false and are filtered away at the end. Some rows write to the store as soon as a choice
 * changes, others through keep.
 */
import type { CountryRecord } from "@/api/RegisterApi";
import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { isBwdCode } from "@/features/signUp/planRules";
import { into, type StepField } from "@/features/signUp/step/useStepForm";
import { RegistrationPageData } from "@/i18n/RegistrationPageData";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { getCountryName } from "@/utils/countries";
import { birthDateField, nameAndEmailFields } from "./personFields";

/** The second brand has created its user with them: they can't change any more. */
function personFields() {
  const fields = nameAndEmailFields(RegistrationPageData.InfoData);
  if (!isBwdCode()) return fields;
  const { firstName, lastName, email } = RegistrationStore;
  // A value that is missing from the store leaves its row open, so it can still be filled in: ""
  // gives disabled false, "Ann" gives true.
  return [firstName, lastName, email].map((valueToShow, row) => ({
    ...fields[row],
    valueToShow,
    disabled: !!valueToShow,
  }));
}

function countryField(countries: CountryRecord[]): StepField {
  return {
    ...RegistrationPageData.CountryData[0],
    startsAfresh: true,
    dropDownArray: countries.map(({ CountryName }) => CountryName),
    valueToShow: isBwdCode() ? "" : getCountryName({ Country: countries }, RegistrationStore.countrySelected),
    // At once: the country decides how long a mobile number is.
    onValueChange(name) {
      // The list shows names while the store needs codes. A name that matches no country leaves
      // the previous choice in place.
      const country = countries.find(({ CountryName }) => CountryName === name);
      if (!country) return;
      RegistrationStore.countrySelected = country.CountryCode;
      // A CountryCallingCode of 44 is stored as "+44".
      RegistrationStore.countryCallingCode = `+${country.CountryCallingCode}`;
    },
    // Ignores the displayed name it is given and keeps the country code that onValueChange has
    // stored.
    keep: () => into("country")(RegistrationStore.countrySelected),
  };
}

function businessFields() {
  const [name, domain, employees] = RegistrationPageData.BusinessData;
  // The two lists run in parallel: the text at index 2 describes the band at index 2. Reordering
  // one alone would store the wrong band.
  const { numberOfEmployeeOptions: bands, numberOfEmployeeTextOptions: bandTexts } = AppConstants;
  const { displayCompanyDomainName, displayNoOfEmployees, numberOfEmployees } = RegistrationStore;
  return [
    { ...name, keep: into("businessName") },
    displayCompanyDomainName && { ...domain, keep: into("companyDomainName") },
    displayNoOfEmployees && {
      ...employees,
      dropDownArray: [...bandTexts],
      valueToShow: bandTexts[bands.indexOf(numberOfEmployees)] ?? "",
      // An unknown text has index -1, which finds no band and so stores "".
      onValueChange: (text: string) => into("numberOfEmployees")(bands[bandTexts.indexOf(text)] ?? ""),
    },
  ];
}

/** What the partner and the edition ask of the person, from top to bottom. */
export function registrationInfoFields(countries: CountryRecord[], phoneToBeShown: boolean): StepField[] {
  // Both flags come from the plan, so takePlan must have run before the rows are built.
  const { displayDOB, isSupportInternational } = RegistrationStore;
  return [
    ...personFields(),
    displayDOB && ConfigService.isMyCorvaneApp() && birthDateField(),
    isSupportInternational && countryField(countries),
    ...(ConfigService.isCorvaneBusinessApp() ? businessFields() : []),
    phoneToBeShown && { ...RegistrationPageData.PhoneData[0], keep: into("mobileNumber") },
  ].filter((field) => !!field);
}
