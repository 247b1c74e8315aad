/*
 * Shows the chosen option on a button and opens a picker with all options on a tap. It only
 * remembers whether the picker is open; the choice itself belongs to the caller, which passes it
 * back in as `chosen`.
 */
import { useState } from "react";
import { ChoiceButton } from "@/features/workforce/ChoiceButton";
import { Picker } from "@/ui/form/Picker";

interface PeriodPickerProps {
  title: string;
  options: string[];
  chosen: string;
  testID: string;
  /**
   * The board reads the month from `position` and the year from `option`.
   */
  onChoose: (option: string, position: number) => void;
}

/** The month or the year of the board. */
export function PeriodPicker({ title, options, chosen, testID, onChoose }: PeriodPickerProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <ChoiceButton text={chosen} accessibilityHint={title} testID={testID} onPress={() => setOpen(true)} />
      <Picker
        title={title}
        dropDownArray={options}
        pickerVisible={isOpen}
        onSelect={(option, position) => {
          setOpen(false);
          onChoose(option, position);
        }}
        dismissPicker={() => setOpen(false)}
      />
    </>
  );
}
