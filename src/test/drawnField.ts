import { act, renderHook } from "@testing-library/react-native";
import { createRef, type Ref } from "react";
import type { CustomTextFieldProps, TextFieldHandle } from "@/ui/form/CustomTextFieldProps";
import { useTextFieldLogic } from "@/ui/form/useTextFieldLogic";

/** The field that a page draws from these props, with its own rule. `type` answers whether the field takes the text. */
export function drawnField({ ref: formRef, ...props }: CustomTextFieldProps) {
  const ref = createRef<TextFieldHandle>();
  const { result } = renderHook(() => useTextFieldLogic(props, ref));
  const field = ref.current;
  if (!field) throw new Error("The field has no handle");
  (formRef as Extract<Ref<TextFieldHandle>, (field: TextFieldHandle) => unknown> | undefined)?.(field);
  const type = (text: string) => {
    let passes = false;
    act(() => result.current.handleChange(text));
    act(() => {
      passes = field.validate();
    });
    return passes;
  };
  return { field, type };
}
