import DateTimePicker, { DateTimePickerAndroid } from "@react-native-community/datetimepicker";
import { useEffect } from "react";
import { os } from "@/platform/os";
import { type DateInputProps, type DatePickerProps, DatePickerSheet } from "./DatePickerSheet";

/** The platform's modal date picker. */
export function DatePicker(props: DatePickerProps) {
  return os === "ios" ? <DatePickerSheet {...props} Input={Wheels} /> : <AndroidDialog {...props} />;
}

function Wheels({ value, minimum, maximum, dark, onChange }: DateInputProps) {
  return (
    <DateTimePicker
      mode="date"
      display="spinner"
      themeVariant={dark ? "dark" : "light"}
      value={value}
      minimumDate={minimum}
      maximumDate={maximum}
      onValueChange={(_event, date) => onChange(date)}
    />
  );
}

function AndroidDialog({ visible, date, minimum, maximum, ...rest }: DatePickerProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the system's dialog opens and closes with `visible` alone.
  useEffect(() => {
    if (!visible) return;
    DateTimePickerAndroid.open({
      mode: "date",
      value: date,
      minimumDate: minimum,
      maximumDate: maximum,
      positiveButton: { label: rest.confirmText },
      negativeButton: { label: rest.cancelText },
      onValueChange: (_event, chosen) => rest.onConfirm(chosen),
      onDismiss: rest.onCancel,
    });
    return () => {
      DateTimePickerAndroid.dismiss("date").catch(() => {});
    };
  }, [visible]);
  return null;
}
