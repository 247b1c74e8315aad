import { useState } from "react";

/** Which sections are open, for as long as the component that asks is there. Any number of them may be. */
export function useOpenSections<Key extends string | number = string>() {
  const [openKeys, setOpenKeys] = useState<Key[]>([]);
  const toggleExpand = (key: Key) =>
    setOpenKeys((keys) => (keys.includes(key) ? keys.filter((other) => other !== key) : [...keys, key]));
  return { openKeys, toggleExpand, closeAll: () => setOpenKeys([]) };
}
