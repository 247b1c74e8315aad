import { useContext, useEffect } from "react";
import { DeviceLimitDialog } from "@/features/signin/form/DeviceLimitDialog";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import { useLatest } from "@/screen/useLatest";
import { Container } from "@/ui/base/Container";
import { Loader } from "@/ui/dialogs/Loader";
import { HeaderButton } from "@/ui/headers/HeaderButton";
import { renderHeaderTitle } from "@/ui/headers/HeaderTitle";
import { Icons } from "@/ui/icons/Icons";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { EnterCodeStep, NewPasswordStep, SendCodeStep } from "./forgotPasswordSteps";
import { forgotPasswordStyles } from "./forgotPasswordStyles";
import { type ForgotPasswordProps, useForgotPasswordLogic } from "./useForgotPasswordLogic";

const steps = { sendCode: SendCodeStep, enterCode: EnterCodeStep, newPassword: NewPasswordStep };

/** From a verification code to a new password, which signs the user in. */
export function ForgotPasswordPage(props: ForgotPasswordProps) {
  const { navigation } = props;
  const styles = forgotPasswordStyles(useContext(OrientationContext));
  const logic = useForgotPasswordLogic(props);
  const { step, processing, showDeviceLimitExceed } = logic.forgotPasswordState;
  const Step = steps[step];

  const drawHeader = useLatest(() => {
    const { title, verificationCode, resetPassword } = MessageConstants.ForgotPassword;
    const titles = { sendCode: title, enterCode: verificationCode, newPassword: resetPassword };
    navigation.setOptions({
      headerTitle: () => renderHeaderTitle(titles[step]),
      headerLeft: () => (
        <HeaderButton
          icon={Icons.materialIcon.keyboardArrowLeft}
          accessibilityLabel={AccessibilityConstants.Common.backButton}
          onPress={logic.handleBackButton}
        />
      ),
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the header follows the step
  useEffect(() => drawHeader(), [step]);

  return (
    <Container screenBackground>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.view}>
        <Step logic={logic} styles={styles} />
      </KeyboardAwareScrollView>
      <Loader loaderVisible={processing} />
      <DeviceLimitDialog isVisible={showDeviceLimitExceed} onClose={logic.handleDeviceLimitDialogClick} />
    </Container>
  );
}
