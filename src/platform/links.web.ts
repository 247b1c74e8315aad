import type { Links } from "./links";
import { scripted } from "./scripted";

/** The addresses that a phone has an app for. Others, `javascript:` among them, never open. */
const known = /^(https?|mailto|tel|sms):/i;

export const links = scripted<Links>("links", {
  canOpen: async (url) => known.test(url),
  async open(url) {
    if (!known.test(url)) throw new Error("No app opens this address");
    if (typeof document !== "undefined") window.open(url, "_blank", "noopener");
  },
  async openSettings() {},
});
