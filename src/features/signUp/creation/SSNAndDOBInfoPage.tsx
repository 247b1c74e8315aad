/*
 * Shows the last identity questions and the button that creates the account. The fields, the help
 * dialog and its handlers come from useSSNAndDOBInfoLogic, while the nested creation object
 * supplies the busy state and the failure dialog. Submitting the form is what starts the creation,
 * so the button has no path around the form.
 */
import { StepButton } from "@/features/signUp/step/StepButton";
import { StepPage } from "@/features/signUp/step/StepPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { TextLink } from "@/ui/base/TextLink";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { FormFields } from "@/ui/form/FormFields";
import { RenderRegistrationFailedAlertDialog } from "@/ui/views/RenderRegistrationFailedAlertDialog";
import { DoneNote } from "./DoneNote";
import { useSSNAndDOBInfoLogic } from "./useSSNAndDOBInfoLogic";

/**
 * The help link appears only when the last four digits are asked for. Its dialog puts the
 * partner's phone number in place of the first "%@" in the text; a second one would stay as it is.
 */
export function SSNAndDOBInfoPage(props: PageProps<"SSNAndDOBInfo">) {
  const { form, creation, ...logic } = useSSNAndDOBInfoLogic(props);
  const { Enrollment, Common } = MessageConstants;
  return (
    <StepPage processing={creation.processing}>
      <FormFields form={form} />
      {logic.hasWhyLink && (
        <TextLink align="left" title={Enrollment.whyDoWeNeedSSN} onPress={logic.handleWhySSNPressed} />
      )}
      <DoneNote />
      <StepButton
        title={Common.done}
        accessibilityHint={AccessibilityConstants.signUp.SSN_DOB.doneButtonHint}
        onPress={form.submit}
      />
      <AlertDialog
        longText
        isVisible={logic.showWhySSN}
        title={Enrollment.whyDoWeNeedSSN}
        message={Enrollment.whySSN.replace("%@", logic.partnerPhone)}
        leftButtonAction={logic.closeWhySSN}
        rightButtonText={Common.call}
        rightButtonAction={logic.handleWhySSNCall}
      />
      <RenderRegistrationFailedAlertDialog {...creation.failureDialog} />
    </StepPage>
  );
}
