import { View as PlatformView } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { os } from "@/platform/os";
import { FieldTypes } from "@/tables/FieldTypes";
import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { CustomTextField } from "./CustomTextField";
import type { CustomTextFieldProps } from "./CustomTextFieldProps";
import { PasswordField } from "./PasswordField";

export const formFieldsStyles = (orientation: OrientationContextProperties) => ({
  field: { marginBottom: orientation.scaleY(5) },
  fieldTitle: CommonStyles(orientation).getInputTitleStyle(orientation.isLandscape ? 14 : 12, true),
});

/** The fields of a form, one below the other. */
export function FormFields({ form }: { form: { fields(): CustomTextFieldProps[] } }) {
  const styles = useStyles(formFieldsStyles);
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
