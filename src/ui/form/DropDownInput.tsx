/*
 * Shows the chosen option in a pressable box and opens a modal list to change it. The picker
 * reports the option and this component passes it on through `onChange`; the only state here is
 * whether the list is open.
 */
import { useState } from "react";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { ChoiceBox } from "./ChoiceBox";
import type { InputProps } from "./CustomTextFieldProps";
import { Picker } from "./Picker";

export function DropDownInput({ field, value, focusable, onChange }: InputProps) {
  const [isOpen, setOpen] = useState(false);
  const { disabled, valueToShow, title } = field;
  const isEmpty = !valueToShow && !value;
  // A disabled field reads `valueToShow` and ignores the held value. Null or undefined ends as "",
  // and then the box is announced with the hint instead.
  const text = (disabled ? valueToShow : isEmpty ? field.placeholder : value) ?? "";
  const { select, selectOption } = MessageConstants.Common;
  return (
    <>
      <ChoiceBox
        field={field}
        text={text}
        look={disabled ? "muted" : isEmpty ? "placeholder" : "value"}
        accessibilityLabel={text || AccessibilityConstants.Common.selectDropDownHint}
        hasArrow={!disabled}
        focusable={focusable}
        onPress={() => setOpen(true)}
      />
      <Picker
        title={title ? `${select} ${title}` : selectOption}
        dropDownArray={field.dropDownArray}
        pickerVisible={isOpen}
        onSelect={(option) => {
          // The picker doesn't close itself, so this has to happen here.
          setOpen(false);
          onChange(option);
        }}
        dismissPicker={() => setOpen(false)}
      />
    </>
  );
}
