import type { Ref } from "react";
import type { Text } from "react-native";

export const shrinkToFit: Ref<Text> = (text) => {
  if (typeof HTMLElement === "undefined" || !(text instanceof HTMLElement)) return;
  const fit = () => {
    text.style.zoom = "";
    const { clientWidth, scrollWidth } = text;
    // Both are rounded, and so are the widths of smaller letters.
    if (scrollWidth > clientWidth) text.style.zoom = `${(0.98 * clientWidth) / scrollWidth}`;
  };
  const sizes = new ResizeObserver(() => requestAnimationFrame(fit));
  sizes.observe(text);
  sizes.observe(document.body);
  const words = new MutationObserver(fit);
  words.observe(text, { characterData: true, childList: true, subtree: true });
  document.fonts.addEventListener("loadingdone", fit);
  return () => {
    sizes.disconnect();
    words.disconnect();
    document.fonts.removeEventListener("loadingdone", fit);
  };
};
