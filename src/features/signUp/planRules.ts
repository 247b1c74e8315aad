import { AppConstants } from "@/config/AppConstants";
import { RegistrationStore } from "@/stores/RegistrationStore";

/** The access code is one of the second brand's. */
export const isBwdCode = () => RegistrationStore.BreachCodeType === AppConstants.BreachCodeType.bwd;

/** Such a plan comes under our own terms: its partner has none to agree to. */
export function hasOwnBrand() {
  const { isCorvaneBrand, isBrightwardBrand, isLarkhavenBrand } = RegistrationStore;
  return isCorvaneBrand || isBrightwardBrand || isLarkhavenBrand;
}

export const asksForIdentityNumber = () => RegistrationStore.isSSNRequired || RegistrationStore.displayFullSSN;
