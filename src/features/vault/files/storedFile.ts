import { VaultApi } from "@/api/VaultApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { carryOut } from "@/screen/carryOut";
import { Refusal, Unsaid } from "@/screen/Refusal";
import { download } from "@/services/downloads";
import type { VaultFile } from "@/stores/VaultStore";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { fetchFileList, fileChange } from "./fileLists";

/** Up to the first dot. */
export const titleOf = (label?: string) => label?.split(".")[0] ?? "";

/** At the last dot, which goes with the ending. Without a dot all of it is the name. */
export function splitLabel(label = "") {
  const [, name = label, ending = ""] = /^(.*)(\.[^.]*)$/s.exec(label) ?? [];
  return { name, ending };
}

/** Decoders go by the content, whatever type the address names. */
export const pictureOf = (content: string) => ({ uri: `data:image/png;base64,${content}` });

export function deleteFile(label: string, { id }: VaultFile, ...lists: ("isDocUpdated" | "isImageUpdated")[]) {
  const send = async () => {
    const { Status } = await VaultApi.deleteSecureFiles({ id });
    if (!Status) throw new (Status === false ? Refusal : Unsaid)(MessageConstants.Vault.vaultDocuments.deleteFailed);
  };
  const isDone = async () => !(await fetchFileList()).some((file) => file.id === id);
  return carryOut(label, send, { isDone, ...fileChange(id, ...lists) });
}

/** An empty file would replace an earlier download of the same name. */
export async function saveToPhone({ label, ItemBytes }: VaultFile) {
  if (ItemBytes) await download(label, ItemBytes);
  else showAlertWithoutTitle(MessageConstants.Common.error);
}
