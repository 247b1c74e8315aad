/*
 * Decides whether the landing page must wait for a force-update check before it shows the access
 * code step, and passes on the route's code, or an empty string without one. The check reads and
 * lowers a flag in GlobalStore and may set another that hides registration.
 */
import { useEffect, useState } from "react";
import { RegistrationApi } from "@/api/RegistrationApi";
import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { os } from "@/platform/os";
import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import { GlobalStore } from "@/stores/GlobalStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";

/** The message for iOS can close the ways into sign-up. */
async function checkVersion() {
  const { corvane, iosOSName, checkAccessCode } = AppConstants.appDetails.forceUpdate;
  const { mobileAppVersions } = await RegistrationApi.getForceUpdateInfo(corvane);
  // Lowered only once the answer is in. If the request throws, the flag stays up and a later mount
  // of the landing page checks again.
  GlobalStore.checkForceUpdate = false;
  const message = mobileAppVersions?.find(({ OS }) => OS === iosOSName)?.ForceUpdateMessage;
  if (message?.includes(checkAccessCode)) GlobalStore.hideRegistrationFlow = true;
}

export function useSignUpLandingLogic({ route }: PageProps<"SignUpLanding">) {
  // The check at the app's start hasn't had its answer.
  const [processing, setProcessing] = useState(
    () => ConfigService.isMyCorvaneApp() && os === "ios" && GlobalStore.checkForceUpdate,
  );
  // Ending the check sets processing to false, which runs the effect once more; the condition then
  // keeps it from asking again.
  useEffect(() => {
    if (processing)
      void attempt(CrashContexts.login.forceUpdate, checkVersion, silent).then(() => setProcessing(false));
  }, [processing]);

  return { accessCode: route.params?.accessCode ?? "", processing };
}
