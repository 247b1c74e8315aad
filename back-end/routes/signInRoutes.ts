/*
 * Answers the app's calls around signing in and the account facts it loads afterwards. Handlers in
 * signInServices have to find the account themselves, from an email, a token or a handle, while
 * those in signInRoutes receive it with the call. The steps share state in the account's pending
 * object. A password reset takes three calls in order: one stores a code, the next swaps that code
 * for a one-time handle, and the last spends the handle to set the password. Sign-in codes work in
 * two calls, the first handing out a token that the second must send back.
 */
import { randomBytes } from "node:crypto";
import { bankCustomer, bankDetails } from "../partnerBank";
import {
  flag,
  type GatewayRoutes,
  given,
  languageId,
  noBody,
  notes,
  number,
  oneOf,
  type PublicCall,
  type PublicRoutes,
  routeText,
  text,
  textOrNumber,
  writes,
} from "../route";
import { codes } from "../seed/accounts";
import { privacyNoticeOf, termsOf } from "../seed/documents";
import { packageOf, packages, sectionsOf, servicesIn, servicesOf } from "../seed/packages";
import { partnerWith } from "../seed/partners";
import { questionIn, questionsOnOffer } from "../seed/questions";
import { type Account, findAccount, masked, slashed, slashedShort } from "../world";
import { businessLinks } from "./businessCreditRoutes";

/**
 * Twelve random bytes give 24 hex characters. The same kind of handle serves as the password reset
 * key and as the sign-in token.
 */
const newHandle = () => randomBytes(12).toString("hex");
/**
 * The keys are the values that account.language takes, so getAccountInformation can index this
 * table directly. A further language needs its entry here.
 */
const languages = {
  1: { id: 1, name: "English", code: "EN", displayName: "English", description: "English" },
  2: { id: 2, name: "French", code: "FR", displayName: "French", description: "Français" },
};
/**
 * The limit stops new devices, not known ones. With five devices stored, 5 >= 5 holds, so a sixth
 * id is reported as exceeding the limit, while an id already in the list still passes.
 */
const mostDevices = 5;

/**
 * Both partner sign-on endpoints take this same body, and both identify the customer by ID_Token.
 * The other fields are checked for their type but not read by the handlers.
 */
const ssoRequest = { code: text, AccessToken: text, ID_Token: text, PartnerId: number, UserId: textOrNumber };
/**
 * An address ending in this text makes GeneratePasswordResetCode give its "another app" answer.
 * The match is case-sensitive.
 */
const isUsedElsewhere = "IncorrectAppUsed";

/**
 * Builds one of three answers from signsInBy. A password account gets IsSSOUser false and nothing
 * more, a hosted identity also gets the address, client id and logo for its sign-in page, and any
 * other kind, such as "partner bank", gets IsSSOUser true without those hosted fields.
 */
function signOnBlock({ origin }: PublicCall, { partnerId, signsInBy }: Account) {
  const known = { IsSSOUser: signsInBy !== "password", PartnerId: [partnerId], Errors: [], IsBusinessUser: false };
  if (signsInBy !== "hosted identity") return known;
  const hosted = { Auth_Uri: "identity.larkhaven.example", ClientId: "larkhaven-app" };
  return { ...known, ...hosted, LogoImageUrl: `${origin}/logos/${partnerId}.png` };
}

/**
 * Needs the account and not just the partner, because isAllowChangePassword depends on how this
 * customer signs in: it is false for "partner bank" accounts. The origin goes in front of each
 * logo and legal address, so the links lead back to the server that was called.
 */
