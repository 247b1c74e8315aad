import { scripted } from "@/platform/scripting/scripted";
import type { Tokens } from "./TokenModule";

const bytes = (text: string) => new TextEncoder().encode(text);

export const TokenModule = scripted<Tokens>("TokenModule", {
  /** AES-128-CBC with PKCS #7 padding, as the local back end enciphers. */
  async decrypt(text, key, iv) {
    const secret = await crypto.subtle.importKey("raw", bytes(key), "AES-CBC", false, ["decrypt"]);
    const enciphered = Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));
    const plain = await crypto.subtle.decrypt({ name: "AES-CBC", iv: bytes(iv) }, secret, enciphered);
    return new TextDecoder().decode(plain);
  },
  getSupportedBrowsers: async () => ["safari"],
  getBlackBoxValue: async () => "browser-fingerprint",
});
