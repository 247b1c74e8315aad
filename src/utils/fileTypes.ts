const extensionsByType = {
  XML: ["xml"],
  PDF: ["pdf"],
  PPT: ["pptx", "pptm", "ppt", "potx", "potm", "pot", "ppsx", "ppsm", "pps", "ppam", "ppa", "odp"],
  Video: ["mp4", "mov"],
  Excel: ["xls", "xlsx"],
  Word: ["doc", "docx", "docm", "dotx", "dotm", "docb"],
};

/** The text after the last dot, in small letters; without a dot the whole name. */
export const getDocumentType = (fileName?: string | null) => fileName?.split(".").at(-1)?.toLowerCase() ?? "";

/** An extension without a type belongs to an image. */
export function getFileType(extension?: string | null) {
  const isKnown = ([, extensions]: [string, string[]]) => extensions.includes(extension?.toLowerCase() ?? "");
  return Object.entries(extensionsByType).find(isKnown)?.[0] ?? "";
}

/** File names come from the back end: none may lead out of the directory in which the file is saved. */
export function safeFileName(fileName: string) {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what has to go
  const name = fileName.replace(/[/\\\u0000-\u001f\u007f-\u009f]/g, "_");
  return /^\.*$/.test(name) ? "file" : name;
}
