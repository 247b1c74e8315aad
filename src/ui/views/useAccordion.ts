import { useReducer } from "react";
import { animateNextLayout } from "@/platform/animateNextLayout";
import type { AccordionItem } from "./AccordionBody";

/** Opens and closes the rows of an accordion on the entries themselves: shared ones are still open at the next visit. */
export function useAccordion<Entry extends AccordionItem>(accordionData: Entry[]) {
  const [, redraw] = useReducer((drawings: number) => drawings + 1, 0);
  const toggle = (index: number) => {
    animateNextLayout();
    const entry = accordionData[index];
    if (entry) entry.expanded = !entry.expanded;
    redraw();
  };
  return { accordionData, toggle };
}
