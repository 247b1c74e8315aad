import { useEffect, useRef } from "react";

/** Waits for the end of something on behalf of the screen: once it has closed, what stands behind the wait is dropped. */
export function useWhileOpen() {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return (end: Promise<unknown>) =>
    new Promise<void>((resolve, reject) => {
      end.then(
        () => isOpen.current && resolve(),
        (error) => isOpen.current && reject(error),
      );
    });
}
