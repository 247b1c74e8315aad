/*
 * Carries a new customer from an access code to a finished account. The typed code leads to a
 * partner, an offer and its services, which shape the lookup, legal and billing answers. The
 * sign-up code routes share `world.signUpCodes`: sending adds a token, and validating looks it up.
 * `CompleteRegistration` then turns the whole form into an account, and remembers a digest of the
 * request so that a repeat gets the same answer instead of a second account.
 */
import { createHash, randomBytes } from "node:crypto";
import {
  anything,
  either,
  flag,
  given,
  languageId,
  list,
  noBody,
  nullable,
  number,
  oneOf,
  optional,
  type PublicCall,
  type PublicRoutes,
  record,
  taking,
  text,
  textOrNumber,
  type ValueOf,
  writes,
} from "../route";
import { accessCodes } from "../seed/accessCodes";
import { codes, makeAccount } from "../seed/accounts";
import { countries, regions } from "../seed/countries";
import { debitAgreementOf, termsOf } from "../seed/documents";
import { packages, servicesIn } from "../seed/packages";
import { partners, partnerWith } from "../seed/partners";
import { questionIn, questionsOnOffer } from "../seed/questions";
import { stepsFor } from "../seed/steps";
import { findAccount, masked } from "../world";

const registration = "RegistrationService/rest";
const ownRegistration = "CorvaneRegistration/rest";

/**
 * Forgives spaces and small letters: " ab12 " is looked up as "AB12". Codes in the seed list must
 * therefore be in capitals, or they can't be found.
 */
const accessCodeOf = (typed: string) => accessCodes.find(({ code }) => code === typed.trim().toUpperCase());
/**
 * An unknown code falls back to partner 100, so callers always have a partner to work with.
 */
const partnerBehind = (typed: string) => partnerWith(accessCodeOf(typed)?.partnerId ?? 100);

/**
 * For an unknown code, `accessCode` and `offer` are undefined and the services are empty, but the
 * partner is still set. Callers have to handle the first two.
 */
function offerBehind(typed: string) {
  const accessCode = accessCodeOf(typed);
  const offer = packages.find(({ code }) => code === accessCode?.packageCode);
  return { accessCode, offer, partner: partnerBehind(typed), services: servicesIn(offer?.services ?? []) };
}

const descriptionOf = ({ name, category }: { name: string; category: string }) =>
  `<p>${name} is part of your plan.</p><ul class="bulleted_list serviceDescription"> <li>${category}</li> </ul>`;

const androidCampaign = record({
  IronvaleId: text,
  CampaignName: optional(text),
  Content: optional(text),
  Source: optional(text),
  Medium: optional(text),
  Term: optional(text),
  Gclid: optional(text),
  AppGuid: text,
});
/**
 * Differs from the Android record by its required tokens and by `Source`, which must be "iOS".
 * `SaveCampaignData` accepts either one and keeps nothing of it.
 */
const iosCampaign = record({
  ProviderToken: text,
  CampaignToken: text,
  MediaToken: text,
  IronvaleId: text,
  Source: oneOf("iOS"),
  AppGuid: text,
});

/** The whole sign-up in one record; `anything` stands where the app sends what was never filled in. */
const signUp = {
  BWDUserID: nullable(text),
  isIronvaleFlow: flag,
  UserType: oneOf("ziz"),
  PartnerID: text,
  bwdDetails: record({
    monitorPrimaryEmail: oneOf("True", "False"),
    BWDOrderId: nullable(text),
    BWDOfferId: nullable(text),
    TosCheck: oneOf(true, null),
  }),
  NotificationPreference: record({
    TextAlerts: flag,
    EmailIdentityNotification: flag,
    PushNotification: flag,
    EmailNotification: flag,
  }),
  SubscriberInfo: record({
    FirstName: text,
    MiddleInitial: anything,
    LastName: text,
    Email: text,
    DateOfBirth: text,
    SSN: text,
    ChekcSSN: text,
    SSN4Digits: nullable(text),
    Address1: text,
    Address2: text,
    City: text,
    State: text,
    Zip: text,
    Country: text,
    Phone: text,
    SMSNumber: anything,
    Password: text,
    MfaSmsNumber: text,
    MfaVoiceCallNumber: text,
    PartnerID: number,
    BusinessName: anything,
    BusinessEmailDomainName: anything,
    NoOfEmployees: anything,
  }),
  EnrollmentDetails: record({
    IronvaleId: anything,
    SubrPk: anything,
    ProvisionalId: text,
    SubscriberType: text,
    EnrollmentType: text,
    PaymentType: text,
  }),
  PackageOfferDetails: record({
    PackageCode: text,
    OfferCode: oneOf(""),
    ProgramSegment: oneOf(""),
    GroupID: oneOf(""),
    packagePrice: textOrNumber,
    SMBLicenseLimit: anything,
  }),
  SecurityQuestionAnswer: list(record({ question: text, answer: text })),
  BillingInformation: optional(
    record({
      BillingAddress: record({}, true),
      EFTDetails: record({}, true),
      CreditCardDetails: oneOf(null),
      PaymentMode: record({}, true),
    }),
  ),
};

