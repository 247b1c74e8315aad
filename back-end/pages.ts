/*
 * Builds the replies of the back end's pages as plain values with a status and either content or a
 * location; nothing is sent from here. `page` escapes its title but inserts `body` as it stands,
 * so callers escape the texts they put into it.
 */
import type { Reply } from "./route";

const entities: Record<string, string> = { "&": "&amp;", "<": "&lt;", ">": "&gt;", '"': "&quot;", "'": "&#39;" };
/**
 * One pass replaces each letter once, so "Fish & Chips" becomes "Fish &amp; Chips" and the new "&"
 * isn't escaped again. Quotes are covered for use inside attributes.
 */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (letter) => entities[letter] ?? "");

export const json = (body: unknown, status = 200): Reply => ({
  status,
  type: "application/json",
  content: JSON.stringify(body),
});
export const picture = (content: Buffer): Reply => ({ status: 200, type: "image/png", content });
export const redirect = (location: string): Reply => ({ status: 302, location });
/**
 * A finished reply that callers share, so it is returned without a call and must not be changed.
 */
export const notFound = json({ error: "There is nothing at this address." }, 404);

/** A small page; `body` is HTML. */
export const page = (title: string, body: string, status = 200): Reply => ({
  status,
  type: "text/html; charset=utf-8",
  content: `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>
  :root { color-scheme: light dark; background: light-dark(#fff, #000) }
  body { font: 16px/1.5 system-ui, sans-serif; max-width: 40rem; margin: 2rem auto; padding: 0 1rem }
  a.button, button { display: block; width: 100%; box-sizing: border-box; margin: .5rem 0; padding: .7rem; font: inherit;
    text-align: center; text-decoration: none; color: #fff; background: #1b5faa; border: 0; border-radius: .5rem }
  img { max-width: 100% } td, th { padding: .2rem 1rem .2rem 0; text-align: left }
</style>
<h1>${escapeHtml(title)}</h1>
${body}
</html>`,
});
