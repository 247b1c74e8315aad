import { fireEvent, render, screen } from "@testing-library/react-native";
import { Modal, Text } from "react-native";
import { LoadedPage } from "./LoadedPage";

const begun = {
  finishedLoading: false,
  hasError: false,
  errorText: "",
  isEmpty: false,
  processing: true,
  isRefreshing: false,
};

test.each([
  ["over the content", { finishedLoading: true }, true],
  ["over an error view, whose header takes taps too", { finishedLoading: true, hasError: true }, true],
  ["not over the spinner", {}, false],
])("the loader lies %s", (_case, loaded, isShown) => {
  render(
    <LoadedPage fromPinScreen state={{ ...begun, ...loaded }} onRetry={() => {}}>
      <Text>Content</Text>
    </LoadedPage>,
  );
  expect(screen.UNSAFE_queryByType(Modal) !== null).toBe(isShown);
});

test("a failure offers another try, and a page without anything to show only says so", () => {
  const handleRetry = jest.fn();
  const page = (isEmpty: boolean) => (
    <LoadedPage
      fromPinScreen
      state={{
        ...begun,
        finishedLoading: true,
        processing: false,
        hasError: true,
        errorText: "No payments yet",
        isEmpty,
      }}
      onRetry={handleRetry}
    >
      <Text>Content</Text>
    </LoadedPage>
  );
  const { rerender } = render(page(false));
  fireEvent.press(screen.getByRole("button", { name: "Try Again" }));
  expect(handleRetry).toHaveBeenCalledTimes(1);
  rerender(page(true));
  expect(screen.getByText("No payments yet")).toBeOnTheScreen();
  expect(screen.queryByRole("button")).toBeNull();
  expect(screen.queryByText("Content")).toBeNull();
});