/**
 * For sign-up fields declared as `anything`: null, a number or an object becomes an empty string,
 * so the account holds text only.
 */
const textOf = (value: unknown) => (typeof value === "string" ? value : "");

/** "12/31/1990" or "1990-12-31" as a day; a sign-up that doesn't ask for it leaves it empty. */
const readDay = (written: string) => written.replace(/^(\d{2})\/(\d{2})\/(\d{4})$/, "$3-$1-$2") || "1980-01-01";

/**
 * Doesn't check whether the address is taken; the caller must have done that.
 */
function createAccount({ world }: PublicCall, request: ValueOf<typeof signUp>) {
  const { SubscriberInfo: person, EnrollmentDetails, SecurityQuestionAnswer } = request;
  // An unknown code still yields an account: partner 100, app "Corvane", package "CORV-PLUS" and
  // no seats. An offer sold by seats starts with ten.
  const { accessCode, offer, partner } = offerBehind(EnrollmentDetails.ProvisionalId);
  const app = accessCode?.app ?? "Corvane";
  // The number comes from the count of accounts, so it has to be taken before the push below, and
  // would repeat if accounts were ever removed. The phone is cut to its last ten digits: "+1 (212)
  // 555-0147" becomes "2125550147". A birth date left empty is stored as 1980-01-01, which is why
  // `birthDateKnown` looks at the form and not at the stored day.
  const account = makeAccount(world.accounts.length + 1, world.today, {
    name: person.Email.split("@")[0] ?? "",
    email: person.Email,
    password: person.Password,
    app,
    partnerId: partner.id,
    packageCode: offer?.code ?? "CORV-PLUS",
    seats: offer?.bySeats ? 10 : 0,
    created: world.today,
    securityQuestions: SecurityQuestionAnswer,
    steps: stepsFor(app),
    paymentMethod: null,
    payments: [],
    person: {
      firstName: person.FirstName,
      lastName: person.LastName,
      birth: readDay(person.DateOfBirth),
      phone: person.Phone.replace(/\D/g, "").slice(-10),
      smsNumber: person.MfaSmsNumber || textOf(person.SMSNumber),
      address: {
        street: person.Address1,
        street2: person.Address2,
        city: person.City,
        state: person.State,
        zip: person.Zip,
        country: person.Country,
      },
    },
    business:
      app === "CorvaneBusiness"
        ? { name: textOf(person.BusinessName), ein: "", fax: "", numberOfEmployees: textOf(person.NoOfEmployees) }
        : null,
    identityCheck: {
      number: person.SSN,
      birthDateKnown: person.DateOfBirth !== "",
      state: "not authenticated",
      by: "questions",
      tries: 0,
    },
  });
  // Only from here on is the account part of the world, and counted when the next one gets its
  // number.
  world.accounts.push(account);
}

