/** These run in the page, so each stands alone: nothing else of this file is there. */

declare const drawing: { lastTap: number; drawnAt: WeakMap<Node, number> };

/** Notes the last tap, and for whatever is added to the page the frame that follows. */
export function watchDrawing() {
  const noted: typeof drawing = { lastTap: 0, drawnAt: new WeakMap() };
  Object.assign(window, { drawing: noted });
  window.addEventListener("pointerup", ({ timeStamp }) => Object.assign(noted, { lastTap: timeStamp }), true);
  new MutationObserver((changes) =>
    requestAnimationFrame(() => {
      const now = performance.now();
      for (const { addedNodes } of changes) for (const node of addedNodes) noted.drawnAt.set(node, now);
    }),
  ).observe(document, { childList: true, subtree: true });
}

/** Milliseconds from the last tap until the element was drawn; none if it was there before. */
export async function timeSinceTap(element: Element) {
  await new Promise(requestAnimationFrame);
  let drawn = drawing.lastTap;
  for (let node: Node | null = element; node; node = node.parentNode) {
    drawn = Math.max(drawn, drawing.drawnAt.get(node) ?? 0);
  }
  return Math.round(drawn - drawing.lastTap);
}

/** Scrolls the list that holds the row. Counts the frames, and those that show the place of rows not yet drawn. */
export async function scrollThrough(
  row: Element,
  { pointsASecond, seconds }: { pointsASecond: number; seconds: number },
) {
  let list = row.parentElement;
  while (list && !(/auto|scroll/.test(getComputedStyle(list).overflowY) && list.scrollHeight > list.clientHeight)) {
    list = list.parentElement;
  }
  if (!list?.firstElementChild) throw new Error("The row is in no list that scrolls.");
  const { children } = list.firstElementChild;
  const { top, bottom } = list.getBoundingClientRect();
  // A list keeps the place of such rows with an empty view of their height.
  const isBlankArea = (child: Element) => {
    if (child.hasChildNodes() || !(child as HTMLElement).style.height) return false;
    const place = child.getBoundingClientRect();
    return Math.min(place.bottom, bottom) - Math.max(place.top, top) > 1;
  };
  let frames = 0;
  let blank = 0;
  let last = performance.now();
  for (const end = last + seconds * 1000; last < end; frames++) {
    await new Promise(requestAnimationFrame);
    const now = performance.now();
    list.scrollTop += ((now - last) / 1000) * pointsASecond;
    last = now;
    if ([...children].some(isBlankArea)) blank++;
  }
  return { frames, blank };
}
