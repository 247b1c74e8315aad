import { type AlertPreferenceType, useTransactionsApi } from "@/api/useTransactionsApi";
import { logAction } from "@/features/transactions/transactionEvents";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { TransactionStore } from "@/stores/TransactionStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";
import { type AlertPreferenceItem, alertPreferencesDataSet } from "./alertPreferencesDataSet";

export function useAlertPreferenceLogic({ navigation }: PageProps<"AlertPreference">) {
  const { getAlertPreference, getAlertPreferenceTypes } = useTransactionsApi();
  const { state, load, refresh, openEntry } = useScreenState({ dataSet: alertPreferencesDataSet([], []) });
  useHeader({ title: MessageConstants.transactions.alertPreferences });

  const handleInitialLoad = useReload(TransactionStore, "alertPreferenceUpdated", ({ isOnShow }) =>
    load(
      CrashContexts.transactions.getAlertPreference,
      async (show) => {
        const settings = (await getAlertPreference()).data ?? [];
        let types: AlertPreferenceType[] = [];
        try {
          if (settings.length > 0) types = (await getAlertPreferenceTypes()).data ?? [];
        } finally {
          // Without types the list is empty: what it held is out of date, and a save would send it.
          show({ dataSet: alertPreferencesDataSet(settings, types) });
        }
      },
      { keepContent: isOnShow },
    ),
  );

  const onItemTap = (tapped: AlertPreferenceItem) => {
    logAction(`TransactionsEdit${tapped["setting-name"]}Selected`);
    const position = state.dataSet.getAccountData.indexOf(tapped);
    return openEntry(({ dataSet }) => {
      const item = dataSet.getAccountData[position];
      if (!item) return;
      navigation.navigate("AlertPreferenceLimit", { alertPreferenceLimitData: dataSet, selectedAlertPreference: item });
    });
  };

  return { alertPreferenceState: state, onItemTap, onRefresh: () => refresh(handleInitialLoad) };
}
