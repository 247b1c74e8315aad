import { type IdentityNumberRecord, useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { attempt } from "@/screen/attempt";
import { carryOut } from "@/screen/carryOut";
import { Refusal, Unsaid } from "@/screen/Refusal";
import { AccountStore } from "@/stores/AccountStore";
import { VaultStore } from "@/stores/VaultStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { CreditUtils } from "@/utils/CreditUtils";

const { submitSSN: label } = CrashContexts.dashboard;

/** Sends the typed identity number to the bureau. Answers whether it was taken; if not, the user has been told. */
export function useNumberSubmission() {
  const { getUserSsnL3FlowStatus, enrollUserViaSSN, isVQAuthFlow } = useCreditMonitoringApi();

  const submit = async (record: IdentityNumberRecord) => {
    const { message, "status-code": code } = await enrollUserViaSSN({ ...record, IsVQUser: await isVQAuthFlow() });
    if (message !== "OK" || code !== AppConstants.Credit.StatusCode.success)
      throw new (code ? Refusal : Unsaid)(MessageConstants.Common.error);
  };

  return async (record: IdentityNumberRecord) => {
    const send = () =>
      carryOut(label, () => submit(record), {
        // It is asked for only while the bureau has none.
        isDone: async () => !CreditUtils.isNumberMissing(await getUserSsnL3FlowStatus()),
        onFoundLater: () => {
          AccountStore.isSSNCheckCompleted = true;
        },
        reload: () => {
          VaultStore.isVaultUpdated = true;
        },
      });
    const isAccepted = await attempt(label, send);
    AccountStore.isSSNCheckCompleted = isAccepted;
    return isAccepted;
  };
}
