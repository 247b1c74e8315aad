import { links } from "@/platform/links";
import { decipher } from "./decipher";
import { findNativeModule, nativeModule } from "./nativeModule";

export interface Tokens {
  /** Deciphers a partner's credential. */
  decrypt(text: string, key: string, iv: string): Promise<string>;
  /** The browsers that can carry a partner's sign-on (iOS). */
  getSupportedBrowsers(): Promise<string[]>;
  /** The phone's fingerprint for the credit bureau's identity check. */
  getBlackBoxValue(): Promise<string>;
}

const name = "TokenModule";
const linked = () => findNativeModule<Tokens>(name);

/** iOS tells of Chrome only while its scheme stands in the app's `LSApplicationQueriesSchemes`. */
async function installedBrowsers() {
  const hasChrome = await links.canOpen("googlechromes://").catch(() => false);
  return hasChrome ? ["safari", "chrome"] : ["safari"];
}

export const TokenModule: Tokens = {
  decrypt: async (text, key, iv) => linked()?.decrypt(text, key, iv) ?? decipher(text, key, iv),
  getSupportedBrowsers: async () => linked()?.getSupportedBrowsers() ?? installedBrowsers(),
  getBlackBoxValue: async () => nativeModule<Tokens>(name).getBlackBoxValue(),
};
