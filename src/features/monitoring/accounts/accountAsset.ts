import type { MonitoredItem, MonitoringAsset } from "@/features/monitoring/MonitoringAsset";

/** A request changes one number at a time, which always travels under the key of the main entry. */
export function accountAsset(kind: "card" | "bank" | "iban", number: string, change: MonitoredItem): MonitoringAsset {
  if (kind === "card") return { creditCardInformation: { "monitor-creditcard": { "credit-card": number, ...change } } };
  const account = { "bank-account": number, ...change };
  return kind === "iban"
    ? { ibanAccountInformation: { "monitor-ibanaccount": account } }
    : { bankAccountInformation: { "monitor-bankaccount": account } };
}