export function partnerDetailsOf(account: Account, origin: string) {
  const partner = partnerWith(account.partnerId);
  const { id, name, phone, email, smsPhone, international, hasCorvaneBrand, retailer } = partner;
  const logo = `${origin}/logos/${id}.png`;
  // Two groups are optional. Spreading undefined or false adds nothing, so without a retailer or a
  // legal site those keys are absent, not null. The retailer is spread last inside brandingOption,
  // so a field of its own wins over imagePath or imageName. hasInternationalization goes out as
  // the text "true" or "false", unlike the other switches, which stay booleans.
  return {
    partnerId: id,
    partnerName: name,
    restorationPhoneNumber: phone,
    restorationEmail: email,
    smsPhoneNumber: smsPhone,
    hasInternationalization: `${international}`,
    hasCorvaneBrand,
    isAllowChangePassword: account.signsInBy !== "partner bank",
    useRetailerLogo: retailer !== undefined,
    ...(retailer && { brandingOption: { imagePath: `${origin}/logos/`, imageName: `${id}.png`, ...retailer } }),
    mobileLogoImageURL: logo,
    imageURLLarge: logo,
    legalDocuments: [
      { type: "TermsAndConditions", value: termsOf(partner) },
      { type: "PrivacyPolicy", value: privacyNoticeOf(partner) },
    ],
    ...(partner.hasLegalSite && {
      termsOfUseLegalDocumentLabel: `${name} Terms of Use`,
      termsOfUseLegalDocumentLink: `${origin}/legal/${id}/terms`,
      privacyPolicyLegalDocumentLabel: `${name} Privacy Notice`,
      privacyPolicyLegalDocumentLink: `${origin}/legal/${id}/privacy`,
      trustCenterLegalDocumentLink: `${origin}/legal/${id}/trust`,
      doNotSellMyInformationLabel: "Your Privacy Choices",
    }),
  };
}

/**
 * The first endpoint tells the app how an address should continue: with a password, with hosted
 * sign-on, or by finishing a sign-up that was begun earlier.
 */
export const signInServices: PublicRoutes = {
  "RegistrationService/rest/ValidateIfEmailExist": given({ Email: text }, (call, { Email }) => {
    // What arrives in Email may also be a username: isUsername becomes true when an account is
    // found and the text has no "@".
    const account = findAccount(call.world, Email);
    const partial = call.world.partialSignUps.find(({ email }) => email === Email.trim().toLowerCase());
    // Without a partial sign-up the code sought is undefined and no package matches. The
    // enrollment block below needs both the sign-up and its package, so a package code that is no
    // longer on the list leaves the block out.
    const partialPackage = packages.find(({ code }) => code === partial?.packageCode);
    // An unknown address still gets a full answer: an empty app name, PartnerId 0 and the phone
    // number of partner 100. The SSO block is left out, as signOnBlock needs an account.
    return {
      MobileAppToUse: account?.app ?? "",
      ...(account?.signsInBy === "hosted identity" && { ssoAuthType: "SSO" }),
      Errors: [],
      PartnerId: account?.partnerId ?? 0,
      PhoneNumber: partnerWith(account?.partnerId ?? 100).phone,
      isUsername: account !== undefined && !Email.includes("@"),
      ...(account && { SSO: signOnBlock(call, account) }),
      ...(partial &&
        partialPackage && {
          InAppSubscriberEnrollmentInformation: {
            PackageCode: partialPackage.code,
            PackageName: partialPackage.name,
            PackagePrice: `${partialPackage.monthly}`,
            IronvaleId: partial.memberId,
            SubrPk: partial.handle,
            IsSSNRequired: true,
          },
        }),
    };
  }),

  "RegistrationService/rest/enroll/GetEncryptedPellmontBankSSODetails": noBody(bankDetails),

  "RegistrationService/rest/GeneratePasswordResetCode": notes(
    given({ Email: text }, ({ world, tell }, { Email }) => {
      // This comes before the lookup, so the answer for such an address doesn't depend on whether
      // an account exists.
      if (Email.endsWith(isUsedElsewhere))
        return { IsSuccess: false, Errors: ["This account belongs to another app. Please reset the password there."] };
      const account = findAccount(world, Email);
      // Optional chaining lets an unknown address and an account that signs in elsewhere fail the
      // same test and get the same message. Past this line the account is known to exist.
      if (account?.signsInBy !== "password")
        return { IsSuccess: false, Errors: ["There is no password to reset for this address."] };
      // Asking again overwrites the stored code. The code itself reaches the user through tell,
      // and the answer says only that the request succeeded.
      account.pending.resetCode = codes.signIn;
      tell(`Password reset code ${codes.signIn} for ${masked(account.email)}`);
      return { IsSuccess: true, Errors: [] };
    }),
  ),

  "RegistrationService/rest/ValidatePasswordResetCode": notes(
    given({ Email: text, PasswordResetCode: text }, ({ world }, { Email, PasswordResetCode }) => {
      // An unknown address leaves pending undefined, which the next test treats like a wrong code.
      const pending = findAccount(world, Email)?.pending;
      // The first half matters when no reset was asked for: a null code is refused before anything
      // is compared.
      if (!pending?.resetCode || pending.resetCode !== PasswordResetCode)
        return { IsSuccess: false, Errors: ["Verification code is invalid or has expired."], SUBR_PK: "" };
      // Clearing the code makes it work once. The new handle takes its place as proof for the last
      // step and goes out as SUBR_PK, which ResetPassword expects back as SubrPK.
      pending.resetCode = null;
      pending.reset = newHandle();
      return { IsSuccess: true, Errors: [], SUBR_PK: pending.reset };
    }),
  ),

  "RegistrationService/rest/ResetPassword": writes(
    given({ newPassword: text, SubrPK: text }, ({ world }, { newPassword, SubrPK }) => {
      // The request carries no email, so the handle alone picks the account. Null means that no
      // reset is under way for that account.
      const account = world.accounts.find(({ pending }) => pending.reset !== null && pending.reset === SubrPK);
      // An empty password is refused before the handle is cleared, so the app can send the same
      // handle again with a proper one.
      if (!account || newPassword === "")
        return { IsSuccess: false, Errors: ["Please ask for a new verification code."] };
      // Spending the handle here means that a repeated request finds no account and fails. The new
      // password also lifts passwordDue.
      account.pending.reset = null;
      account.password = newPassword;
      account.passwordDue = null;
      return { IsSuccess: true, Errors: [] };
    }),
  ),

  "RegistrationService/rest/ValidateSSOTokenWithTnC": given(ssoRequest, (call, { ID_Token }) => {
    // An ID_Token that leads to no customer gives false for both fields. A known customer who
    // hasn't accepted the partner's terms gives IsSuccess true and IsTnCAccepted false.
    const account = bankCustomer(call, ID_Token);
    return { IsSuccess: account !== undefined, IsTnCAccepted: account?.partnerTermsAccepted ?? false };
  }),

  "SSOService/rest/ValidateAndProcesSSOEnrollment": writes(
    given(ssoRequest, (call, { ID_Token }) => {
      const account = bankCustomer(call, ID_Token);
      // This sets what ValidateSSOTokenWithTnC reports, so a later check of the same customer
      // finds the terms accepted. A token without a customer changes nothing.
      if (account) account.partnerTermsAccepted = true;
    }),
  ),
};

