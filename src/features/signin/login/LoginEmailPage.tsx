/*
 * Draws the sign-in page that asks for the email address, with the switch for remembering it and
 * the link to sign up. The page decides nothing itself: useLoginEmailLogic gets the navigation
 * props and the field's handle, and answers with the state to draw and the handlers to call. The
 * keyboard's done key and the button share handleSubmit, so both go through the same checks. A
 * failed attempt comes back as errorMessage, which brings up the text at the top and the support
 * link below, and a change in the field calls emptyErrorMessage.
 */
import { useRef } from "react";
import { View as PlatformView, ScrollView } from "react-native";
import { DeviceLimitDialog } from "@/features/signin/form/DeviceLimitDialog";
import { ErrorText } from "@/features/signin/form/ErrorText";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { GlobalStore } from "@/stores/GlobalStore";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { FieldTypes } from "@/tables/FieldTypes";
import type { PageProps } from "@/tables/routes";
import { Button } from "@/ui/base/Button";
import { Container } from "@/ui/base/Container";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { Loader } from "@/ui/dialogs/Loader";
import { CustomTextField, type TextFieldHandle } from "@/ui/form/CustomTextField";
import { useStyles } from "@/ui/theme/useStyles";
import { Switch } from "@/ui/views/Switch";
import { ContactSupportLink } from "./ContactSupportLink";
import { emailStyles } from "./emailStyles";
import { SignInNotice } from "./SignInNotice";
import { useLoginEmailLogic } from "./useLoginEmailLogic";

/**
 * keyboardShouldPersistTaps has to stay "handled": by default, the first tap on a button or link
 * would only close the open keyboard. Where registration is hidden, an empty view takes the link's
 * place, so the button remains the second child of its row.
 */
export function LoginEmailPage(props: PageProps<"LoginEmail">) {
  const styles = useStyles(emailStyles);
  // Null until the field has mounted, so the logic can use it in effects and handlers but not
  // while rendering.
  const field = useRef<TextFieldHandle>(null);
  const logic = useLoginEmailLogic(props, field);
  // Title, placeholder and field type all hang on isMyCorvaneApp and have to change together, or
  // the wording would no longer fit the type.
  const { emailPageState: state, isMyCorvaneApp } = logic;
  const { Login, Common } = MessageConstants;
  // Texts for screen readers. The remember switch has its hint only while it is off; once
  // isRemember is true, the hint is undefined.
  const { login: spoken } = AccessibilityConstants;
  return (
    <Container screenBackground>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.container}>
        <ErrorText text={state.errorMessage} style={styles.errorText} />
        <CustomTextField
          ref={field}
          required
          last
          isTitleNotCaps
          title={isMyCorvaneApp ? Login.myCorvaneEmailTitle : Login.emailTitle}
          placeholder={isMyCorvaneApp ? Login.myCorvaneEmailPlaceholder : Login.emailPlaceholder}
          type={isMyCorvaneApp ? FieldTypes.loginEmailUsername : FieldTypes.loginEmail}
          valueToShow={state.email}
          showFullMessage={false}
          maxLength={100}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrectType={false}
          returnType="done"
          testID={AutomationTestIds.login.emailTextField}
          titleStyle={styles.fieldTitle}
          onValueChange={logic.emptyErrorMessage}
          onSubmitEditing={logic.handleSubmit}
        />
        <PlatformView style={styles.row}>
          <Text style={styles.buttonText}>{Login.rememberMe}</Text>
          <Switch
            value={state.isRemember}
            onValueChange={logic.setSelection}
            accessibilityLabel={spoken.rememberUserIdSwitchLabel}
            accessibilityHint={state.isRemember ? undefined : spoken.rememberUserIdSwitchHint}
          />
        </PlatformView>
        <PlatformView style={styles.row}>
          {GlobalStore.hideRegistrationFlow ? (
            <PlatformView />
          ) : (
            <TextLink
              title={Login.loginSignUp}
              accessibilityLabel={spoken.signUpLinkLabel}
              accessibilityHint={spoken.signUpLinkHint}
              titleStyle={styles.buttonText}
              onPress={logic.handleSignUp}
            />
          )}
          <Button
            buttonPrimary
            noTopMargin
            noExternalMargin
            title={Common.continue}
            titleStyle={styles.buttonText}
            testID={AutomationTestIds.login.emailButton}
            accessibilityLabel={spoken.emailContinueButtonLabel}
            accessibilityHint={spoken.emailContinueButtonHint}
            onPress={logic.handleSubmit}
          />
        </PlatformView>
        {!!state.errorMessage && <ContactSupportLink />}
        <SignInNotice styles={styles} onLink={logic.showUrl} />
      </ScrollView>
      <Loader loaderVisible={state.processing} />
      <DeviceLimitDialog isVisible={state.showDeviceLimitExceed} onClose={logic.hideDeviceLimit} />
    </Container>
  );
}
