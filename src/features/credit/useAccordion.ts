import { useState } from "react";
import { animateNextLayout } from "@/platform/animateNextLayout";
import type { AccordionItem } from "@/ui/views/AccordionBody";

/** Opens and closes the rows of an accordion on the entries themselves: shared ones are still open at the next visit. */
export function useAccordion<Entry extends AccordionItem>(entries: Entry[]) {
  const [accordionData, setAccordionData] = useState(entries);
  const toggle = (index: number) => {
    animateNextLayout();
    const entry = accordionData[index];
    if (entry) entry.expanded = !entry.expanded;
    setAccordionData([...accordionData]);
  };
  return { accordionData, toggle };
}
