import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { checkUserLoggedIn } from "@/features/onboarding/userLoggedIn";
import "@/test/gateway";
import { App } from "./App";

test("the landing page can be read before the navigators have loaded, and gets its button with them", async () => {
  await checkUserLoggedIn();
  render(<App />);
  expect(screen.getByText("Restoration")).toBeOnTheScreen();
  expect(screen.queryByRole("button")).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(500));
  fireEvent.press(screen.getByRole("button", { name: "login" }));
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(screen.getByText("Remember User ID")).toBeOnTheScreen();
});
