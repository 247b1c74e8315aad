import { type DateInputProps, type DatePickerProps, DatePickerSheet } from "./DatePickerSheet";

export function DatePicker(props: DatePickerProps) {
  return <DatePickerSheet {...props} Input={DateInput} />;
}

const twoDigits = (number: number) => `${number}`.padStart(2, "0");

/** "2000-01-31", in local time. */
const written = (date: Date) =>
  `${`${date.getFullYear()}`.padStart(4, "0")}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;

function DateInput({ value, minimum, maximum, title, dark, onChange }: DateInputProps) {
  const lowest = minimum && written(minimum);
  const highest = maximum && written(maximum);
  return (
    <input
      type="date"
      aria-label={title}
      data-testid="date"
      defaultValue={written(value)}
      min={lowest}
      max={highest}
      style={{ margin: 24, padding: 8, fontSize: 17, alignSelf: "center", colorScheme: dark ? "dark" : "light" }}
      onChange={({ target }) => {
        // A date can be typed in part, or beyond the limits: the last good one stays.
        if (!target.value || (lowest && target.value < lowest) || (highest && target.value > highest)) return;
        onChange(new Date(`${target.value}T00:00`));
      }}
    />
  );
}
