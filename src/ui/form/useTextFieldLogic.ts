/*
 * Keeps the value and the error message of one text field and gives the screen a handle to read,
 * check and empty it. The value lives twice: in a ref, which is up to date at once, and in state,
 * which makes the field draw again. Typed text is shaped, reported to the screen and then stored,
 * while a changed `valueToShow` is stored without a report. Checks run when the screen calls
 * `validate` on the handle, not while the user types.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLatest } from "@/screen/useLatest";
import { FieldTypes } from "@/tables/FieldTypes";
import { formatPhone, getPlainPhoneNumber, isPhoneNumberValid } from "@/utils/phoneNumbers";
import type { CustomTextFieldProps, TextFieldHandle } from "./CustomTextFieldProps";
import { validate, valueIn } from "./validate";

function ruleError(type: string, value: string, showFullMessage?: boolean) {
  if (type !== FieldTypes.loginEmailUsername) return validate(type, value, showFullMessage);
  // One field takes either of two kinds, so it fails only when both rules refuse the value.
  const isKnown = !validate(FieldTypes.loginEmail, value) || !validate(FieldTypes.loginUsername, value);
  return isKnown ? undefined : MessageConstants.Validation.validEmailUsername;
}

/**
 * Both limits belong to the allowed range: with a `maxLength` of 10, ten characters pass and
 * eleven fail.
 */
function lengthError({ length }: string, { minLength, maxLength }: CustomTextFieldProps) {
  const { maxLimit, reached, minimum, charactersRequired } = MessageConstants.Password;
  if (maxLength !== undefined && length > maxLength) return `${maxLimit}${maxLength}${reached}`;
  if (minLength !== undefined && length < minLength) return `${minimum}${minLength}${charactersRequired}`;
  return undefined;
}

/** What is wrong with a value, nothing when it passes. A field of no kind fails without a text. */
function errorOf(value: string, props: CustomTextFieldProps): string | undefined {
  const { type } = props;
  if (props.required && !value) return MessageConstants.Common.required;
  // An unchanged stored value passes whatever the rules say. Both sides go through `valueIn`, so a
  // blank that it drops doesn't count as a change.
  if (value && value === valueIn(props.storedText ?? "", type)) return undefined;
  if ((type === "" && props.fromMonitoring) || props.showAsText) return undefined;
  if (!type) return "";
  // The first failure wins, as `??` goes on only after undefined. An empty value skips the rule
  // and the phone check but not the length. An empty message from the phone check counts as a
  // pass.
  return (
    (value ? ruleError(type, value, props.showFullMessage) : undefined) ??
    lengthError(value, props) ??
    (type === FieldTypes.phoneNumber && value
      ? isPhoneNumberValid(getPlainPhoneNumber(value)).message || undefined
      : undefined)
  );
}

export function useTextFieldLogic(props: CustomTextFieldProps, ref: Ref<TextFieldHandle> | undefined) {
  const { required, type, valueToShow, disabled, dropDownArray, title } = props;
  // Screens read the value between two drawings, right after they emptied it, too.
  const value = useRef(valueToShow ?? "");
  const focusable = useRef<{ focus(): void }>(null);
  const [fieldValue, showValue] = useState(value.current);
  const [errorMessage, setErrorMessage] = useState("");
  const [isPasswordChanging, setPasswordChanging] = useState(false);

  const heldValue = () => valueIn(value.current, type);

  // The ref goes first and needs no drawing, so a `getValue` right after this call sees the new
  // text.
  const setValue = (text: string) => {
    value.current = text;
    showValue(text);
  };

  // Null and undefined leave the field as it is. An empty string does empty it.
  const takeValueToShow = useLatest(() => {
    if (valueToShow !== undefined && valueToShow !== null) setValue(valueToShow);
  });
  // By its options: a screen that makes an equal list at each drawing doesn't undo what the user typed.
  const options = dropDownArray?.join("\n");
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of each of them puts the value back
  useEffect(takeValueToShow, [required, type, valueToShow, disabled, options, title]);

  const announceHandle = useLatest(() => props.onRef?.());
  // On mounting, React has filled the handle by now, since imperative handles are set before such
  // effects run.
  useEffect(() => {
    announceHandle();
    return () => announceHandle();
  }, []);

  // Has no list of dependencies, so the handle is made anew at each drawing and `validate` works
  // with the latest props.
  useImperativeHandle(ref, () => ({
    getValue: heldValue,
    validate() {
      const error = errorOf(heldValue(), props);
      // An empty error shows no text, yet the line below still counts it as a failure. A pass
      // leaves a message that is already shown.
      if (error) setErrorMessage(error);
      return error === undefined;
    },
    showCustomErrorMessage: setErrorMessage,
    removeErrorMessage: () => setErrorMessage(""),
    setEmptyValue: () => setValue(""),
    focus: () => focusable.current?.focus(),
    textFieldProps: () => props,
  }));

  return {
    fieldValue,
    errorMessage,
    focusable,
    isPasswordChanging,
    handleChange(text: string) {
      const newValue = type === "phone" && props.formatNumber ? formatPhone(text) : (props.shapeText?.(text) ?? text);
      // Has to come before `setValue`: the second argument is the old value, which `heldValue`
      // reads from the ref.
      props.onValueChange?.(valueIn(newValue, type), heldValue());
      if (type === FieldTypes.password) setPasswordChanging(true);
      setValue(newValue);
      setErrorMessage("");
    },
    handleBlur() {
      setPasswordChanging(false);
      // Hands over the text as it stands in the field, with the blanks that `getValue` would drop.
      props.onBlur?.(value.current);
    },
  };
}