export const enrollmentServices: PublicRoutes = {
  [`${ownRegistration}/GetMobileAppVersion`]: given({ AppName: oneOf("Corvane", "Bwd", "CorvaneBusiness") }, () => ({
    IsSuccess: true,
    mobileAppVersions: ["ANDROID", "IOS"].map((OS) => ({ OS, ForceUpdateVersion: "", ForceUpdateMessage: "" })),
  })),

  [`${registration}/GetCountries`]: noBody(() => ({
    Country: countries.map(([CountryName, CountryCode, CountryCallingCode]) => ({
      CountryName,
      CountryCode,
      CountryCallingCode,
    })),
  })),

  [`${registration}/GetStatesByCountry`]: given({ Country: text }, (_, { Country }) => ({
    States: { Options: regions[Country || "US"] ?? [] },
  })),

  [`${registration}/GetStates`]: noBody(() => ({ States: { Options: regions.US } })),

  [`${registration}/GetTermsConditions`]: given(
    { ProvisionalId: text, EnrollmentType: optional(oneOf("SSO")) },
    (_, { ProvisionalId, EnrollmentType }) => {
      // Single sign-on goes to partner 428 whatever code was typed; otherwise the code decides.
      const partner = EnrollmentType === "SSO" ? partnerWith(428) : partnerBehind(ProvisionalId);
      return {
        HasError: false,
        LegalDocuments: [
          { Type: "TermsAndConditions", Value: termsOf(partner) },
          { Type: "EFT", Value: debitAgreementOf(partner) },
        ],
      };
    },
  ),

  [`${ownRegistration}/GetPartnerLanguage`]: given({ partnerId: number }, (_, { partnerId }) => ({
    PartnerLanguageList: partners.find(({ id }) => id === partnerId)?.languages ?? [],
  })),

  [`${registration}/SaveCampaignData`]: taking(either(androidCampaign, iosCampaign), () => {}),

  [`${registration}/ValidateAccessCode`]: given({ ProvisionalID: text }, (_, { ProvisionalID }) => {
    // An unknown code is a normal answer with status "INVALID" and empty fields, not a failure. A
    // known one comes back as the seed list spells it, so "ab12" is returned as "AB12".
    const accessCode = accessCodeOf(ProvisionalID);
    return {
      Status: accessCode ? "OK" : "INVALID",
      ProvisonalId: accessCode?.code ?? "",
      BreachCodeType: accessCode?.brand ?? "",
      Description: accessCode ? "" : "This access code is unknown or has expired.",
    };
  }),

  [`${registration}/GetLookupSubscriberDetail`]: given(
    { ProvisionalId: text, IsBWDUser: optional(oneOf(true)) },
    (_, { ProvisionalId }) => {
      const { accessCode, offer, partner, services } = offerBehind(ProvisionalId);
      const isBusiness = offer?.shelf === "business";
      // At most one of the two number fields is asked for: "lastFour" shows the short one,
      // "fullNumber" the long one, and both ask for the birth date too. For an unknown code
      // `HasError` is true, yet the reply still carries partner 100, a price of 0 and `DisplayDOB`
      // true, since undefined differs from "nothing". A service requires the number only if it is
      // in the "Credit" category and the code asks for something.
      return {
        HasError: !accessCode,
        PartnerPhone: partner.phone,
        PartnerID: partner.id,
        RetailerID: `${partner.id}-1`,
        PackageCode: offer?.code ?? "",
        PackageName: offer?.name ?? "",
        PackagePrice: offer?.monthly ?? 0,
        SupportInternational: partner.international,
        HasCorvaneBrand: partner.hasCorvaneBrand,
        HasBrightwardBrand: accessCode?.brand === "BWD",
        HasLarkhavenBrand: partner.id === 905,
        DisplayLast4SSN: accessCode?.asksFor === "lastFour",
        DisplayFullSSN: accessCode?.asksFor === "fullNumber",
        DisplayDOB: accessCode?.asksFor !== "nothing",
        DisplayPrice: accessCode?.isPaid ?? false,
        DisplayNoOfEmployees: isBusiness,
        DisplayCompanyDomainName: isBusiness,
        SubscriberServices: services.map((service) => ({
          ProductId: `${service.id}`,
          DisplayName: service.name,
          ServiceDescription: descriptionOf(service),
          Services: [`Includes <b>${service.category.toLowerCase()}</b>`],
          IsSSNRequired: accessCode?.asksFor !== "nothing" && service.category === "Credit",
          Service: service.code,
        })),
      };
    },
  ),

  // Creates a user at the second brand. The same address gets the same one.
  [`${ownRegistration}/RegisterUserForBWDBreach`]: writes(
    given(
      { accessCode: text, firstName: text, lastName: text, emailAddress: text },
      ({ world }, { accessCode, emailAddress }) => {
        const { offer, services } = offerBehind(accessCode);
        // The ids are derived, not stored: the first eight hex digits of the hash serve the user
        // and the order alike, so a repeated request gets the same pair without a lookup.
        const handle = createHash("sha256").update(emailAddress).digest("hex").slice(0, 8);
        // Only a finished account makes an address old. An entry in `brandUsers` doesn't, so
        // registering again before sign-up succeeds once more and replaces the access code kept
        // for that address.
        const isNew = offer !== undefined && !findAccount(world, emailAddress);
        if (isNew) world.brandUsers.set(emailAddress, accessCode);
        return {
          IsSuccess: isNew,
          UserID: `user-${handle}`,
          ProvisionalID: accessCode,
          OfferID: `offer-${offer?.id}`,
          OrderID: `order-${handle}`,
          OfferName: offer?.name ?? "",
          ServiceDetails: services.map((service) => ({
            ProductId: `${service.id}`,
            ServiceName: service.name,
            ServiceDescription: descriptionOf(service),
            Services: [`Includes <b>${service.category.toLowerCase()}</b>`],
          })),
        };
      },
    ),
  ),

  [`${registration}/enroll/GetPartnerInfo`]: given({ ProvisionalId: text }, (_, { ProvisionalId }) => ({
    IsPartnerApprovedCaptureSMSNumber: partnerBehind(ProvisionalId).asksForSmsNumber,
  })),

  [`${registration}/ValidateEmailByPartner`]: given({ Email: text, partnerID: number }, ({ world }, { Email }) => ({
    // An error means that no account was found: the address is free.
    HasError: !findAccount(world, Email),
  })),

  [`${registration}/IsDomainBlackListed`]: given({ domainName: text }, (_, { domainName }) => {
    // Compares the whole name regardless of case: "Blocked.Example" is refused,
    // "mail.blocked.example" is not.
    const isRefused = domainName.toLowerCase() === "blocked.example";
    return {
      IsSuccess: true,
      IsDomainBlackListed: isRefused,
      ErrorMessage: isRefused ? "This domain can't be monitored." : null,
    };
  }),

  [`${registration}/GetDefaultBillingInfo`]: given({ ProvisionalId: text }, (_, { ProvisionalId }) => {
    // A partner without a bank gets the default name and routing number. The number is given both
    // as the selection and as the sole option, so the two must stay equal.
    const { bank, name } = partnerBehind(ProvisionalId);
    return {
      EFT: {
        BankName: { Selection: bank?.name ?? "Lantern Savings" },
        RoutingNumber: { Selection: bank?.routingNumber ?? "000000017", Options: [bank?.routingNumber ?? "000000017"] },
        AccountType: { Selection: "Checking", Options: ["Checking", "Savings"] },
      },
      CustomMessage: `<p>${name} debits your account on the first of each month.</p>`,
    };
  }),

  "MFA/rest/GetSecurityQuestions": given(
    {
      registrationType: oneOf("Business", "Consumer"),
      UserType: oneOf("Corvane"),
      languageIdForMobile: languageId,
    },
    (_, { languageIdForMobile }) => ({
      HasError: false,
      SecurityQuestionListByRegistrationType: questionsOnOffer.map(([question]) => ({
        Value: questionIn(languageIdForMobile, question),
      })),
    }),
  ),

  "MFA/rest/SendMFA": given(
    {
      IsIronvaleFlow: oneOf(true),
      PartnerID: number,
      RetailerID: text,
      PersonalCountry: text,
      MFAPreference: oneOf("0", "1", "3"),
      MFAPreferenceValue: oneOf("Email", "SMS", "Voice"),
      Email: optional(text),
      personalPhoneNo: optional(text),
      originalMethod: oneOf("TFAEmail", "TFASMS", "TFAPhone"),
    },
    ({ world, tell }, { Email, personalPhoneNo = "" }) => {
      // The token is new for each request, while the code is the same `codes.signIn` for all. The
      // token has to be in `signUpCodes` for `ValidateMFA` to accept the code.
      const MFAAuthToken = randomBytes(12).toString("hex");
      world.signUpCodes.add(MFAAuthToken);
      // The e-mail address wins if the request has one, even an empty one; the phone number is
      // used only when the field is missing.
      tell(`Sign-up code ${codes.signIn} for ${masked(Email ?? personalPhoneNo)}`);
      return { HasError: false, MFAAuthToken };
    },
  ),

  "MFA/rest/ValidateMFA": given({ MFAAuthToken: text, SecureCode: text }, ({ world }, { MFAAuthToken, SecureCode }) => {
    // Not used up: the request may come again when its answer got lost.
    const isRight = world.signUpCodes.has(MFAAuthToken) && SecureCode === codes.signIn;
    // An unknown token and a wrong code get the same error, so the reply doesn't tell which of the
    // two failed.
    return isRight ? { HasError: false } : { HasError: true, Errors: ["Invalid Secure or Hash code"] };
  }),

  [`${ownRegistration}/CompleteRegistration`]: writes(
    given(signUp, (call, request) => {
      // Both the lookup and the map of finished sign-ups use the address in small letters, so a
      // change of capitals counts as the same person.
      const email = request.SubscriberInfo.Email.toLowerCase();
      // Covers every field of the request. A second try with a single field changed has another
      // digest and is not taken for a repeat.
      const digest = createHash("sha256").update(JSON.stringify(request)).digest("hex");
      // Must come before the search for an account. A request sent again after its answer got lost
      // would otherwise find its own account and be told that the address exists.
      if (call.world.signUps.get(email) === digest) return { Status: "OK" };
      if (findAccount(call.world, email)) return { Status: "Email ID entered already Exists" };
      createAccount(call, request);
      // Recorded only once the account exists: if creating it throws, no digest is left behind and
      // the next try isn't answered "OK" without an account.
      call.world.signUps.set(email, digest);
      return { Status: "OK" };
    }),
  ),
};
