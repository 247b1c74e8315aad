import { ConfigService } from "@/config/ConfigService";
import { AccountStore } from "@/stores/AccountStore";
import { isCountryUS } from "@/utils/countries";
import { VaultType, type WalletKind } from "./VaultType";

const { BankAccount, CreditCard, SSN, DriverLicense, Passport, GenericId, Combination, CustomerRewardCard, MedicalId } =
  VaultType;

const ConsumerLostWallet = [
  BankAccount,
  CreditCard,
  SSN,
  DriverLicense,
  Passport,
  GenericId,
  Combination,
  CustomerRewardCard,
  MedicalId,
];
const BusinessLostWallet = [BankAccount, CreditCard, Passport, Combination, CustomerRewardCard];

/** The kinds of which the subscriber may add an item. */
export function offeredKinds(): WalletKind[] {
  if (ConfigService.isCorvaneBusinessApp()) return BusinessLostWallet;
  const isAbroad = AccountStore.isSupportInternational && !isCountryUS(AccountStore.country);
  return ConsumerLostWallet.filter((kind) => kind !== SSN || !isAbroad);
}
