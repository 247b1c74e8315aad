import { BaseContainer } from "@/features/page/BaseContainer";
import { NewPasswordFields } from "@/features/signin/form/NewPasswordFields";
import { TrustedDeviceSwitch } from "@/features/signin/form/TrustedDeviceSwitch";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { Button } from "@/ui/base/Button";
import { CommonStyles } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import { Loader } from "@/ui/dialogs/Loader";
import { PasswordField } from "@/ui/form/PasswordField";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { useChangePasswordLogic } from "./useChangePasswordLogic";

/** In the account's settings, and in a sign-in whose password has expired. */
export function ChangePasswordPage(props: PageProps<"ChangePassword" | "AccountPassword">) {
  const styles = useStyles(changePasswordStyles);
  const { isLoginFlow, isPasswordAsked, changePasswordState, form, handleSwitchChange } = useChangePasswordLogic(props);
  const { changePassword, Common } = MessageConstants;
  const spoken = AccessibilityConstants.ManageAccount.changePassword;
  return (
    <BaseContainer finishedLoading fromPinScreen={isLoginFlow}>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.container}>
        {isLoginFlow && (
          <>
            <Text bold sectionTitle accessibilityRole={AppAccessibilityRole.header} style={styles.text}>
              {changePassword.title}
            </Text>
            <Text style={styles.text}>{changePassword.subTitle}</Text>
          </>
        )}
        {isPasswordAsked && (
          <PasswordField
            titleStyle={styles.inputTitle}
            ref={form.fieldRef(0)}
            required
            title={changePassword.oldPassword}
            accessibilityLabel={spoken.oldPasswordTextFieldLabel}
            type="loginPassword"
            returnType="next"
            onSubmitEditing={() => form.handleReturnKey(0)}
          />
        )}
        <NewPasswordFields
          form={form}
          row={1}
          titleStyle={styles.inputTitle}
          newPassword={{ accessibilityLabel: spoken.newPasswordTextFieldLabel }}
          repetition={{ accessibilityLabel: spoken.confirmNewPasswordTextFieldLabel }}
        />
        {isLoginFlow && (
          <TrustedDeviceSwitch value={changePasswordState.trustedDevice} onValueChange={handleSwitchChange} />
        )}
        <Button
          buttonPrimary
          noExternalMargin
          title={Common.save}
          titleStyle={styles.buttonText}
          accessibilityHint={spoken.saveButtonHint}
          onPress={form.submit}
        />
      </KeyboardAwareScrollView>
      <Loader loaderVisible={changePasswordState.processing} />
    </BaseContainer>
  );
}

function changePasswordStyles(orientation: OrientationContextProperties) {
  const { isLandscape, scaleY, scaleFont } = orientation;
  const common = CommonStyles(orientation);
  const size = isLandscape ? 18 : 14;
  return {
    container: common.getContainerStyle(isLandscape ? 30 : 15),
    text: { fontSize: scaleFont(size), marginBottom: scaleY(10) },
    inputTitle: common.getInputTitleStyle(isLandscape ? 14 : 12, true),
    buttonText: common.getFontSizeStyle(size),
  };
}
