import { I18nService } from "@/i18n/I18nService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Button, type ButtonProps } from "@/ui/base/Button";
import { useStyles } from "@/ui/theme/useStyles";
import { signUpStyles } from "./signUpStyles";

/** The button that leads on: "Continue", unless it has another title. */
export function StepButton(props: ButtonProps) {
  const styles = useStyles(signUpStyles);
  return (
    <Button
      buttonPrimary
      rounded
      noExternalMargin
      title={MessageConstants.Common.continue}
      titleStyle={styles.buttonText}
      accessibilityLanguage={I18nService.getLanguageTag()}
      {...props}
    />
  );
}
