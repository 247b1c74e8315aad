/*
 * Checks which font size cap reaches a text or button from itself, the text around it or the
 * FontCap.
 */
import { render, screen } from "@testing-library/react-native";
import { Button } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import { FontCap } from "./FontCap";

test("a text grows as far as it says itself, else as the text or the cap around it", () => {
  render(
    <>
      <Text>plain</Text>
      <FontCap size="medium">
        <Button title="button" />
        <Text maxFontSizeMultiplier={0}>unlimited</Text>
        <Text maxFontSizeMultiplier={2}>
          outer <Text bold>inner</Text>
        </Text>
      </FontCap>
    </>,
  );
  const caps = ["plain", "button", "unlimited", "inner"].map(
    (text) => screen.getByText(text).props.maxFontSizeMultiplier,
  );
  // Outside a FontCap the large cap holds; 0 is kept as a value of its own, and the inner text
  // takes 2 from the outer.
  expect(caps).toEqual([1.5, 1.3, 0, 2]);
});
