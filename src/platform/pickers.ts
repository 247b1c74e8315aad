import { choosePhoto, takePhoto } from "./photos";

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

/** Photos only. */
export interface Pickers {
  takePhoto(largest: LargestSize): Promise<ImagePickResult>;
  choosePhoto(largest: LargestSize): Promise<ImagePickResult>;
}

export const pickers: Pickers = { takePhoto, choosePhoto };
