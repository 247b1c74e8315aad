import { getMaskDate } from "@/utils/dates";
import { transform } from "@/utils/masks";
import { readable, storedText } from "./storedText";
import type { SelectedWalletItem } from "./VaultType";
import type { WalletField } from "./walletFields";
import { walletKinds } from "./walletKinds";

export interface WalletViewRow {
  /** The title, which the member's row in the form has too. */
  key: string;
  value: string;
  /** The masked form of a number or a date of birth. */
  encryptValue?: string;
}

function viewRow(item: SelectedWalletItem, { member, title, conversion, mask }: WalletField): WalletViewRow[] {
  const stored = storedText(item, member);
  const shown = conversion ? conversion.toShown(stored) : stored;
  if (stored === "" || shown === undefined) return [];
  const row = { key: title, value: readable(item, shown) };
  return [mask ? { ...row, encryptValue: mask === "date" ? getMaskDate(shown) : transform(stored) } : row];
}

export const ViewVault = {
  /** A row for each member that holds something to show. */
  handleVaultData(item: SelectedWalletItem): WalletViewRow[] {
    const { fields, shownFirst = [] } = walletKinds[item.walletType];
    const leading = shownFirst.flatMap((first) => fields.filter(({ member }) => member === first));
    return [...new Set([...leading, ...fields])].flatMap((field) => viewRow(item, field));
  },
};
