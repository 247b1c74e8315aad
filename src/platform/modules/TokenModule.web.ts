import { scripted } from "@/platform/scripting/scripted";
import { decipher } from "./decipher";
import type { Tokens } from "./TokenModule";

export const TokenModule = scripted<Tokens>("TokenModule", {
  decrypt: async (text, key, iv) => decipher(text, key, iv),
  getSupportedBrowsers: async () => ["safari"],
  getBlackBoxValue: async () => "browser-fingerprint",
});
