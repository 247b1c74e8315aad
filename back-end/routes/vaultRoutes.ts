/*
 * Keeps three collections of an account: wallet items, files and saved passwords, each with
 * handlers to list, add, change and delete. Entries are found by an id that is made here with
 * randomUUID when they are added. A wallet request wraps its item in a group name, and itemIn
 * turns that into the stored form of group and record. Failures are told in the answer's own
 * fields, whose names and spelling differ from endpoint to endpoint.
 */
import { randomUUID } from "node:crypto";
import { flag, type GatewayRoutes, given, list, oneOf, optional, record, taking, text, writes } from "../route";
import { type Account, cardByLastFour, type SavedPassword, slashedMoment, type WalletItem, type World } from "../world";

/** The groups of the requests and the lists of the answer. */
const walletLists: Record<string, string> = {
  "lost-wallet-creditcard": "walletItemCreditCard",
  "lost-wallet-bankacc": "walletItemBankAccount",
  "lost-wallet-customerreward": "walletItemCustomerRewardCard",
  "lost-wallet-combination": "walletItemCombination",
  "lost-wallet-ssn": "walletItemSSN",
  "lost-family-member": "walletItemFamilyMembers",
  "lost-wallet-driver": "walletItemDriverLicence",
  "lost-wallet-medicalcard": "walletItemMedicalCard",
  "lost-wallet-genericcard": "walletItemGenericIDs",
  "lost-wallet-passport": "walletItemPassport",
};

/**
 * Names just the id. itemIn stores the other fields of an item as they came, apart from AssetType
 * and the card number.
 */
const item = record({ recordExtId: text }, true);
/**
 * Built from the keys of walletLists, so a new group added there is accepted in requests and
 * appears in the answer as well.
 */
const walletRequest = {
  "lost-wallet": record(Object.fromEntries(Object.keys(walletLists).map((group) => [group, optional(item)]))),
};

/** The one item of a request, if it names any. */
function itemIn(body: Record<string, unknown>): WalletItem | undefined {
  // Takes the first group that the request names and ignores further ones. An empty object gives
  // undefined, which callers must handle.
  const [entry] = Object.entries(body);
  if (!entry) return undefined;
  const [group, given] = entry;
  // AssetType is split off here so that it isn't stored with the record.
  const { AssetType, ...stored } = given as WalletItem["record"];
  const number = stored.cardNumber;
  // For credit cards, cardNumber is replaced by the result of cardByLastFour. A cardNumber in
  // another group, or one that isn't text, is stored unchanged.
  const isCard = group === "lost-wallet-creditcard" && typeof number === "string";
  return {
    group,
    record: { ...stored, ...(isCard && { cardNumber: cardByLastFour(number) }) } as WalletItem["record"],
  };
}

/**
 * Handlers return these two objects themselves and not copies, so nothing may change them.
 */
const done = { isSuccess: true, errors: [] };
const missing = { isSuccess: false, errors: ["This item no longer exists."] };

/**
 * Returns the item's index in the wallet, or -1 if no id matches. Callers must test for that,
 * because splice and index access would take -1 without complaint.
 */
const place = ({ wallet }: Account, wanted: WalletItem | undefined) =>
  wallet.findIndex((one) => one.record.recordExtId === wanted?.record.recordExtId);

/** Noon: the world has days, not hours. */
const noon = ({ today }: World) => `${today}T12:00:00`;

/**
 * Takes the two dates out under their stored names and sends them under the names the app reads.
 * Whatever else is saved passes through.
 */
const sendPassword = ({ updated, passwordChanged, ...saved }: SavedPassword) => ({
  ...saved,
  lastUpdateDate: slashedMoment(updated),
  lastPasswordChangedDate: slashedMoment(passwordChanged),
  isSuccess: true,
  hasError: false,
});

/**
 * Serves twice: as the shape of a request and, in updatePassword, as the list of fields to copy. A
 * field added here is therefore accepted and updated together.
 */
const newPassword = {
  favorite: flag,
  websiteName: text,
  websitePassword: text,
  websiteUrl: text,
  websiteUsername: text,
  notes: text,
};
/**
 * Matches from the last dot to the end, so "tax.2023.pdf" gives ".pdf". A name without a dot gives
 * empty text.
 */
const extensionOf = (name: string) => name.match(/\.[^.]*$/)?.[0] ?? "";

/**
 * In the item list each group has its key, with an empty array if it holds nothing. Email is added
 * for this answer alone and has no place in walletRequest.
 */
