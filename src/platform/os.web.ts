import { pageOptions } from "./scripting/pageOptions";

/** Whose rules hold. In the browser too it is one of the two, never "web". */
export const os: "android" | "ios" = pageOptions().os;
