import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { biometrics } from "@/platform/biometrics";
import { os } from "@/platform/os";
import { duringSystemDialog } from "@/screen/duringSystemDialog";
import { inBackground } from "@/screen/inBackground";
import { sensorName } from "@/utils/sensorName";
import { pauseInFront } from "./pauseInFront";

/** Milliseconds that the phone's own prompt takes to go after its answer. */
const closingTime = (biometryType: string) => (biometryType === AppConstants.biometry.faceId ? 2000 : 600);

/**
 * Opens the phone's own prompt. `answer` fails when the user isn't recognised or cancels; `gone` never fails. Until then,
 * coming back to the app is coming back from the prompt and doesn't ask for the PIN.
 */
export function openBiometricPrompt(biometryType: string, timeToClose = closingTime(biometryType)) {
  const description = MessageConstants.Pin.confirmTouchId.replace("%@", sensorName(biometryType));
  const answer = biometrics.authenticate({ description }).finally(() => {
    if (os === "android") biometrics.release();
  });
  const gone = answer.catch(() => {}).then(() => pauseInFront(timeToClose));
  inBackground(duringSystemDialog(() => gone));
  return { answer, gone };
}

/** For a user who turns biometric sign-in on. Nothing has to wait for Android's prompt to go. */
export const openEnrolmentPrompt = (biometryType: string) =>
  openBiometricPrompt(biometryType, os === "ios" ? closingTime(biometryType) : 0);
