import type { RefObject } from "react";
import type { View } from "react-native";
import { captureRef } from "react-native-view-shot";

export const viewShot = {
  /** A picture of the view as it shows: PNG in base 64. */
  capture: (view: RefObject<View | null>): Promise<string> => captureRef(view, { format: "png", result: "base64" }),
};
