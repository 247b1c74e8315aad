/*
 * Runs statuses and kinds of alert through the footer logic and compares what would show: nothing,
 * the contact message or the buttons with the status each one saves. The hook uses no React state,
 * so it is called here like a plain function.
 */
import { useAlertDetailFooterLogic } from "./useAlertDetailFooterLogic";

test.each([
  ["NEW", "", ["Archive MINE", "Open Case NOT_MINE"]],
  ["VIEWED", "second brand", ["Archive ARCHIVED", "Open Case NOT_MINE"]],
  ["GOOD_ALERT", "second brand", ["Archive GOOD_ALERT"]],
  ["NEW", "offender", ["Archive MINE"]],
  ["NEW", "no case", ["Archive MINE"]],
  ["ARCHIVED", "", ["Open Case NOT_MINE"]],
  ["ARCHIVED", "offender", "hidden"],
  ["ARCHIVED", "breach, no case", "hidden"],
  ["GOOD_ALERT_MINE", "", "contact"],
  ["GOOD_ALERT_MINE", "breach", ["View Full Breach Alert NOT_MINE"]],
  ["OPENCASE", "breach", ["View Full Breach Alert NOT_MINE"]],
  ["OPENED", "no case", ["Resolve Case NOT_MINE_RESOLVED"]],
  ["RESOLVEDCASE", "", ["Reopen Case NOT_MINE"]],
  ["RESOLVEDCASE", "no case", "hidden"],
  ["NOT_MINE", "", ["Resolve Case NOT_MINE_RESOLVED"]],
  ["NOT_MINE_RESOLVED", "", ["Reopen Case NOT_MINE"]],
  ["RESOLVED", "breach", "hidden"],
  ["MINE", "", []],
])("the footer of %s (%s)", (alertStatus, kind, expected) => {
  // The flags come from words in kind: "breach, no case" sets two of them, "" none.
  const footer = useAlertDetailFooterLogic({
    selectedAlert: { alertStatus, isBWDAlert: kind.includes("second brand") },
    isBreachAlert: kind.includes("breach"),
    isSexOffenderAlert: kind.includes("offender"),
    hideOpenCase: kind.includes("no case"),
  });
  const buttons = footer.getButtons().map(({ title, status }) => `${title} ${status}`);
  // Hidden goes first, because getButtons may return buttons even then.
  expect(footer.hideFooterView() ? "hidden" : footer.showContactMessage ? "contact" : buttons).toEqual(expected);
});
