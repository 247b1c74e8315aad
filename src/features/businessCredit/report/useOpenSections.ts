import { useState } from "react";

/** Which sections of a report are open. It lives with the page, so that they stay open behind the spinner. */
export function useOpenSections() {
  const [openKeys, setOpenKeys] = useState<string[]>([]);
  const toggleExpand = (key: string) =>
    setOpenKeys((keys) => (keys.includes(key) ? keys.filter((other) => other !== key) : [...keys, key]));
  return { openKeys, toggleExpand };
}
