/*
 * Pins how a missing value differs from an empty one for single values and for lists.
 */
import { ValidCheck } from "./ValidCheck";

test("a missing value is neither empty nor filled", () => {
  const values = ["", "a", null, undefined];
  expect(values.map(ValidCheck.isStringEmpty)).toEqual([true, false, false, false]);
  expect(values.map(ValidCheck.hasValue)).toEqual([false, true, false, false]);
});

test("a list is valid when it has elements and none is missing", () => {
  // Only null and undefined count as missing: "", 0 and false are elements.
  const lists = [[], [null], ["a", undefined], ["", 0, false]];
  expect(lists.map(ValidCheck.areMultipleObjectsValid)).toEqual([false, false, false, true]);
});
