import { logTap } from "@/features/signUp/signUpEvents";
import { into, repeats, type StepField, useStepForm } from "@/features/signUp/step/useStepForm";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { FieldTypes } from "@/tables/FieldTypes";
import type { PageProps } from "@/tables/routes";

function createPasswordFields(): StepField[] {
  const { Enrollment, Register } = MessageConstants;
  const spoken = AccessibilityConstants.signUp.createPassword;
  const testIds = AutomationTestIds.registration;
  const password = { type: FieldTypes.password, required: true, minLength: 8, maxLength: 64 };
  return [
    {
      ...password,
      title: Enrollment.password,
      placeholder: Enrollment.password,
      returnType: "next",
      accessibilityLabel: spoken.passwordTextField,
      testID: testIds.passwordTextField,
    },
    {
      ...password,
      placeholder: Enrollment.confirmPassword,
      returnType: "done",
      accessibilityLabel: spoken.confirmPasswordTextField,
      testID: testIds.confirmPasswordTextField,
      errorOf: repeats(Register.passwordDoNotMatch),
      keep: into("password"),
    },
  ];
}

export function useCreatePasswordLogic({ navigation }: PageProps<"CreatePassword">) {
  const handleContinueButton = () => {
    logTap(AnalyticsEvents.signup.passwordContinueTap);
    navigation.navigate("SecurityQuestion", { isFromRegistration: true });
  };
  return { form: useStepForm("password", createPasswordFields(), handleContinueButton) };
}
