/*
 * Renders the themed box, text, container and button and compares their merged styles with the
 * expected ones, to pin down which flag wins when several are set. No theme provider is rendered,
 * so the colours come from the context's default, a light theme. Expectations that depend on the
 * platform are worked out from `os`.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { ScrollView, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { os } from "@/platform/os";
import { Colors } from "@/tables/Colors";
import { Button, type ButtonProps } from "./Button";
import { Container } from "./Container";
import { Text } from "./Text";
import { View } from "./View";

/**
 * Merges the style list as the platform does, later entries winning. The query throws unless
 * exactly one element has the ID.
 */
const styleOf = (testID: string): TextStyle => StyleSheet.flatten(screen.getByTestId(testID).props.style);

test("a box hands its flags and its style down, except to those that refuse them", () => {
  // The outer box has no `testID`, because it would be handed down too and replace those of its
  // children. `false` and the bare string are no elements, so they must come through without being
  // cloned.
  render(
    <View sectionHeaderTitle viewStyle={{ padding: 7 }}>
      <Text testID="plain">a</Text>
      <Text testID="own" override>
        b
      </Text>
      <View viewStyle={{ margin: 3 }}>
        <Text testID="deep">c</Text>
      </View>
      <View override enforceChildProperties greenPalette viewStyle={{ margin: 3 }} testID="box">
        <Text testID="enforced">d</Text>
      </View>
      {false}
      bare
    </View>,
  );
  // "deep" gets its colour through the box between, which hands on what it was handed. "enforced"
  // stays black because its box refuses the outer flag and keeps its own green to itself.
  expect(["plain", "own", "deep", "enforced"].map((testID) => styleOf(testID).color)).toEqual([
    Colors.vqDarkBlue,
    Colors.black,
    Colors.vqDarkBlue,
    Colors.black,
  ]);
  // An exact match: the margin of 3 stays and the outer padding of 7 is absent.
  expect(styleOf("box")).toEqual({ backgroundColor: Colors.lightModeGreen, margin: 3 });
});

test("a box takes its colours for the background, or with both border flags for the border", () => {
  render(
    <>
      <View testID="border" outline borderPalette noBackground />
      <View testID="both" outline borderPalette />
      <View testID="white" sectionBackground whiteBackground />
      <View testID="own" sectionBackground viewStyle={{ backgroundColor: "red" }} />
    </>,
  );
  // "both" lacks `noBackground`, so its flags colour the background and no border. The last box's
  // `viewStyle` comes after the palette's colour and replaces it.
  expect(["border", "both", "white", "own"].map(styleOf)).toEqual([
    { borderColor: Colors.vqDarkBlue },
    { backgroundColor: Colors.vqDarkBlue },
    { backgroundColor: Colors.white },
    { backgroundColor: "red" },
  ]);
});

test("a container's style is for what lies in it", () => {
  render(
    <Container screenBackground testID="container" style={{ padding: 9 }}>
      <ScrollView testID="list" />
    </Container>,
  );
  expect(StyleSheet.flatten(screen.root.props.style)).toEqual({ flex: 1, backgroundColor: Colors.white });
  // Finds the component itself rather than the native view below it, so these are the props that
  // the container handed over.
  expect(screen.UNSAFE_getByType(ScrollView).props.style).toEqual({ padding: 9 });
});

test.each([
  [{}, { fontFamily: "OpenSans-Regular", color: Colors.black }],
  [{ semiBold: true, bold: true }, { fontFamily: "OpenSans-Bold" }],
  [{ bold: true, style: { fontFamily: "OpenSans-Medium" } }, { fontFamily: "OpenSans-Medium" }],
  [{ whiteText: true, sectionTitle: true }, { color: Colors.white }],
  [{ center: true, right: true }, { alignSelf: "flex-end" }],
  [{ lightItalic: true }, { fontFamily: "OpenSans-LightItalic", fontStyle: "italic" }],
])("a text with %j looks like %j", (properties, expected) => {
  render(<Text testID="text" {...properties} />);
  // Compares only the keys that a case names, so each row can show a single precedence, such as
  // `bold` over `semiBold` or `right` over `center`.
  expect(styleOf("text")).toMatchObject(expected);
});

test("a text shrinks to fit, on Android only one that would lose lines", () => {
  render(
    <>
      <Text testID="whole" />
      <Text testID="limited" numberOfLines={2} />
      <Text testID="fixed" numberOfLines={2} adjustsFontSizeToFit={false} />
    </>,
  );
  // An explicit `false` wins even with a line limit, since the caller's props are spread after the
  // default.
  const shrinks = ["whole", "limited", "fixed"].map((id) => screen.getByTestId(id).props.adjustsFontSizeToFit);
  expect(shrinks).toEqual([os === "ios", true, false]);
});

/**
 * The margins of `buttonStyle` before scaling, so the cases hold only while the default context
 * scales by 1.
 */
const topMargin = os === "ios" ? 25 : 30;

test.each<[Partial<ButtonProps>, ViewStyle]>([
  [{ buttonPrimary: true }, { backgroundColor: Colors.vqDarkBlue, borderRadius: 10, margin: 10, marginTop: topMargin }],
  [{ buttonPrimary: true, disabled: true }, { backgroundColor: Colors.gray600 }],
  [
    { outline: true, disabled: true },
    { backgroundColor: Colors.transparent, borderColor: Colors.vqDarkBlue },
  ],
  [
    { outline: true, alertSecondary: true, rounded: true },
    { backgroundColor: Colors.white, borderRadius: 8 },
  ],
  [
    { noMargin: true, buttonPrimary: true },
    { margin: 0, marginTop: 0 },
  ],
  [{ block: true, flexEnd: true, center: true }, { alignSelf: "stretch" }],
  [{ rounded: true, containerStyle: { borderRadius: 32 } }, { borderRadius: 32 }],
])("a button with %j looks like %j", (properties, expected) => {
  render(<Button title="Go" testID="button" {...properties} />);
  // A disabled primary button turns grey, while an outlined one stays transparent because the
  // outline's layer comes after the disabled colour.
  expect(styleOf("button")).toMatchObject(expected);
});

test("a button is one control: its captions look like it, but do and say nothing of their own", () => {
  const handlePress = jest.fn();
  const { rerender } = render(
    <Button title="Go" subtitle="now" accessibilityLabel="go on" testID="button" buttonPrimary onPress={handlePress} />,
  );
  // A caption that repeated the label would make this two.
  expect(screen.getAllByLabelText("go on")).toHaveLength(1);
  expect(StyleSheet.flatten(screen.getByText("now").props.style).color).toBe(Colors.white);
  // The event climbs from the caption to the nearest handler above it, the button's.
  fireEvent.press(screen.getByText("Go"));
  expect(handlePress).toHaveBeenCalledTimes(1);

  rerender(<Button title="Go" disabled onPress={handlePress} />);
  fireEvent.press(screen.getByRole("button", { name: "Go" }));
  // The count still includes the press before the rerender, so 1 means that the disabled button
  // added none.
  expect(handlePress).toHaveBeenCalledTimes(1);
});
