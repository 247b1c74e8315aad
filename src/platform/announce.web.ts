/** A browser says by itself what appears with the role of an alert. */
export const announce = (_text: string) => {};
