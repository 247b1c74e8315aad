import { StepButton } from "@/features/signUp/step/StepButton";
import { StepFields } from "@/features/signUp/step/StepFields";
import { StepPage } from "@/features/signUp/step/StepPage";
import type { PageProps } from "@/tables/routes";
import { useBWDRegisterLogic } from "./useBWDRegisterLogic";

export function BWDRegisterPage(props: PageProps<"BWDRegister">) {
  const { processing, form } = useBWDRegisterLogic(props);
  return (
    <StepPage processing={processing}>
      <StepFields form={form} />
      <StepButton onPress={form.submit} />
    </StepPage>
  );
}
