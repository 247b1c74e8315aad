import type { LostWalletItem } from "@/api/VaultApi";

export const VaultType = {
  PersonalInfo: "PERSONALINFO",
  CreditCard: "CREDIT_CARD",
  BankAccount: "BANK_ACCOUNT",
  CustomerRewardCard: "CUSTOMER_REWARD_CARD",
  Combination: "COMBINATION",
  EmailAddress: "EMAILADDRESS",
  SSN: "SSN",
  Family: "FAMILY",
  DriverLicense: "DRIVERLICENSE",
  MedicalId: "MEDICALID",
  GenericId: "GENERICID",
  Passport: "PASSPORT",
} as const;

/** The kinds that an item can have. */
export type WalletKind = Exclude<(typeof VaultType)[keyof typeof VaultType], typeof VaultType.PersonalInfo>;

/** A stored item as the screens hand it on. */
export interface SelectedWalletItem {
  walletType: WalletKind;
  /** As the back end listed it, and `AssetType`. */
  walletResponse: LostWalletItem;
}