export const vaultRoutes: GatewayRoutes = {
  "{edition}:api/lostWallet/getWalletItemList": given({}, ({ account: { wallet } }) => ({
    "is-success": true,
    "error-message": "",
    "lost-wallet-response": Object.fromEntries(
      Object.entries({ ...walletLists, email: "walletItemEmailAddress" }).map(([group, name]) => [
        name,
        wallet.filter((one) => one.group === group).map((one) => one.record),
      ]),
    ),
  })),

  "{edition}:api/lostWallet/addNewWalletItem": writes(
    given(walletRequest, ({ account }, body) => {
      const added = itemIn(body["lost-wallet"]);
      if (!added) return { isSuccess: false, errors: ["There is nothing to add."] };
      // The new id is spread last, so it wins over a recordExtId sent by the app.
      account.wallet.push({ ...added, record: { ...added.record, recordExtId: randomUUID() } });
      return done;
    }),
  ),

  "{edition}:api/lostWallet/updateWalletItem": writes(
    given(walletRequest, ({ account }, body) => {
      const changed = itemIn(body["lost-wallet"]);
      const at = place(account, changed);
      // A request without an item and an item with an unknown id get the same answer. The first
      // test also tells TypeScript that changed is defined below.
      if (!changed || at < 0) return missing;
      // Replaces the whole item and merges nothing: a field that the request leaves out is gone
      // afterwards. The id stays the same, as the item was found by it.
      account.wallet[at] = changed;
      return done;
    }),
  ),

  "{edition}:api/lostWallet/deleteWalletItem": writes(
    given(walletRequest, ({ account }, body) => {
      const at = place(account, itemIn(body["lost-wallet"]));
      if (at < 0) return missing;
      // Removes the entry in place, which moves later items down by one. Indexes from place
      // therefore mustn't be kept across requests.
      account.wallet.splice(at, 1);
      return done;
    }),
  ),

  "{edition}:api/securevault/getUserFileListWithThumbnail": given(
    { VaultTypes: list(oneOf("image", "document")) },
    ({ account: { files } }) => ({
      HasError: false,
      vaultItem: files.map(({ id, name, kind, at, content }) => ({
        id,
        label: name,
        vaultType: kind,
        createdDate: at,
        thumbnail: kind === "Image" ? content : "", // the service sends a smaller one
      })),
    }),
  ),

  "{edition}:api/securevault/downloadSecureFile": given({ "vault-id": text }, ({ account: { files } }, body) => ({
    fileContent: files.find(({ id }) => id === body["vault-id"])?.content ?? "",
  })),

  "{edition}:api/securevault/secureUploadFiles": writes(
    given(
      { VaultFileInfo: record({ FileContent: text, Label: text, ErrorMessage: optional(text) }) },
      ({ account, world }, { VaultFileInfo: { FileContent, Label } }) => {
        if (!FileContent || !Label) return { HasError: true, ErrorText: "The file is empty." };
        // The kind follows from the ending of the label, in either case: "Scan.JPG" is an Image,
        // while "scan.pdf" or a label without an ending is a Document. The file list sends a
        // thumbnail for "Image" alone, so the spelling must match there.
        const kind = /^\.(png|jpe?g|heic|gif|bmp)$/i.test(extensionOf(Label)) ? "Image" : "Document";
        account.files.push({ id: randomUUID(), name: Label, kind, at: noon(world), content: FileContent });
        return { HasError: false, ErrorText: "" };
      },
    ),
  ),

  "{edition}:api/securevault/deleteSecureFiles": writes(
    given({ "vault-id": text }, ({ account }, body) => {
      const left = account.files.filter(({ id }) => id !== body["vault-id"]);
      // Compared before the new list is stored, since both lengths would be equal afterwards.
      // Status is true when a file was removed.
      const Status = left.length < account.files.length;
      account.files = left;
      return { Status };
    }),
  ),

  "{edition}:api/securevault/UpdateSecureFiles": writes(
    given(
      { vaultFileId: text, updatedFileName: text, userEmailId: text },
      ({ account }, { vaultFileId, updatedFileName }) => {
        const file = account.files.find(({ id }) => id === vaultFileId);
        if (!file) return { hasError: true, errors: ["This file no longer exists."] };
        // The old ending is put back on the new name, so "photo.png" renamed to "beach" becomes
        // "beach.png".
        file.name = updatedFileName + extensionOf(file.name);
        return { hasError: false, errors: [] };
      },
    ),
  ),

  "corvane:api/securepassword/getPasswordList": given({}, ({ account }) => account.savedPasswords.map(sendPassword)),

  "corvane:api/securepassword/getPasswordById": given({ recordExtId: text }, ({ account }, { recordExtId }) => {
    const found = account.savedPasswords.find((one) => one.recordExtId === recordExtId);
    return found ? sendPassword(found) : { hasError: true, isSuccess: false };
  }),

  "corvane:api/securepassword/setNewPassword": writes(
    given(newPassword, ({ account, world }, added) => {
      // A new entry starts with both dates equal. They part once something other than the password
      // is changed.
      const dates = { updated: noon(world), passwordChanged: noon(world) };
      account.savedPasswords.push({ ...added, ...dates, recordExtId: randomUUID(), websiteCategory: "" });
      return { HasError: false };
    }),
  ),

  "corvane:api/securepassword/updatePassword": writes(
    taking(record({ ...newPassword, recordExtId: text }, true), ({ account, world }, changed) => {
      const held = account.savedPasswords.find((one) => one.recordExtId === changed.recordExtId);
      if (!held) return { HasError: true };
      // Has to come before the loop below, which overwrites the old password and would leave
      // nothing to compare. Changing just the notes moves updated but not passwordChanged.
      if (changed.websitePassword !== held.websitePassword) held.passwordChanged = noon(world);
      held.updated = noon(world);
      // Copies the fields of newPassword and no others, so the id, the category and the two dates
      // keep their stored values even if the request carries more.
      for (const name of Object.keys(newPassword) as (keyof typeof newPassword)[])
        Object.assign(held, { [name]: changed[name] });
      return { HasError: false };
    }),
  ),

  "corvane:api/securepassword/deletePassword": writes(
    given({ recordExtId: text }, ({ account }, { recordExtId }) => {
      const left = account.savedPasswords.filter((one) => one.recordExtId !== recordExtId);
      // The reverse of Status for files: equal lengths mean that nothing was removed, which is the
      // error.
      const HasError = left.length === account.savedPasswords.length;
      account.savedPasswords = left;
      return { HasError };
    }),
  ),
};
