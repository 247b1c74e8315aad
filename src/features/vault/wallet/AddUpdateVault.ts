import type { LostWalletItem, LostWalletRequest } from "@/api/VaultApi";
import { getPlainPhoneNumber } from "@/utils/phoneNumbers";
import type { SelectedWalletItem, WalletKind } from "./VaultType";
import type { WalletField } from "./walletFields";
import { walletKinds } from "./walletKinds";

/** A row of the form with the text that it holds. */
export interface FilledField {
  field: WalletField;
  text: string;
}

export const textToStore = ({ field, text }: FilledField) =>
  field.isDigitsOnly ? getPlainPhoneNumber(text) : (field.conversion?.toStored(text) ?? text);

/** The requests that add, change and delete an item. A kind that can only be read has none. */
export const AddUpdateVault = {
  /** The kind's members and no others. Those without a row keep what is `stored`; in a new item they are empty. */
  getVaultItem(kind: WalletKind, rows: FilledField[], stored?: LostWalletItem): LostWalletRequest | undefined {
    const { request } = walletKinds[kind];
    if (!request) return undefined;
    const item = Object.fromEntries(request.members.map((member) => [member, stored ? stored[member] : ""]));
    for (const row of rows) item[row.field.member] = textToStore(row);
    return { "lost-wallet": { [request.group]: item } };
  },

  /** The item whole, as the list has it. */
  getWalletObjectToUpdate({ walletType, walletResponse }: SelectedWalletItem): LostWalletRequest | undefined {
    const { request } = walletKinds[walletType];
    return request && { "lost-wallet": { [request.group]: walletResponse } };
  },
};
