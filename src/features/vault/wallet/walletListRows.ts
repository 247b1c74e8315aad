/*
 * Turns the back end's answer into list entries and filters them by the typed text. getFormedData
 * finds the kind of each list, and assignListObjectForVault builds a row from that kind's summary.
 * Elements without a known kind stay as undefined entries until a search drops them. The search
 * looks at the finished rows, so it finds what is shown and not what is stored.
 */
import type { LostWalletResponse } from "@/api/VaultApi";
import { transform } from "@/utils/masks";
import { readable, storedText } from "./storedText";
import { type SelectedWalletItem, VaultType, type WalletKind } from "./VaultType";
import { walletKinds } from "./walletKinds";

export interface WalletListRow {
  recordExtId: string;
  title: string;
  value1: string;
  value2: string;
  selectedWalletItem: SelectedWalletItem;
}

/** Without a row: an element that the app can't show. It still counts as an entry of the list. */
export type WalletListEntry = WalletListRow | undefined;

interface Summary {
  /** The members that name the item, and what stands between them. */
  name: string[];
  between?: string;
  /** The member that follows the name, and of a number only its last four characters. */
  detail?: string;
  number?: string;
  /**
   * Makes the search look at value2 instead of value1.
   */
  isSearchedByNumber?: boolean;
}

const fullName = ["firstName", "middleName", "lastName"];
const shortName = ["firstName", "lastName"];

const summaries: Record<WalletKind, Summary> = {
  [VaultType.CreditCard]: { name: ["cardType"], detail: "cardName" },
  [VaultType.BankAccount]: { name: ["institutionName"], number: "accountNumber" },
  [VaultType.CustomerRewardCard]: { name: ["cardName"], number: "cardNumber" },
  [VaultType.Combination]: { name: ["itemName"], number: "itemCombination" },
  [VaultType.EmailAddress]: { name: ["Asset.Email.FieldValue"] },
  [VaultType.SSN]: { name: fullName, number: "ssn" },
  [VaultType.DriverLicense]: {
    name: shortName,
    between: "  ",
    number: "driverLicenseNumber",
    isSearchedByNumber: true,
  },
  [VaultType.Family]: { name: fullName },
  [VaultType.MedicalId]: { name: ["memberName"], number: "memberId", isSearchedByNumber: true },
  [VaultType.GenericId]: { name: ["cardType"], number: "cardNumber" },
  [VaultType.Passport]: { name: shortName, number: "passportNumber", isSearchedByNumber: true },
};

/**
 * Gives undefined for a list that no kind claims, such as "walletItemBoat".
 */
const getAssetType = (listKey: string) =>
  (Object.keys(summaries) as WalletKind[]).find((kind) => walletKinds[kind].listKey === listKey);

function assignListObjectForVault(item: SelectedWalletItem): WalletListRow {
  const { name, between = " ", detail, number } = summaries[item.walletType];
  // The empty text for a missing member lets a summary leave out detail or number.
  const text = (member?: string) => (member ? readable(item, storedText(item, member)) : "");
  // An empty middle name still gets its separators, so "Nora" and "Household" end up two spaces
  // apart. The number is used only if the detail is empty.
  return {
    recordExtId: text("recordExtId"),
    title: walletKinds[item.walletType].title,
    value1: name.map(text).join(between),
    value2: text(detail) || transform(text(number), true),
    selectedWalletItem: item,
  };
}

export const reportsSuccess = (answer: LostWalletResponse) => answer["is-success"] === true && !answer["error-message"];

/** In the order of the answer. One that reports no success holds no items. */
export function getFormedData(answer: LostWalletResponse): WalletListEntry[] {
  if (!reportsSuccess(answer)) return [];
  const lists = answer["lost-wallet-response"];
  // A success without lists counts as a failed load, not as an empty wallet.
  if (!lists) throw new Error("The wallet's answer has no lists");
  return Object.entries(lists).flatMap(([listKey, records]) => {
    const walletType = getAssetType(listKey);
    // A list that is null adds nothing, but a null record inside a list adds an undefined entry.
    return (Array.isArray(records) ? records : []).map((record) =>
      walletType && record
        ? assignListObjectForVault({ walletType, walletResponse: { ...record, AssetType: walletType } })
        : undefined,
    );
  });
}

/**
 * Numbers are cut to their last four characters, so earlier digits find nothing.
 */
const getSearchData = ({ selectedWalletItem, value1, value2 }: WalletListRow) =>
  summaries[selectedWalletItem.walletType].isSearchedByNumber ? value2 : value1;

export function searchWallet(entries: WalletListEntry[], text: string) {
  // Only here do the undefined entries stay; the filter below removes them.
  if (text === "") return entries;
  return entries.filter((row) => row && getSearchData(row).toLowerCase().includes(text.toLowerCase()));
}
