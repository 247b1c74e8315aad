/** Phones are told the language with each text. */
export const setPageLanguage = (_tag: string) => {};
