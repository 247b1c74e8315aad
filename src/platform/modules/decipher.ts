import { cbc } from "@noble/ciphers/aes.js";

const bytes = (text: string) => new TextEncoder().encode(text);

/** AES-128-CBC with PKCS #7 padding, in base 64, as the back end enciphers a partner's credentials. */
export function decipher(text: string, key: string, iv: string) {
  const enciphered = Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));
  return new TextDecoder().decode(cbc(bytes(key), bytes(iv)).decrypt(enciphered));
}
