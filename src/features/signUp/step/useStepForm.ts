import { useFormFields } from "@/screen/useFormFields";
import { RegistrationStore } from "@/stores/RegistrationStore";
import type { CustomTextFieldProps, TextFieldHandle } from "@/ui/form/CustomTextFieldProps";

type Store = typeof RegistrationStore;
export type StoredText = { [Name in keyof Store]: Store[Name] extends string ? Name : never }[keyof Store];

export interface StepField extends CustomTextFieldProps {
  /** Takes the value as soon as it has passed. */
  keep?: (value: string) => void;
  /** A rule beyond the field's own: what is wrong with the value. `above` is that of the field before. */
  errorOf?: (value: string, above: string) => string | false;
  /** Shows `valueToShow` whenever the step opens, not what was chosen the last time. */
  startsAfresh?: boolean;
}

/** For `keep`. */
export const into = (name: StoredText) => (value: string) => {
  RegistrationStore[name] = value;
};

/** For the `errorOf` of a field that repeats the one above it. */
export const repeats = (mismatchText: string) => (value: string, above: string) => value !== above && mismatchText;

/**
 * The form of a step. What is typed into it outlives the page, under the name `step`, until the sign-up ends.
 * `onSubmit` comes before the checks.
 */
export function useStepForm(
  step: string,
  rows: StepField[],
  onComplete: (values: string[]) => unknown,
  onSubmit?: () => void,
) {
  const isValid = (field: TextFieldHandle, row: number): boolean => {
    if (!field.validate()) return false;
    const { errorOf, keep } = rows[row] ?? {};
    const value = field.getValue();
    const error = errorOf?.(value, form.valueOf(row - 1));
    if (error) field.showCustomErrorMessage(error);
    else keep?.(value);
    return !error;
  };
  const form = useFormFields(onComplete, isValid);

  const submit = () => {
    onSubmit?.();
    form.submit();
  };

  const draftOf = ({ disabled, startsAfresh, isDropDown, dropDownArray }: StepField, row: number) => {
    const draft = RegistrationStore.drafts.get(step)?.[row];
    if (draft === undefined || disabled || startsAfresh) return undefined;
    return isDropDown && !dropDownArray?.includes(draft) ? undefined : draft;
  };

  /** Read while the fields are drawn: they may have been away since the page was. */
  const fields = (): CustomTextFieldProps[] =>
    rows.map(({ keep, errorOf, startsAfresh, ...field }, row) => ({
      ...field,
      ref: form.fieldRef(row),
      valueToShow: draftOf({ ...field, startsAfresh }, row) ?? field.valueToShow,
      onSubmitEditing: () => (row === rows.length - 1 ? submit() : form.handleReturnKey(row)),
      onValueChange(value, previous) {
        const draft = RegistrationStore.drafts.get(step) ?? [];
        draft[row] = value;
        RegistrationStore.drafts.set(step, draft);
        field.onValueChange?.(value, previous);
      },
    }));

  return { fields, submit };
}
