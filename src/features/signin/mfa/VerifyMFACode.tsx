/*
 * Draws the page where the user enters the verification code, with the address it went to in the
 * heading. What is typed goes from the field to the logic hook, which enables the submit button as
 * soon as there is some text. A code taken from a text message goes the other way, from the hook's
 * `mfaCode` into the field. The button and the keyboard's "done" key lead to the same handler.
 */
import { useRef } from "react";
import { View as PlatformView } from "react-native";
import { BaseContainer } from "@/features/page/BaseContainer";
import { TrustedDeviceSwitch } from "@/features/signin/form/TrustedDeviceSwitch";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import type { PageProps } from "@/tables/routes";
import { Button } from "@/ui/base/Button";
import { CommonStyles } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { Loader } from "@/ui/dialogs/Loader";
import { CustomTextField, type TextFieldHandle } from "@/ui/form/CustomTextField";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { useVerifyMFACodeLogic } from "./useVerifyMFACodeLogic";

export function VerifyMFACode(props: PageProps<"VerifyMFACode">) {
  const styles = useStyles(verificationCodeStyles);
  // Shared with the hook, which checks the field, reads the code from it and empties it through
  // this handle. It has to stay on the field that takes the code: without a handle,
  // `handleContinue` returns before it sends anything.
  const field = useRef<TextFieldHandle>(null);
  const logic = useVerifyMFACodeLogic(props, field);
  // Two values in the state look alike: `secretCodeValue` follows typing and text messages and
  // decides whether the button is enabled, while `mfaCode` holds only what a message brought. The
  // keyboard's "done" key doesn't depend on the button, which is why the handler validates the
  // field itself. `isCodeOffered` picks the keyboard and sets the one-time-code content type
  // together.
  const { verificationCodeState: state, isCodeOffered } = logic;
  const { Login, Common } = MessageConstants;
  const { mfaResendButtonLabel, mfaResendButtonHint, mfaSubmitButtonHint } = AccessibilityConstants.login;
  return (
    <BaseContainer finishedLoading fromPinScreen>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.view}>
        <Text style={styles.text}>
          {Login.mfaVerificationCodeHeading1}
          <Text bold style={styles.text}>
            {props.route.params.deliveryMethodValue}
          </Text>
          {Login.mfaVerificationCodeHeading2}
        </Text>
        <CustomTextField
          ref={field}
          required
          last
          title={Login.enterCode}
          placeholder={Login.enterCodePlaceholder}
          type="mfaCode"
          valueToShow={state.mfaCode}
          keyboardType={isCodeOffered ? "number-pad" : "numeric"}
          textContentType={isCodeOffered ? "oneTimeCode" : undefined}
          returnType="done"
          titleStyle={styles.inputTitle}
          onValueChange={logic.mfaFieldUpdated}
          onSubmitEditing={logic.handleContinue}
        />
        <TrustedDeviceSwitch value={state.trustedDevice} onValueChange={logic.handleSwitchChange} />
        <PlatformView style={styles.bottomContainer}>
          <TextLink
            title={Login.resendCode}
            accessibilityLabel={mfaResendButtonLabel}
            accessibilityHint={mfaResendButtonHint}
            titleStyle={styles.buttonText}
            onPress={logic.onResend}
          />
          <Button
            buttonPrimary
            noTopMargin
            noExternalMargin
            disabled={!state.secretCodeValue}
            title={Common.submit}
            titleStyle={styles.buttonText}
            testID={AutomationTestIds.login.mfaSubmitButton}
            accessibilityHint={state.secretCodeValue ? mfaSubmitButtonHint : undefined}
            onPress={logic.handleContinue}
          />
        </PlatformView>
      </KeyboardAwareScrollView>
      <Loader loaderVisible={state.processing} />
    </BaseContainer>
  );
}

/**
 * Builds the styles anew for an orientation: paddings and font sizes are larger in landscape. The
 * link and the button share a row and are pushed to its two ends; the scaled gap of 10 keeps them
 * apart when long labels fill the row. `as const` keeps values such as "row" as literal types,
 * which a style demands, instead of widening them to `string`.
 */
function verificationCodeStyles(orientation: OrientationContextProperties) {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  const common = CommonStyles(orientation);
  return {
    view: common.getContainerStyle(isLandscape ? 30 : 15),
    text: { fontSize: scaleFont(15) },
    inputTitle: common.getInputTitleStyle(isLandscape ? 14 : 12, true),
    bottomContainer: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "space-between",
      columnGap: scaleX(10),
      marginTop: scaleY(20),
    } as const,
    buttonText: common.getFontSizeStyle(isLandscape ? 18 : 14),
  };
}
