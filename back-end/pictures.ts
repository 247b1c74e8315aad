import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";

/** A partner's logo, for a light or a dark background. */
export const logoOf = (partnerId: number, dark: boolean) =>
  readFileSync(join(__dirname, "logos", dark ? "darkMode" : "", `${partnerId}.png`));

/** "article-1", "bank-I1" or "passport", if there is a drawing of that name. As PNG: phones draw no SVG from an address. */
export function drawingOf(name: string) {
  const path = join(__dirname, "drawings", `${name}.png`);
  return /^[\w-]+$/.test(name) && existsSync(path) ? readFileSync(path) : undefined;
}
