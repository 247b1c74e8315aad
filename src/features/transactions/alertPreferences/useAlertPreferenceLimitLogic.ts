import { type AlertPreferenceSaveEntry, useTransactionsApi } from "@/api/useTransactionsApi";
import { AppConstants } from "@/config/AppConstants";
import { logAction } from "@/features/transactions/transactionEvents";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal, Unsaid } from "@/screen/Refusal";
import { useScreenState } from "@/screen/useScreenState";
import { TransactionStore } from "@/stores/TransactionStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { requiredList } from "@/utils/requiredList";
import { type NamedSetting, no, saveEntryOf, yes } from "./alertPreferencesDataSet";
import { type LimitCard, type LimitRow, limitCards, withTypeName } from "./limitCards";

export function useAlertPreferenceLimitLogic({ navigation, route }: PageProps<"AlertPreferenceLimit">) {
  const { selectedAlertPreference: item, alertPreferenceLimitData } = route.params;
  const { saveAccountData } = alertPreferenceLimitData;
  const { setAlertPreferences, getAlertPreference } = useTransactionsApi();
  const { state, update, write } = useScreenState({});
  useHeader({ title: withTypeName(MessageConstants.transactions.limitHeaderTitle, item["setting-name"]) });

  /** Changes the item, or one of its accounts, and sends the settings of all types. Shown once it is saved. */
  const saveUpdatedAlertPreference = async (setting: NamedSetting, changes: Partial<NamedSetting>) => {
    const isSetting = (entry: AlertPreferenceSaveEntry) => entry["alert-setting-id"] === setting["setting-id"];
    if (!saveAccountData.some(isSetting)) {
      showAlertWithoutTitle(MessageConstants.Common.error);
      return false;
    }
    const isOff = (changes.off ?? item.off) === yes;
    const settings: NamedSetting[] = [item, ...item.specificAccountsData];
    const changesOf = (one: NamedSetting): Partial<NamedSetting> => ({
      ...(one === setting && changes),
      ...(isOff && one !== item && { active: no }),
    });
    /** With the limits as they are held now: others may have been set elsewhere since the list was loaded. */
    const getEntries = async () => {
      const held = requiredList((await getAlertPreference()).data);
      return saveAccountData.flatMap(({ "alert-setting-id": id }) => {
        const before = held.find((one) => one["setting-id"] === id);
        if (!before) return [];
        const shown = settings.find((one) => one["setting-id"] === id);
        return { before: saveEntryOf(before), after: saveEntryOf({ ...before, ...(shown && changesOf(shown)) }) };
      });
    };
    const save = async () => {
      const { "status-code": code } = await setAlertPreferences((await getEntries()).map(({ after }) => after));
      if (code !== AppConstants.Credit.StatusCode.success)
        throw new (code ? Refusal : Unsaid)(MessageConstants.Common.error);
    };
    const isDone = async () =>
      (await getEntries()).every(({ before, after }) => before.active === after.active && before.value === after.value);
    const reload = () => {
      TransactionStore.alertPreferenceUpdated = true;
    };
    const showChanges = () => {
      for (const one of settings) Object.assign(one, changesOf(one));
      update({});
    };
    const isSaved = await write(
      CrashContexts.transactions.saveAlertPreference,
      save,
      { record: "alert preferences", isDone, onFoundLater: showChanges, reload },
      (message) => showAlertWithoutTitle(message),
    );
    if (isSaved) showChanges();
    if (isSaved && isOff) {
      navigation.goBack();
      showAlertWithoutTitle(MessageConstants.transactions.alertPreferenceUpdateMessage);
    }
    return isSaved;
  };

  const onLimitChange = async (row: LimitRow) => {
    const setting = row.isSpecificAccount ? item.specificAccountsData[row.index] : item;
    if (!setting) return false;
    return saveUpdatedAlertPreference(setting, { active: row.active, "setting-value": row["setting-value"] });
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
