import { useEffect, useState } from "react";
import { observe } from "@/stores/observe";
import { useLatest } from "./useLatest";

/** Calls back after each change of a box's property while the screen is mounted. */
export function useChange<Box extends object, Property extends keyof Box>(
  box: Box,
  property: Property,
  callback: (value: Box[Property]) => void,
) {
  const handleChange = useLatest(() => callback(box[property]));
  const [drawn] = useState(box[property]);
  useEffect(() => {
    const unsubscribe = observe(box, property, () => handleChange());
    if (box[property] !== drawn) handleChange(); // between the drawing and now
    return unsubscribe;
  }, [box, property, drawn]);
}
