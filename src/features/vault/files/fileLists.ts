import dayjs from "dayjs";
import { VaultApi } from "@/api/VaultApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { Change } from "@/screen/carryOut";
import { Refusal } from "@/screen/Refusal";
import { type VaultFile, VaultStore } from "@/stores/VaultStore";
import { getDocumentType, getFileType } from "@/utils/fileTypes";
import { requiredList } from "@/utils/requiredList";

export async function fetchFileList() {
  const { HasError, vaultItem } = await VaultApi.getUserDocumentImagesList();
  if (HasError) throw new Refusal();
  return requiredList(vaultItem);
}

/** One request for both lists, also while it is under way. */
export function getFileList() {
  if (VaultStore.documentData) return VaultStore.documentData;
  const answer = fetchFileList();
  VaultStore.documentData = answer;
  answer.catch(() => {
    if (VaultStore.documentData === answer) VaultStore.documentData = undefined;
  });
  return answer;
}

/** What each change of a file has in common, with the flags of the lists that show it. A new file has no id yet. */
export const fileChange = (
  id: VaultFile["id"] | undefined,
  ...lists: ("isDocUpdated" | "isImageUpdated")[]
): Change => ({
  record: id === undefined ? undefined : `file ${id}`,
  reload: () => {
    VaultStore.documentData = undefined;
    for (const flag of lists) VaultStore[flag] = true;
  },
});

/** "PDF", "Word" and so on. A file without one counts as an image. */
export const displayTypeOf = (label: string) => getFileType(getDocumentType(label));

/** The newest first, one for each id. Their `vaultType` becomes the type that is displayed. */
export function documentsIn(files: VaultFile[]) {
  const byId = new Map(files.map((file) => [file.id, file]));
  const documents = [...byId.values()].reverse().filter(({ label }) => displayTypeOf(label) !== "");
  for (const document of documents) document.vaultType = displayTypeOf(document.label);
  return documents;
}

/** The newest first. */
export const imagesIn = (files: VaultFile[]) => files.filter(({ label }) => displayTypeOf(label) === "").reverse();

/** The types that the user can choose, by their places in `GlobalStore.filterTypeArray`. */
export const DocumentCheckBox = { checkBoxWord: 0, checkBoxPDF: 1, checkBoxExcel: 2, checkBoxPPT: 3 } as const;

const DocumentExtensionTypes: Record<number, string[]> = {
  [DocumentCheckBox.checkBoxWord]: ["doc", "docx"],
  [DocumentCheckBox.checkBoxPDF]: ["pdf"],
  [DocumentCheckBox.checkBoxExcel]: ["xls", "xlsx"],
  [DocumentCheckBox.checkBoxPPT]: ["ppt", "pptx"],
};

export function filterByType(documents: VaultFile[], typeChoice: boolean[]) {
  const extensions = typeChoice.flatMap((isChosen, place) => (isChosen && DocumentExtensionTypes[place]) || []);
  return documents.filter(({ label }) => extensions.includes(getDocumentType(label)));
}

export function documentsNamed(text: string, documents: VaultFile[]) {
  const wanted = text.toUpperCase();
  return documents.filter(({ label }) => label.toUpperCase().includes(wanted));
}

/** Equal names keep their order in both directions. */
export function sortedByLabel(documents: VaultFile[], isAscending: boolean) {
  const { compare } = new Intl.Collator();
  return [...documents].sort((one, other) => (isAscending ? 1 : -1) * compare(one.label, other.label));
}

/** Empty for a date that lacks or can't be read. */
export function dateAddedOf({ createdDate }: VaultFile) {
  const date = dayjs(createdDate || Number.NaN);
  return date.isValid() ? date.format(MessageConstants.Validation.dateFormat) : "";
}
