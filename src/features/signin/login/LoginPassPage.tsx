/*
 * Draws the sign-in page that asks for the password, with ways round it: biometrics, a forgotten
 * password and a call to support. Like the email page it only draws what its hook answers, and the
 * done key and the login button share one handler. The loader, the two dialogs and the language
 * sheet lie beside the scroll view, each opened by a flag of its own in the state. Nothing here
 * stops two of them from being open at once, so the hook has to see to that.
 */
import { useRef } from "react";
import { View as PlatformView, ScrollView } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { DeviceLimitDialog } from "@/features/signin/form/DeviceLimitDialog";
import { ErrorText } from "@/features/signin/form/ErrorText";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import type { PageProps } from "@/tables/routes";
import { Button } from "@/ui/base/Button";
import { Container } from "@/ui/base/Container";
import { TextLink } from "@/ui/base/TextLink";
import { ActionSheet } from "@/ui/dialogs/ActionSheet";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { Loader } from "@/ui/dialogs/Loader";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { PasswordField } from "@/ui/form/PasswordField";
import { useHeader } from "@/ui/headers/useHeader";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { sensorName } from "@/utils/sensorName";
import { ContactSupportLink } from "./ContactSupportLink";
import { emailStyles } from "./emailStyles";
import { useLoginPasswordLogic } from "./useLoginPasswordLogic";

/**
 * In the language sheet, cancel has to stay the first option because cancelButtonIndex is 0. The
 * languages therefore start at index 1: the second of availableLanguageOptions stands at index 2.
 */
export function LoginPassPage(props: PageProps<"LoginPassword">) {
  const styles = useStyles(emailStyles);
  // The password field gets no value to show, unlike the email field, which is filled from the
  // state. The hook reaches it through this handle.
  const field = useRef<TextFieldHandle>(null);
  const logic = useLoginPasswordLogic(props, field);
  // An empty biometryType hides the biometric button. The double negation matters there and for
  // errorMessage: a bare empty string would become a child of the view, and React Native wants
  // strings inside a Text.
  const { passwordState: state } = logic;
  // Biometric.login is joined to the sensor's name without a space between them, so the text has
  // to bring its own.
  const { Login, Common, Biometric, accountLanguage } = MessageConstants;
  const { login: spoken } = AccessibilityConstants;

  // Called on each render, as a hook must be, so the condition sits inside the options: while
  // showLanguageChangeOption is false, right is false too and describes no button. A press asks
  // the hook for the language sheet at the end of this page.
  useHeader({
    title: Login.title,
    right: state.showLanguageChangeOption && {
      icon: Icons.materialIcon.language,
      accessibilityLabel: AccessibilityConstants.Common.languageSupport,
      onPress: logic.handleLanguageActionSheetDisplay,
    },
  });

  return (
    <Container screenBackground>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.container}>
        <ErrorText text={state.errorMessage} style={styles.errorText} />
        <PasswordField
          ref={field}
          required
          last
          isTitleNotCaps
          title={Login.passTextFieldHeader}
          placeholder={Login.passPlaceholder}
          type="loginPassword"
          returnType="done"
          testID={AutomationTestIds.login.passwordTextField}
          titleStyle={styles.fieldTitle}
          onValueChange={logic.handlePasswordValueChange}
          onSubmitEditing={logic.handleLoginButton}
        />
        <PlatformView style={styles.row}>
          <TextLink
            title={Login.forgotPassword}
            accessibilityHint={spoken.forgotPasswordButtonHint}
            testID={AutomationTestIds.forgotPassword.forgotPasswordButton}
            titleStyle={styles.buttonText}
            onPress={logic.handleForgotPassword}
          />
          <Button
            buttonPrimary
            noTopMargin
            noExternalMargin
            title={Login.loginButton}
            titleStyle={styles.buttonText}
            testID={AutomationTestIds.login.loginContinueButton}
            accessibilityLabel={spoken.loginContinueButtonLabel}
            accessibilityHint={spoken.loginContinueButtonHint}
            onPress={logic.handleLoginButton}
          />
        </PlatformView>
        {!!state.biometryType && (
          <Button
            outline
            singleLine
            title={Biometric.login + sensorName(state.biometryType)}
            titleStyle={styles.buttonText}
            accessibilityHint={spoken.loginContinueButtonLabel}
            onPress={logic.handleLoginViaBiometrics}
          />
        )}
        {!!state.errorMessage && <ContactSupportLink />}
      </ScrollView>
      <Loader loaderVisible={state.processing} />
      <DeviceLimitDialog isVisible={state.showDeviceLimitExceed} onClose={logic.hideDeviceLimit} />
      <AlertDialog
        isVisible={state.showForgotPasswordDialog}
        title={Login.externalResetPassword}
        message={Login.externalResetMessage}
        leftButtonText={Common.cancel}
        leftButtonAction={logic.hideForgotPasswordDialog}
        rightButtonText={Login.visitWebsite}
        rightButtonAction={logic.openForgotPassword}
      />
      <ActionSheet
        showActionSheet={state.showLanguageActionSheet}
        title={accountLanguage.title}
        options={[Common.cancel, ...AppConstants.availableLanguageOptions.map(({ label }) => label)]}
        cancelButtonIndex={0}
        titleHeight={45}
        buttonHeight={40}
        buttonFontSize={16}
        cancelButtonSize={16}
        onPress={logic.handleLanguageActionSheetAction}
      />
    </Container>
  );
}
