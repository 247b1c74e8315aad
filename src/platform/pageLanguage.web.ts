/** Screen readers choose the voice by it. */
export function setPageLanguage(tag: string) {
  if (typeof document !== "undefined") document.documentElement.lang = tag;
}
