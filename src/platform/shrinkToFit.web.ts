import type { Ref } from "react";
import type { Text } from "react-native";

export const shrinkToFit: Ref<Text> = (element) => {
  if (typeof HTMLElement === "undefined" || !(element instanceof HTMLElement)) return;
  const held = new WeakRef(element); // The library's `Text` calls no clean-up: what listens must not keep its page.
  const fit = () => {
    const text = held.deref();
    if (!text) return end();
    text.style.zoom = "";
    // The widths of smaller letters are rounded: a long text may need another step.
    for (let step = 0, zoom = 1; step < 3 && text.scrollWidth > text.clientWidth; step++) {
      zoom *= (0.98 * text.clientWidth) / text.scrollWidth;
      text.style.zoom = `${zoom}`;
    }
  };
  const sizes = new ResizeObserver(() => requestAnimationFrame(fit));
  sizes.observe(element);
  sizes.observe(document.body);
  const words = new MutationObserver(fit);
  words.observe(element, { characterData: true, childList: true, subtree: true });
  document.fonts.addEventListener("loadingdone", fit);
  const end = () => {
    sizes.disconnect();
    words.disconnect();
    document.fonts.removeEventListener("loadingdone", fit);
  };
};
