import type { TextFieldHandle } from "@/ui/form/CustomTextField";

/** A field in which the user has typed something that passes its own check. */
export function typedField(value: string): TextFieldHandle & { error: string } {
  return {
    error: "",
    getValue: () => value,
    validate: () => true,
    showCustomErrorMessage(text) {
      this.error = text;
    },
    removeErrorMessage() {
      this.error = "";
    },
    setEmptyValue() {
      value = "";
    },
    focus() {},
    textFieldProps: () => ({}),
  };
}
