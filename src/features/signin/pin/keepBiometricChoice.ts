import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal } from "@/screen/Refusal";
import { loadAccount } from "@/services/accountParts";
import { AuthenticationStore } from "@/stores/AuthenticationStore";

/** The choice is kept under the account's e-mail address. Fails while that isn't known and can't be found out. */
export async function keepBiometricChoice(neverAskAgain: boolean) {
  if (!(await AuthenticationStore.getUserValueForBiometrics())) await loadAccount(["account"]);
  if (!(await AuthenticationStore.getUserValueForBiometrics())) throw new Refusal(MessageConstants.Common.error);
  await AuthenticationStore.addUserInBiometrics(neverAskAgain);
}
