import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { os } from "@/platform/os";
import { GlobalStore } from "@/stores/GlobalStore";
import type { PageProps } from "@/tables/routes";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { openUrl } from "@/utils/links";

function storePage() {
  const { bwdAndroid, bwdIOS, businessAndroid, businessIOS, myCorvaneAndroid, myCorvaneIOS } = AppConstants.storeUrl;
  if (ConfigService.isBrightwardApp()) return os === "android" ? bwdAndroid : bwdIOS;
  if (ConfigService.isCorvaneBusinessApp()) return os === "android" ? businessAndroid : businessIOS;
  return os === "android" ? myCorvaneAndroid : myCorvaneIOS;
}

function onForceUpgrade() {
  GlobalStore.shouldUpdateApp = false;
  openUrl(storePage());
}

/** Stays until the user comes back to the app and its start-up checks let them in. */
export function ForceUpgrade({ route }: PageProps<"ForceUpgrade">) {
  const { Common } = MessageConstants;
  const content = route.params?.isForceUpgrade
    ? {
        title: Common.updateAppTitle,
        message: GlobalStore.forceUpdateMessage || Common.forceUpdateMessage,
        singleButtonText: Common.updateAppButtonText,
        singleButtonAction: onForceUpgrade,
      }
    : {
        title: Common.maintenanceDownTimeTitle,
        message: Common.maintenanceDownTimeMessage,
        singleButtonText: Common.ok,
      };
  return <AlertDialog isVisible overPinCheck isSingleButton {...content} />;
}
