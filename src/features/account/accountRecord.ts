import { AccountApi } from "@/api/AccountApi";
import { accepted, notRefused } from "@/screen/accepted";
import { inBackground } from "@/screen/inBackground";
import { AccountStore } from "@/stores/AccountStore";
import type { UnifiedAccountInfo } from "@/stores/accountRecords";
import { FieldTypes } from "@/tables/FieldTypes";
import { valueIn } from "@/ui/form/validate";
import { getPhoneNumberWithoutCountryCallingToDisplay } from "@/utils/nationalPhoneNumber";

/** Also finds the calling code of the account's country. The texts keep their language. */
export async function loadAccount() {
  return notRefused(await AccountApi.getPersonalInfoFromConsolidation(true))._unifiedAccountInfo;
}

/**
 * The server takes only the whole record. So it is read anew first: what another page or device has saved meanwhile
 * stays. Answers the record before and after.
 */
export async function saveAccountChanges(changesTo: (account: UnifiedAccountInfo) => Partial<UnifiedAccountInfo>) {
  const current = notRefused(await AccountApi.getPersonalInfoFromConsolidation(false, false));
  const before = current._unifiedAccountInfo;
  const after = { ...before, ...changesTo(before) };
  const changed = { ...current, _unifiedAccountInfo: after };
  accepted(await AccountApi.savePersonalInfoFromConsolidation(changed));
  // The biometric list is searched by the stored address, also when the next load fails.
  inBackground(AccountStore.accountInfo.set(changed));
  return { before, after };
}

/** A number that the user has left as it was shown is neither checked nor given another calling code. */
export const isPhoneNumberKept = (typed: string, stored: string) =>
  typed !== "" && typed === valueIn(getPhoneNumberWithoutCountryCallingToDisplay(stored), FieldTypes.phoneNumber);
