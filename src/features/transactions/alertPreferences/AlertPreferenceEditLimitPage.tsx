import { BaseContainer } from "@/features/page/BaseContainer";
import { editorStyles } from "@/features/transactions/editorStyles";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import { os } from "@/platform/os";
import { FieldTypes } from "@/tables/FieldTypes";
import type { PageProps } from "@/tables/routes";
import { Loader } from "@/ui/dialogs/Loader";
import { CustomTextField } from "@/ui/form/CustomTextField";
import { useStyles } from "@/ui/theme/useStyles";
import { AlertSwitch } from "./AlertSwitch";
import { limitLabel } from "./limitCards";
import { useAlertPreferenceEditLimitLogic } from "./useAlertPreferenceEditLimitLogic";

export function AlertPreferenceEditLimitPage(props: PageProps<"AlertPreferenceEditLimit">) {
  const styles = useStyles(editorStyles);
  const { editLimitState: state, ...logic } = useAlertPreferenceEditLimitLogic(props);
  const row = props.route.params.data;
  const { alertLimitText } = MessageConstants.transactions;
  return (
    <BaseContainer finishedLoading>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.container}>
        {row.isSpecificAccount && (
          <AlertSwitch
            title={limitLabel(row)}
            value={state.switchValue}
            onValueChange={logic.handleEditLimitSwitchChange}
          />
        )}
        {state.switchValue && (
          <CustomTextField
            ref={logic.alertLimitField}
            autoFocus
            isTitleNotCaps
            isAlertPreferenceLimitTextInput
            title={alertLimitText}
            titleStyle={styles.text}
            type={FieldTypes.onlyNumber}
            valueToShow={state.typed}
            placeholder={row["setting-value"] === null ? alertLimitText : `$${row["setting-value"]}`}
            maxLength={100}
            showFullMessage={false}
            // An iPhone's number pad may have a comma in the place of the point.
            keyboardType={os === "ios" ? "numbers-and-punctuation" : "numeric"}
            autoCapitalize="none"
            returnType="done"
            accessibilityHint={AccessibilityConstants.Transactions.accountLimitTextInputHint}
            testID="alert_limit_field"
            onValueChange={logic.handleSaveAlertLimit}
            onSubmitEditing={logic.saveAlertLimit}
          />
        )}
      </KeyboardAwareScrollView>
      <Loader loaderVisible={state.processing} />
    </BaseContainer>
  );
}
