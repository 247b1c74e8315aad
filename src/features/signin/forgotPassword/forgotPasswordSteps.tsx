/*
 * Draws the three stages of a password reset: ask for a code, enter it, choose a new password. The
 * components hold no state; they read everything from the page's `logic` object and report back
 * through its handlers and its two forms. A stage never switches to the next by itself, as the
 * page picks the component from the state in `logic`.
 */
import { View as PlatformView } from "react-native";
import { NewPasswordFields } from "@/features/signin/form/NewPasswordFields";
import { TrustedDeviceSwitch } from "@/features/signin/form/TrustedDeviceSwitch";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { Button, type ButtonProps } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import { TextLink, type TextLinkProps } from "@/ui/base/TextLink";
import { CustomTextField } from "@/ui/form/CustomTextField";
import type { ForgotPasswordStyles } from "./forgotPasswordStyles";
import type { useForgotPasswordLogic } from "./useForgotPasswordLogic";

/**
 * Every step takes the same props, which lets the page render whichever one is current through a
 * single element.
 */
interface StepProps {
  logic: ReturnType<typeof useForgotPasswordLogic>;
  styles: ForgotPasswordStyles;
}

const testIds = AutomationTestIds.forgotPassword;

export function SendCodeStep({ logic, styles }: StepProps) {
  const { ForgotPassword } = MessageConstants;
  const { forgotPassword: spoken } = AccessibilityConstants;
  // Called as a function, not used as a component: a component defined in here would be a new type
  // on each render, and React would remount the links. The caller's props come last and so win
  // over the shared styles.
  const link = (props: TextLinkProps) => (
    <TextLink titleStyle={styles.buttonText} align="left" containerStyle={styles.link} {...props} />
  );
  // `isUsername` picks both the label and the explanation, so the two texts speak of the same kind
  // of login. The second link leads to code entry without requesting a new code here.
  return (
    <>
      <Text style={styles.subtitle}>
        {(logic.isUsername ? ForgotPassword.username : ForgotPassword.email) + logic.email}
      </Text>
      <Text style={styles.subtitle}>
        {logic.isUsername ? ForgotPassword.subTextForUsername : ForgotPassword.subTextForEmail}
      </Text>
      {link({
        title: ForgotPassword.sendCodeText,
        testID: testIds.sendCodeButton,
        accessibilityLabel: spoken.sendVerificationCodeLinkLabel,
        accessibilityHint: spoken.sendVerificationCodeLinkHint,
        onPress: logic.handleGenerateOTP,
      })}
      {link({
        title: ForgotPassword.alreadyHaveCodeText,
        testID: testIds.alreadyHaveCodeButton,
        accessibilityLabel: spoken.haveVerificationCodeLinkLabel,
        accessibilityHint: spoken.haveVerificationCodeLinkHint,
        onPress: logic.showVerificationCodeScreen,
      })}
    </>
  );
}

export function EnterCodeStep({ logic, styles }: StepProps) {
  const { ForgotPassword } = MessageConstants;
  // The field registers as row 0 of `codeForm`. The keyboard's return key and the button both call
  // the form's `submit`, so they take the same path. Equal minimum and maximum lengths mean
  // exactly six characters: five are too few, and a seventh cannot be typed.
  const { codeForm } = logic;
  return (
    <>
      <CustomTextField
        ref={codeForm.fieldRef(0)}
        secure
        required
        last
        title={ForgotPassword.verificationCode}
        placeholder={ForgotPassword.verificationCodeTextField}
        type="verificationCode"
        keyboardType="numeric"
        returnType="done"
        minLength={6}
        maxLength={6}
        titleStyle={styles.inputTitle}
        onSubmitEditing={codeForm.submit}
      />
      <ContinueButton
        styles={styles}
        testID={testIds.verifyCodeButton}
        accessibilityLabel={AccessibilityConstants.forgotPassword.verifyCodeButtonLabel}
        accessibilityHint={AccessibilityConstants.forgotPassword.verifyCodeButtonHint}
        onPress={codeForm.submit}
      />
    </>
  );
}

export function NewPasswordStep({ logic, styles }: StepProps) {
  // The password fields register with `passwordForm`, starting at row 0, whereas the switch is
  // controlled by the page state: its value comes from `forgotPasswordState` and changes only
  // through `handleSwitchChange`.
  const { passwordForm, forgotPasswordState, handleSwitchChange } = logic;
  const { newPasswordPlaceholder, confirmPasswordPlaceholder } = MessageConstants.ForgotPassword;
  return (
    <>
      <NewPasswordFields
        form={passwordForm}
        row={0}
        titleStyle={styles.inputTitle}
        newPassword={{ placeholder: newPasswordPlaceholder }}
        repetition={{ placeholder: confirmPasswordPlaceholder }}
      />
      <TrustedDeviceSwitch value={forgotPasswordState.trustedDevice} onValueChange={handleSwitchChange} />
      <ContinueButton
        styles={styles}
        testID={testIds.resetPasswordContinueButton}
        accessibilityHint={AccessibilityConstants.forgotPassword.resetPasswordContinueButtonHint}
        onPress={passwordForm.submit}
      />
    </>
  );
}

/**
 * `styles` is taken out so that it does not reach `Button`. The remaining props are spread last,
 * so a step can override the defaults, such as the title.
 */
const ContinueButton = ({ styles, ...button }: ButtonProps & Pick<StepProps, "styles">) => (
  <PlatformView style={styles.buttonGrid}>
    <Button
      buttonPrimary
      noExternalMargin
      title={MessageConstants.Common.continue}
      titleStyle={styles.buttonText}
      {...button}
    />
  </PlatformView>
);
