/** The code of a state whose option reads "CA - California". */
export const getFirstTwoCharacters = (text?: string | null) => (text ?? "").slice(0, 2);
