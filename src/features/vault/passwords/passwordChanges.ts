import { notRefused } from "@/screen/accepted";
import { type Change, carryOut } from "@/screen/carryOut";
import { VaultStore } from "@/stores/VaultStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { requiredList } from "@/utils/requiredList";
import type { PasswordEntries, PasswordRecord, SecurePasswordApi } from "./SecurePasswordApi";

/** Anything but a whole record, sent back, would blank a password. */
export async function getStoredPassword(api: SecurePasswordApi, recordExtId: string) {
  const stored = await api.getPasswordDetails(recordExtId);
  if (!stored.recordExtId || stored.hasError) throw new Error("The answer holds no password record");
  return stored;
}

/** The back end tells of a failure in the first record: that is no list without the others. */
export async function getStoredPasswords(api: SecurePasswordApi) {
  const records = requiredList(await api.getPasswordList());
  if (records[0]?.hasError) throw new Error("The answer holds no passwords");
  return records;
}

/**
 * What the user has made of the `opened` record, and what was `sent` since then. The rest may have changed elsewhere, or
 * may be missing.
 */
export const editsOf = (
  opened: PasswordRecord,
  entries: PasswordEntries,
  sent: Set<string>,
): Partial<PasswordEntries> =>
  Object.fromEntries(
    Object.entries(entries).filter(
      ([name, value]) => sent.has(name) || (opened[name as keyof PasswordEntries] || "") !== (value || ""),
    ),
  );

export const holds = (record: PasswordRecord, entries: Partial<PasswordEntries>) =>
  Object.entries(entries).every(([name, value]) => record[name as keyof PasswordEntries] === value);

/** What each change of a stored password has in common; a new one has no record yet. */
export const passwordChange = (record?: Pick<PasswordRecord, "recordExtId">): Change => ({
  record: record && `password ${record.recordExtId}`,
  reload: () => {
    VaultStore.isPasswordDetailUpdated = true;
  },
});

/** Turns the star of the record as the back end holds it, or sets it to `favorite`. */
export function starPassword(api: SecurePasswordApi, recordExtId: string, favorite?: boolean) {
  let wanted = favorite;
  const send = async () => {
    const stored = await getStoredPassword(api, recordExtId);
    wanted ??= !stored.favorite;
    return notRefused(await api.updatePassword({ ...stored, favorite: wanted }));
  };
  return carryOut(CrashContexts.vault.updatePassword, send, {
    isDone: async () => (await getStoredPassword(api, recordExtId)).favorite === wanted,
    ...passwordChange({ recordExtId }),
  });
}
