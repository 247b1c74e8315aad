/*
 * Shows the expandable rows of the app with each sort of content: answers in HTML, lists, key and
 * value pairs, and a payment history. The rows are built once and then kept in state. Pressing one
 * makes a new list in which that row alone is opened or closed.
 */
import { useState } from "react";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { AccordionItem } from "@/ui/views/AccordionBody";
import { ExpandableServices, type ExpandableServicesProps } from "@/ui/views/ExpandableServices";
import { Sheet } from "./Sheet";

/**
 * A cell of the payment history has either a text, as in the headings, or a status with a label
 * that names its month.
 */
const cell = (text: string, status = "", accessibilityLabel = "") => ({ text, status, accessibilityLabel });
/**
 * The extra spaces and the line break within the text are white space that HTML normally shows as
 * a single space.
 */
const answer = "<p>Call us   when you see\n a charge that you don't know. <a href='tel:8005550100'>Call now</a></p>";

type Row = Omit<ExpandableServicesProps, "onClickFunction">;
const rows = (): Row[] => {
  // A row starts open unless rest says otherwise, as rest is spread last.
  const item = (categoryName: string, rest: Partial<AccordionItem>): AccordionItem => ({
    categoryName,
    expanded: true,
    ...rest,
  });
  // The payment history is a flat list cut into lines of four cells, one heading and three years.
  // "January 2023" is at index 6: the second line, third column, under "2023". Adding a year means
  // a new columnSize and a cell in every line.
  return [
    { item: { ...item("A question that is closed", {}), expanded: false } },
    { item: item("A question and its answer", { subcategory: { id: 1, value: answer } }) },
    { isFromBreachFAQ: true, item: item("A question about breaches", { subcategory: { id: 2, value: answer } }) },
    { isFromBreachDetails: true, item: item("A harm", { subcategory: { id: 3, value: answer } }) },
    {
      item: item("Factors", {
        subcategory: { id: 4, value: "", valuesToDisplay: ["Too many accounts", "A late payment"] },
      }),
    },
    {
      isFromSupport: true,
      item: item(MessageConstants.support.breachSupportTab.stepOne, {
        subcategory: {
          id: 5,
          value: "Call the restoration team at (800) 555-0100",
          valuesToDisplay: ["Have your papers ready"],
        },
      }),
    },
    {
      item: item(MessageConstants.Credit.summary, {
        summary: [
          { Key: "Balance", Value: "$1,200" },
          { Key: "Opened", Value: "01/2020" },
        ],
      }),
    },
    {
      columnSize: 4,
      item: item("Payment history", {
        paymentHistory: [
          cell("Month"),
          cell("2024"),
          cell("2023"),
          cell("2022"),
          cell("Jan"),
          cell("", "C", "January 2024"),
          cell("", "1", "January 2023"),
          cell("", "11", "January 2022"),
          cell("Feb"),
          cell("", "", "February 2024"),
          cell("", "2", "February 2023"),
          cell("", "C", "February 2022"),
        ],
      }),
    },
    { item: item("No payment history", { paymentHistory: [] }) },
  ];
};

export function RowsPage() {
  // The function itself is passed, so React calls it for the first drawing only.
  const [shown, show] = useState(rows);
  // Copies the pressed row and its item and leaves the old ones as they were; the other rows stay
  // the same objects. Several rows can be open together.
  const toggle = (index: number) =>
    show(
      shown.map((row, other) =>
        other === index ? { ...row, item: { ...row.item, expanded: !row.item.expanded } } : row,
      ),
    );
  // Category names are the React keys, so they must differ.
  return (
    <Sheet>
      {shown.map((row, index) => (
        <ExpandableServices key={row.item.categoryName} {...row} onClickFunction={() => toggle(index)} />
      ))}
    </Sheet>
  );
}
