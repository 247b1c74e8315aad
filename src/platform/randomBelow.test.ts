import { cryptography } from "@/platform/cryptography";
import { randomBelow } from "./randomBelow";

test("numbers that would favour the low ones are drawn again", () => {
  // 2^32 leaves a rest of 1 when divided by 3: the highest number is one too many.
  const draws = [
    [255, 255, 255, 255],
    [255, 255, 255, 254],
  ].map((bytes) => Uint8Array.from(bytes));
  const source = jest.spyOn(cryptography, "randomBytes").mockImplementation(() => draws.shift() ?? new Uint8Array(4));
  expect(randomBelow(3)).toBe(2);
  expect(source).toHaveBeenCalledTimes(2);
  source.mockRestore();
});
