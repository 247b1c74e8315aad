import { VaultApi } from "@/api/VaultApi";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { Change } from "@/screen/carryOut";
import { Refusal } from "@/screen/Refusal";
import { AccountStore } from "@/stores/AccountStore";
import { VaultStore } from "@/stores/VaultStore";
import type { MonitoringObject } from "./MonitoringAsset";

/** What each change of the monitored data has in common: they are one record. */
export const monitoringChange: Change = {
  record: "monitored assets",
  reload: () => {
    VaultStore.isVaultUpdated = true;
  },
};

export async function getHeldAsset() {
  const { asset } = await VaultApi.getMonitoringAssetList<Partial<MonitoringObject>>();
  if (!asset) throw new Error("The answer holds no monitored assets");
  return asset;
}

/** The server refuses in English only. */
function getTranslatedErrorText(reason: string, otherwise: string) {
  const { card, iBan } = AppConstants.monitoredTabErrorField;
  const { creditDebit, bankAccount } = MessageConstants.Vault.monitored;
  if (reason.includes(card)) return creditDebit.duplicateCardNumber;
  return reason.includes(iBan) ? bankAccount.duplicateIBANAccountNumber : otherwise;
}

/** `frenchOtherwise` is told in French for a refusal that names neither a card nor an IBAN. */
export async function saveAssets(asset: object, frenchOtherwise: string) {
  const answer = await VaultApi.updateMonitoringInfo({ "ironvale-id": AccountStore.memberId, asset });
  if (!answer.hasError) return answer;
  const reason = answer.errors?.[0];
  if (!reason) throw new Refusal(MessageConstants.Common.error);
  throw new Refusal(AccountStore.isFrenchLanguageSelected ? getTranslatedErrorText(reason, frenchOtherwise) : reason);
}
