/** Open Sans is part of a phone's build. */
export function loadFonts() {}
