/** For a word that the back end sends, such as a status: what isn't a text counts as unknown. */
export const wordOf = (value: unknown) => (typeof value === "string" ? value : undefined);
