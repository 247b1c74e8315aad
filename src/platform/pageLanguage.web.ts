/** Screen readers choose the voice by it. */
export function setPageLanguage(region: string) {
  if (typeof document !== "undefined") document.documentElement.lang = region.replace("_", "-");
}
