/*
 * Runs the password reset as one page whose content changes with `step`, rather than as separate
 * routes. The hook lives in the page, so its state and forms outlast the change from one step
 * component to the next. The loader and the device limit dialog lie outside the steps and can
 * therefore show over any of them.
 */
import { DeviceLimitDialog } from "@/features/signin/form/DeviceLimitDialog";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import type { PageProps } from "@/tables/routes";
import { Container } from "@/ui/base/Container";
import { Loader } from "@/ui/dialogs/Loader";
import { backArrow } from "@/ui/headers/BackArrow";
import { useHeader } from "@/ui/headers/useHeader";
import { useStyles } from "@/ui/theme/useStyles";
import { EnterCodeStep, NewPasswordStep, SendCodeStep } from "./forgotPasswordSteps";
import { forgotPasswordStyles } from "./forgotPasswordStyles";
import { useForgotPasswordLogic } from "./useForgotPasswordLogic";

/**
 * The keys are the values of `step`. A new step needs an entry here and in `titles` below.
 */
const steps = { sendCode: SendCodeStep, enterCode: EnterCodeStep, newPassword: NewPasswordStep };

/** From a verification code to a new password, which signs the user in. */
export function ForgotPasswordPage(props: PageProps<"ForgotPassword">) {
  const styles = useStyles(forgotPasswordStyles);
  const logic = useForgotPasswordLogic(props);
  const { step, processing, showDeviceLimitExceed } = logic.forgotPasswordState;
  const Step = steps[step];

  const { title, verificationCode, resetPassword } = MessageConstants.ForgotPassword;
  const titles = { sendCode: title, enterCode: verificationCode, newPassword: resetPassword };
  // Replaces the navigator's fixed title, and sends the header's back arrow through the hook
  // instead of straight to the previous route.
  useHeader({ title: titles[step], left: backArrow(logic.handleBackButton) });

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
