import type { Ref } from "react";
import type { Text } from "react-native";

export const shrinkToFit: Ref<Text> = (text) => {
  if (typeof HTMLElement === "undefined" || !(text instanceof HTMLElement)) return;
  const fit = () => {
    text.style.zoom = "";
    // The widths of smaller letters are rounded: a long text may need another step.
    for (let step = 0, zoom = 1; step < 3 && text.scrollWidth > text.clientWidth; step++) {
      zoom *= (0.98 * text.clientWidth) / text.scrollWidth;
      text.style.zoom = `${zoom}`;
    }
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
