import { useContext } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";

const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** How far the notch and the system's bars reach into the window. For layers that lie over all of it. */
export const useEdgeInsets = () => useContext(SafeAreaInsetsContext) ?? none;
