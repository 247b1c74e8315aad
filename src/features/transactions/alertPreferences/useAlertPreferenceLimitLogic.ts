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
import { type NamedSetting, no, yes } from "./alertPreferencesDataSet";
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
    const changedEntries = () =>
      saveAccountData.map((entry) => {
        const one = settings.find((held) => held["setting-id"] === entry["alert-setting-id"]);
        if (!one) return entry;
        const { active, "setting-value": value } = { ...one, ...changesOf(one) };
        return { ...entry, active, value: Number(value) };
      });
    const takeOver = (entries: AlertPreferenceSaveEntry[]) => {
      for (const one of settings) Object.assign(one, changesOf(one));
      Object.assign(saveAccountData, entries);
    };
    // Before the step or the look ends: the next change waits for that, and sends these entries too.
    const save = async () => {
      const entries = changedEntries();
      const { "status-code": code } = await setAlertPreferences(entries);
      if (code !== AppConstants.Credit.StatusCode.success)
        throw new (code ? Refusal : Unsaid)(MessageConstants.Common.error);
      takeOver(entries);
    };
    const isDone = async () => {
      const entries = changedEntries();
      const held = requiredList((await getAlertPreference()).data);
      const isHeld = (entry: AlertPreferenceSaveEntry) =>
        held.some(
          (one) =>
            one["setting-id"] === entry["alert-setting-id"] &&
            one.active === entry.active &&
            Number(one["setting-value"]) === entry.value,
        );
      const isThere = entries.filter(({ type }) => type === item["setting-type"]).every(isHeld);
      if (isThere) takeOver(entries);
      return isThere;
    };
    const reload = () => {
      TransactionStore.alertPreferenceUpdated = true;
    };
    const isSaved = await write(
      CrashContexts.transactions.saveAlertPreference,
      save,
      { record: "alert preferences", isDone, onFoundLater: () => update({}), reload }, // draws what `isDone` took over
      (message) => showAlertWithoutTitle(message),
    );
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
