import { useEffect, useEffectEvent } from "react";
import { observe } from "@/stores/observe";

/** Calls back after each change of a box's property while the screen is mounted. */
export function useChange<Box extends object, Property extends keyof Box>(
  box: Box,
  property: Property,
  callback: (value: Box[Property]) => void,
) {
  const handleChange = useEffectEvent(() => callback(box[property]));
  useEffect(() => observe(box, property, () => handleChange()), [box, property]);
}
