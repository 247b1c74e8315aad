import { cryptography } from "@/platform/cryptography";

const numbersInFourBytes = 2 ** 32;

/** A whole number from 0 up to the limit, which it never reaches; secure, and each one equally likely. */
export function randomBelow(limit: number): number {
  const even = numbersInFourBytes - (numbersInFourBytes % limit);
  for (;;) {
    const [a = 0, b = 0, c = 0, d = 0] = cryptography.randomBytes(4);
    const drawn = ((a * 256 + b) * 256 + c) * 256 + d;
    // What lies beyond would make the low numbers likelier.
    if (drawn < even) return drawn % limit;
  }
}
