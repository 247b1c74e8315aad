import { useTransactionsApi } from "@/api/useTransactionsApi";
import { AppConstants } from "@/config/AppConstants";
import { logTap } from "@/features/transactions/transactionEvents";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { carryOut } from "@/screen/carryOut";
import { Refusal, Unsaid } from "@/screen/Refusal";
import { useScreenState } from "@/screen/useScreenState";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";
import { requiredList } from "@/utils/requiredList";
import { reloadLinkedAccounts } from "./accountChanges";

const longestNickname = 100;

export function useEditAccountsLogic({ navigation, route }: PageProps<"EditAccounts">) {
  const account = route.params.selectedAccountItem;
  const { saveNickName, getAccountSummary } = useTransactionsApi();
  const { state, update, runLast } = useScreenState({ typed: "" });
  const { transactions, Common } = MessageConstants;

  const saveNickNameFunc = async () => {
    logTap(AnalyticsEvents.transactions.saveNickNameTapped);
    if (!state.typed) return;
    const nickname = [...state.typed].slice(0, longestNickname).join("");
    const save = async () => {
      const { message, "status-code": code } = await saveNickName(account["account-id"], nickname);
      if (message !== "Success" || code !== AppConstants.Credit.StatusCode.success)
        throw new (code ? Refusal : Unsaid)(Common.error);
    };
    const isDone = async () => {
      const held = requiredList((await getAccountSummary()).data).find(
        (one) => one["account-id"] === account["account-id"],
      );
      return held?.["account-nickname"]?.trim() === nickname.trim();
    };
    const showOnAccount = () => route.params.onSaved?.(nickname);
    const change = {
      record: `account ${account["account-id"]}`,
      isDone,
      onFoundLater: showOnAccount,
      reload: reloadLinkedAccounts,
    };
    const { saveAccount: label } = CrashContexts.transactions;
    if (!(await runLast(label, () => carryOut(label, save, change)))) return;
    logTap(AnalyticsEvents.transactions.nickNameSaved);
    showOnAccount();
    navigation.pop(2);
  };

  useHeader({
    title: transactions.editAccount,
    right: state.typed !== "" &&
      state.typed !== account["account-nickname"] && {
        text: Common.save,
        accessibilityLabel: AccessibilityConstants.Common.saveHeaderButtonLabel,
        accessibilityHint: AccessibilityConstants.Transactions.saveHeaderButtonHint,
        onPress: saveNickNameFunc,
      },
  });

  const valuesToDisplay = [
    { key: transactions.accountName, value: account["account-name"] },
    { key: transactions.accountNumber, value: account["account-number"]?.slice(-4) },
  ].filter(({ value }) => value);

  return {
    editAccountsState: state,
    valuesToDisplay,
    saveNickNameFunc,
    handleNicknameChange: (typed: string) => update({ typed }),
  };
}
