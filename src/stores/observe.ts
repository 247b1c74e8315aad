import { observe as observeProperty } from "mobx";

/** Calls back right after each assignment that changes the property, until the answer is called. */
export function observe<Box extends object, Key extends keyof Box>(
  box: Box,
  property: Key,
  callback: (value: Box[Key]) => void,
): () => void {
  return observeProperty(box, property, ({ newValue }) => callback(newValue as Box[Key]));
}
