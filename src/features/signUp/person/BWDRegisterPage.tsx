/*
 * Draws the name and e-mail step of the second brand; useBWDRegisterLogic supplies the form and
 * the processing flag, which StepPage gets while a check or the creation runs.
 */
import { StepButton } from "@/features/signUp/step/StepButton";
import { StepPage } from "@/features/signUp/step/StepPage";
import type { PageProps } from "@/tables/routes";
import { FormFields } from "@/ui/form/FormFields";
import { useBWDRegisterLogic } from "./useBWDRegisterLogic";

export function BWDRegisterPage(props: PageProps<"BWDRegister">) {
  const { processing, form } = useBWDRegisterLogic(props);
  return (
    <StepPage processing={processing}>
      <FormFields form={form} />
      <StepButton onPress={form.submit} />
    </StepPage>
  );
}
