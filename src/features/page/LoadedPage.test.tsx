import { render, screen } from "@testing-library/react-native";
import { Modal, Text } from "react-native";
import { LoadedPage } from "./LoadedPage";

const begun = { finishedLoading: false, hasError: false, errorText: "", processing: true, isRefreshing: false };

test.each([
  ["over the content", { finishedLoading: true }, true],
  ["over an error view, whose header takes taps too", { finishedLoading: true, hasError: true }, true],
  ["not over the spinner", {}, false],
])("the loader lies %s", (_case, loaded, isShown) => {
  render(
    <LoadedPage fromPinScreen state={{ ...begun, ...loaded }}>
      <Text>Content</Text>
    </LoadedPage>,
  );
  expect(screen.UNSAFE_queryByType(Modal) !== null).toBe(isShown);
});
