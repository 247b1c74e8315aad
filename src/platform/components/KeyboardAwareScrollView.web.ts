import { createElement } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";

export { Fragment as KeyboardProvider } from "react";

/** As on a phone, the field keeps the focus: what closes when it ends would move the button from under the pointer. */
function onMouseDown(event: MouseEvent) {
  if (event.target instanceof Element && event.target.closest("button")) event.preventDefault();
}

/** A browser keeps the focused field in view by itself. */
export const KeyboardAwareScrollView = (props: ScrollViewProps) =>
  createElement(ScrollView, { ...props, ...(props.keyboardShouldPersistTaps === "handled" && { onMouseDown }) });
