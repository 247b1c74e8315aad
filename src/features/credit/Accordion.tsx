import type { AccordionItem } from "@/ui/views/AccordionBody";
import { ExpandableServices } from "@/ui/views/ExpandableServices";

interface AccordionProps {
  items: AccordionItem[];
  onPress: (index: number) => void;
  /** Columns of a payment history. */
  columnSize?: number;
}

export const Accordion = ({ items, onPress, columnSize }: AccordionProps) =>
  items.map((item, index) => (
    <ExpandableServices
      key={item.categoryName}
      item={item}
      columnSize={columnSize}
      onClickFunction={() => onPress(index)}
    />
  ));
