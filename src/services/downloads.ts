import { AnalyticsManager } from "@/api/AnalyticsManager";
import { ConfigService } from "@/config/ConfigService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { deviceInfo } from "@/platform/deviceInfo";
import { files } from "@/platform/files";
import { os } from "@/platform/os";
import { permissions } from "@/platform/permissions";
import { push } from "@/platform/push";
import { duringSystemDialog } from "@/screen/duringSystemDialog";
import { inBackground } from "@/screen/inBackground";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { safeFileName } from "@/utils/fileTypes";
import { LocalNotificationService } from "./LocalNotificationService";

/** Asks for access to the phone's shared files. Only a refusal for good is explained to the user. */
export async function askForAndroidPermissions() {
  try {
    const answer = await duringSystemDialog(() => permissions.request("READ_EXTERNAL_STORAGE"));
    if (answer === "never_ask_again") showAlertWithoutTitle(MessageConstants.Common.externalStorageDenied);
    return answer === "granted";
  } catch (error) {
    AnalyticsManager.recordErrorOnCrashReport(error, CrashContexts.VPN.androidPermissionError);
    return false;
  }
}

/** Since Android 12L an app saves to the Downloads without being allowed to. */
async function maySave() {
  if (os === "ios") return true;
  await LocalNotificationService.checkForAndroidNotificationPermission();
  if ((await deviceInfo.getApiLevel()) >= 32) return true;
  if (!(await askForAndroidPermissions())) return false;
  // Up to Android 10 writing has a permission of its own, which follows that for reading without a second question.
  return (await duringSystemDialog(() => permissions.request("WRITE_EXTERNAL_STORAGE"))) === "granted";
}

/** The notification's tap opens the file on Android. Whoever allows no notifications gets a message instead. */
async function announce(path: string, text: string) {
  if ((await push.permission()) !== "granted") return showAlertWithoutTitle(text);
  await LocalNotificationService.showNotification(69, ConfigService.appName(), text, { path, isImageDownload: true });
}

/** Ends when the saving has begun. The user hears of its end, good or bad, and nobody after her. */
async function saveToDevice(save: () => Promise<string>, doneText: string) {
  const isSignedOut = AuthenticationStore.watchSignOut();
  const tellFailure = (error: unknown) => {
    AnalyticsManager.recordErrorOnCrashReport(error, CrashContexts.vault.androidVaultDownload);
    if (!isSignedOut()) showAlertWithoutTitle(MessageConstants.Common.error);
  };
  const tellEnd = (path: string) => (isSignedOut() ? undefined : announce(path, doneText));
  if (await maySave().catch(tellFailure)) inBackground(save().then(tellEnd, tellFailure));
}

/** `data` is in base 64. */
export function download(fileName: string, data: string) {
  const { fileSaved } = MessageConstants.Vault.vaultDocuments;
  return saveToDevice(() => files.save(safeFileName(fileName), data), fileSaved);
}

export function downloadFileFromUrl(fileName: string, url: string) {
  const { fileDownloaded } = MessageConstants.Vault.vaultDocuments;
  return saveToDevice(() => files.download(safeFileName(fileName), url), fileDownloaded);
}
