import type { Element, TRenderEngineConfig } from "@native-html/render";
import { decodeHtml } from "@/utils/decodeHtml";

const tagsOf = (names: string) => new Set(names.split(" "));

const drawnTags = tagsOf(
  "a abbr address article aside b big blockquote body br cite code dd del dfn div dl dt em footer " +
    "h1 h2 h3 h4 h5 h6 header hr html i img ins kbd li main mark nav ol p pre q s samp section small span strike " +
    "strong sub sup table tbody td tfoot th thead time tr tt u ul var wbr",
);
/** Scripts, styles, the head, frames, embedded objects and form controls: what they hold isn't for reading. */
const droppedTags = tagsOf(
  "script template style head title meta link base iframe frame frameset object embed applet svg math canvas audio " +
    "video input button select datalist option textarea",
);
/** Of these only the content stays, on a line of its own. */
const blockTags = tagsOf("center form fieldset legend figure figcaption caption details summary hgroup menu");
/** Of these too, within its line. */
const unseenTags = tagsOf("font label acronym bdi bdo col colgroup marquee nobr noscript picture source ruby rt rp");
const attributes = new Set(["href", "src", "alt", "width", "height", "start", "reversed", "dir", "lang", "style"]);
const addresses = { href: /^(https?|mailto|tel):/i, src: /^https?:/i };

const tagsOfWord = "(?:m|o|st1|u1|v|w|x):[a-z]+";
const knownTags = [tagsOfWord, ...drawnTags, ...droppedTags, ...blockTags, ...unseenTags].join("|");
const attributeTexts = `(?:[^<>"'=]|=\\s*"[^"]*"|=\\s*'[^']*'|=(?!\\s*["']))*`;
const comments = "!--[\\s\\S]*?--|!doctype[^<>]*|!\\[[^<>]*|\\?xml[^<>]*"; // Word writes the last two
const strayMark = new RegExp(`<(?!(?:/?(?:${knownTags})(?=[\\s/>])${attributeTexts}|${comments})>)`, "gi");

/** Without its semicolon a reference is none: "&region=" in an address holds no "®". */
const strayAmpersand = /&(?!(?:#\d+|#x[\da-f]+|[a-z][a-z\d]*);)/gi;

/** What begins no known tag, or one that never ends, stands for itself: "x<y", "Ask <Bob>". */
export const withoutStrayMarks = (text: string) => text.replace(strayAmpersand, "&amp;").replace(strayMark, "&lt;");

/** The words alone. */
export const plainText = (html: string) => decodeHtml(withoutStrayMarks(html).replace(/<[^>]*>/g, ""));

function clean(element: Element) {
  const { attribs, parent } = element;
  if (!attribs) return; // the parser closes a tag that breaks off although it has made no element of it
  for (const [name, value] of Object.entries(attribs)) {
    const allowed = name === "href" || name === "src" ? addresses[name] : undefined;
    if (!attributes.has(name) || (allowed && !allowed.test(value.trim()))) delete attribs[name];
  }
  if (element.name === "a" && !attribs.href) element.name = "span";
  // It has just been read to its end: it is its parent's last child.
  if (droppedTags.has(element.name) || (element.name === "img" && !attribs.src)) parent?.children.pop();
  else if (!drawnTags.has(element.name)) {
    element.name = blockTags.has(element.name) ? "div" : "span";
    element.attribs = {};
  }
}

/** HTML comes from servers, some of them partners': its words are shown, and nothing in it runs. */
export const safeHtml: TRenderEngineConfig = {
  // Not `ignoreDomNode`: that lets the text of a script through.
  domVisitors: { onElement: clean },
  // Colours and sizes of their own would be hard to read in dark mode and with large fonts.
  allowedStyles: [
    "fontStyle",
    "fontWeight",
    "textAlign",
    "textDecorationLine",
    "textTransform",
    "marginTop",
    "marginBottom",
    "marginLeft",
    "paddingLeft",
  ],
};
