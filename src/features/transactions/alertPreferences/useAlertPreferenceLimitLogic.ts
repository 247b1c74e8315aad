import { type AlertPreferenceSaveEntry, useTransactionsApi } from "@/api/useTransactionsApi";
import { AppConstants } from "@/config/AppConstants";
import { logAction } from "@/features/transactions/transactionEvents";
import { MessageConstants } from "@/i18n/MessageConstants";
import { saysNothing } from "@/screen/carryOut";
import { Refusal } from "@/screen/Refusal";
import { useScreenState } from "@/screen/useScreenState";
import { TransactionStore } from "@/stores/TransactionStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { requiredList } from "@/utils/requiredList";
import { type NamedSetting, no, yes } from "./alertPreferencesDataSet";
import { type LimitCard, type LimitRow, limitCards, withTypeName } from "./limitCards";

/** Gives the function that puts the objects back, in place, to what they hold now. */
function remember(objects: object[]) {
  const copies = objects.map((object) => ({ ...object }));
  return () => {
    for (const [index, object] of objects.entries()) Object.assign(object, copies[index]);
  };
}

export function useAlertPreferenceLimitLogic({ navigation, route }: PageProps<"AlertPreferenceLimit">) {
  const { selectedAlertPreference: item, alertPreferenceLimitData } = route.params;
  const { saveAccountData } = alertPreferenceLimitData;
  const { setAlertPreferences, getAlertPreference } = useTransactionsApi();
  const { state, write } = useScreenState({});
  useHeader({ title: withTypeName(MessageConstants.transactions.limitHeaderTitle, item["setting-name"]) });

  const entryOf = (setting: NamedSetting) =>
    saveAccountData.find((entry) => entry["alert-setting-id"] === setting["setting-id"]);

  const switchOffAccounts = () => {
    for (const setting of item.specificAccountsData) {
      setting.active = no;
      const entry = entryOf(setting);
      if (entry) entry.active = no;
    }
  };

  /** Changes the item, or one of its accounts, and sends the settings of all types. What isn't saved is taken back. */
  const saveUpdatedAlertPreference = async (setting: NamedSetting, changes: Partial<NamedSetting>) => {
    const entry = entryOf(setting);
    if (!entry) return showAlertWithoutTitle(MessageConstants.Common.error);
    let putBack: (() => void) | undefined;
    const apply = () => {
      putBack ??= remember([item, ...item.specificAccountsData, ...saveAccountData]);
      Object.assign(setting, changes);
      entry.active = setting.active;
      entry.value = Number(setting["setting-value"]);
      if (item.off === yes) switchOffAccounts();
    };
    const save = async () => {
      apply();
      const answer = await setAlertPreferences(saveAccountData);
      if (answer["status-code"] !== AppConstants.Credit.StatusCode.success && !saysNothing(answer))
        throw new Refusal(MessageConstants.Common.error);
      return answer;
    };
    const isDone = async () => {
      apply(); // an earlier try that nobody could tell the end of has been taken back
      const held = requiredList((await getAlertPreference()).data);
      const isHeld = (entry: AlertPreferenceSaveEntry) =>
        held.some(
          (one) =>
            one["setting-id"] === entry["alert-setting-id"] &&
            one.active === entry.active &&
            Number(one["setting-value"]) === entry.value,
        );
      return saveAccountData.filter(({ type }) => type === item["setting-type"]).every(isHeld);
    };
    const reload = () => {
      TransactionStore.alertPreferenceUpdated = true;
    };
    const isSaved = await write(
      CrashContexts.transactions.saveAlertPreference,
      save,
      { record: "alert preferences", isDone, reload },
      (message) => {
        putBack?.();
        showAlertWithoutTitle(message);
      },
    );
    if (!isSaved) return;
    if (item.off !== yes) return;
    navigation.goBack();
    showAlertWithoutTitle(MessageConstants.transactions.alertPreferenceUpdateMessage);
  };

  const onLimitChange = async (row: LimitRow) => {
    const setting = row.isSpecificAccount ? item.specificAccountsData[row.index] : item;
    if (setting)
      await saveUpdatedAlertPreference(setting, { active: row.active, "setting-value": row["setting-value"] });
  };

  return {
    limitState: state,
    selectedAlertPreference: item,
    cards: limitCards(item),

    onSwitchValueChange(isOn: boolean) {
      logAction(AnalyticsEvents.transactions.purchaseLimitTapped);
      return saveUpdatedAlertPreference(item, isOn ? { off: no, active: yes } : { off: yes, active: no });
    },

    onOptionChange: ({ isAllAccounts }: LimitCard) =>
      saveUpdatedAlertPreference(item, { active: isAllAccounts ? yes : no }),

    onAccountLimitPress: (data: LimitRow) =>
      navigation.navigate("AlertPreferenceEditLimit", {
        data,
        onCallback: onLimitChange,
        isAllAccount: !data.isSpecificAccount,
        alertPreferenceLimitData,
      }),
  };
}
