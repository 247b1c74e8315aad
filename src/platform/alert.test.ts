/*
 * Checks how alerts queue, how the back button treats them, and how their buttons are prepared for
 * iOS. The tests open alerts through `alert` and answer them on the simulated `device`, whose list
 * of open alerts holds the one in front and those waiting behind it. That list outlasts a test, so
 * the device is reset before each one.
 */
import { alert } from "@/platform/alert";
import { withOneCancel } from "./alert";
import { backButton } from "./backButton.web";

beforeEach(() => device.reset());

test("alerts that come together wait for each other, also those that an answer opens", () => {
  const pressed: string[] = [];
  // Opens a further alert from inside an answer, while "Second" is still waiting.
  const again = () => alert({ message: "Third" });
  alert({ message: "First", buttons: [{ text: "Retry", onPress: again }, { text: "Leave" }] });
  alert({ message: "Second", buttons: [{ text: "Yes", onPress: () => pressed.push("yes") }] });
  const shown = () => device.alert.open.map(({ message }) => message);
  expect(shown()).toEqual(["First", "Second"]);
  // "Yes" belongs to "Second", which waits behind "First", so it can't be pressed yet. The error
  // names the button.
  expect(() => device.alert.press("Yes")).toThrow('"Yes"');
  device.alert.press("Retry");
  // "Third" was opened by the answer to "First" and still goes to the end, behind "Second".
  expect(shown()).toEqual(["Second", "Third"]);
  device.alert.press("Yes");
  // "Third" was given no buttons, so it is answered with "OK".
  device.alert.press("OK");
  expect([shown(), pressed]).toEqual([[], ["yes"]]);
});

test("the back button closes only an alert that may be left without an answer, and no page under it", () => {
  const dismissed = jest.fn();
  alert({ message: "Must be answered", onDismiss: dismissed });
  // `true` means that the press was used up, so no page goes back, although the alert stays open.
  expect(backButton.press()).toBe(true);
  expect(device.alert.open).toHaveLength(1);
  device.alert.press("OK");
  alert({ message: "May be left", cancelable: true, onDismiss: dismissed });
  expect(backButton.press()).toBe(true);
  // Both alerts share one mock, so the single call is the total: leaving the second alert counts,
  // and nothing else may add to it.
  expect([device.alert.open.length, dismissed.mock.calls.length]).toEqual([0, 1]);
  // With no alert left, the press is not used up and is free for the page.
  expect(backButton.press()).toBe(false);
});

test("iOS gets one cancel button at most", () => {
  // Two cancel buttons, which an iOS alert does not accept. The first keeps its style, the second
  // becomes "default", and "Yes", which has no style, stays without one. All three remain, in the
  // same order.
  const buttons = [
    { text: "No", style: "cancel" as const },
    { text: "Later", style: "cancel" as const },
    { text: "Yes" },
  ];
  expect(withOneCancel(buttons).map(({ style }) => style)).toEqual(["cancel", "default", undefined]);
});
