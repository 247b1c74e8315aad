import type { Element, TRenderEngineConfig } from "@native-html/render";

const tagsOf = (names: string) => new Set(names.split(" "));

const drawnTags = tagsOf(
  "a abbr address article aside b big blockquote body br center cite code dd del dfn div dl dt em font footer " +
    "h1 h2 h3 h4 h5 h6 header hr html i img ins kbd li main mark nav ol p pre q s samp section small span strike " +
    "strong sub sup table tbody td tfoot th thead time tr tt u ul var wbr",
);
/** Scripts, styles, the head, frames, embedded objects and form controls: what they hold isn't for reading. */
const droppedTags = tagsOf(
  "script template style head title meta link base iframe frame frameset object embed applet svg math canvas audio " +
    "video input button select datalist option textarea",
);
/** Of the other tags only the content stays. That of these begins a line. */
const blockTags = tagsOf("form fieldset legend figure figcaption caption details summary hgroup menu");
const attributes = new Set(["href", "src", "alt", "width", "height", "start", "reversed", "dir", "lang", "style"]);
const addresses = { href: /^(https?|mailto|tel):/i, src: /^https?:/i };

function clean(element: Element) {
  const { attribs, parent } = element;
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
