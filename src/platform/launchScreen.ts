import * as SplashScreen from "expo-splash-screen";
import { os } from "./os";

// On iOS the launch screen leaves by itself with the first page.
if (os === "android") SplashScreen.preventAutoHideAsync().catch(() => {});

export const launchScreen = {
  hide: () => SplashScreen.hide(),
};
