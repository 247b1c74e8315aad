import { useRef } from "react";
import { logTap } from "@/features/transactions/transactionEvents";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useScreenState } from "@/screen/useScreenState";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import type { PageProps } from "@/tables/routes";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { useHeader } from "@/ui/headers/useHeader";
import { no, yes } from "./alertPreferencesDataSet";
import { withTypeName } from "./limitCards";

export function useAlertPreferenceEditLimitLogic({ navigation, route }: PageProps<"AlertPreferenceEditLimit">) {
  const { data: row, onCallback } = route.params;
  const wasOn = row.active === yes;
  const { state, update } = useScreenState({ switchValue: wasOn, typed: "" });
  const alertLimitField = useRef<TextFieldHandle>(null);

  // Blanks pass the field's check, and as a number they would be 0.
  const amount = state.typed.trim() ? state.typed : row["setting-value"];
  const showSaveValue = state.switchValue !== wasOn || amount !== row["setting-value"];

  const saveAlertLimit = () => {
    logTap(AnalyticsEvents.transactions.saveLimitTapped);
    if (state.switchValue && !alertLimitField.current?.validate()) return;
    if (!showSaveValue) return;
    onCallback({ ...row, "setting-value": amount, active: state.switchValue ? yes : no });
    navigation.goBack();
  };

  useHeader({
    title: withTypeName(MessageConstants.transactions.limitHeaderTitle, row["setting-name"]),
    right: showSaveValue && {
      text: MessageConstants.Common.save,
      accessibilityHint: AccessibilityConstants.Transactions.alertLimitSaveHeaderButtonHint,
      onPress: saveAlertLimit,
    },
  });

  return {
    editLimitState: state,
    alertLimitField,
    saveAlertLimit,
    handleSaveAlertLimit: (typed: string) => update({ typed }),
    handleEditLimitSwitchChange: (switchValue: boolean) => update({ switchValue, typed: "" }),
  };
}
