/*
 * Checks radio buttons, segments and tabs by pressing them and reading back what they show as
 * chosen and what they report. The chosen state of radio buttons and tabs is read from their
 * accessibility properties. Each test draws once and then redraws the same component with other
 * props, so a step starts from the state that the steps before it left.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { RadioButton } from "@/ui/form/RadioButton";
import { CustomTabView } from "./CustomTabView";
import { SegmentedControlTab } from "./SegmentedControlTab";

test("a group of radio buttons chooses by itself, or shows what the caller has marked", () => {
  const onSelect = jest.fn();
  // The mark on Mail counts only with multipleRadio: the first drawing chooses the first entry in
  // spite of it.
  const data = [
    { label: "Text: ****0100", value: "valueOne", id: "7", selected: false },
    { label: "Mail", value: "mail", id: "8", selected: true },
  ];
  const props = { data, onSelect, styling: { size: 14 } };
  const chosen = () => screen.getAllByRole("radio").map((button) => button.props.accessibilityState.checked);
  const { rerender } = render(<RadioButton {...props} />);
  expect(chosen()).toEqual([true, false]);
  fireEvent.press(screen.getByText("Mail"));
  expect(chosen()).toEqual([false, true]);
  rerender(<RadioButton {...props} initialState="valueOne" />);
  expect(chosen()).toEqual([true, false]);
  // Now the marks in the data decide, so a press changes nothing on screen while the caller passes
  // the same data. It reports the id "7", where the single choice reported the value "mail".
  rerender(<RadioButton {...props} multipleRadio />);
  fireEvent.press(screen.getByText("Text: ****0100"));
  expect(chosen()).toEqual([false, true]);
  expect(onSelect.mock.calls).toEqual([["mail"], ["7"]]);
});

test("a segment that is selected already reports a press only among several", () => {
  const onTabPress = jest.fn();
  const values = ["Credit", "Vault", "VPN"];
  const { rerender } = render(<SegmentedControlTab values={values} selectedIndex={1} onTabPress={onTabPress} />);
  fireEvent.press(screen.getByText("Vault"));
  fireEvent.press(screen.getByText("VPN"));
  // Vault, index 1, is selected both times: the first press on it was silent, this one reports 1.
  rerender(<SegmentedControlTab multiple values={values} selectedIndices={[1]} onTabPress={onTabPress} />);
  fireEvent.press(screen.getByText("Vault"));
  rerender(<SegmentedControlTab enabled={false} values={values} onTabPress={onTabPress} />);
  fireEvent.press(screen.getByText("VPN"));
  expect(onTabPress.mock.calls).toEqual([[2], [1]]);
});

test("tabs follow the caller, who follows the user", () => {
  const sceneRoute = ["One", "Two", "Three"].map((value) => ({
    key: value,
    value,
    routeValue: () => <Text>{`Scene ${value}`}</Text>,
  }));
  const selected = () => screen.getAllByRole("tab").findIndex((tab) => tab.props.accessibilityState.selected);
  const onIndexChange = jest.fn();
  const draw = (activeIndex?: number) => <CustomTabView {...{ sceneRoute, activeIndex, onIndexChange }} />;
  const { rerender } = render(draw(2));
  expect(selected()).toBe(2);
  fireEvent.press(screen.getByRole("tab", { name: "One" }));
  // The press moves the selection at once, before the caller has passed a new activeIndex.
  expect([selected(), ...onIndexChange.mock.calls]).toEqual([0, [0]]);
  rerender(draw(0));
  rerender(draw(1));
  expect(selected()).toBe(1);
  fireEvent.press(screen.getByRole("tab", { name: "Three" }));
  // The caller keeps index 1 in spite of the press on Three, and its choice wins.
  rerender(draw(1));
  expect(selected()).toBe(1);
});

test("tabs show the first one while the chosen one isn't in their list", () => {
  const scenes = ["One", "Two", "Three"].map((key) => ({
    key,
    value: key,
    routeValue: () => <Text>Scene {key}</Text>,
  }));
  const draw = (count: number, activeIndex = 2) => (
    <CustomTabView sceneRoute={scenes.slice(0, count)} activeIndex={activeIndex} />
  );
  const { rerender } = render(draw(3));
  // Index 2 lies past the end of two tabs, and -1 before the start of three: both fall back to the
  // first tab.
  for (const tabs of [draw(2), draw(3, -1)]) {
    rerender(tabs);
    expect(screen.getByRole("tab", { selected: true })).toHaveAccessibleName("One");
    expect(screen.getByText("Scene One")).toBeOnTheScreen();
  }
  rerender(draw(0));
  expect(screen.queryByRole("tab")).toBeNull();
});
