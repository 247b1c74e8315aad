/*
 * Checks how a query string becomes page options: the defaults, the typed values and the error for
 * a misspelt choice.
 */
import { readPageOptions } from "./pageOptions";

test("a page without options is an Android phone", () => {
  // `toEqual` passes over undefined properties, so `brand`, `variant` and the like needn't be
  // listed.
  expect(readPageOptions("")).toEqual({ os: "android", tablet: false, api: 34, fontScale: 1 });
});

test("the address chooses what the page pretends to be", () => {
  const address = "?os=ios&brand=bwd&variant=STAGE&tablet=1&api=28&fontScale=1.5&version=5.9.1&backEnd=localhost:4101";
  expect(readPageOptions(address)).toEqual({
    os: "ios",
    brand: "bwd",
    variant: "STAGE",
    tablet: true,
    api: 28,
    fontScale: 1.5,
    version: "5.9.1",
    backEnd: "localhost:4101",
  });
  // "new" gives NaN and 0 isn't above 0, so both fall back, to 34 and 1.
  expect(readPageOptions("?tablet=false&api=new&fontScale=0")).toMatchObject({ tablet: false, api: 34, fontScale: 1 });
});

test.each(["?brand=BWD", "?os=iphone"])("%s is named as misspelt", (address) => {
  expect(() => readPageOptions(address)).toThrow(/"(BWD|iphone)", not/);
});
