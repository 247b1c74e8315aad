import { observer } from "mobx-react-lite";
import { useState } from "react";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { clipboard } from "@/platform/clipboard";
import { inBackground } from "@/screen/inBackground";
import { useLeavingApp } from "@/screen/useLeavingApp";
import { FieldTypes } from "@/tables/FieldTypes";
import { CustomTextField } from "@/ui/form/CustomTextField";
import type { CustomTextFieldProps } from "@/ui/form/CustomTextFieldProps";
import { FieldButton, FieldEye } from "@/ui/form/FieldButton";
import { validate } from "@/ui/form/validate";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { RowArrow } from "@/ui/views/RowArrow";
import { openUrl } from "@/utils/links";
import { getMaskEmail, getMaskUsername } from "@/utils/masks";
import { type PasswordFieldName, passwordDetailFields } from "./passwordDetailFields";
import { passwordDetailStyles } from "./passwordDetailStyles";
import type { PasswordForm } from "./usePasswordForm";

interface RowProps {
  form: PasswordForm;
  isEditable: boolean;
}

interface FormRowProps extends RowProps, CustomTextFieldProps {
  name: PasswordFieldName;
}

export const FormRow = observer(({ form, isEditable, name, ...field }: FormRowProps) => {
  const styles = useStyles(passwordDetailStyles);
  const row = passwordDetailFields()[name];
  return (
    <CustomTextField
      {...row}
      ref={form.fieldRef(name)}
      titleStyle={styles.inputTitle}
      valueToShow={form.texts[name]}
      disabled={!isEditable}
      showAsText={!isEditable}
      // A field that is only read can't be scrolled sideways.
      multiline={row.multiline || (!isEditable && !field.secure)}
      showIcons={!!field.iconOneComponent || !!field.iconTwoComponent}
      showIconBasedOnValue
      onValueChange={(text) => form.setText(name, text)}
      // In the notes the return key starts a new line.
      onSubmitEditing={row.multiline ? undefined : () => form.handleTextInputSubmitButton(name)}
      {...field}
    />
  );
});

/** Takes the whole text, of a masked row too. */
const CopyButton = ({ form, name }: Pick<FormRowProps, "form" | "name">) => (
  <FieldButton
    materialIcon
    name={Icons.materialIcon.contentCopy}
    accessibilityLabel={AccessibilityConstants.Common.copyTextLabel}
    accessibilityHint={AccessibilityConstants.Vault.copyTextHint}
    onPress={() => inBackground(clipboard.setText(form.texts[name]))}
  />
);

const getMaskValue = (text: string) =>
  validate(FieldTypes.loginEmail, text) === undefined ? getMaskEmail(text) : getMaskUsername(text);

export const UserNameRow = observer(({ form, isEditable }: RowProps) => {
  const [showSecureUserName, setSecure] = useState(true);
  useLeavingApp(() => setSecure(true));
  const { websiteUsername } = form.texts;
  const eye = <FieldEye isHidden={showSecureUserName} onPress={() => setSecure(!showSecureUserName)} />;
  return (
    <FormRow
      form={form}
      isEditable={isEditable}
      name="websiteUsername"
      valueToShow={showSecureUserName && !isEditable ? getMaskValue(websiteUsername) : websiteUsername}
      iconOneComponent={!isEditable && eye}
      iconTwoComponent={<CopyButton form={form} name="websiteUsername" />}
    />
  );
});

export function SecretRow(props: RowProps) {
  const [showSecurePassword, setSecure] = useState(true);
  useLeavingApp(() => setSecure(true));
  return (
    <FormRow
      {...props}
      name="websitePassword"
      secure={showSecurePassword}
      iconOneComponent={<FieldEye isHidden={showSecurePassword} onPress={() => setSecure(!showSecurePassword)} />}
      iconTwoComponent={<CopyButton form={props.form} name="websitePassword" />}
    />
  );
}

export function UrlRow(props: RowProps) {
  const link = (
    <FieldButton
      accessibilityLabel={AccessibilityConstants.Common.rightArrowIconLabel}
      accessibilityHint={AccessibilityConstants.Vault.passwordOpenUrlHint}
      onPress={() => openUrl(props.form.texts.websiteUrl)}
    >
      <RowArrow />
    </FieldButton>
  );
  return <FormRow {...props} name="websiteUrl" iconOneComponent={link} />;
}
