/*
 * Shows the billing address step, where a radio button chooses between the home address and
 * another one. The choice lives in useBillingAddressLogic, which rebuilds the rows of the form
 * from it. It also serves as the form's key, so a change of choice mounts new fields instead of
 * reusing the old ones, and the continue button submits whichever form is current.
 */
import { StepButton } from "@/features/signUp/step/StepButton";
import { StepPage } from "@/features/signUp/step/StepPage";
import { signUpStyles } from "@/features/signUp/step/signUpStyles";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import type { PageProps } from "@/tables/routes";
import { FormFields } from "@/ui/form/FormFields";
import { RadioButton } from "@/ui/form/RadioButton";
import { useStyles } from "@/ui/theme/useStyles";
import { useBillingAddressLogic } from "./useBillingAddressLogic";

export function BillingAddressPage(props: PageProps<"BillingAddress">) {
  const styles = useStyles(signUpStyles);
  const { DATA, choice, form, handleRadioButton } = useBillingAddressLogic(props);
  return (
    <StepPage>
      <RadioButton
        flexDirection="row"
        data={DATA}
        initialState={choice}
        styling={{ size: styles.note.fontSize }}
        onSelect={handleRadioButton}
      />
      {/* The other choice starts without the values and messages of this one. */}
      <FormFields key={choice} form={form} />
      <StepButton
        accessibilityHint={AccessibilityConstants.signUp.billingAddress.billingAddressContinueButtonHint}
        onPress={form.submit}
      />
    </StepPage>
  );
}
