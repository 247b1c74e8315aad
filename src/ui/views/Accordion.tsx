import type { AccordionItem } from "./AccordionBody";
import { ExpandableServices } from "./ExpandableServices";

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
