import { useInsertionEffect, useRef, useState } from "react";

/** A function that never changes and always runs the callback of the latest drawing: for effects, listeners, headers. */
export function useLatest<Given extends unknown[], Result>(callback: (...given: Given) => Result) {
  const latest = useRef(callback);
  // Before every other kind of effect, the children's included.
  useInsertionEffect(() => {
    latest.current = callback;
  });
  const [stable] = useState(
    () =>
      (...given: Given) =>
        latest.current(...given),
  );
  return stable;
}
