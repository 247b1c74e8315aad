import { http } from "@/platform/http";
import type { Files } from "./files";
import { scripted } from "./scripting/scripted";

/** Hands the content to the browser's own downloads, which never run it as a page of this app. */
function saveAs(name: string, content: Blob) {
  if (typeof document === "undefined") return;
  const url = URL.createObjectURL(content);
  Object.assign(document.createElement("a"), { href: url, download: name }).click();
  setTimeout(() => URL.revokeObjectURL(url), 60_000);
}

const decoded = (base64: string) => new Blob([Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0))]);

export const files = scripted<Files>("files", {
  async save(name, base64) {
    saveAs(name, decoded(base64));
    return `/Download/${name}`;
  },

  async download(name, url) {
    const answer = await http.request(url);
    if (answer.status !== 200) throw new Error(`The download was answered with ${answer.status}`);
    saveAs(name, await answer.blob());
    return `/Download/${name}`;
  },

  async view(name, base64) {
    saveAs(name, decoded(base64));
    return undefined;
  },

  /** A browser opens its downloads by itself. */
  async viewSaved() {},

  /** A page keeps no copy. */
  async clearViewed() {},
});
