/** What the browser's page pretends to be, chosen in its address: `/?os=ios&brand=bwd&tablet=true`. */
export interface PageOptions {
  os: "android" | "ios";
  brand?: string;
  variant?: string;
  tablet: boolean;
  /** Android API level. */
  api: number;
  fontScale: number;
  /** Version of the app. */
  version?: string;
  osVersion?: string;
  /** Host and port of the local back end. */
  backEnd?: string;
}

export function readPageOptions(query: string): PageOptions {
  const given = new URLSearchParams(query);
  const text = (name: string) => given.get(name) || undefined;
  const positive = (name: string, otherwise: number) => (Number(text(name)) > 0 ? Number(text(name)) : otherwise);
  return {
    os: text("os") === "ios" ? "ios" : "android",
    brand: text("brand"),
    variant: text("variant"),
    tablet: given.has("tablet") && text("tablet") !== "false",
    api: positive("api", 34),
    fontScale: positive("fontScale", 1),
    version: text("version"),
    osVersion: text("osVersion"),
    backEnd: text("backEnd"),
  };
}

let options: PageOptions | undefined;

/** Read once: the choice holds until the page loads anew. */
export function pageOptions(): PageOptions {
  options ??= readPageOptions(globalThis.location?.search ?? "");
  return options;
}
