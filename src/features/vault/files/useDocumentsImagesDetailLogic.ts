/*
 * Drives the details of one vault file: loads its content when the screen gains focus, and
 * renames, deletes, previews or downloads it. The record from the route is shared state that
 * loading and renaming write into, while `useScreenState` holds what is shown and which sheet or
 * dialog is open. A choice in the sheet goes through `handleActionSheetAction`, which opens a
 * dialog or downloads; `editDoc` and `handleConfirmButton` then carry out what a dialog asked for.
 */
import { useRef } from "react";
import { VaultApi } from "@/api/VaultApi";
import { useSecureFileApi } from "@/features/vault/useSecureFileApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { files } from "@/platform/files";
import { notRefused } from "@/screen/accepted";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { alertUserOr } from "@/screen/notify";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import type { VaultFile } from "@/stores/VaultStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { safeFileName } from "@/utils/fileTypes";
import { dateAddedOf, displayTypeOf, fetchFileList, fileChange } from "./fileLists";
import { deleteFile, saveToPhone, splitLabel, titleOf } from "./storedFile";

/**
 * `handleActionSheetAction` compares the index of the tapped button with these, so the buttons
 * have to stand in this order.
 */
export const fileOption = { cancel: 0, rename: 1, delete: 2, download: 3 };

/**
 * A missing label or date leaves its row out. The hook passes `isImageSelected` here, so an image
 * shows the type in its record and another file the type worked out from its label.
 */
function rowsOf(file: VaultFile, isImage: boolean) {
  const { fileName, fileType, dateAdded } = MessageConstants.Vault.vaultDocuments;
  return [
    ...(file.label ? [{ key: fileName, value: splitLabel(file.label).name }] : []),
    { key: fileType, value: isImage ? file.vaultType : displayTypeOf(file.label) },
    ...(file.createdDate ? [{ key: dateAdded, value: dateAddedOf(file) }] : []),
  ];
}

/** Changes `label` and `ItemBytes` in the record itself, which the lists and the image view hold too. */
export function useDocumentsImagesDetailLogic({ navigation, route }: PageProps<"DocumentsImagesDetailPage">) {
  // `isImage` tells from which list the file was opened, `isImageSelected` what the back end takes it for.
  const { selectedVaultItem: file, isImage } = route.params;
  // Image and image both count, and a file without a type is treated as a document.
  const isImageSelected = file.vaultType?.toLowerCase() === "image";
  const logTap = buttonTaps(isImageSelected ? AnalyticsCategories.Images : AnalyticsCategories.Document);
  const events = AnalyticsEvents.vault[isImageSelected ? "image" : "document"];

  const { updateSecureFiles } = useSecureFileApi();
  const { state, load, run, write, update } = useScreenState({
    content: file.ItemBytes ?? "",
    areRowsShown: false,
    titleToDisplay: titleOf(file.label),
    /** A name that couldn't be saved stands in the field again. */
    nameToEdit: titleOf(file.label),
    showOptionsActionSheet: false,
    showRenameDialog: false,
    showDeleteDialog: false,
  });

  const getDocData = () =>
    load(
      CrashContexts.vault.downloadImage,
      async (show) => {
        const { fileContent } = await VaultApi.downloadSecureFile(file.id);
        // An answer without content keeps the bytes that the record had, so a later load can't
        // wipe an earlier one.
        file.ItemBytes = fileContent || file.ItemBytes || "";
        show({ content: file.ItemBytes, areRowsShown: true });
      },
      { keepContent: state.areRowsShown },
    );
  useFocus(getDocData);

  // Goes by the list the file was opened from, not by its type, since that is the list that shows
  // the old name.
  const list = isImage ? "isImageUpdated" : "isDocUpdated";

  const editDoc = async (updatedFileName: string) => {
    const { enterValidName, errorUploading } = MessageConstants.Vault.vaultDocuments;
    update({ showRenameDialog: false });
    if (updatedFileName === "") return showAlertWithoutTitle(enterValidName);
    const rename = async () => {
      const userEmailId = (await AccountStore.accountInfo.get())?._unifiedAccountInfo?.email ?? "";
      return notRefused(
        await updateSecureFiles({ vaultFileId: file.id, updatedFileName, userEmailId }),
        errorUploading,
      );
    };
    const label = updatedFileName + splitLabel(file.label).ending;
    // Serves both the confirmed write and `onFoundLater`, so either way the record and the screen
    // end up the same.
    const showName = () => {
      file.label = label;
      update({ titleToDisplay: updatedFileName, nameToEdit: titleOf(label), areRowsShown: true });
    };
    const change = {
      // The id alone would also match a file that kept its old name, so the whole new label has to
      // match as well.
      isDone: async () => (await fetchFileList()).some((held) => held.id === file.id && held.label === label),
      onFoundLater: showName,
      ...fileChange(file.id, list),
    };
    if (!(await write(CrashContexts.vault.updateImage, rename, change, alertUserOr(errorUploading)))) {
      return update({ nameToEdit: updatedFileName });
    }
    logTap(events.rename);
    showName();
  };

  const handleConfirmButton = async () => {
    update({ showDeleteDialog: false });
    const label = CrashContexts.vault.deleteImage;
    // From the images this flags both lists; from the documents the same flag is set twice, which
    // changes nothing. A failed deletion stays on the page.
    if (!(await run(label, () => deleteFile(label, file, "isDocUpdated", list)))) return;
    logTap(events.delete);
    navigation.goBack();
  };

  // The phone refuses a second viewer while the first is opening.
  const isViewerOpen = useRef(false);

  const handleVaultDetails = async () => {
    if (isViewerOpen.current) return;
    logTap(events.preview);
    if (isImageSelected) return navigation.navigate("ViewImagePage", { selectedVaultItem: file });
    // Set before the first await, as a second tap could otherwise get past the check above while
    // the file is being opened.
    isViewerOpen.current = true;
    await attempt(CrashContexts.vault.previewFailed, async () => {
      const address = await files.view(safeFileName(file.label), state.content);
      if (address) navigation.navigate("ViewDocumentPage", { title: state.titleToDisplay, address });
    });
    // Reached after a failed opening too, because `attempt` deals with the error. Otherwise no
    // document could be opened again on this page.
    isViewerOpen.current = false;
  };

  const handleActionSheetAction = async (index: number) => {
    // One update closes the sheet and opens at most one dialog; cancel matches neither and just
    // closes it.
    update({
      showOptionsActionSheet: false,
      showRenameDialog: index === fileOption.rename,
      showDeleteDialog: index === fileOption.delete,
    });
    if (index === fileOption.download) await saveToPhone(file);
  };

  return {
    // What an earlier load has brought outlasts a failed one.
    viewDocImageState: { ...state, hasError: state.hasError && !state.areRowsShown },
    getDocData,
    isImageSelected,
    valuesToDisplay: rowsOf(file, isImageSelected),
    showActionSheet: () => update({ showOptionsActionSheet: true }),
    // Puts the saved name back, so that a name left over from a failed rename doesn't greet the
    // user next time.
    hideRenameAlert: () => update({ showRenameDialog: false, nameToEdit: titleOf(file.label) }),
    hideDeleteAlert: () => update({ showDeleteDialog: false }),
    handleActionSheetAction,
    handleVaultDetails,
    editDoc,
    handleConfirmButton,
  };
}
