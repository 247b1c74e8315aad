/** What the browser's page pretends to be, chosen in its address: `/?os=ios&brand=bwd&tablet=true`. */
export interface PageOptions {
  os: "android" | "ios";
  /** "myCorvane", "bwd" or "corvaneBusiness". */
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

/** Fails with the name of an option whose value is misspelt. */
export function readPageOptions(query: string): PageOptions {
  const given = new URLSearchParams(query);
  const text = (name: string) => given.get(name) || undefined;
  const oneOf = <Value extends string>(name: string, ...values: Value[]) => {
    const value = text(name);
    const known = values.find((other) => other === value);
    if (value && !known) throw new Error(`In the page's address "${name}" is "${value}", not ${values.join(" or ")}`);
    return known;
  };
  const positive = (name: string, otherwise: number) => (Number(text(name)) > 0 ? Number(text(name)) : otherwise);
  return {
    os: oneOf("os", "android", "ios") ?? "android",
    brand: oneOf("brand", "myCorvane", "bwd", "corvaneBusiness"),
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
