import type { DynamicLinks } from "./dynamicLinks";
import { Listeners } from "./listeners";
import { scripted } from "./scripting/scripted";

const listeners = new Listeners<string>();

const service = scripted<DynamicLinks>("dynamicLinks", {
  initial: async () => null,
  onLink: (listener) => listeners.add(listener),
  onAnyLink: (listener) => listeners.add(listener),
});

export const dynamicLinks = Object.assign(service, {
  /** Plays a tap on a link in a mail or on a web page. */
  open: (url: string) => listeners.send(url),
});
