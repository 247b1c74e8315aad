/*
 * Shows the step where an access code is typed and sent, with a link to the login for people who
 * already have an account. The typed text stays inside the field: the page holds only a ref to it
 * and hands that handle to useAccessCodeLogic, which validates and reads it on submit. The same
 * hook returns the busy flag for the surrounding page and the value to show when a link has
 * brought a code.
 */
import { useRef } from "react";
import { StepButton } from "@/features/signUp/step/StepButton";
import { StepPage } from "@/features/signUp/step/StepPage";
import { signUpStyles } from "@/features/signUp/step/signUpStyles";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { CustomTextField, type TextFieldHandle } from "@/ui/form/CustomTextField";
import { useStyles } from "@/ui/theme/useStyles";
import { type AccessCodeProps, useAccessCodeLogic } from "./useAccessCodeLogic";

export function AccessCodePage(props: AccessCodeProps) {
  const styles = useStyles(signUpStyles);
  // Null until the field has mounted; handleAccessCode accepts that and does nothing.
  const field = useRef<TextFieldHandle>(null);
  const { processing, valueToDisplay, handleAccessCode, handleLoginButton } = useAccessCodeLogic(props);
  const texts = MessageConstants.Enrollment.accessCode;
  const spoken = AccessibilityConstants.signUp;
  const { registration, onboarding } = AutomationTestIds;
  // Shared by the keyboard's done key and the continue button, so both go through the same
  // validation. The ref is read at the moment of the tap, not at render, when it could still be
  // null.
  const submit = () => handleAccessCode(field.current);
  return (
    <StepPage processing={processing}>
      <Text bold sectionHeaderTitle accessibilityRole={AppAccessibilityRole.header} style={styles.heading}>
        {texts.title.toUpperCase()}
      </Text>
      <Text style={styles.body}>{texts.subTitle}</Text>
      <CustomTextField
        ref={field}
        required
        type="accessCode"
        placeholder={texts.placeholder}
        valueToShow={valueToDisplay}
        autoCapitalize="characters"
        autoCorrectType={false}
        returnType="done"
        testID={registration.accessCodeTextField}
        onSubmitEditing={submit}
      />
      <StepButton
        accessibilityLabel={spoken.accessCodeContinueButtonLabel}
        accessibilityHint={spoken.accessCodeContinueButtonHint}
        testID={registration.continueButton}
        onPress={submit}
      />
      <TextLink
        align="center"
        title={texts.alreadyAccountLogin}
        containerStyle={styles.link}
        accessibilityLabel={spoken.haveAccountLinkLabel}
        accessibilityHint={spoken.haveAccountLinkHint}
        testID={onboarding.loginButton}
        onPress={handleLoginButton}
      />
    </StepPage>
  );
}
