import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from "expo-image-picker";

export interface PickedImage {
  base64: string;
  fileName?: string;
  /** MIME type, such as "image/jpeg". */
  type?: string;
  /** In bytes. */
  fileSize?: number;
}

/** A pick that the user broke off has neither images nor an error. */
export interface ImagePickResult {
  assets?: PickedImage[];
  errorMessage?: string;
  errorCode?: string;
}

/** A larger photo is made smaller until it fits. */
export interface LargestSize {
  maxWidth: number;
  maxHeight: number;
}

const photosOnly: ImagePickerOptions = { mediaTypes: ["images"], base64: true };

const sizeOf = (base64: string) => Math.floor((base64.length * 3) / 4);

const isForVault = (name: string) => /\b(png|jpe?g|gif)$/i.test(name);

/** The photo as it was picked when it fits, else a smaller JPEG. Other kinds, such as HEIC, become JPEG too. */
async function fitting(photo: ImagePickerAsset, { maxWidth, maxHeight }: LargestSize): Promise<PickedImage> {
  const { uri, width, height, base64, fileSize } = photo;
  const fileName = photo.fileName ?? undefined;
  const scale = Math.min(maxWidth / width, maxHeight / height);
  if (base64 && !(scale < 1) && isForVault(fileName ?? photo.mimeType ?? ""))
    return { base64, fileName, type: photo.mimeType, fileSize: fileSize ?? sizeOf(base64) };
  const image = await ImageManipulator.manipulate(uri)
    .resize({ width: Math.max(1, Math.round(width * Math.min(scale, 1))) })
    .renderAsync();
  const smaller = await image.saveAsync({ base64: true, compress: 0.9, format: SaveFormat.JPEG });
  const content = smaller.base64 ?? "";
  const jpegName = fileName?.replace(/\.[^.]*$/, ".jpg");
  return { base64: content, fileName: jpegName, type: "image/jpeg", fileSize: sizeOf(content) };
}

async function answer({ assets }: ImagePickerResult, largest: LargestSize): Promise<ImagePickResult> {
  return assets ? { assets: await Promise.all(assets.map((photo) => fitting(photo, largest))) } : {};
}

export async function takePhoto(largest: LargestSize): Promise<ImagePickResult> {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) return { errorCode: "permission" };
  return answer(await launchCameraAsync(photosOnly), largest);
}

export const choosePhoto = async (largest: LargestSize): Promise<ImagePickResult> =>
  answer(await launchImageLibraryAsync(photosOnly), largest);
