/*
 * Draws the whole app and follows the first step into the sign-in.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { checkUserLoggedIn } from "@/features/onboarding/userLoggedIn";
import "@/test/gateway";
import { App } from "./App";

test("the landing page comes with its button, which loads the sign-in", async () => {
  await checkUserLoggedIn();
  render(<App />);
  expect(screen.getByText("Restoration")).toBeOnTheScreen();
  fireEvent.press(screen.getByRole("button", { name: "login" }));
  // The timers are fake, so time is moved by hand; act applies the resulting updates before the
  // expectation reads the screen.
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(screen.getByText("Remember User ID")).toBeOnTheScreen();
});
