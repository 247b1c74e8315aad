import { View as PlatformView } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { os } from "@/platform/os";
import { FieldTypes } from "@/tables/FieldTypes";
import { CustomTextField } from "@/ui/form/CustomTextField";
import { PasswordField } from "@/ui/form/PasswordField";
import { useStyles } from "@/ui/theme/useStyles";
import { signUpStyles } from "./signUpStyles";
import type { StepForm } from "./useStepForm";

export function StepFields({ form }: { form: StepForm }) {
  const styles = useStyles(signUpStyles);
  const { doubleTapToEditTextHint } = AccessibilityConstants.Common;
  return form.fields().map((field, row) => {
    const Field = field.type === FieldTypes.password ? PasswordField : CustomTextField;
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: a form knows its fields by their rows
      <PlatformView key={row} style={styles.field}>
        <Field
          titleStyle={styles.fieldTitle}
          autoCorrectType={false} // names, addresses and numbers are in no dictionary, and are to get into none
          accessibilityHint={os === "android" && !field.disabled ? doubleTapToEditTextHint : undefined}
          {...field}
        />
      </PlatformView>
    );
  });
}
