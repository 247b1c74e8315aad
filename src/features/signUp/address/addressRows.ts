import { into, type StepField, type StoredText } from "@/features/signUp/step/useStepForm";
import { addressFields } from "@/i18n/addressFields";
import { RegistrationStore } from "@/stores/RegistrationStore";

export const homeAddress = ["address1", "address2", "city", "state", "zipCode"] as const;
export const billingAddress = [
  "billingAddress1",
  "billingAddress2",
  "billingCity",
  "billingState",
  "billingPostal",
] as const;

/** Both addresses lie in it. Empty where the partner offers no choice. */
export const chosenCountry = () => (RegistrationStore.isSupportInternational ? RegistrationStore.countrySelected : "");

/** The five fields of an address under their title, each with its place in the store. */
export function addressRows(title: string, storedAs: readonly StoredText[], states: string[]): StepField[] {
  const fields = addressFields(chosenCountry());
  return storedAs.map((name, row) => ({
    ...fields[row],
    ...(row === 0 && { title }),
    ...(fields[row]?.isDropDown && { dropDownArray: states }),
    keep: into(name),
  }));
}
