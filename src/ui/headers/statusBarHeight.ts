import { initialWindowMetrics } from "react-native-safe-area-context";
import { os } from "@/platform/os";

/** Android draws the app under its status bar too, so a header there is that much higher. On iOS its height says so. */
export const statusBarHeight = () => (os === "android" ? (initialWindowMetrics?.insets.top ?? 0) : 0);
