import { StepButton } from "@/features/signUp/step/StepButton";
import { StepPage } from "@/features/signUp/step/StepPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import type { PageProps } from "@/tables/routes";
import { FormFields } from "@/ui/form/FormFields";
import { useCreatePasswordLogic } from "./useCreatePasswordLogic";

export function CreatePasswordPage(props: PageProps<"CreatePassword">) {
  const { form } = useCreatePasswordLogic(props);
  return (
    <StepPage>
      <FormFields form={form} />
      <StepButton
        accessibilityHint={AccessibilityConstants.signUp.createPassword.createPasswordContinueButtonHint}
        testID={AutomationTestIds.registration.passwordContinueButton}
        onPress={form.submit}
      />
    </StepPage>
  );
}
