import { usePasswordDetailsLogic } from "@/features/vault/passwords/usePasswordDetailsLogic";
import { usePasswordLandingLogic } from "@/features/vault/passwords/usePasswordLandingLogic";
import type { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import { typedField } from "@/test/typedField";
import type { Write } from "./playWrite";

const entries = {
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
const heldPasswords = (account: ReturnType<typeof localBackEnd.account>) => passwordsOf(account.savedPasswords);

/** The list, left for the details of its first record, or for a new one. */
async function openPassword(isNew = false) {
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

export const vaultWrites: Write[] = [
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
    by: "a star in the list",
    held: heldPasswords,
    isSilent: true,
    async open() {
      const list = await renderLogic(usePasswordLandingLogic);
      const [first] = list.logic.passwordData;
      return {
        tap: () => first && list.logic.handleFavoriteTap(first),
        shown: async () => passwordsOf(list.logic.passwordData),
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
