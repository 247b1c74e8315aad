import { useDocumentsImagesDetailLogic } from "@/features/vault/files/useDocumentsImagesDetailLogic";
import { useDocumentsLandingLogic } from "@/features/vault/files/useDocumentsLandingLogic";
import { addOption, useImageLandingLogic } from "@/features/vault/files/useImageLandingLogic";
import { useViewImageLogic } from "@/features/vault/files/useViewImageLogic";
import { usePasswordDetailsLogic } from "@/features/vault/passwords/usePasswordDetailsLogic";
import { usePasswordLandingLogic } from "@/features/vault/passwords/usePasswordLandingLogic";
import { useAddLostWalletLogic } from "@/features/vault/wallet/useAddLostWalletLogic";
import { useLostWalletListLogic } from "@/features/vault/wallet/useLostWalletListLogic";
import { sheetOptions, useViewLostWalletLogic } from "@/features/vault/wallet/useViewLostWalletLogic";
import type { Routes } from "@/tables/routes";
import type { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import { typedField } from "@/test/typedField";
import type { Write } from "./playWrite";

type Account = ReturnType<typeof localBackEnd.account>;

export const entries = {
  websiteName: "Bank",
  websitePassword: "Invented-9!",
  websiteUrl: "",
  websiteUsername: "nora",
  notes: "",
};
const passwordsOf = (records: { websiteName: string; websitePassword: string; favorite: boolean }[]) =>
  records
    .map(({ websiteName, websitePassword, favorite }) => `${websiteName} ${websitePassword} ${favorite ? "*" : ""}`)
    .sort();
const heldPasswords = (account: Account) => passwordsOf(account.savedPasswords);

/** The list, left for the details of its first record, or for a new one. */
export async function openPassword(isNew = false) {
  const list = await renderLogic(usePasswordLandingLogic);
  const [passwordObj] = isNew ? [] : list.logic.passwordData;
  await list.navigation.blur();
  const params = { isEditFlow: isNew, passwordObj, rePushed: false };
  const details = await renderLogic(usePasswordDetailsLogic, { route: { params } });
  details.logic.form.fieldRef("websiteName")(typedField(""));
  const shown = async () => {
    await list.navigation.focus();
    return passwordsOf(list.logic.passwordData);
  };
  return { list, details, shown };
}

const itemsOf = (items: object[]) =>
  items.map((item) => JSON.stringify({ ...item, recordExtId: undefined, AssetType: undefined })).sort();
const heldItems = ({ wallet }: Account) => itemsOf(wallet.map(({ record }) => record));

export const openWallet = async () => {
  const list = await renderLogic(useLostWalletListLogic);
  const shown = async () => {
    await list.navigation.focus();
    return itemsOf(list.logic.shownRows.map((row) => row?.selectedWalletItem.walletResponse ?? {}));
  };
  return { list, shown };
};

/** The list, left for the view of the bicycle lock. */
export async function openItem() {
  const { list, shown } = await openWallet();
  const row = list.logic.shownRows.find((row) => row?.value1 === "Bicycle lock");
  await list.act((logic) => row && logic.handleEditWalletTap(row));
  const params = list.navigation.navigate.mock.lastCall?.[1] as Routes["ViewLostWallet"];
  await list.navigation.blur();
  return { shown, view: await renderLogic(useViewLostWalletLogic, { route: { params } }) };
}

/** With `changes` in the inputs, by their places. */
export async function openItemForm(params: Routes["AddLostWallet"], changes: Record<number, string>) {
  const form = await renderLogic(useAddLostWalletLogic, { route: { params } });
  for (const slot of form.logic.arrayToLoad.keys()) {
    const { ref, valueToShow } = form.logic.slotProps(slot);
    ref(typedField(changes[slot] ?? valueToShow));
  }
  return () => form.logic.handleContinueButton();
}

const namesOf = (files: { label: string }[]) => files.map(({ label }) => label).sort();
const heldFiles = ({ files }: Account) => namesOf(files.map(({ name }) => ({ label: name })));

/** Both lists: they come in one answer. */
export async function openFiles() {
  const documents = await renderLogic(useDocumentsLandingLogic);
  const images = await renderLogic(useImageLandingLogic);
  const shown = async () => {
    await documents.navigation.focus();
    await images.navigation.focus();
    return namesOf([
      ...documents.logic.documentState.filteredDocArray,
      ...images.logic.imageLandingState.initialImagesArray,
    ]);
  };
  return { documents, images, shown };
}

/** The lists, left for the details of the first document or image. */
export async function openFile(isImage: boolean) {
  const { documents, images, shown } = await openFiles();
  const [document] = documents.logic.documentState.filteredDocArray;
  const [image] = images.logic.imageLandingState.initialImagesArray;
  if (!document || !image) throw new Error("The vault is empty");
  await documents.navigation.blur();
  await images.navigation.blur();
  const params = { selectedVaultItem: isImage ? image : document, isImage };
  return {
    documents,
    images,
    shown,
    params,
    details: await renderLogic(useDocumentsImagesDetailLogic, { route: { params } }),
  };
}

export const vaultWrites: Write[] = [
  {
    route: "addNewWalletItem",
    held: heldItems,
    async open() {
      const { list, shown } = await openWallet();
      await list.navigation.blur();
      const params = { isEditFlow: false, selectedAssetType: "COMBINATION" } as const;
      return { shown, tap: await openItemForm(params, { 0: "Safe", 1: "7788", 2: "", 3: "", 4: "" }) };
    },
  },
  {
    route: "updateWalletItem",
    held: heldItems,
    async open() {
      const { shown, view } = await openItem();
      await view.act((logic) => logic.handleActionSheetAction(sheetOptions.edit));
      return { shown, tap: await openItemForm(view.navigation.navigate.mock.lastCall?.[1], { 2: "Cellar" }) };
    },
  },
  {
    route: "deleteWalletItem",
    held: heldItems,
    async open() {
      const { shown, view } = await openItem();
      return { shown, tap: () => view.logic.deleteVaultAsset() };
    },
  },
  {
    route: "secureUploadFiles",
    held: heldFiles,
    async open() {
      const { images, shown } = await openFiles();
      device.clock.pause = async () => {};
      device.pickers.choosePhoto = async () => ({ assets: [{ base64: "AAAA", fileName: "passport.png" }] });
      return { shown, tap: () => images.logic.handleActionSheetAction(addOption.camera + 1) };
    },
  },
  ...[true, false].flatMap((isImage): Write[] => [
    {
      route: "UpdateSecureFiles",
      by: isImage ? "an image" : "a document",
      held: heldFiles,
      async open() {
        const { shown, details } = await openFile(isImage);
        return { shown, tap: () => details.logic.editDoc("holiday") };
      },
    },
    {
      route: "deleteSecureFiles",
      by: isImage ? "an image" : "a document",
      held: heldFiles,
      async open() {
        const { shown, details } = await openFile(isImage);
        return { shown, tap: () => details.logic.handleConfirmButton() };
      },
    },
  ]),
  {
    route: "deleteSecureFiles",
    by: "an image on show",
    held: heldFiles,
    async open() {
      const { shown, params } = await openFile(true);
      const image = await renderLogic(useViewImageLogic, { route: { params } });
      return { shown, tap: () => image.logic.handleConfirmButton() };
    },
  },
  {
    route: "setNewPassword",
    held: heldPasswords,
    async open() {
      const { details, shown } = await openPassword(true);
      await details.act(({ form }) => form.fill(entries));
      return { shown, tap: () => details.logic.handleContinueButton() };
    },
  },
  {
    route: "updatePassword",
    by: "an edit",
    held: heldPasswords,
    async open() {
      const { details, shown } = await openPassword();
      await details.act((logic) => logic.handleActionSheetAction(1));
      await details.act(({ form }) => form.setText("websitePassword", entries.websitePassword));
      return { shown, tap: () => details.logic.handleContinueButton() };
    },
  },
  {
    route: "updatePassword",
    by: "a star in the form",
    held: heldPasswords,
    async open() {
      const { details, shown } = await openPassword();
      await details.act((logic) => logic.handleActionSheetAction(1));
      await details.act((logic) => logic.manageFavoriteTap());
      return { shown, tap: () => details.logic.handleContinueButton() };
    },
  },
  {
    route: "updatePassword",
    by: "a star in the list",
    held: heldPasswords,
    isSilent: true,
    async open() {
      const list = await renderLogic(usePasswordLandingLogic);
      const [first] = list.logic.passwordData;
      return {
        tap: () => first && list.logic.handleFavoriteTap(first),
        async shown() {
          await list.navigation.focus();
          return passwordsOf(list.logic.passwordData);
        },
      };
    },
  },
  {
    route: "updatePassword",
    by: "a star in the details",
    held: heldPasswords,
    isSilent: true,
    async open() {
      const { details, shown } = await openPassword();
      return { shown, tap: () => details.logic.manageFavoriteTap() };
    },
  },
  {
    route: "deletePassword",
    held: heldPasswords,
    async open() {
      const { details, shown } = await openPassword();
      return { shown, tap: () => details.logic.removePassword() };
    },
  },
];
