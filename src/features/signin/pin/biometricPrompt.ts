import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { biometrics } from "@/platform/biometrics";
import { os } from "@/platform/os";
import { duringSystemDialog } from "@/screen/duringSystemDialog";
import { inBackground } from "@/screen/inBackground";
import { pauseInFront } from "@/screen/pauseInFront";
import { sensorName } from "@/utils/sensorName";

/** Milliseconds that the phone's own prompt takes to go after its answer. */
const closingTime = (biometryType: string) => (biometryType === AppConstants.biometry.faceId ? 2000 : 600);

/**
 * Opens the phone's own prompt. `answer` fails when the user isn't recognised or cancels; `gone` never fails. Until then,
 * coming back to the app is coming back from the prompt and doesn't ask for the PIN.
 */
function openPrompt(biometryType: string, fallbackLabel: string, timeToClose: number) {
  const description = MessageConstants.Pin.confirmTouchId.replace("%@", sensorName(biometryType));
  const labels = { cancelLabel: MessageConstants.Common.cancel, fallbackLabel };
  const answer = biometrics.authenticate({ description, ...labels }).finally(() => {
    if (os === "android") biometrics.release();
  });
  const ended = answer.catch(() => {});
  inBackground(duringSystemDialog(() => ended, timeToClose));
  const gone = ended.then(() => pauseInFront(timeToClose));
  return { answer, gone };
}

export const openUnlockPrompt = (biometryType: string) =>
  openPrompt(biometryType, MessageConstants.Pin.typePin, closingTime(biometryType));

/** Elsewhere nothing has to wait for Android's prompt to go. */
const closingTimeOnIOS = (biometryType: string) => (os === "ios" ? closingTime(biometryType) : 0);

export const openSignInPrompt = (biometryType: string) =>
  openPrompt(biometryType, MessageConstants.Login.passPlaceholder, closingTimeOnIOS(biometryType));

/** For a user who turns biometric sign-in on: there is no other way to do that. */
export const openEnrolmentPrompt = (biometryType: string) =>
  openPrompt(biometryType, "", closingTimeOnIOS(biometryType));
