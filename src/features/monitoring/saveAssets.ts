import { VaultApi } from "@/api/VaultApi";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal } from "@/screen/Refusal";
import { AccountStore } from "@/stores/AccountStore";

/** The server refuses in English only. */
function getTranslatedErrorText(reason: string, otherwise: string) {
  const { card, iBan } = AppConstants.monitoredTabErrorField;
  const { creditDebit, bankAccount } = MessageConstants.Vault.monitored;
  if (reason.includes(card)) return creditDebit.duplicateCardNumber;
  return reason.includes(iBan) ? bankAccount.duplicateIBANAccountNumber : otherwise;
}

/** `frenchOtherwise` is told in French for a refusal that names neither a card nor an IBAN. */
export async function saveAssets(asset: object, frenchOtherwise: string) {
  const { hasError, errors } = await VaultApi.updateMonitoringInfo({ "ironvale-id": AccountStore.memberId, asset });
  if (!hasError) return;
  const reason = errors?.[0];
  if (!reason) throw new Refusal(MessageConstants.Common.error);
  throw new Refusal(AccountStore.isFrenchLanguageSelected ? getTranslatedErrorText(reason, frenchOtherwise) : reason);
}
