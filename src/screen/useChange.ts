import { useEffect } from "react";
import { observe } from "@/stores/observe";
import { useLatest } from "./useLatest";

/** Calls back after each change of a box's property while the screen is mounted. */
export function useChange<Box extends object, Property extends keyof Box>(
  box: Box,
  property: Property,
  callback: (value: Box[Property]) => void,
) {
  const handleChange = useLatest(() => callback(box[property]));
  useEffect(() => observe(box, property, () => handleChange()), [box, property]);
}
