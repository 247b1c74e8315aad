import { LogBox } from "react-native";
import { ConfigService } from "@/config/ConfigService";
import type { WifiScanEvent } from "@/features/deviceSecurity/wifiScanTask";
import { checkUserLoggedIn } from "@/features/onboarding/userLoggedIn";
import { backgroundTask } from "@/platform/backgroundTask";
import { registerApp } from "@/platform/registerApp";
import { inBackground } from "@/screen/inBackground";
import { App } from "./App";

const AppDescriptor = { name: "ProtectSuiteApp", displayName: "ProtectSuiteApp" };

LogBox.ignoreAllLogs();
ConfigService.get(); // from here on the brand is known
inBackground(checkUserLoggedIn());
registerApp(AppDescriptor.name, App);

/** Android runs it while the app may be closed, so it brings what it needs by itself. */
backgroundTask.register("WIFISCAN", async (event: WifiScanEvent) =>
  (await import("@/features/deviceSecurity/wifiScanTask")).wifiScanTask(event),
);
