import { decodeHtml } from "@/utils/decodeHtml";
import type { SelectedWalletItem } from "./VaultType";
import { walletKinds } from "./walletKinds";

/** A member's value, empty where it has none. "Asset.Email.FieldValue" reaches into records. */
export function storedText({ walletResponse }: SelectedWalletItem, member: string) {
  const value = member
    .split(".")
    .reduce<unknown>((record, name) => (record as Record<string, unknown> | undefined)?.[name], walletResponse);
  return typeof value === "string" || typeof value === "number" ? `${value}` : "";
}

/** As the list and the item's view show it. */
export const readable = ({ walletType }: SelectedWalletItem, text: string) =>
  walletKinds[walletType].isEncoded ? decodeHtml(text) : text;
