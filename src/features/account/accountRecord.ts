import { AccountApi } from "@/api/AccountApi";
import { accepted, notRefused } from "@/screen/accepted";
import { carryOut } from "@/screen/carryOut";
import { inBackground } from "@/screen/inBackground";
import { AccountStore } from "@/stores/AccountStore";
import type { AccountInformation, UnifiedAccountInfo } from "@/stores/accountRecords";
import { VaultStore } from "@/stores/VaultStore";
import { FieldTypes } from "@/tables/FieldTypes";
import { valueIn } from "@/ui/form/validate";
import { getPhoneNumberWithoutCountryCallingToDisplay } from "@/utils/nationalPhoneNumber";

/** Also finds the calling code of the account's country. The texts keep their language. */
export async function loadAccount() {
  return notRefused(await AccountApi.getPersonalInfoFromConsolidation(true))._unifiedAccountInfo;
}

/** An empty field may come back as null, or not at all. */
const contentOf = (account: UnifiedAccountInfo) => JSON.stringify(account, (_name, value) => value || undefined);

/**
 * The server takes only the whole record. So it is read anew first: what another page or device has saved meanwhile
 * stays. Answers the record before and after.
 */
export async function saveAccountChanges(
  label: string,
  changesTo: (account: UnifiedAccountInfo) => Partial<UnifiedAccountInfo>,
) {
  const read = async () => notRefused(await AccountApi.getPersonalInfoFromConsolidation(false, false));
  const withChanges = (record: AccountInformation) => {
    const account = record._unifiedAccountInfo;
    return { ...record, _unifiedAccountInfo: { ...account, ...changesTo(account) } };
  };
  let current = await AccountStore.accountInfo.get();
  const save = async () => {
    current = await read();
    return accepted(await AccountApi.savePersonalInfoFromConsolidation(withChanges(current)));
  };
  await carryOut(label, save, {
    record: "account",
    isDone: async () => {
      const held = await read();
      return contentOf(withChanges(held)._unifiedAccountInfo) === contentOf(held._unifiedAccountInfo);
    },
    reload() {
      AccountStore.reloadContactInfoPage = true;
      VaultStore.isVaultUpdated = true;
    },
  });
  const changed = withChanges(current);
  // The biometric list is searched by the stored address, also when the next load fails.
  inBackground(AccountStore.accountInfo.set(changed));
  return { before: current._unifiedAccountInfo, after: changed._unifiedAccountInfo };
}

/** A number that the user has left as it was shown is neither checked nor given another calling code. */
export const isPhoneNumberKept = (typed: string, stored: string) =>
  typed !== "" && typed === valueIn(getPhoneNumberWithoutCountryCallingToDisplay(stored), FieldTypes.phoneNumber);
