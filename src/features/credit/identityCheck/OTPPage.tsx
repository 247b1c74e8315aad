/*
 * Shows one of two views: first the choice between a text message and a call, then the field for
 * the passcode. `isSubmitOtpView` from `useOTPPageLogic` decides which, and with it what the back
 * arrow does. The hook is called once, in `OTPPage`, and its result is spread into the view as
 * props. A second call inside a view would have its own local state, apart from the page's.
 */
import { TextInput } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import { grownStyle } from "@/platform/textGrowth";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { Colors } from "@/tables/Colors";
import type { PageProps } from "@/tables/routes";
import { Button } from "@/ui/base/Button";
import { Container } from "@/ui/base/Container";
import { SafeArea } from "@/ui/base/SafeArea";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { Loader } from "@/ui/dialogs/Loader";
import { backArrow } from "@/ui/headers/BackArrow";
import { useHeader } from "@/ui/headers/useHeader";
import { useStyles } from "@/ui/theme/useStyles";
import { otpStyles } from "./otpStyles";
import { useOTPPageLogic } from "./useOTPPageLogic";

/**
 * Taken from the hook itself, so the props of both views follow whatever it returns.
 */
type Logic = ReturnType<typeof useOTPPageLogic>;

const testIds = AutomationTestIds.credit.l3;

/** The parent bureau's other way to know a subscriber: a passcode by text message or call. */
export function OTPPage(props: PageProps<"OTPPage">) {
  const styles = useStyles(otpStyles);
  const logic = useOTPPageLogic(props);
  const { isSubmitOtpView, canGiveUp, processing } = logic.otpPageState;
  // The arrow means two things. In the passcode view it leads back to the choice of text or call;
  // in the choice view it gives up the check, and is there only if `canGiveUp` allows it.
  useHeader({
    title: MessageConstants.L3.verifyYourIdentity,
    left: isSubmitOtpView ? backArrow(logic.resetToVerifyYourIdentityView) : canGiveUp && backArrow(logic.handleGiveUp),
  });
  // With "handled", a button press counts while the keyboard is open; by default the first tap
  // would only close the keyboard. The loader stands outside the scroll view, so it serves both
  // views and doesn't scroll with them.
  return (
    <Container screenBackground>
      <SafeArea style={styles.page}>
        <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.container}>
          {isSubmitOtpView ? <SubmitOTPView {...logic} /> : <AskOTPView {...logic} />}
        </KeyboardAwareScrollView>
        <Loader loaderVisible={processing} />
      </SafeArea>
    </Container>
  );
}

/**
 * Both buttons call the same handler, and its argument, "text" or "call", is what tells the two
 * requests apart.
 */
function AskOTPView({ handleOTPRequest }: Logic) {
  const styles = useStyles(otpStyles);
  const { L3 } = MessageConstants;
  const hints = AccessibilityConstants.Credit;
  // Spread before each button's own props, so a single button can still differ from the other.
  const button = { buttonPrimary: true, noExternalMargin: true, titleStyle: styles.buttonTitle };
  return (
    <>
      <Text bold style={styles.heading}>
        {L3.protectingPrivacy}
      </Text>
      <Text style={styles.body}>{L3.ratesApply}</Text>
      <Button
        {...button}
        title={L3.sendMeATextMessage}
        accessibilityHint={hints.receivePasscodeViaTextHint}
        testID={testIds.sendMeATextMessageButton}
        onPress={() => handleOTPRequest("text")}
      />
      <Button
        {...button}
        title={L3.callMyPhone}
        containerStyle={styles.secondAction}
        accessibilityHint={hints.receivePasscodeViaCallHint}
        onPress={() => handleOTPRequest("call")}
      />
    </>
  );
}

/**
 * The field is controlled: it shows `inputCode`, so only what `handleInputCode` puts into the
 * state appears. The error line is drawn only while there is an error text, and its alert role has
 * it announced. While `isSubmitDisabled` holds, the verify button is both dimmed and dead to
 * presses, but a new code can still be asked for.
 */
function SubmitOTPView({ otpPageState: state, handleInputCode, handleSubmitOTP, handleResendOTPRequest }: Logic) {
  const styles = useStyles(otpStyles);
  const { L3 } = MessageConstants;
  // The field and `grownStyle` get the same limit, so the style is worked out for the largest text
  // the field will really show.
  const maxFontSizeMultiplier = AppConstants.maxFontSizeMultiplier.small;
  // After a resend the advice to check the phone is put before the validity text, and the polite
  // live region reads the change out without cutting off other speech. The "one-time-code" setting
  // lets the system offer a code that came by text message.
  return (
    <>
      <Text bold style={styles.heading}>
        {L3.enterPasscode}
      </Text>
      <Text accessibilityLiveRegion="polite" style={styles.body}>
        {state.isResendOTP ? L3.checkYourPhone + L3.validFor : L3.validFor}
      </Text>
      <TextInput
        value={state.inputCode}
        onChangeText={handleInputCode}
        keyboardType="numeric"
        returnKeyType="done"
        autoCorrect={false}
        autoComplete="one-time-code"
        placeholder={L3.enterOTP}
        placeholderTextColor={Colors.gray500}
        accessibilityLabel={L3.enterOTP}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        style={grownStyle(styles.passcode, { maxFontSizeMultiplier })}
        testID={testIds.enterOTPTextField}
      />
      {!!state.otpErrorText && (
        <Text redPalette role="alert" style={styles.error}>
          {state.otpErrorText}
        </Text>
      )}
      <Button
        buttonPrimary
        noExternalMargin
        title={L3.verifyMyIdentity}
        titleStyle={styles.buttonTitle}
        containerStyle={state.isSubmitDisabled && styles.dimmed}
        disabled={state.isSubmitDisabled}
        testID={testIds.verifyOtpButton}
        onPress={handleSubmitOTP}
      />
      <TextLink
        title={L3.sendANewCode}
        align="center"
        containerStyle={styles.secondAction}
        accessibilityLabel={L3.sendANewCode}
        accessibilityHint={AccessibilityConstants.Credit.receiveNewPasscodeHint}
        onPress={handleResendOTPRequest}
      />
    </>
  );
}
