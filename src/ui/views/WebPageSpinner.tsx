import { StyleSheet, View } from "react-native";
import { SpinnerView } from "./SpinnerView";

/** Lies over a web view while its page loads. */
export const WebPageSpinner = () => (
  <View style={StyleSheet.absoluteFill}>
    <SpinnerView centred />
  </View>
);
