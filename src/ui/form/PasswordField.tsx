/*
 * Wraps the common text field with an eye button that switches between hidden and readable text.
 */
import { type Ref, useState } from "react";
import { useLeavingApp } from "@/screen/useLeavingApp";
import { CustomTextField, type TextFieldHandle } from "./CustomTextField";
import type { CustomTextFieldProps } from "./CustomTextFieldProps";
import { FieldEye } from "./FieldButton";

/** Hides what is typed, until the eye at its end is pressed. */
export function PasswordField({ ref, ...field }: CustomTextFieldProps & { ref?: Ref<TextFieldHandle> }) {
  const [isHidden, setHidden] = useState(true);
  // Hides the text again through the leaving hook, so a password left readable doesn't stay so.
  useLeavingApp(() => setHidden(true));
  // The fixed props come after the spread, so a form can't override them.
  return (
    <CustomTextField
      {...field}
      ref={ref}
      secure={isHidden}
      autoCapitalize="none"
      autoCorrectType={false}
      showIcons
      showIconBasedOnValue
      iconOneComponent={<FieldEye isHidden={isHidden} onPress={() => setHidden(!isHidden)} />}
    />
  );
}
