/*
 * Shows the home address step: a spinner until the list of states has loaded, then the form, its
 * continue button and the partner's terms dialog. The button's spoken hint follows
 * isPaymentIncluded, the same flag by which the logic picks the next step, so the two have to
 * change together.
 */
import { PartnerTermsDialog } from "@/features/signUp/step/PartnerTermsDialog";
import { StepButton } from "@/features/signUp/step/StepButton";
import { StepPage } from "@/features/signUp/step/StepPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import type { PageProps } from "@/tables/routes";
import { FormFields } from "@/ui/form/FormFields";
import { SpinnerPage } from "@/ui/views/SpinnerPage";
import { useAccountInfoLogic } from "./useAccountInfoLogic";

export function AccountInfoPage(props: PageProps<"AccountInfo">) {
  const { initialLoaded, form, terms } = useAccountInfoLogic(props);
  const { accountInfoButtonHint, accountInfoContinueButtonHint } = AccessibilityConstants.signUp.accountInfo;
  // Stays in force after a failed load too, as initialLoaded asks for a finished load without an
  // error.
  if (!initialLoaded) return <SpinnerPage />;
  return (
    <StepPage processing={terms.processing}>
      <FormFields form={form} />
      <StepButton
        accessibilityHint={RegistrationStore.isPaymentIncluded ? accountInfoButtonHint : accountInfoContinueButtonHint}
        testID={AutomationTestIds.registration.contactInfoContinueButton}
        onPress={form.submit}
      />
      <PartnerTermsDialog terms={terms} />
    </StepPage>
  );
}
