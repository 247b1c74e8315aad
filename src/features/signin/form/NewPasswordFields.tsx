/*
 * Draws a new password and its repetition as two required fields inside a larger form. Each hands
 * its handle to the form under a row number, and by that number the form checks them, compares
 * them and reacts to the return key.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { FieldTypes } from "@/tables/FieldTypes";
import type { CustomTextFieldProps } from "@/ui/form/CustomTextFieldProps";
import { PasswordField } from "@/ui/form/PasswordField";
import type { NewPasswordForm } from "./useNewPasswordForm";

type FieldTexts = Pick<CustomTextFieldProps, "placeholder" | "accessibilityLabel">;

interface NewPasswordFieldsProps {
  /**
   * Its repetitionRow has to be row + 1, since the form compares that row with the one before. The
   * password reset passes 1 there, so its row is 0.
   */
  form: NewPasswordForm;
  /** The row of the new password. Its repetition follows. */
  row: number;
  titleStyle: CustomTextFieldProps["titleStyle"];
  /**
   * A page chooses only the placeholder and the spoken label. Titles and the limit of 64
   * characters are the same everywhere.
   */
  newPassword: FieldTexts;
  repetition: FieldTexts;
}

export function NewPasswordFields({ form, row, titleStyle, newPassword, repetition }: NewPasswordFieldsProps) {
  const { changePassword } = MessageConstants;
  const { newPasswordTextField, confirmPasswordTextField } = AutomationTestIds.forgotPassword;
  return (
    <>
      <PasswordField
        titleStyle={titleStyle}
        {...newPassword}
        ref={form.fieldRef(row)}
        required
        title={changePassword.newPassword}
        type={FieldTypes.password}
        returnType="next"
        maxLength={64}
        testID={newPasswordTextField}
        onSubmitEditing={() => form.handleReturnKey(row)}
      />
      <PasswordField
        titleStyle={titleStyle}
        {...repetition}
        ref={form.fieldRef(row + 1)}
        required
        last
        title={changePassword.confirmPassword}
        type="confirmPassword"
        returnType="done"
        maxLength={64}
        testID={confirmPasswordTextField}
        onSubmitEditing={() => form.handleReturnKey(row + 1)}
      />
    </>
  );
}
