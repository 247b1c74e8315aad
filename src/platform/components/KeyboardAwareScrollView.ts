/** Scrolls a focused field out from under the keyboard, anywhere below the `KeyboardProvider`. */
export { KeyboardAwareScrollView, KeyboardProvider } from "react-native-keyboard-controller";
