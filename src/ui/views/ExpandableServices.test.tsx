/*
 * Checks an accordion row through its header and body together: opening, the phone link of a
 * support step, and the spoken marks of a payment history. The rows are open unless a test says
 * otherwise, since a closed one draws no body. Links that the app opens are read back from the
 * global `device`.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { AccordionItem } from "./AccordionBody";
import { ExpandableServices, type ExpandableServicesProps } from "./ExpandableServices";

/**
 * The item's fields are laid over an open row, and `props` come last, so they can replace even the
 * handler.
 */
const show = (item: Partial<AccordionItem>, props?: Partial<ExpandableServicesProps>) =>
  render(
    <ExpandableServices
      item={{ categoryName: "Row", expanded: true, ...item }}
      onClickFunction={() => {}}
      {...props}
    />,
  );

test("a closed row shows its title alone", () => {
  const onClickFunction = jest.fn();
  const subcategory = { id: 1, value: "An answer" };
  // The press is only reported: the answer appears after a redraw with `expanded: true`, as the
  // row keeps no state of its own.
  const { rerender } = show({ expanded: false, subcategory }, { onClickFunction });
  expect(screen.queryByText("An answer")).toBeNull();
  fireEvent.press(screen.getByText("Row "));
  expect(onClickFunction).toHaveBeenCalledTimes(1);
  rerender(
    <ExpandableServices item={{ categoryName: "Row", expanded: true, subcategory }} onClickFunction={() => {}} />,
  );
  expect(screen.getByText("An answer")).toBeOnTheScreen();
});

// The full stop in "for you." stays with the words because the number begins at its bracket. "24"
// isn't taken for a number to dial, as words follow it, and dots without a digit aren't either.
test.each([
  ["Call the team at (800) 555-0100", "Call the team at", "(800) 555-0100"],
  ["Call +1 800.555.0100. ", "Call", "+1 800.555.0100"],
  ["We are there for you. (800) 555-0100", "We are there for you.", "(800) 555-0100"],
  ["Call 24 hours a day", "Call 24 hours a day", undefined],
  ["Write to us...", "Write to us...", undefined],
])("the first support step %j dials the number that it ends in", (value, words, phone) => {
  // The title has to be that of a first step, else the text isn't split at all.
  show(
    { categoryName: MessageConstants.support.breachSupportTab.stepOne, subcategory: { id: 1, value } },
    { isFromSupport: true },
  );
  expect(screen.getByText(words)).toBeOnTheScreen();
  const link = screen.queryByRole("link");
  if (phone) {
    fireEvent.press(screen.getByText(phone));
    // Decoded first, so the comparison holds whether or not the spaces and brackets were escaped
    // in the address.
    expect(decodeURIComponent(`${device.links.calls.at(-1)?.arguments[0]}`)).toBe(`tel:${phone}`);
  } else expect(link).toBeNull();
});

test("a payment history is a grid of marks that can be heard", () => {
  const cell = (text: string, status = "", accessibilityLabel = "") => ({ text, status, accessibilityLabel });
  const marks = [
    cell("", "C", "Jan 2024"),
    cell("", "2", "Jan 2023"),
    cell("", "11", "Jan 2022"),
    cell("", "", "Jan 2021"),
  ];
  // One month name and four marks make five cells, a single row at five columns.
  show({ paymentHistory: [cell("Jan"), ...marks] }, { columnSize: 5 });
  // Each label joins the cell's own date with the meaning of its status: "C" is spoken as 0 days,
  // "2" as 30-60 days, "11" as negative and an empty one as unknown.
  for (const label of [
    "Jan 2024 0 days past due",
    "Jan 2023 30-60 days past due",
    "Jan 2022 Negative",
    "Jan 2021 Unknown",
  ]) {
    expect(screen.getByLabelText(label)).toBeOnTheScreen();
  }
});
