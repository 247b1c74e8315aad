/*
 * Checks a form field through its ref and through what is on the screen: validation, cleaning of
 * what was typed, choosing from a list and picking a date. A small helper draws the field and
 * gives each test the means to type, to change props and to run the check. Some tests change the
 * shared stores, the language or the clock, which the field reads while it draws or checks.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { I18nService } from "@/i18n/I18nService";
import { rebuildLocalisedTables } from "@/i18n/localisedTable";
import { AccountStore } from "@/stores/AccountStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { CustomTextField, type TextFieldHandle } from "./CustomTextField";
import type { CustomTextFieldProps } from "./CustomTextFieldProps";

/**
 * The props given first stay in force, and a later change is laid over them, so a test names only
 * what differs.
 */
function show(props: CustomTextFieldProps) {
  const ref = createRef<TextFieldHandle>();
  const draw = (changed: CustomTextFieldProps) => <CustomTextField ref={ref} testID="field" {...props} {...changed} />;
  const { rerender } = render(draw({}));
  return {
    field: () => ref.current as TextFieldHandle,
    change: (changed: CustomTextFieldProps) => rerender(draw(changed)),
    type: (text: string) => fireEvent.changeText(screen.getByTestId("field"), text),
    /** What the check says, and shows. */
    check() {
      let passed: boolean | undefined;
      act(() => {
        passed = ref.current?.validate();
      });
      // Gives true for a pass, otherwise the error's text, or "silent" when the check fails and
      // shows nothing. Errors are found by the asterisk and space they start with.
      return passed || (screen.queryByText(/^\* /)?.props.children ?? "silent");
    },
  };
}

// Spaces alone count as empty: they fail a required field and pass an optional one. An empty type
// fails without a message unless fromMonitoring is set. The limits are missed narrowly: "Pass1!"
// has 6 characters of 8, "Safe" has 4 where 3 are allowed, and 212555010 has 9 digits of 10.
test.each<[CustomTextFieldProps, string, string | true]>([
  [{ type: "firstName", required: true }, "", "* Field is required"],
  [{ type: "firstName" }, "", true],
  [{ type: "firstName", required: true }, "  ", "* Field is required"],
  [{ type: "firstName" }, "  ", true],
  [{ type: "text", fromMonitoring: true, required: true }, "\n ", "* Field is required"],
  [{ type: "" }, "Jane", "silent"],
  [{ type: "", fromMonitoring: true }, "Jane", true],
  [{ type: "firstName", showAsText: true }, "R2D2", true],
  [{ type: "loginEmailUsername" }, " jane.doe ", true],
  [{ type: "loginEmailUsername" }, "jane doe", "* Please enter valid email address or username"],
  [{ type: "loginEmail" }, " jane@example.com ", true],
  [{ type: "password", minLength: 8 }, "Pass1!", "* is in invalid format"],
  [{ type: "passwordCheck", minLength: 8 }, "Pass1!", "* Minimum 8 characters required."],
  [{ type: "itemName", maxLength: 3 }, "Safe", "* Max Limit of 3 reached."],
  [{ type: "phoneNumber" }, "212 555-0100", "* may only contain digits"],
  [{ type: "phoneNumber" }, "212555010", "* Required in a valid 10 digit format"],
  [{ type: "phoneNumber" }, "2125550100", true],
  [{ type: "phoneNumber" }, " ", true],
])("%j with %j: %j", (props, typed, expected) => {
  const { type, check } = show(props);
  type(typed);
  expect(check()).toBe(expected);
});

// How much is removed depends on the type. A name keeps its spaces unless there is nothing else,
// while the card and passport numbers lose them all, the non-breaking one included.
test.each([
  ["firstName", " Ada  Lee ", " Ada  Lee "],
  ["firstName", "   ", ""],
  ["mfaCode", "123456 ", "123456"],
  ["creditCard", "4111 1111 1111 1111", "4111111111111111"],
  ["passport", " GB29 NWBK 6016\u00a01331", "GB29NWBK60161331"],
  ["email", "jane@example.com ", "jane@example.com"],
])("a field of the kind %s in which %j stands holds %j", (type, typed, held) => {
  const onValueChange = jest.fn();
  const screenField = show({ type, onValueChange });
  screenField.type(typed);
  expect(screenField.check()).toBe(true);
  // Read after the check has passed, so this is the value that a form would send. Only the latest
  // report to the caller is compared.
  expect([screenField.field().getValue(), onValueChange.mock.lastCall]).toEqual([held, [held, ""]]);
});

test("a phone number abroad may be longer", () => {
  // The store is shared by the tests of this file, so both values are put back at the end. The
  // number has 12 digits, where the other phone tests ask for 10.
  AccountStore.isSupportInternational = true;
  AccountStore.country = "GB";
  const { type, check } = show({ type: "phoneNumber" });
  type("442071234567");
  expect(check()).toBe(true);
  AccountStore.isSupportInternational = false;
  AccountStore.country = "";
});

test("a failed check keeps what was typed, and the next letter takes the error away", () => {
  const { field, type, check } = show({ type: "email" });
  type("jane@");
  expect(check()).toBe("* Please enter a valid email address");
  expect(field().getValue()).toBe("jane@");
  type("jane@e");
  expect(screen.queryByText(/^\* /)).toBeNull();
});

