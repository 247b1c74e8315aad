import { decode } from "html-entities";

/** Names that the back end sends with `&amp;` and the like. Whatever isn't a text comes back unchanged. */
export function decodeHtml(text: string): string {
  // Only with the semicolon: "&region=" in an address holds no "®".
  return typeof text === "string" ? decode(text, { scope: "strict" }) : text;
}
