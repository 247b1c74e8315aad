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
      // biome-ignore lint/suspicious/noArrayIndexKey: the rows keep their places, and their titles follow the language
      key={index}
      item={item}
      columnSize={columnSize}
      onClickFunction={() => onPress(index)}
    />
  ));
