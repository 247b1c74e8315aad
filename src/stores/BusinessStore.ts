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

/** The business profile's form, and which business services the account has. Logout leaves it alone. */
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
  private formMemberId = "";
  /** The form is for Creditsafe, otherwise for Dun & Bradstreet. */
  isCreditSafeFlow = true;
  /** The bureau of the account's services: one of `AppConstants.Dashboard`, or empty. */
  creditProvider = "";
  isBusinessCyberClaimSupport = false;
  isBusinessBreachFulfillmentSupport = false;
  isBusinessIncidentResponseForensics = false;
  readonly stateArray = new PersistedValue<string[]>("addBusiness:statesArray", []);

  get getAddBusinessData() {
    return {
      BusinessName: this.businessName,
      Email: this.emailAddress,
      Street: this.street,
      PostalCode: this.zipCode,
      City: this.city,
      State: this.state,
      Phone: this.phoneNumber,
      CharterOrFileNumber: this.chartFileNo,
      CompanyEIN: this.empIdNo,
      BusinessWebsite: this.website,
      CreditProvider: this.creditProvider,
    };
  }

  /** What another account has left in the form must not get into this one's profile. */
  claimForm() {
    if (this.formMemberId !== AccountStore.memberId) for (const field of formFields) this[field] = "";
    this.formMemberId = AccountStore.memberId;
  }

  async setCreditProvider() {
    const { credit } = await AccountStore.serviceSections.get();
    const { creditSafe, dnb } = AppConstants.Dashboard;
    if (credit?.showCreditSafe) this.creditProvider = creditSafe;
    else this.creditProvider = credit?.showDNB ? dnb : "";
  }
}

export const BusinessStore = new Store();
