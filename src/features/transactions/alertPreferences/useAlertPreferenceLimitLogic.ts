import { useTransactionsApi } from "@/api/useTransactionsApi";
import { AppConstants } from "@/config/AppConstants";
import { logAction } from "@/features/transactions/transactionEvents";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal } from "@/screen/Refusal";
import { useScreenState } from "@/screen/useScreenState";
import { TransactionStore } from "@/stores/TransactionStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";
import { showAlertWithoutTitle } from "@/utils/dialogs";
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
  const { setAlertPreferences } = useTransactionsApi();
  const { state, run } = useScreenState({});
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
    const putBack = remember([item, ...item.specificAccountsData, ...saveAccountData]);
    const save = async () => {
      const entry = entryOf(setting);
      if (!entry) throw new Refusal(MessageConstants.Common.error);
      Object.assign(setting, changes);
      entry.active = setting.active;
      entry.value = Number(setting["setting-value"]);
      if (item.off === yes) switchOffAccounts();
      const answer = await setAlertPreferences(saveAccountData);
      if (answer["status-code"] !== AppConstants.Credit.StatusCode.success)
        throw new Refusal(MessageConstants.Common.error);
    };
    const isSaved = await run(CrashContexts.transactions.saveAlertPreference, save, (message) => {
      putBack();
      showAlertWithoutTitle(message);
    });
    if (!isSaved) return;
    TransactionStore.alertPreferenceUpdated = true;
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
