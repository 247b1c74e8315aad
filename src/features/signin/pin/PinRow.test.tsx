import { NavigationContext } from "@react-navigation/native";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { os } from "@/platform/os";
import { PinRow } from "./PinRow";

const navigation = { addListener: () => () => {}, getParent: () => undefined, isFocused: () => true };

function Page({ onChange }: { onChange: (pin: string) => void }) {
  const [pin, setPin] = useState("");
  const change = (next: string) => {
    setPin(next);
    onChange(next);
  };
  return (
    <NavigationContext.Provider value={navigation as never}>
      <PinRow
        filled={pin.length}
        isWrong={false}
        accessibilityLabel="pin"
        onDigit={(digit) => change(pin + digit)}
        onBackspace={() => change(pin.slice(0, -1))}
      />
    </NavigationContext.Provider>
  );
}

test("takes single digits, whichever box they reach, and shows none of them", () => {
  let pin = "";
  render(<Page onChange={(next) => (pin = next)} />);
  const box = (index: number) => screen.getAllByLabelText("pin")[index] as ReturnType<typeof screen.getByLabelText>;
  const press = (index: number, key: string) => fireEvent(box(index), "keyPress", { nativeEvent: { key } });
  const type = (index: number, text: string) => {
    if (os === "ios") press(index, text);
    fireEvent.changeText(box(index), text);
  };

  for (const text of ["1", "Tab", "a", "٣", "1234", " ", "2"]) type(pin.length, text);
  expect(pin).toBe("12");
  type(3, "3");
  press(3, "Backspace");
  if (os === "android")
    fireEvent.changeText(box(1), "•4"); // typed before the next box had the keyboard
  else press(1, "4");
  expect(pin).toBe("124");
  expect(screen.getAllByLabelText("pin").map(({ props }) => props.value)).toEqual(["•", "•", "•", ""]);
});
