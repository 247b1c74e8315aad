import type { Links } from "./links";
import { scripted } from "./scripting/scripted";

/** The addresses that a phone has an app for. Others, `javascript:` among them, never open. */
const known = /^(https?|mailto|tel|sms):/i;

export const links = scripted<Links>("links", {
  canOpen: async (url) => known.test(url),
  async open(url) {
    if (!known.test(url)) throw new Error("No app opens this address");
    if (typeof document === "undefined") return;
    const target = /^http/i.test(url) ? "_blank" : ""; // a mail or a call needs no page
    Object.assign(document.createElement("a"), { href: url, target, rel: "noopener" }).click();
  },
  async openSettings() {},
});

/** A browser's Enter key follows its own links, not a text that has their role. */
function pressLink({ key, target }: KeyboardEvent) {
  if (key === "Enter" && target instanceof HTMLElement && target.matches("[role=link]:not(a)")) target.click();
}

if (typeof document !== "undefined") document.addEventListener("keydown", pressLink, true);
