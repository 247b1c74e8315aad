import { nativeModule } from "./nativeModule";

export interface Tokens {
  /** Deciphers a partner's credential. */
  decrypt(text: string, key: string, iv: string): Promise<string>;
  /** The browsers that can carry a partner's sign-on (iOS). */
  getSupportedBrowsers(): Promise<string[]>;
  /** The phone's fingerprint for the credit bureau's identity check. */
  getBlackBoxValue(): Promise<string>;
}

const native = () => nativeModule<Tokens>("TokenModule");

export const TokenModule: Tokens = {
  decrypt: async (text, key, iv) => native().decrypt(text, key, iv),
  getSupportedBrowsers: async () => native().getSupportedBrowsers(),
  getBlackBoxValue: async () => native().getBlackBoxValue(),
};