// The copied array has the same entries but is a new object, so a comparison by identity would
// wrongly throw "June" away. A new title counts as another field and brings back "Jane".
test("the value given replaces what was typed only when the field itself changes", () => {
  const options = ["Alabama", "Alaska"];
  const { field, type, change } = show({ type: "text", valueToShow: "Jane", title: "Name", dropDownArray: options });
  type("June");
  change({ placeholder: "Your name", dropDownArray: [...options] });
  expect(field().getValue()).toBe("June");
  change({ title: "Nom" });
  expect(field().getValue()).toBe("Jane");
  // Both calls share one act, so the value has to be empty at once, before React has drawn again.
  act(() => {
    field().setEmptyValue();
    expect(field().getValue()).toBe("");
  });
});

test("a new password shows what it lacks until the field is left", () => {
  const { type } = show({ type: "password" });
  // Four characters that meet two rules and miss the third. The capital is an Ü, so letters beyond
  // A to Z have to count as well.
  type("Ünw0");
  expect(screen.getByLabelText("Both Lower & Upper Case completed")).toBeOnTheScreen();
  expect(screen.getByLabelText("At Least 1 Number completed")).toBeOnTheScreen();
  expect(screen.getByLabelText("8 or more characters pending")).toBeOnTheScreen();
  fireEvent(screen.getByTestId("field"), "blur");
  expect(screen.queryByText("At Least 1 Number")).toBeNull();
});

test("a choice is reported before the field takes it", () => {
  const seen: string[] = [];
  // Reads the field during the callback, which is how the test sees that it is still empty while
  // "Alaska" is being reported.
  const onValueChange = (chosen: string, before: string) => seen.push(chosen, before, field().getValue());
  const { field } = show({ isDropDown: true, title: "State", dropDownArray: ["Alabama", "Alaska"], onValueChange });
  fireEvent.press(screen.getByTestId("field"));
  expect(screen.getByText("Select State")).toBeOnTheScreen();
  fireEvent.press(screen.getByText("Alaska"));
  expect(seen).toEqual(["Alaska", "", ""]);
  expect(field().getValue()).toBe("Alaska");
  expect(screen.queryByText("Select State")).toBeNull();
});

// The list of options is passed from the start, so that the same field can serve as a date picker
// first and as a drop-down after. The helper's pattern matches either kind, and it uses two acts
// so that the field is drawn with the check shown before it goes.
test("the PIN check takes the date picker away for good, the list of options for as long as it lasts", () => {
  const playPinCheck = () => {
    act(() => {
      GlobalStore.checkPin.checkPinShown = true;
    });
    expect(screen.queryByText(/^(Confirm|Alaska)$/)).toBeNull();
    act(() => {
      GlobalStore.checkPin.checkPinShown = false;
    });
  };
  const { change } = show({ isDatePicker: true, dateFormat: "MM/DD/YYYY", dropDownArray: ["Alaska"] });
  fireEvent.press(screen.getByTestId("field"));
  expect(screen.getByText("Confirm")).toBeOnTheScreen();
  playPinCheck();
  expect(screen.queryByText("Confirm")).toBeNull();

  // isDatePicker is still set from the first props; with both flags the field opens its list.
  change({ isDropDown: true });
  fireEvent.press(screen.getByTestId("field"));
  playPinCheck();
  expect(screen.getByText("Alaska")).toBeOnTheScreen();
});

// The held text follows dateFormat whatever the language, so a form gets the same string in French
// and in English. Only the drawn text changes its order.
test("a date is held in the field's own form, and shown in that of the language", () => {
  const { field, change } = show({ isDatePicker: true, dateFormat: "MM/DD/YYYY" });
  // Set before the picker opens, because an empty field starts from today. Months count from 0, so
  // this is 29 February.
  jest.setSystemTime(new Date(2024, 1, 29));
  fireEvent.press(screen.getByTestId("field"));
  fireEvent.press(screen.getByText("Confirm"));
  for (const [language, shown] of [
    ["French", "29/02/2024"],
    ["English", "02/29/2024"],
  ]) {
    // The region comes first, then the tables that depend on it, then a redraw with unchanged
    // props to show the result. The loop ends in English, whose date order the next test expects.
    I18nService.setRegionBasedOnLanguage(language);
    act(rebuildLocalisedTables);
    change({});
    expect([screen.getByText(/2024/).props.children, field().getValue()]).toEqual([shown, "02/29/2024"]);
  }
});

// Today lies outside both limits: a year long after the maximum, or one day before the minimum.
// Confirming without moving the picker therefore gives the limit itself.
test.each<[CustomTextFieldProps, string]>([
  [{ maxDateForPicker: new Date(2006, 1, 28) }, "02/28/2006"],
  [{ minDateForPicker: new Date(2024, 2, 1) }, "03/01/2024"],
])("the date picker opens within its limits %j", (limits, day) => {
  jest.setSystemTime(new Date(2024, 1, 29));
  show({ isDatePicker: true, title: "Day", dateFormat: "MM/DD/YYYY", ...limits });
  // The spoken label joins the title with the value, or with "Select Date" while there is none, so
  // it serves to find the field before and after.
  fireEvent.press(screen.getByLabelText("Day, Select Date"));
  fireEvent.press(screen.getByText("Confirm"));
  expect(screen.getByLabelText(`Day, ${day}`)).toBeOnTheScreen();
});
