import { choosePhoto, takePhoto } from "./photos";
import type { Pickers } from "./pickers";
import { scripted } from "./scripting/scripted";

/** The browser's own file dialog. */
export const pickers = scripted<Pickers>("pickers", { takePhoto, choosePhoto });
