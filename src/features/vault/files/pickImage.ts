import dayjs from "dayjs";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { deviceInfo } from "@/platform/deviceInfo";
import { os } from "@/platform/os";
import { permissions } from "@/platform/permissions";
import type { ImagePickResult, PickedImage } from "@/platform/photos";
import { pickers } from "@/platform/pickers";
import { windowSize } from "@/platform/windowSize";
import { buttonTaps } from "@/screen/buttonTaps";
import { duringSystemDialog } from "@/screen/duringSystemDialog";
import { Refusal } from "@/screen/Refusal";
import { askForAndroidPermissions } from "@/services/downloads";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { getDocumentType } from "@/utils/fileTypes";

const logTap = buttonTaps(AnalyticsCategories.Images);
const mostBytes = 10 * 1024 * 1024;
const allowedExtensions = ["png", "jpeg", "jpg", "gif"];

/** On iOS the picker asks by itself. */
async function requestCameraPermission() {
  if (os === "ios") return true;
  const answer = await permissions.request("CAMERA").catch(() => undefined);
  if (answer === "never_ask_again") throw new Refusal(MessageConstants.Common.cameraPermissionAlwaysDenied);
  if (answer === "denied") throw new Refusal(MessageConstants.Common.cameraPermissionDenied);
  return answer === "granted";
}

const mayOpenGallery = async () => os === "ios" || (await deviceInfo.getApiLevel()) >= 32 || askForAndroidPermissions();

const sources = {
  camera: { isAllowed: requestCameraPermission, event: "addCamera", picker: "takePhoto" },
  gallery: { isAllowed: mayOpenGallery, event: "addPhoto", picker: "choosePhoto" },
} as const;

export type ImageSource = keyof typeof sources;

async function openPicker(source: ImageSource): Promise<ImagePickResult> {
  const { isAllowed, event, picker } = sources[source];
  if (!(await isAllowed())) return {};
  logTap(AnalyticsEvents.vault.image[event]);
  const { width, height } = windowSize.current();
  await clock.pause(10); // the sheet has to be gone first
  // In pixels: a page that fills the window has to stay readable.
  const inPixels = (points: number) => Math.round(points * windowSize.pixelRatio());
  return pickers[picker]({ maxWidth: inPixels(width), maxHeight: inPixels(height) });
}

/** A name without an extension gets that of its type, whichever that is. */
function nameToStore({ fileName, type }: PickedImage) {
  const typeExtension = type?.split("/").at(-1) ?? "";
  if (!fileName) return `${dayjs(clock.now()).format("ddd MMM DD YYYY HH-mm-ss [GMT]ZZ")}.${typeExtension}`;
  if (!/\.[^.]+$/.test(fileName)) return `${fileName}.${typeExtension}`;
  if (allowedExtensions.includes(getDocumentType(fileName))) return fileName;
  throw new Refusal(MessageConstants.Vault.vaultDocuments.fileNotSupported);
}

/** The photo that the user takes or chooses, ready for the vault; nothing if they break off. Fails over one that isn't fit. */
export async function pickImage(source: ImageSource): Promise<PickedImage | undefined> {
  const { assets, errorMessage, errorCode } = await duringSystemDialog(() => openPicker(source));
  if (errorMessage) throw new Refusal(errorMessage);
  // iOS asks once; from then on only its settings can allow the camera.
  if (errorCode === "permission") throw new Refusal(MessageConstants.Common.cameraPermissionAlwaysDenied);
  if (errorCode) throw new Refusal(errorCode);
  const image = assets?.[0];
  if (!image) return undefined;
  if ((image.fileSize ?? 0) > mostBytes) throw new Refusal(MessageConstants.Vault.vaultDocuments.exceedSizeMessage);
  return { ...image, fileName: nameToStore(image) };
}
