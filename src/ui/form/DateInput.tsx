/*
 * Shows a date as a pressable box and lets the user change it in a date picker. The box opens the
 * picker, and a confirmed date is turned into text and passed to `onChange`; only the open state
 * is kept here, the value belongs to the parent.
 */
import dayjs from "dayjs";
import { useState } from "react";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { DatePicker } from "@/platform/components/DatePicker";
import { useChange } from "@/screen/useChange";
import { GlobalStore } from "@/stores/GlobalStore";
import { textToDisplay } from "@/utils/dates";
import { ChoiceBox } from "./ChoiceBox";
import type { InputProps } from "./CustomTextFieldProps";
import { DatePickerButton } from "./DatePickerButton";

/** Today, or the nearest day that may be chosen: it can be confirmed untouched. */
function openingDay({ minDateForPicker: minimum, maxDateForPicker: maximum }: InputProps["field"]) {
  // With today at 10 June, a minimum of 15 June opens on the 15th and a maximum of 1 June on the
  // 1st. Times count too, since whole Date values are compared.
  const today = new Date(clock.now());
  if (minimum && today < minimum) return minimum;
  return maximum && today > maximum ? maximum : today;
}

export function DateInput({ field, value, focusable, onChange }: InputProps) {
  const [isOpen, setOpen] = useState(false);
  // Unlike the kit's own layers it stays closed after the PIN check.
  useChange(GlobalStore.checkPin, "checkPinShown", (isShown) => isShown && setOpen(false));

  const { selectDate, confirm, cancel, dateFormat } = MessageConstants.Common;
  const title = field.placeholder || selectDate;
  // Only a value held in the shared format is converted for display; one in another format shows
  // as it is held. An empty result falls back to the title, so the box has a text to press.
  const text = (field.dateFormat === dateFormat ? textToDisplay(value) : value) || title;
  // Compared by text, so picking the very date that was offered keeps the muted look.
  const isUntouched = field.valueAsPlaceHolder && field.valueToShow === value;
  return (
    <>
      <ChoiceBox
        field={field}
        text={text}
        accessibilityLabel={[field.title || field.accessibilityLabel, text].filter(Boolean).join(", ")}
        look={!value ? "placeholder" : isUntouched || field.disabled ? "muted" : "value"}
        maxFontSizeMultiplier={field.maxFontSizeMultiplier}
        focusable={focusable}
        onPress={() => setOpen(true)}
      />
      <DatePicker
        visible={isOpen}
        date={openingDay(field)}
        minimum={field.minDateForPicker}
        maximum={field.maxDateForPicker}
        title={title}
        confirmText={confirm}
        cancelText={cancel}
        Button={DatePickerButton}
        onConfirm={(date) => {
          setOpen(false);
          // Without a `dateFormat` the text takes the validation format of the current messages,
          // and is then shown without conversion.
          onChange(dayjs(date).format(field.dateFormat || MessageConstants.Validation.dateFormat));
        }}
        onCancel={() => setOpen(false)}
      />
    </>
  );
}
