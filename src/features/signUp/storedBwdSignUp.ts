import { AppConstants } from "@/config/AppConstants";
import { RegistrationStore } from "@/stores/RegistrationStore";

// The second brand creates its user before the sign-up ends. The phone keeps that, so that the same code goes on from there.

const storedAs = [
  ["firstName", "bwdFirstName"],
  ["lastName", "bwdLastName"],
  ["email", "bwdEmail"],
  ["accessCode", "bwdProvisionalID"],
  ["BWDUserID", "bwdUserID"],
  ["BWDOfferID", "bwdOfferID"],
  ["BWDOrderID", "bwdOrderID"],
  ["lookUpData", "bwdLookUpData"],
] as const;

export async function storeBwdSignUp(typedCode: string) {
  // The code last: it must never lead to a record that is half another person's.
  await RegistrationStore.bwdAccessCode.clear();
  await Promise.all(storedAs.map(([field, stored]) => RegistrationStore[stored].set(RegistrationStore[field])));
  await RegistrationStore.bwdAccessCode.set(typedCode);
}

/** Answers whether the code has a sign-up on this phone, which is then the one under way. */
export async function restoreBwdSignUp(typedCode: string) {
  const { bwdAccessCode, bwdEmail } = RegistrationStore;
  if (typedCode !== (await bwdAccessCode.get()) || !(await bwdEmail.get())) return false;
  RegistrationStore.clearPersonalData();
  RegistrationStore.BreachCodeType = AppConstants.BreachCodeType.bwd;
  for (const [field, stored] of storedAs) RegistrationStore[field] = await RegistrationStore[stored].get();
  return true;
}
