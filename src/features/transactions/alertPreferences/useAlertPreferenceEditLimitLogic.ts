import { useRef } from "react";
import { logTap } from "@/features/transactions/transactionEvents";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { silent } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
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
  const { state, update, runLast } = useScreenState({ switchValue: wasOn, typed: "" });
  const alertLimitField = useRef<TextFieldHandle>(null);

  // Blanks pass the field's check, and as a number they would be 0.
  const amount = state.typed.trim() ? state.typed : row["setting-value"];
  const showSaveValue = state.switchValue !== wasOn || amount !== row["setting-value"];

  const saveAlertLimit = async () => {
    logTap(AnalyticsEvents.transactions.saveLimitTapped);
    if (state.switchValue && !alertLimitField.current?.validate()) return;
    if (!showSaveValue) return;
    const save = async () => {
      const isSaved = await onCallback({ ...row, "setting-value": amount, active: state.switchValue ? yes : no });
      if (!isSaved) throw new Refusal("");
    };
    // The page of the limits tells of a failure. What was typed stays for another try.
    if (await runLast(undefined, save, silent)) navigation.goBack();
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
