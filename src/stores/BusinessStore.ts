import { AppConstants } from "@/config/AppConstants";
import { AccountStore } from "./AccountStore";
import { PersistedValue } from "./PersistedValue";

const formFields = [
  "businessName",
  "street",
  "city",
  "state",
  "zipCode",
  "emailAddress",
  "phoneNumber",
  "empIdNo",
  "chartFileNo",
  "website",
  "duns",
] as const;
export type ProfileField = (typeof formFields)[number];
export type BusinessProfile = Record<ProfileField, string>;

/** The body that files a profile with a bureau. */
export const profileCase = (profile: BusinessProfile, CreditProvider: string) => ({
  BusinessName: profile.businessName,
  Email: profile.emailAddress,
  Street: profile.street,
  PostalCode: profile.zipCode,
  City: profile.city,
  State: profile.state,
  Phone: profile.phoneNumber,
  CharterOrFileNumber: profile.chartFileNo,
  CompanyEIN: profile.empIdNo,
  BusinessWebsite: profile.website,
  CreditProvider,
});

/** The business profile's form, and which business services the account has. */
class Store {
  businessName = "";
  street = "";
  city = "";
  state = "";
  zipCode = "";
  emailAddress = "";
  phoneNumber = "";
  empIdNo = "";
  chartFileNo = "";
  website = "";
  duns = "";
  /** The bureau of the account's services: one of `AppConstants.Dashboard`, or empty. */
  creditProvider = "";
  isBusinessCyberClaimSupport = false;
  isBusinessBreachFulfillmentSupport = false;
  isBusinessIncidentResponseForensics = false;
  isEmployeeListOutdated = false;
  readonly stateArray = new PersistedValue<string[]>("addBusiness:statesArray", []);

  get getAddBusinessData() {
    return profileCase(this.profile(), this.creditProvider);
  }

  /** What was typed last. The forms of two bureaus can be open at once, and each goes on with its own copy. */
  profile() {
    return Object.fromEntries(formFields.map((field) => [field, this[field]])) as BusinessProfile;
  }

  async setCreditProvider() {
    const { credit } = await AccountStore.serviceSections.get();
    const { creditSafe, dnb } = AppConstants.Dashboard;
    if (credit?.showCreditSafe) this.creditProvider = creditSafe;
    else this.creditProvider = credit?.showDNB ? dnb : "";
  }

  /** What an account has left in the form must not get into another one's profile. */
  async clear() {
    for (const field of formFields) this[field] = "";
    this.creditProvider = "";
    this.isBusinessCyberClaimSupport = false;
    this.isBusinessBreachFulfillmentSupport = false;
    this.isBusinessIncidentResponseForensics = false;
  }
}

export const BusinessStore = new Store();
