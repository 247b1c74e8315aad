import { VaultApi } from "@/api/VaultApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal } from "@/screen/Refusal";
import { download } from "@/services/downloads";
import type { VaultFile } from "@/stores/VaultStore";
import { showAlertWithoutTitle } from "@/utils/dialogs";

/** Up to the first dot. */
export const titleOf = (label?: string) => label?.split(".")[0] ?? "";

/** At the last dot, which goes with the ending. Without a dot all of it is the name. */
export function splitLabel(label = "") {
  const [, name = label, ending = ""] = /^(.*)(\.[^.]*)$/s.exec(label) ?? [];
  return { name, ending };
}

/** Decoders go by the content, whatever type the address names. */
export const pictureOf = (content: string) => ({ uri: `data:image/png;base64,${content}` });

export async function deleteFile(file: VaultFile) {
  const { Status } = await VaultApi.deleteSecureFiles(file);
  if (!Status) throw new Refusal(MessageConstants.Vault.vaultDocuments.deleteFailed);
}

/** An empty file would replace an earlier download of the same name. */
export async function saveToPhone({ label, ItemBytes }: VaultFile) {
  if (ItemBytes) await download(label, ItemBytes);
  else showAlertWithoutTitle(MessageConstants.Common.error);
}
