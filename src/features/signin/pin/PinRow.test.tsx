/*
 * Plays keyboard events into PinRow and checks which digits come out. Page keeps the PIN as a real
 * screen would, while a fake navigation object lets cover act out a notice that lies over the
 * page. Digits arrive by keyPress on iOS and by changeText on Android, so helpers branch on os,
 * and the tests of merged texts run on Android only.
 */
import { EventEmitter } from "node:events";
import { NavigationContext } from "@react-navigation/native";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { useRef, useState } from "react";
import { TextInput } from "react-native";
import { os } from "@/platform/os";
import { PinRow } from "./PinRow";

const events = new EventEmitter();
/**
 * Shared by all tests here, so a test that covers the page must uncover it again.
 */
let isFocused = true;
const navigation = {
  addListener(event: string, listener: () => void) {
    events.on(event, listener);
    return () => events.off(event, listener);
  },
  getParent: () => undefined,
  isFocused: () => isFocused,
};
const cover = (isCovered: boolean) => {
  // Set before the event goes out, so that a listener asking isFocused() gets the new answer.
  isFocused = !isCovered;
  events.emit(isCovered ? "blur" : "focus");
};

function Page({ onChange }: { onChange: (pin: string) => void }) {
  const [pin, setPin] = useState("");
  // One text can deliver several digits before React renders again. Built on the state, "34" would
  // leave just the 4; the ref already holds the 3.
  const latest = useRef("");
  const change = (next: string) => {
    latest.current = next;
    setPin(next);
    onChange(next);
  };
  return (
    <NavigationContext.Provider value={navigation as never}>
      <PinRow
        filled={pin.length}
        isWrong={false}
        accessibilityLabel="pin"
        onDigit={(digit) => change(latest.current + digit)}
        onBackspace={() => change(latest.current.slice(0, -1))}
      />
    </NavigationContext.Provider>
  );
}

const box = (index: number) => screen.getAllByLabelText("pin")[index] as ReturnType<typeof screen.getByLabelText>;

test("takes digits, whichever box they reach, and shows none of them", () => {
  let pin = "";
  render(<Page onChange={(next) => (pin = next)} />);
  const press = (index: number, key: string) => fireEvent(box(index), "keyPress", { nativeEvent: { key } });
  const type = (index: number, text: string) => {
    if (os === "ios") press(index, text);
    fireEvent.changeText(box(index), text);
  };

  // Only 1 and 2 pass the row's test for 0 to 9; the Arabic digit is refused like the letters and
  // the space.
  for (const text of ["1", "Tab", "a", "٣", " ", "2"]) type(pin.length, text);
  expect(pin).toBe("12");
  type(3, "3");
  press(3, "Backspace");
  if (os === "android")
    fireEvent.changeText(box(1), "•4"); // typed before the next box had the keyboard
  else press(1, "4");
  expect(pin).toBe("124");
  expect(screen.getAllByLabelText("pin").map(({ props }) => props.value)).toEqual(["•", "•", "•", ""]);
});

test("takes the keyboard again once a notice that covered the page is gone, and not before", () => {
  const focus = jest.spyOn(TextInput.prototype as { focus(): void }, "focus");
  render(<Page onChange={() => {}} />);
  const press = (key: string) => fireEvent(box(0), "keyPress", { nativeEvent: { key } });
  if (os === "ios") press("1");
  else fireEvent.changeText(box(0), "1");
  // Forgets the requests made on mounting and after the first digit.
  focus.mockClear();
  cover(true);
  // Empties the box, which makes the row ask for focus again; while covered, that must not reach
  // an input.
  press("Backspace");
  expect(focus).not.toHaveBeenCalled();
  cover(false);
  expect(focus).toHaveBeenCalledTimes(1);
});

const backspace = "Backspace";

// Each entry is the box's full text after a key. In "1", "•2", "•23" the second doesn't continue
// "1", so it is read whole and the dot refused, giving 2; the third continues "•2" and adds 3.
(os === "android" ? test : test.skip).each([
  ["1122", ["1", "11", "112", "1122"]],
  ["1234", ["1234"]],
  ["1111", ["1", "•1", "•1", "•11"]], // the box was filled between the keys
  ["123", ["1", "•2", "•23"]],
  ["13", ["1", "12", backspace, "1", "13"]],
  ["1", ["1", backspace, "", "1"]],
])("takes %s in while the busy app leaves all keys to the first box", (pin, texts) => {
  const onChange = jest.fn();
  render(<Page onChange={onChange} />);
  for (const text of texts) {
    if (text === backspace) fireEvent(box(0), "keyPress", { nativeEvent: { key: text } });
    else fireEvent.changeText(box(0), text);
  }
  expect(onChange).toHaveBeenLastCalledWith(pin);
});

(os === "android" ? test : test.skip)("a PIN that comes as one text counts whole, also after a wrong one", () => {
  const onDigit = jest.fn();
  const row = (filled: number) => (
    <NavigationContext.Provider value={navigation as never}>
      <PinRow filled={filled} isWrong={false} accessibilityLabel="pin" onDigit={onDigit} onBackspace={() => {}} />
    </NavigationContext.Provider>
  );
  render(row(0));
  fireEvent.changeText(box(0), "1");
  // Going back to 0 makes the row forget the "1" it had seen. Otherwise "1234" would pass for its
  // continuation and deliver only 234.
  for (const filled of [1, 0]) screen.rerender(row(filled));
  fireEvent.changeText(box(0), "1234");
  expect(onDigit.mock.calls.flat().join("")).toBe("11234");
});
