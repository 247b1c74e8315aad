/*
 * Turns the answer of the plan look-up into what the sign-up needs. takePlan refuses an unusable
 * answer, converts the services, writes the plan's flags and prices to RegistrationStore and
 * returns what the plan page shows. For a code of the second brand the services and the title come
 * from what was stored when its user was created, not from the answer.
 */
import type { SubscriberServiceDetails } from "@/api/RegisterApi";
import { AppConstants } from "@/config/AppConstants";
import type { BwdService } from "@/features/signUp/person/CorvaneRegisterApi";
import { isBwdCode } from "@/features/signUp/planRules";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { vqCanadaServicesToIdentifyUser } from "@/tables/CreditServiceLists";

/** A service of the plan as its page shows it. Description and points are HTML. */
export interface PlanService {
  id: string;
  name: string;
  description: string;
  points: string[];
}

/** The list within a description repeats the points. */
const beforeItsList = (html?: string | null) => html?.slice(0, Math.max(html.indexOf("<ul"), 0)) ?? "";

function servicesOf({ SubscriberServices }: SubscriberServiceDetails): PlanService[] {
  if (isBwdCode()) {
    // createUser has to run first: it stores the services as JSON, with "[]" if there are none.
    const offered: BwdService[] = JSON.parse(RegistrationStore.lookUpData);
    return offered.map(({ ProductId, ServiceName, ServiceDescription, Services }) => ({
      id: ProductId,
      name: ServiceName,
      description: ServiceDescription ?? "",
      points: Services ?? [],
    }));
  }
  // The description ends where its list begins: "<p>Hi</p><ul>..." has the list at index 9 and
  // gives "<p>Hi</p>". Without a list the index -1 becomes 0 and the description is empty.
  return (SubscriberServices ?? []).map(({ ProductId, DisplayName, ServiceDescription, Services }) => ({
    id: ProductId,
    name: DisplayName,
    description: beforeItsList(ServiceDescription),
    points: Services ?? [],
  }));
}

function storeIdentityRules({ SubscriberServices, DisplayLast4SSN, DisplayFullSSN }: SubscriberServiceDetails) {
  const services = SubscriberServices ?? [];
  // For the second brand the flag can only be raised here. For other codes the services decide,
  // and a plan without services leaves the earlier value.
  if (isBwdCode()) RegistrationStore.isSSNRequired ||= DisplayLast4SSN || DisplayFullSSN;
  else if (services.length > 0) RegistrationStore.isSSNRequired = services.some(({ IsSSNRequired }) => IsSSNRequired);
  if (DisplayFullSSN && services.some(({ Service }) => vqCanadaServicesToIdentifyUser.includes(Service)))
    RegistrationStore.showSIN = true;
}

/** Stores what steers the later steps and answers what the page shows. Of an answer that is no plan it stores nothing. */
export function takePlan(plan: SubscriberServiceDetails) {
  // Stands before the first write to the store. A PartnerID of 0 still counts as a plan.
  if (plan.HasError || plan.PartnerID === undefined) throw new Error("The look-up gave no plan");
  // Converted before the store is touched, so stored services that can't be parsed throw without
  // leaving half a plan behind.
  const subscriberServicesArray = servicesOf(plan);

  const { provisional, bwdBreach } = AppConstants.EnrollmentType;
  // Without DisplayPrice the spread adds nothing, so isPaymentIncluded and totalCost keep their
  // earlier values.
  Object.assign(RegistrationStore, {
    partnerPhone: plan.PartnerPhone,
    partnerId: plan.PartnerID,
    retailerId: plan.RetailerID,
    packageCode: plan.PackageCode,
    packagePrice: plan.PackagePrice,
    subscriptionType: AppConstants.SubscriptionType.monthly,
    isSupportInternational: plan.SupportInternational,
    isCorvaneBrand: plan.HasCorvaneBrand,
    isBrightwardBrand: plan.HasBrightwardBrand,
    isLarkhavenBrand: plan.HasLarkhavenBrand,
    displayLast4SSN: plan.DisplayLast4SSN,
    displayFullSSN: plan.DisplayFullSSN,
    displayDOB: plan.DisplayDOB,
    ...(plan.DisplayPrice && { isPaymentIncluded: true, totalCost: plan.PackagePrice }),
    displayNoOfEmployees: plan.DisplayNoOfEmployees,
    displayCompanyDomainName: plan.DisplayCompanyDomainName,
    enrollmentType: isBwdCode() ? bwdBreach : provisional,
  } satisfies Partial<typeof RegistrationStore>);
  storeIdentityRules(plan);
  // Comes after the package, the price and the SSN rule are stored. checkPartialRegistrationFlow
  // may replace these, or call returnToOfferedPlan if there is no half-finished sign-up.
  RegistrationStore.keepOfferedPlan();

  return {
    title: isBwdCode() ? RegistrationStore.bwdOfferName : plan.PackageName,
    subscriberServicesArray,
    isPriceShown: plan.DisplayPrice,
    totalCost: plan.PackagePrice,
  };
}