/**
 * The first handler can use addressFor although it stands at the end, because function
 * declarations are hoisted. The security questions further down get their ids from their position,
 * counted from 1, and the chosen and the offered list are numbered separately, so id 1 may be a
 * different question in each.
 */
export const signInRoutes: GatewayRoutes = {
  "api/communication/get-communication-options": noBody(({ account }) => ({
    isSuccess: true,
    communicationMethodList: account.codesBy.map((methodType) => ({
      methodType,
      recepientAddress: addressFor(account, methodType),
    })),
  })),

  "corvane:api/MFA/GenerateAndSendMFA": notes(
    given({ MFAPreference: oneOf(0, 1, 3) }, ({ account, tell }, { MFAPreference }) => {
      // The names on the right are those that addressFor understands. A preference of 1 becomes
      // "SMS" and so leads to person.smsNumber. oneOf admits just these three numbers, so the
      // lookup can't miss.
      const way = ({ 0: "EMAIL", 1: "SMS", 3: "Call" } as const)[MFAPreference];
      // Each request makes a new handle, so a token from an earlier request no longer matches.
      account.pending.signInCode = newHandle();
      tell(`Sign-in code ${codes.signIn} for ${masked(addressFor(account, way))}`);
      return { isSuccess: true, mfaAuthToken: account.pending.signInCode };
    }),
  ),

  "corvane:api/MFA/ValidateMFA": notes(
    given({ MFAAuthToken: text, SecureCode: text }, ({ account: { pending } }, { MFAAuthToken, SecureCode }) => {
      // Token and code must both fit. The null test covers an account for which no code is
      // outstanding.
      const isRight = pending.signInCode !== null && MFAAuthToken === pending.signInCode && SecureCode === codes.signIn;
      // A successful check uses the token up, and sending it again then gives hasError.
      if (isRight) pending.signInCode = null;
      return { isSuccess: isRight, hasError: !isRight };
    }),
  ),

  "corvane:api/accountInfo/IsMobileDeviceLimitExceeded": given(
    { DeviceVendorId: text },
    ({ account: { devices } }, { DeviceVendorId }) => ({
      HasError: false,
      Errors: [],
      isDeviceLimitExceed: devices.length >= mostDevices && !devices.some(({ id }) => id === DeviceVendorId),
    }),
  ),

  "corvane:api/accountInfo/IsMobileUserTokenValid": given({ ApplicationGuid: text }, ({ account }) => ({
    isTokenValid: !account.locked,
  })),

  "corvane:api/accountInfo/MobileLogout": noBody(({ session }) => {
    // The session object stays but its end moves to time zero, the earliest moment.
    session.endsAt = 0;
    return { hasError: false };
  }),

  "corvane:api/accountInfo/PrescribeMobileEvent": writes(
    given(
      {
        DeviceId: text,
        EventName: oneOf(
          "MOB_LOGGED_IN",
          "SSO_LOGIN_SUCCESS",
          "AUTH0_LOGIN_SUCCESS",
          "BIOMETRIC_LOGIN_SUCCESS",
          "ZIZ_CONTRACT_CHANGE_REVIEWED",
        ),
      },
      ({ account }, { EventName }) => {
        // The four login events are accepted without changing anything. A reviewed contract change
        // is dropped, after which GetContractChangeDetails answers "NONE".
        if (EventName === "ZIZ_CONTRACT_CHANGE_REVIEWED") account.contractChange = null;
      },
    ),
  ),

  "corvane:api/mobDevice/SaveDeviceInformation": notes(
    given(
      {
        ApplicationGuid: text,
        ApplicationName: text,
        DeviceType: text,
        DeviceName: text,
        ApplicationVersion: text,
        DeviceToken: text,
        OSVersion: text,
        LastLoginDate: text,
        DeviceVendorId: text,
      },
      ({ account }, { DeviceType, DeviceName, LastLoginDate, DeviceVendorId, ApplicationGuid }) => {
        // An empty DeviceVendorId falls back to ApplicationGuid. The operator has to be ||, since
        // ?? would keep the empty text as the id.
        const id = DeviceVendorId || ApplicationGuid;
        // A phone whose app was installed anew has another id, but it is still one phone.
        const others = account.devices.filter((device) => device.id !== id && device.name !== DeviceName);
        // The phone is taken out and added again at the end, so signing in repeatedly doesn't
        // count towards mostDevices. If "Pixel" is stored with id a and comes back with id b, one
        // entry with id b remains.
        account.devices = [...others, { id, type: DeviceType, name: DeviceName, lastSignIn: LastLoginDate }];
      },
    ),
  ),

  "corvane:api/communication/Post-MobileBWDUser-AlertSettings": given(
    { "alert-type": oneOf("PUSH"), value: text },
    () => {},
  ),

  "corvane:api/partnerservice/getPartnerDetails": noBody(({ account, origin }) => partnerDetailsOf(account, origin)),

  "api/accountInfo/getAccountInformation": noBody(({ account }) => {
    const { person, business, optOuts, email } = account;
    const { street, street2, city, state, zip, country } = person.address;
    // An account without a business still gets the business block, with empty texts. Both email
    // fields hold the account's address, as the person has none of its own here.
    return {
      hasError: false,
      isSuccess: true,
      errorMessage: "",
      _unifiedAccountInfo: {
        address1: street,
        address2: street2,
        city,
        state,
        zipCode: zip,
        phone: person.phone,
        email,
        memberShipNumber: account.memberId,
        country,
        personalSMS: person.smsNumber,
        accountCreationDate: slashed(account.created),
        isSSOUser: account.signsInBy !== "password",
        _personalAccountInformation: { firstName: person.firstName, lastName: person.lastName, primaryEmail: email },
        _contactPreference: {
          alertNotification: optOuts.alerts,
          idCrimeAndBreachNews: optOuts.news,
          appPushNotification: optOuts.push,
          textSMSNotification: optOuts.texts,
        },
        _businessInformation: {
          businessName: business?.name ?? "",
          fax: business?.fax ?? "",
          ein: business?.ein ?? "",
          numberOfEmployees: business?.numberOfEmployees ?? "",
        },
        _languagePreference: languages[account.language],
      },
    };
  }),

  "corvane:api/accountInfo/GetSectionsToDisplay": given({ isBWDUser: flag }, ({ account }) => sectionsOf(account)),

  "{edition}:api/userServices/Get-User-Active-Service-Details": given({ isBWDUser: flag }, ({ account }) => ({
    userServiceDTO: servicesOf(account).map(({ id, code, name, category }) => ({
      serviceId: id,
      serviceCode: code,
      active: true,
      displayName: name,
      serviceCategory: category,
    })),
    ...businessLinks(account),
    HasError: false,
    Errors: [],
  })),

  "corvane:api/userservices/GetCancellationStatus": routeText(({ account: { cancelledFrom } }) => ({
    cancelDate: cancelledFrom ? `${slashedShort(cancelledFrom)} 12:00` : "",
  })),

  "corvane:api/termsandcondition/getPartnerLatestTermsConditions": given({}, ({ account }) => ({
    isTermsAndConditionUpdated: account.hasNewTerms,
    legalDocuments: account.hasNewTerms ? [{ value: termsOf(partnerWith(account.partnerId)) }] : [],
  })),

  "corvane:api/termsandcondition/acceptTermsConditions": writes(
    given({}, ({ account }) => {
      // From here on getPartnerLatestTermsConditions reports no update and sends an empty list of
      // documents.
      account.hasNewTerms = false;
    }),
  ),

  "corvane:api/userServices/GetContractChangeDetails": routeText(({ account }) => {
    const change = account.contractChange;
    // Without a pending change the status is the whole answer, and the lists and PackageInfo are
    // absent.
    if (!change) return { ContractStatus: "NONE" };
    // Turns service codes into the objects the app shows. The parameter hides the imported codes
    // inside this function.
    const named = (codes: string[]) => servicesIn(codes).map(({ name }) => ({ DisplayName: name }));
    // An account may hold no package, and PackageInfo is then left out.
    const held = packageOf(account);
    // Prices go out as text with two decimals, so 9.5 becomes "9.50". Monthly and yearly prices
    // are both sent whichever way the account pays, and SubcriptionType says which one applies.
    return {
      ContractStatus: change.status,
      AddedServiceList: named(change.added),
      RemovedServiceList: named(change.removed),
      ...(held && {
        PackageInfo: {
          PackageName: held.name,
          PackageCode: held.code,
          PackagId: `${held.id}`,
          SubcriptionType: account.yearly ? "YEARLY" : "MONTHLY",
          BasePackagePrice: held.monthly.toFixed(2),
          BasePackagePriceYearly: held.yearly.toFixed(2),
          PackagePrice: held.monthly.toFixed(2),
          PackagePriceYearly: held.yearly.toFixed(2),
          Products: named(held.services),
        },
      }),
    };
  }),

  "{edition}:api/security-question/get-security-questions": given(
    { email: text, isSuccess: oneOf(true), languageIdForMobile: languageId },
    ({ account }, { languageIdForMobile }) => ({
      selectedSecurityQuestion: account.securityQuestions.map(({ question }, index) => ({
        id: index + 1,
        question: questionIn(languageIdForMobile, question),
      })),
      securityQuestions: questionsOnOffer.map(([question], index) => ({
        id: index + 1,
        question: questionIn(languageIdForMobile, question),
      })),
    }),
  ),
};

/**
 * Gives the address for one way of sending a code. The type of way ties it to the entries of
 * codesBy, so a new method there has to be added here too.
 */
function addressFor({ email, person }: Account, way: Account["codesBy"][number]) {
  return { EMAIL: email, SMS: person.smsNumber, Call: person.phone }[way];
}
