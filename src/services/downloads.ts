import { AnalyticsManager } from "@/api/AnalyticsManager";
import { ConfigService } from "@/config/ConfigService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { deviceInfo } from "@/platform/deviceInfo";
import { files } from "@/platform/files";
import { os } from "@/platform/os";
import { permissions } from "@/platform/permissions";
import { duringSystemDialog } from "@/screen/duringSystemDialog";
import { inBackground } from "@/screen/inBackground";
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
  return (await deviceInfo.getApiLevel()) >= 32 || askForAndroidPermissions();
}

/** Ends when the saving has begun. Its end shows as a notification, whose tap opens the file on Android. */
async function saveToDevice(save: () => Promise<string>, doneText: string) {
  try {
    if (!(await maySave())) return;
    inBackground(async () => {
      const path = await save();
      await LocalNotificationService.showNotification(69, ConfigService.appName(), doneText, {
        path,
        isImageDownload: true,
      });
    });
  } catch (error) {
    AnalyticsManager.recordErrorOnCrashReport(error, CrashContexts.vault.androidVaultDownload);
  }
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
