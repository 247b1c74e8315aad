import { scripted } from "./scripting/scripted";
import type { WebPages } from "./webPages";

/** A browser keeps the pages of its frames to itself. */
export const webPages = scripted<WebPages>("webPages", { async forget() {} });
