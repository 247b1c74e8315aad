/*
 * Joins the two photo functions in one object, whose type the browser's version shares.
 */
import { choosePhoto, type ImagePickResult, type LargestSize, takePhoto } from "./photos";

/** Photos only. */
export interface Pickers {
  takePhoto(largest: LargestSize): Promise<ImagePickResult>;
  choosePhoto(largest: LargestSize): Promise<ImagePickResult>;
}

export const pickers: Pickers = { takePhoto, choosePhoto };
