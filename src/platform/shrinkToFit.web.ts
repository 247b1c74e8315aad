import type { Ref } from "react";
import type { Text } from "react-native";

const endings = new Set<() => void>();
const endForGone = () => {
  for (const endIfGone of endings) endIfGone();
};

/** The library's `Text` calls no clean-up: its ref hears that a text goes, but not which one. */
export const shrinkToFit: Ref<Text> = (text) => {
  if (!text) return queueMicrotask(endForGone);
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
  endings.add(function endIfGone() {
    if (text.isConnected) return;
    endings.delete(endIfGone);
    sizes.disconnect();
    words.disconnect();
    document.fonts.removeEventListener("loadingdone", fit);
  });
};
