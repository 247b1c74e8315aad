import { VaultApi } from "@/api/VaultApi";
import type { Change } from "@/screen/carryOut";
import { VaultStore } from "@/stores/VaultStore";
import { type FilledField, textToStore } from "./AddUpdateVault";
import { fillSlots, rowsToWrite } from "./formSlots";
import { storedText } from "./storedText";
import type { SelectedWalletItem } from "./VaultType";
import { ViewVault } from "./ViewVault";
import { walletKinds } from "./walletKinds";
import { getFormedData, reportsSuccess } from "./walletListRows";

const idOf = (item: SelectedWalletItem) => storedText(item, "recordExtId");

/** Whether both are one item, before and after a change. */
export const isSameItem = (one: SelectedWalletItem, other: SelectedWalletItem) =>
  one === other || (one.walletType === other.walletType && idOf(one) !== "" && idOf(one) === idOf(other));

export async function getHeldItems() {
  const answer = await VaultApi.getLostWalletAssetList();
  if (!reportsSuccess(answer)) throw new Error("The answer holds no wallet");
  return getFormedData(answer).flatMap((row) => row?.selectedWalletItem ?? []);
}

/** An item as the back end holds it now. One that is gone stays as given: what is done with it will be refused. */
export const getHeldItem = async (item: SelectedWalletItem) =>
  (await getHeldItems()).find((held) => isSameItem(held, item)) ?? item;

/** Whether the item's form would open with what was written, perhaps in another language. */
export function holds(item: SelectedWalletItem, written: FilledField[]) {
  const { fields } = walletKinds[item.walletType];
  const rows = rowsToWrite(fields, fillSlots(fields, ViewVault.handleVaultData(item)));
  return written.every((row) => {
    const held = rows.find(({ field }) => field.member === row.field.member);
    // Of a card's number the back end may keep no more than the last four digits.
    const start = row.field.member === "cardNumber" ? -4 : 0;
    return !!held && textToStore(held).slice(start) === textToStore(row).slice(start);
  });
}

/** What each change of the wallet has in common; a new item has no record yet. */
export const walletChange = (item?: SelectedWalletItem): Change => ({
  record: item && `wallet item ${idOf(item)}`,
  reload: () => {
    VaultStore.isLostWalletUpdated = true;
  },
});
