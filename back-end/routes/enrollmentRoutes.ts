/*
 * Answers requests made before sign-in: app versions, countries, legal documents and partner
 * languages. The handlers read seed data only and change nothing, so they can be called in any
 * order and repeated.
 */
import { given, noBody, number, oneOf, optional, type PublicRoutes, text } from "../route";
import { countries } from "../seed/countries";
import { debitAgreementOf, termsOf } from "../seed/documents";
import { partnerWith } from "../seed/partners";

export const enrollmentServices: PublicRoutes = {
  "CorvaneRegistration/rest/GetMobileAppVersion": given(
    { AppName: oneOf("Corvane", "Bwd", "CorvaneBusiness") },
    () => ({
      IsSuccess: true,
      mobileAppVersions: ["ANDROID", "IOS"].map((OS) => ({ OS, ForceUpdateVersion: "", ForceUpdateMessage: "" })),
    }),
  ),

  "RegistrationService/rest/GetCountries": noBody(() => ({
    Country: countries.map(([CountryName, CountryCode, CountryCallingCode]) => ({
      CountryName,
      CountryCode,
      CountryCallingCode,
    })),
  })),

  "RegistrationService/rest/GetTermsConditions": given(
    { ProvisionalId: text, EnrollmentType: optional(oneOf("SSO")) },
    (_, { EnrollmentType }) => {
      // The enrollment type alone picks the partner: "SSO" gives 428 and a request without a type
      // gives 100. `ProvisionalId` has no part in it.
      const partner = partnerWith(EnrollmentType === "SSO" ? 428 : 100);
      return {
        HasError: false,
        LegalDocuments: [
          { Type: "TermsAndConditions", Value: termsOf(partner) },
          { Type: "EFT", Value: debitAgreementOf(partner) },
        ],
      };
    },
  ),

  "CorvaneRegistration/rest/GetPartnerLanguage": given({ partnerId: number }, (_, { partnerId }) => ({
    PartnerLanguageList: partnerWith(partnerId).languages,
  })),
};
