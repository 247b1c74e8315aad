import { Platform } from "react-native";

/** Whose rules hold. In the browser too it is one of the two, never "web". */
export const os: "android" | "ios" = Platform.OS === "ios" ? "ios" : "android";
