import { CryptoDigestAlgorithm, digest, getRandomValues } from "expo-crypto";

export interface Cryptography {
  /** From the system's secure source. */
  randomBytes(count: number): Uint8Array;
  sha256(text: string): Promise<Uint8Array>;
}

export const cryptography: Cryptography = {
  // Not `getRandomBytes`: in a debug build it falls back to `Math.random`.
  randomBytes: (count) => getRandomValues(new Uint8Array(count)),
  sha256: async (text) => new Uint8Array(await digest(CryptoDigestAlgorithm.SHA256, new TextEncoder().encode(text))),
};
