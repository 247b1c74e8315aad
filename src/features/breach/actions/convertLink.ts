/** Makes an anchor of the first "[label](address)" in a text. The square brackets stay. */
export const convertLink = (text: string) =>
  text.replace(
    /\[([^\]]+)\]\(([^)]+)\)/,
    (_link, label: string, address: string) =>
      `[<a href="${address.replaceAll('"', "&quot;")}" target="_blank">${label}</a>]`,
  );
