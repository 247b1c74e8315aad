import { Pressable } from "react-native";
import { phoneNumberField } from "@/features/account/phoneNumberField";
import { SaveButton } from "@/features/account/SaveButton";
import { SettingsHeading } from "@/features/account/SettingsHeading";
import { settingsStyles } from "@/features/account/settingsStyles";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import { Text } from "@/ui/base/Text";
import { CheckBox } from "@/ui/form/CheckBox";
import { CustomTextField } from "@/ui/form/CustomTextField";
import { useStyles } from "@/ui/theme/useStyles";
import { Card } from "@/ui/views/Card";
import { type Channel, useNotificationPrefLogic } from "./useNotificationPrefLogic";

export function NotificationPrefPage() {
  const styles = useStyles(settingsStyles);
  const { notificationPrefState: state, form, ...logic } = useNotificationPrefLogic();
  const { ChangeNotificationPreference: texts, Common } = MessageConstants;
  const spoken = AccessibilityConstants.ManageAccount.changeNotificationPreference;
  const { checkedCheckboxLabel, uncheckedCheckboxLabel } = AccessibilityConstants.Common;

  const drawChannel = (channel: Channel, title: string) => {
    const isChecked = logic.isTicked(channel);
    // The hints are named after what a tap makes of the box.
    const hint = isChecked ? spoken.uncheckedCheckBoxHint : spoken.checkedCheckBoxHint;
    return (
      // A finger may hit the whole row; a screen reader and a keyboard meet only the box.
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={styles.boxRow}
        onPress={() => logic.handleTick(channel, !isChecked)}
      >
        <CheckBox
          isChecked={isChecked}
          size={styles.heading.fontSize}
          accessibilityLabel={`${title} ${isChecked ? checkedCheckboxLabel : uncheckedCheckboxLabel}`}
          accessibilityHint={hint.replace("%@", title)}
          onValueChange={(ticked) => logic.handleTick(channel, ticked)}
        />
        <Text aria-hidden style={styles.text}>
          {title}
        </Text>
      </Pressable>
    );
  };

  return (
    <LoadedPage state={state} onRetry={logic.initialLoad}>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <Text style={styles.text}>{texts.infoText}</Text>
        <Card>
          <SettingsHeading title={texts.alertsReportsText} accessibilityLabel={spoken.alertsReportsTextLabel} />
          {drawChannel("alertNotification", Common.emailOptText)}
          {drawChannel("textSMSNotification", texts.smsOptText)}
          {logic.isTicked("textSMSNotification") && (
            <CustomTextField
              {...phoneNumberField(texts.mobileNumberTextFieldText, spoken.mobileNumberTextFieldLabel)}
              ref={form.fieldRef(0)}
              titleStyle={styles.label}
              valueToShow={logic.mobileNumber}
              onValueChange={logic.handleNumberChange}
              onSubmitEditing={form.submit}
            />
          )}
          {drawChannel("appPushNotification", texts.appNotificationsOptText)}
          <Text subTabTitle style={styles.label}>
            {texts.alertHelpText}
          </Text>
        </Card>
        <Card>
          <SettingsHeading title={texts.breachReportsText} accessibilityLabel={spoken.breachReportsTextLabel} />
          {drawChannel("idCrimeAndBreachNews", Common.emailOptText)}
          <Text subTabTitle style={styles.label}>
            {texts.breachHelpText}
          </Text>
        </Card>
        <SaveButton accessibilityHint={spoken.saveButtonHint} onPress={form.submit} />
      </KeyboardAwareScrollView>
    </LoadedPage>
  );
}
