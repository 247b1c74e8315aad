/*
 * Draws a page whose Save button depends on a typed name, and presses that button as drawn from
 * the options that the navigation was given.
 */
import { fireEvent, render } from "@testing-library/react-native";
import { useState } from "react";
import { renderLogic } from "@/test/renderLogic";
import { useHeader } from "./useHeader";

test("a header's button comes and goes with the state and acts on the latest, without new options for each letter", async () => {
  const save = jest.fn();
  const screen = await renderLogic(() => {
    const [name, setName] = useState("");
    useHeader({ title: "Edit", right: name !== "" && { text: "Save", onPress: () => save(name) } });
    return setName;
  });
  const { setOptions } = screen.navigation;
  const drawRight = () => render(setOptions.mock.lastCall[0].headerRight());
  expect(drawRight().queryByText("Save")).toBeNull();
  expect(setOptions.mock.lastCall[0]).not.toHaveProperty("headerLeft");

  await screen.act((type) => type("A"));
  // Kept from the letter "A" and pressed after "Ada": an old drawing must still save the newest
  // name.
  const right = drawRight();
  await screen.act((type) => type("Ada"));
  fireEvent.press(right.getByRole("button", { name: "Save" }));
  expect(save).toHaveBeenCalledWith("Ada");
  // One call for the empty name and one for the button; "Ada" leaves the header's look as it was.
  expect(setOptions).toHaveBeenCalledTimes(2);

  await screen.navigation.blur(); // the page is closing
  fireEvent.press(right.getByRole("button", { name: "Save" }));
  expect(save).toHaveBeenCalledTimes(1);
});
